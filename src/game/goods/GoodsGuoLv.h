// The player's own filter: which loot is kept, and which is sold at once.
#pragma once

#include <string>
#include <string_view>

#include "game/goods/CangKu.h"
#include "model/Fwd.h"

namespace GoodsManager {

// Whether loot is taken: what a work in hand waits for always is.
bool CheckGoodsCanGet(const Ref<Goods>& gObj, const OrderedMap<std::string>& dic_guolv);
// Whether it stays the player's, as a gem in the box or as rations, too. The rest is sold.
bool CheckIsKept(const Ref<Goods>& gObj, const OrderedMap<std::string>& dic_guolv);
// Whether the player's filter sells every such piece of equipment, however good it turns out: up to this quality.
bool IsSoldAnyway(const Goods& sample, int mostPinZhi);
// A kind of equipment that has this word in its name, as "皮" is in "制式皮甲1". Empty: none has.
Text GetZhuangBeiWith(std::string_view word);
// What it makes of loot that the player goes for. Empty: he keeps it.
std::string GetGuoLvMsg(const Ref<Goods>& loot);
Ref<Goods> GetShouXia(const Ref<Goods>& kept, const OrderedMap<std::string>& dic_guolv);  // rations for food
GoodsList GetGuoLvHou(const GoodsList& loot);  // what the player has of it in the end, for reports: gold for the rest

}  // namespace GoodsManager
