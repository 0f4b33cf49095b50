#include "ui/panels/guaji/GuaJiPanel.h"

#include <ctime>

#include "core/MyTool.h"
#include "core/Tints.h"
#include "engine/System.h"
#include "game/player/GuaJi.h"
#include "ui/panels/guaji/Panel_XiPing.h"

void GuaJiPanel::OnCreate() {
    MyOnClick(*btn_close, [this] {
        Leave();
        Close();
    });
}

bool GuaJiPanel::Begin() {
    CancelDelays();  // what the time before has left
    SetOn(true);
    if (const std::string refusal = GuaJi::GetRefusal(); !refusal.empty()) {
        Stop(refusal);
        return false;
    }
    LoadKaiQiShow();
    Delay(2, [this] {
        if (IsXiPing()) Open<Panel_XiPing>().LoadXiPing();
    });
    return true;
}

void GuaJiPanel::Stop(const std::string& why) {
    const bool wasOn = IsOn();
    SetOn(false);
    if (wasOn && !why.empty()) Tell(why);
    LoadKaiQiShow();
}

void GuaJiPanel::ShowKaiQi(Button& button, const std::string& on, const std::string& off, bool canBegin) {
    button.GetObject().Get<Label>("Text").SetText(IsOn() ? on : MyTool::RemoveStripHtml(off));  // on gold all is brown
    button.GetObject().Get<Image>().SetPicture(IsOn()     ? "look/button"
                                               : canBegin ? "look/button_main"
                                                          : "look/button_off");
}

void GuaJiPanel::Next(float seconds, std::function<void()> step) {
    Delay(seconds, [this, step = std::move(step)] {
        if (!IsOn()) return;
        if (const std::string refusal = GuaJi::GetRefusal(); !refusal.empty()) Stop(refusal);
        else step();
    });
}

void GuaJiPanel::CountDown(std::function<void()> then) {
    Next(1, [this, then = std::move(then)] {
        --currDaoJiShi;
        LoadKaiQiShow();
        if (currDaoJiShi > 0) CountDown(then);
        else then();
    });
}

void GuaJiPanel_xiaoxi::AddOneXiaoXi(const std::string& text) {
    const std::tm now = System::LocalTime();
    char clock[9];
    std::strftime(clock, sizeof clock, "%H:%M:%S", &now);
    List<Text>& lines = GetXiaoXiList();
    lines.insert(lines.begin(), Str(Moss(std::string_view(clock)), "：", Tinted(colorXiaoXi, text)));
    if (lines.size() > maxXiaoXi) lines.pop_back();
    LoadXiaoXi();
}

void GuaJiPanel_xiaoxi::LoadXiaoXi() {
    const auto& lines = GetXiaoXiList();
    GetXiaoXiText().setCurrTextShow(MyTool::JoinStr(lines, "\n"));
    GetXiaoXiText().GetObject().Get<Label>("comText_none").SetText(lines.empty() ? "开始以后，消息写在这里" : "");
}
