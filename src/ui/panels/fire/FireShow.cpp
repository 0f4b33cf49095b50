// What the player sees and hears of the battle.
#include <algorithm>
#include <cmath>
#include <cstdlib>

#include "battle/XueChange.h"
#include "battle/run/XueMaiShiLian.h"
#include "core/AudioManager.h"
#include "core/CunDang.h"
#include "core/Random.h"
#include "core/Tints.h"
#include "engine/Sound.h"
#include "engine/Tween.h"
#include "game/Kinds.h"
#include "game/player/GuaJi.h"
#include "game/player/UserSettings.h"
#include "model/EnumNames.h"
#include "model/Hero.h"
#include "model/Map.h"
#include "model/Skill.h"
#include "model/TanSuo.h"
#include "model/YinXiao.h"
#include "model/ZhenFa.h"
#include "ui/framework/widgets/ItemSwap.h"
#include "ui/panels/fire/Panel_fire.h"
#include "ui/panels/fire/one_hanhua_prefab.h"

namespace {

constexpr float kShortest = 0.45f;                // seconds that anything must be seen, however fast the battle goes
constexpr float kNumber = 1;                      // seconds at the lowest speed
constexpr float kBarEnemy = 146, kBarOwn = 2890;  // where a notice covers its side's spirit
constexpr std::string_view kGain = "#006000", kLoss = "#EA0000";
constexpr Color kWhite, kShieldBlue = {0.6f, 0.85f, 1}, kHealing = {0.55f, 1, 0.4f};
constexpr Color kAimEnemy = {1, 0.4f, 0.33f}, kAimOwn = {0.6f, 0.95f, 0.5f}, kAimFriend = {0.55f, 0.8f, 1};

// By school
constexpr Color kHits[] = {kWhite,           kWhite,          {0.6f, 1, 0.4f},    {0.5f, 0.85f, 1},
                           {1, 0.6f, 0.25f}, {0.8f, 0.5f, 1}, {0.6f, 0.4f, 0.9f}, {1, 0.9f, 0.45f},
                           {0.7f, 0.7f, 1}};

// What its spells are called among pictures
constexpr std::string_view kSpells[] = {"", "", "nature", "ice", "fire", "arcane", "shadow", "holy", "storm"};
// What flies from hands without a spell, and the mark that it leaves
struct Hands {
    std::string_view bolt, mark;
};
Hands HandsOf(const Hero& hero) {
    if (hero.HSort == ZhongZu::野兽) return {"claws", "look/claws"};
    if (hero.HZhiYe == ZhiYe::猎人) return {"arrow", ""};
    return {"cut", "look/cut"};
}

bool IsGreat(const Skill_ZhuDong& skill) { return skill.SSort == SkillSort::伤害 && skill.SMuBiaoCount_max > 2; }

}  // namespace

void Panel_fire::ReadShowTypes() {
    const auto read = [](Setting setting, std::string_view otherwise) {
        const std::string chosen = UserManager::GetUserSetByKey(setting);  // a battle without a player has none
        return Text(chosen.empty() ? otherwise : chosen);
    };
    isLongGuaJi = GuaJi::IsLong();
    bol_showFireLine = read(Setting::战斗指向连线, "开启") == "开启";
    showFireImgType = read(Setting::战斗图片显示类型, "普通");
    showFireTextType = read(Setting::战斗文本信息显示类型, "全部");
    if (GuaJi::IsOn(GuaJi::kUnseen)) showFireImgType = showFireTextType = "从不";
    else if (fire->run.TSuDu_curr == 4 && showFireTextType == "全部") showFireImgType = showFireTextType = "简略";
}

bool Panel_fire::ShowsPicture(int amount) const {
    if (showFireImgType == "从不") return false;
    const int level = fire->player.ULevel_jindu;
    return amount >= (showFireImgType == "普通" ? 3 * level + 5 : showFireImgType == "简略" ? 10 * level : 0);
}

one_hero_prefab* Panel_fire::Card(const Unit& unit) {
    return unit.id.place < cards.size() ? cards[unit.id.place] : nullptr;
}

float Panel_fire::ShowSeconds(float seconds) const {
    return std::max(kShortest, seconds / float(fire->run.TSuDu_curr));
}

