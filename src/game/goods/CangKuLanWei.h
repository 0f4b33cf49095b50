// Slots of a storage: each holds a container that enlarges it.
#pragma once

#include "game/goods/CangKu.h"
#include "game/player/Action.h"

namespace GoodsManager {

int GetLanWeiCount(int cangkuType);
bool CanGouMaiLanWei(int cangkuType);  // the legion's store has as many as its building has levels
Action GouMaiLanWei(int cangkuType);   // one more

}  // namespace GoodsManager
