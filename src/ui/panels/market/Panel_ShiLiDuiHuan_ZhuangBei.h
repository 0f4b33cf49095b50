// Equipment that a faction makes to order, for gold and materials.
#pragma once

#include "ui/framework/Shows.h"
#include "ui/framework/widgets/Pages.h"
#include "ui/framework/widgets/comScrollText.h"
#include "ui/panels/market/comGuiTai.h"

class Panel_ShiLiDuiHuan_ZhuangBei : public Sheet {
public:
    void LoadShiLiDuiHuanZhuangBei(const std::string& shiLiName);

private:
    void LoadShengWang();
    void LoadOneZhuangBei(Object& cell, const Ref<DuiHuanZhuangBei>& ware);
    bool HasShengWang(const DuiHuanZhuangBei& ware) const;
    void TiJiao(const Ref<DuiHuanZhuangBei>& ware, const std::string& text);  // how many, and what they take

    Child<comGuiTai> guitai{this, "Canvas/com_background_content/Image_guitai"};
    Child<comScrollText> text_showShiLiMsg{this, "Image_msg/comScrollText"};
    Child<Label> text_showShengWang{this, "Image_shengwang/comText_shengwang"};
    Child<comButtonGroup> class_zhiye{this, "comButtonGroup"};
    Pages<Ref<DuiHuanZhuangBei>> pages{this};

    std::string currShiLiName;
    List<Ref<DuiHuanZhuangBei>> wares;  // samples, made anew for each choice of a profession
    Shows<> slot{this, [this] {
                     LoadShengWang();
                     pages.Show(kSamePage);
                 }};
};
