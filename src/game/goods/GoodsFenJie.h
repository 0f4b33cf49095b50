// Equipment taken apart into crafting materials, and many pieces made into one.
#pragma once

#include <string>

#include "game/goods/CangKu.h"
#include "game/player/Action.h"
#include "model/Fwd.h"

// Which pieces the player wants taken apart.
struct FenJieGuoLv {
    int maxLevel = 0, maxJiPinZhi = 0;
    List<Text> baoLiu;  // a piece with all of these attributes is kept; none named: none is kept
};

namespace GoodsManager {

FenJieGuoLv GetFenJieGuoLv();
// Those in the bag that a rune rod of this level takes apart; of one quality, or (0) of all.
GoodsList GetFenJieZhuangBeiList(int rodLevel, int gPinZhi = 0);
bool CanPiLiangFenJie(int gPinZhi);  // all of a quality at once: that is up to a setting

GoodsList GetFenJieCaiLiaoByGoods(const Goods& gObj);  // by chance; the piece itself stays
// Materials in their place; whoever is the company's best enchanter learns from it.
Action FenJie(const GoodsList& pieces);
// Loot as it is picked up: materials in place of the equipment that the player's filter refuses.
GoodsList TryGetAutoFenJieGoodsList(const GoodsList& list_goods);
// One piece out of five, for gold; as many as the bag allows, up to the count.
Action HeCheng(const std::string& name, int pinJie, int count);
Action HeChengBaoZhu();  // prophecy orbs, as many as there are sets of dream cards

// --- Two swords that are smelted into one ---
inline constexpr const char *kShenJian = "先别动手", *kShenJian_ling = "凭什么不动手";
Ref<Goods> FindShenJian_ling();  // the other one: the first, worn or locked or not. Null: there is none
Action HeChengShenJian(const Goods& shenJian, const Goods& ling);

}  // namespace GoodsManager
