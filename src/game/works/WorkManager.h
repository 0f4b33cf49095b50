// The works that the player has taken on.
#pragma once

#include <string_view>

#include "model/Fwd.h"

namespace WorkManager {

Ref<Work> GetWorkObjById(std::string_view wId);       // null: not in hand
Ref<Work> GetWorkObjByWName(std::string_view wName);  // likewise
inline bool CheckHasWork(std::string_view wName) { return bool(GetWorkObjByWName(wName)); }
// Shares nothing with its source but the identity. If asked, kills and talks begin anew.
Ref<Work> CloneWork(const Work& wObj, bool isClearDoneMsg);

// Whether all that it asks for is there now: what goods and followers it needs can be lost again.
bool CheckWorkIsDone(const Work& wObj);
// Who a work names, without the "?" that makes somebody a clue.
inline std::string_view NameOf(std::string_view npcName) { return npcName.substr(npcName.starts_with('?')); }
int GetGoodsCount(const WorkGoods& need);  // in the largest free stack of the bag: all that counts for a work
bool HasGoods(const WorkGoods& need);
bool IsWanted(const Hero_save& hero, const WorkSuiCong& need);
List<Ref<Hero_save>> GetHeroesFor(const Work& wObj);  // who will be handed over, one for each that is asked for

Ref<Goods> FindRenWuJuanZhou(std::string_view workName);  // what begins it, in the bag; null: it isn't there
// Whether its scroll may be found: the work is neither done nor in hand, and no scroll of it is in the bag.
bool CheckCanGetRenWuJuanZhou(std::string_view workName);
bool CheckCanJieShouWork(std::string_view workName);  // neither done nor in hand

}  // namespace WorkManager
