// The player's three storages of goods.
#pragma once

#include "model/Fwd.h"

enum CangKu { kBaoGuo, kCangKu, kJunTuanCangKu };  // the bag, the warehouse, the legion's

namespace GoodsManager {

using GoodsList = List<Ref<Goods>>;

}  // namespace GoodsManager
