// What a faction is glad to be given, for standing and loyalty.
#pragma once

#include "ui/framework/Shows.h"
#include "ui/panels/market/comGuiTai.h"

class Panel_JuanZengWuZi : public Sheet {
public:
    void LoadJuanZengWuZi(const std::string& shiLiName_);

private:
    void LoadCurrMsg();
    void LoadJuanZengWuZiList();
    void JuanZeng(const Ref<DuiHuanModel>& gift);

    std::string shiLiName;

    Child<comGuiTai> guitai{this, "Canvas/com_background_content/Image_guitai"};
    Child<Label> text_shili{this, "Image_shili/comText"};
    Child<Label> text_shengwang{this, "Image_shengwang/comText"};
    Child<Label> text_zhongcheng{this, "Image_zhongcheng/comText"};
    Child<Object> tran_content{this, "Scroll View/Viewport/Content"};
    Child<Label> text_none{this, "Scroll View/comText_none"};

    Shows<&CunDang::list_shili, &CunDang::list_goods_baoguo> slot{this, [this] {
                                                                      LoadCurrMsg();
                                                                      LoadJuanZengWuZiList();
                                                                  }};
};
