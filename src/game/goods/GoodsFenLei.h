// What the filters of goods screens offer; "全部" comes first.
#pragma once

#include <string_view>

#include "model/Fwd.h"

namespace GoodsManager {

List<Text> GetGoodsPinJieList();
List<Text> GetGoodsSortList();
List<Text> GetGoodsTypeListByGoodsSort(std::string_view gSort);  // each sort has types of its own

}  // namespace GoodsManager
