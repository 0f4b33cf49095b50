#include "ui/panels/fire/Panel_FireLog.h"

const Register<Panel_FireLog> registered;

void Panel_FireLog::LoadFireLog(const FireRiZhi& log) {
    std::string text;
    for (auto line = log.Lines().rbegin(); line != log.Lines().rend(); ++line) text += *line + "\n";
    text_show->setCurrTextShow(text.empty() ? "还没有战斗记录" : text);
}
