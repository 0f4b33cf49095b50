// Enemies.
#pragma once

#include "model/Fwd.h"

namespace HeroManager {

// Null: no such model.
Ref<Hero> CreateHeroObjByHeroFenBuModel(const HeroFenBuModel& fenbuObj, int currNanDu, int currQiangDu,
                                        bool isMaxZiZhi);

}  // namespace HeroManager
