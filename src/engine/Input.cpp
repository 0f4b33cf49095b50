#include "engine/Input.h"

#include <algorithm>
#include <cmath>
#include <utility>
#include <vector>

#include "engine/Handler.h"
#include "engine/Search.h"
#include "engine/Stage.h"

namespace {

// A finger speaks to two objects: what it may tap, and what it may drag (often the list that holds the tapped cell).
constexpr double kSurprise = 0.4;  // seconds. Whoever taps later has seen it
constexpr double kReading = 0.5;   // what has opened under the finger is to be read first
constexpr double kGlance = 0.2;    // nobody sees what has opened and taps there sooner
constexpr double kAnswers = 0.1;   // what opens so soon after a tap was asked for
constexpr double kDoubleTap = 0.3;

struct LastTap {
    double touched = -1, handled = -1;  // when the finger came, and went
    Vec2 place;
    Handle<Object> tapped;
    Handle<const Object> opened;  // by it
};
struct State {
    double touched = 0;
    bool pressed = false, dragging = false, left = false;
    bool hasTyped = false, endsTyping = false;
    Vec2 start;
    Handle<Object> met;  // there, and where on it
    Vec2 place;
    Handle<Object> tapped, dragged;
    LastTap last;
    Handle<Component> focus;
};
struct New {
    Handle<const Object> object;
    double since;
};
std::vector<New>& Surprises() {
    static std::vector<New> surprises;
    return surprises;
}
State& Now() {
    static State state;
    return state;
}

template <class Fits>
bool Has(const Object* object, Fits fits) {
    return object && std::ranges::any_of(object->Components(), [&](const auto& each) { return fits(*each); });
}

// The first object with a component that fits, from the one under the point up through its ancestors.
template <class Fits>
Object* FirstAt(Vec2 point, Fits fits) {
    Object* object = Stage::ObjectAt(point);
    while (object && !Has(object, fits)) object = object->Parent();
    return object;
}

bool TakesTaps(const Component& component) { return component.TakesTaps(); }
bool TakesDrags(const Component& component) { return component.TakesDrags(); }
bool IsRunning(const Component& component) { return component.IsRunning(); }

// What a finger may have meant that met nothing to tap, or something large with a small button upon it: the nearest
// object that, grown to the size of a finger, holds the point. It must be seen where it lies nearest.
struct Nearest {
    Vec2 point;
    const Object* met;  // what lies below that is out of reach
    Object* found = nullptr;
    float distance = 1e9f;
    const Object* ground = nullptr;  // the large one: only what lies upon it counts
};

bool LiesUpon(const Object& object, const Object& ground) {
    if (IsWithin(&object, ground)) return true;
    const Vec2 size = ground.Size(), begin = Stage::ToLocal(ground, Stage::ToScreen(object, {})),
               end = Stage::ToLocal(ground, Stage::ToScreen(object, object.Size()));
    return begin.x >= 0 && begin.y >= 0 && end.x <= size.x && end.y <= size.y;
}

void Consider(Object& object, Nearest& nearest) {
    if (!Has(&object, TakesTaps)) return;
    const Vec2 local = Stage::ToLocal(object, nearest.point), size = object.Size();
    const Vec2 edge = {std::clamp(local.x, 1.f, std::max(1.f, size.x - 1)),
                       std::clamp(local.y, 1.f, std::max(1.f, size.y - 1))};
    const Vec2 way = local - edge;
    const auto reaches = [](float away, float length) {
        return std::abs(away) * 2 <= std::max(0.f, Input::kFinger - length) + 2;
    };
    const float distance = std::hypot(way.x, way.y);
    if (!reaches(way.x, size.x) || !reaches(way.y, size.y) || distance >= nearest.distance) return;
    if (nearest.ground && !LiesUpon(object, *nearest.ground)) return;
    if (FirstAt(Stage::ToScreen(object, edge), TakesTaps) != &object) return;
    nearest.found = &object;
    nearest.distance = distance;
}

// From the top down; true when what the finger met was reached.
bool Search(Object& object, Nearest& nearest) {
    for (size_t i = object.Children().size(); i-- > 0;)
        if (Object& child = *object.Children()[i]; child.IsShown() && Search(child, nearest)) return true;
    if (&object == nearest.met) return true;
    Consider(object, nearest);
    return false;
}

// Calls a finger hook of all the object's components that take fingers, as handlers. One of them may end the object.
void Tell(const Handle<Object>& target, void (Component::*hook)(Pointer), Vec2 point) {
    if (!target) return;
    const Pointer pointer = {Stage::ToLocal(*target, point), {point.x, kScreenHeight - point.y}};
    for (size_t i = 0; target && i < target->Components().size(); ++i) {
        Component& component = *target->Components()[i];
        if (!TakesTaps(component) && !TakesDrags(component)) continue;
        Handler::Run("touch", *target, [&] { (component.*hook)(pointer); });
    }
}

// What was under the finger may have moved on since.
bool IsOnTapped(Vec2 point) {
    const State& state = Now();
    const auto isThere = [&](Vec2 at) { return Input::TapTargetAt(at) == state.tapped.Get(); };
    const Vec2 way = point - state.start;
    if (std::hypot(way.x, way.y) < Input::kTapReach && isThere(state.start)) return true;  // it rolled over the rim
    return isThere(point) || (state.met && isThere(point + Stage::ToScreen(*state.met, state.place) - state.start));
}

void Leave(Vec2 point) {
    if (!std::exchange(Now().left, true)) Tell(Now().tapped, &Component::OnLeave, point);
}

TextTarget* Typist() { return dynamic_cast<TextTarget*>(Now().focus.Get()); }

template <class Call>
void TellTypist(Call call) {
    if (TextTarget* typist = Typist()) Handler::Run("typing", Now().focus->GetObject(), [&] { call(*typist); });
}

// The second half of a double tap whose first has opened, closed or moved something: it isn't meant for what lies there
// now. What has just opened nobody has read yet, however slowly he taps.
bool IsEcho(const LastTap& last, Vec2 point) {
    const Vec2 way = point - last.place;
    const bool isUnread = last.opened && IsWithin(Stage::ObjectAt(point), *last.opened);
    if (isUnread && Stage::RealTime() - last.handled < kGlance) return true;
    return Stage::RealTime() - last.touched < (isUnread ? kReading : kDoubleTap) &&
           std::hypot(way.x, way.y) * 2 < Input::kFinger &&
           (!last.tapped || Input::TapTargetAt(last.place) != last.tapped.Get());
}

}  // namespace

