// Corruption: it makes mounts and equipment stronger, once, and their name tells.
#pragma once

#include <string>
#include <string_view>

#include "model/Fwd.h"

namespace GoodsManager {

std::string FuHuaZuoQi(std::string_view gId);
std::string FuHuaZhuangBei(std::string_view gId);
int GetFuHuaBaiFenBiBySuiJi();
std::string GetFuHuaShuoMing(std::string_view shuXingName, int val_fuhua);

}  // namespace GoodsManager
