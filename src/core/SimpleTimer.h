// Calls that come once, after a while. A component has Delay() of its own, whose calls end with it; what is no
// component and may end before its calls come owns them by a SimpleTimer::Owner.
#pragma once

#include <functional>
#include <memory>

class SimpleTimer {
public:
    static void Start();  // at the program's start

    static void Delay(std::function<void()> action, float delay);          // stands still with the game
    static void DelayUnscaled(std::function<void()> action, float delay);  // does not
    static void ClearAll();

    // A member of what the calls use: when it ends, those that have not come yet never do.
    class Owner {
    public:
        Owner() = default;
        Owner(const Owner&) : Owner() {}  // the calls stay with the original
        Owner& operator=(const Owner&) { return *this; }

    private:
        friend SimpleTimer;
        std::shared_ptr<void> life = std::make_shared<char>();
    };
    static void Delay(const Owner& owner, std::function<void()> action, float delay);
};
