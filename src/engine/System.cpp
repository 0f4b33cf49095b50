#include "engine/System.h"

#include <SDL.h>
#include <pwd.h>
#include <unistd.h>

#include <chrono>
#include <map>
#include <memory>
#include <utility>

#include "engine/Handler.h"
#include "engine/Log.h"

namespace {

struct State {
    std::filesystem::path saves;
    std::string version = "0";
    bool quitting = false, away = false;
    std::map<std::string, std::function<void(bool)>, std::less<>> listeners;
};
State& Now() {
    static State state;
    return state;
}

// Where it can't be made nothing is saved elsewhere: the player is told.
std::filesystem::path DefaultSaveFolder() {
    const auto given = [](const char* name) -> std::filesystem::path {
        const char* value = std::getenv(name);
        return value ? value : "";
    };
    if (const auto data = given("XDG_DATA_HOME"); data.is_absolute()) return data / "lutuan";
    auto home = given("HOME");
    const passwd* user = getpwuid(getuid());
    if (!home.is_absolute()) home = user ? user->pw_dir : "/";
    return home / ".local/share/lutuan";
}

}  // namespace

const std::filesystem::path& System::ProgramFolder() {
    static const std::filesystem::path folder = std::filesystem::read_symlink("/proc/self/exe").parent_path();
    return folder;
}

const std::filesystem::path& System::SaveFolder() {
    if (Now().saves.empty()) SetSaveFolder(DefaultSaveFolder());
    return Now().saves;
}

void System::SetSaveFolder(std::filesystem::path folder) {
    std::error_code error;
    std::filesystem::create_directories(folder, error);
    if (error) Log::Error("存档文件夹无法建立 " + folder.string() + ": " + error.message());
    Now().saves = std::move(folder);
}

const std::string& System::Version() { return Now().version; }
void System::SetVersion(std::string version) { Now().version = std::move(version); }

std::string System::Clipboard() {
    const std::unique_ptr<char, void (*)(void*)> text(SDL_GetClipboardText(), SDL_free);
    return text ? text.get() : "";
}
void System::SetClipboard(const std::string& text) { SDL_SetClipboardText(text.c_str()); }

void System::OpenLink(const std::string& address) {
    if (!address.starts_with("https://") && !address.starts_with("http://"))
        return Log::Error("不是网页地址: " + address);
    if (SDL_OpenURL(address.c_str()) != 0) Log::Warning("无法打开 " + address + ": " + SDL_GetError());
}

int System::BatteryLevel() {
    int percent = -1;
    SDL_GetPowerInfo(nullptr, &percent);
    return percent;
}

double System::Seconds() {
    return std::chrono::duration<double>(std::chrono::steady_clock::now().time_since_epoch()).count();
}

std::tm System::LocalTime() {
    const std::time_t now = std::time(nullptr);
    std::tm local{};
    tzset();  // the player may have travelled
    localtime_r(&now, &local);
    return local;
}

void System::Quit() { Now().quitting = true; }
bool System::IsQuitting() { return Now().quitting; }

void System::OnBackground(std::string_view key, std::function<void(bool)> listener) {
    Now().listeners.insert_or_assign(std::string(key), std::move(listener));
}

void System::TellBackground(bool away) {
    if (std::exchange(Now().away, away) == away) return;
    const auto listeners = Now().listeners;
    for (const auto& [key, listener] : listeners) Handler::Run(key, [&] { listener(away); });
}
