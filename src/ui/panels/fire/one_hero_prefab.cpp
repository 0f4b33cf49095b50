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

constexpr Color kHealthy = {0.49f, 0.85f, 0.38f}, kHalf = {1, 0.78f, 0.28f}, kLow = {1, 0.35f, 0.22f},
                kEnemy = {0.94f, 0.41f, 0.35f};
constexpr Color kNuQi = {0.64f, 0.12f, 0.02f}, kNengLiang = {0.97f, 0.64f, 0.02f}, kLan = {0.4f, 0.42f, 0.95f};
constexpr int kHalfPercent = 50, kLowPercent = 25;

constexpr float kLostStays = 0.4f, kLostShrinks = 2.5f;  // seconds; shares a second
constexpr float kComesBack = 150;                        // units a second
constexpr float kBreath = 1.2f;                          // seconds of a halo's breath

// What shines around a unit while a state lasts: shields of life, lightning and fire, and who can't be hurt.
constexpr int kFirstGlow = 5;
constexpr Color kGlows[] = {{0.6f, 1, 0.6f}, {0.6f, 0.8f, 1}, {1, 0.55f, 0.2f}, {1, 0.9f, 0.4f}};

float Share(int value, int most) { return most < 1 ? 0 : std::clamp(float(value) / float(most), 0.f, 1.f); }

// Rage and energy go up to 100.
float ResourceOf(const Unit& unit) {
    if (unit.hero->HZhiYe == ZhiYe::战士) return Share(unit.nuQi, 100);
    if (unit.hero->HZhiYe == ZhiYe::盗贼) return Share(unit.nengLiang, 100);
    return Share(unit.lan, unit[A::最大蓝量]);
}
Color ResourceColorOf(const Unit& unit) {
    return unit.hero->HZhiYe == ZhiYe::战士 ? kNuQi : unit.hero->HZhiYe == ZhiYe::盗贼 ? kNengLiang : kLan;
}

float ShieldOf(const Unit& unit) {
    const int most = unit[A::最大盾量];
    return most >= 1 ? Share(unit.dun, most) : unit.dun >= 1 ? 1.f : 0.f;
}

// Changes with its form. Who is turned into a sheep keeps its name.
std::string LookOf(const Unit& unit) { return unit.label + unit.hero->HImg_face; }

// "虫后_变3" has mutated three times.
std::string MutationOf(const Unit& unit) {
    const std::string_view name = unit.hero->HName;
    const size_t mark = name.rfind("_变");
    return unit.side == Side::我 || mark == name.npos ? "" : std::string(name.substr(mark + std::size("_变") - 1));
}

bool IsWanted(const Unit& unit) {
    return unit.side == Side::敌 &&
           unit.fire.run.TListWorkNeed.Contains(&JiShaForFire::GuaiWuName, GuaiWu::PlainName(unit.hero->HName));
}

