#include "ui/framework/widgets/comSlider_widthText.h"

#include "core/Numbers.h"

const Register<comSlider_widthText> registered;

void comSlider_widthText::LoadSliderCtr(float minValue, float maxValue, std::function<void(float)> callbackOnChange,
                                        float defaultVal) {
    currSlider->SetHandler([this, callback = std::move(callbackOnChange)](double value) {
        LoadShowValue();
        if (callback) callback(float(value));
    });
    currSlider->SetBounds(minValue, maxValue);
    SetSliderValue(defaultVal);
    LoadShowValue();
}

void comSlider_widthText::SetSliderValue(float currVal) {
    if (currVal < currSlider->Min() || currVal > currSlider->Max()) return;
    currSlider->SetValue(currVal);
    LoadShowValue();
}

void comSlider_widthText::LoadShowValue() {
    text_show->SetText(Str(float(currSlider->Value()), " / ", float(currSlider->Max())));
}
