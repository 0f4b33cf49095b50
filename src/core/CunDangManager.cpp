#include "core/CunDangManager.h"

#include <algorithm>
#include <map>
#include <set>

#include "core/Journal.h"
#include "core/MyTool.h"
#include "engine/Log.h"

CunDang currCunDang;

namespace {

constexpr const char* kIndex = "list_datasave";

struct Key {
    std::string cunDangName, direcotryName, fileName;
    auto operator<=>(const Key&) const = default;
};
std::map<Key, std::function<std::string()>>& Marked() {
    static std::map<Key, std::function<std::string()>> marked;
    return marked;
}
std::set<std::string, std::less<>>& Lost() {
    static std::set<std::string, std::less<>> lost;
    return lost;
}

using Index = List<Ref<DataSave>>;

bool IsInUse(const std::string& cunDangName) {
    return !cunDangName.empty() && cunDangName == CunDangManager::currCunDangName;
}

Index ReadIndex(const std::string& cunDangName) { return MyTool::GetObjFromSaveData2<Index>(cunDangName, kIndex); }

// A copy: the index in use changes only when the disk has taken the new one.
Index CopyOf(const Index& index) {
    Index copy = Index::Empty();
    for (const auto& entry : index) copy.push_back(MyTool::CloneObj(entry));
    return copy;
}

// Whether anything was marked since the disk last refused.
bool hasNews = false;

Ref<DataSave> EntryOf(const Index& index, std::string_view fileName) {
    const auto found = std::ranges::find_if(index, [&](const auto& entry) { return entry->FileName == fileName; });
    return found == index.end() ? nullptr : *found;
}

}  // namespace

// --- Reading ---

void CunDangManager::Open(const std::string& cunDangName) {
    Commit();
    // What the disk refused is kept as it is: `currCunDang` becomes another slot's.
    for (auto& [key, json] : Marked()) json = [text = json()] { return text; };
    currCunDangName = cunDangName;
    const auto hints = currCunDang.dic_xinshouzhiyincount;  // of the whole run, whatever slot is played
    currCunDang = CunDang();
    currCunDang.dic_xinshouzhiyincount = hints;
    Lost().clear();
    currCunDang.list_datasave = ReadIndex(cunDangName);
}

CunDangManager::Found CunDangManager::Find(const std::string& cunDangName, std::string_view fileName,
                                           std::string_view direcotryName) {
    const auto marked = Marked().find(Key{cunDangName, std::string(direcotryName), std::string(fileName)});
    if (marked != Marked().end()) return {marked->second()};

    const std::string path = MyTool::GetSavePath(cunDangName, direcotryName, fileName);
    const std::string body = MyTool::ReadFileJson(path);
    if (body.empty()) return {};
    const auto wrapper = MyTool::FromJSON<Ref<DataSave::DataSaveObjModel>>(body);
    const auto entry = EntryOf(IsInUse(cunDangName) ? currCunDang.list_datasave : ReadIndex(cunDangName), fileName);
    if (!wrapper || !entry || entry->SaveTime != wrapper->SaveTime) return {"", true};
    return {wrapper->JsonStr};
}

void CunDangManager::SetAside(const std::string& cunDangName, std::string_view fileName,
                              std::string_view direcotryName) {
    Lost().insert(std::string(fileName));
    const std::string path = MyTool::GetSavePath(cunDangName, direcotryName, fileName);
    const std::string kept = Str(path, ".", MyTool::GetTimeStamp());
    Log::Error(Str("存档“", fileName, "”无法读取，已另存为 ", kept));
    if (auto content = Journal::Read(path)) Journal::Commit({{kept, std::move(content)}, {path, std::nullopt}});
}

List<Ref<DataSave>> CunDangManager::PeekIndex(const std::string& cunDangName) { return ReadIndex(cunDangName); }

bool CunDangManager::IsLost(std::string_view fileName) { return Lost().contains(fileName); }

// --- Writing ---

void CunDangManager::Mark(const std::string& cunDangName, std::string_view fileName, std::string_view direcotryName,
                          std::function<std::string()> json) {
    Marked()[{cunDangName, std::string(direcotryName), std::string(fileName)}] = std::move(json);
    hasNews = true;
}

void CunDangManager::Forget(const std::string& cunDangName) {
    std::erase_if(Marked(), [&](const auto& each) { return each.first.cunDangName == cunDangName; });
}

void CunDangManager::Commit() {
    if (!std::exchange(hasNews, false)) return;
    const std::string now = MyTool::GetTimeStamp();
    std::vector<Journal::Change> changes;
    std::map<std::string, Index> indexes;
    for (const auto& [key, json] : Marked()) {
        auto [place, isNew] = indexes.try_emplace(key.cunDangName);
        Index& index = place->second;
        if (isNew) index = IsInUse(key.cunDangName) ? CopyOf(currCunDang.list_datasave) : ReadIndex(key.cunDangName);
        Ref<DataSave> entry = EntryOf(index, key.fileName);
        if (!entry) index.push_back(entry = New<DataSave>({.FileName = key.fileName}));
        entry->SaveTime = now;

        std::string path = MyTool::GetSavePath(key.cunDangName, key.direcotryName, key.fileName);
        const std::string text = json();
        if (text.empty()) {
            changes.push_back({std::move(path), std::nullopt});
            continue;
        }
        const auto wrapper = New<DataSave::DataSaveObjModel>({key.fileName, now, text});
        changes.push_back({std::move(path), MyTool::ToFileBody(MyTool::ToJSON(wrapper))});
    }
    for (const auto& [cunDangName, index] : indexes)
        changes.push_back({MyTool::GetSavePath(cunDangName, "", kIndex), MyTool::ToFileBody(MyTool::ToJSON(index))});

    try {
        Journal::Commit(changes);
    } catch (const std::exception& error) {
        // What is marked stays so, and goes with the next change.
        Log::Warning(Str("存档没有保存：", error.what()));
        if (onRefused) onRefused(Str("存档没有保存：", error.what()));
        return;
    }
    for (auto& [cunDangName, index] : indexes)
        if (IsInUse(cunDangName)) currCunDang.list_datasave = index;
    Marked().clear();
}

// --- The game's own copies ---

void CunDangManager::AddBeiFenTime(int addVal) {
    static int beifenleijiTime = 0, beifenleijiTime2 = 0;
    beifenleijiTime += addVal;
    beifenleijiTime2 += addVal;
    if (beifenleijiTime > 599) {
        beifenleijiTime = 0;
        MyTool::CunDangBeiFen_auto();
    }
    if (beifenleijiTime2 > 5999) {
        beifenleijiTime2 = 0;
        MyTool::CunDangBeiFen_auto2();
    }
}
