// The player's three storages of goods.
#pragma once

#include "model/Fwd.h"

enum CangKu { kBaoGuo, kCangKu, kJunTuanCangKu };  // the bag, the warehouse, the legion's

// Which stack pays, where several of one name lie free in the bag.
enum class Stack {
    Unlocked,  // the largest that the player has not locked
    Largest,   // locked or not
    First      // in the order of the bag, locked or not
};

namespace GoodsManager {

using GoodsList = List<Ref<Goods>>;

inline constexpr int kStack = 999;  // the most pieces in one slot

}  // namespace GoodsManager
