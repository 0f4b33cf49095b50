#include "core/CunDangManager.h"

#include <filesystem>
#include <map>
#include <optional>
#include <set>

#include "core/Journal.h"
#include "core/MyTool.h"
#include "engine/Log.h"
#include "model/DataSave.h"
#include "model/Goods.h"
#include "model/User.h"

CunDang currCunDang;

namespace {

constexpr const char* kIndex = "list_datasave";

// Folders within the slot's: the targets of each region, and the people for hire there.
constexpr const char *kArea = "area", *kGuYongBing = "guyongbing";

// In the index: a list that was there and could not be read.
constexpr std::string_view kLost = "lost:";

using Index = List<Ref<DataSave>>;

bool IsInUse(const std::string& cunDangName) {
    return !cunDangName.empty() && cunDangName == CunDangManager::currCunDangName;
}

// What a file's text tells; null when it is damaged.
template <class T>
T Deciphered(const std::string& content) try {
    return MyTool::FromJSON<T>(MyTool::FromFileBody(content));
} catch (const std::exception&) { return {}; }

// Whether a folder holds lists. An error log alone makes no slot.
bool HasLists(const std::string& cunDangName) { return !CunDangManager::IndexOfFiles(cunDangName).empty(); }

Ref<DataSave> EntryOf(const Index& index, std::string_view fileName) {
    return index.Find(&DataSave::FileName, fileName);
}

// The index as it stands on the disk; null when there is none, or a damaged one.
Index IndexOnDisk(const std::string& cunDangName) {
    return Deciphered<Index>(Journal::Read(MyTool::GetSavePath(cunDangName, "", kIndex)).value_or(""));
}

bool IsAsSaved(const Ref<DataSave>& entry, const Index& files) {
    const auto file = EntryOf(files, entry->FileName);
    return file && file->SaveTime == entry->SaveTime;
}

// Whether somebody has put another folder's index here: it fits no file of this one. The player's own is asked first,
// as that is quick.
bool IsForeign(const std::string& cunDangName, const Index& index) {
    constexpr const char* kPlayer = "currUserObj";
    const auto player = EntryOf(index, kPlayer);
    const auto file =
        Deciphered<Ref<DataSaveObjModel>>(Journal::Read(MyTool::GetSavePath(cunDangName, "", kPlayer)).value_or(""));
    if (player && file && file->SaveTime == player->SaveTime) return false;
    const Index files = CunDangManager::IndexOfFiles(cunDangName);
    return !files.empty() && std::ranges::none_of(index, [&](const auto& entry) { return IsAsSaved(entry, files); });
}

// What is damaged is kept under this name. Some disks take no colons.
std::string AsidePath(const std::string& path) {
    return Str(path, ".", MyTool::Replace(MyTool::GetTimeStamp(), ":", "-"));
}

// Null for a slot where nothing was ever saved. One that is damaged or foreign is made anew from the files. A slot
// without one raises an error and stays as it is: nobody knows what else is gone. The index that all slots share is set
// aside when it is damaged: its files vouch for themselves.
Index ReadIndex(const std::string& cunDangName) {
    const Index index = IndexOnDisk(cunDangName);
    if (!index.IsNull() && (cunDangName.empty() || !IsForeign(cunDangName, index))) return index;
    const std::string path = MyTool::GetSavePath(cunDangName, "", kIndex);
    const auto content = Journal::Read(path);
    if (!cunDangName.empty()) {
        if (content) return CunDangManager::IndexOfFiles(cunDangName);
        if (HasLists(cunDangName)) throw std::runtime_error("存档的目录丢失了");
    } else if (content) {
        Log::Error("所有存档共用的目录已损坏，已另存");
        Journal::Commit({{AsidePath(path), content}, {path, std::nullopt}});
    }
    return index;
}

// Lists that are lost have no files.
Index WithoutLost(Index index) {
    std::erase_if(index, [](const auto& entry) { return entry->FileName.starts_with(kLost); });
    return index;
}

// What lies where the slot in use belongs.
enum class OnDisk {
    Ours,
    Nothing,      // the folder was moved away: it would be made anew as a fragment
    AnotherCopy,  // what is written beside its files would tear both
    Remains,      // files that fit no index: memory alone has the slot whole
};
OnDisk LookAtDisk() {
    const std::string& name = CunDangManager::currCunDangName;
    const Index& ours = currCunDang.list_datasave;
    if (ours.IsNull()) return OnDisk::Ours;  // nothing was saved yet
    const Index there = IndexOnDisk(name);
    if (MyTool::ToJSON(there) == MyTool::ToJSON(ours)) return OnDisk::Ours;
    if (there.IsNull()) return HasLists(name) ? OnDisk::Remains : OnDisk::Nothing;
    if (IsForeign(name, there)) return OnDisk::Remains;
    // One that differs only in what is lost is ours, from before that was given up.
    const Index files = WithoutLost(there);
    const bool isAnother = MyTool::ToJSON(files) != MyTool::ToJSON(WithoutLost(ours));
    return isAnother && CunDangManager::IsWhole(name, files) ? OnDisk::AnotherCopy : OnDisk::Remains;
}

// A copy: the index in use changes only when the disk has taken the new one.
Index CopyOf(const Index& index) {
    Index copy = Index::Empty();
    for (const auto& entry : index) copy.push_back(MyTool::CloneObj(entry));
    return copy;
}

void Enter(Index& index, const std::string& fileName, const std::string& now) {
    Ref<DataSave> entry = EntryOf(index, fileName);
    if (!entry) index.push_back(entry = New<DataSave>({.FileName = fileName}));
    entry->SaveTime = now;
}

void Remove(Index& index, std::string_view fileName) { index.Erase(&DataSave::FileName, fileName); }

// All but what lasts until the program ends, whichever slot is in use.
void Empty() {
    CunDang empty;
    const auto keep = [&](auto member) { empty.*member = std::move(currCunDang.*member); };
    keep(&CunDang::currGuaJiXiPng_save);
    keep(&CunDang::currShenYuanGuaJiModel);
    keep(&CunDang::currAutoWaBaoModel);
    keep(&CunDang::dic_xinshouzhiyincount);
    keep(&CunDang::list_work_hasTiXing);
    currCunDang = std::move(empty);
}

}  // namespace

