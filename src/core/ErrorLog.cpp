#include "core/ErrorLog.h"

#include <chrono>
#include <filesystem>
#include <map>
#include <utility>

#include "core/CunDangManager.h"
#include "core/Journal.h"
#include "core/MyTool.h"
#include "engine/Log.h"

namespace {
constexpr const char* kKey = "currLogList";
constexpr size_t kKept = 20;

// What the disk refused, by slot.
std::map<std::string, List<Text>>& Unwritten() {
    static std::map<std::string, List<Text>> unwritten;
    return unwritten;
}

// One file's entries. The errors before a slot is chosen lie beside the slots' folders, under no name.
List<Text> ReadFrom(const std::string& cunDangName) {
    if (const auto found = Unwritten().find(cunDangName); found != Unwritten().end()) return found->second;
    try {
        return MyTool::GetObjFromSaveData2<List<Text>>(cunDangName, kKey);
    } catch (const std::exception&) {
        return {};  // a damaged log starts afresh
    }
}

void Write(const std::string& cunDangName, const List<Text>& entries) {
    Unwritten()[cunDangName] = entries;
    Journal::Commit({{MyTool::GetSavePath(cunDangName, "", kKey), MyTool::ToFileBody(MyTool::ToJSON(entries))}});
    Unwritten().erase(cunDangName);
}

void Keep(const Log::Line& line) {
    if (line.level != Log::Level::Error) return;
    // A slot whose folder is gone would be made anew as a fragment.
    const bool hasFolder = std::filesystem::exists(Journal::Folder() / CunDangManager::currCunDangName);
    const std::string slot = hasFolder ? CunDangManager::currCunDangName : "";
    const std::string text = Str("\n", line.message, "\n", line.place);
    // What comes each frame, alone or with others, is told once. What comes back later is told anew.
    using Clock = std::chrono::steady_clock;
    static std::map<std::string, Clock::time_point> last;
    const auto [when, isNew] = last.try_emplace(slot + text, Clock::now());
    if (!isNew && Clock::now() - std::exchange(when->second, Clock::now()) < std::chrono::minutes(1)) return;
    List<Text> entries = ReadFrom(slot);
    std::erase_if(entries, [&](const Text& entry) { return entry.ends_with(text); });
    entries.insert(entries.begin(), Str("发生于：", MyTool::GetCurrentTime(), text));
    if (entries.size() > kKept) entries.resize(kKept);
    Write(slot, entries);
}
}  // namespace

void ErrorLog::Start() { Log::Listen("errors", Keep); }

List<Text> ErrorLog::Read(const std::string& cunDangName) {
    List<Text> entries = ReadFrom(cunDangName);
    for (const Text& entry : ReadFrom("")) entries.push_back(entry);
    return entries;
}

void ErrorLog::Clear(const std::string& cunDangName) {
    for (const std::string& name : {cunDangName, std::string()}) Write(name, List<Text>::Empty());
}
