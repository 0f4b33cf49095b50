#include "engine/Object.h"

#include <algorithm>
#include <cmath>
#include <stdexcept>

#include "engine/Component.h"
#include "engine/Handler.h"
#include "engine/Stage.h"

Object::Object(std::string name) : name(std::move(name)) {}
Object::~Object() = default;

std::string Object::Path() const {
    const Object* holder = parent ? parent : formerParent;
    const std::string above = holder && (holder->parent || holder->formerParent) ? holder->Path() : "";
    return above.empty() || name.empty() ? above + name : above + "/" + name;
}

void Object::Fill() const {
    if (pending) std::exchange(pending, nullptr)(const_cast<Object&>(*this));
}

// --- The tree ---

const std::vector<std::unique_ptr<Object>>& Object::Children() const {
    Fill();
    return children;
}

Object* Object::Find(std::string_view path) const {
    const std::string_view first = path.substr(0, path.find('/'));
    for (const auto& child : Children()) {
        if (child->name.empty())
            if (Object* found = child->Find(path)) return found;
        if (child->name != first) continue;
        if (first.size() == path.size()) return child.get();
        if (Object* found = child->Find(path.substr(first.size() + 1))) return found;
    }
    return nullptr;
}

Object& Object::Child(std::string_view path) const {
    if (Object* found = Find(path)) return *found;
    throw std::runtime_error("\"" + std::string(path) + "\" is missing below " + Path());
}

Object& Object::AddChild(std::string childName) { return AddChild(std::make_unique<Object>(std::move(childName))); }

Object& Object::AddChild(std::unique_ptr<Object> child) {
    Fill();
    Object& added = *child;
    added.parent = this;
    children.push_back(std::move(child));
    ContentChanged();
    added.UpdateShown();
    return added;
}

std::unique_ptr<Object> Object::Detach() {
    auto& siblings = parent->children;
    const auto place =
        std::find_if(siblings.begin(), siblings.end(), [this](auto& each) { return each.get() == this; });
    std::unique_ptr<Object> self = std::move(*place);
    siblings.erase(place);
    parent->ContentChanged();
    parent = nullptr;
    return self;
}

void Object::SetParent(Object& newParent) {
    for (const Object* above = &newParent; above; above = above->parent)
        if (above == this) throw std::logic_error(Path() + " cannot hang below itself");
    if (destroyed || newParent.destroyed) throw std::logic_error(Path() + " was destroyed");
    if (&newParent != parent) newParent.AddChild(Detach());
}

void Object::MoveToFront() {
    if (!parent) return;
    auto& siblings = parent->children;
    auto place = std::find_if(siblings.begin(), siblings.end(), [this](auto& each) { return each.get() == this; });
    const auto staysAbove = [this](const Object& each) {  // what floats moves by itself once it is shown
        return each.layer > layer && (each.shown || !each.floats);
    };
    for (; std::next(place) != siblings.end() && !staysAbove(**std::next(place)); ++place)
        std::swap(*place, *std::next(place));
    parent->ContentChanged();
}

void Object::Destroy() {
    if (destroyed || !parent) return;
    active = false;
    UpdateShown();
    if (destroyed) return;  // one of its hooks was quicker
    MarkDestroyed();
    formerParent = parent;
    Stage::Bury(Detach());
}

void Object::MarkDestroyed() {
    destroyed = true;
    pending = nullptr;
    for (const auto& component : components) {
        if (component->created) Handler::Run("destroying", *this, [&] { component->OnDestroy(); });
        component->life.reset();
    }
    for (const auto& child : children) child->MarkDestroyed();
    life.reset();
}

// --- Activity ---

void Object::SetActive(bool state) {
    if (active == state || destroyed) return;
    active = state;
    if (parent) parent->ContentChanged();
    UpdateShown();
}

void Object::UpdateShown() {
    const bool now = active && !destroyed && parent && parent->shown;
    if (now == shown) return;
    if (now) Fill();             // complete before its first hook
    if (now && !active) return;  // so its layout says
    shown = now;
    Stage::LookChanged();
    if (shown && floats) MoveToFront();
    if (rises || covers || fades) shown ? Stage::Raise(*this) : Stage::Sink(*this);
    // Hooks may add, hide or destroy what is walked here; nothing is freed before the end of the frame.
    for (size_t i = 0; i < components.size() && shown == now; ++i) {
        Component& component = *components[i];
        if (!shown) Stage::StopRoutines(component);
        Handler::Run(shown ? "showing" : "hiding", *this, [&] {
            if (!shown) return component.OnHide();
            if (!std::exchange(component.created, true)) component.OnCreate();
            component.OnShow();
        });
    }
    std::vector<Object*> below;
    for (const auto& child : children) below.push_back(child.get());
    for (Object* child : below)
        if (child->parent == this) child->UpdateShown();
}

// --- Components ---

const std::vector<std::unique_ptr<Component>>& Object::Components() const {
    Fill();
    return components;
}

void Object::AddComponent(std::unique_ptr<Component> component, bool framed) {
    Component& added = *component;
    added.object = this;
    components.push_back(std::move(component));
    if (framed) Stage::CallEachFrame(added);
    ContentChanged();
    if (!shown) return;
    Handler::Run("showing", *this, [&] {
        added.created = true;
        added.OnCreate();
        added.OnShow();
    });
}

void Object::MissingComponent(const std::type_info& type) const {
    throw std::runtime_error(Path() + " has no " + ComponentType::NameOf(type));
}

// --- Place ---

void Object::SetBox(const Box& newBox) {
    box = newBox;
    ContentChanged();
}

void Object::ContentChanged() {
    Stage::LookChanged();
    measuredFor = kNotMeasured;
    for (Object* each = this; each && !each->dirty; each = each->parent) {
        each->dirty = true;
        each->measuredFor = kNotMeasured;
    }
}

Rect Object::Area() const {
    Stage::Place();
    return {area.x + offset.x, area.y + offset.y, area.width, area.height};
}

Vec2 Object::Size() const {
    Stage::Place();
    return {area.width, area.height};
}

namespace {
Vec2 Flipped(Vec2 vector) { return {vector.x, -vector.y}; }
}  // namespace

Vec2 Object::LocalPosition() const {
    if (!parent) return {};
    return Flipped(Area().Middle() - parent->Size() * 0.5f);
}

void Object::SetLocalPosition(Vec2 position) { SetOffset(offset + Flipped(position - LocalPosition())); }

void Object::SetLeftTop(float left, float top) {
    const Vec2 size = Size();
    Box placed = box;
    placed.left = left, placed.top = top;
    placed.right = placed.bottom = Box::kUnset;
    if (std::isnan(placed.width)) placed.width = size.x;
    if (std::isnan(placed.height)) placed.height = size.y;
    offset = {};
    SetBox(placed);
}

template <class T>
void Object::Change(T& value, const T& newValue) {
    if (value == newValue) return;
    Stage::LookChanged(*this);
    value = newValue;
    Stage::LookChanged(*this);
}

void Object::SetOffset(Vec2 newOffset) { Change(offset, newOffset); }
void Object::SetScale(float newScale) { Change(scale, newScale); }
void Object::SetRotation(float degrees) { Change(rotation, degrees); }
void Object::SetAlpha(float newAlpha) { Change(alpha, newAlpha); }
void Object::SetClips(bool state) {
    clips = state;
    ContentChanged();
}
