// A disc that counts seconds down: its ring empties. While it stands, a lock lies there instead.
#pragma once

#include "ui/framework/BaseMonoBehaviour.h"

class comDaoJiShi : public BaseMonoBehaviour {
public:
    void Show(int seconds, int total, bool isRunning);
    void TellSwitched(bool isRunning);  // what the player's tap on it did
    bool IsHeld() const;  // while the player reads something that lies over the screen

private:
    Child<Object> left{this, "left/ring"};
    Child<Object> right{this, "right/ring"};
    Child<Label> text_seconds{this, "comText"};
    Child<Object> tran_lock{this, "Image_lock"};
};
