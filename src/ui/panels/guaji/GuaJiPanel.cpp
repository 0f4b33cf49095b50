#include "ui/panels/guaji/GuaJiPanel.h"

#include <ctime>

#include "core/MyTool.h"
#include "core/Tints.h"
#include "engine/System.h"
#include "game/player/YouJianModelManager.h"
#include "ui/framework/Reading.h"

void GuaJiPanel::Begin() {
    SetOn(true);
    LoadKaiQiShow();
}

void GuaJiPanel::Stop(const std::string& why) {
    const bool wasOn = IsOn();
    SetOn(false);
    CancelDelays();
    if (wasOn && !why.empty()) Tell(why);
    LoadKaiQiShow();
}

void GuaJiPanel::ShowKaiQi(Button& button, const std::string& on, const std::string& off) {
    button.GetObject().Get<Label>("Text").SetText(IsOn() ? on : MyTool::RemoveStripHtml(off));  // on gold all is brown
    button.GetObject().Get<Image>().SetPicture(IsOn() ? "look/button" : "look/button_main");
}

void GuaJiPanel::Next(float seconds, std::function<void()> step) {
    constexpr float kLook = 0.5f;  // seconds, while the player reads
    Delay(seconds, [this, step = std::move(step)] {
        if (!IsOn()) return;
        if (IsCovered(*this)) return Next(kLook, step);
        if (YouJianModelManager::IsYiChuFull()) Stop("包裹满了，邮箱里的溢出邮件也满了，先去清一清");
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
    lines.insert(lines.begin(), Str(Moss(std::string_view(clock)), "：", Olive(text)));
    if (lines.size() > maxXiaoXi) lines.pop_back();
    LoadXiaoXi();
}

void GuaJiPanel_xiaoxi::LoadXiaoXi() {
    const auto& lines = GetXiaoXiList();
    GetXiaoXiText().setCurrTextShow(MyTool::JoinStr(lines, "\n"));
    GetXiaoXiText().GetObject().Get<Label>("comText_none").SetText(lines.empty() ? "开始以后，做了什么都会记下来" : "");
}
