#include "engine/Button.h"

#include "engine/Handler.h"
#include "engine/Stage.h"

const auto registered = Register<Button>().Value("enabled", &Button::SetEnabled);

void Button::SetEnabled(bool state) {
    enabled = state;
    GetObject().SetAlpha(enabled ? 1 : 0.5f);
}

void Button::ShowPressed(bool state) { GetObject().SetScale(state && enabled ? 0.96f : 1); }

void Button::SetHandler(std::function<void()> newHandler) {
    handler = std::move(newHandler);
    restsUntil = isTapHandled ? Stage::RealTime() + kDoubleTap : 0;
}

void Button::OnTap(Pointer) {
    if (!enabled || Stage::RealTime() < restsUntil) return;
    restsUntil = Stage::RealTime() + rest;
    if (!handler) return;
    isTapHandled = true;
    Handler::Run("tap", GetObject(), std::function(handler));  // a copy: it may replace itself
    isTapHandled = false;
}
