// The pattern for new screens: a layout file, a class that fills it, and a script that plays it
// (tests/play/scenes/Example.pilot).
#pragma once

#include "engine/Dropdown.h"
#include "engine/InputField.h"
#include "engine/Slider.h"
#include "engine/Toggle.h"
#include "ui/framework/BaseMonoBehaviour.h"

// A company prepares for its journey.
class Panel_Example : public BaseMonoBehaviour {
public:
    void OnCreate() override;

private:
    void LoadGoods();
    void ShowPlan();

    Child<InputField> company{this, "Canvas/Image_content/plan/company"};
    Child<Dropdown> goal{this, "Canvas/Image_content/plan/goal"};
    Child<Label> days{this, "Canvas/Image_content/plan/days"};
    Child<Slider> rations{this, "Canvas/Image_content/plan/rations"};
    Child<Toggle> night{this, "Canvas/Image_content/plan/night"};
    Child<Toggle> scout{this, "Canvas/Image_content/plan/scout"};
    Child<Object> goods{this, "Canvas/Image_content/Scroll View/Viewport/Content"};
    Child<Label> note{this, "Canvas/Image_content/note"};
    Child<Button> start{this, "Canvas/Image_content/start"};

    int packed = 0;
};
