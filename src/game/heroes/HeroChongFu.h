// Passives that count only once: who has them already, so that they do nothing for the next.
#pragma once

#include <string>

#include "model/Fwd.h"

namespace HeroManager {

// A passive that he has, against the others of the plan. Empty: it acts.
std::string GetChongFu(const Hero_save& hObj, const Skill_BeiDong& skill);
// One that he is to get, or has from elsewhere: against his own as well.
std::string GetChongFu_xin(const Hero_save& hObj, const Skill_BeiDong& skill);

}  // namespace HeroManager
