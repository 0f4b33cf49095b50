// Asks the player to confirm.
#pragma once

#include "ui/framework/widgets/comScrollText.h"

class Panel_sureForm : public BaseMonoBehaviour {
public:
    // Hides itself, then tells yes or no.
    void openSureForm(const std::string& text, std::function<void(bool)> callback,
                      const std::string& title = "操作确认");

private:
    Child<Label> showTitle{this, "Canvas/com_background_content/comTitle/comText"};
    Child<comScrollText> class_text{this, "Canvas/Image_content/comScrollText"};
    Child<Button> btn1{this, "Canvas/Image_content/comButton1"};
    Child<Button> btn2{this, "Canvas/Image_content/comButton2"};
    Child<Button> btn_close{this, "Canvas/com_background_content/Image_close"};
    Child<Button> btn_zhezhao{this, "Canvas/Image_zhezhao"};
};