struct CunDangManager::State {
    std::map<Place, std::function<std::string()>> marked;  // since the last handler ended
    std::map<Place, std::string> unwritten;                // what the disk has not taken yet
    std::set<Place> damaged;                               // files that the next commit sets aside
    // Since the slot was opened; what stood there, until all of it has been read.
    std::map<Place, std::optional<std::string>> read;
    bool isReading = false;
    bool hasNews = false;         // whether there is anything to write since the last commit
    bool isIndexDue = false;      // whether the next one writes the index, too, should another lie there
    OnDisk there = OnDisk::Ours;  // as the last commit found it
    std::string refusal;

    // A later handler that fails takes back its own changes alone.
    void PutIntoWords() {
        std::map<Place, std::string> texts;
        for (const auto& [place, json] : marked) texts[place] = json();
        marked.clear();
        for (auto& [place, text] : texts) unwritten[place] = std::move(text);
    }
    // What all share goes with the slot in use, which counts on it.
    static const std::string& SlotOf(const Place& place) {
        return place.cunDangName.empty() ? currCunDangName : place.cunDangName;
    }

    void SetAsideMissing();
    void SaveDamaged();
    std::string Write(const std::set<std::string>& slots);
};
CunDangManager::State& CunDangManager::Now() {
    static State state;
    return state;
}

std::vector<CunDangManager::Kept>& CunDangManager::AllKept() {
    static std::vector<Kept> all;
    return all;
}
bool CunDangManager::Keep(Kept kept) {
    AllKept().push_back(kept);
    return true;
}

