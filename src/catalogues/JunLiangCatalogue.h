// What army rations are exchanged for, where and with whom: content/rations.tsv.
#pragma once

#include <string_view>

#include "model/Hero.h"

struct JunLiangCatalogue {
    static List<Ref<Hero::ShiWuDuiHuanModel>> CreateList(std::string_view zhenYing);
};
