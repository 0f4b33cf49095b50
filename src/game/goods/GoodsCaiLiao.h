// What workshops take: they look for it in the bag only, so it is carried there and back.
#pragma once

#include "game/player/Action.h"
#include "model/Fwd.h"

namespace GoodsManager {

// For the goods of `work`, of which only the names matter. Both tell what they have moved.
Action AutoBuQiCaiLiao(const Action& work);    // fills the stack of each that pays out of the warehouse
Action AutoTuiHuiCaiLiao(const Action& work);  // brings these stacks back there

}  // namespace GoodsManager
