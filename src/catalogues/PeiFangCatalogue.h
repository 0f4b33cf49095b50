// The recipes, by their product. GoodsManager has these operations as its own.
#pragma once

#include <string_view>

#include "model/Goods.h"

struct PeiFangCatalogue {
    static Ref<Goods::PeiFangModel> CreatePeiFangModelObjByName(std::string_view pGoodsName);  // null: unknown
    static List<Ref<Goods::PeiFangModel>> CreatePeiFangModelListByTiaoJian(std::string_view pType);
};
