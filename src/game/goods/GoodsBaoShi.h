// The gem box and the spare affixes. What is found goes there by itself: GoodsAdd.h.
#pragma once

#include <string>
#include <string_view>

#include "game/goods/CangKu.h"
#include "game/player/Action.h"
#include "model/Fwd.h"

namespace GoodsManager {

// From the bag into the box, for gold, and back. By identity and count; by name, skill and count.
Action AddGoodsBaoShi(const GoodsList& list_goods, std::string_view currType);
Action DelGoodsBaoShi(const GoodsList& list_goods, std::string_view currType);
Ref<Goods> CreateGoodsObjByBaoShiModel(const GoodsBaoShiModel& baoshiObj);
Ref<GoodsCiZhui> GetGoodsCiZhuiByName(std::string_view cName);  // null: none spare
void KouChuCiZhui(std::string_view cName);                      // takes one
bool CheckGoodsIsExitsByName(std::string_view gName);           // in the bag, the warehouse or a mail

}  // namespace GoodsManager
