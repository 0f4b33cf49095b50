#include "ui/panels/fire/one_hero_prefab.h"

#include <algorithm>
#include <cmath>

#include "battle/Fire.h"
#include "core/MyTool.h"
#include "engine/Tween.h"
#include "game/Kinds.h"
#include "game/skills/SkillNames.h"
#include "game/skills/SkillStates.h"
#include "model/GuaiWu.h"
#include "model/Hero.h"
#include "model/TanSuo.h"
#include "model/Work.h"
#include "ui/framework/widgets/ItemSwap.h"
#include "ui/look/Look.h"

namespace {

const Register<one_hero_prefab> registered;

// Nobody is taken out of the middle of his blow.
class ItemSwap_fire : public ItemSwap {
    bool CanMove() const override { return !GetObject().Get<one_hero_prefab>().IsMoving(); }
};
const Register<ItemSwap_fire> handle;

constexpr float kPain = 0.25f;               // seconds that a blow makes it red
constexpr float kSettles = 0.3f;             // seconds until it has another size
constexpr float kHeavy = 18, kWince = 0.6f;  // how far a blow throws it that makes it wince, and for how long
constexpr float kBelowBar = 32;              // signs go down so far while a cast's bar lies in their place
constexpr Vec2 kCard = {336, 296};

constexpr float kWide = 280, kSoles = 220;  // of a figure: its width, and where it ends
constexpr float kAtFeet = 190;              // how much lower than on a card its cast and its horns are
constexpr float kGrows = 1.15f;             // as it strikes, from its feet up

// By what it is among monsters: how large it is at least, and where there is room.
constexpr struct { float least = 1, most = 1; } kSizes[] = {{}, {}, {1.1f, 1.3f}, {1.1f, 1.3f}, {1.16f, 1.72f}, {}};

// Changes with its form. Who is turned into a sheep keeps its name.
std::string LookOf(const Unit& unit) { return unit.label + unit.hero->HImg_face; }

// "虫后_变3" has mutated three times.
std::string MutationOf(const Unit& unit) {
    const std::string_view name = unit.hero->HName;
    const size_t mark = name.rfind("_变");
    return unit.side == Side::我 || mark == name.npos ? "" : std::string(name.substr(mark + std::size("_变") - 1));
}

bool IsWanted(const Unit& unit) {
    return unit.side == Side::敌 && unit.fire.run.TListWorkNeed.Contains(&JiShaForFire::GuaiWuName, unit.hero->HName);
}

Box Whole(float tall) {
    const float beside = (kCard.x - kWide * tall) / 2, high = one_hero_prefab::kTall * tall;
    return {.left = beside, .top = kSoles - high, .right = beside, .height = high};
}

// The whole card, or its bars alone
Box Around(float inset, bool isBare) {
    constexpr float kBars = 240, kLower = 10;
    return {
        .left = inset, .top = isBare ? kBars + inset : inset, .right = inset, .bottom = inset - (isBare ? kLower : 0)};
}

void ShowMark(Label& text, const std::string& shown) {
    text.SetText(shown);
    text.GetObject().Parent()->SetActive(!shown.empty());
}

// Whether a picture lies there. The room is measured as the object's own place.
bool IsTaken(const Object& object, Rect room) {
    if (!object.IsActive()) return false;
    const Rect area = object.Area();
    if (object.FindComponent<Image>())
        return room.x < area.x + area.width && area.x < room.x + room.width && room.y < area.y + area.height &&
               area.y < room.y + room.height;
    const Rect inside = {room.x - area.x, room.y - area.y, room.width, room.height};
    return std::ranges::any_of(object.Children(), [&](const auto& each) { return IsTaken(*each, inside); });
}

// Seconds of its form or its life that are left.
std::string LifetimeOf(const Unit& unit) {
    if (unit.HBianXing_shichang > 0) return Str("<color=blue>", unit.HBianXing_shichang, "</color>");
    return unit.HShiChang_cunhuo > 0 ? ToText(unit.HShiChang_cunhuo - unit.HShiChang_cunhuo_curr) : "";
}

// In a pack no two neighbours look alike. Whoever has a name of his own has his own portrait, too.
std::string FigureOf(const Unit& unit) {
    constexpr int kStances = 3;
    const bool isOneOfMany = unit.side == Side::敌 && unit.hero->HGuaiWuType <= GuaiWu::普通;
    return isOneOfMany ? Str(unit.hero->HImg_face, "~", unit.id.place % kStances) : std::string(unit.hero->HImg_face);
}

}  // namespace

