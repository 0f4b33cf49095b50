// Where the heroes of the current battle plan stand.
#pragma once

#include "model/Fwd.h"
#include "ui/framework/widgets/ZhanWeiGrid.h"

class Image_zhanwei_prefab : public ZhanWeiGrid {
public:
    using TapHandler = std::function<void(const Ref<Hero_save>&)>;  // gets a copy of the hero

    Image_zhanwei_prefab() : ZhanWeiGrid({0, 5, 340, 305}) {}
    void LoadZhanWei(TapHandler callback_click_);

private:
    void LoadTokens();
    void LoadNames();                         // of the free cells
    void Keep(ZhanWeiToken& token) override;  // in the plan

    TapHandler callback_click;
    Ref<FireFangAn> currFangAn;
};
