// Affixes on their way: off a piece of equipment, into the store of spare ones, and onto another piece.
// The store itself: GoodsBaoShi.h.
#pragma once

#include <string>
#include <string_view>

#include "game/goods/CangKu.h"
#include "game/player/Action.h"
#include "model/Fwd.h"

namespace GoodsManager {

// --- Off a piece ---
bool CheckCiZhuiCanTiQu(std::string_view cName);  // the special ones, and those of sets
List<Ref<Skill_BeiDong>> GetCiZhuiListForTiQu(const Ref<Goods>& gObj);
GoodsList GetZhuangBeiListForTiQu(int minPinZhi = 1);  // free and unlocked pieces of the bag that bear such an affix
int GetTiQuCiZhuiMoneyNeed(const Goods& gObj);         // for each affix
Action DoTiQuZhuangBeiCiZhui(std::string_view gId, std::string_view cName);
// All that can come off these. Whoever has too little gold pays what there is; its text tells the full price.
Action DoTiQuZhuangBeiCiZhui(const GoodsList& gGoods_list);

// --- Among the spare ones ---
int GetSuiJiCiZhuiMaxCount(std::string_view cName);  // three of a kind and some gold become a random other one
Action DoSuiJiCiZhui(std::string_view cName, int suijiCount);

// --- Onto another piece ---
GoodsList GetZhuangBeiListForTiHuan();             // free and unlocked ones of the fourth grade or better, no mounts
bool CheckCiZhuiIsGuDing(std::string_view cName);  // what a type of weapon always has stays
// What may take this affix's place, out of the store.
List<Ref<Skill_BeiDong>> GetCiZhuiListForTiHuan(const Ref<Goods>& gObj, std::string_view cName_old);
std::string CheckTiHuanGongJu(std::string_view gId);  // which tool is missing; the empty text: none
// At the same level. It takes the tools and the spare affix. Of several old ones of a name, `fuJia_old` tells which.
Action DoReplaceCiZhui(std::string_view gId, std::string_view cName_old, std::string_view cName_new,
                       std::string_view fuJia_old = {});
// Without any price. A piece may bear the same affix twice: only one of them changes.
void ReplaceCiZhui(Goods& gObj, const Skill_BeiDong& ciZhui, std::string_view cName_new);

}  // namespace GoodsManager
