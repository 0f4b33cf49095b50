// Up to five pages, and a row of buttons that turns them.
#pragma once

#include "ui/framework/widgets/comButtonGroup.h"

class comTabPanel : public BaseMonoBehaviour {
public:
    void LoadTabPanel(std::function<void(const std::string&)> callback);

private:
    Child<comButtonGroup> class_btnGroup{this, "comButtonGroup"};
};
