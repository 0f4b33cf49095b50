#include "core/ErrorLog.h"

#include "core/CunDangManager.h"
#include "core/Journal.h"
#include "core/MyTool.h"
#include "engine/Log.h"

namespace {
constexpr const char* kKey = "currLogList";
constexpr size_t kKept = 20;

void Write(const std::string& cunDangName, const List<Text>& entries) {
    Journal::Commit({{MyTool::GetSavePath(cunDangName, "", kKey), MyTool::ToFileBody(MyTool::ToJSON(entries))}});
}

void Keep(const Log::Line& line) {
    const std::string& slot = CunDangManager::currCunDangName;
    if (line.level != Log::Level::Error || slot.empty()) return;
    List<Text> entries = ErrorLog::Read(slot);
    entries.insert(entries.begin(), Str("发生于：", MyTool::GetCurrentTime(), "\n", line.message, "\n", line.place));
    if (entries.size() > kKept) entries.resize(kKept);
    Write(slot, entries);
}
}  // namespace

void ErrorLog::Start() { Log::Listen("errors", Keep); }

List<Text> ErrorLog::Read(const std::string& cunDangName) {
    try {
        return MyTool::GetObjFromSaveData2<List<Text>>(cunDangName, kKey);
    } catch (const std::exception&) {
        return {};  // a damaged log starts afresh
    }
}

void ErrorLog::Clear(const std::string& cunDangName) { Write(cunDangName, List<Text>::Empty()); }
