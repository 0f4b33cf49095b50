// Who can be hired where: the models of content/mercenaries.txt.
#pragma once

#include <string_view>
#include <vector>

namespace GuYongBingCatalogue {

// One of a side's three groups, drawn by the faction that the region belongs to.
const std::vector<std::string_view>& RollPool(std::string_view zhenYing, std::string_view shiLi);
const std::vector<std::string_view>& YouMing(std::string_view zhenYing);  // heroes with a name of their own

}  // namespace GuYongBingCatalogue
