#include "core/SaveFiles.h"

#include <fcntl.h>
#include <stdio.h>

#include <filesystem>
#include <stdexcept>

#include "core/Cipher.h"
#include "core/CunDangManager.h"
#include "core/Journal.h"
#include "core/Numbers.h"
#include "engine/Log.h"
#include "model/DataSave.h"
#include "model/User.h"

namespace {

namespace fs = std::filesystem;

// Each character stands for the one at its place in the other row.
constexpr std::string_view kPlain = "abcdefghijklmnopqrstuvwxyz0123456789";
constexpr std::string_view kStands = "q7w2eamzk0pxn4r8jbt5gy1cuh3vdf9losi6";
static_assert(kPlain.size() == kStands.size());

std::string Substituted(std::string_view text, std::string_view from, std::string_view to) {
    std::string result(text);
    for (char& letter : result)
        if (const size_t place = from.find(letter); place != from.npos) letter = to[place];
    return result;
}

constexpr std::string_view kByteOrderMark = "\xEF\xBB\xBF";

}  // namespace

std::string MyTool::GetZhuanHuanDuiYing(std::string_view str) { return Substituted(str, kPlain, kStands); }
std::string MyTool::GetZhuanHuanDuiYing_fan(std::string_view str) { return Substituted(str, kStands, kPlain); }

std::string MyTool::GetSavePath(std::string_view cunDangName, std::string_view direcotryName,
                                std::string_view saveFileName) {
    if (saveFileName.find('/') != saveFileName.npos)
        throw std::invalid_argument("a save key may not hold \"/\": " + std::string(saveFileName));
    fs::path path(cunDangName);
    if (!direcotryName.empty()) path /= direcotryName;
    return path / (GetZhuanHuanDuiYing(saveFileName) + ".json");
}

std::string MyTool::ToFileBody(std::string_view json) { return std::string(kByteOrderMark) + Encrypt(json); }

std::string MyTool::ReadFileJson(const std::string& path) {
    const auto content = Journal::Read(path);
    return content ? FromFileBody(*content) : "";
}

std::string MyTool::FromFileBody(std::string_view body) {
    if (body.starts_with(kByteOrderMark)) body.remove_prefix(kByteOrderMark.size());
    return Decrypt(body);
}

// --- Copies ---

namespace {

// Copies a slot's files below the names that a copy gives them, or back. The folder "fresh" is complete and on the disk
// before it takes the target's place, so at any instant there is one whole slot. `check` refuses one by an error.
void CopySlot(const fs::path& from, const fs::path& to, std::string (*rename)(std::string_view),
              void (*check)(const std::string& fresh) = nullptr) try {
    if (!fs::exists(from))
        throw std::runtime_error("Source directory does not exist or could not be found: " + from.string());
    const fs::path fresh = to.string() + ".new";
    fs::remove_all(fresh);
    try {
        fs::create_directories(fresh);
        for (const auto& entry : fs::recursive_directory_iterator(from)) {
            fs::path below = fs::relative(entry.path(), from);
            if (entry.is_directory()) {
                fs::create_directories(fresh / below);
            } else {
                below.replace_filename(rename(below.stem().string()) + below.extension().string());
                Journal::Copy(entry.path(), fresh / below, to / below);
            }
        }
        // The game waits for each of these; what is only linked is on the disk already.
        for (const auto& entry : fs::recursive_directory_iterator(fresh))
            if (entry.is_directory() || entry.hard_link_count() == 1) Journal::Flush(entry.path());
        Journal::Flush(fresh);
        if (check) check(fresh.filename());
    } catch (...) {  // a full disk needs the room
        std::error_code ignored;
        fs::remove_all(fresh, ignored);
        throw;
    }
    if (!fs::exists(to)) {
        fs::rename(fresh, to);
    } else if (renameat2(AT_FDCWD, fresh.c_str(), AT_FDCWD, to.c_str(), RENAME_EXCHANGE) != 0) {
        // Some disks can't swap folders. There the slot or its copy is missing for an instant, but never both.
        const fs::path old = to.string() + ".old";
        fs::remove_all(old);
        fs::rename(to, old);
        fs::rename(fresh, to);
        fs::remove_all(old);
    }
    Journal::Flush(to.parent_path());
    fs::remove_all(fresh);  // now what the target was
} catch (const fs::filesystem_error& error) {
    Journal::Fail("无法写入" + to.filename().string(), error.code().value());
}

// At any instant the folder is whole or gone.
void Remove(const fs::path& folder) {
    const fs::path old = folder.string() + ".new";  // the next copy would remove it
    fs::remove_all(old);
    if (fs::exists(folder)) fs::rename(folder, old);
    fs::remove_all(old);
}

// Without these two no slot opens.
void CheckReadable(const std::string& slot) try {
    CunDangManager::Peek<&CunDang::currUserObj>(slot);
    CunDangManager::Peek<&CunDang::list_HeroSave>(slot);
} catch (const std::exception&) { throw std::runtime_error("这份备份已损坏"); }

void BackUp(const char* kind) {
    if (const std::string refusal = CunDangManager::CommitAll(); !refusal.empty()) throw std::runtime_error(refusal);
    if (!CunDangManager::LostLists().empty()) throw std::runtime_error("存档里有损坏的部分，不能盖掉以前的备份");
    const std::string& name = CunDangManager::currCunDangName;
    const fs::path slot = Journal::Folder() / name;
    if (currCunDang.list_datasave.IsNull() || !fs::exists(slot)) throw std::runtime_error("存档的文件夹不见了");
    Journal::SettleFor(name);
    CopySlot(slot, slot.string() + kind, MyTool::GetZhuanHuanDuiYing);
}

std::string Restore(const std::string& name, const char* kind) try {
    const fs::path slot = Journal::Folder() / name;
    if (!fs::exists(slot.string() + kind)) return "找不到备份存档";
    Journal::SettleFor(name);
    CopySlot(slot.string() + kind, slot, MyTool::GetZhuanHuanDuiYing_fan, CheckReadable);
    CunDangManager::Forget(name);
    return "";
} catch (const std::exception& error) {
    Log::Error(error.what());
    return std::string("存档没有恢复：") + error.what();
}

}  // namespace

