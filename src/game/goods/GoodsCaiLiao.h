// What workshops take: they look for it in the bag only, so it is carried there and back.
#pragma once

#include "game/player/Action.h"
#include "model/Fwd.h"

namespace GoodsManager {

// For the goods of an Action, of which only the names matter. Both tell what they have moved.
Action AutoBuQiCaiLiao(const OrderedMap<int>& goods);    // fills the largest stack of each out of the warehouse
Action AutoTuiHuiCaiLiao(const OrderedMap<int>& goods);  // brings these stacks back there

}  // namespace GoodsManager
