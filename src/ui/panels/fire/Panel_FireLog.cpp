#include "ui/panels/fire/Panel_FireLog.h"

#include "battle/run/KaiZhan.h"

const Register<Panel_FireLog> registered;

std::string GetJiLuFangShi(const TanSuo& run) {
    const Text* kept = run.TDicList_Msg.Find("战斗日志记录方式");
    if (!kept || *kept == "全部记录") return "";
    return Str(*kept == KaiZhan::kGuaJiBuJi ? "\n" : "\n设置里的战斗日志记录方式：", *kept);
}

void Panel_FireLog::LoadFireLog(const FireRiZhi& log, const TanSuo& run) {
    std::string text;
    for (auto line = log.Lines().rbegin(); line != log.Lines().rend(); ++line) text += *line + "\n";
    text_show->setCurrTextShow(text.empty() ? "还没有战斗记录" + GetJiLuFangShi(run) : text);
}
