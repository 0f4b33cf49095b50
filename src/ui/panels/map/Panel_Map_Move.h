// The party walks the way that is planned, region by region.
#pragma once

#include "engine/Slider.h"
#include "ui/panels/map/Image_map.h"

class Panel_Map_Move : public BaseMonoBehaviour {
public:
    std::optional<YinXiao> OpeningSound() const override { return {}; }
    void OnCreate() override;
    void LoadMapMove();  // sets out for the next region, or says why not
    void OnFrame(float seconds) override;

private:
    void ShowTieShi();
    void ShowDuiWu();
    void ShowMoveWay();
    void ShowDiTu();     // where the party is, and where it goes
    void MoveKuaDiTu();  // over the border to the next map
    void DaoDa();
    void GoOn();  // to the next region, when the party walks on by itself

    Child<Image_map> tran_map{this, "Canvas/com_background_content/Image_map"};
    Child<Label> text_title{this, kTitle};
    Child<Label> text_jindu{this, "comSlider_onlyshow_text"};
    Child<Slider> slider_jindu{this, "comSlider_onlyshow"};
    Child<Label> text_lujing{this, "comText_lujing"};
    Child<Object> tran_content{this, "Scroll View/Viewport/Content"};
    Child<Image> img_tieshi{this, "Image_tieshi/Image"};
    Child<Label> text_tieshi{this, "Image_tieshi/comText"};
    Child<Button> btn_cancel{this, "comButton_canel"};
    Child<Button> btn_zanting{this, "comButton_zanting"};
    Child<Button> btn_moveWay{this, "comButton_moveWay"};
    Child<Label> text_moveWay{this, "comButton_moveWay/Text"};

    Text currMuBiaoQuYu;
    int totLuCheng = 0, currJinDu = 0, oneStepMove = 0;
    bool bol_isMoving = false;
    float currTime_tot = 0, currSecond_tot_leiji = 0;
};
