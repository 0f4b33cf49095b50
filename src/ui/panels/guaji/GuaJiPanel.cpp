#include "ui/panels/guaji/GuaJiPanel.h"

#include <ctime>

#include "core/MyTool.h"
#include "core/Tints.h"
#include "engine/System.h"

void GuaJiPanel::AddOneXiaoXi(const std::string& text) {
    constexpr size_t kLines = 15;
    const std::tm now = System::LocalTime();
    char clock[9];
    std::strftime(clock, sizeof clock, "%H:%M:%S", &now);
    List<Text>& lines = GetXiaoXiList();
    lines.insert(lines.begin(), Str(Moss(std::string_view(clock)), "：", Olive(text)));
    if (lines.size() > kLines) lines.pop_back();
    LoadXiaoXi();
}

void GuaJiPanel::LoadXiaoXi() { GetXiaoXiText().setCurrTextShow(MyTool::JoinStr(GetXiaoXiList(), "\n")); }

void GuaJiPanel::Begin(const std::string& text) {
    IsKaiQi() = 1;
    if (!text.empty()) AddOneXiaoXi(text);
    LoadKaiQiShow();
}

void GuaJiPanel::Stop(const std::string& why) {
    if (!IsOn()) return;
    IsKaiQi() = 0;
    CancelDelays();
    if (!why.empty()) AddOneXiaoXi(why);
    LoadKaiQiShow();
}

void GuaJiPanel::Next(float seconds, std::function<void()> step) {
    Delay(seconds, [this, step = std::move(step)] {
        if (IsOn()) step();
    });
}
