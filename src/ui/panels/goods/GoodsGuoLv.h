// Filters a list by what goods are: their sort, and the types that it has. `goodsOf` tells which goods an item is.
#pragma once

#include <functional>

#include "game/goods/GoodsFenLei.h"
#include "model/Goods.h"
#include "ui/framework/widgets/Pages.h"

template <class T, class GoodsOf>
void FilterByType(Pages<T>& pages, comButton_withSelect& types, const Text& gSort, GoodsOf goodsOf) {
    pages.Filter(types, GoodsManager::GetGoodsTypeListByGoodsSort(gSort),
                 [goodsOf](const T& item, const Text& gType) { return gType == goodsOf(item)->GObj_base->GType; });
}

template <class T, class GoodsOf = std::identity>
void FilterBySort(Pages<T>& pages, comButton_withSelect& sorts, comButton_withSelect& types, GoodsOf goodsOf = {}) {
    pages.Filter(
        sorts, GoodsManager::GetGoodsSortList(),
        [goodsOf](const T& item, const Text& gSort) { return gSort == goodsOf(item)->GObj_base->GSort; }, pages.kAll,
        [&pages, &types, goodsOf](const Text& gSort) { FilterByType(pages, types, gSort, goodsOf); });
    FilterByType(pages, types, pages.kAll, goodsOf);
}
