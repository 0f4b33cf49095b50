// A part of the screen that takes taps.
#pragma once

#include <functional>
#include <string>

#include "engine/Component.h"

class Button : public Component {
public:
    // A disabled button looks so and swallows taps. One without a handler only shows something, and leaves them to what
    // it is part of.
    bool IsEnabled() const { return enabled; }
    void SetEnabled(bool state);

    void SetHandler(std::function<void()> newHandler);
    std::string sound;  // of a tap, when what it does has no sound of its own

    // After each tap it swallows further ones for this many real seconds.
    void SetRest(float seconds) { rest = seconds; }
    static constexpr float kRest = 0.4f;  // what most buttons have

    bool IsSolid(Pointer) const override { return true; }
    bool TakesTaps() const override { return handler || !enabled; }
    void OnPress(Pointer) override { ShowPressed(true); }
    void OnRelease(Pointer) override { ShowPressed(false); }
    void OnLeave(Pointer) override { ShowPressed(false); }
    void OnHide() override { ShowPressed(false); }
    void OnTap(Pointer) override;

private:
    // A button that is set up while a tap is handled may lie where the finger still is: it sleeps through a double tap.
    static constexpr double kDoubleTap = 0.25;
    static inline bool isTapHandled = false;

    void ShowPressed(bool state);

    std::function<void()> handler;
    bool enabled = true;
    float rest = 0;
    double sleepsUntil = 0;
    bool isPressed = false;
    float scaleAtRest = 1;
};
