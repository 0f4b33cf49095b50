// The company digs by itself: from one treasure to the next, as long as there are maps. If it is told to, it fights
// what comes out of the rifts that digging tears open, and goes on after the battle.
#pragma once

#include "ui/framework/widgets/comToggle.h"
#include "ui/panels/caiji/Image_chuansong.h"
#include "ui/panels/guaji/GuaJiPanel.h"

class Panel_AutoWaBao : public GuaJiPanel_xiaoxi {
public:
    void OnCreate() override;
    void LoadAutoWaBao();  // goes on if it was on

    // The maps on the way from here to a region, both ends included.
    static List<Text> GetMapListForChuanSong(const Text& quyuName);

protected:
    int& IsKaiQi() override;
    List<Text>& GetXiaoXiList() override;
    comScrollText& GetXiaoXiText() override { return *text_showXiaoXi; }
    void LoadKaiQiShow() override;
    bool IsXiPing() override;
    void Leave() override { StopNow(""); }

private:
    void StopNow(const std::string& why);  // and the screen stays as it is
    void NextStep();
    void AutoDoOneCaoZuo();
    void DoLieXi(const Text& quyuName);  // goes there, or fights
    void GoTo(const Text& quyuName);
    void UseCangBaoTu();
    void DoWaBao(const Text& quyuName);
    void CheckChuFaXieNengLieXi();
    void LoadMessageShow();

    Child<Image> img_changjing{this, "Canvas/com_background_content/Image_scene"};
    Child<Label> text_showMsg{this, "Image_msg/comText_msg"};
    Child<comToggle> tog_isShuaLieXi{this, "Image_msg/comToggle_isshualiexi"};
    Child<comToggle> tog_lieXiNanDu{this, "Image_msg/comToggle_liexinandu"};
    Child<comToggle> tog_xiping{this, "Image_msg/comToggle_xipingguaji"};
    Child<Button> btn_beginGuaJi{this, "Image_msg/comButton_begin"};
    Child<comScrollText> text_showXiaoXi{this, "comScrollText_withborder/comScrollText"};
    Child<Image_chuansong> tran_chuansong{this, "Image_chuansong"};
};
