#include "ui/panels/fire/one_xue_prefab.h"

#include <algorithm>

#include "core/MyTool.h"
#include "engine/Tween.h"
#include "game/Kinds.h"
#include "model/Hero.h"

namespace {

const Register<one_xue_prefab> registered;

constexpr Color kHealthy = {0.49f, 0.85f, 0.38f}, kHalf = {1, 0.78f, 0.28f}, kLow = {1, 0.35f, 0.22f},
                kEnemy = {0.94f, 0.41f, 0.35f};
constexpr Color kNuQi = {0.64f, 0.12f, 0.02f}, kNengLiang = {0.97f, 0.64f, 0.02f}, kLan = {0.4f, 0.42f, 0.95f};
constexpr int kHalfPercent = 50;

constexpr float kLostStays = 0.4f, kLostShrinks = 2.5f;  // seconds; shares a second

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

}  // namespace

void one_xue_prefab::LoadXue(const Unit& newUnit) {
    unit = &newUnit;
    lost = Share(unit->xue, (*unit)[A::最大血量]);
    LoadXueShow();
}

void one_xue_prefab::LoadXueShow() {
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
    slider_lan->SetTint(ResourceColorOf(*unit));
    text_xue->SetText(MyTool::GetShowNumByNum(unit->xue, 2));
}

void one_xue_prefab::LoadZhiYe(bool isNamed) {
    const Hero& hero = *unit->hero;
    text_type->SetText(MyTool::GetZhiYeShow(hero.HZhiYe, true));
    const bool hasRank = !isNamed && hero.HPinJie >= 2;
    tran_text_type->GetObject().SetActive(hasRank);
    if (hasRank) tran_text_type->SetPicture(Str("look/rank", std::min(hero.HPinJie, 6)));
    text_xue->align = isNamed ? Box::Align::Center : Box::Align::End;
}

void one_xue_prefab::ShowSkill(const std::string& picture, float seconds) {
    Object& sign = img_skill->GetObject();
    Tween::StopAll(sign);
    img_skill->SetPicture(picture);
    sign.SetActive(true);
    sign.SetScale(1);
    Tween(sign).ScaleTo(1.25f, seconds).Then([&sign] { sign.SetActive(false); }).Start();
}

void one_xue_prefab::OnFrame(float seconds) {
    if (!unit) return;
    const float share = Share(unit->xue, (*unit)[A::最大血量]);
    if (lost <= share || (lostStays -= seconds) > 0) return;
    lost = std::max(share, lost - seconds * kLostShrinks);
    slider_xue_lost->SetShare(lost);
}
