// The recipes, by their product. GoodsManager has these operations as its own.
#pragma once

#include <string_view>

#include "model/Fwd.h"

struct PeiFangCatalogue {
    static Ref<PeiFangModel> CreatePeiFangModelObjByName(std::string_view pGoodsName);  // null: unknown
    static List<Ref<PeiFangModel>> CreatePeiFangModelListByTiaoJian(std::string_view pType);
};
