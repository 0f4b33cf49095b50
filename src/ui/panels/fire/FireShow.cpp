// What the player sees and hears of the battle, but for what they do to each other (FireGongJi.cpp).
#include <algorithm>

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
                if (isMoved)  // all who stand there, with whom he may have changed places
                    for (const Unit* each : fire->board.Getone_hero_prefabListByGuanXi(Side::我))
                        XueMaiShiLian::ZhanZai(each->HId(), each->row, each->column);
                return isMoved;
            };
            card.LetGo();  // he glides where he has been put, or back again
            fire->Do(move);
        },
        0);
}

void Panel_fire::Moved(const Unit& unit) {
    if (Card(unit)) LoadDaXiao();
}

void Panel_fire::LoadZhenFa() {
    for (const auto& formation : {fire->run.TZhenFa_di, fire->run.TZhenFa_wo}) {
        if (!formation) continue;
        for (const auto& at : formation->ZList_ZuoBiao) {
            const Rect area = FireZhanWei::AreaOf(at->RowNum, at->ColNum);
            CreateGameObj_fromPool("Prefabs/Fire/one_map_prefab", GroundOf(at->RowNum))
                .SetLeftTop(area.x - 12, area.y - 12);
        }
    }
}

void Panel_fire::LoadRows(const TanSuo& run) {
    if (!dragged)  // a hand would find its places moved
        for (const one_hero_prefab* card : cards)
            if (card) areRowsTaken[size_t(card->GetUnit().row)] = true;
    for (const auto& formation : {run.TZhenFa_di, run.TZhenFa_wo})
        if (formation)
            for (const auto& at : formation->ZList_ZuoBiao) areRowsTaken[size_t(at->RowNum)] = true;
    // What lies on the ground goes along with those who stand there.
    for (int row = 1; row <= 8; ++row) {
        Object& ground = GroundOf(row);
        const float lower = LowerBy(row), way = lower - ground.Offset().y;
        if (std::exchange(lowered[size_t(row)], lower) == lower) continue;  // it is on its way
        Tween::StopAll(ground);
        if (!fire) ground.SetOffset({0, lower});
        else Tween(ground).MoveBy({0, -way}, FireZhanWei::kSettles).Start();
    }
}

// How many rows the figures see of these. Of one's own, those where nobody stands are narrow: whoever is dragged is
// seen to have gone.
float Panel_fire::RowsFrom(int first, int end) const {
    constexpr float kNarrow = 0.6f;
    float rows = 0;
    for (int row = first; row < end; ++row) rows += areRowsTaken[size_t(row)] ? 1 : row > 4 ? kNarrow : 0;
    return rows;
}

FireZhanWei::Row Panel_fire::RowFor(int row) const {
    constexpr float kEnemies = 1250, kOwn = 1810, kApart = 500;  // the foremost, and from one to the next
    constexpr float kAll = 2520;                                 // between both sides' spirits
    int last = 8;
    while (last > 4 && !areRowsTaken[size_t(last)]) --last;
    const float apart = std::min(kApart, kAll / RowsFrom(1, last + 1)), lower = kApart - apart;
    return {row <= 4 ? kEnemies - apart * RowsFrom(row + 1, 5) : kOwn - lower + apart * RowsFrom(5, row),
            1 - lower / FireZhanWei::kFigure.y};
}

Rect Panel_fire::PlaceAt(int row, int column) const {
    Rect place = FireZhanWei::AreaOf(row, column);
    place.y += LowerBy(row);
    return place;
}

float Panel_fire::LowerBy(int row) const { return areWhole ? RowFor(row).top - FireZhanWei::AreaOf(row, 1).y : 0; }

