// What the player's goods can be spent on.
#pragma once

#include "game/goods/CangKu.h"
#include "model/Fwd.h"

namespace GoodsManager {

// What a price, a battle or the game itself may take: it lies free, and the player has not locked it. All that takes,
// counts or offers goods asks this.
bool CanSpend(const Goods& gObj);

}  // namespace GoodsManager
