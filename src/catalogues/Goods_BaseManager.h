// The goods templates that every item is made from. Each call builds fresh records, which belong to the caller.
#pragma once

#include <string_view>

#include "core/BaseClass.h"
#include "model/Goods.h"

class Goods_BaseManager : public BaseClass<Goods_BaseManager> {
public:
    Ref<Goods::Goods_Base> CreateGoodsBaseByName_base(std::string_view gName_base);  // null: no such goods
    // An empty sort or type matches any.
    List<Ref<Goods::Goods_Base>> CreateGoodsBaseListByTiaoJian(std::string_view gSort, std::string_view gType);
};
