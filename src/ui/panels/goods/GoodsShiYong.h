// What goods do when they are used, from the bag or from the hub's quick bar.
#pragma once

#include <functional>

#include "model/Goods.h"

class Panel_Main;

struct GoodsShiYong {
    Text Goods::*field;              // which goods: by their shown name, or by their catalogue key
    const char *name, *key, *label;  // and the entry in their menu
    // Does it, or says why not. Calls back when goods have changed, which may take a while.
    void (*use)(Panel_Main& class_main, const Ref<Goods>& gObj, const std::function<void()>& changed);
    bool isKuaiJie = false;   // may lie on the quick bar
    bool closesBag = false;   // what it opens leads away
    bool (*can)() = nullptr;  // what else it takes to be offered

    static const GoodsShiYong* Find(const Goods& gObj);  // null: of no use by itself
};
