#include "engine/Input.h"

#include <cmath>

#include "engine/Handler.h"
#include "engine/Stage.h"

namespace {

struct State {
    bool pressed = false, moved = false;
    Vec2 start;
    Handle<Component> tapped, dragged;
    Handle<Component> focus;
};
State& Now() {
    static State state;
    return state;
}

// The first component that fits, from the object under the point up through its ancestors.
template <class Fits>
Component* FirstAt(Vec2 point, Fits fits) {
    for (const Object* object = Stage::ObjectAt(point); object; object = object->Parent())
        for (const auto& component : object->Components())
            if (fits(*component)) return component.get();
    return nullptr;
}

Pointer In(const Component& component, Vec2 point) {
    return {Stage::ToLocal(component.GetObject(), point), {point.x, kScreenHeight - point.y}};
}

// Calls one of the component's finger hooks as a handler; nothing when it is gone.
void Tell(const Handle<Component>& target, void (Component::*hook)(Pointer), Vec2 point) {
    if (target) Handler::Run(target->GetObject().Path(), [&] { (target.Get()->*hook)(In(*target, point)); });
}

TextTarget* Typist() { return dynamic_cast<TextTarget*>(Now().focus.Get()); }

}  // namespace

Component* Input::TapTargetAt(Vec2 point) {
    return FirstAt(point, [](const Component& each) { return each.TakesTaps(); });
}

void Input::Press(Vec2 point) {
    State& state = Now();
    if (state.pressed) return;
    state = {true,       false, point, TapTargetAt(point), FirstAt(point, [](auto& each) { return each.TakesDrags(); }),
             state.focus};
    if (state.focus && state.focus.Get() != state.tapped.Get()) SetFocus(nullptr);
    Tell(state.tapped, &Component::OnPress, point);
}

void Input::Move(Vec2 point) {
    State& state = Now();
    if (!state.pressed || !state.dragged) return;
    if (!state.moved) {
        if (std::hypot(point.x - state.start.x, point.y - state.start.y) < kTapReach) return;
        state.moved = true;
        if (state.tapped.Get() != state.dragged.Get()) Tell(state.tapped, &Component::OnLeave, point);
        Tell(state.dragged, &Component::OnDragBegin, state.start);
    }
    Tell(state.dragged, &Component::OnDrag, point);
}

void Input::Release(Vec2 point) {
    Move(point);
    State& state = Now();
    if (!state.pressed) return;
    state.pressed = false;
    const Handle<Component> tapped = state.tapped;
    const bool moved = state.moved;
    Tell(tapped, &Component::OnRelease, point);
    if (moved) Tell(state.dragged, &Component::OnDragEnd, point);
    else if (tapped && TapTargetAt(point) == tapped.Get()) Tell(tapped, &Component::OnTap, point);
}

void Input::Cancel() {
    State& state = Now();
    if (!std::exchange(state.pressed, false)) return;
    Tell(state.tapped, &Component::OnLeave, state.start);
    if (state.moved) Tell(state.dragged, &Component::OnDragEnd, state.start);
}

void Input::Wheel(Vec2 point, float lines) {
    FirstAt(point, [lines](Component& each) {
        bool used = false;
        Handler::Run("wheel", [&] { used = each.OnWheel(lines); });
        return used;
    });
}

void Input::SetFocus(Component* target) {
    if (Now().focus.Get() == target) return;
    if (TextTarget* before = Typist()) before->OnFocus(false);
    Now().focus = target;
    if (TextTarget* after = Typist()) after->OnFocus(true);
}
Component* Input::Focus() { return Now().focus.Get(); }

void Input::Type(const std::string& text) {
    if (TextTarget* typist = Typist()) Handler::Run("typing", [&] { typist->OnText(text); });
}
void Input::Compose(const std::string& text) {
    if (TextTarget* typist = Typist()) Handler::Run("typing", [&] { typist->OnComposing(text); });
}
void Input::PressKey(TextTarget::Key key) {
    if (TextTarget* typist = Typist()) Handler::Run("typing", [&] { typist->OnKey(key); });
}
