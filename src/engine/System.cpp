#include "engine/System.h"

#include <SDL.h>

#include <fstream>
#include <map>
#include <memory>
#include <stdexcept>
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

std::filesystem::path DefaultSaveFolder() {
    const std::unique_ptr<char, void (*)(void*)> path(SDL_GetPrefPath("", "lutuan"), SDL_free);
    return path ? std::filesystem::path(path.get()).parent_path() : std::filesystem::current_path() / "saves";
}

// --- Preferences: a file of "key=value" lines ---

std::filesystem::path PreferenceFile() { return System::SaveFolder() / "preferences"; }

std::map<std::string, std::string> ReadPreferences() {
    std::map<std::string, std::string> preferences;
    std::ifstream file(PreferenceFile());
    for (std::string line; std::getline(file, line);)
        if (const size_t equals = line.find('='); equals != line.npos)
            preferences[line.substr(0, equals)] = line.substr(equals + 1);
    return preferences;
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

std::string System::Preference(std::string_view key, std::string_view otherwise) {
    const auto preferences = ReadPreferences();
    const auto found = preferences.find(std::string(key));
    return found == preferences.end() ? std::string(otherwise) : found->second;
}

void System::SetPreference(std::string_view key, std::string_view value) {
    if (key.find_first_of("=\n") != key.npos || value.find('\n') != value.npos)
        throw std::invalid_argument("a preference holds one line: " + std::string(key));
    auto preferences = ReadPreferences();
    preferences[std::string(key)] = value;
    const std::filesystem::path fresh = PreferenceFile().string() + ".new";
    {
        std::ofstream file(fresh);
        for (const auto& [name, text] : preferences) file << name << '=' << text << '\n';
        if (!file.flush()) return Log::Error("设置无法保存 " + fresh.string());
    }
    std::error_code error;
    std::filesystem::rename(fresh, PreferenceFile(), error);
    if (error) Log::Error("设置无法保存 " + PreferenceFile().string() + ": " + error.message());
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

std::tm System::LocalTime() {
    const std::time_t now = std::time(nullptr);
    std::tm local{};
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
