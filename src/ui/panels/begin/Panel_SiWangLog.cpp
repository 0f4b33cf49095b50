#include "ui/panels/begin/Panel_SiWangLog.h"

#include "core/CunDang.h"
#include "core/Numbers.h"

const Register<Panel_SiWangLog> registered;

void Panel_SiWangLog::LoadSiWangLog() {
    const auto& log = currCunDang.list_log_siwang;
    const List<Text> latestFirst = std::vector<Text>(log.rbegin(), log.rend());
    class_fenye->LoadFenYeMessage<Text>(
        latestFirst,
        [this](const List<Text>& page) {
            std::string text;
            for (const Text& line : page) text += Str(text.empty() ? "" : "\n", line);
            text_showMsg->setCurrTextShow(text);
            text_none->SetText(text.empty() ? "没有人倒下的记录" : "");
        },
        true);
}
