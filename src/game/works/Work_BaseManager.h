// The works of the world (catalogues/WorkTables.h), and those that are made up when somebody asks: bounties and rings.
#pragma once

#include <string_view>

#include "model/Fwd.h"

namespace Work_BaseManager {

// Who gives it, where it ends, its level and its chain. Null: no such work.
Ref<Work> CreateWork_simpleByName(std::string_view wName);
// With all that is said, asked for and given.
Ref<Work> CreateWorkByName(std::string_view wName);

// The headers of what begins on a map; if asked, without what is done or waits for another work.
List<Ref<Work>> CreateWorkListByMapName(std::string_view mapName, bool isCheck);

// --- Bounties (Work_XuanShang.cpp). Null: there is nothing to hunt ---
Ref<Work> CreateWorkByXuanShang(std::string_view quyuName);        // on the region's map
Ref<Work> CreateWorkByXuanShang_world(std::string_view quyuName);  // anywhere
// Two that one person gives each, with a leader who hides somewhere else every time.
Ref<Work> CreateWorkByXuanShang_teshu(std::string_view wName);
std::string_view GetTeShuXuanShang(std::string_view npcName);  // empty: gives none
bool IsTeShuXuanShang(std::string_view wName);

// --- Rings of twenty works, one leading to the next (Work_Huan.cpp) ---
// The first, or the one after. Null: nobody to send the player to.
Ref<Work> CreateWorkBySuiJi_Huan(const Ref<Work>& wObj_last = {});

// What a work pays: a draw from the last fifth below the most.
int GetWorkMoney(int level, int nanDu, float xiShu);
int GetWorkJingYan(int level, int nanDu, float xiShu);
int GetWorkShengWang(int level, int nanDu, float xiShu);
int GetWorkZhongChengDian(int level, int nanDu, float xiShu);

}  // namespace Work_BaseManager
