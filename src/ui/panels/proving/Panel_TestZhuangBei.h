// Random equipment to look at.
#pragma once

#include "ui/framework/widgets/comDropdown.h"
#include "ui/framework/widgets/comScrollText.h"

class Panel_TestZhuangBei : public BaseMonoBehaviour {
public:
    void OnCreate() override;
    void LoadTestZhuangBei();  // with everything at its default

private:
    void LoadZhuangBeiNameBySort();  // of the chosen sort and level
    void CreateZhuangBei();

    Child<comDropdown> drop_sort{this, "Image_create/comDropdown2"};
    Child<comDropdown> drop_level{this, "Image_create/comDropdown5"};
    Child<comDropdown> drop_name{this, "Image_create/comDropdown"};
    Child<comDropdown> drop_pinjie{this, "Image_create/comDropdown3"};
    Child<comDropdown> drop_nandu{this, "Image_create/comDropdown4"};
    Child<Button> btn_create{this, "Image_create/comButton"};
    Child<comScrollText> text_show{this, "comScrollText_withborder/comScrollText"};
};
