// The player's own filter: which loot is kept, and which is sold at once.
#pragma once

#include <string>

#include "model/Fwd.h"

namespace GoodsManager {

// Whether loot is taken. The player's own rules come first: they also refuse what a work in hand waits for.
bool CheckGoodsCanGet(const Ref<Goods>& gObj);
// Whether it stays the player's, as a gem in the box or as rations, too. The rest is sold.
bool CheckIsKept(const Ref<Goods>& gObj);
Ref<Goods> GetShouXia(const Ref<Goods>& kept);  // rations for food

}  // namespace GoodsManager
