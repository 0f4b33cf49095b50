// A long message with up to two buttons of its own.
#pragma once

#include "ui/framework/dialogs/Image_content_background.h"
#include "ui/framework/widgets/comScrollText.h"

class Panel_showMessage_more : public BaseMonoBehaviour {
public:
    // A button that has neither label nor action is not shown. Buttons do not close the message: their actions decide.
    struct Choice {
        std::string label;
        std::function<void()> action;
    };
    void LoadMessageShow(const std::string& text, const std::string& title = "", Choice first = {}, Choice second = {},
                         int autoCloseSecond = 0);
    void CloseForm() { Close(); }

    bool TakesTaps() const override { return true; }
    void OnTap(Pointer) override { CloseForm(); }  // anywhere on the message but its buttons

private:
    Child<Image_content_background> class_background{this, "Canvas/com_background_content"};
    Child<comScrollText> text_class{this, "comScrollText"};
    Child<Button> btn1{this, "comButton1"};
    Child<Button> btn2{this, "comButton2"};
};
