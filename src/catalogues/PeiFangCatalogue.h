// The recipes, by their product.
#pragma once

#include <string_view>

#include "model/Fwd.h"

namespace PeiFangCatalogue {

Ref<PeiFangModel> CreatePeiFangModelObjByName(std::string_view pGoodsName);  // null: unknown
List<Ref<PeiFangModel>> CreatePeiFangModelListByTiaoJian(std::string_view pType);

}  // namespace PeiFangCatalogue
