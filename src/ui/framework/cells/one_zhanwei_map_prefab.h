// An empty cell of the formation grid.
#pragma once

#include "ui/framework/BaseMonoBehaviour.h"

class Image_zhanwei_prefab;

class one_zhanwei_map_prefab : public BaseMonoBehaviour {
public:
    void LoadZhanWeiMap(const Image_zhanwei_prefab& class_zhanwei, int rowNum, int colNum, bool isZhenYan);

private:
    Child<Label> text_showZuoBiao{this, "comText"};
    Child<Object> tran_zhenfa{this, "Image_zhenfa"};
};
