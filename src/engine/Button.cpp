#include "engine/Button.h"

#include "engine/Handler.h"
#include "engine/Stage.h"

const auto registered = Register<Button>().Value("enabled", &Button::SetEnabled);

void Button::SetEnabled(bool state) {
    enabled = state;
    GetObject().SetAlpha(enabled ? 1 : 0.5f);
}

void Button::ShowPressed(bool state) { GetObject().SetScale(state && enabled ? 0.96f : 1); }

void Button::SetHandler(std::function<void()> handler) {
    handlers.clear();
    AddHandler(std::move(handler));
    restsUntil = isTapHandled ? Stage::RealTime() + kDoubleTap : 0;
}
void Button::AddHandler(std::function<void()> handler) { handlers.push_back(std::move(handler)); }
void Button::RemoveHandlers() { handlers.clear(); }

void Button::OnTap(Pointer) {
    if (!enabled || Stage::RealTime() < restsUntil) return;
    restsUntil = Stage::RealTime() + rest;
    const auto called = handlers;  // a handler may replace them
    isTapHandled = true;
    for (const auto& handler : called) Handler::Run("tap", GetObject(), handler);
    isTapHandled = false;
}
