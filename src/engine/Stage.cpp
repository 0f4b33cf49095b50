#include "engine/Stage.h"

#include <algorithm>
#include <cmath>
#include <deque>
#include <map>
#include <numbers>
#include <optional>
#include <stdexcept>
#include <vector>

#include "engine/Canvas.h"
#include "engine/Component.h"
#include "engine/Handler.h"
#include "engine/Input.h"
#include "engine/Layout.h"
#include "engine/Picture.h"
#include "engine/Placement.h"
#include "engine/Tween.h"

namespace {

struct DelayedCall {
    Handle<Component> owner;
    std::function<void()> call;
};

struct RunningRoutine {
    Handle<Component> owner;
    Routine routine;
    std::shared_ptr<bool> running = std::make_shared<bool>(true);
    double due = 0;  // when it goes on
};

// What is on its way, and since when. The objects are never looked into: they may be gone.
using Moving = std::map<const Object*, double>;

constexpr double kRiseTime = 0.2, kSinkTime = 0.1;
constexpr float kRiseHeight = 90;
constexpr int kPatience = 5;

struct State {
    double gameTime = 0, realTime = 0;
    float timeScale = 1;
    bool lookChanged = true;
    std::vector<Rect> changes;  // where something looks different, when not everywhere

    std::string sceneName;

    std::map<std::pair<double, uint64_t>, DelayedCall> delayed;  // by due time, then by order of asking
    uint64_t calls = 0;
    std::vector<std::shared_ptr<RunningRoutine>> routines;
    std::vector<Handle<Component>> framed;

    std::vector<std::pair<const Object*, Canvas::State>> popped;  // while a frame is drawn
    Moving rising, sinking;                                       // the latter were closed, and are seen for a moment
    int patience = 0;  // frames that what has opened may still wait for its pictures, before it is seen
    std::deque<std::pair<std::string, Vec2>> ahead;  // pictures to be drawn beforehand

    std::vector<std::unique_ptr<Object>> buried, gone;  // freed last but the tree, since hooks may still name them
    std::unique_ptr<Object> root;
};

State& Now() {
    static State state;
    return state;
}

bool hasMotion = false;

// How much of its way an object has still before it, when it rises, or behind it, when it sinks.
std::optional<float> Away(const Moving& moving, const Object& object) {
    const auto found = moving.find(&object);
    if (found == moving.end()) return {};
    const double passed = Now().realTime - found->second;
    const auto way = float(&moving == &Now().rising ? 1 - passed / kRiseTime : passed / kSinkTime);
    return std::clamp(way * way, 0.f, 1.f);
}

bool IsMoving(const Object& object) { return Now().rising.contains(&object) || Now().sinking.contains(&object); }

std::vector<std::function<void()>>& FrameHooks() {
    static std::vector<std::function<void()>> hooks;
    return hooks;
}

// Runs the routine to its next wait.
void Advance(RunningRoutine& running) {
    const bool goesOn = running.owner &&
                        Handler::Run("routine", running.owner->GetObject(), [&] { running.routine.Resume(); }) &&
                        !running.routine.IsDone();
    *running.running = goesOn && *running.running;  // it may have been stopped by now
    running.due = Stage::GameTime() + running.routine.WaitsFor();
}

void RunDelayedCalls() {
    State& state = Now();
    const uint64_t asked = state.calls;  // what these calls ask for comes in the next frame at the earliest
    for (auto next = state.delayed.begin(); next != state.delayed.end() && next->first.first <= state.gameTime;) {
        if (next->first.second >= asked) {
            ++next;
            continue;
        }
        const DelayedCall due = std::move(next->second);
        state.delayed.erase(next);
        if (due.owner) Handler::Run("delayed call", due.owner->GetObject(), due.call);
        next = state.delayed.begin();
    }
}

void RunRoutines() {
    State& state = Now();
    const auto running = state.routines;
    for (const auto& routine : running)
        if (*routine->running && routine->due <= state.gameTime) Advance(*routine);
    std::erase_if(state.routines, [](const auto& each) { return !*each->running; });
}

void RunFrameCalls(float seconds) {
    State& state = Now();
    for (size_t i = 0; i < state.framed.size(); ++i) {
        Component* component = state.framed[i].Get();
        if (component && component->GetObject().IsShown())
            Handler::Run("frame", component->GetObject(), [&] { component->OnFrame(seconds); });
    }
    std::erase_if(state.framed, [](const auto& each) { return !each; });
}

Vec2 Turned(Vec2 point, float degrees, Vec2 around) {
    const float angle = -degrees * std::numbers::pi_v<float> / 180;
    const Vec2 from = point - around;
    return around + Vec2{from.x * std::cos(angle) - from.y * std::sin(angle),
                         from.x * std::sin(angle) + from.y * std::cos(angle)};
}

}  // namespace

