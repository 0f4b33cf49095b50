#include "ui/panels/fire/one_hero_prefab.h"

#include <algorithm>
#include <cmath>

#include "battle/Fire.h"
#include "core/MyTool.h"
#include "engine/Stage.h"
#include "engine/Tween.h"
#include "game/Kinds.h"
#include "game/skills/SkillNames.h"
#include "game/skills/SkillStates.h"
#include "model/GuaiWu.h"
#include "model/GuanQia.h"
#include "model/Hero.h"
#include "model/TanSuo.h"
#include "model/Work.h"
#include "ui/framework/widgets/ItemSwap.h"
#include "ui/look/Look.h"
#include "ui/panels/fire/FireDongHua.h"

namespace {

const Register<one_hero_prefab> registered;

class ItemSwap_fire : public ItemSwap {
    bool TryTake() override { return GetObject().Get<one_hero_prefab>().TryComeHome(); }
};
const Register<ItemSwap_fire> handle;

constexpr float kHeavy = 26;     // how far a blow throws it that makes it wince
constexpr float kQuiet = 0.65f;  // states beside a figure, and less among many: who acts is seen first
constexpr float kBelowBar = 40;  // signs go down so far while a cast's bar lies in their place
constexpr float kAtFeet = 204;   // how much lower than on a card a figure's cast is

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
    if (object.FindComponent<Image>()) return area.Touches(room);
    const Rect inside = {room.x - area.x, room.y - area.y, room.width, room.height};
    return std::ranges::any_of(object.Children(), [&](const auto& each) { return IsTaken(*each, inside); });
}

// Seconds of its form or its life that are left.
std::string LifetimeOf(const Unit& unit) {
    if (unit.HBianXing_shichang > 0) return Str("<color=blue>", unit.HBianXing_shichang, "</color>");
    return unit.HShiChang_cunhuo > 0 ? ToText(unit.HShiChang_cunhuo - unit.HShiChang_cunhuo_curr) : "";
}

// In a pack no two neighbours look alike. Whoever has a name of his own has his own portrait, too: so has everybody in
// an arena.
std::string FigureOf(const Unit& unit) {
    constexpr int kStances = 3;
    const GuanQia& guanQia = *unit.fire.run.TGuanQiaObj;
    const bool isInArena = guanQia.GType == GuanQiaType::PK && !guanQia.GQuYuName.empty();
    const bool isOneOfMany = unit.side == Side::敌 && unit.hero->HGuaiWuType <= GuaiWu::普通 && !isInArena;
    return isOneOfMany ? Str(unit.hero->HImg_face, "~", unit.id.place % kStances) : std::string(unit.hero->HImg_face);
}

}  // namespace

std::string one_hero_prefab::BodyOf(const Hero& hero) { return Str("Standing/", hero.HImg_face); }

void one_hero_prefab::PutOnGround(Image& figure, float foot, float high, bool lies) {
    constexpr float kTurned = -90, kSmaller = 0.74f, kBack = 0.62f;
    constexpr float kAhead = 0.08f;  // there is more room over a head than under its feet
    const float size = lies ? kSmaller * high : high, wide = size * 2 / 3;
    const float middle = figure.GetObject().Parent()->GetBox().width / 2 + (lies ? kAhead * size : 0);
    figure.GetObject().SetBox(
        {.left = middle - wide / 2, .top = foot - (lies ? kBack * high : high), .width = wide, .height = size});
    figure.GetObject().SetRotation(lies ? kTurned : 0);
}

bool one_hero_prefab::StrikesToTheLeft() const { return Look::StrikesToTheLeft(FigureOf(*unit)); }

void one_hero_prefab::LoadHeroMessage(const Unit& newUnit, Object& content_dizuo, Object& content_xue,
                                      Object& content_shangfu) {
    unit = &newUnit;
    zhanWei.SetUnit(newUnit);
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
    constexpr decltype(shownUntil) kSeconds = {1, 2, 2, 2, 2, 2, 2};
    const float now = unit->fire.TotFireTime_detail();
    if (unit->fire.run.TSuDu_curr < 4) return true;
    if (now < shownUntil[effect]) return false;
    shownUntil[effect] = now + kSeconds[effect];
    return true;
}

