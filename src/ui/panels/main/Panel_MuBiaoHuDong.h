// What can be done with a thing: its picture, a text, and up to three choices.
#pragma once

#include "ui/framework/BaseMonoBehaviour.h"

class Panel_MuBiaoHuDong : public BaseMonoBehaviour {
public:
    // The choices are keys and their labels; the callback gets the key. Further ones than three are not offered.
    void LoadMuBiaoHuDong(const std::string& currTitle, const std::string& img_path, const std::string& text_show,
                          const OrderedMap<std::string>& dic_menu,
                          const std::function<void(const std::string&)>& callback);

private:
    Child<Label> text_title{this, kTitle};
    Child<Image> img_content_show{this, "Image_show/Image"};
    Child<Label> text_content_show{this, "comText"};
    Child<Button> tran_btn_1{this, "comButton1"};
    Child<Button> tran_btn_2{this, "comButton2"};
    Child<Button> tran_btn_3{this, "comButton3"};
};
