// A disc that counts seconds down: its ring empties. While it stands, a lock lies there instead.
#pragma once

#include "ui/framework/BaseMonoBehaviour.h"

class comDaoJiShi : public BaseMonoBehaviour {
public:
    void OnFrame(float seconds) override;
    void Show(int seconds, int total, bool isRunning);  // as somebody else counts

    // --- Between the battles of a run ---
    void CountDown(const Ref<TanSuo>& run_, bool isOn, std::function<void()> then_);
    void Switch();  // the player has tapped on it: it stands for the rest of the run, or goes on
    void Stop();    // for this time: it goes on from the beginning
    void Hold(bool holds) { isHeld = holds; }  // while the player is asked something

private:
    void ShowLeft() { Show(secondsLeft, secondsInAll, isRunning); }

    Child<Object> left{this, "left/ring"};
    Child<Object> right{this, "right/ring"};
    Child<Label> text_seconds{this, "comText"};
    Child<Object> tran_lock{this, "Image_lock"};

    bool isRunning = false, isHeld = false;
    Ref<TanSuo> run;
    std::function<void()> then;  // none: somebody else counts
    int secondsLeft = 0, secondsInAll = 0;
    float passed = 0;  // of the present second
};
