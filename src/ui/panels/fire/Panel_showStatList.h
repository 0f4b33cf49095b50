// The states on a unit, each with what it does.
#pragma once

#include "battle/Fire.h"
#include "ui/framework/widgets/comScrollText.h"

class Panel_showStatList : public BaseMonoBehaviour {
public:
    void LoadShowStateList(const Unit& unit);
    static bool HasAny(const Unit& unit) { return !unit.states.empty() || !unit.list_chixukouxue.empty(); }

private:
    Child<comScrollText> text_showContent{this, "comScrollText"};
};