std::string CunDangManager::FindUnsaved() {
    if (currCunDangName.empty() || !currCunDang.currUserObj) return "";
    for (const Kept& kept : AllKept()) {
        const std::string saved = Find(kept.place()).json, now = kept.json();
        if (saved != now) return Str(kept.place().fileName, " is ", now, "\nbut was saved as ", saved);
    }
    return "";
}

void CunDangManager::MarkUnsaved() {
    if (currCunDangName.empty()) return;
    if (Now().isReading) Now().SetAsideMissing();
    for (const Kept& kept : AllKept()) {
        if (!currCunDang.currUserObj) break;
        const Place place = kept.place();
        const auto read = Now().read.find(place);
        if (read == Now().read.end()) {  // it would be saved empty
            if (Now().isReading) throw std::logic_error(Str("no row of kReaders reads ", place.fileName));
            continue;
        }
        const bool isOnDisk = !Now().marked.contains(place) && !Now().unwritten.contains(place);
        if ((read->second && isOnDisk ? *read->second : Find(place).json) != kept.json()) Mark(place, kept.json);
    }
    Now().isReading = false;
    for (auto& [place, json] : Now().read) json.reset();
}

// An index that was made anew doesn't know what is gone: what every slot has, and what a copy of this one still has.
void CunDangManager::State::SetAsideMissing() {
    const bool isMadeAnew = MyTool::ToJSON(IndexOnDisk(currCunDangName)) != MyTool::ToJSON(currCunDang.list_datasave);
    if (!isMadeAnew || !currCunDang.currUserObj) return;
    Index copies;
    for (const char* kind : {MyTool::kManual, MyTool::kAuto, MyTool::kAuto2})
        for (const auto& entry : IndexOfFiles(currCunDangName + kind)) copies.push_back(entry);
    for (const Kept& kept : AllKept()) {
        const Place place = kept.place();
        if (place.cunDangName.empty() || EntryOf(currCunDang.list_datasave, place.fileName)) continue;
        if (!kept.json().empty() || EntryOf(copies, place.fileName)) SetAside(place, "不见了");
    }
}

// --- Members that lie elsewhere, or not as they are ---

template <>
CunDangManager::Place CunDangManager::PlaceOf<&CunDang::list_QuYuMuBiao>() {
    return {currCunDangName, kArea, Str("list_QuYuMuBiao_", currCunDang.currMuBiaoQuYuName)};
}
template <>
CunDangManager::Place CunDangManager::PlaceOf<&CunDang::list_GuYongBing>() {
    return {currCunDangName, kGuYongBing, "list_GuYongBing_己方"};
}
template <>
CunDangManager::Place CunDangManager::PlaceOf<&CunDang::list_taitansuipian>() {
    return {"", "", Str("list_taitansuipian", currCunDang.currUserObj->UZhenYing)};
}

namespace {

std::string Together(List<Ref<Goods>> known, const List<Ref<Goods>>& unknown) {
    known.insert(known.end(), unknown.begin(), unknown.end());
    for (auto& goods : known) {
        goods = MyTool::CloneObj(goods);
        goods->GObj_base = nullptr;  // the catalogue gives it back
    }
    return MyTool::ToJSON(known);
}

}  // namespace

template <>
std::string CunDangManager::JsonOf<&CunDang::list_goods_baoguo>() {
    return Together(currCunDang.list_goods_baoguo, currCunDang.list_goods_baoguo_weizhi);
}
template <>
std::string CunDangManager::JsonOf<&CunDang::list_goods_cangku>() {
    return Together(currCunDang.list_goods_cangku, currCunDang.list_goods_cangku_weizhi);
}
template <>
std::string CunDangManager::JsonOf<&CunDang::list_goods_juntuancangku>() {
    return Together(currCunDang.list_goods_juntuancangku, currCunDang.list_goods_juntuancangku_weizhi);
}
template <>
std::string CunDangManager::JsonOf<&CunDang::list_HeroSave>() {
    auto all = currCunDang.list_HeroSave;
    all.insert(all.end(), currCunDang.list_HeroSave_weizhi.begin(), currCunDang.list_HeroSave_weizhi.end());
    return MyTool::ToJSON(all);
}

