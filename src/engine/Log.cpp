#include "engine/Log.h"

#include <cstdio>
#include <exception>
#include <map>
#include <utility>

namespace {

int errors = 0;

std::map<std::string, std::function<void(const Log::Line&)>, std::less<>>& Listeners() {
    static std::map<std::string, std::function<void(const Log::Line&)>, std::less<>> listeners;
    return listeners;
}

std::string PlaceName(const std::source_location& at) {
    std::string_view file = at.file_name();
    return std::string(file.substr(file.find_last_of('/') + 1)) + ":" + std::to_string(at.line());
}

}  // namespace

void Log::Info(std::string_view message, std::source_location at) {
    Write({Level::Info, std::string(message), PlaceName(at)});
}
void Log::Warning(std::string_view message, std::source_location at) {
    Write({Level::Warning, std::string(message), PlaceName(at)});
}
void Log::Error(std::string_view message, std::source_location at) {
    Write({Level::Error, std::string(message), PlaceName(at)});
}

void Log::Write(Line line) {
    errors += line.level == Level::Error;
    static const char* const names[] = {"", "warning: ", "error: "};
    std::fprintf(stderr, "%s: %s%s\n", line.place.c_str(), names[static_cast<int>(line.level)], line.message.c_str());

    static bool listening = false;
    if (listening) return;
    listening = true;
    const auto listeners = Listeners();  // a copy: a listener may add or remove one
    for (const auto& [key, listener] : listeners) {
        try {
            listener(line);
        } catch (const std::exception& error) {
            std::fprintf(stderr, "error: the log listener \"%s\" failed: %s\n", key.c_str(), error.what());
        }
    }
    listening = false;
}

int Log::TakeErrors() { return std::exchange(errors, 0); }

void Log::Listen(std::string_view key, std::function<void(const Line&)> listener) {
    if (listener) Listeners().insert_or_assign(std::string(key), std::move(listener));
    else Listeners().erase(std::string(key));
}
