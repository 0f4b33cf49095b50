// What army rations are exchanged for, where and with whom: content/rations.tsv.
#pragma once

#include <string_view>

#include "model/Fwd.h"

namespace JunLiangCatalogue {

List<Ref<ShiWuDuiHuanModel>> CreateList(std::string_view zhenYing);

}  // namespace JunLiangCatalogue
