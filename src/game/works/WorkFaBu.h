// Works on offer: from people, and the bounties on the notice boards.
#pragma once

#include <string_view>

#include "model/Fwd.h"

namespace WorkManager {

List<Text> GetNpcNameListGiveWork(std::string_view currQuYuName);
// What can be handed in to somebody, and then what they offer: only its header, but for the special bounties.
List<Ref<Work>> GetWorkListFromNPCName(std::string_view mapName, std::string_view npcName);
// Whether its giver has it for the player by now: the first of a chain waits until he has come near its level.
bool IsOffered(const Work& work);
int GetLeastLevel(const Work& work);             // the player's by then
float GetDaysUntilNext(std::string_view wName);  // of a bounty that one person gives: it is there again then
Text GetHouseOf(std::string_view quYuName, std::string_view npcName);  // empty: they stand outside
// The works before it in its chain, the nearest first.
void GetWorkNameListAllByDiGui(std::string_view workName, List<Text>& list_workName);

// --- Bounties on the notice boards, one a region ---
Ref<Work> GetXuanShangWork(std::string_view quyuName);      // what hangs there; a new one where nothing does
Ref<Work> ShuaXinXuanShangWork(std::string_view quyuName);  // a new one in place of the old; null: there is none

}  // namespace WorkManager
