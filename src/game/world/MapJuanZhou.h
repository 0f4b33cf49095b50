// Works that begin with a scroll from a fight: those to be found there now.
#pragma once

#include <string_view>

#include "model/Fwd.h"

namespace MapManager {

List<Ref<Goods>> GetGoodsListWorkJuanZhouByMapName(std::string_view mapName, std::string_view quyuName);
void CheckAndAddWorkJuanZhou(std::string_view workName, List<Ref<Goods>>& list_goods, std::string_view goodsImgNo,
                             std::string_view goodsName);

}  // namespace MapManager