Object& Stage::Root() {
    State& state = Now();
    if (!state.root) {
        state.root = std::make_unique<Object>("Root");
        state.root->shown = true;
    }
    return *state.root;
}

// --- Scenes ---

void Stage::LoadScene(std::string_view name) {
    Handler::Afterwards([name = std::string(name)] {
        auto scene = Layout::Build(name);  // a scene that cannot be built leaves the old one in its place
        while (!Root().Children().empty()) Root().Children().back()->Destroy();
        Now().sceneName = name;
        Input::Opened(Root().AddChild(std::move(scene)));
        if (hasMotion) Now().patience = kPatience;
    });
}

const std::string& Stage::SceneName() { return Now().sceneName; }

// --- Time ---

double Stage::GameTime() { return Now().gameTime; }
double Stage::RealTime() { return Now().realTime; }
float Stage::TimeScale() { return Now().timeScale; }
void Stage::SetTimeScale(float scale) { Now().timeScale = scale; }

void Stage::Frame(double realSeconds) {
    State& state = Now();
    const double gameSeconds = realSeconds * state.timeScale;
    state.realTime += realSeconds;
    state.gameTime += gameSeconds;

    RunDelayedCalls();
    RunRoutines();
    Tween::Advance(float(gameSeconds));
    RunFrameCalls(float(gameSeconds));
    for (const auto& hook : FrameHooks()) hook();
    if (!state.rising.empty() || !state.sinking.empty()) LookChanged();
    std::erase_if(state.rising, [&](const auto& each) { return state.realTime > each.second + kRiseTime; });
    std::erase_if(state.sinking, [&](const auto& each) { return state.realTime > each.second + kSinkTime; });
    state.gone = std::exchange(state.buried, {});  // the frame that brings a new scene has enough to do
}

void Stage::AfterEachFrame(std::function<void()> callback) { FrameHooks().push_back(std::move(callback)); }

void Component::Delay(float seconds, std::function<void()> call) {
    State& state = Now();
    state.delayed.emplace(std::pair(state.gameTime + seconds, state.calls++), DelayedCall{this, std::move(call)});
}

void Component::CancelDelays() {
    std::erase_if(Now().delayed, [this](const auto& each) { return each.second.owner.Get() == this; });
}

RoutineHandle Component::Start(Routine routine) {
    if (!object->IsShown()) throw std::logic_error("a hidden object cannot start a routine: " + object->Path());
    const auto running = std::make_shared<RunningRoutine>(RunningRoutine{this, std::move(routine)});
    Now().routines.push_back(running);
    Advance(*running);
    return RoutineHandle(running->running);
}

void Stage::StopRoutines(const Component& component) {
    for (const auto& each : Now().routines)
        if (each->owner.Get() == &component) *each->running = false;
}

void Stage::CallEachFrame(Component& component) { Now().framed.emplace_back(&component); }
void Stage::Bury(std::unique_ptr<Object> object) { Now().buried.push_back(std::move(object)); }

// --- Drawing ---

void Stage::LookChanged() { Now().lookChanged = true; }

namespace {
Rect Around(const Rect& a, const Rect& b) {
    const float x = std::min(a.x, b.x), y = std::min(a.y, b.y);
    return {x, y, std::max(a.x + a.width, b.x + b.width) - x, std::max(a.y + a.height, b.y + b.height) - y};
}
float Size(const Rect& area) { return area.width * area.height; }
}  // namespace

// What clips shows nothing of its children outside its area.
void Stage::AddBounds(const Object& object, Rect& bounds) {
    if (!object.shown) return;
    const Vec2 size = {object.area.width, object.area.height};
    for (const Vec2 corner : {Vec2{}, {size.x, 0}, {0, size.y}, size}) {
        const Vec2 at = ToScreen(object, corner);
        bounds = Around(bounds, {at.x, at.y, 0, 0});
    }
    if (object.clips) return;
    for (const auto& child : object.children) AddBounds(*child, bounds);
}

