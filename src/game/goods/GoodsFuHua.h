// Corruption: it makes mounts and equipment stronger, once, and their name tells.
#pragma once

#include <string>
#include <string_view>

#include "game/player/Action.h"
#include "model/Fwd.h"

namespace GoodsManager {

// Without a price: that is up to who does it.
Action FuHuaZuoQi(std::string_view gId);
Action FuHuaZhuangBei(std::string_view gId);
int GetFuHuaBaiFenBiBySuiJi();
std::string GetFuHuaShuoMing(std::string_view shuXingName, int val_fuhua);

}  // namespace GoodsManager
