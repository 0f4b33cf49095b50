// The battle log to read back in, the newest line first.
#pragma once

#include "ui/framework/widgets/comScrollText.h"
#include "ui/panels/fire/FireRiZhi.h"

// Why nothing is there to be read, on a line of its own: the player may have switched the log off, or idles.
// Empty: neither.
std::string GetJiLuFangShi(const TanSuo& run);

class Panel_FireLog : public BaseMonoBehaviour {
public:
    void LoadFireLog(const FireRiZhi& log, const TanSuo& run);

private:
    Child<comScrollText> text_show{this, "comScrollText"};
};