// --- Reading ---

void CunDangManager::Open(const std::string& cunDangName) {
    try {
        Commit();
        if (Now().there == OnDisk::Nothing || Now().there == OnDisk::AnotherCopy) {
            Forget(currCunDangName);
            Now().refusal.clear();
        }
        Journal::Settle();  // or a power cut would undo what the player has put there meanwhile
    } catch (const std::exception&) {
        // Where the disk refuses one slot, the others open all the same.
    }
    // What the disk has refused outlasts the slot.
    Now() = {.unwritten = std::move(Now().unwritten), .isReading = true, .refusal = std::move(Now().refusal)};
    currCunDangName = cunDangName;
    Empty();
    currCunDang.list_datasave = ReadIndex(cunDangName);
}

void CunDangManager::Leave() {
    Now().marked.clear();
    Now().damaged.clear();
    currCunDangName.clear();
    Empty();
}

void CunDangManager::Forget(const std::string& cunDangName) {
    const auto isOfSlot = [&](const auto& each) { return each.first.cunDangName == cunDangName; };
    std::erase_if(Now().marked, isOfSlot);
    std::erase_if(Now().unwritten, isOfSlot);
    std::erase_if(Now().damaged, [&](const Place& place) { return place.cunDangName == cunDangName; });
    if (IsInUse(cunDangName)) currCunDang.list_datasave = ReadIndex(cunDangName);
}

CunDangManager::Found CunDangManager::Find(const Place& place) {
    auto& read = Now().read[place];
    if (const auto marked = Now().marked.find(place); marked != Now().marked.end()) return {marked->second(), ""};
    if (const auto text = Now().unwritten.find(place); text != Now().unwritten.end()) return {text->second, ""};

    const auto& [cunDangName, direcotryName, fileName] = place;
    const auto entry = EntryOf(IsInUse(cunDangName) ? currCunDang.list_datasave : ReadIndex(cunDangName), fileName);
    if (!entry && !cunDangName.empty()) return {};  // a copy that was put over the slot doesn't know it
    const auto content = Journal::Read(MyTool::GetSavePath(cunDangName, direcotryName, fileName));
    if (!content) return {"", entry ? "不见了" : ""};
    const auto wrapper = Deciphered<Ref<DataSaveObjModel>>(*content);
    if (!wrapper || wrapper->JsonStr.empty()) return {"", "已损坏"};
    if (wrapper->FileName != fileName) return {"", Str("里是“", wrapper->FileName, "”")};
    if (entry && entry->SaveTime != wrapper->SaveTime) return {"", "不是最后保存的那一份"};
    if (Now().isReading) read = std::string(wrapper->JsonStr);
    return {wrapper->JsonStr, ""};
}

void CunDangManager::Refuse(std::string_view fileName, std::string_view damage) {
    throw std::runtime_error(Str("存档“", fileName, "”", damage));
}

List<Ref<DataSave>> CunDangManager::PeekIndex(const std::string& cunDangName) { return ReadIndex(cunDangName); }

bool CunDangManager::IsWhole(const std::string& folder, const List<Ref<DataSave>>& index) {
    const Index files = IndexOfFiles(folder);
    return std::ranges::all_of(index, [&](const auto& entry) { return IsAsSaved(entry, files); });
}

List<Ref<DataSave>> CunDangManager::IndexOfFiles(const std::string& folder) {
    Index index = Index::Empty();
    std::error_code missing;
    for (const auto& file : std::filesystem::recursive_directory_iterator(Journal::Folder() / folder, missing)) {
        const std::string key = MyTool::GetZhuanHuanDuiYing_fan(file.path().stem().string());
        if (file.path().extension() != ".json" || key == kIndex || key == "currLogList") continue;
        // In other folders lies what a player has put there.
        const auto below = file.path().parent_path().lexically_relative(Journal::Folder() / folder);
        if (below != "." && below != kArea && below != kGuYongBing) continue;
        const auto content = Journal::Read(file.path().lexically_relative(Journal::Folder()));
        const auto wrapper = Deciphered<Ref<DataSaveObjModel>>(content.value_or(""));
        if (!wrapper) index.push_back(New<DataSave>({key}));
        // Whoever copies a list beside it gives the copy another name, under which nobody reads it. The names of a
        // backup's files are changed twice.
        else if (wrapper->FileName == key || wrapper->FileName == MyTool::GetZhuanHuanDuiYing_fan(key))
            index.push_back(New<DataSave>({wrapper->FileName, wrapper->SaveTime}));
    }
    return index;
}

