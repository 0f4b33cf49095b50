// Enemies, and the heroes that the player is given.
#pragma once

#include <string_view>

#include "model/Fwd.h"

namespace HeroManager {

Ref<Hero> CreateHeroObjByHeroFenBuModel(const HeroFenBuModel& fenbuObj, int currNanDu, int currQiangDu,
                                        bool isMaxZiZhi);
Ref<Hero> CreateHeroObjByTiaoJian_ForPlayer(std::string_view hName, std::string_view hName_base,
                                            std::string_view hImgNo, int bianyiLevel);

}  // namespace HeroManager
