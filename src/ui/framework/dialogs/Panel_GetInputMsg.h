// Lets the player type a text.
#pragma once

#include "engine/InputField.h"
#include "ui/framework/BaseMonoBehaviour.h"

class Panel_GetInputMsg : public BaseMonoBehaviour {
public:
    // Hands over the text, then hides itself; stays open while the text holds a character that is not allowed.
    void LoadGetInputMsg(std::function<void(const std::string&)> callback, const std::string& val_default = "",
                         const std::string& title = "", const List<Text>& list_guoLv = {});

private:
    Child<Label> text_title{this, "Canvas/com_background_content/comTitle/comText"};
    Child<InputField> input_ctr{this, "Canvas/Image_content/comInputField"};
    Child<Button> btn_clear{this, "Canvas/Image_content/comButton1"};
    Child<Button> btn_sure{this, "Canvas/Image_content/comButton2"};
};
