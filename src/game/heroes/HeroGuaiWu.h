// Enemies.
#pragma once

#include "model/Fwd.h"

namespace HeroManager {

// Null: no such model. Who is only told of has the passives that it never lacks: the others are drawn for each fight.
Ref<Hero> CreateHeroObjByHeroFenBuModel(const HeroFenBuModel& fenbuObj, int currNanDu, int currQiangDu, bool isMaxZiZhi,
                                        bool isForetold = false);
// Leaves it the shares of its slot: of its life, and of all that it deals, blows, skills and wounds alike.
void Weaken(Hero&, const HeroFenBuModel&);

}  // namespace HeroManager