// --- Coming, moving, leaving ---

void Panel_fire::Placed(const Unit& unit) {
    cards.resize(std::max<size_t>(cards.size(), unit.id.place + 1));
    Object& object = CreateGameObj_fromPool("Prefabs/Fire/one_hero_prefab", RowOf(unit));
    one_hero_prefab& card = object.Get<one_hero_prefab>();
    cards[unit.id.place] = &card;
    card.LoadHeroMessage(unit, *tran_content_dizuo, *tran_content_xue, *tran_content_shangfu);
    LoadDaXiao();
    MyOnClick(object, [this, id = unit.id] { Select(id); });
    if (unit.side == Side::敌) return;
    object.Get<ItemSwap>().LoadTuoZhuaiMessage(
        [this, &card, id = unit.id](int dx, int dy) {
            const auto move = [&] {
                Unit* moved = fire->board.FindActive(id);
                const bool isMoved =
                    moved && fire->board.TryMoveHeroGameObj(*moved, moved->column + dx, moved->row - dy, true);
                if (isMoved) XueMaiShiLian::ZhanZai(moved->HId(), moved->row, moved->column);
                return isMoved;
            };
            if (!fire->Do(move)) card.LoadHeroPostion();
        },
        0);
}

void Panel_fire::Moved(const Unit& unit) {
    one_hero_prefab* card = Card(unit);
    if (!card) return;
    card->GetObject().SetParent(RowOf(unit));
    card->LoadHeroPostion();
    LoadDaXiao();
}

void Panel_fire::LoadZhenFa(const TanSuo& run) {
    for (const auto& formation : {run.TZhenFa_di, run.TZhenFa_wo}) {
        if (!formation) continue;
        for (const auto& at : formation->ZList_ZuoBiao) areRowsTaken[size_t(at->RowNum)] = true;
        for (const auto& at : formation->ZList_ZuoBiao) {
            const std::string name = Str("eye", at->RowNum, at->ColNum);
            Object* eye = tran_content_map->Find(name);
            if (!eye) eye = &CreateGameObj_fromPool("Prefabs/Fire/one_map_prefab", *tran_content_map);
            eye->SetName(name);
            const Rect area = FireZhanWei::AreaOf(at->RowNum, at->ColNum);
            eye->SetLeftTop(area.x - 12, (areWhole ? RowFor(at->RowNum).top : area.y) - 12);
        }
    }
}

FireZhanWei::Row Panel_fire::RowFor(int row) const {
    constexpr float kEnemies = 1250, kOwn = 1810, kApart = 500;  // the foremost, and from one to the next
    constexpr float kAll = 2520;                                 // between both sides' spirits
    const auto first = areRowsTaken.begin();
    const float apart = std::min(kApart, kAll / float(std::ranges::count(areRowsTaken, true))), lower = kApart - apart;
    return {row <= 4 ? kEnemies - apart * float(std::count(first + row + 1, first + 5, true))
                     : kOwn - lower + apart * float(std::count(first + 5, first + row, true)),
            1 - lower / FireZhanWei::kFigure.y};
}

// Who is dangerous takes the room that the others leave.
void Panel_fire::LoadDaXiao() {
    const TanSuo& run = fire ? fire->run : *currCunDang.currTanSuoObj;  // the first come while it is being made
    areWhole = run.THeroShowType != 1;
    for (const one_hero_prefab* card : cards)
        if (card) areRowsTaken[size_t(card->GetUnit().row)] = true;
    LoadZhenFa(run);
    for (one_hero_prefab* card : cards) {
        if (!card) continue;
        const Unit& unit = card->GetUnit();
        card->LoadWhole(areWhole ? std::optional(RowFor(unit.row)) : std::nullopt);
        card->LoadDaXiao([&](int down, int across) {
            const int column = unit.column + across;
            int row = unit.row + down;  // or the next one that is taken: figures close up
            while (areWhole && down != 0 && row >= 1 && row <= 8 && !areRowsTaken[size_t(row)]) row += down;
            const bool isOutside = row < 1 || row > 8 || (row > 4) != (unit.row > 4) || column < 1 || column > 5;
            return (areWhole || !isOutside) && std::ranges::none_of(cards, [&](const one_hero_prefab* other) {
                       return other && other->GetUnit().row == row && other->GetUnit().column == column;
                   });
        });
    }
    LoadShiYe();
}

