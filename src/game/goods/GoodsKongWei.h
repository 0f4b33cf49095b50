// Sockets of equipment, and the gems in them.
#pragma once

#include <string>
#include <string_view>

#include "game/goods/CangKu.h"
#include "game/player/Action.h"
#include "model/Fwd.h"

namespace GoodsManager {

void SuiJiShengChengKongWei(Goods& gObj);  // those that a new piece has, by chance

// --- What fits ---
bool CanKaiKong(const Goods& gObj);                  // whether sockets can be made in it; it may be worn
int GetBaoShiPinJieByZhuangBeiLevel(int currLevel);  // the best grade of stones that a piece of this level takes
GoodsList GetBaoShiListForKongWei(const Goods& gObj, const KongWeiModel& kongWei);  // those that lie free in the bag
std::string GetXiangQianSkill(const Goods& baoShi);  // what it gives in a socket: "宝石·生命_3"

// --- What is done ---
// Of a piece in the bag, by their place. An opening takes a stone, what goes in and out costs gold.
Action DoKaiKong(std::string_view gId, std::string_view gId_kaikongshi);
Action XiangQianBaoShi(std::string_view gId, int currKongIndex, std::string_view gId_baoshi);
// Stones and gems come out one grade lower, if they don't turn to dust.
Action ChaiChuBaoShi(std::string_view gId, int currKongIndex);
inline int GetMoneyNeed_xiangqian(int baoshiPinJie) { return 50 * baoshiPinJie * baoshiPinJie + 50; }
inline int GetMoneyNeed_chaichu(int baoshiPinJie) { return 100 * baoshiPinJie * baoshiPinJie + 100; }
// What the gems' colours make together, up to the first empty socket.
List<Ref<Skill_BeiDong>> GetZuHeSkillByXiangQian(const List<Ref<KongWeiModel>>& list_kongwei);

// --- What comes out ---
int GaiLvFuZhuBaoShiDel(std::string_view bName);  // the chance of dust, in percent: for an auxiliary stone
int GaiLvGeSeBaoShiDel(int bPinJie);              // for a coloured gem
int GaiLvBaoShiDel(const KongWeiModel& kongWei);  // and for what is in a socket

}  // namespace GoodsManager
