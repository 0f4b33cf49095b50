#include "engine/Button.h"

#include "engine/Handler.h"
#include "engine/Stage.h"

namespace {
const auto registered = Register<Button>("Button").Value("enabled", &Button::SetEnabled);
}

void Button::SetEnabled(bool state) {
    enabled = state;
    GetObject().SetAlpha(1);
    Stage::LookChanged();
}

void Button::SetHandler(std::function<void()> handler) {
    handlers.clear();
    handlers.push_back(std::move(handler));
}
void Button::AddHandler(std::function<void()> handler) { handlers.push_back(std::move(handler)); }
void Button::RemoveHandlers() { handlers.clear(); }

void Button::OnTap(Pointer) {
    if (!enabled) return;
    const auto called = handlers;  // a handler may replace them
    for (const auto& handler : called) Handler::Run(GetObject().Path(), handler);
}