void Panel_fire::LoadShiYe() {
    std::vector<Rect> rooms;
    for (const one_hero_prefab* card : cards)
        if (card) rooms.push_back(card->ZhanWei().Room());
    shiYe->Show(rooms, areWhole ? int(std::ranges::count(areRowsTaken, true)) : 0);
    for (one_hero_prefab* card : cards)
        if (card) card->LoadBeside(shiYe->Seen());
}

void Panel_fire::Changed(const Unit& unit) {
    if (one_hero_prefab* card = Card(unit)) card->LoadXueShow();
    if (unit.id == muBiao->Selected()) muBiao->LoadShow();
}

void Panel_fire::Falls(const Unit& unit) {
    one_hero_prefab* card = Card(unit);
    if (!card) return;
    card->PlayDongHua_siWang();
    tran_content_donghua->Rise(card->Middle(), "look/soul", 180, ShowSeconds(1.5f));
    // What is left of it stays, once on each cell.
    const std::string cell = Str("fallen", unit.row, unit.column);
    if (tran_content_map->Find(cell)) return;
    const Vec2 foot = card->Foot();
    Object& left = CreateGameObj_fromPool("Prefabs/Fire/one_yiwu_prefab", *tran_content_map);
    left.SetName(cell);
    const Text& race = unit.hero->HSort;
    left.Get<Image>().SetPicture(Str("look/fallen_", race == ZhongZu::机械   ? "scraps"
                                                     : race == ZhongZu::野兽 ? "bones"
                                                                             : "sword"));
    left.SetLeftTop(foot.x - 108 + float(unit.row * 37 % 90), foot.y - 66);
}

void Panel_fire::Left(const Unit& unit) {
    one_hero_prefab* card = Card(unit);
    if (!card) return;
    cards[unit.id.place] = nullptr;
    card->Leave();
    LoadDaXiao();
}

// --- What they do ---

void Panel_fire::Strikes(const Unit& unit) {
    one_hero_prefab* card = Card(unit);
    if (card && !isLongGuaJi) card->PlayDongHua_gongJi(showFireImgType != "从不");
}

void Panel_fire::Casts(const Unit& unit, const Skill_ZhuDong& skill) {
    if (IsGreat(skill)) great = {unit.id, ticks, skill.SSoundYinXiao == YinXiao::攻击闪电};
    if (unit.fire.run.TSkillShowType == 0) Flashes(unit, Str("Img_Skill/", skill.SImg_no));
    else Names(unit, skill.SName);
}

void Panel_fire::Names(const Unit& unit, std::string_view text) {
    one_hero_prefab* card = Card(unit);
    if (card && !isLongGuaJi) card->PlayDongHua_skill_text(Purple(text), ShowSeconds(0.8f));
}

void Panel_fire::Interrupted(const Unit& unit) {
    if (one_hero_prefab* card = Card(unit)) card->PlayDongHua_skill_text(Red("被打断"), 0.7f);
}

// The blow that is about to be shown
void Panel_fire::Suffers(const Unit& unit, const Unit* from, std::string_view, int) {
    one_hero_prefab *card = Card(unit), *striker = from ? Card(*from) : nullptr;
    if (card && striker && card != striker) card->SetBlow(striker->Middle(), HandsOf(*from->hero).mark);
}

void Panel_fire::Flies(const Unit& from, const Unit& to, School school, float seconds) {
    one_hero_prefab *start = Card(from), *end = Card(to);
    if (!start || !end) return;
    const std::string_view spell = kSpells[size_t(school)];
    if (!spell.empty() && great.caster == from.id && great.tick == ticks)
        return Bursts(*end, great.isStorm ? School::电 : school, seconds);
    const std::string_view bolt = spell.empty() ? HandsOf(*from.hero).bolt : spell;
    if (spell.empty() && bolt != "arrow" && areWhole && LeapsAt(*start, *end, seconds)) return;
    tran_content_donghua->Fly(start->Middle(), end->Middle(), Str("look/bolt_", bolt), start->Size(), seconds);
}

