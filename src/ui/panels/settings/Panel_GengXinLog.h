// What each version of the game brought, the newest first.
#pragma once

#include "ui/framework/widgets/Pages.h"
#include "ui/framework/widgets/comScrollText.h"

class Panel_GengXinLog : public BaseMonoBehaviour {
public:
    void LoadGengXinLog();

private:
    void LoadGengXinLogMsg();

    Text currLog;  // the version that is read: it stays for the next opening

    Pages<Text> pages{this};
    Child<comScrollText> text_msg{this, "comScrollText_withborder/comScrollText"};
};
