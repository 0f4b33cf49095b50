#include "engine/Button.h"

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
    const bool isScreen = GetObject().Size().y >= kScreenHeight;  // nothing behind it is to be seen
    GetObject().SetScale(state && enabled && !isScreen ? 0.96f : 1);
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
    lastTapped = {GetObject().WorldPosition(), GetObject().Size(), Stage::RealTime() + rest};
    if (!handler) return;
    isTapHandled = true;
    // A copy: it may replace itself.
    const auto act = [this, act = handler] { Handler::Run("tap", GetObject(), act); };
    Sound::PlayAfter(act, sound);
    isTapHandled = false;
}
