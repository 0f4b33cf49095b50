// Who and what the works in hand need in a region.
#pragma once

#include <string>
#include <string_view>

#include "model/Fwd.h"

namespace WorkManager {

std::string GetWorkDingWei(const Work& wObj);  // where to go next, perhaps several regions joined by ","
Text GetWorkQuYu(const Work& wObj);            // the first of them
List<Text> GetGuaiWuNameListFormWork(std::string_view currQuYuName);         // monsters, and heroes to win
List<Text> GetNpcNameList(const Work& wObj, std::string_view currQuYuName);  // whom this work leads to there
List<Text> GetNpcNameListFormWork(std::string_view currQuYuName);            // who takes something from the player
List<Ref<JiShaForFire>> GetWorkNeedListForFire(std::string_view quyuName);   // what a battle there counts
// Regions of a map: 1 where a finished work can be handed in, 0 where something is still to be done.
OrderedMap<int> GetQuYuBiaoJiListFromWork(std::string_view mapName);

}  // namespace WorkManager
