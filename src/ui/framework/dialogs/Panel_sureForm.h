// Asks the player to confirm.
#pragma once

#include "ui/framework/widgets/comScrollText.h"

class Panel_sureForm : public BaseMonoBehaviour {
public:
    // Hides itself, then tells yes or no.
    void openSureForm(const std::string& text, std::function<void(bool)> callback,
                      const std::string& title = "操作确认");

private:
    Child<Label> showTitle{this, kTitle};
    Child<comScrollText> class_text{this, "comScrollText"};
    Child<Button> btn1{this, "comButton1"};
    Child<Button> btn2{this, "comButton2"};
    Child<Button> btn_close{this, kClose};
    Child<Button> btn_zhezhao{this, "Canvas/Image_zhezhao"};
};
