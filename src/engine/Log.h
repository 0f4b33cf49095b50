// The program's log: levels, message, place. Lines go to the standard error stream and to the listeners.
#pragma once

#include <functional>
#include <source_location>
#include <string>
#include <string_view>

class Log {
public:
    enum class Level { Info, Warning, Error };
    struct Line {
        Level level;
        std::string message;
        std::string place;  // "Panel_Begin.cpp:41", or the line of a layout file
    };

    static void Info(std::string_view message, std::source_location at = std::source_location::current());
    static void Warning(std::string_view message, std::source_location at = std::source_location::current());
    static void Error(std::string_view message, std::source_location at = std::source_location::current());
    static void Write(Line line);

    // How many errors there were since the last call. Most are passed over, so that the program goes on: a tool that is
    // a test asks at its end, and fails.
    static int TakeErrors();

    // A listener that logs does not call itself. The same key replaces its earlier listener; an empty one removes it.
    static void Listen(std::string_view key, std::function<void(const Line&)> listener);
};
