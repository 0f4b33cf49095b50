// What plays by itself, one step after the other, until the player stops it or it can't go on. Its state survives
// battles, after which Panel_Main::TryDoGuaJi opens the panel again, but for gathering.
#pragma once

#include "ui/framework/widgets/comScrollText.h"

class GuaJiPanel : public BaseMonoBehaviour {
public:
    void OnCreate() override;

protected:
    virtual bool IsOn() = 0;
    virtual void SetOn(bool on) = 0;
    virtual void LoadKaiQiShow() = 0;  // after it was switched on or off, and at each second
    void ShowKaiQi(Button& button, const std::string& on, const std::string& off, bool canBegin = true);
    virtual void Tell(const std::string& text) { OpenWaringForm(text); }  // what happened, and why it stopped

    virtual bool IsXiPing() { return false; }  // it wants the screen dark, soon after it began

    bool Begin();  // false: nothing can play by itself now, and why was told
    // Told if it was on. What is due still comes: a step finds it off, but the screen turns dark.
    void Stop(const std::string& why = "");
    virtual void Leave() = 0;  // its cross was tapped
    void Next(float seconds, std::function<void()> step);
    void CountDown(std::function<void()> then);  // from currDaoJiShi on

    int currDaoJiShi = 0;  // seconds

private:
    Child<Button> btn_close{this, kClose};
};

// One that keeps a log, the newest line first.
class GuaJiPanel_xiaoxi : public GuaJiPanel {
public:
    virtual void AddOneXiaoXi(const std::string& text);

protected:
    virtual int& IsKaiQi() = 0;
    virtual List<Text>& GetXiaoXiList() = 0;
    virtual comScrollText& GetXiaoXiText() = 0;

    bool IsOn() override { return IsKaiQi() == 1; }
    void SetOn(bool on) override { IsKaiQi() = on; }
    void Tell(const std::string& text) override { AddOneXiaoXi(text); }
    void LoadXiaoXi();

    size_t maxXiaoXi = 15;                     // lines
    std::string_view colorXiaoXi = "#5B4B00";  // of what they say
};
