// The player's three storages of goods.
#pragma once

#include "model/Fwd.h"

enum CangKu { kBaoGuo, kCangKu, kJunTuanCangKu };  // the bag, the warehouse, the legion's

namespace GoodsManager {

using GoodsList = List<Ref<Goods>>;

inline constexpr int kStack = 999;  // the most pieces in one slot

}  // namespace GoodsManager
