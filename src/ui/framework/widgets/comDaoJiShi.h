// A disc that counts seconds down: its ring empties. While it stands, a lock lies there instead. Whoever has tapped on
// the screen is reading: it stands until they go on themselves, or tap on it.
#pragma once

#include "ui/framework/BaseMonoBehaviour.h"

class comDaoJiShi : public BaseMonoBehaviour {
public:
    void OnFrame(float seconds) override;
    void Show(int seconds, int total, bool isRunning);
    void TellSwitched(bool isRunning);  // what the player's tap on it did
    bool IsHeld() const;                // while the player reads
    bool GoOn();                        // after a tap on it. False: nothing held it

private:
    void ShowLock();

    Child<Object> left{this, "left/ring"};
    Child<Object> right{this, "right/ring"};
    Child<Label> text_seconds{this, "comText"};
    Child<Object> tran_lock{this, "Image_lock"};

    float standsFor = 0;  // seconds
    bool isRunning = false, isHeld = false;
};
