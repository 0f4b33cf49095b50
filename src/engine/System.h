// What the machine offers beside picture and sound.
#pragma once

#include <ctime>
#include <filesystem>
#include <functional>
#include <string>
#include <string_view>

class System {
public:
    // Where the program lies, however it was started. What it reads lies beside it.
    static const std::filesystem::path& ProgramFolder();

    // Where the saves lie: the user's data folder, unless the program was told another one.
    static const std::filesystem::path& SaveFolder();
    static void SetSaveFolder(std::filesystem::path folder);

    static const std::string& Version();
    static void SetVersion(std::string version);

    static std::string Clipboard();
    static void SetClipboard(const std::string& text);
    static void OpenLink(const std::string& address);  // web pages only
    static int BatteryLevel();                         // percent; -1: unknown
    static std::tm LocalTime();
    static double Seconds();  // of a clock that nobody sets: what has passed between two calls

    static void Quit();  // ends the program after the current frame
    static bool IsQuitting();

    // The program went to the background (true) or came back (false). The same key replaces its earlier listener.
    static void OnBackground(std::string_view key, std::function<void(bool)> listener);
    static void TellBackground(bool away);
};
