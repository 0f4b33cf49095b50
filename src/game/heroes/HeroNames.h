// Names as players see them.
#pragma once

#include <string>

#include "model/Fwd.h"

namespace HeroManager {

std::string GetHeroShowName(const Hero_save& hObj, bool getLevel);
std::string GetHeroShowName(const Hero& hObj, bool getLevel);
std::string GenerateRandomChineseName();

}  // namespace HeroManager
