// Enemies.
#pragma once

#include "model/Fwd.h"

namespace HeroManager {

// Its skills are drawn. Null: no such model.
Ref<Hero> CreateHeroObjByHeroFenBuModel(const HeroFenBuModel& fenbuObj, int currNanDu, int currQiangDu,
                                        bool isMaxZiZhi);
// Leaves it a share of its life, and one of all that it deals, blows, skills and wounds alike.
void Weaken(Hero&, float xue, float gong);
// The same of a skill that it gets later.
void Weaken(Skill_ZhuDong&, float gong);

}  // namespace HeroManager
