// What goods are good for, as far as content/ tells: whoever adds a recipe, a building or an exchange needn't say it in
// the description of each material. That says only what the code asks for.
#pragma once

#include <string>
#include <string_view>

namespace GoodsManager {

std::string GetYongTu(std::string_view gName);  // "制作武器、食物；捐献给主城"; empty: nothing asks for it

}  // namespace GoodsManager
