// The recipes that the player has learned. By name and by type: PeiFangCatalogue.
#pragma once

#include <string_view>

#include "model/Fwd.h"

namespace GoodsManager {

// Those of a type that the player has learned, in the order of learning.
List<Ref<PeiFangModel>> GetPeiFangListByTiaoJian(std::string_view currType);

}  // namespace GoodsManager
