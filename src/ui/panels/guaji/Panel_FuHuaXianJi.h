// The abyss asks for one of the company by name. Whoever gives it finds a rift to a dungeon that has rotted, and may
// fight there until it is won.
#pragma once

#include "ui/framework/BaseMonoBehaviour.h"

class Panel_FuHuaXianJi : public BaseMonoBehaviour {
public:
    void OnCreate() override;
    void LoadFuHuaXianJi();

private:
    void LoadXianJi();  // an offering is due
    void LoadChuanSongMen(const std::string& fuBenName);
    void TryXianJi();

    Child<Object> tran_jitan{this, "Image_jitan"};
    Child<Image> img_jipin{this, "Image_jitan/Image"};
    Child<Label> text_showJiPinMsg{this, "comText_showJiPinMsg"};
    Child<Button> btn_xianji{this, "comButton_xianji"};
    Child<Button> btn_chuansongmen{this, "Image_chuansongmen"};
};
