// Who died where, the latest first.
#pragma once

#include "ui/framework/widgets/comScrollText.h"
#include "ui/framework/widgets/com_FenYe_prefab.h"

class Panel_SiWangLog : public BaseMonoBehaviour {
public:
    void LoadSiWangLog();

private:
    Child<comScrollText> text_showMsg{this, "comScrollText_withborder/comScrollText"};
    Child<Label> text_none{this, "comScrollText_withborder/comScrollText/comText_none"};
    Child<com_FenYe_prefab> class_fenye{this, "com_FenYe_prefab"};
};
