// What the player's goods can be spent on.
#pragma once

#include "game/goods/CangKu.h"
#include "model/Fwd.h"

namespace GoodsManager {

// What may be melted, taken apart or poured into the reserves: it lies free, and the player has not locked it. Which
// stack pays is up to the price (Action::stack).
bool CanSpend(const Goods& gObj);

}  // namespace GoodsManager
