// Goods as players see them: names, descriptions, and what they are worth.
#pragma once

#include <string>
#include <string_view>

#include "game/goods/CangKu.h"
#include "model/Fwd.h"

namespace GoodsManager {

std::string GetGoodsShowName(const Goods& gObj);
std::string GetGoodsShowName_ByBaseName(std::string_view gName_base);  // empty: no such goods
// Describes goods beyond their kind, name and numbers, in lines.
std::string GetGoodsMore(const Goods& gObj);
std::string GetGoodsOwned(const Goods& gObj);               // for goods on offer: how many the player has already
bool CheckIsKouLiang(const Goods_Base& gObj_base);          // food against hunger: a certain soup only teaches
List<Ref<ShiWuDuiHuanModel>> CreateJunLiangDuiHuanList();   // food for rations, on the player's side
std::string GetJunLiangDuiHuanShow(std::string_view food);  // a line: where, and for how many. Empty: nowhere
bool CheckIsDaoJu(std::string_view gName_base);             // whether an engineer can use it in a battle
// The skill in a stone, at the level that it gives. Empty: none that is known.
std::string GetBaoShiSkillShow(const Goods& gObj, bool showDesc = false);
int GetGoodsJiaZhi(const Goods& gObj);                                         // the price of a piece that is sold
int GetXiaoGuoValueByGObj_base(const Goods_Base& gObj_base);                   // the "{30}" of its description
std::string GetGoodsDesc(const Goods_Base& gObj_base);                         // with that number in blue
inline int GetSkilShiLevelByPinJie(int currPinJie) { return 2 * currPinJie; }  // of the skill in a stone
int GetZhuanYeValueByGoodsName(std::string_view gName_base);                   // points for a trade profession
inline int GetZhuanYeValueByGoodsLevel(int goodsLevel) { return 5 * goodsLevel; }
List<Ref<GoodsMoveModel>> GetGoodsMoveListByGoodsList(const GoodsList& list_goods);

}  // namespace GoodsManager