// --- Lost lists ---

void CunDangManager::SetAside(const Place& place, std::string_view damage) {
    Log::Error(Str("存档“", place.fileName, "”", damage));
    Now().damaged.insert(place);
    Now().hasNews = true;
}

bool CunDangManager::IsLost(std::string_view fileName) { return LostLists().Contains(fileName); }

List<Text> CunDangManager::LostLists() {
    List<Text> lost;
    for (const auto& entry : currCunDang.list_datasave)
        if (entry->FileName.starts_with(kLost)) lost.push_back(entry->FileName.substr(kLost.size()));
    for (const Place& place : Now().damaged)
        if (!place.cunDangName.empty() && !lost.Contains(place.fileName)) lost.push_back(place.fileName);
    return lost;
}

List<Text> CunDangManager::LostSharedLists() {
    List<Text> lost;
    for (const Place& place : Now().damaged)
        if (place.cunDangName.empty()) lost.push_back(place.fileName);
    return lost;
}

void CunDangManager::GiveUpLostLists() {
    currCunDang.list_datasave = WithoutLost(currCunDang.list_datasave);
    Now().hasNews = Now().isIndexDue = true;
}

// --- Writing ---

void CunDangManager::Mark(const Place& place, std::function<std::string()> json) {
    if (onChange) onChange();
    Now().marked[place] = std::move(json);
    Now().hasNews = true;
}

void CunDangManager::Settle(const Place& place) {
    const auto marked = Now().marked.find(place);
    if (marked != Now().marked.end()) marked->second = [text = marked->second()] { return text; };
}

void CunDangManager::EndHandler(bool well) {
    // What can't be put into words couldn't be read again: its handler has failed.
    if (well) try {
            Now().PutIntoWords();
        } catch (const std::exception& error) {
            Log::Error(error.what());
            well = false;
        }
    // The error may have come between a change and its mark. What can't even be put into words has changed, too.
    const auto hasChanged = [] {
        try {
            return !Now().marked.empty() || !FindUnsaved().empty();
        } catch (const std::exception&) { return true; }
    };
    if (well || !hasChanged()) {
        if (Now().hasNews) Commit();
        if (Now().there != OnDisk::AnotherCopy) return;
    }
    Now().marked.clear();
    Now().isIndexDue = true;
    try {
        Now().SaveDamaged();
    } catch (const std::exception&) {}  // the disk doesn't give it
    Commit();
    if (onUndone) onUndone(Now().there == OnDisk::AnotherCopy);
}

// What was damaged on the disk meanwhile is still whole in memory, but for a step that failed.
void CunDangManager::State::SaveDamaged() {
    for (const Kept& kept : AllKept())
        if (currCunDang.currUserObj && !Find(kept.place()).damage.empty()) unwritten[kept.place()] = kept.json();
}

const std::string& CunDangManager::Refusal() { return Now().refusal; }

std::string CunDangManager::CommitAll() {
    MarkUnsaved();
    Now().isIndexDue = true;
    return Commit();
}

std::string CunDangManager::Commit() {
    State& state = Now();
    state.hasNews = false;
    state.PutIntoWords();
    state.there = OnDisk::Ours;
    std::set<std::string> slots;
    for (const auto& [place, text] : state.unwritten) slots.insert(state.SlotOf(place));
    if (state.isIndexDue || !state.damaged.empty()) slots.insert(currCunDangName);

    std::string why = state.Write(slots), ours, others;
    if (!why.empty())
        for (const std::string& slot : slots) {
            if (slots.size() > 1) why = state.Write({slot});  // one that the disk refuses keeps no other back
            if (!why.empty()) (slot == currCunDangName ? ours : others) = why;
        }
    // It is tried again with the next change.
    const std::string& refusal = ours.empty() ? others : ours;
    if (std::exchange(state.refusal, refusal).empty() && !refusal.empty()) Log::Error(refusal);
    return ours;
}

