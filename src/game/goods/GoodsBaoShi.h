// The gem box and the spare affixes. What is found goes there by itself: GoodsAdd.h.
#pragma once

#include <string>
#include <string_view>

#include "game/goods/CangKu.h"
#include "game/player/Action.h"
#include "model/Fwd.h"

namespace GoodsManager {

// --- Stones by their names ---
// The kind that it lies under in the box: "技能石", "辅助石", "各色宝石" or "强化石". Empty: it is kept elsewhere.
std::string_view GetBaoShiType(std::string_view gName);
int GetBaoShiPinJie(std::string_view gName);  // 0: no such stone
// The same one, a grade higher; by -1 one lower. Empty: there is none.
std::string GetBaoShiNameByPinJie(std::string_view gName, int step = 1);

// --- The box: an entry for each name, and for each skill that stones of this name carry ---
Ref<GoodsBaoShiModel> GetBaoShi(std::string_view gName, std::string_view skillName = "");  // null: none of these
int GetBaoShiCount(std::string_view gName, std::string_view skillName = "");
void AddBaoShi(std::string_view gName, std::string_view skillName, int addCount);  // below 0: takes them out
bool CheckBaoShiCanStore(const Goods& gObj);                                // gems, and stones with a skill in them
Ref<Goods> CreateGoodsObjByBaoShiModel(const GoodsBaoShiModel& baoshiObj);  // null: content no longer knows it
// From the bag into the box, for gold, and back. By identity and count; by name, skill and count.
Action AddGoodsBaoShi(const GoodsList& list_goods);
Action DelGoodsBaoShi(const GoodsList& list_goods);

// --- Spare affixes ---
Ref<GoodsCiZhui> GetGoodsCiZhuiByName(std::string_view cName);  // null: none spare
void KouChuCiZhui(std::string_view cName);                      // takes one

bool CheckGoodsIsExitsByName(std::string_view gName);  // in the bag, the warehouse or a mail

}  // namespace GoodsManager
