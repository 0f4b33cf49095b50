// Lasting changes to a piece of equipment in the bag: enchantment, another affix, wear.
#pragma once

#include <string>
#include <string_view>

#include "game/goods/CangKu.h"
#include "game/player/Action.h"
#include "model/Fwd.h"

namespace GoodsManager {

GoodsList GetFuMoZhuangBeiList();                               // what can be enchanted
List<Ref<PeiFangModel>> GetFuMoPeiFangList(const Goods& gObj);  // what the player has learned for it
// In place of the enchantment that it has.
Action DoUpdateFuMo(std::string_view gId, const Ref<PeiFangModel>& peiFang);
// By one of the spare affixes, at the same level.
Action DoReplaceCiZhui(std::string_view gId, std::string_view cName_old, std::string_view cName_new);
void AddZhuangBeiNaiJiuDu(std::string_view gId, int addValue);  // stays within 0 and 100

}  // namespace GoodsManager
