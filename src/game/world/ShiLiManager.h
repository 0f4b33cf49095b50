// The player's standing with the factions.
#pragma once

#include <string>
#include <string_view>

#include "game/player/Action.h"
#include "model/Fwd.h"

namespace ShiLiManager {

void ReadShiLiList();

Ref<ShiLi> CreateShiLiByName(std::string_view sName);  // null: no such faction
Ref<ShiLi> GetShiLiBySName(std::string_view sName);    // met now if never before; null: no such faction
// False, and nothing changed, when there is nothing to add or the loyalty would go below 0.
bool AddShengWangAndZhongChengDian(std::string_view sName, int shengWang, int zhongChengDian);

// Of a faction, met now if never before; 0 for no such one.
int GetShiLiShengWangBySName(std::string_view sName);

int GetMinShengWangValueByShengWangShou(std::string_view str);  // the reputation at which "友善" or another begins
std::string GetShengWangShowBySValue(int sValue);
std::string GetShiLiShowName(std::string_view shiLiName);

List<Text> GetHomeShiLiList(std::string_view zhenYing);  // the factions at home on a side

// --- What they sell and take (ShiLiDuiHuan.cpp): offers, made anew; empty for who has none ---
// Also of who takes goods for goods: "地精兑换", and the work of the second special bounty.
List<Ref<DuiHuanModel>> GetShiLiDuiHuanListByShiLiName(std::string_view sName);
List<Ref<DuiHuanModel>> GetShiLiJuanZhengListByShiLiName(std::string_view sName);  // gifts
List<Ref<DuiHuanZhuangBei>> GetShiLiZhuangBeiListByShiLiName(std::string_view sName);
Ref<DuiHuanZhuangBei> CreateDuiHuanZhuangBeiByTiaoJian(std::string_view zhuangbeiName, int nandu, int qiangdu,
                                                       int val_shengwang, int money_need,
                                                       std::string_view goodsNeedStr);
// So many of a ware, of a faction, an arena or whoever takes goods for goods; and of a piece of equipment, made anew.
Action DoDuiHuan(std::string_view sName, const Ref<DuiHuanModel>& ware, int count);
Action DoDuiHuanZhuangBei(std::string_view sName, const Ref<DuiHuanZhuangBei>& ware, int count);
// So many of what a faction is glad to be given. Its text tells what the player's standing gains.
Action JuanZeng(std::string_view sName, const Ref<DuiHuanModel>& gift, int count);
int GetDuiHuanShengYu(std::string_view gName, int most);  // how many more one gets of a limited ware
// What the player lacks for a piece, or that nothing is lacking.
inline constexpr std::string_view kCanDuiHuan = "可以兑换";
std::string_view CheckDuiHuanResult(std::string_view sName, const Ref<DuiHuanZhuangBei>& ware);

}  // namespace ShiLiManager
