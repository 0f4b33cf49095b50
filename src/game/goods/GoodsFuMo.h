// Lasting changes to a piece of equipment in the bag: enchantment and wear.
#pragma once

#include <string>
#include <string_view>

#include "game/goods/CangKu.h"
#include "game/player/Action.h"
#include "model/Fwd.h"

namespace GoodsManager {

GoodsList GetFuMoZhuangBeiList();  // what can be enchanted
bool CheckCanFuMo(const Goods& gObj, const PeiFangModel& peiFang);
List<Ref<PeiFangModel>> GetFuMoPeiFangList(const Goods& gObj);  // what the player has learned for it
// In place of the enchantment that it has.
Action DoUpdateFuMo(std::string_view gId, const Ref<PeiFangModel>& peiFang);
inline constexpr int kNaiJiu = 100;                             // the durability of what is new or mended
void AddZhuangBeiNaiJiuDu(std::string_view gId, int addValue);  // stays within 0 and that

}  // namespace GoodsManager
