// Lets the player pick a map, by its levels and by what grows there.
#pragma once

#include "ui/framework/widgets/comDropdown.h"
#include "ui/framework/widgets/comScrollText.h"

class Panel_MapSelect : public Sheet {
public:
    void OnCreate() override;
    void LoadMapSelect(const std::function<void(const Ref<Map>&)>& callback_);

private:
    void LoadMapListShow();
    void LoadCurrSelectMapMsg();

    Child<comDropdown> drop_maplevel{this, "comDropdown"};
    Child<Object> tran_content{this, "Scroll View/Viewport/Content"};
    Child<comScrollText> text_showMsg{this, "comScrollText"};

    std::function<void(const Ref<Map>&)> callback;
    Ref<Map> currMap;
};
