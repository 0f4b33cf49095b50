// Enemies.
#pragma once

#include "model/Fwd.h"

namespace HeroManager {

// Null: no such model. Each fight draws its skills anew: who is only told of has the passives that it never lacks, and
// all active and legion skills that it may have.
Ref<Hero> CreateHeroObjByHeroFenBuModel(const HeroFenBuModel& fenbuObj, int currNanDu, int currQiangDu, bool isMaxZiZhi,
                                        bool isForetold = false);
// Leaves it a share of its life, and one of all that it deals, blows, skills and wounds alike.
void Weaken(Hero&, float xue, float gong);
// The same of a skill that it gets later.
void Weaken(Skill_ZhuDong&, float gong);

}  // namespace HeroManager