void ShowMark(Label& text, const std::string& shown) {
    text.SetText(shown);
    text.GetObject().Parent()->SetActive(!shown.empty());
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

void one_hero_prefab::LoadHeroMessage(const Unit& newUnit) {
    unit = &newUnit;
    shownUntil = {};
    lost = Share(unit->xue, unit->GetShuXingValueByName(A::最大血量));
    LoadHeroMessage_main();
    LoadHeroPostion();
}

bool one_hero_prefab::MayShow(Effect effect) {
    constexpr float kSeconds[] = {1, 2, 2, 2};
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
}

void one_hero_prefab::LoadHeroMessage_main() {
    const Hero& hero = *unit->hero;
    const bool isNamed = unit->fire.run.THeroShowType == 1;
    const int type = hero.HGuaiWuType;
    shownAs = LookOf(*unit);
    text_heroName->SetText(isNamed ? unit->label : "");
    text_heroName->GetObject().Parent()->SetActive(isNamed);
    img_face->GetObject().SetActive(!isNamed);
    SetImageShow(*img_face, "Hero_Face/" + hero.HImg_face);
    text_type->SetText(MyTool::GetZhiYeShow(hero.HZhiYe, true));
    const bool hasRank = !isNamed && hero.HPinJie >= 2;
    tran_text_type->GetObject().SetActive(hasRank);
    if (hasRank) tran_text_type->SetPicture(Str("look/rank", std::min(hero.HPinJie, 6)));

    tran_border->SetActive(type == GuaiWu::精英);
    tran_huabian1->SetActive(type > GuaiWu::精英);
    tran_huabian2->SetActive(type == GuaiWu::首领);
    GetObject().SetScale(type == GuaiWu::首领 ? 1.14f : 1);
    tran_quan->SetActive(
        std::ranges::any_of(unit->held, [](const Held& held) { return held.skill->SType == SkillType::光环; }));
    tran_tanhao->SetActive(IsWanted(*unit));
    tran_guyongbing->SetActive(hero.HIsGuYongBing == 1);
    ShowMark(*text_bianyi, MutationOf(*unit));
    slider_lan->SetTint(ResourceColorOf(*unit));
    LoadXueShow();
}

void one_hero_prefab::LoadXueShow() {
    if (shownAs != LookOf(*unit)) return LoadHeroMessage_main();
    const float share = Share(unit->xue, (*unit)[A::最大血量]);
    const int percent = unit->JiSuanXueLiangBaiFenBi();
    if (share < lost && lostStays <= 0) lostStays = kLostStays;
    lost = std::max(lost, share);
    slider_xue->SetShare(share);
    slider_xue_lost->SetShare(lost);
    slider_xue->SetTint(unit->side == Side::敌    ? kEnemy
                        : percent <= kLowPercent  ? kLow
                        : percent <= kHalfPercent ? kHalf
                                                  : kHealthy);
    slider_dun->SetShare(ShieldOf(*unit));
    slider_lan->SetShare(ResourceOf(*unit));
    text_xue->SetText(MyTool::GetShowNumByNum(unit->xue, 2));
    ShowMark(*text_cunhuo, LifetimeOf(*unit));
    ShowMark(*text_zhuilie, unit->counters.count_zhuilie >= 1 ? std::to_string(unit->counters.count_zhuilie) : "");
    LoadStateShow();
    LoadShiFaShow();
    LoadGround();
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
    const bool isShown = casting.isRunning && casting.skill && !unit->isSiWang;
    slider_skilljindu->SetActive(isShown);
    if (!isShown) return;
    text_skilljindu->SetText(SkillManager::GetSkill_SkillZhuDongShowName(*casting.skill, false));
    fill_skilljindu->SetShare(casting.skill->STime_shifa > 0 ? casting.seconds / casting.skill->STime_shifa : 1);
}

void one_hero_prefab::LoadGround() {
    const bool isStunned = unit->GetStateCountByStateType(K::昏迷) > 0;
    const bool isInDanger = unit->side == Side::我 && unit->JiSuanXueLiangBaiFenBi() <= kLowPercent;
    const bool hasMutated = !text_bianyi->Text().empty();
    tran_yun->SetActive(isStunned && !unit->isSiWang);
    const char* ground = unit->isSiWang || isStunned ? "look/slab_dead"
                         : isInDanger                ? "look/slab_danger"
                         : hasMutated                ? "look/slab_mutated"
                         : unit->casting.isRunning   ? "look/slab_casting"
                         : unit->side == Side::敌    ? "look/slab_enemy"
                                                     : "look/slab_own";
    img_background->SetPicture(ground);
    const auto glowing =
        std::ranges::find_if(unit->states, [](const auto& state) { return state->glow >= kFirstGlow; });
    img_hudun->GetObject().SetActive(glowing != unit->states.end() && !unit->isSiWang);
    if (glowing != unit->states.end())
        img_hudun->SetTint(kGlows[std::min<size_t>((*glowing)->glow - kFirstGlow, std::size(kGlows) - 1)]);
    img_halo->GetObject().SetActive(isInDanger && !unit->isSiWang);
    img_halo->SetTint({1, 0.16f, 0.07f});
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
    recoil = std::max(recoil, std::clamp(160 * Share(damage, (*unit)[A::最大血量]), 8.f, 40.f));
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
    const float share = Share(unit->xue, (*unit)[A::最大血量]);
    if (lost > share && (lostStays -= seconds) <= 0) {
        lost = std::max(share, lost - seconds * kLostShrinks);
        slider_xue_lost->SetShare(lost);
    }
    if (recoil > 0) {
        recoil = std::max(0.f, recoil - seconds * kComesBack);
        img_face->GetObject().SetOffset({0, unit->side == Side::敌 ? -recoil : recoil});
    }
    if (unit->casting.isRunning || slider_skilljindu->IsActive()) LoadShiFaShow();
    if (unit->fire.IsPaused()) return;
    breath = std::fmod(breath + seconds, kBreath);
    for (Image* light : {&*img_halo, &*img_hudun})
        if (light->GetObject().IsActive()) light->GetObject().SetAlpha(0.5f + std::abs(breath / kBreath - 0.5f));
}
