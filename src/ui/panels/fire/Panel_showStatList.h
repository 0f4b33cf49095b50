// The states on a unit, each with what it does.
#pragma once

#include "ui/framework/widgets/comScrollText.h"
#include "ui/panels/fire/FirePanel.h"

class Panel_showStatList : public FirePanel {
public:
    void LoadShowStateList(const Unit& unit);

private:
    Child<comScrollText> text_showContent{this, "comScrollText"};
};
