// Encounters that are made when they are fought: the rift, the lost realm, the blood trial and corrupted dungeons.
#pragma once

#include <string_view>

#include "model/Fwd.h"

namespace GuanQiaManager {

// The rift, with the monsters of its region. Null: there are none.
Ref<GuanQia> CreateGuanQiaByLieXi(std::string_view quyuName, std::string_view xiandingSortStr, int nanDu, int qiangdu);
// The lost realm: elites of all small dungeons, and a raid boss in each wave.
Ref<GuanQia> CreateGuanQiaByMiShiHuanJing(std::string_view yaosuStr, int nanDu, int qiangdu);
Ref<GuanQia> CreateXueMaiShiLianFuBenBySuiJi(std::string_view modelName);  // whose blood is tried
Ref<GuanQia> CreateGuanQiaByShenYuanXianJi(std::string_view fubenName);    // corrupted. Null: no such dungeon

}  // namespace GuanQiaManager
