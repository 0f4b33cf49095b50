// Where goods come from, as far as content/ tells: whoever adds a shop, a recipe or a drop needn't say it in the
// description of what it brings.
#pragma once

#include <string>
#include <string_view>

#include "model/Base.h"
#include "model/Fwd.h"

namespace GoodsManager {

std::string GetLaiYuan(std::string_view gName);  // "用符文棒分解40到49级的装备；副本半吞城"; empty: none of these
std::string GetLaiYuan_one(std::string_view gName);  // the first of these ways: one will do
// Of a piece and the rest of its set. Empty: nobody has more, or its affixes were put on it.
std::string GetTaoZhuangLaiYuan(const Goods& gObj);

// "副本大灶上层，普通难度起": nobody finds it there on an easier one. Empty: in none.
std::string GetFuBenLaiYuan(std::string_view drop);
std::string GetShiLiZaiNa(std::string_view faction);  // "大灶口的两头锤": where its quartermaster lets the player in

// What every "旅店" or "工匠大厅" sells, and how many of each.
OrderedMap<int> GetHuoJia(std::string_view building);

}  // namespace GoodsManager
