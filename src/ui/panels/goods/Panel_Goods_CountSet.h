// How many pieces of a stack.
#pragma once

#include "engine/Slider.h"
#include "ui/framework/cells/one_goodsshow_prefab.h"
#include "ui/framework/widgets/comScrollText.h"

class Panel_Goods_CountSet : public BaseMonoBehaviour {
public:
    void OnCreate() override;
    void LoadGoodsCountSet(const Ref<Goods>& gObj_, const std::function<void(int)>& callback_);

private:
    void SetCount(int count);

    Child<comScrollText> text_showMsg{this, "comScrollText_withborder/comScrollText"};
    Child<one_goodsshow_prefab> class_goodsShow{this, "one_goodsshow_prefab"};
    Child<Button> btn_setCount{this, "Image_currCount"};
    Child<Label> text_btn_setCount{this, "Image_currCount/comText"};
    Child<Slider> slider_setCount{this, "comSlider"};
    Child<Object> tran_btn_list{this, "Image_kuaijie"};
    Child<Button> btn_canel{this, "comButton_canel"};
    Child<Button> btn_sure{this, "comButton_sure"};

    Ref<Goods> gObj;
    std::function<void(int)> callback;
    int currCount = 1;
};