Rect one_hero_prefab::AreaOf(int row, int column) {
    return {float(72 + 360 * (column - 1)), float(290 + 320 * (row - 1) + (row >= 5 ? 50 : 0)), 336, 296};
}

Rect one_hero_prefab::Cell() const {
    Rect cell = AreaOf(unit->row, unit->column);
    if (isWhole) cell.y = row.top;
    return cell;
}

float one_hero_prefab::Higher() const {
    constexpr float kOnCard = 50;  // heads stand out there, too
    return isWhole ? kTall * row.tall - kSoles - kOnCard : 0;
}

Vec2 one_hero_prefab::Middle() const {
    const float high = isWhole ? kTall * row.tall / 2 - kSoles + kCard.y / 2 : 38;
    return place + Vec2{0, -high * size} + dongZuo.Away() * size;
}

Vec2 one_hero_prefab::Foot() const { return place + Vec2{0, (isWhole ? 62.f : 88.f) * size} + dongZuo.Away() * size; }

std::string one_hero_prefab::BodyOf(const Hero& hero) { return Str("Standing/", hero.HImg_face); }

void one_hero_prefab::PutOnGround(Image& figure, float foot, float high, bool lies) {
    constexpr float kTurned = -84, kSmaller = 0.74f, kBack = 0.57f;
    const float size = lies ? kSmaller * high : high;
    figure.GetObject().SetBox({.top = foot - (lies ? kBack * high : high), .width = size * 2 / 3, .height = size});
    figure.GetObject().SetRotation(lies ? kTurned : 0);
}

bool one_hero_prefab::IsLeftHanded() const { return Look::IsLeftHanded(FigureOf(*unit)); }

float one_hero_prefab::BodyWidth() const { return kWide * row.tall * size; }

void one_hero_prefab::LoadHeroMessage(const Unit& newUnit, Object& content_dizuo, Object& content_xue,
                                      Object& content_shangfu) {
    unit = &newUnit;
    shownUntil = {};
    ground = &CreateGameObj_fromPool("Prefabs/Fire/one_dizuo_prefab", content_dizuo).Get<one_dizuo_prefab>();
    bars = &CreateGameObj_fromPool("Prefabs/Fire/one_xue_prefab", content_xue).Get<one_xue_prefab>();
    texts = &CreateGameObj_fromPool("Prefabs/Fire/one_shangfu_prefab", content_shangfu).Get<one_shangfu_prefab>();
    texts->LoadShangFu(*this);
    bars->LoadXue(newUnit);
    LoadHeroMessage_main();
    LoadHeroPostion();
}

bool one_hero_prefab::MayShow(Effect effect) {
    constexpr float kSeconds[] = {1, 2, 2, 2, 2, 2};
    const float now = unit->fire.TotFireTime_detail();
    if (unit->fire.run.TSuDu_curr < 4) return true;
    if (now < shownUntil[effect]) return false;
    shownUntil[effect] = now + kSeconds[effect];
    return true;
}

Rect one_hero_prefab::Room() const {
    constexpr float kBeside = 14, kBelow = 30;  // frames, and the heads that stand out
    const float above = isWhole ? Higher() + 40 : 70;
    return {place.x - (kCard.x / 2 + kBeside) * size, place.y - (kCard.y / 2 + above) * size,
            (kCard.x + 2 * kBeside) * size, (kCard.y + above + kBelow) * size};
}

void one_hero_prefab::LoadBeside(const Rect& seen) { edges = {place.x - seen.x, seen.x + seen.width - place.x}; }

Vec2 one_hero_prefab::Beside(bool isRight) const {
    constexpr float kBody = 76, kCell = 180, kBesideCard = 172;  // half of their width
    constexpr float kFree = 184;                                 // half a cell: the other half is its neighbour's
    const float own = isWhole ? kCell : kBesideCard;
    return {isWhole ? kBody * row.tall : kBesideCard,
            std::min(own + (isFreeBeside[isRight] ? kFree / size : 0), edges[isRight] / size)};
}

