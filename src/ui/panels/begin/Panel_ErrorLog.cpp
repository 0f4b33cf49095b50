#include "ui/panels/begin/Panel_ErrorLog.h"

#include "core/AudioManager.h"
#include "core/CunDangManager.h"
#include "core/ErrorLog.h"
#include "core/Tints.h"
#include "engine/Utf8.h"
#include "ui/panels/begin/Panel_SiWangLog.h"

namespace {
const Register<Panel_ErrorLog> registered;
constexpr size_t kLongest = 8000;  // characters of an entry that are shown
}  // namespace

void Panel_ErrorLog::LoadErrorLog(const std::string& cunDangName) {
    currCunDang = cunDangName.empty() ? CunDangManager::currCunDangName : cunDangName;
    logList = ErrorLog::Read(currCunDang);
    currIndex = 0;
    MyOnClick(*btn_clear, [this] { Clear(); });
    MyOnClick(*btn_lastone, [this] { Turn(-1, "已经是第一条了"); });
    MyOnClick(*btn_nextone, [this] { Turn(1, "已经是最后一条了"); });
    MyOnClick(*btn_siwanglog, [this] { Open<Panel_SiWangLog>().LoadSiWangLog(); });
    LoadErrLogMessage();
}

void Panel_ErrorLog::LoadErrLogMessage() {
    if (logList.empty()) {
        text_showMsg->setCurrTextShow(Grey("暂无错误日志"));
        return text_showCount->SetText(Grey("暂无错误日志"));
    }
    std::u32string entry = Letters(logList[size_t(currIndex)]);
    if (entry.size() > kLongest) entry.resize(kLongest);
    text_showMsg->setCurrTextShow(Tinted("#743A3A", Utf8(entry)));
    text_showCount->SetText(Str("共有 ", Blue(logList.size()), " 条错误日志\n当前第 ", Blue(currIndex + 1), " 条"));
}

void Panel_ErrorLog::Turn(int step, const char* refusal) {
    if (currIndex + step < 0 || currIndex + step >= int(logList.size())) return OpenWaringForm(refusal);
    AudioManager::PlayYinXiao(YinXiao::点击);
    currIndex += step;
    LoadErrLogMessage();
}

void Panel_ErrorLog::Clear() {
    Ask(Str("确定要", Red("清空当前日志"), "吗？"), [this] {
        ErrorLog::Clear(currCunDang);
        AudioManager::PlayYinXiao(YinXiao::打造);
        AudioManager::PlayYinXiao(YinXiao::翻书轻);
        LoadErrorLog(currCunDang);
    });
}
