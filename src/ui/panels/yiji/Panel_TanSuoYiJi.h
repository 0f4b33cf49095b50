// In a ruin: its board, as far as the party has uncovered it, and the way out.
#pragma once

#include "engine/Slider.h"
#include "ui/framework/BaseMonoBehaviour.h"

class Panel_TanSuoYiJi : public BaseMonoBehaviour {
public:
    void OnCreate() override;

private:
    Child<Image> img_changjing{this, "Canvas/Image_changjing"};
    Child<Label> text_title{this, "comTitle/comText"};
    Child<Slider> slider_jingli{this, "comSlider_jingli"};
    Child<Label> text_jingli{this, "comSlider_jingli/comText"};
    Child<Label> text_huode{this, "comText_huode"};
    Child<Object> tran_qipan{this, "GameObject_qipan"};
    Child<Object> tran_jiacheng{this, "Scroll View/Viewport/Content"};
    Child<Label> text_none{this, "Scroll View/comText_none"};
    Child<Button> btn_likai{this, "comButton_likai"};
};
