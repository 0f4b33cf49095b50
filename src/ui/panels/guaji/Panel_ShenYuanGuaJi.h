// Clears one pack of the region after the other. When none is left that is strong enough, it blows a horn of the abyss.
#pragma once

#include "ui/framework/widgets/comToggle.h"
#include "ui/panels/guaji/GuaJiPanel.h"

class Panel_ShenYuanGuaJi : public GuaJiPanel_xiaoxi {
public:
    void OnCreate() override;
    void LoadShenYuanGuaJi();

protected:
    int& IsKaiQi() override;
    List<Text>& GetXiaoXiList() override;
    comScrollText& GetXiaoXiText() override { return *text_xinxi; }
    void LoadKaiQiShow() override;
    bool IsXiPing() override;
    void Leave() override { StopNow(""); }

private:
    void StopNow(const std::string& why);  // and the screen stays as it is
    void Halt(const std::string& why);
    void TryGetOneMuBiao();
    void TryUseShenYuanHaoJiao();
    void DoFire();
    void LoadMessageShow();
    void LoadSetShow();

    Child<Image> img_changjing{this, "Canvas/com_background_content/Image_scene"};
    Child<Image> img_mubiao{this, "Image_mubiao"};
    Child<Label> text_showMsg{this, "Image_msg/comText"};
    Child<Button> btn_name{this, "Image_set/Image_name"};
    Child<Label> text_name{this, "Image_set/Image_name/comText"};
    Child<Button> btn_minlevel{this, "Image_set/Image_minlevel"};
    Child<Label> text_minlevel{this, "Image_set/Image_minlevel/comText"};
    Child<comToggle> tog_xiping{this, "Image_set/comToggle_xiping"};
    Child<comScrollText> text_xinxi{this, "Image_set/comScrollText_xinxi"};
    Child<Object> tran_daojishi{this, "Image_set/Image_daojishi"};
    Child<Label> text_daojishi{this, "Image_set/Image_daojishi/comText_daojishi"};
    Child<Button> btn_guaji{this, "Image_set/comButton_guaji"};

    Ref<QuYuMuBiao> currMuBiao_guaji;
};
