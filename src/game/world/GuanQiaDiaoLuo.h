// What an encounter leaves, beside what its enemies do.
#pragma once

#include "model/Fwd.h"

namespace GuanQiaManager {

// Null: nothing, also for such a recipe. Difficulty and strength count for equipment with a name.
Ref<Goods> CreateGoodsObjByDiaoLuoObj(const DiaoLuoModel& currDiaoLuoObj, int currNanDu, int currQiangDu);

}  // namespace GuanQiaManager
