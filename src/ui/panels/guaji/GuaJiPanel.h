// What plays by itself, one step after the other, until the player stops it or it can't go on. Whatever is due is
// called off then, so nothing is paid afterwards.
#pragma once

#include "ui/framework/widgets/comScrollText.h"

class GuaJiPanel : public BaseMonoBehaviour {
public:
    void AddOneXiaoXi(const std::string& text);  // a line of the log, the newest first

protected:
    // Its state belongs to the slot, so it survives battles and ends when another slot is loaded.
    virtual int& IsKaiQi() = 0;
    virtual List<Text>& GetXiaoXiList() = 0;
    virtual comScrollText& GetXiaoXiText() = 0;
    virtual void LoadKaiQiShow() = 0;  // after it was switched on or off

    bool IsOn() { return IsKaiQi() == 1; }
    void Begin(const std::string& text = "");
    void Stop(const std::string& why = "");  // if it is on
    void Next(float seconds, std::function<void()> step);
    void LoadXiaoXi();
};