bool one_hero_prefab::IsOut() const {
    constexpr float kFar = 200;
    const Vec2 away = dongZuo.Away();
    return std::hypot(away.x, away.y) > kFar;
}

void one_hero_prefab::LoadHeroPostion() {
    dongZuo.Stand();
    settled = 1;
    const Rect area = Cell();
    place = Vec2{area.x, area.y} + kCard * 0.5f + aside;
    GetObject().SetLeftTop(area.x + aside.x, area.y + aside.y);
    for (Object* other : Others()) other->SetLeftTop(area.x + aside.x, area.y + aside.y);
    LoadSize(size);
}

void one_hero_prefab::LoadSize(float shown) {
    GetObject().SetScale(shown);
    for (Object* other : Others()) other->SetScale(shown);
}

void one_hero_prefab::LoadDaXiao(const std::function<bool(int, int)>& isFree) {
    constexpr float kBetween = 0.4f;   // of that, where others stand at both sides
    constexpr float kUpwards = 0.5f;   // and of whole figures, which have it over their heads
    constexpr float kSqueezed = 1.1f;  // between two others they are no larger: their bars would lie over each other
    const auto [least, most] = kSizes[size_t(std::max(0, unit->hero->HGuaiWuType))];
    const auto sideOf = [](bool isLeft, bool isRight) { return isLeft == isRight ? 0.f : isLeft ? -1.f : 1.f; };
    isFreeBeside = {unit->column == 1 || isFree(0, -1), unit->column == 5 || isFree(0, 1)};
    const bool hasHeadroom = isFree(-1, 0);
    float room = isWhole && hasHeadroom ? kUpwards : 0;
    Vec2 way = {sideOf(isFreeBeside[0], isFreeBeside[1]), -1};
    for (const int row : {-1, 1}) {
        const bool isLeft = isFree(0, -1) && isFree(row, -1), isRight = isFree(0, 1) && isFree(row, 1);
        const float share = isLeft || isRight ? 1 : kBetween;
        if (isWhole || !isFree(row, 0) || share <= room) continue;
        room = share;
        way = {sideOf(isLeft, isRight), float(row)};
    }
    room = std::min(room, widest);
    if (hasStood) widest = room;  // it doesn't grow again
    const float before = size;
    size = std::max(least, 1 + (most - 1) * room);
    if (isWhole && (!hasHeadroom || (!isFreeBeside[0] && !isFreeBeside[1]))) size = std::min(size, kSqueezed);
    if (isWhole && !hasHeadroom) {  // it stands further in front, so that whoever is behind keeps his bars
        way.y = (kTall * row.tall - kSoles) / (kCard.y / 2) + 1;
        if (unit->row != 4 && !isFree(1, 0)) size = 1;
    }
    const Vec2 middle = place, more = kCard * ((size - 1) / 2);
    aside = isWhole || size > least ? Vec2{way.x * more.x, way.y * more.y} : Vec2{};
    if (const Rect area = Cell(); size == before && middle == Vec2{area.x, area.y} + kCard * 0.5f + aside) return;
    LoadHeroPostion();
    if (!hasStood) return;
    settled = 0;
    sizeBefore = before;
    strayed = middle - place;
}

void one_hero_prefab::LoadWhole(std::optional<Row> newRow) {
    const float before = std::exchange(row, newRow.value_or(Row{})).tall;
    if (std::exchange(isWhole, newRow.has_value()) != newRow.has_value() || row.tall != before) LoadHeroMessage_main();
}

