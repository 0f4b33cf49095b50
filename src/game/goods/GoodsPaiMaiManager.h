// The auction house: lots of sellers who come and go. Lots leave when their days are over.
#pragma once

#include <string>
#include <string_view>

#include "model/Fwd.h"

namespace GoodsPaiMaiManager {

using PaiMaiList = List<Ref<GoodsPaiMai>>;

void ReadGoodsPaiMaiList();
PaiMaiList GetNewPaiMaiGoodsList();                     // up to 15 new lots, of what suits the player's level
void TryShuaXinPaiMaiGoods();                           // new lots come every 15 days, when the player looks in
std::string DoPaiMai(std::string_view Id, int gCount);  // buys so many pieces; a refusal, or the empty text

}  // namespace GoodsPaiMaiManager
