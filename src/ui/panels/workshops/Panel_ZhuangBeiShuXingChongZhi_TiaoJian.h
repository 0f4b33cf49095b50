// One attribute of a piece of equipment is rolled again and again, until one of up to three wishes comes true.
#pragma once

#include "ui/framework/Shows.h"
#include "ui/framework/bench/comPriceButton.h"
#include "ui/framework/widgets/comDropdown.h"
#include "ui/framework/widgets/comScrollText.h"

class Panel_ZhuangBeiShuXingChongZhi_TiaoJian : public Sheet {
public:
    void OnCreate() override;
    void LoadZhuangBeiShuXingChongZhi_TiaoJian(const Ref<Goods>& gObj, const Text& shuxingName);

private:
    // An attribute, and how much of it there must be at least. That stays for as long as the program runs.
    struct TiaoJian {
        TiaoJian(BaseMonoBehaviour* owner, const char* dropdown, const char* value, const char* text, int& val_min)
            : drop_name(owner, dropdown), btn_value(owner, value), text_value(owner, text), val_min(val_min) {}

        Child<comDropdown> drop_name;
        Child<Button> btn_value;
        Child<Label> text_value;
        int& val_min;
    };
    static inline int list_min[3] = {};

    void Load();
    void SetValue(TiaoJian& tiaoJian);
    Action GetPrice(int count);
    void DoShuaXin(int totCount);

    Ref<Goods> gObj_zhuangbei;
    Text shuxingName_old;  // what would give way
    List<Text> list_canget;
    std::string log;  // of the last run, or why there was none

    TiaoJian list_tiaojian[3] = {{this, "comDropdown", "Image_setValue", "Image_setValue/comText", list_min[0]},
                                 {this, "comDropdown2", "Image_setValue2", "Image_setValue2/comText", list_min[1]},
                                 {this, "comDropdown3", "Image_setValue3", "Image_setValue3/comText", list_min[2]}};
    Child<comScrollText> text_msg{this, "comScrollText"};
    Child<comPriceButton> btn_shuaxin10{this, "comButton_shuaxin10"};
    Child<comPriceButton> btn_shuaxin50{this, "comButton_shuaxin50"};

    Shows<&CunDang::list_goods_baoguo> slot{this, [this] { Load(); }};
};
