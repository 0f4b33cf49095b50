// The frame of panels and dialogs: its title, and the button that closes them.
#pragma once

#include <functional>
#include <string>

#include "ui/framework/BaseMonoBehaviour.h"

class Image_content_background : public BaseMonoBehaviour {
public:
    void SetTitValue(const std::string& text);
    void ClosePanel(const std::function<void()>& action = nullptr);  // hides the panel two levels above

    void OnCreate() override;

    // Set by layout files.
    std::string currTitle;
    int jinYongCloseEvent = 0;  // 1: the panel itself tells what the close button does

private:
    Child<Label> text_showTitle{this, "comTitle/comText"};
    Child<Button> btn_close{this, "Image_close"};
};

// A button that hides its parent.
class Image_close : public BaseMonoBehaviour {
public:
    void doCloseEvent(const std::function<void()>& action = nullptr);
    void OnCreate() override;
};

void CloseTopmost();  // as a tap on its cross does, where it has one

// What lies behind a dialog: a tap there hides the dialog, two levels above.
class out_click_close : public BaseMonoBehaviour {
public:
    void OnCreate() override;
};
