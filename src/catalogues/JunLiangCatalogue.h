// What army rations are exchanged for, where and with whom: content/rations.tsv.
#pragma once

#include <string_view>

#include "model/Fwd.h"

struct JunLiangCatalogue {
    static List<Ref<ShiWuDuiHuanModel>> CreateList(std::string_view zhenYing);
};
