// Whether the party may set out, and fight.
#pragma once

#include <string>
#include <string_view>

#include "core/Tints.h"
#include "model/Fwd.h"

namespace HeroManager {

inline const std::string kNoFighter = Str("找不到可出战的随从！", Olive("(如果随从在阵，可能是血量不足)"));

// The first thing that keeps the plan from fighting.
std::string CheckCanChuZhan(std::string_view xianDingSortStr);  // the races that an encounter allows; empty: all
// A work lets few in; isLed: the main character has to be one of them.
std::string CheckCanChuZhanForWork(std::string_view workName, size_t most, bool isLed);
std::string CheckCanChuZhanForShenYuan();  // whom the abyss bears
// As it fights with this plan: a copy. Its bridge names races; with all of them in the plan, the fallen, too, each as
// often as it is named, it stands a rank higher. Null: there is nobody of this id.
Ref<Hero_save> CloneForFangAn(std::string_view hId, const Ref<FireFangAn>& fangAn);

}  // namespace HeroManager
