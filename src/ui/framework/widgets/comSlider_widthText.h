// A slider that shows its value and its largest one.
#pragma once

#include "engine/Slider.h"
#include "ui/framework/BaseMonoBehaviour.h"

class comSlider_widthText : public BaseMonoBehaviour {
public:
    void LoadSliderCtr(float minValue, float maxValue, std::function<void(float)> callbackOnChange, float defaultVal);
    void SetSliderValue(float currVal);  // when it lies within the bounds
    void LoadShowValue();
    float GetSliderValue() { return float(currSlider->Value()); }

private:
    Child<Label> text_show{this, "Handle/comText"};
    Child<Slider> currSlider{this, ""};
};
