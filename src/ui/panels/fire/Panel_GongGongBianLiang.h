// What counts for a whole side: the sums of its units' side-wide passives.
#pragma once

#include "ui/framework/widgets/comScrollText.h"
#include "ui/panels/fire/FirePanel.h"

class Panel_GongGongBianLiang : public FirePanel {
public:
    void LoadGongGongBianLiang(Fire& fire);
    static bool HasAny(const Fire& fire);

private:
    Child<comScrollText> text_showMsg{this, "comScrollText"};
};
