// One slot of a bag: an item in the frame of its quality, with its count or what makes it rare, and what it carries.
#pragma once

#include "ui/framework/BaseMonoBehaviour.h"

class one_goodsshow_prefab : public BaseMonoBehaviour {
public:
    void LoadGoodsShow(const Ref<Goods>& gObj, bool isSelect = false);  // null: an empty slot

    static std::string GetPicture(const Goods& gObj);

    std::vector<std::string> list_border;  // the frames of the six qualities, set by the layout

private:
    std::string CountText(const Ref<Goods>& gObj) const;

    Child<Image> img_border_1{this, ""};
    Child<Image> img_border_2{this, "Image_border"};
    Child<Image> img_show{this, "Image_goods"};
    Child<Object> tran_showCount{this, "counts/Image_showCount"};
    Child<Label> text_showCount{this, "counts/Image_showCount/comText"};
    Child<Image> img_carried{this, "Image_carried"};
    Child<Object> tran_jipin{this, "marks/Image_jipin"};
    Child<Label> text_jipin{this, "marks/Image_jipin/comText"};
    Child<Object> tran_showQiangHua{this, "counts/Image_showQiangHua"};
    Child<Label> text_showQiangHua{this, "counts/Image_showQiangHua/comText"};
    Child<Object> tran_select{this, "Image_select"};
    Child<Object> tran_islock{this, "marks/Image_lock"};
};
