// The lost realm: a dungeon that is drawn anew for gold, as strong as the raids that the player has won allow.
#pragma once

#include <string>
#include <string_view>

#include "game/player/Action.h"

namespace MiShiHuanJing {

// "5_2_副本·熔岩之地,副本·暗箭难防": difficulty, strength and elements, until a battle uses it. Empty: not drawn.
inline constexpr const char* kSetting = "迷失幻境的难度强度以及副本要素";
std::string GetCurr();
inline constexpr const char* kNone = "没有任何可用强度，还是先通关团队副本吧";
// The raids that open it, each for a higher strength.
inline constexpr std::string_view kLadder[] = {"半吞城", "大灶炉膛", "大灶烟囱", "敲门神庙", "不归院"};
int GetMaxQiangDu();  // 0: no raid was won yet
Action ShuaXin(int qiangDu);

}  // namespace MiShiHuanJing
