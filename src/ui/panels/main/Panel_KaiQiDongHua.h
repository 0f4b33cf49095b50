// Something that takes a while: a bar fills, and then it happens. Closed before that, it never does.
#pragma once

#include "engine/Slider.h"
#include "ui/framework/BaseMonoBehaviour.h"

class Panel_KaiQiDongHua : public BaseMonoBehaviour {
public:
    void LoadKaiQiDongHua(std::function<void()> callback_, const std::string& currTitle, float totSeconds_);
    void OnFrame(float seconds) override;

private:
    Child<Label> text_showTitle{this, kTitle};
    Child<Slider> slider_jindu{this, "comSlider_onlyshow"};
    Child<Button> btn_close{this, kClose};
    Child<Button> btn_zhezhao{this, "Canvas/Image_zhezhao"};  // a tap beside it does nothing

    float totSeconds = 0, currTotTime = 0;
    std::function<void()> callback;  // none: nothing is under way
};
