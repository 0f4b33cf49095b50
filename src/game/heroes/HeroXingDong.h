// Who can do something now: fight, gather, make things, set out. Whoever picks somebody asks here.
#pragma once

#include <string>
#include <string_view>

#include "model/Fwd.h"

namespace HeroManager {

bool CheckCanXingDong(const Hero_save& hObj);  // he has neither fallen nor been sent away
bool CheckIsPaiQian(const Hero_save& hObj);    // sent away

// --- By trade. Who gathers: CaiJiManager.h ---
List<Ref<Hero_save>> GetQuanJuFuZhiYeHeroList(std::string_view zhuanyeName, int jingLi = 0);  // all who have the energy
Ref<Hero_save> GetZhiZaoRen(std::string_view zhuanyeName);  // the most skilled, whatever his state; null: nobody

}  // namespace HeroManager
