// Calls that come once, after a while, whatever happens to the screen that asked for them.
#pragma once

#include <functional>

class SimpleTimer {
public:
    static void Start();  // at the program's start

    static void Delay(std::function<void()> action, float delay);          // stands still with the game
    static void DelayUnscaled(std::function<void()> action, float delay);  // does not
    static void ClearAll();
};