// Who is alone out there and finds free ground beside his foe runs up to him, his weapon between them: then it is true.
// The others leap in his direction, and their blow flies on.
bool Panel_fire::LeapsAt(one_hero_prefab& from, const one_hero_prefab& to, float seconds) {
    constexpr float kRuns = 0.35f, kStrikes = 0.18f, kReturns = 0.25f;  // seconds
    constexpr float kWide = FireZhanWei::kFigure.x, kBeside = 0.45f, kBehind = 6, kNear = 260;
    constexpr float kLeap = 120, kShare = 0.4f;  // how far they leap, and of the way at most
    const auto speed = float(fire->run.TSuDu_curr);
    const Vec2 way = to.Foot() - from.Foot();
    const float aside = kBeside * kWide * (from.Size() + to.Size());
    const Vec2 run = way + Vec2{from.IsLeftHanded() ? aside : -aside, -kBehind};
    const auto isInWay = [&](const one_hero_prefab* other) {
        if (!other || other == &from) return false;
        if (other->IsMoving() && (other == &to || other->GetUnit().side == from.GetUnit().side)) return true;
        if (other == &to) return false;
        const Vec2 at = other->Foot() - from.Foot();
        const float share = std::clamp((at.x * run.x + at.y * run.y) / (run.x * run.x + run.y * run.y), 0.f, 1.f);
        return std::hypot(at.x - share * run.x, at.y - share * run.y) < kNear;
    };
    const Rect seen = shiYe->Seen();
    const float end = from.Foot().x + run.x, reach = kWide * from.Size() / 2;
    if (end - reach > seen.x && end + reach < seen.x + seen.width && std::ranges::none_of(cards, isInWay)) {
        const float runs = std::min(seconds, kRuns), slowed = std::sqrt(speed);
        return from.TryLeapAt({run, seconds - runs, runs, kStrikes / slowed, kReturns / slowed});
    }
    const float share = std::min(kShare, kLeap * from.Size() / std::max(1.f, std::hypot(way.x, way.y)));
    from.TryLeapAt({.way = way * share, .goes = 0.15f / speed, .returns = 0.2f / speed});
    return false;
}

// A great spell reaches each of its cells after seconds.
void Panel_fire::Bursts(one_hero_prefab& card, School school, float seconds) {
    if (showFireImgType == "从不" || !card.MayShow(one_hero_prefab::法术)) return;
    const Vec2 foot = card.Foot();
    const float lasts = std::max(0.3f, 0.7f / float(fire->run.TSuDu_curr));
    for (FireDongHua* layer : {&*tran_content_houmian, &*tran_content_donghua})
        layer->Burst(foot, card.Size(), school, seconds, lasts, layer == &*tran_content_houmian);
}

void Panel_fire::Aims(const Unit& from, const Unit& to, float seconds) {
    const one_hero_prefab *start = Card(from), *end = Card(to);
    if (!bol_showFireLine || !start || !end || start == end) return;
    const Color color = from.side == to.side ? kAimFriend : from.side == Side::敌 ? kAimEnemy : kAimOwn;
    tran_content_houmian->Aim(start->Middle(), end->Middle(), color, seconds);
}

void Panel_fire::Flashes(const Unit& unit, std::string_view picture) {
    one_hero_prefab* card = Card(unit);
    if (card && !unit.isSiWang && !isLongGuaJi) card->PlayDongHua_skill(std::string(picture), ShowSeconds(0.5f));
}

void Panel_fire::Hurts(const Unit& unit, School school, int amount) {
    one_hero_prefab* card = Card(unit);
    if (!card || unit.isSiWang || !ShowsPicture(amount)) return;
    if (!card->MayShow(school == School::物 ? one_hero_prefab::扣血 : one_hero_prefab::受伤害)) return;
    const auto [way, mark] = card->LastBlow();
    card->PlayDongHua_shouShang(amount);
    const Vec2 middle = card->Middle();
    const float size = card->Size();
    tran_content_houmian->Flash(card->ZhanWei().Foot(), "look/spell_ground", 480 * size, 1.1f, 0.25f);
    tran_content_houmian->Flash(middle, "look/hit", 300 * size, 1.3f, 0.3f, kHits[size_t(school)]);
    if (!areWhole) tran_content_donghua->Flash(middle + Vec2{0, 38 * size}, "look/light", 336 * size, 1, 2.f / 30);
    if (const std::string_view spell = kSpells[size_t(school)]; !spell.empty())
        tran_content_donghua->Flash(middle, Str("look/impact_", spell), 280 * size, 1.4f, 0.4f);
    else if (!mark.empty()) tran_content_donghua->Cut(middle, way, std::string(mark), size);
    else tran_content_donghua->Flash(middle, "look/burst", 150 * size, 2, 0.3f, kHits[size_t(school)]);
}

