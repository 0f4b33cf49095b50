// The languages of the races. They belong to the player, not to one save: all slots share them.
#pragma once

#include <string_view>

#include "game/Kinds.h"
#include "game/player/Action.h"
#include "model/Fwd.h"

namespace YuYanManager {

inline constexpr int kFluent = 10000;
int GetYuYanValue(std::string_view hSortName);  // up to that
bool CheckYuYanIsJiHuo(std::string_view hSortName);

// What churches teach.
inline constexpr std::string_view kTaught[] = {ZhongZu::野兽,   ZhongZu::元素,  ZhongZu::机械, ZhongZu::恶魔,
                                               ZhongZu::亡灵,   ZhongZu::鱼人,  ZhongZu::龙,   ZhongZu::地精,
                                               ZhongZu::狗头人, ZhongZu::豺狼人};

// A language is first understood bit by bit, until it is learned; then its value grows.
void AddYuYanValue(std::string_view hSortName, int addVal);
void AddYuYanValue_more(const OrderedMap<int>& values);
void CreateChuShiYuYan(std::string_view hSort_zhujue, std::string_view currZhenYing);  // of a new character
void JiHuoYuYanByXueXi(std::string_view hSortName);
Action XueXi(const Goods& book);

}  // namespace YuYanManager
