// Equipment sold unseen, at one price: the buyer chooses the kind, and luck the rest.
#pragma once

#include <string_view>

#include "game/goods/CangKu.h"
#include "game/player/Action.h"

namespace GoodsManager {

GoodsList GetDuBoList();  // one of each kind, as it stands on the shelf
int GetDuBoCount();       // how many the player can pay for and carry away
// What the player's filter refuses is sold at once, if a setting says so.
Action DuBo(std::string_view gName_base, int count);

}  // namespace GoodsManager
