// What counts for a whole side: the sums of its units' side-wide passives.
#pragma once

#include "battle/Fire.h"
#include "ui/framework/widgets/comScrollText.h"

class Panel_GongGongBianLiang : public BaseMonoBehaviour {
public:
    void LoadGongGongBianLiang(const Fire& fire);

private:
    Child<comScrollText> text_showMsg{this, "comScrollText"};
    Child<Button> btn_close{this, kClose};
    Child<Button> btn_close_zhezhao{this, "Canvas/Image_zhezhao"};
};
