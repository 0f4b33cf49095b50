// What goods are good for and where they come from, as far as content/ tells: whoever adds a recipe, a building, an
// exchange or a drop needn't say it in the description of each material. That says only what the code asks for.
#pragma once

#include <string>
#include <string_view>

#include "model/Base.h"
#include "model/Fwd.h"

namespace GoodsManager {

std::string GetYongTu(std::string_view gName);  // "制作武器、食物；捐献给主城"; empty: nothing asks for it
std::string GetLaiYuan(std::string_view gName);  // "用符文棒分解40到49级的装备；副本半吞城"; empty: none of these
std::string GetLaiYuan_one(std::string_view gName);  // the first of these ways: one will do
// Of a piece and the rest of its set. Empty: nobody has more, or its affixes were put on it.
std::string GetTaoZhuangLaiYuan(const Goods& gObj);

// What every "旅店" or "工匠大厅" sells, and how many of each.
OrderedMap<int> GetHuoJia(std::string_view building);

}  // namespace GoodsManager
