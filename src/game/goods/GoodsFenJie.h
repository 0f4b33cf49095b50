// Equipment taken apart into crafting materials.
#pragma once

#include "game/goods/CangKu.h"
#include "model/Fwd.h"

namespace GoodsManager {

GoodsList GetFenJieCaiLiaoByGoods(const Goods& gObj);  // by chance; the piece itself stays
// Loot as it is picked up: materials in place of the equipment that the player's filter refuses.
GoodsList TryGetAutoFenJieGoodsList(const GoodsList& list_goods);

}  // namespace GoodsManager
