// A quick battle between random monsters, and a weapon to look at.
#pragma once

#include "ui/framework/widgets/comDropdown.h"
#include "ui/framework/widgets/comToggle.h"

// The battle and the weapon share no settings: each has its own level and grade toggles.
class Panel_Test : public BaseMonoBehaviour {
public:
    void OnCreate() override;
    void LoadFireTest();  // with everything at its default

private:
    // Reads the six battle widgets at the click, so the panel needs no fields for the choices.
    void BeginFire();
    void CreateZhuangBei();

    Child<comToggle> tog_guimo{this, "comToggle_guimo"};
    Child<comToggle> tog_level{this, "comToggle_jianta"};
    Child<comToggle> tog_pinjie{this, "comToggle_pinjie"};
    Child<comToggle> tog_nandu{this, "comToggle_nandu"};
    Child<comDropdown> drop_mubiao_di{this, "comDropdown_mubiao_di"};
    Child<comDropdown> drop_mubiao_wo{this, "comDropdown_mubiao_wo"};
    Child<Button> btn_begin{this, "comButton_begin"};
    // Applies to the weapon alone; its label is looked up as a key, while that of tog_level is
    // converted to a number.
    Child<comToggle> tog_gLevel{this, "GameObject_zhuangbei/comToggle_gLevel"};
    Child<comToggle> tog_gPinJie{this, "GameObject_zhuangbei/comToggle_gPinZhi"};
    Child<Button> btn_createZhuangBei{this, "GameObject_zhuangbei/comButton"};
};
