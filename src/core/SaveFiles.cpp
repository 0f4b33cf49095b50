#include "core/SaveFiles.h"

#include <fcntl.h>
#include <stdio.h>

#include <filesystem>
#include <stdexcept>

#include "core/Cipher.h"
#include "core/CunDangManager.h"
#include "core/Journal.h"
#include "engine/Log.h"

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
constexpr const char *kManual = "_save", *kAuto = "_auto", *kAuto2 = "_auto2";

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
    if (!content) return "";
    std::string_view text = *content;
    if (text.starts_with(kByteOrderMark)) text.remove_prefix(kByteOrderMark.size());
    return Decrypt(text);
}

// --- Copies ---

namespace {

// Copies a slot's files below the names that a copy gives them, or back. The file "fresh" is complete before it takes
// the target's place, so there is always one whole slot.
void CopySlot(const fs::path& from, const fs::path& to, std::string (*rename)(std::string_view)) {
    if (!fs::exists(from))
        throw std::runtime_error("Source directory does not exist or could not be found: " + from.string());
    const fs::path fresh = to.string() + ".new";
    fs::remove_all(fresh);
    fs::create_directories(fresh);
    for (const auto& entry : fs::recursive_directory_iterator(from)) {
        const fs::path below = fs::relative(entry.path(), from);
        if (entry.is_directory()) fs::create_directories(fresh / below);
        else
            fs::copy_file(entry.path(),
                          fresh / below.parent_path() / (rename(below.stem().string()) + below.extension().string()));
    }
    if (!fs::exists(to)) return fs::rename(fresh, to);
    if (renameat2(AT_FDCWD, fresh.c_str(), AT_FDCWD, to.c_str(), RENAME_EXCHANGE) != 0)
        throw std::system_error(errno, std::generic_category(), to.string());
    fs::remove_all(fresh);  // now what the target was
}

void BackUp(const char* kind) {
    CunDangManager::Commit();
    Journal::Settle();
    const fs::path slot = Journal::Folder() / CunDangManager::currCunDangName;
    CopySlot(slot, slot.string() + kind, MyTool::GetZhuanHuanDuiYing);
}

std::string Restore(const std::string& name, const char* kind) {
    const fs::path slot = Journal::Folder() / name;
    if (!fs::exists(slot.string() + kind)) return "找不到备份存档";
    Journal::Settle();
    CopySlot(slot.string() + kind, slot, MyTool::GetZhuanHuanDuiYing_fan);
    return "";
}

}  // namespace

void MyTool::CunDangBeiFen() { BackUp(kManual); }
void MyTool::CunDangBeiFen_auto() { BackUp(kAuto); }
void MyTool::CunDangBeiFen_auto2() { BackUp(kAuto2); }
std::string MyTool::CunDangHuiFu(const std::string& currCunDangName) { return Restore(currCunDangName, kManual); }
std::string MyTool::CunDangHuiFu_auto(const std::string& currCunDangName) { return Restore(currCunDangName, kAuto); }
std::string MyTool::CunDangHuiFu_auto2(const std::string& currCunDangName) { return Restore(currCunDangName, kAuto2); }
bool MyTool::HasBeiFen(const std::string& currCunDangName) {
    return fs::exists(Journal::Folder() / (currCunDangName + kManual));
}

void MyTool::ClearCurrCunDang() { ClearCurrCunDangByName(CunDangManager::currCunDangName, true); }

void MyTool::ClearCurrCunDangByName(const std::string& cundangName, bool isClearBeiFen) {
    if (cundangName.empty()) return;  // that would be everything
    try {
        CunDangManager::Forget(cundangName);
        Journal::Settle();
        const fs::path slot = Journal::Folder() / cundangName;
        fs::remove_all(slot);
        if (isClearBeiFen)
            for (const char* kind : {kManual, kAuto, kAuto2}) fs::remove_all(slot.string() + kind);
    } catch (const std::exception& error) { Log::Error(std::string("清空当前存档时产生了错误：") + error.what()); }
}