Vec2 one_hero_prefab::Middle() const {
    const float high = zhanWei.IsWhole() ? zhanWei.Tall() / 2 - FireZhanWei::kSoles + FireZhanWei::kCard.y / 2 : 38;
    return zhanWei.Middle() + (dongZuo.Away() - Vec2{0, high}) * zhanWei.Size() + Strayed();
}

Vec2 one_hero_prefab::Weapon(bool isRaised) const {
    constexpr float kBeside = 0.3f, kAbove = 0.36f;  // shares of its figure, from its middle
    if (!zhanWei.IsWhole()) return Middle();
    const float beside = kBeside * FireZhanWei::kFigure.x * Size();
    return Middle() +
           Vec2{StrikesToTheLeft() ? -beside : beside, isRaised ? -kAbove * zhanWei.Tall() * zhanWei.Size() : 0};
}

Vec2 one_hero_prefab::Foot() const { return zhanWei.Foot() + dongZuo.Away() * zhanWei.Size() + Strayed(); }
Vec2 one_hero_prefab::Away() const { return zhanWei.IsWhole() ? dongZuo.Away() : Vec2{}; }
Vec2 one_hero_prefab::Strayed() const { return IsDragged() ? GetObject().Offset() : zhanWei.Away(); }

// How much higher than on a card its head is
float one_hero_prefab::Higher() { return zhanWei.IsWhole() ? zhanWei.Higher() - shenTi->Top() : 0; }

void one_hero_prefab::LoadHeroPostion() {
    zhanWei.Stand();
    dongZuo.Stand();
    LoadPlace();
}

void one_hero_prefab::LieOn(Object& forGround, Object& forFigure, Object& forBars) {
    if (GetObject().Parent() == &forFigure) return;
    ground->GetObject().SetParent(forGround);
    GetObject().SetParent(forFigure);
    bars->GetObject().SetParent(forBars);
}

void one_hero_prefab::LoadDaXiao(const std::function<bool(int, int)>& isFree) {
    if (zhanWei.Fit(isFree)) LoadPlace();
}

void one_hero_prefab::LoadPlace() {
    const Vec2 corner = zhanWei.Middle() - FireZhanWei::kCard * 0.5f;
    for (Object* part : Parts()) {
        part->SetLeftTop(corner.x, corner.y);
        part->SetScale(zhanWei.SizeNow());
    }
}

void one_hero_prefab::LoadWhole(const std::optional<FireZhanWei::Row>& row) {
    if (zhanWei.SetRow(row)) LoadHeroMessage_main();
}

void one_hero_prefab::LoadHeroMessage_main() {
    const Hero& hero = *unit->hero;
    const int type = hero.HGuaiWuType;
    const bool isWhole = zhanWei.IsWhole();
    shownAs = LookOf(*unit);
    text_heroName->SetText(isWhole ? "" : unit->label);
    tran_heroName->SetActive(!isWhole);
    shenTi->GetObject().SetActive(isWhole);
    const std::string figure = FigureOf(*unit);
    shenTi->LoadShenTi(figure, zhanWei.Share());
    img_jiaobian->GetObject().SetActive(isWhole && shenTi->HasGround());
    img_jiaobian->GetObject().SetBox(shenTi->GetObject().GetBox());
    if (shenTi->HasGround()) img_jiaobian->SetPicture("AtFeet/" + figure);
    tran_stat->SetAlpha(isWhole ? kQuiet * zhanWei.Share() : 1);
    shownStates.clear();
    slider_skilljindu->SetOffset({0, isWhole ? kAtFeet : 0});
    tran_select->SetBox(Around(-17, isWhole));
    tran_border->SetBox(Around(-4, isWhole));
    ground->LoadDiZuo(*unit, isWhole, Higher());
    bars->LoadZhiYe(!isWhole);

    tran_border->SetActive(type == GuaiWu::精英);
    for (Object* horns : {&*tran_huabian2, &*tran_jiao}) horns->SetActive(type == GuaiWu::首领 && !isWhole);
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
    shenTi->SetState(isStunned, unit->JiSuanXueLiangBaiFenBi() <= one_xue_prefab::kLowPercent);
    ground->LoadDiZuoShow(isStunned, !text_bianyi->Text().empty());
}