void one_hero_prefab::LoadHeroMessage_main() {
    const Hero& hero = *unit->hero;
    const int type = hero.HGuaiWuType;
    shownAs = LookOf(*unit);
    text_heroName->SetText(isWhole ? "" : unit->label);
    tran_heroName->SetActive(!isWhole);
    img_face->GetObject().SetActive(isWhole);
    img_face->GetObject().SetBox(Whole(row.tall));
    const std::string figure = FigureOf(*unit);
    const bool hasArm = shouBi->LoadShouBi(figure);
    SetImageShow(*img_face, Str(hasArm ? "Unarmed/" : "Standing/", figure));
    tran_yun->SetOffset({0, -Higher()});
    slider_skilljindu->SetOffset({0, isWhole ? kAtFeet : 0});
    tran_select->SetBox(Around(-17, isWhole));
    tran_border->SetBox(Around(-4, isWhole));
    tran_huabian2->SetOffset({0, isWhole ? kAtFeet : 0});
    ground->LoadDiZuo(*unit, isWhole, Higher());
    bars->LoadZhiYe(!isWhole);

    tran_border->SetActive(type == GuaiWu::精英);
    tran_huabian2->SetActive(type == GuaiWu::首领);
    tran_jiao->SetActive(type == GuaiWu::首领);
    tran_tanhao->SetActive(IsWanted(*unit));
    tran_guyongbing->SetActive(hero.HIsGuYongBing == 1);
    ShowMark(*text_bianyi, MutationOf(*unit));
    LoadXueShow();
}

void one_hero_prefab::LoadXueShow() {
    if (shownAs != LookOf(*unit)) return LoadHeroMessage_main();
    bars->LoadXueShow();
    ShowMark(*text_cunhuo, LifetimeOf(*unit));
    ShowMark(*text_zhuilie, unit->counters.count_zhuilie >= 1 ? std::to_string(unit->counters.count_zhuilie) : "");
    LoadStateShow();
    LoadShiFaShow();
    const bool isStunned = unit->GetStateCountByStateType(K::昏迷) > 0;
    tran_yun->SetActive(isStunned && !unit->isSiWang);
    ground->LoadDiZuoShow(isStunned, !text_bianyi->Text().empty());
}

// Up to six pictures, with how often each is there.
void one_hero_prefab::LoadStateShow() {
    constexpr size_t kMost = 6;
    std::vector<std::pair<std::string, int>> icons;
    const auto add = [&](const Skill_Stat& state) {
        const bool isGood = SkillManager::CheckStateIsZengYi(state);
        const std::string icon = Str(isGood ? "State_Good/" : "State_Bad/", state.SImage_Name);
        const auto found = std::ranges::find(icons, icon, &std::pair<std::string, int>::first);
        if (found != icons.end()) ++found->second;
        else if (icons.size() < kMost) icons.emplace_back(icon, 1);
    };
    for (const auto& state : unit->states) add(*state);
    for (const auto& state : unit->list_chixukouxue) add(state);

    std::string all;
    for (const auto& [icon, count] : icons) all += Str(icon, count);
    if (std::exchange(shownStates, all) == all) return;
    FillList(*tran_stat, "Prefabs/Fire/one_stat_small_prefab", icons, [](Object& cell, const auto& icon) {
        cell.Get<Image>().SetPicture(icon.first);
        cell.Get<Label>("comText").SetText(icon.second >= 2 ? std::to_string(icon.second) : "");
    });
}

void one_hero_prefab::LoadShiFaShow() {
    const Unit::Casting& casting = unit->casting;
    const bool isCasting = casting.isRunning && casting.skill && !unit->isSiWang;
    slider_skilljindu->SetActive(isCasting || isTold);
    tran_fuhao->SetOffset({0, isWhole ? -Higher() : isCasting || isTold ? kBelowBar : 0});
    if (!isCasting) return;
    text_skilljindu->SetText(SkillManager::GetSkill_SkillZhuDongShowName(*casting.skill, false));
    fill_skilljindu->SetShare(casting.skill->STime_shifa > 0 ? casting.seconds / casting.skill->STime_shifa : 1);
}

bool one_hero_prefab::Shows(Rect room, bool countsSigns) {
    return IsTaken(*slider_skilljindu, room) || IsTaken(*tran_heroName, room) ||
           (countsSigns && (IsTaken(*tran_fuhao, room) || IsTaken(*tran_yun, room)));
}

void one_hero_prefab::PlayDongHua_gongJi(bool grows) {
    if (GetObject().Get<ItemSwap>().IsDragging() || IsMoving()) return;
    const auto speed = float(unit->fire.run.TSuDu_curr);
    dongZuo.Start({.way = {0, unit->side == Side::敌 ? 40.f : -40.f}, .goes = 0.15f / speed, .returns = 0.2f / speed});
    if (!grows || unit->fire.IsPaused()) return;
    Tween(img_face->GetObject()).ScaleTo(kGrows, 0.2f / speed).ScaleTo(1, 0.1f / speed).Start();
}

