// Fuses two heroes of one model: who goes gives the other what it is better at.
#pragma once

#include "ui/framework/bench/comPriceButton.h"
#include "ui/panels/heroes/Panel_RongHe.h"

class Panel_HeroRongHe : public Panel_RongHe {
public:
    Panel_HeroRongHe();
    void OnCreate() override;
    void LoadHeroRongHe();

private:
    void Show() override;
    void ShowZiZhi();
    int ShowCount(const char* path, const char* goods) const;
    std::string GetPinGu(bool hasRongHeJi, bool hasFeiCui) const;

    bool isUseingFeiCuiBaoZhu = false;

    Child<Button> btn_feicui{this, "Image_feicuibaozhu"};
    Child<Object> tran_feicui{this, "Image_feicuibaozhu/Image_select"};
    Child<Label> text_pinggu{this, "Image_pinggu/comText"};
    Child<comPriceButton> btn_ronghe{this, "comButton_ronghe"};
    Shows<&CunDang::list_HeroSave, &CunDang::list_goods_baoguo> company{this, [this] { Show(); }};
};