Object* Input::TapTargetAt(Vec2 point) {
    Nearest nearest{point, Stage::ObjectAt(point)};
    if (Object* hit = FirstAt(point, TakesTaps)) {
        const Vec2 way = Stage::ToLocal(*hit, point) - hit->Size() * 0.5f;
        nearest = {point, hit, hit, std::hypot(way.x, way.y), hit};  // its middle is its own
    }
    Search(Stage::Root(), nearest);
    return nearest.found;
}

void Input::Opened(const Object& object) {
    const double now = Stage::RealTime();
    std::erase_if(Surprises(), [&](const New& each) { return !each.object || now - each.since >= kSurprise; });
    if (now - Now().last.handled < kAnswers) Now().last.opened = &object;
    else Surprises().push_back({&object, now});
}

bool Input::IsTooNew(const Object* object) {
    return std::ranges::any_of(Surprises(), [&](const New& each) {
        return each.object && Stage::RealTime() - each.since < kSurprise && IsWithin(object, *each.object);
    });
}

void Input::Press(Vec2 point) {
    Stage::EndMotion();
    State& state = Now();
    Object* const met = Stage::ObjectAt(point);
    if (state.pressed || IsTooNew(met)) return;
    const bool isEcho = IsEcho(state.last, point);
    Object* dragged = FirstAt(point, TakesDrags);
    Object* const tapped = isEcho || Has(dragged, IsRunning) ? nullptr : TapTargetAt(point);
    if (!dragged && Has(tapped, TakesDrags)) dragged = tapped;  // a knob is taken from as near as it is tapped
    state = {.touched = Stage::RealTime(),
             .pressed = true,
             .hasTyped = state.hasTyped,
             .start = point,
             .met = met,
             .place = met ? Stage::ToLocal(*met, point) : Vec2{},
             .tapped = tapped,
             .dragged = dragged,
             .last = state.last,
             .focus = state.focus};
    if (state.focus && !isEcho && &state.focus->GetObject() != state.tapped.Get()) {
        state.endsTyping = state.hasTyped;
        SetFocus(nullptr);
    }
    Tell(state.tapped, &Component::OnPress, point);
    if (state.dragged.Get() != state.tapped.Get()) Tell(state.dragged, &Component::OnPress, point);
}

