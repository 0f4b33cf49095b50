// Every callback that the engine makes runs as a handler: a tap, a delayed call, a step of a routine, a frame.
// An error ends the handler that met it, is logged with its text, and play goes on. What must wait until the program's
// state is whole again (loading a scene, writing the save) runs when the outermost handler has ended.
#pragma once

#include <functional>
#include <string_view>

class Object;

class Handler {
public:
    // Runs the callback; false when it ended with an error. The log then names it and its object, which may be gone by
    // then: "tap on Main/Panel_Bag/Canvas/close".
    static bool Run(std::string_view what, const Object& on, const std::function<void()>& callback);
    static bool Run(std::string_view what, const std::function<void()>& callback);

    // Runs once, after the outermost handler that is running now (at once when none is).
    static void Afterwards(std::function<void()> callback);

    // Runs after each outermost handler, and is told whether all of it ended well. The same key replaces its earlier
    // callback; an empty one removes it.
    static void AfterEach(std::string_view key, std::function<void(bool well)> callback);
};
