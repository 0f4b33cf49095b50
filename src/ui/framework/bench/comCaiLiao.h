// What something costs: a cell for each thing, with what the player has and what it takes. Points have none.
#pragma once

#include "ui/framework/BaseMonoBehaviour.h"

class comCaiLiao : public BaseMonoBehaviour {
public:
    // A tap on a thing hands it over, as many as it takes.
    void LoadPrice(const Action& action, std::function<void(const Ref<Goods>&)> tap = {});

    // Between warehouse and bag: AutoBuQiCaiLiao or AutoTuiHuiCaiLiao.
    static void Carry(BaseMonoBehaviour& panel, const Action& carrying);

    bool sockets = false;  // set by the layout: they lie in the magic box
};
