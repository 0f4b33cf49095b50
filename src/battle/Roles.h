// Who plays a part in the rules: passives, models and encounters that content/ may give other names.
#pragma once

#include "battle/Names.h"

namespace roles {

inline constexpr BeiDong kShouLingZuZhou = B::鲁西弗隆的诅咒;  // a boss's curse: the other side's skills cost more

}  // namespace roles
