// Aptitudes, by their place in ZiZhi: of generated heroes, and what a broth adds to them later.
#pragma once

#include "game/heroes/ZiZhi.h"
#include "game/player/Action.h"
#include "model/Hero_save.h"

namespace HeroManager {

// What a hero has of each, and its name.
struct OwnZiZhi {
    float Hero_save::*value;
    const char* name;
};
inline constexpr OwnZiZhi kOwnZiZhi[] = {{&Hero_save::HZiZhi_xue, "血量"},
                                         {&Hero_save::HZiZhi_fa, "法力"},
                                         {&Hero_save::HZiZhi_gong, "攻击"},
                                         {&Hero_save::HZiZhi_fang, "防御"}};

float GetMaxZiZhiByHeroBase(const Hero_base& hObj_base, int currNanDu, int ziZhiType, int currXueMai);
ZiZhi CreateHeroZiZhiListByNanDu(const Hero_base& hObj_base, int currNanDu, bool isMaxZiZhi);
float GetSuiJiZiZhiByHeroBase(const Hero_base& hObj_base, int currNanDu, int ziZhiType, int currXueMai);

// --- The broth: companions of level 60 come nearer to what their model and bloodline can have ---
inline constexpr const char* kYinHunTang = "引魂汤";
struct ZiZhiFanWei {
    float curr, min, max;
};
std::array<ZiZhiFanWei, 4> GetZiZhiFanWei(const Hero_save& hObj);
List<Ref<Hero_save>> GetHeTangList();       // who may drink it
Action HeTang(const Ref<Hero_save>& hObj);  // null: nobody is chosen. What is gained tells what has grown

}  // namespace HeroManager