void Stage::LookChanged(const Object& object) {
    constexpr size_t kApart = 12;    // more are joined: each costs a walk through the tree
    constexpr float kOverhang = 12;  // of letters and edges
    if (Now().lookChanged || !object.shown) return;
    const Vec2 corner = ToScreen(object, {});
    Rect bounds = {corner.x, corner.y, 0, 0};
    AddBounds(object, bounds);
    bounds = {bounds.x - kOverhang, bounds.y - kOverhang, bounds.width + 2 * kOverhang, bounds.height + 2 * kOverhang};
    // Joined with the one that then covers the least besides the two.
    auto& changes = Now().changes;
    const auto waste = [&](const Rect& each) { return Size(Around(each, bounds)) - Size(each) - Size(bounds); };
    const auto nearest = std::ranges::min_element(changes, {}, waste);
    if (nearest != changes.end() && (changes.size() == kApart || waste(*nearest) <= 0))
        *nearest = Around(*nearest, bounds);
    else changes.push_back(bounds);
}
void Stage::SetMotion(bool state) { hasMotion = state; }
bool Stage::HasMotion() { return hasMotion; }
void Stage::EndMotion() {
    if (Now().rising.empty() && Now().sinking.empty()) return;
    Now().rising.clear();
    Now().sinking.clear();
    LookChanged();
}
void Stage::Raise(const Object& object) {
    if (!hasMotion) return;
    Now().rising[&object] = Now().realTime;
    Now().patience = kPatience;
}
void Stage::Sink(const Object& object) {
    if (!hasMotion) return;
    const Object* closed = &object;
    while (closed->parent && !closed->parent->shown) closed = closed->parent;
    Now().sinking[closed] = Now().realTime;
}
bool Stage::NeedsDrawing() { return Now().lookChanged || !Now().changes.empty() || !Now().ahead.empty(); }
void Stage::Place() { Placement::Place(Root(), {kScreenWidth, kScreenHeight}); }

std::vector<Rect> Stage::DrawChanges(Canvas& canvas) {
    Place();
    const bool isAll = std::exchange(Now().lookChanged, false);
    std::vector<Rect> changes = std::exchange(Now().changes, {});
    if (isAll) {
        changes = {{0, 0, kScreenWidth, kScreenHeight}};
        canvas.Clear({0, 0, 0});
    }
    canvas.SetPatient(Now().patience > 0);
    for (const Rect& area : changes) {
        canvas.Save();
        canvas.Clip(area);
        if (!isAll) canvas.Fill(area, {0, 0, 0});
        Draw(canvas);
        canvas.Restore();
    }
    auto& ahead = Now().ahead;
    while (!ahead.empty() && canvas.Prepare(*Pictures::Get(ahead.front().first), ahead.front().second))
        ahead.pop_front();
    if (!canvas.IsWhole()) {
        LookChanged();  // the rest comes with the next frame
        if (Now().patience-- > 0) {
            for (auto& each : Now().rising) each.second = Now().realTime;
            return {};
        }
    }
    Now().patience = 0;
    return changes;
}

void Stage::Draw(Canvas& canvas) {
    Place();
    DrawObject(Root(), canvas);
    // What pops up is drawn where it belongs, but last and unclipped.
    const Canvas::State whole = canvas.Current();
    for (const auto& [object, place] : std::exchange(Now().popped, {})) {
        canvas.SetCurrent({place.a, place.b, place.dx, place.dy, place.alpha, whole.clipLeft, whole.clipTop,
                           whole.clipRight, whole.clipBottom});
        DrawObject(*object, canvas);
    }
    canvas.SetCurrent(whole);
}

void Stage::DrawAhead(std::string path, Vec2 size) {
    constexpr size_t kMost = 300;  // without a window nobody draws them
    auto& ahead = Now().ahead;
    if (ahead.size() == kMost) ahead.pop_front();
    ahead.emplace_back(std::move(path), size);
}

// The first child that is not covered. What still rises into its place covers nothing.
size_t Stage::FirstSeen(const Object& object) {
    for (size_t i = object.children.size(); i-- > 0;) {
        const auto& child = object.children[i];
        if (child->covers && child->shown && !IsMoving(*child)) return i;
    }
    return 0;
}

bool Stage::IsSeen(const Object& object) {
    if (!object.shown) return false;
    for (const Object* each = &object; each->parent; each = each->parent) {
        const auto& siblings = each->parent->children;
        for (size_t i = siblings.size(); siblings[--i].get() != each;)
            if (siblings[i]->covers && siblings[i]->shown) return false;
    }
    return true;
}