// In one step. Tells why it cannot.
std::string CunDangManager::State::Write(const std::set<std::string>& slots) try {
    const bool isOurs = slots.contains(currCunDangName);
    const std::string now = MyTool::GetTimeStamp();
    std::vector<Journal::Change> changes;
    std::map<std::string, Index> indexes;
    const auto indexOf = [&](const std::string& cunDangName) -> Index& {
        const auto [place, isNew] = indexes.try_emplace(cunDangName);
        if (isNew) place->second = CopyOf(IsInUse(cunDangName) ? currCunDang.list_datasave : ReadIndex(cunDangName));
        return place->second;
    };

    if (isOurs) {
        there = LookAtDisk();
        if (there == OnDisk::Nothing) throw std::runtime_error("存档的文件夹不见了");
        if (there == OnDisk::AnotherCopy) throw std::runtime_error("存档的文件夹里换了一份存档");
        if (there == OnDisk::Remains) {
            SaveDamaged();
            indexOf(currCunDangName);
        }
        for (const Place& key : damaged) {
            const std::string path = MyTool::GetSavePath(key.cunDangName, key.direcotryName, key.fileName);
            if (auto content = Journal::Read(path)) {
                changes.push_back({AsidePath(path), std::move(content)});
                changes.push_back({path, std::nullopt});
            }
            Remove(indexOf(key.cunDangName), key.fileName);
            if (!key.cunDangName.empty()) Enter(indexOf(key.cunDangName), Str(kLost, key.fileName), now);
        }
    }
    for (const auto& [key, text] : unwritten) {
        if (!slots.contains(SlotOf(key))) continue;
        std::string path = MyTool::GetSavePath(key.cunDangName, key.direcotryName, key.fileName);
        if (text.empty()) {
            changes.push_back({std::move(path), std::nullopt});
            Remove(indexOf(key.cunDangName), key.fileName);
            continue;
        }
        const auto wrapper = New<DataSaveObjModel>({key.fileName, now, text});
        changes.push_back({std::move(path), MyTool::ToFileBody(MyTool::ToJSON(wrapper))});
        Enter(indexOf(key.cunDangName), key.fileName, now);
    }
    for (const auto& [cunDangName, index] : indexes)
        changes.push_back({MyTool::GetSavePath(cunDangName, "", kIndex), MyTool::ToFileBody(MyTool::ToJSON(index))});
    if (!changes.empty()) Journal::Commit(changes);

    for (auto& [cunDangName, index] : indexes)
        if (IsInUse(cunDangName)) currCunDang.list_datasave = index;
    std::erase_if(unwritten, [&](const auto& each) { return slots.contains(SlotOf(each.first)); });
    if (isOurs) {
        damaged.clear();
        isIndexDue = false;
    }
    return "";
} catch (const std::exception& error) { return Str("存档没有保存：", error.what()); }

// --- The game's own copies ---

void CunDangManager::AddBeiFenTime(int addVal) {
    struct Timer {
        int most;
        void (*copy)();
        int seconds = 0;
    };
    static Timer timers[] = {{599, MyTool::CunDangBeiFen_auto}, {5999, MyTool::CunDangBeiFen_auto2}};
    static std::string slot;
    if (std::exchange(slot, currCunDangName) != currCunDangName)
        for (Timer& timer : timers) timer.seconds = 0;
    for (Timer& timer : timers) {
        timer.seconds += addVal;
        if (timer.seconds <= timer.most) continue;
        timer.seconds = 0;
        try {
            timer.copy();
        } catch (const std::exception& error) { Log::Warning(error.what()); }
    }
}
