// Equipment taken apart into crafting materials, and many pieces made into one.
#pragma once

#include <string>

#include "game/goods/CangKu.h"
#include "game/player/Action.h"
#include "model/Fwd.h"

namespace GoodsManager {

GoodsList GetFenJieCaiLiaoByGoods(const Goods& gObj);  // by chance; the piece itself stays
// Loot as it is picked up: materials in place of the equipment that the player's filter refuses.
GoodsList TryGetAutoFenJieGoodsList(const GoodsList& list_goods);
// One piece out of five, for gold; as many as the bag allows, up to the count.
Action HeCheng(const std::string& name, int pinJie, int count);

}  // namespace GoodsManager
