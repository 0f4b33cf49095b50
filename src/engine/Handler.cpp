#include "engine/Handler.h"

#include <exception>
#include <map>
#include <string>
#include <utility>
#include <vector>

#include "engine/Log.h"
#include "engine/Object.h"

namespace {

int depth = 0;
bool failed = false;  // something in the outermost handler that is running

std::vector<std::function<void()>>& Waiting() {
    static std::vector<std::function<void()>> waiting;
    return waiting;
}

std::map<std::string, std::function<void(bool)>, std::less<>>& Hooks() {
    static std::map<std::string, std::function<void(bool)>, std::less<>> hooks;
    return hooks;
}

// What runs, for the log. Put into words only when it fails.
struct Name {
    std::string_view what;
    const Object* on = nullptr;

    std::string Text() const { return std::string(what) + (on ? " on " + on->Path() : ""); }
};

bool Guarded(const Name& name, const std::function<void()>& callback) {
    try {
        callback();
        return true;
    } catch (const std::exception& error) { Log::Write({Log::Level::Error, error.what(), name.Text()}); }
    failed = true;
    return false;
}

bool RunNamed(const Name& name, const std::function<void()>& callback) {
    ++depth;
    const bool well = Guarded(name, callback);
    if (depth == 1) {
        // Callbacks and hooks may ask for more to be done afterwards.
        do {
            while (!Waiting().empty())
                for (const auto& waiting : std::exchange(Waiting(), {})) Guarded(name, waiting);
            const auto hooks = Hooks();
            const bool allWell = !std::exchange(failed, false);
            for (const auto& [key, hook] : hooks) Guarded({key}, [&] { hook(allWell); });
        } while (!Waiting().empty());
        failed = false;
    }
    --depth;
    return well;
}

}  // namespace

bool Handler::Run(std::string_view what, const Object& on, const std::function<void()>& callback) {
    return RunNamed({what, &on}, callback);
}
bool Handler::Run(std::string_view what, const std::function<void()>& callback) { return RunNamed({what}, callback); }

void Handler::Afterwards(std::function<void()> callback) {
    if (depth == 0) Guarded({"afterwards"}, callback);
    else Waiting().push_back(std::move(callback));
}

void Handler::AfterEach(std::string_view key, std::function<void(bool)> callback) {
    if (callback) Hooks().insert_or_assign(std::string(key), std::move(callback));
    else Hooks().erase(std::string(key));
}
