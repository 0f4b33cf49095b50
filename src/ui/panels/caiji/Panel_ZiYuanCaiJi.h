// Somebody of the company picks a herb, mines, fishes or opens chests, whoever knows the trade.
#pragma once

#include "engine/Slider.h"
#include "ui/framework/widgets/comScrollText.h"

class Panel_ZiYuanCaiJi : public BaseMonoBehaviour {
public:
    void OnFrame(float seconds) override;

    // With goods to use up (a ration, chests) it begins at once. What the work yields comes when the bar is full, and
    // the callback with it; whoever closes the panel before goes without.
    void LoadZiYuanCaiJi(const Ref<QuYuMuBiao>& currMuBiao_, std::function<void()> callback_,
                         const std::string& gId_del_ = "", int gCount_del_ = 1);

private:
    void DoCaiJi();
    void ShowBlow();
    void WanChengCaiJi();  // the bar is full
    void ShowFound(const List<Ref<Goods>>& found);
    void DoClose();
    void ChangeHero();
    void SetHero(const Ref<Hero_save>& hero);
    void LoadCurrCaiJiHeroMsg();
    void AddMessage(const std::string& text);
    std::string GetRefusal();

    Child<Label> text_title{this, kTitle};
    Child<Image> img_changjing{this, "Canvas/com_background_content/Image_scene"};
    Child<Image> img_di{this, "Image_di"};  // what it grows or lies in
    Child<Image> img_show{this, "Image_show/Image"};
    Child<Object> tran_guang{this, "Image_guang"};
    Child<Image> img_gongju_dong{this, "Image_gongju"};  // at work
    Child<Button> btn_heroFace{this, "Image_heroFace"};
    Child<Image> img_heroFace{this, "Image_heroFace/Image"};
    Child<Label> text_heroName{this, "comText_name"};
    Child<Label> text_show{this, "comText"};
    Child<Image> img_gongju{this, "comSlider_onlyshow/Handle/Image_gongju"};
    Child<Slider> slider_jindu{this, "comSlider_onlyshow"};
    Child<Button> btn_caiji{this, "comButton"};
    Child<Label> text_btn_caiji{this, "comButton/Text"};
    Child<comScrollText> text_message{this, "comScrollText_withborder/comScrollText"};
    Child<Button> btn_change{this, "Image_change"};

    Ref<QuYuMuBiao> currMuBiao;
    Ref<Goods_Base> resource;
    std::function<void()> callback;
    std::string gId_del, currzhuanyeneed, sb_message;
    int gCount_del = 0, val_zhuanyeneed = 0, currJinDu = 0;
    Ref<Hero_save> currHObj_caiji;  // null: nobody can
    float totTime_leiji = 0;
    bool bol_isCaiJi = false, bol_canCaiJi = false;
};
