// The overview: what the player has achieved and knows, and where players meet.
#pragma once

#include "ui/framework/widgets/comButtonGroup.h"
#include "ui/framework/widgets/comButton_withSelect.h"

class Panel_ZongHe : public BaseMonoBehaviour {
public:
    void OnCreate() override;
    void LoadZongHe();

    static std::string GetQQLinkByQQName(std::string_view qqName);  // empty: no such group

private:
    void LoadQunLiao();
    void LoadZuoZhe();
    void LoadUpMessage();

    std::string currSort;

    Child<comButtonGroup> btn_group_sort{this, "comButtonGroup"};
    Child<Object> tran_main{this, "Image_main"};
    Child<Object> tran_ziliaoku{this, "Image_ziliaoku"};
    Child<Object> tran_lianxi{this, "Image_lianxi"};
    Child<Object> tran_qunliao{this, "Image_lianxi/Image_qunliao"};
    Child<comButton_withSelect2> btn_qq_show{this, "Image_lianxi/Image_qunliao/comButton_qq"};
    Child<Button> btn_jiaruqunliao{this, "Image_lianxi/Image_qunliao/comButton_jiaru"};
    Child<Object> tran_zuozhe{this, "Image_lianxi/Image_zuozhe"};
    Child<Button> btn_zuozheqq{this, "Image_lianxi/Image_zuozhe/comButton_zuozhe"};
    Child<Label> text_zuozheqq{this, "Image_lianxi/Image_zuozhe/comButton_zuozhe/Text"};
};
