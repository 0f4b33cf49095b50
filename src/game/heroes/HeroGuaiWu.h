// Enemies.
#pragma once

#include "model/Fwd.h"

namespace HeroManager {

// Null: no such model.
Ref<Hero> CreateHeroObjByHeroFenBuModel(const HeroFenBuModel& fenbuObj, int currNanDu, int currQiangDu,
                                        bool isMaxZiZhi);
// Leaves it the shares of its slot: of its life, and of all that it deals, blows, skills and wounds alike.
void Weaken(Hero&, const HeroFenBuModel&);

}  // namespace HeroManager
