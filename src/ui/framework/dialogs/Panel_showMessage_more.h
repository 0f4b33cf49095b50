// A long message, perhaps with a button of its own.
#pragma once

#include "ui/framework/dialogs/Image_content_background.h"
#include "ui/framework/widgets/comScrollText.h"

class Panel_showMessage_more : public Sheet {
public:
    // The button doesn't close the message: its action decides.
    void LoadMessageShow(const std::string& text, const std::string& title = "", const std::string& label = "",
                         std::function<void()> action = {});
    void CloseForm() { Close(); }

    bool TakesTaps() const override { return true; }
    void OnTap(Pointer) override { CloseForm(); }  // anywhere on the message but its buttons

private:
    Child<Image_content_background> class_background{this, "Canvas/com_background_content"};
    Child<comScrollText> text_class{this, "comScrollText"};
    Child<Button> btn{this, "comButton"};
};
