// What a target on the map becomes when it is fought.
#pragma once

#include <string_view>

#include "model/Fwd.h"

namespace GuanQiaManager {

// Drawn anew each time; the target stays as it is. Null: there is nothing to fight.
Ref<GuanQia> CreateGuanQiaByMuBiao(const QuYuMuBiao& currMuBiao);
Ref<GuanQia> CreateGuanQiaByHuoDongJiaRen(const QuYuMuBiao& currMuBiao);  // the dummies to try heroes on
inline constexpr std::string_view kShangHaiCeShi = "伤害测试";            // how that one is called
Ref<GuanQia> CreateGuanQiaByJuJiDian(const QuYuMuBiao& currMuBiao, int currLevel);
Ref<GuanQia> CreateGuanQiaByYuGuai(const QuYuMuBiao& currMuBiao, int currLevel);  // an ambush on the way
Ref<GuanQia> CreateGuanQiaByXiYou_move(const QuYuMuBiao& currMuBiao);  // null: no such wandering rare monster
Ref<GuanQia> CreateGuanQiaByXinShouShiLian(int currOrder);  // a recruit's trial, 1 to 4, in the town where he is
void ChuLiGuanQiaBossBianYi(GuanQia& gObj);                 // mutates the elites of a dungeon

}  // namespace GuanQiaManager
