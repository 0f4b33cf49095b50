// A hero's card in a list of heroes.
#pragma once

#include "model/Fwd.h"
#include "ui/framework/BaseMonoBehaviour.h"

class one_heroShow_prefab : public BaseMonoBehaviour {
public:
    // Marks a hero who stands in the plan; without one, in the current plan.
    void LoadHeroShow(const Ref<Hero_save>& hObj, const Ref<FireFangAn>& currFangAn = {}, bool isSelect = false);
    void LoadHeroShow(const Ref<Hero>& hObj);  // without marks

private:
    Child<Image> img_showHeroFace{this, "Image_heroFace/Image"};
    Child<Label> text_showOther{this, "Image_other/comText"};
    Child<Label> text_level{this, "Image_level/comText"};
    Child<Label> text_name{this, "Image_hName/comText"};
    Child<Object> tran_lock{this, "Image_lock"};
    Child<Object> tran_guyong{this, "Image_guyongbing"};
    Child<Label> text_showZhiYe{this, "Image_zhiye/comText"};
    Child<Object> tran_shangzhen{this, "Image_shangzhen"};
    Child<Object> tran_guanghuan{this, "Image_guanghuan"};
    Child<Object> tran_select{this, "Image_select"};
};
