// The crafting workshops: who makes something, what it takes, and how well it turns out.
#pragma once

#include <string>
#include <string_view>

#include "game/player/Action.h"
#include "model/Fwd.h"

// What is to be made.
struct ZhiZao {
    Ref<PeiFangModel> peiFang;
    int count = 1;
    bool isUseFeiCuiBaoZhu = true;  // a jade orb makes a masterpiece, as long as there are any
    bool isGuoLv = false;           // equipment that the player's filter refuses is sold at once
};

namespace GoodsManager {

List<Text> GetZhiZaoTypeList(bool isZhuangBei);  // of recipes: the equipment's workshop has some, the other the rest

// Those of a type that the player has learned, by the level of what they make.
List<Ref<PeiFangModel>> GetZhiZaoPeiFangList(std::string_view currType);
int GetMaxZhiZaoCount(const PeiFangModel& peiFang);                  // made in one go
int GetFeiCuiBaoZhuCount(const PeiFangModel& peiFang, Stack stack);  // the jade orbs that can be spent on it
std::string_view GetZhiZaoZhuanYe(const PeiFangModel& peiFang);
int GetZhiZaoLevelNeed(const PeiFangModel& peiFang);                 // of the trade
Ref<Hero_save> GetZhiZaoHero(const ZhiZao& order);                   // who does it best; null: nobody can
bool CanXueHui(const Hero_save& hero, const PeiFangModel& peiFang);  // whether it teaches them something

List<Text> GetZhiZaoWenTi(const ZhiZao& order);  // all that is in the way
Action ZhiZaoGoods(const ZhiZao& order);

}  // namespace GoodsManager
