// The way to the next place, as a bar that fills. Hidden before its end, nobody arrives.
#pragma once

#include "engine/Slider.h"
#include "ui/framework/BaseMonoBehaviour.h"

class Image_chuansong : public BaseMonoBehaviour {
public:
    void LoadChuanSongDongHua(std::function<void()> callback_, const std::string& currText, float totSeconds_);
    void OnFrame(float seconds) override;

private:
    Child<Label> text_show{this, "comText"};
    Child<Slider> slider_jindu{this, "comSlider_onlyshow"};

    float totSeconds = 0, currTotTime = 0;
    std::function<void()> callback;
};
