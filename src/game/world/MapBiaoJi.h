// What the player's works have to do with a target.
#pragma once

#include "model/Fwd.h"

namespace MapManager {

// 1 shows "!", 2 "?", 0 nothing. The lists name monsters that the works want, people who take something from the
// player, people who give works, and who stands in the building. Those that are left out are found for the target's
// region; whoever marks all targets there finds them once.
int GetMuBiaoShowImgType(const QuYuMuBiao& currMuBiao, const List<Text>& list_guaiWuName = {},
                         const List<Text>& list_npcName_tijiao = {}, const List<Text>& list_npcName_jieshou = {});

}  // namespace MapManager
