#include "engine/Button.h"

#include <algorithm>

#include "engine/Handler.h"
#include "engine/Sound.h"
#include "engine/Stage.h"

const auto registered = Register<Button>().Value("enabled", &Button::SetEnabled).Value("sound", &Button::sound);

void Button::SetEnabled(bool state) {
    enabled = state;
    GetObject().SetAlpha(enabled ? 1 : 0.5f);
}

void Button::ShowPressed(bool state) {
    constexpr float kPressed = 0.96f;
    Object& object = GetObject();
    // It may have been given another scale meanwhile: that one stays.
    if (isPressed && object.Scale() == kPressed * scaleAtRest) object.SetScale(scaleAtRest);
    isPressed = state && enabled && object.Size().y < kScreenHeight;  // nothing behind a whole screen is to be seen
    if (isPressed) object.SetScale(kPressed * (scaleAtRest = object.Scale()));
}

void Button::SetHandler(std::function<void()> newHandler) {
    const double now = Stage::RealTime();
    handler = std::move(newHandler);
    // Screens that show what it has done give it the same task once more: it rests on, but no longer than others do.
    sleepsUntil = std::clamp(sleepsUntil, isTapHandled ? now + kDoubleTap : 0, now + kRest);
}

void Button::OnTap(Pointer) {
    const double now = Stage::RealTime();
    if (!enabled || now < sleepsUntil) return;
    sleepsUntil = now + rest;
    if (!handler) return;
    isTapHandled = true;
    // A copy: it may replace itself.
    const auto act = [this, act = handler] { Handler::Run("tap", GetObject(), act); };
    Sound::PlayAfter(act, sound);
    isTapHandled = false;
}
