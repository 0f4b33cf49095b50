// Goods as players see them: names, descriptions, and what they are worth.
#pragma once

#include <string>
#include <string_view>

#include "game/goods/CangKu.h"
#include "model/Fwd.h"

namespace GoodsManager {

std::string GetGoodsShowName(const Goods& gObj);
std::string GetGoodsShowName_ByBaseName(std::string_view gName_base);  // empty: no such goods
// What there is to tell beside its kind, name and numbers, in lines.
std::string GetGoodsMore(const Goods& gObj);
std::string GetGoodsOwned(const Goods& gObj);               // how many the player has, of what isn't his yet
bool CheckIsKouLiang(const Goods_Base& gObj_base);          // food against hunger: a certain soup only teaches
List<Ref<ShiWuDuiHuanModel>> CreateJunLiangDuiHuanList();   // food for rations, on the player's side
std::string GetJunLiangDuiHuanShow(std::string_view food);  // a line: where, and for how many. Empty: nowhere
bool CheckIsDaoJu(std::string_view gName_base);             // what an engineer uses in a battle
// The skill in a stone, at the level that it gives. Empty: none that is known.
std::string GetBaoShiSkillShow(const Goods& gObj, bool showDesc = false);
int GetGoodsJiaZhi(const Goods& gObj);                                         // what one piece sells for
int GetXiaoGuoValueByGObj_base(const Goods_Base& gObj_base);                   // the "{30}" of its description
std::string GetGoodsDesc(const Goods_Base& gObj_base);                         // with that number in blue
inline int GetSkilShiLevelByPinJie(int currPinJie) { return 2 * currPinJie; }  // of the skill in a stone
int GetZhuanYeValueByGoodsName(std::string_view gName_base);                   // points for a trade profession
inline int GetZhuanYeValueByGoodsLevel(int goodsLevel) { return 5 * goodsLevel; }
List<Ref<GoodsMoveModel>> GetGoodsMoveListByGoodsList(const GoodsList& list_goods);

}  // namespace GoodsManager