// Who is dangerous takes the room that the others leave.
void Panel_fire::LoadDaXiao() {
    const TanSuo& run = fire ? fire->run : *currCunDang.currTanSuoObj;  // the first come while it is being made
    areWhole = run.THeroShowType != 1;
    dragged = FindDragged();
    LoadRows(run);
    for (one_hero_prefab* card : cards) {
        if (!card) continue;
        const Unit& unit = card->GetUnit();
        if (card == dragged) card->LieOn(*tran_content_shou, *tran_content_shou, *tran_content_shou);
        else card->LieOn(*tran_content_dizuo, RowOf(unit), *tran_content_xue);
        if (unit.isSiWang) continue;  // whoever has fallen lies there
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
    std::vector<Rect> rooms, places;  // a drag goes no further than to the next cell
    for (const one_hero_prefab* card : cards)
        if (card) rooms.push_back(card->ZhanWei().Room());
    for (int row = 5; row <= 8; ++row)
        for (int column = 1; column <= 5; ++column)
            if (dragged && std::abs(row - dragged->GetUnit().row) <= 1 &&
                std::abs(column - dragged->GetUnit().column) <= 1)
                places.push_back(PlaceAt(row, column));
    if (dragged) shiYe->ShowAround(dragged->ZhanWei().Foot(), places);
    else shiYe->Show(rooms, areWhole ? int(std::ranges::count(areRowsTaken, true)) : 0);
    luoDian->Show(std::move(places), areWhole);
    for (one_hero_prefab* card : cards)
        if (card) card->LoadBeside(shiYe->Seen());
}

const one_hero_prefab* Panel_fire::FindDragged() const {
    const auto found = std::ranges::find_if(cards, [](const auto* card) { return card && card->IsDragged(); });
    return found == cards.end() ? nullptr : *found;
}

void Panel_fire::LoadTuoZhuai() {
    if (FindDragged() != dragged) LoadDaXiao();
    if (!dragged) return;
    const Unit& unit = dragged->GetUnit();
    const auto [right, up] = dragged->GetObject().Get<ItemSwap>().Way();
    const int row = unit.row - up, column = unit.column + right;
    const bool canStand = row >= 5 && row <= 8 && column >= 1 && column <= 5;
    luoDian->ShowNext(canStand ? PlaceAt(row, column) : PlaceAt(unit.row, unit.column));
}

void Panel_fire::Changed(const Unit& unit) {
    if (one_hero_prefab* card = Card(unit)) card->LoadXueShow();
    if (unit.id == muBiao->Selected()) muBiao->LoadShow();
}

void Panel_fire::Falls(const Unit& unit) {
    one_hero_prefab* card = Card(unit);
    if (!card) return;
    card->PlayDongHua_siWang();
    const Text& race = unit.hero->HSort;
    const bool isBeast = race == ZhongZu::野兽 || race == ZhongZu::虫 || race == ZhongZu::龙;
    if (race == ZhongZu::机械)
        tran_content_donghua->Flash(card->Middle(), "look/mark_cog", 260 * card->Size(), 1.7f, ShowSeconds(0.5f));
    else if (!isBeast && race != ZhongZu::元素)
        tran_content_donghua->Rise(card->Middle(), "look/soul", 180, ShowSeconds(1.5f));
    // What is left of it lies there once it has faded, and stays: one on each cell.
    const std::string cell = Str("fallen", unit.column);
    Object& ground = GroundOf(unit.row);
    if (race == ZhongZu::元素 || ground.Find(cell)) return;
    const Vec2 foot = card->ZhanWei().Foot() - Vec2{0, LowerBy(unit.row)};
    Object& left = CreateGameObj_fromPool("Prefabs/Fire/one_yiwu_prefab", ground);
    left.SetName(cell);
    left.Get<Image>().SetPicture(Str("look/fallen_", race == ZhongZu::机械 ? "scraps" : isBeast ? "bones" : "sword"));
    left.SetLeftTop(foot.x - 108 + float(unit.row * 37 % 90), foot.y - 66);
    left.SetAlpha(0);
    Tween(left).Wait(0.3f).FadeTo(1, 0.2f).Start();
}

void Panel_fire::Left(const Unit& unit) {
    one_hero_prefab* card = Card(unit);
    if (!card) return;
    cards[unit.id.place] = nullptr;
    card->Leave();
    LoadDaXiao();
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
