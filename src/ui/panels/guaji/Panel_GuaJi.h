// Fights one target again and again: a pack of the region, or a dungeon. Whoever opens it has chosen the target in
// currCunDang.currGuaJiModel.
#pragma once

#include "ui/framework/widgets/comDaoJiShi.h"
#include "ui/framework/widgets/comToggle.h"
#include "ui/panels/guaji/GuaJiPanel.h"

class Panel_GuaJi : public GuaJiPanel {
public:
    void OnCreate() override;
    void LoadGuaJi();

protected:
    bool IsOn() override;
    void SetOn(bool on) override;
    void LoadKaiQiShow() override;
    void Tell(const std::string& text) override;
    bool IsXiPing() override;
    void Leave() override;

private:
    void DoFire();
    void LoadMuBiaoShow(const std::string& why = "");

    Child<Image> img_changjing{this, "Canvas/com_background_content/Image_scene"};
    Child<Object> tran_men{this, "Image_men"};  // a dungeon's
    Child<Image> img_show{this, "Image_show/Image"};
    Child<comScrollText> text_showMsg{this, "comScrollText"};
    Child<Label> text_cishu{this, "comText_cishu"};
    Child<Label> text_zheng{this, "comText_zheng"};
    Child<Object> tran_duiwu{this, "Image_duiwu"};
    Child<comDaoJiShi> class_daojishi{this, "Image_daojishi"};
    Child<comToggle> tog_isXiPing{this, "comToggle_isXiPing"};
    Child<Button> btn_begin{this, "comButton_begin"};
};
