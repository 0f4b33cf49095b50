// A row of the party on the main screen: who it is, and how well.
#pragma once

#include "engine/Slider.h"
#include "ui/framework/BaseMonoBehaviour.h"

class one_heroDuiWu_prefab : public BaseMonoBehaviour {
public:
    void LoadHeroDuiWuShow(const Ref<Hero_save>& hObj);

private:
    Child<Label> text_level{this, "Image_level/comText"};
    Child<Label> text_showHeroName{this, "comText_heroName"};
    Child<Image> img_showHeroFace{this, "Image_hero"};
    Child<Slider> slider_xue{this, "comSlider_xue"};
    Child<Slider> slider_fali{this, "comSlider_fali"};
    Child<Slider> slider_jingli{this, "comSlider_jingli"};
    Child<Slider> slider_jingyan{this, "comSlider_jingyan"};
    Child<Object> tran_guyongbing{this, "Image_guyongbing"};
    Child<Label> text_hZhiYe{this, "Image_zhiye/comText"};
};