void Panel_fire::Heals(const Unit& unit, int amount) {
    const one_hero_prefab* card = Card(unit);
    if (!card || unit.isSiWang || !ShowsPicture(amount)) return;
    tran_content_houmian->Flash(card->Middle(), "look/glow", 460 * card->Size(), 1.15f, 0.7f, kHealing);
    for (const auto& [beside, size] : {std::pair(Vec2{-150, 96}, 72.f), {Vec2{-138, 10}, 44.f}, {Vec2{150, 60}, 58.f}})
        tran_content_donghua->Rise(card->Middle() + beside * card->Size(), "look/heal", size, 0.8f);
}

void Panel_fire::Shields(const Unit& unit, int amount) {
    one_hero_prefab* card = Card(unit);
    if (card && !unit.isSiWang && ShowsPicture(amount) && card->MayShow(one_hero_prefab::护盾))
        tran_content_houmian->Flash(card->Middle(), "look/glow", 400, 1.2f, 0.5f, kShieldBlue);
}

void Panel_fire::Explodes(const Unit& unit) {
    one_hero_prefab* card = Card(unit);
    if (card && !unit.isSiWang && showFireImgType != "从不" && card->MayShow(one_hero_prefab::爆炸))
        tran_content_houmian->Flash(card->Middle(), "look/hit", 360, 1.4f, 0.4f);
}

void Panel_fire::Circles(const Unit& unit, int seconds) {
    one_hero_prefab* card = Card(unit);
    if (card && !unit.isSiWang && showFireImgType != "从不" && card->MayShow(one_hero_prefab::圆圈))
        tran_content_houmian->Ring(card->Middle(), ShowSeconds(float(seconds)));
}

void Panel_fire::Frames(const Unit& unit, int) {
    one_hero_prefab* card = Card(unit);
    if (card && !unit.isSiWang && showFireImgType != "从不" && card->MayShow(one_hero_prefab::边框))
        tran_content_houmian->Flash(card->Middle(), "look/glow", 420, 1.3f, 0.8f);
}

// --- Numbers and words ---

void Panel_fire::Counts(const XueChange& change) {
    one_hero_prefab* card = Card(change.me);
    if (!card) return;
    if (change.amount < 0 && change.name.starts_with("团·")) Bursts(*card, change.cause.school, 0);
    if (change.amount < 0 && change.cause.isBaoJi) card->Jolt(44);
    if (showFireTextType == "从不") return;
    if (change.me.fire.run.TSuDu_curr == 4)
        (change.amount > 0 ? card->totShangHai_jia : card->totShangHai_jian) += change.amount;
    else ShowNumber(*card, change.amount, change.text, change.cause.color, change.cause.isBaoJi);
}

void Panel_fire::ShowNumber(one_hero_prefab& card, int amount, std::string_view text, std::string_view color,
                            bool isHeavy) {
    if (amount == 0) return;
    if (color.empty()) color = amount > 0 ? kGain : kLoss;
    isHeavy |= -amount > card.GetUnit()[A::最大血量] / 4;
    card.Float(Tinted(color, amount > 0 ? "+" : "", amount), ShowSeconds(kNumber),
               isHeavy ? one_shangfu_prefab::Kind::Heavy : one_shangfu_prefab::Kind::Number, std::string(text));
}

// Each unit has its turn once in that while, one after the other, so that they don't all come at once.
void Panel_fire::ShowCollected() {
    constexpr int kTurn = 24;  // ticks: 2 seconds of battle time at the highest speed
    for (size_t i = 0; i < cards.size(); ++i) {
        if (!cards[i] || cards[i]->GetUnit().isSiWang || (size_t(ticks) + 7 * i) % kTurn != 0) continue;
        for (int* sum : {&cards[i]->totShangHai_jian, &cards[i]->totShangHai_jia})
            ShowNumber(*cards[i], std::exchange(*sum, 0));
    }
}

