// A disc that counts seconds down: its ring empties. While it stands, a lock lies there instead.
#pragma once

#include "ui/framework/BaseMonoBehaviour.h"

class comDaoJiShi : public BaseMonoBehaviour {
public:
    void OnFrame(float seconds) override;
    void Show(int seconds, int total, bool isRunning);  // as somebody else counts

    // --- Between the battles of a run ---
    void CountDown(bool isOn, std::function<void()> then_);
    void Switch();                             // the player has tapped on it: the setting, for later battles, too
    void Stop();                               // for this time
    void Hold(bool holds) { isHeld = holds; }  // while the player is asked something

private:
    void ShowLeft() { Show(secondsLeft, secondsInAll, isRunning); }

    Child<Object> left{this, "left/ring"};
    Child<Object> right{this, "right/ring"};
    Child<Label> text_seconds{this, "comText"};
    Child<Object> tran_lock{this, "Image_lock"};

    bool isRunning = false, isHeld = false;
    std::function<void()> then;  // none: somebody else counts
    int secondsLeft = 0, secondsInAll = 0;
    float passed = 0;  // of the present second
};
