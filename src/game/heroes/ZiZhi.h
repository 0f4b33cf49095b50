// The aptitudes of a hero.
#pragma once

#include <array>

namespace HeroManager {

using ZiZhi = std::array<float, 4>;  // life, mana, attack, defence

}  // namespace HeroManager
