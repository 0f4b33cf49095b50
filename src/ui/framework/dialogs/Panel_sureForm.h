// Asks the player to confirm.
#pragma once

#include "ui/framework/widgets/comScrollText.h"

class Panel_sureForm : public Sheet {
public:
    // Closing it is a no.
    void openSureForm(
        const std::string& text, std::function<void()> yes, const std::function<void()>& no = [] {});
    struct Way {
        std::string label;
        std::function<void()> go;
    };
    // Lets the player choose one of two ways. Closing it takes the second, or, where that would lose him something, a
    // way of its own.
    void openTwoWays(const std::string& text, const Way& first, const Way& second,
                     const std::function<void()>& closed = {});

private:
    Child<comScrollText> class_text{this, "comScrollText"};
    Child<Button> btn1{this, "comButton1"};
    Child<Button> btn2{this, "comButton2"};
    Child<Button> btn_close{this, kClose};
    Child<Button> btn_zhezhao{this, "Canvas/Image_zhezhao"};
};
