// The warning line of the main screen: shows for two seconds.
#pragma once

#include "ui/framework/BaseMonoBehaviour.h"

class Image_showWaring_main : public BaseMonoBehaviour {
public:
    void LoadWaringText(const std::string& text);

private:
    Child<Label> text_show{this, "comText"};
};
