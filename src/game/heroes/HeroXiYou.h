// Rare monsters.
#pragma once

#include <string_view>

#include "model/Fwd.h"

namespace HeroManager {

// Those that live in a region, and those that wander if they are there now.
List<Ref<HXiYouModel>> CreateXiYouListByQuYuName(std::string_view quYuName, bool isGetMoveXiYou);
bool CheckHasXiYouByQuYuName(std::string_view quYuName, bool isGetMoveXiYou);
List<Ref<HXiYouModel>> CreateXiYouListYiZhi();  // those that wander, and those that the player has beaten
Ref<HXiYouModel> CreateHXiYouModelByMove(std::string_view xiyouName);  // null: none that wanders bears the name
Ref<Hero> CreateHeroObjByXiYou(const HXiYouModel& currXiYouObj, int currLevel, int currNanDu);  // null: no model
void ChangeXiYouGuaiPosition(std::string_view xiyouName);  // it goes to hide somewhere else

}  // namespace HeroManager
