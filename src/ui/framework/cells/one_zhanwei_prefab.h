// A hero's token on the formation grid.
#pragma once

#include "ui/framework/BaseMonoBehaviour.h"

class Image_zhanwei_prefab;

class one_zhanwei_prefab : public BaseMonoBehaviour {
public:
    // The grid puts it on its cell.
    void LoadOneZhanWei(Image_zhanwei_prefab& grid, const Ref<Hero::Hero_save>& hObj, int rowNum, int colNum,
                        const std::string& hId);

    std::string currHId;
    int currRowNum = 0, currColNum = 0;
    Image_zhanwei_prefab* class_zhanwei = nullptr;

private:
    Child<Image> img_heroFace{this, "Image_heroFace/Image"};
    Child<Label> text_other{this, "Image_other/comText"};
    Child<Label> text_hName{this, "Image_hName/comText"};
    Child<Object> tran_guanghuan{this, "Image_guanghuan"};
    Child<Object> tran_shouhu{this, "Image_shouhu"};
    Child<Object> tran_guyongbing{this, "Image_guyongbing"};
    Child<Label> text_hZhiYe{this, "Image_zhiye/comText"};
};
