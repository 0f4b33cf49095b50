// A disc that counts seconds down: its ring empties. While it stands, a lock lies there instead. Whoever has tapped on
// the screen is reading: it stands until they go on themselves, or tap on it.
#pragma once

#include "engine/Input.h"
#include "ui/framework/BaseMonoBehaviour.h"

class comDaoJiShi : public BaseMonoBehaviour {
public:
    void OnFrame(float seconds) override;
    void Show(int seconds, int total, bool isRunning);  // as somebody else counts

    // --- Between the battles of a run ---
    void CountDown(const Ref<TanSuo>& run_, bool isOn, std::function<void()> then_);
    void Switch();  // the player has tapped on it: it stands for the rest of the run, or goes on
    void Stop();    // for this time: it goes on from the beginning

private:
    void ShowLock();
    void ShowLeft() { Show(secondsLeft, secondsInAll, isRunning); }
    bool IsHeld() const;  // while the player reads

    Child<Object> left{this, "left/ring"};
    Child<Object> right{this, "right/ring"};
    Child<Label> text_seconds{this, "comText"};
    Child<Object> tran_lock{this, "Image_lock"};

    float standsFor = -Input::kDoubleTap;  // seconds: what one opens it with may end on it, that is no reading yet
    bool isRunning = false, isHeld = false;
    Ref<TanSuo> run;
    std::function<void()> then;  // none: somebody else counts
    int secondsLeft = 0, secondsInAll = 0;
    float passed = 0;  // of the present second
};
