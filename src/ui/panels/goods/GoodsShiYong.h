// What goods do when they are used, from the bag or from the hub's quick bar.
#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "model/Goods.h"

class Panel_Main;

struct GoodsShiYong {
    Text Goods::*field;  // which goods: by their shown name or catalogue key; null: by their type
    std::string_view name;
    const char *key, *label;                                      // the entry in their menu
    void (*use)(Panel_Main& class_main, const Ref<Goods>& gObj);  // does it, or says why not
    bool isKuaiJie = false;                                       // may lie on the quick bar
    bool closesBag = false;                                       // what it opens leads away
    bool (*can)(const Goods&) = nullptr;                          // what else it takes to be offered

    // All that it can be used for, or the one with this key. Null: of no use by itself.
    static std::vector<const GoodsShiYong*> FindAll(const Goods& gObj);
    static const GoodsShiYong* Find(const Goods& gObj, std::string_view key);
};
