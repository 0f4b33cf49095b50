// Lets the player choose a quantity.
#pragma once

#include "engine/Slider.h"
#include "ui/framework/BaseMonoBehaviour.h"

class Panel_CountSet : public BaseMonoBehaviour {
public:
    // Hides itself, then hands over the number.
    void LoadCountSetMessage(int minCount, int maxCount, std::function<void(int)> callback, int defaultCount = 0,
                             const std::string& currTile = "数量录入");

private:
    void Bind(Child<Button>& button, std::function<int(int)> step);

    Child<Label> text_showTitle{this, "Canvas/com_background_content/comTitle/comText"};
    Child<Label> text_showMin{this, "Canvas/Image_content/showMinCount"};
    Child<Label> text_showCurr{this, "Canvas/Image_content/showCurrCount"};
    Child<Label> text_showMax{this, "Canvas/Image_content/showMaxCount"};
    Child<Button> btn_SetCount{this, "Canvas/Image_content/Image_setCount"};
    Child<Slider> slider_countSet{this, "Canvas/Image_content/comSlider"};
    Child<Button> btn_min{this, "Canvas/Image_content/comButton_min"};
    Child<Button> btn_jian10{this, "Canvas/Image_content/comButton_jian10"};
    Child<Button> btn_jian{this, "Canvas/Image_content/comButton_jian"};
    Child<Button> btn_jia{this, "Canvas/Image_content/comButton_jia"};
    Child<Button> btn_jia10{this, "Canvas/Image_content/comButton_jia10"};
    Child<Button> btn_max{this, "Canvas/Image_content/comButton_max"};
    Child<Button> btn1{this, "Canvas/Image_content/comButton1"};
    Child<Button> btn2{this, "Canvas/Image_content/comButton2"};
};
