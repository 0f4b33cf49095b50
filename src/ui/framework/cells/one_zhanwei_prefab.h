// A hero's token on the formation grid.
#pragma once

#include "ui/framework/widgets/ZhanWeiGrid.h"

class one_zhanwei_prefab : public ZhanWeiToken {
public:
    void LoadOneZhanWei(const Ref<Hero_save>& hObj);

private:
    Child<Image> img_heroFace{this, "Image_heroFace/Image"};
    Child<Label> text_other{this, "Image_other/comText"};
    Child<Label> text_level{this, "Image_level/comText"};
    Child<Label> text_hName{this, "Image_hName/comText"};
    Child<Object> tran_guanghuan{this, "Image_guanghuan"};
    Child<Object> tran_shouhu{this, "Image_shouhu"};
    Child<Object> tran_guyongbing{this, "Image_guyongbing"};
    Child<Label> text_hZhiYe{this, "Image_zhiye/comText"};
};