bool Input::IsTouched() { return Now().pressed; }
bool Input::EndsTyping() { return Now().endsTyping; }
double Input::SinceTouch() { return Stage::RealTime() - Now().touched; }

void Input::Move(Vec2 point) {
    State& state = Now();
    if (!state.pressed) return;
    const Vec2 way = point - state.start;
    if (!state.dragging && std::hypot(way.x, way.y) >= (state.dragged ? kTapReach : kFinger)) {
        state.dragging = true;
        Leave(point);
        Tell(state.dragged, &Component::OnDragBegin, state.start);
    }
    if (state.dragging) Tell(state.dragged, &Component::OnDrag, point);
    else if (!IsOnTapped(point)) Leave(point);
}

void Input::Release(Vec2 point) {
    Move(point);
    State& state = Now();
    if (!std::exchange(state.pressed, false)) return;
    const Handle<Object> tapped = state.tapped;
    const bool tap = !state.dragging && tapped && IsOnTapped(point);
    if (state.dragging) Tell(state.dragged, &Component::OnDragEnd, point);
    Tell(tapped, &Component::OnRelease, point);
    // Also when something has opened under the finger meanwhile.
    if (tapped && !state.dragging) state.last = {.touched = state.touched, .place = state.start, .tapped = tapped};
    if (!tap) return;
    state.last.handled = Stage::RealTime();
    Tell(tapped, &Component::OnTap, point);
}

void Input::Cancel() {
    State& state = Now();
    if (!std::exchange(state.pressed, false)) return;
    Leave(state.start);
    if (state.dragging) Tell(state.dragged, &Component::OnDragEnd, state.start);
}

void Input::Wheel(Vec2 point, float lines) {
    FirstAt(point, [lines](Component& each) {
        bool used = false;
        Handler::Run("wheel", each.GetObject(), [&] { used = each.OnWheel(lines); });
        return used;
    });
}

void Input::SetFocus(Component* target) {
    if (Now().focus.Get() == target) return;
    TellTypist([](TextTarget& before) { before.OnFocus(false); });
    Now().focus = target;
    Now().hasTyped = false;
    TellTypist([](TextTarget& after) { after.OnFocus(true); });
}
Component* Input::Focus() { return Now().focus.Get(); }

void Input::Type(const std::string& text) {
    Now().hasTyped = true;
    TellTypist([&](TextTarget& typist) { typist.OnText(text); });
}
void Input::Compose(const std::string& text) {
    Now().hasTyped |= !text.empty();
    TellTypist([&](TextTarget& typist) { typist.OnComposing(text); });
}
void Input::PressKey(TextTarget::Key key) {
    Now().hasTyped = true;  // it may erase or paste
    if (Typist()) TellTypist([&](TextTarget& typist) { typist.OnKey(key); });
    else if (key == TextTarget::Key::Escape && onEscape) Handler::Run("escape", onEscape);
}
