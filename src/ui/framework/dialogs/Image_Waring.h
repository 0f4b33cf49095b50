// A toast: a line that shows for a moment, a long one until it can have been read. What lies below it can be tapped.
#pragma once

#include "ui/framework/BaseMonoBehaviour.h"

float GetReadingTime(std::string_view text);  // seconds that it takes to notice it and to read it

class Image_Waring : public BaseMonoBehaviour {
public:
    std::optional<YinXiao> OpeningSound() const override { return {}; }
    void LoadWaringMessage(const std::string& text, int colorType = kRefused, float autoCloseSeconds = 1.5f);
    void CloseForm() { Close(); }

private:
    Child<Label> text_show{this, "Canvas/comText"};
};
