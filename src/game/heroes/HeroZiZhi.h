// Aptitudes of generated heroes, by their place in ZiZhi.
#pragma once

#include "game/heroes/ZiZhi.h"
#include "model/Fwd.h"

namespace HeroManager {

float GetMaxZiZhiByHeroBase(const Hero_base& hObj_base, int currNanDu, int ziZhiType, int currXueMai);
ZiZhi CreateHeroZiZhiListByNanDu(const Hero_base& hObj_base, int currNanDu, bool isMaxZiZhi);
float GetSuiJiZiZhiByHeroBase(const Hero_base& hObj_base, int currNanDu, int ziZhiType, int currXueMai);

}  // namespace HeroManager
