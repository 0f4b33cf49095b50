// Enemies, and the heroes that the player is given.
#pragma once

#include <string_view>

#include "model/Fwd.h"

namespace HeroManager {

Ref<Hero> CreateHeroObjByHeroFenBuModel(const HeroFenBuModel& fenbuObj, int currNanDu, int currQiangDu,
                                        bool isMaxZiZhi);

}  // namespace HeroManager
