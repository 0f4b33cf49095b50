// Corruption: it makes mounts and equipment stronger, once, and their name tells.
#pragma once

#include <string>
#include <string_view>

#include "game/goods/CangKu.h"
#include "game/player/Action.h"

namespace GoodsManager {

bool IsFuHua(const Goods& gObj);                 // whether it has been corrupted
GoodsList GetFuHuaList(std::string_view gSort);  // what of a sort can be corrupted: it lies free in the bag
Action FuHuaZuoQi(std::string_view gId);
Action FuHuaZhuangBei(std::string_view gId);
int GetFuHuaBaiFenBiBySuiJi();
std::string GetFuHuaShuoMing(std::string_view shuXingName, int val_fuhua);

}  // namespace GoodsManager
