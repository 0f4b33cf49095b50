// Lets the player choose a quantity.
#pragma once

#include "engine/Slider.h"
#include "ui/framework/BaseMonoBehaviour.h"

class Panel_CountSet : public BaseMonoBehaviour {
public:
    // Hides itself, then hands over the number.
    void LoadCountSetMessage(int minCount, int maxCount, std::function<void(int)> callback, int defaultCount = 0);

private:
    void Bind(Child<Button>& button, std::function<double(double)> step);  // the slider keeps it within the bounds

    Child<Label> text_showMin{this, "showMinCount"};
    Child<Label> text_showCurr{this, "showCurrCount"};
    Child<Label> text_showMax{this, "showMaxCount"};
    Child<Button> btn_SetCount{this, "Image_setCount"};
    Child<Slider> slider_countSet{this, "comSlider"};
    Child<Button> btn_min{this, "comButton_min"};
    Child<Button> btn_jian10{this, "comButton_jian10"};
    Child<Button> btn_jian{this, "comButton_jian"};
    Child<Button> btn_jia{this, "comButton_jia"};
    Child<Button> btn_jia10{this, "comButton_jia10"};
    Child<Button> btn_max{this, "comButton_max"};
    Child<Button> btn1{this, "comButton1"};
    Child<Button> btn2{this, "comButton2"};
};
