#include "ui/panels/fire/one_dizuo_prefab.h"

#include <algorithm>
#include <cmath>

#include "battle/Fire.h"
#include "game/Kinds.h"
#include "model/GuaiWu.h"
#include "ui/panels/fire/one_xue_prefab.h"

namespace {

const Register<one_dizuo_prefab> registered;

constexpr float kBreath = 1.2f;                                                 // seconds of a halo's breath
constexpr Box kStand = {.left = -24, .top = 146, .right = -24, .height = 120};  // of a unit without a card
constexpr Box kCrown = {.left = -64, .top = 74, .right = -64, .height = 218};   // around a boss's
constexpr Box kShine = {.left = -90, .top = 66, .right = -90, .height = 280};   // of a stand

// What shines around a unit while a state lasts: shields of life, lightning and fire, and who can't be hurt.
constexpr int kFirstGlow = 5;
constexpr Color kDanger = {1, 0.16f, 0.07f}, kGold = {1, 0.72f, 0.2f};
constexpr Color kGlows[] = {{0.6f, 1, 0.6f}, {0.6f, 0.8f, 1}, {1, 0.55f, 0.2f}, {1, 0.9f, 0.4f}};

}  // namespace

bool one_dizuo_prefab::IsLeader(const Unit& unit) {
    return unit.GuaiWuType() >= GuaiWu::强敌 && unit.GuaiWuType() <= GuaiWu::首领;
}

void one_dizuo_prefab::LoadDiZuo(const Unit& newUnit, bool newIsBare, float higher) {
    unit = &newUnit;
    isBare = newIsBare;
    img_background->GetObject().SetBox(isBare ? kStand : Box{});
    const bool isBoss = unit->GuaiWuType() == GuaiWu::首领;
    img_huabian1->SetPicture(!isBare ? "look/card_elite" : isBoss ? "look/stand_boss" : "look/stand_elite");
    img_huabian1->GetObject().SetBox(isBare && isBoss ? kCrown
                                     : isBare         ? kStand
                                                      : Box{.left = -14, .top = -14, .right = -14, .bottom = -14});
    img_huabian1->GetObject().SetActive(unit->GuaiWuType() > GuaiWu::精英);
    img_halo->SetPicture(isBare ? "look/glow" : "look/card_halo");
    img_halo->GetObject().SetBox(isBare ? kShine : Box{.left = -32, .top = -32, .right = -32, .bottom = -32});
    img_hudun->GetObject().SetOffset({0, -higher / 2});
    tran_quan->SetOffset({0, -higher});
    tran_quan->SetActive(
        std::ranges::any_of(unit->held, [](const Held& held) { return held.skill->SType == SkillType::光环; }));
}

void one_dizuo_prefab::LoadDiZuoShow(bool isStunned, bool hasMutated) {
    const bool isInDanger = unit->side == Side::我 && unit->JiSuanXueLiangBaiFenBi() <= one_xue_prefab::kLowPercent;
    const std::string_view state = unit->isSiWang || isStunned ? "dead"
                                   : isInDanger                ? "danger"
                                   : hasMutated                ? "mutated"
                                   : unit->casting.isRunning   ? "casting"
                                   : unit->side == Side::敌    ? "enemy"
                                                               : "own";
    img_background->SetPicture(Str(isBare ? "look/stand_" : "look/slab_", state));
    const auto glowing =
        std::ranges::find_if(unit->states, [](const auto& state) { return state->glow >= kFirstGlow; });
    img_hudun->GetObject().SetActive(glowing != unit->states.end() && !unit->isSiWang);
    if (glowing != unit->states.end())
        img_hudun->SetTint(kGlows[std::min<size_t>((*glowing)->glow - kFirstGlow, std::size(kGlows) - 1)]);
    img_halo->GetObject().SetActive((isInDanger || IsLeader(*unit)) && !unit->isSiWang);
    img_halo->SetTint(isInDanger ? kDanger : kGold);
}

void one_dizuo_prefab::OnFrame(float seconds) {
    if (!unit || unit->fire.IsPaused()) return;
    breath = std::fmod(breath + seconds, kBreath);
    for (Image* light : {&*img_halo, &*img_hudun})
        if (light->GetObject().IsActive()) light->GetObject().SetAlpha(0.5f + std::abs(breath / kBreath - 0.5f));
}
