// The states on a unit, each with what it does.
#pragma once

#include "battle/Fire.h"
#include "ui/framework/widgets/comScrollText.h"

class Panel_showStatList : public Sheet {
public:
    void LoadShowStateList(const Unit& unit);

private:
    Child<comScrollText> text_showContent{this, "comScrollText"};
};