void Panel_fire::Floats(const Unit& unit, std::string text, bool isBrief) {
    one_hero_prefab* card = Card(unit);
    if (!card || unit.isSiWang || showFireTextType == "从不" || (showFireTextType == "简略" && !isBrief)) return;
    card->Float(text, ShowSeconds(kNumber), one_shangfu_prefab::Kind::Word);
}

void Panel_fire::Shouts(const Unit& unit, std::string_view text) {
    const one_hero_prefab* card = Card(unit);
    if (!card || text.empty()) return;
    const auto seen = [&](const one_hero_prefab& shown) {
        const Rect room = shown.ZhanWei().Room();
        const Vec2 corner = OnScreen({room.x, room.y}), end = OnScreen({room.x + room.width, room.y + room.height});
        return Rect{corner.x, corner.y, end.x - corner.x, end.y - corner.y};
    };
    std::vector<Rect> all;
    for (const one_hero_prefab* each : cards)
        if (each) all.push_back(seen(*each));
    CreateGameObj_fromPool("Prefabs/Fire/one_hanhua_prefab", *tran_content_hanhua)
        .Get<one_hanhua_prefab>()
        .LoadHanHua(text, seen(*card), all);
    if (tran_firetongbao->GetObject().IsActive()) PlaceNotice();
}

// Forty units make a lot of noise: few sound at once, one of a kind, and after it that kind is still for a while, never
// for as long as the last time. Otherwise it would tick like a clock.
void Panel_fire::Sounds(YinXiao yinXiao) {
    constexpr int kMost = 4, kShortestRest = 3, kLongestRest = 30;  // ticks
    int& stillUntil = heard[yinXiao];
    if (Sound::IsPlaying(NameOf(yinXiao))) {
        stillUntil = ticks + Random::Display().Between(kShortestRest, kLongestRest);
    } else if (ticks >= stillUntil && Sound::CountEffects() < kMost) {
        AudioManager::PlayYinXiao(yinXiao);
    }
}

// --- The battle as a whole ---

void Panel_fire::Notice(Side side, std::string text) {
    noticed = side;
    tran_firetongbao->SetPicture(side == Side::敌 ? "look/notice_enemy" : "look/notice_own");
    text_firetongbao->SetText(Tinted(side == Side::敌 ? "#CE0000" : "#006000", text));
    PlaceNotice();
    Object& banner = tran_firetongbao->GetObject();
    banner.SetActive(true);
    Tween::StopAll(banner);  // each stays its whole second
    Tween(banner).Wait(1).Then([&banner] { banner.SetActive(false); }).Start();
}

// It lies in the empty row next to the front, or over its side's spirit, where it hides nobody; and over no speech.
void Panel_fire::PlaceNotice() {
    Box box = tran_firetongbao->GetObject().GetBox();
    std::vector<float> tops;
    for (const int row : {4, 5, 3, 6, 2, 7, 1, 8}) {
        if (areWhole || !tran_content_hero->Children()[size_t(row - 1)]->Children().empty()) continue;
        const Rect area = FireZhanWei::AreaOf(row, 1);
        const float top = OnScreen({0, area.y + area.height / 2}).y - box.height / 2;
        if (top >= kBarEnemy && top <= kBarOwn) tops.push_back(top);
    }
    tops.push_back(noticed == Side::敌 ? kBarEnemy : kBarOwn);
    tops.push_back(noticed == Side::敌 ? kBarOwn : kBarEnemy);
    const auto isQuiet = [&](float top) {
        return std::ranges::none_of(tran_content_hanhua->Children(), [&](const auto& bubble) {
            const Rect room = bubble->Area();
            return room.y < top + box.height && top < room.y + room.height;
        });
    };
    const auto quiet = std::ranges::find_if(tops, isQuiet);
    box.top = quiet == tops.end() ? tops.front() : *quiet;
    tran_firetongbao->GetObject().SetBox(box);
}

void Panel_fire::Message(std::string text, bool isRefusal) { OpenWaringForm(text, isRefusal ? kRefused : kDone); }

void Panel_fire::SecondPassed() { areSidesChanged = true; }
