// A part of the screen that takes taps.
#pragma once

#include <functional>
#include <vector>

#include "engine/Component.h"

class Button : public Component {
public:
    // A disabled button looks so and swallows taps.
    bool IsEnabled() const { return enabled; }
    void SetEnabled(bool state);

    void SetHandler(std::function<void()> handler);  // in place of all earlier ones
    void AddHandler(std::function<void()> handler);
    void RemoveHandlers();

    bool IsSolid(Pointer) const override { return true; }
    bool TakesTaps() const override { return true; }
    void OnTap(Pointer) override;

private:
    bool enabled = true;
    std::vector<std::function<void()>> handlers;
};
