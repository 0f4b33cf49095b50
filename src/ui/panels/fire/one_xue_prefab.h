// The bars of a unit: life, shield and resource. They are no part of its card, since they lie above all faces.
#pragma once

#include "battle/Unit.h"
#include "ui/framework/BaseMonoBehaviour.h"

class one_xue_prefab : public BaseMonoBehaviour {
public:
    static constexpr int kLowPercent = 25;  // of life: from here on it is in danger

    void LoadXue(const Unit& unit);
    void LoadXueShow();
    void LoadZhiYe(bool isNamed);                               // profession and rank: again when it takes another form
    void ShowSkill(const std::string& picture, float seconds);  // for a moment
    void OnFrame(float seconds) override;

private:
    const Unit* unit = nullptr;
    float lost = 0;       // share of life that the pale bar shows
    float lostStays = 0;  // seconds until it shrinks

    Child<Image> slider_xue{this, "comSlider_xue"};
    Child<Image> slider_xue_lost{this, "comSlider_xue_lost"};
    Child<Image> slider_dun{this, "comSlider_dun"};
    Child<Image> slider_lan{this, "comSlider_lan"};
    Child<Label> text_xue{this, "comText_xue"};
    Child<Label> text_type{this, "Image_type/comText"};
    Child<Image> tran_text_type{this, "Image_type_border"};
    Child<Image> img_skill{this, "Image_skill"};
};
