// A long text that scrolls.
#pragma once

#include "ui/framework/BaseMonoBehaviour.h"

class comScrollText : public BaseMonoBehaviour {
public:
    void setCurrTextShow(const std::string& text);  // and goes back to its beginning

private:
    Child<Label> text_show{this, "Viewport/Content"};
};
