// Lets the player type a text.
#pragma once

#include "engine/InputField.h"
#include "ui/framework/BaseMonoBehaviour.h"

class Panel_GetInputMsg : public BaseMonoBehaviour {
public:
    // Hands over the text, then hides itself. It stays open while the text holds a character of no class in the list:
    // "数字", "大写字母", "小写字母", "中文". Names take only these; without a list every text is taken.
    void LoadGetInputMsg(std::function<void(const std::string&)> callback, const std::string& val_default = "",
                         const std::string& title = "", const List<Text>& list_guoLv = {});

private:
    Child<Label> text_title{this, kTitle};
    Child<InputField> input_ctr{this, "comInputField"};
    Child<Button> btn_clear{this, "comButton1"};
    Child<Button> btn_sure{this, "comButton2"};
};
