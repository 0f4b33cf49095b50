// How many pieces of a stack.
#pragma once

#include "engine/Slider.h"
#include "ui/panels/goods/comGoodsMsg.h"

class Panel_Goods_CountSet : public BaseMonoBehaviour {
public:
    void OnCreate() override;
    void LoadGoodsCountSet(const Ref<Goods>& gObj_, const std::function<void(int)>& callback_);

private:
    void SetCount(int count);

    Child<comGoodsName> name{this, "comGoodsName"};
    Child<comGoodsMsg> sheet{this, "comGoodsMsg"};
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
