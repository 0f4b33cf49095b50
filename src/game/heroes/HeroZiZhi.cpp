#include "game/heroes/HeroZiZhi.h"

#include <algorithm>

#include "core/MyTool.h"
#include "model/Hero_base.h"

float HeroManager::GetMaxZiZhiByHeroBase(const Hero_base& hObj_base, int currNanDu, int ziZhiType, int currXueMai) {
    const float ceilings[] = {hObj_base.HZiZhi_xue_max, hObj_base.HZiZhi_lan_max, hObj_base.HZiZhi_gong_max,
                              hObj_base.HZiZhi_fang_max};
    const float ceiling = ziZhiType >= 0 && ziZhiType < 4 ? ceilings[ziZhiType] : 0;
    const int xueMai = std::max(hObj_base.HXueMai, currXueMai);
    return float(currNanDu - 1) * 0.01f + (float(xueMai - 1) * 0.02f + 1) * ceiling;
}

HeroManager::ZiZhi HeroManager::CreateHeroZiZhiListByNanDu(const Hero_base& hObj_base, int currNanDu, bool isMaxZiZhi) {
    constexpr ZiZhi kLowest = {0.85f, 0.8f, 0.8f, 0.8f};
    ZiZhi ziZhi;
    for (size_t type = 0; type < ziZhi.size(); ++type) {
        const float max = GetMaxZiZhiByHeroBase(hObj_base, currNanDu, int(type), 0);
        const int top = Round(max * 100);
        ziZhi[type] = float(isMaxZiZhi ? top : MyTool::RollDianOne(Round(max * kLowest[type] * 100), top)) / 100;
    }
    return ziZhi;
}

float HeroManager::GetSuiJiZiZhiByHeroBase(const Hero_base& hObj_base, int currNanDu, int ziZhiType, int currXueMai) {
    const float max = GetMaxZiZhiByHeroBase(hObj_base, currNanDu, ziZhiType, currXueMai);
    return float(MyTool::RollDianOne(Round(max * 85), Round(max * 100))) / 100;
}
