// Who is handed over: for a work, or as an offering.
#pragma once

#include <functional>
#include <string>
#include <string_view>

#include "model/Fwd.h"

namespace HeroManager {

// All that makes a hero more than one of many: "排在出战方案里，是变异的". The empty text: nothing does.
std::string GetBangDing(const Hero_save& hObj);
// The work in hand that would take him: "任务《诱捕科多兽》还要用它". The empty text: none would.
std::string GetWantedBy(const Hero_save& hObj);
// Both, a line each, to stand below the question whether he should go.
std::string GetSunShi(const Hero_save& hObj);
// Who goes when any that fits will do: whom nothing binds, or else somebody whom a question names first; of them the
// lowest in rank and level, and of equals the newest.
Ref<Hero_save> GetKeJiaoChu(const std::function<bool(const Hero_save& hObj)>& fits);  // null: nobody fits
// "灰狼关在俘虏收容所里，先收服", if somebody there fits. The empty text: nobody does.
std::string AskShouFu(std::string_view name, const std::function<bool(const Hero_save& hObj)>& fits);
std::string AskJiaoChu(const Hero_save& hObj);  // that question. The empty text: none is needed

}  // namespace HeroManager
