// What an encounter leaves, beside what its enemies do.
#pragma once

#include "model/Fwd.h"

namespace GuanQiaManager {

bool IsKnownPeiFang(const DiaoLuoModel& drop);  // a recipe that the player knows: it doesn't fall any more
// Null: nothing, also for such a recipe. Difficulty and strength count for equipment with a name.
Ref<Goods> CreateGoodsObjByDiaoLuoObj(const DiaoLuoModel& currDiaoLuoObj, int currNanDu, int currQiangDu);

}  // namespace GuanQiaManager
