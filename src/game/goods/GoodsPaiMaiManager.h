// The auction house: lots of sellers who come and go. Lots leave when their days are over.
#pragma once

#include <string>
#include <string_view>

#include "game/player/Action.h"
#include "model/Fwd.h"

namespace GoodsPaiMaiManager {

using PaiMaiList = List<Ref<GoodsPaiMai>>;

void ReadGoodsPaiMaiList();
PaiMaiList GetNewPaiMaiGoodsList();                // up to 15 new lots, of what suits the player's level
void TryShuaXinPaiMaiGoods();                      // new lots come every 15 days, when the player looks in
Action DoPaiMai(std::string_view Id, int gCount);  // so many pieces of a lot

}  // namespace GoodsPaiMaiManager
