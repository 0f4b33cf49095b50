// Who plays a part in the rules: passives, models and encounters that content/ may give other names.
#pragma once

#include "battle/Names.h"

namespace roles {

inline constexpr BeiDong kShouLingZuZhou = B::鲁西弗隆的诅咒;   // a boss's curse: the other side's skills cost more
inline constexpr std::string_view kDaoZei = "强盗";             // in the models of a band of robbers
inline constexpr std::string_view kDaWang = "任务_拦路的车轮";  // where 大王护卫 guards its king

}  // namespace roles
