// The magic box, a workshop that travels along: it makes goods after its own recipes, out of materials and its energy.
#pragma once

#include <string_view>

#include "game/player/Action.h"
#include "model/Fwd.h"

namespace GoodsManager {

// Its recipes are named "特殊|预言宝珠".
std::string_view GetHeChengLeiBie(const PeiFangModel& peiFang);  // "特殊"
std::string_view GetHeChengName(const PeiFangModel& peiFang);    // "预言宝珠"

int GetHeChengMaxCount(const Ref<PeiFangModel>& peiFang);  // how many at once there is enough for
Action HeCheng(const Ref<PeiFangModel>& peiFang, int count = 1);
Action BuChongNengLiang();  // burns what enchanters work with, the lowest first; `gained` tells what

}  // namespace GoodsManager
