// The lost realm: a dungeon that is drawn anew for gold, as strong as the raids that the player has won allow. It can
// fight on by itself: whenever the hub is reached, the next battle is five seconds away.
#pragma once

#include "ui/framework/Shows.h"
#include "ui/framework/bench/comPriceButton.h"
#include "ui/framework/widgets/comDropdown.h"
#include "ui/panels/guaji/GuaJiPanel.h"

class Panel_MiShiHuanJing : public GuaJiPanel {
public:
    void OnCreate() override;
    void LoadMiShiHuanJing();

protected:
    bool IsOn() override;
    void SetOn(bool on) override;
    void LoadKaiQiShow() override;
    void Tell(const std::string& text) override { OpenMessageForm_duan(text, "挂机停了"); }  // it stays to be read
    void Leave() override { CancelDelays(); }  // it goes on when it is opened again

private:
    void ShuaXinMiShiHuanJing();
    void DoFire();
    void GoOn();  // to the next battle
    void ChangeGuaJi();
    void ChangeXiPing();
    void LoadCurrMsg();
    void LoadShuaXin();
    Ref<QuYuMuBiao> GetTarget() const;

    Child<comScrollText> text_msg{this, "Image_msg/comScrollText_msg"};
    Child<Label> text_nandu{this, "Image_msg/Image_nandu/comText"};
    Child<Label> text_qiangdu{this, "Image_msg/Image_qiangdu/comText"};
    Child<Label> text_jinbi{this, "Image_msg/Image_jinbi/comText"};
    Child<Button> btn_tiaozhan{this, "comButton_tiaozhan"};
    Child<comPriceButton> btn_shuaxin{this, "comButton_shuaxin"};
    Child<comDropdown> drop_qiangdu{this, "comDropdown_qiangdu"};
    Child<Button> btn_guaji{this, "Image_msg/Image_guaji"};
    Child<Label> text_btn_guaji{this, "Image_msg/Image_guaji/comText"};
    Child<Button> btn_xiping{this, "Image_msg/Image_xiping"};
    Child<Label> text_btn_xiping{this, "Image_msg/Image_xiping/comText"};

    int currQiangDu_fix = 0;  // the chosen strength; 0: there is none
    Shows<&CunDang::list_UserSet, &CunDang::currUserObj> drawn{this, [this] { LoadCurrMsg(); }};
};
