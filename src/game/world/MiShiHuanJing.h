// The lost realm: a dungeon that is drawn anew for gold, as strong as the raids that the player has won allow.
#pragma once

#include <optional>
#include <string>
#include <string_view>

#include "game/player/Action.h"

namespace MiShiHuanJing {

// What waits there, as it is kept: "5_2_副本·熔岩之地,副本·暗箭难防". Empty: not drawn.
std::string GetCurr();
struct Drawn {
    int nanDu, qiangDu;
    Text yaoSu;
};
std::optional<Drawn> Read(std::string_view kept);
void Use();  // a battle begins there: it has to be drawn anew
inline constexpr const char* kNone = "没有任何可用强度，还是先通关常规副本吧";
// The raids that open it, each for a higher strength.
inline constexpr std::string_view kLadder[] = {"半吞城", "大灶炉膛", "大灶烟囱", "敲门神庙", "不归院"};
int GetMaxQiangDu();  // 0: no raid was won yet
Action ShuaXin(int qiangDu);

}  // namespace MiShiHuanJing
