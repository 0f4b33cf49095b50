// The battle log to read back in, the newest line first.
#pragma once

#include "ui/framework/widgets/comScrollText.h"
#include "ui/panels/fire/FireRiZhi.h"

class Panel_FireLog : public BaseMonoBehaviour {
public:
    void LoadFireLog(const FireRiZhi& log);

private:
    Child<comScrollText> text_show{this, "comScrollText"};
};
