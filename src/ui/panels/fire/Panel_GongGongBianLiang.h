// What counts for a whole side: the sums of its units' side-wide passives.
#pragma once

#include "battle/Fire.h"
#include "ui/framework/widgets/comScrollText.h"

class Panel_GongGongBianLiang : public BaseMonoBehaviour {
public:
    void LoadGongGongBianLiang(const Fire& fire);

private:
    Child<comScrollText> text_showMsg{this, "comScrollText"};
};
