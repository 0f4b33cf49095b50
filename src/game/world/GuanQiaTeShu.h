// Encounters that are made when they are fought: the rift, the lost realm, the blood trial and corrupted dungeons.
#pragma once

#include <string_view>

#include "game/player/Action.h"
#include "model/Fwd.h"

namespace GuanQiaManager {

// What they are called: a nest has its size before it ("一阶深渊虫巢"), the last two their dungeon ("牙医洞_腐化").
inline constexpr std::string_view kLieXi = "邪能裂隙", kHuanJing = "迷失幻境", kChaoXue = "深渊虫巢", kFuHua = "_腐化",
                                  kXueMai = "血脉试炼";
bool IsShenYuan(const GuanQia& guanQia);     // a nest or a corrupted dungeon: creatures of the deep fight there
bool IsXueMaiFuBen(const GuanQia& guanQia);  // a dungeon for the blood of a model, unlike the trial's own battles

// Each nest is entered for a stone; its leader may drop the next one.
struct ChaoXue {
    std::string_view name, stone;
    int nanDu;
    std::string_view drop;
    int chance;  // percent
};
inline constexpr ChaoXue kChaoXueList[] = {{"一阶深渊虫巢", "一阶深渊之石", 1, "二阶深渊之石", 80},
                                           {"二阶深渊虫巢", "二阶深渊之石", 3, "三阶深渊之石", 60},
                                           {"三阶深渊虫巢", "三阶深渊之石", 5, "深渊宝珠", 40}};
Ref<QuYuMuBiao> CreateMuBiaoByChaoXue(const ChaoXue& chaoXue);
Action JinRuChaoXue(const ChaoXue& chaoXue);  // what it takes

// The rift, with the monsters of its region. Null: there are none.
Ref<GuanQia> CreateGuanQiaByLieXi(std::string_view quyuName, std::string_view xiandingSortStr, int nanDu, int qiangdu);
// The lost realm: elites of all small dungeons, and a raid boss in each wave.
Ref<GuanQia> CreateGuanQiaByMiShiHuanJing(std::string_view yaosuStr, int nanDu, int qiangdu);
Ref<GuanQia> CreateXueMaiShiLianFuBenBySuiJi(std::string_view modelName);  // whose blood is tried
Ref<GuanQia> CreateGuanQiaByShenYuanXianJi(std::string_view fubenName);    // corrupted. Null: no such dungeon

}  // namespace GuanQiaManager
