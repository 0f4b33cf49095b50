// A short message. It can close by itself, and then shows the seconds that are left.
#pragma once

#include "ui/framework/dialogs/Image_content_background.h"
#include "ui/framework/widgets/comScrollText.h"

class Panel_showMessage : public Sheet {
public:
    void LoadMessageShow(const std::string& text, const std::string& title = "", int autoCloseSecond = 0);
    void OnFrame(float seconds) override;

private:
    Child<Image_content_background> class_background{this, "Canvas/com_background_content"};
    Child<comScrollText> class_text{this, "comScrollText"};
    Child<Label> text_showSeconds{this, "showSeconds"};

    bool autoClose = false;
    float totSeconds = 0;
    float currTotTime_showSeconds = 0;
};