void Stage::DrawObject(const Object& object, Canvas& canvas, std::optional<float> sunk) {
    if (object.alpha <= 0) return;
    // What was closed is gone, unless it sinks, with all that was open in it.
    if (object.shown) sunk.reset();
    else if (!(sunk && object.active) && !(sunk = Away(Now().sinking, object))) return;
    const float away = sunk ? *sunk : Away(Now().rising, object).value_or(0);
    const Vec2 size = {object.area.width, object.area.height};
    canvas.Save();
    canvas.Move(Vec2{object.area.x, object.area.y} + object.offset);
    if (object.scale != 1) canvas.Scale(object.scale, size * 0.5f);
    if (object.rotation != 0) canvas.Rotate(object.rotation, size * 0.5f);
    if (object.alpha != 1) canvas.Fade(object.alpha);
    if (object.rises || object.covers) {
        const float pixel = canvas.Current().a;  // by whole ones: what it is made of stays as it was drawn
        canvas.Move({0, std::round(kRiseHeight * away * pixel) / pixel});
    }
    const bool visible = canvas.IsVisible({0, 0, size.x, size.y});
    if (visible) {
        canvas.Save();
        if (object.fades) canvas.Fade(1 - away);
        for (const auto& component : object.components) component->Draw(canvas);
        canvas.Restore();
    }
    if (object.clips) canvas.Clip({0, 0, size.x, size.y});
    const size_t first = FirstSeen(object);
    size_t moving = object.children.size();  // what covers the rest, but for the strip that it has left free
    while (moving > first && !(object.children[moving - 1]->covers && IsMoving(*object.children[moving - 1]))) --moving;
    for (size_t i = first; i < object.children.size(); ++i) {
        const auto& child = object.children[i];
        canvas.Save();
        if (i + 1 < moving) canvas.Clip({0, 0, size.x, kRiseHeight});
        if (child->pops && (child->shown || IsMoving(*child))) Now().popped.emplace_back(child.get(), canvas.Current());
        else DrawObject(*child, canvas, sunk);
        canvas.Restore();
    }
    if (visible)
        for (const auto& component : object.components) component->DrawAbove(canvas);
    canvas.Restore();
}

// --- Fingers ---

// From the parent's corner to the object's own.
Vec2 Stage::Into(const Object& object, Vec2 point) {
    const Vec2 middle = {object.area.width / 2, object.area.height / 2};
    point = point - Vec2{object.area.x, object.area.y} - object.offset;
    if (object.scale != 1) point = middle + (point - middle) * (object.scale == 0 ? 0 : 1 / object.scale);
    return object.rotation == 0 ? point : Turned(point, -object.rotation, middle);
}

Vec2 Stage::ToLocal(const Object& object, Vec2 point) {
    Place();
    return Into(object, object.parent ? ToLocal(*object.parent, point) : point);
}

Vec2 Stage::ToScreen(const Object& object, Vec2 local) {
    Place();
    const Vec2 middle = {object.area.width / 2, object.area.height / 2};
    if (object.rotation != 0) local = Turned(local, object.rotation, middle);
    if (object.scale != 1) local = middle + (local - middle) * object.scale;
    local = local + Vec2{object.area.x, object.area.y} + object.offset;
    return object.parent ? ToScreen(*object.parent, local) : local;
}

Object* Stage::ObjectAt(Vec2 point) {
    Place();
    if (Object* found = UnderPopped(Root(), point)) return found;
    return Under(Root(), point, {point.x, kScreenHeight - point.y});
}

Object* Stage::UnderPopped(Object& object, Vec2 point) {
    for (size_t i = object.children.size(); i-- > 0;) {
        Object& child = *object.children[i];
        if (!child.shown) continue;
        if (Object* found = UnderPopped(child, point)) return found;
        if (!child.pops) continue;
        if (Object* found = Under(child, ToLocal(object, point), {point.x, kScreenHeight - point.y})) return found;
    }
    return nullptr;
}

Object* Stage::Under(Object& object, Vec2 point, Vec2 world) {
    if (!object.shown) return nullptr;
    const Vec2 local = Into(object, point);
    const bool inside = Rect{0, 0, object.area.width, object.area.height}.Contains(local);
    if (object.clips && !inside) return nullptr;
    for (size_t i = object.children.size(); i-- > 0;)
        if (Object* found = object.children[i]->pops ? nullptr : Under(*object.children[i], local, world)) return found;
    if (!inside) return nullptr;
    const Pointer pointer{local, world};
    // What covers the screen has no holes, though some of its pictures take no fingers.
    const bool solid = object.covers ||
                       std::ranges::any_of(object.components, [&](const auto& each) { return each->IsSolid(pointer); });
    return solid ? &object : nullptr;
}

void Stage::Reset() {
    while (!Root().Children().empty()) Root().Children().back()->Destroy();
    const double realTime = RealTime();  // goes on
    Now() = State();
    Now().realTime = realTime;
}