bool one_hero_prefab::TryLeapAt(const FireDongZuo::Leap& at) {
    FireDongZuo::Leap leap = at;
    leap.way = at.way * (1 / size);
    return dongZuo.TryAim(leap);
}

void one_hero_prefab::SetBlow(Vec2 from, std::string_view mark) {
    const Vec2 way = Middle() - from;
    blow = {way * (1 / std::max(1.f, std::hypot(way.x, way.y))), mark};
}

void one_hero_prefab::PlayDongHua_shouShang(int damage) {
    Jolt(std::clamp(160 * float(damage) / float(std::max(1, (*unit)[A::最大血量])), 14.f, 28.f));
    pain = 1;
}

void one_hero_prefab::Jolt(float far) {
    dongZuo.Throw(blow.way * far);
    if (far >= kHeavy) wince = kWince;
}

void one_hero_prefab::PlayDongHua_skill_text(const std::string& text, float seconds) {
    text_skilljindu->SetText(text);
    fill_skilljindu->SetShare(0);
    isTold = true;
    Object& bar = *slider_skilljindu;
    Tween::StopAll(bar);
    Tween(bar).Wait(seconds).Then([this] { isTold = false; }).Start();
}

void one_hero_prefab::LoadTint(Color tint) {
    img_face->SetTint(tint);
    shouBi->SetTint(tint);
}

void one_hero_prefab::Leave() {
    ground->GetObject().Destroy();
    bars->GetObject().Destroy();
    texts->Leave();
    GetObject().Destroy();
}

// It loses its colour, tips over and drops: what it wore and stood on is gone before.
void one_hero_prefab::PlayDongHua_siWang() {
    isTold = false;
    LoadXueShow();
    const float seconds = 0.25f / (0.5f * float(unit->fire.run.TSuDu_curr) + 0.5f);
    for (Object* part : {&*tran_border, &*tran_huabian2, &*tran_fuhao, &*tran_select, &*tran_heroName})
        part->SetActive(false);
    for (Object* other : {&ground->GetObject(), &bars->GetObject()}) Tween(*other).FadeTo(0, seconds).Start();
    Object& face = img_face->GetObject();
    face.SetAlpha(1);
    LoadTint({0.62f, 0.62f, 0.7f});
    Tween(face).SetEase(Ease::In).TurnTo(unit->column % 2 == 0 ? 80 : -80, seconds).Start();
    Tween(face).SetEase(Ease::In).MoveBy({0, -140}, seconds).FadeTo(0, seconds).Start();
}

void one_hero_prefab::OnFrame(float seconds) {
    if (!unit) return;
    hasStood = true;
    if (settled < 1) {
        settled = std::min(1.f, settled + seconds / kSettles);
        LoadSize(sizeBefore + (size - sizeBefore) * settled);
    }
    // The ground and the bars of a whole figure stay where they are. Who falls does so where he is.
    if (!unit->isSiWang) dongZuo.Pass(seconds);
    const Vec2 moves = dongZuo.Away(), none;
    if (!GetObject().Get<ItemSwap>().IsDragging())
        GetObject().SetOffset((isWhole ? none : moves) + strayed * (1 - settled));
    for (Object* other : Others()) other->SetLocalPosition(GetObject().LocalPosition());  // or it is dragged
    shouBi->Swing(dongZuo.Swing());
    Object& face = img_face->GetObject();
    if (!unit->isSiWang) face.SetOffset(Vec2{0, (1 - face.Scale()) * face.Size().y / 2} + (isWhole ? moves : none));
    if (pain > 0) {
        pain = std::max(0.f, pain - seconds / kPain);
        if (!unit->isSiWang) LoadTint({1, 1 - 0.55f * pain, 1 - 0.6f * pain});
    }
    wince = std::max(0.f, wince - seconds);
    img_face->SetMood(unit->isSiWang ? "Shut" : wince > 0 ? "Hurt" : tran_yun->IsActive() ? "Shut" : "");
    if (unit->casting.isRunning || slider_skilljindu->IsActive()) LoadShiFaShow();
}
