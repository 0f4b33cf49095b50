// Fusion: one hero gives another of its model what it is better at, and is gone.
#pragma once

#include <array>

#include "game/player/Action.h"

namespace HeroManager {

inline constexpr const char *kRongHeJi = "不稳定的融合药剂", *kFeiCui = "翡翠宝珠";

// The one who stays is locked, the one who goes is not, and wears nothing. partner: who is chosen already, or null;
// both are of one model.
bool CheckCanRongHe_zhu(const Hero_save& hObj, const Ref<Hero_save>& partner = {});
bool CheckCanRongHe_fu(const Hero_save& hObj, const Ref<Hero_save>& partner = {});

// By how many hundredths each aptitude of the one who goes is better: life, mana, attack, defence.
std::array<int, 4> GetRongHeTiSheng(const Hero_save& zhu, const Hero_save& fu);

// It fails one time in five, unless a jade orb is spent, too. The text that is gained tells what came of it.
Action RongHe(const Ref<Hero_save>& zhu, const Ref<Hero_save>& fu, bool isFeiCui);

}  // namespace HeroManager
