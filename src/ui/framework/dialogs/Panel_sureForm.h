// Asks the player to confirm.
#pragma once

#include "ui/framework/widgets/comScrollText.h"

class Panel_sureForm : public BaseMonoBehaviour {
public:
    // Hides itself, then tells yes or no.
    void openSureForm(const std::string& text, std::function<void(bool)> callback,
                      const std::string& title = "操作确认");
    struct Way {
        std::string label;
        std::function<void()> go;
    };
    // Lets the player choose one of two ways. Closing it takes neither.
    void openTwoWays(const std::string& text, const Way& first, const Way& second);

private:
    void Load(const std::string& text, const std::string& title, const Way& yes, const Way& no,
              const std::function<void()>& closed);

    Child<Label> showTitle{this, kTitle};
    Child<comScrollText> class_text{this, "comScrollText"};
    Child<Button> btn1{this, "comButton1"};
    Child<Button> btn2{this, "comButton2"};
    Child<Button> btn_close{this, kClose};
    Child<Button> btn_zhezhao{this, "Canvas/Image_zhezhao"};
};