// Up to six pictures, with how often each is there: at both sides of a card, but only at the left of a figure, as
// most numbers rise at its right.
void one_hero_prefab::LoadStateShow() {
    constexpr size_t kMost = 6;
    constexpr float kLeft = 5, kWide = 50, kBetween = 226;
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
    Box box = tran_stat->GetBox();
    box.columns = zhanWei.IsWhole() && icons.size() <= kMost / 2 ? 1 : 2;
    box.gapX = zhanWei.IsWhole() ? box.gapY : kBetween;
    box.width = float(box.columns) * (kWide + box.gapX) - box.gapX;
    box.left = zhanWei.IsWhole() ? kLeft + kWide - box.width : kLeft;  // off its face
    tran_stat->SetBox(box);
    FillList(*tran_stat, "Prefabs/Fire/one_stat_small_prefab", icons, [](Object& cell, const auto& icon) {
        cell.Get<Image>().SetPicture(icon.first);
        cell.Get<Label>("comText").SetText(icon.second >= 2 ? std::to_string(icon.second) : "");
    });
}

void one_hero_prefab::LoadShiFaShow() {
    const Unit::Casting& casting = unit->casting;
    const bool isCasting = casting.isRunning && casting.skill && !unit->isSiWang;
    slider_skilljindu->SetActive(isCasting || isTold);
    if (!isCasting) return shenTi->Cast(0, {});
    text_skilljindu->SetText(SkillManager::GetSkill_SkillZhuDongShowName(*casting.skill, false));
    const float share = casting.skill->STime_shifa > 0 ? casting.seconds / casting.skill->STime_shifa : 1;
    fill_skilljindu->SetShare(share);
    shenTi->Cast(std::max(share, 0.01f), FireDongHua::ColorOf(SchoolOf(casting.skill->SType_shanghai)));
}

bool one_hero_prefab::Shows(Rect room, bool countsSigns) {
    return IsTaken(*slider_skilljindu, room) || IsTaken(*tran_heroName, room) ||
           (countsSigns && (IsTaken(*tran_fuhao, room) || IsTaken(*tran_yun, room)));
}

// Nobody is taken in the first moment of his blow, nor while he falls.
bool one_hero_prefab::TryComeHome() {
    constexpr float kBlow = 0.35f;  // seconds
    if (unit->isSiWang || (IsMoving() && dongZuo.Passed() < kBlow / float(unit->fire.run.TSuDu_curr))) return false;
    if (IsMoving()) dongZuo.Start({.way = dongZuo.Away() - dongZuo.Thrown(), .returns = FireZhanWei::kSettles});
    fieldWhenTaken = FieldScale();
    return true;
}

float one_hero_prefab::FieldScale() const {
    const Object& row = *GetObject().Parent();
    return (Stage::ToScreen(row, {1000, 0}).x - Stage::ToScreen(row, {}).x) / 1000;
}

bool one_hero_prefab::IsDragged() const { return GetObject().Get<ItemSwap>().IsDragging(); }

void one_hero_prefab::LetGo() {
    GetObject().Get<ItemSwap>().LetGo();
    const Vec2 blow = zhanWei.IsWhole() ? Vec2{} : dongZuo.Away();  // a quick pull doesn't end it
    zhanWei.Stray(GetObject().Offset() - blow, GetObject().Scale());
}

void one_hero_prefab::PlayDongHua_gongJi(bool grows) {
    if (IsDragged() || IsMoving()) return;
    struck = nullptr;
    const auto speed = float(unit->fire.run.TSuDu_curr);
    const Vec2 way = AboveBars({0, unit->side == Side::敌 ? 40.f : -40.f});
    dongZuo.Start({.way = way, .goes = 0.15f / speed, .returns = 0.2f / speed});
    if (grows && !unit->fire.IsPaused()) shenTi->Grow(speed);
}

bool one_hero_prefab::TryLeapAt(const FireDongZuo::Leap& at) {
    FireDongZuo::Leap leap = at;
    leap.way = at.way * (1 / zhanWei.Size());
    return dongZuo.TryAim(leap);
}

Vec2 one_hero_prefab::AboveBars(Vec2 way) const {
    constexpr float kRoom = 16;
    return {way.x, zhanWei.IsWhole() ? std::min(way.y, kRoom) : way.y};
}

