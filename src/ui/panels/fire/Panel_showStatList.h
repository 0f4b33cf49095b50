// The states on a unit, each with what it does.
#pragma once

#include "ui/framework/widgets/comScrollText.h"
#include "ui/panels/fire/FirePanel.h"

class Panel_showStatList : public FirePanel {
public:
    void LoadShowStateList(const Unit& unit);
    static bool HasAny(const Unit& unit) { return !unit.states.empty() || !unit.list_chixukouxue.empty(); }

private:
    Child<comScrollText> text_showContent{this, "comScrollText"};
};