void MyTool::CunDangBeiFen() { BackUp(kManual); }
void MyTool::CunDangBeiFen_auto() { BackUp(kAuto); }
void MyTool::CunDangBeiFen_auto2() { BackUp(kAuto2); }
std::string MyTool::CunDangHuiFu(const std::string& currCunDangName) { return Restore(currCunDangName, kManual); }
std::string MyTool::CunDangHuiFu_auto(const std::string& currCunDangName) { return Restore(currCunDangName, kAuto); }
std::string MyTool::CunDangHuiFu_auto2(const std::string& currCunDangName) { return Restore(currCunDangName, kAuto2); }
bool MyTool::HasBeiFen(const std::string& currCunDangName) {
    const auto exists = [&](const char* kind) { return fs::exists(Journal::Folder() / (currCunDangName + kind)); };
    return exists(kManual) || exists(kAuto) || exists(kAuto2);
}

std::string MyTool::GetBeiFenMsg(const std::string& currCunDangName, const char* kind) try {
    const std::string copy = currCunDangName + kind;
    const auto index = GetObjFromSaveData2<List<Ref<DataSave>>>(copy, GetZhuanHuanDuiYing("list_datasave"));
    const auto read = [&](const char* key) {
        const auto saved = GetObjFromSaveData2<Ref<DataSaveObjModel>>(copy, GetZhuanHuanDuiYing(key));
        if (saved->SaveTime != index.Find(&DataSave::FileName, key)->SaveTime) throw std::runtime_error("另一份");
        return saved;
    };
    read("list_HeroSave");
    const auto saved = read("currUserObj");
    return Str(saved->SaveTime.substr(0, std::string_view("2024-03-05 09:07").size()), "，",
               FromJSON<Ref<User>>(saved->JsonStr)->UHeroLevel, "级",
               CunDangManager::IsWhole(copy, index) ? "" : "，有损坏");
} catch (const std::exception&) { return ""; }

std::string MyTool::ClearCurrCunDang() {
    std::string refusal = ClearCurrCunDangByName(CunDangManager::currCunDangName);
    if (refusal.empty()) CunDangManager::currCunDangName.clear();  // what is still in memory belongs to no slot
    return refusal;
}

std::string MyTool::ClearCurrCunDangByName(const std::string& cundangName) {
    if (cundangName.empty()) return "没有选择存档";  // that would be everything
    try {
        Journal::SettleFor(cundangName);
        // The copies go first: a slot that is gone is offered what is left of them.
        const fs::path slot = Journal::Folder() / cundangName;
        for (const char* kind : {kManual, kAuto, kAuto2, ""}) Remove(slot.string() + kind);
        CunDangManager::Forget(cundangName);
        return "";
    } catch (const std::exception& error) {
        const std::string refusal = std::string("清空当前存档时产生了错误：") + error.what();
        Log::Error(refusal);
        return refusal;
    }
}