void one_hero_prefab::SetBlow(Vec2 from, const FireZhaoShi& look) {
    const Vec2 way = Middle() - from;
    blow = {way * (1 / std::max(1.f, std::hypot(way.x, way.y))), look};
}

int one_hero_prefab::StrikersSide() const {
    const bool isThere = striker && striker->IsMoving() && striker->struck.Get() == this;
    return !isThere ? 0 : striker->StrikesToTheLeft() ? 1 : -1;
}

void one_hero_prefab::PlayDongHua_shouShang(int damage) {
    Jolt(std::clamp(200 * float(damage) / float(std::max(1, (*unit)[A::最大血量])), 18.f, 40.f));
}

void one_hero_prefab::Jolt(float far) {
    dongZuo.Throw(AboveBars(blow.way * far));
    shenTi->Suffer(far >= kHeavy);
}

void one_hero_prefab::PlayDongHua_skill_text(const std::string& text, float seconds) {
    text_skilljindu->SetText(text);
    fill_skilljindu->SetShare(0);
    isTold = true;
    Object& bar = *slider_skilljindu;
    Tween::StopAll(bar);
    Tween(bar).Wait(seconds).Then([this] { isTold = false; }).Start();
}

void one_hero_prefab::Leave() {
    ground->GetObject().Destroy();
    bars->GetObject().Destroy();
    texts->Leave();
    GetObject().Destroy();
}

// What it wore and stood on is gone before it has fallen. A machine bursts. Whoever is dragged falls out of the hand.
void one_hero_prefab::PlayDongHua_siWang() {
    if (IsDragged()) LetGo();
    isTold = false;
    LoadXueShow();
    const float seconds = 0.25f / (0.5f * float(unit->fire.run.TSuDu_curr) + 0.5f);
    for (Object* part : {&*tran_border, &*tran_huabian2, &*tran_fuhao, &*tran_select, &*tran_heroName})
        part->SetActive(false);
    for (Object* other : {&ground->GetObject(), &bars->GetObject(), &img_jiaobian->GetObject()})
        Tween(*other).FadeTo(0, seconds).Start();
    if (unit->hero->HSort == ZhongZu::机械) Tween(shenTi->GetObject()).FadeTo(0, seconds / 2).Start();
    else shenTi->Fall(seconds, unit->column % 2 == 0);
}

void one_hero_prefab::OnFrame(float seconds) {
    if (!unit) return;
    zhanWei.Pass(seconds);
    dongZuo.Pass(seconds);
    // In a hand it stays as large as it was, though the field goes back: its feet go the finger's way.
    const float held = IsDragged() ? fieldWhenTaken / FieldScale() : 1;
    for (Object* part : Parts()) part->SetScale(zhanWei.SizeNow() * held);
    GetObject().Get<ItemSwap>().Follow();
    // The ground and the bars of a whole figure stay where they are.
    const Vec2 moves = dongZuo.Away(), none;
    if (!IsDragged()) GetObject().SetOffset(zhanWei.Away() + (zhanWei.IsWhole() ? none : moves));
    shenTi->Move(zhanWei.IsWhole() ? moves : none, dongZuo.Thrown(), dongZuo.Swing());
    const Vec2 head = shenTi->GetObject().Offset() - Vec2{0, Higher()};
    tran_yun->SetOffset(head);
    const float aside = slider_skilljindu->IsActive() ? kBelowBar : 0;
    tran_fuhao->SetOffset(zhanWei.IsWhole() ? head : Vec2{0, aside});
    tran_hao->SetOffset(Vec2{0, -aside} - (zhanWei.IsWhole() ? head : none));
    // Beside its foe its states would seem to be his: they don't run there. A beast that looks left has its head free.
    const Vec2 home = dongZuo.ComesBack() > 0 ? Vec2{0, -Higher()} - head : none;
    tran_stat->SetOffset(home + Vec2{0, shenTi->LooksLeft() ? Higher() : 0});
    for (Object* part : Parts())
        if (part != &GetObject()) part->SetLocalPosition(GetObject().LocalPosition());  // it may be dragged
    if (unit->casting.isRunning || slider_skilljindu->IsActive()) LoadShiFaShow();
}
