#include "engine/Button.h"

#include <algorithm>
#include <cmath>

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
    handler = std::move(newHandler);
    sleepsUntil = isTapHandled ? Stage::RealTime() + kDoubleTap : 0;
}

bool Button::IsResting() const {
    const double now = Stage::RealTime();
    const auto& [middle, size, until] = lastTapped;
    const Vec2 way = GetObject().WorldPosition() - middle;
    const bool isInPlace = std::abs(way.x) * 2 < size.x && std::abs(way.y) * 2 < size.y;
    return now < sleepsUntil || (isInPlace && now < until);
}

void Button::OnTap(Pointer) {
    if (!enabled || IsResting()) return;
    constexpr float kLongest = 0.4f;  // for what comes there meanwhile; and everything lies upon a whole screen
    const double now = Stage::RealTime();
    const Vec2 size = GetObject().Size();
    sleepsUntil = now + rest;
    lastTapped = {GetObject().WorldPosition(), size, size.y < kScreenHeight ? now + std::min(rest, kLongest) : 0};
    if (!handler) return;
    isTapHandled = true;
    // A copy: it may replace itself.
    const auto act = [this, act = handler] { Handler::Run("tap", GetObject(), act); };
    Sound::PlayAfter(act, sound);
    isTapHandled = false;
}
