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

namespace {

const Register<one_hero_prefab> registered;

// Nobody is taken out of the middle of his blow.
class ItemSwap_fire : public ItemSwap {
    bool CanMove() const override { return !GetObject().Get<one_hero_prefab>().IsMoving(); }
};
const Register<ItemSwap_fire> handle;

constexpr float kComesBack = 150;  // units a second
constexpr float kPain = 0.25f;     // seconds that it is red
constexpr float kBelowBar = 50;    // signs go down so far while a cast's bar lies in their place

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

}  // namespace

Rect one_hero_prefab::AreaOf(int row, int column) {
    return {float(72 + 360 * (column - 1)), float(290 + 320 * (row - 1) + (row >= 5 ? 50 : 0)), 336, 296};
}

Vec2 one_hero_prefab::Middle() const {
    const Rect area = AreaOf(unit->row, unit->column);
    return {area.x + area.width / 2, area.y + 110};
}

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

void one_hero_prefab::LoadHeroPostion() {
    Tween::StopAll(GetObject());
    isMoving = false;
    const Rect area = AreaOf(unit->row, unit->column);
    GetObject().SetLeftTop(area.x, area.y);
    for (Object* other : Others()) other->SetLeftTop(area.x, area.y);
}

void one_hero_prefab::LoadHeroMessage_main() {
    const Hero& hero = *unit->hero;
    const bool isNamed = unit->fire.run.THeroShowType == 1;
    const int type = hero.HGuaiWuType;
    shownAs = LookOf(*unit);
    text_heroName->SetText(isNamed ? unit->label : "");
    tran_heroName->SetActive(isNamed);
    img_face->GetObject().SetActive(!isNamed);
    SetImageShow(*img_face, "Fighter/" + hero.HImg_face);
    ground->LoadDiZuo(*unit);
    bars->LoadZhiYe(isNamed);

    tran_border->SetActive(type == GuaiWu::精英);
    tran_huabian1->SetActive(type > GuaiWu::精英);
    tran_huabian2->SetActive(type == GuaiWu::首领);
    const float scale = type == GuaiWu::首领 ? 1.14f : one_dizuo_prefab::IsLeader(*unit) ? 1.1f : 1;
    GetObject().SetScale(scale);
    for (Object* other : Others()) other->SetScale(scale);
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
    tran_fuhao->SetOffset({0, isCasting || isTold ? kBelowBar : 0});
    if (!isCasting) return;
    text_skilljindu->SetText(SkillManager::GetSkill_SkillZhuDongShowName(*casting.skill, false));
    fill_skilljindu->SetShare(casting.skill->STime_shifa > 0 ? casting.seconds / casting.skill->STime_shifa : 1);
}

bool one_hero_prefab::Shows(Rect room, bool countsSigns) {
    return IsTaken(*slider_skilljindu, room) || IsTaken(*tran_heroName, room) ||
           (countsSigns && (IsTaken(*tran_fuhao, room) || IsTaken(*tran_yun, room)));
}

void one_hero_prefab::PlayDongHua_gongJi(bool grows) {
    if (GetObject().Get<ItemSwap>().IsDragging() || std::exchange(isMoving, true)) return;
    const auto speed = float(unit->fire.run.TSuDu_curr);
    const float up = unit->side == Side::敌 ? -40 : 40;
    Tween(GetObject())
        .MoveBy({0, up}, 0.15f / speed)
        .SetEase(Ease::In)
        .MoveBy({0, 0}, 0.2f / speed)
        .Then([this] { isMoving = false; })
        .Start();
    if (!grows || unit->fire.IsPaused()) return;
    Tween(img_face->GetObject()).ScaleTo(1.5f, 0.2f / speed).ScaleTo(1, 0.1f / speed).Start();
}

void one_hero_prefab::PlayDongHua_shouShang(int damage) {
    recoil = std::max(recoil, std::clamp(200 * float(damage) / float(std::max(1, (*unit)[A::最大血量])), 14.f, 50.f));
    pain = 1;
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

// It loses its colour, sinks and fades, as fast as the battle lets it go.
void one_hero_prefab::PlayDongHua_siWang() {
    LoadXueShow();
    const float seconds = 1 / (0.5f * float(unit->fire.run.TSuDu_curr) + 0.5f);
    img_face->SetTint({0.5f, 0.5f, 0.55f});
    Tween(img_face->GetObject()).ScaleTo(0.8f, seconds * 0.5f).Start();
    Tween(GetObject()).Wait(seconds * 0.4f).SetEase(Ease::In).FadeTo(0, seconds * 0.6f).Start();
}

void one_hero_prefab::OnFrame(float seconds) {
    if (!unit) return;
    for (Object* other : Others()) other->SetLocalPosition(GetObject().LocalPosition());  // it leaps, or is dragged
    for (Object* other : {&ground->GetObject(), &bars->GetObject()}) other->SetAlpha(GetObject().Alpha());
    if (recoil > 0) {
        recoil = std::max(0.f, recoil - seconds * kComesBack);
        img_face->GetObject().SetOffset({0, unit->side == Side::敌 ? -recoil : recoil});
    }
    if (pain > 0) {
        pain = std::max(0.f, pain - seconds / kPain);
        if (!unit->isSiWang) img_face->SetTint({1, 1 - 0.55f * pain, 1 - 0.6f * pain});
    }
    if (unit->casting.isRunning || slider_skilljindu->IsActive()) LoadShiFaShow();
}
