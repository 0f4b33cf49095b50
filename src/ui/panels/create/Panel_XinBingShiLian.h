// The recruit's trial: an instructor, four fights in a row, a first companion and something for the road. It comes up
// between the fights until the player goes on into the town.
#pragma once

#include "model/Fwd.h"
#include "ui/framework/BaseMonoBehaviour.h"

class Panel_XinBingShiLian : public BaseMonoBehaviour {
public:
    std::optional<YinXiao> OpeningSound() const override { return {}; }
    void LoadXinBingShiLian();

private:
    void LoadGuanQiaList();
    void LoadCompany();
    void LoadJuQing();  // what the instructor says at this stage
    void DoTiaoZhan(const GuanQia& trial, int index);
    void AddOneSuiCong();
    void ToBeginForm();  // hands over what the recruit gets, and shows the way out
    void DoTiaoGuo();

    Child<Image> img_scene{this, "Image_scene"};
    Child<Object> tran_list{this, "Scroll View"};
    Child<Object> tran_content{this, "Scroll View/Viewport/Content"};
    Child<Object> tran_zhujue{this, "company/Image_zhujue"};
    Child<Object> tran_suicong{this, "company/Image_suicong"};
    Child<Object> tran_msg{this, "Image_msg"};
    Child<Label> text_msg{this, "Image_msg/comText"};
    Child<Object> tran_begin{this, "Image_begin"};
    Child<Button> btn_begin{this, "Image_begin/comButton"};
    Child<Label> text_begin{this, "Image_begin/comButton/Text"};
    Child<Button> tran_tiaoguo{this, "Image_tiaoguo"};

    int currIndex_xinshou = 0;  // how many fights are won
};
