// The gem box and the spare affixes. What adds to them is in GoodsAdd.h.
#pragma once

#include <string>
#include <string_view>

#include "game/goods/CangKu.h"
#include "model/Fwd.h"

namespace GoodsManager {

void AddGoodsBaoShi(const GoodsList& list_goods, std::string_view currType);
// Out of the box; the caller puts them where they go. A refusal, and nothing changed, when there are not as many.
std::string DelGoodsBaoShi(const GoodsList& list_goods, std::string_view currType);
Ref<Goods> CreateGoodsObjByBaoShiModel(const GoodsBaoShiModel& baoshiObj);
Ref<GoodsCiZhui> GetGoodsCiZhuiByName(std::string_view cName);  // null: none spare
void KouChuCiZhui(std::string_view cName);                      // takes one
bool CheckGoodsIsExitsByName(std::string_view gName);           // in the bag, the warehouse or a mail

}  // namespace GoodsManager
