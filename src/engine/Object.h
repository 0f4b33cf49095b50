// The tree of named objects that a scene is made of. An object has a place, children and components; what it shows and
// does, its components do.
#pragma once

#include <concepts>
#include <functional>
#include <limits>
#include <memory>
#include <string>
#include <string_view>
#include <typeinfo>
#include <utility>
#include <vector>

#include "engine/Geometry.h"

class Component;
class Object;

// How an object is placed in its parent, and how it places its own children. A length that is NaN was not given.
//
// In a parent that places its children freely, an axis with neither size nor insets fills the parent, one with a size
// alone is centred, and each inset ties its edge to the parent's. In a column, row or grid an object is as long as its
// content, takes its share of what is left over when it grows, and fills the parent across.
struct Box {
    static constexpr float kUnset = std::numeric_limits<float>::quiet_NaN();
    static constexpr float kFit = -1;  // as large as the content

    enum class Flow : unsigned char { Free, Column, Row, Grid };
    enum class Align : unsigned char { Stretch, Start, Center, End };

    float left = kUnset, top = kUnset, right = kUnset, bottom = kUnset;
    float width = kUnset, height = kUnset;
    float minWidth = 0, minHeight = 0;
    float maxHeight = 0;  // of what clips: as high as its content, but no higher; 0: as high as it is told
    float grow = 0;

    Flow flow = Flow::Free;
    Align align = Align::Stretch;  // children across the flow; in a grid: within their cell
    Align justify = Align::Start;  // children along the flow when none grows
    int columns = 0;               // of a grid; 0: as many as fit
    float gapX = 0, gapY = 0;
    float padLeft = 0, padTop = 0, padRight = 0, padBottom = 0;
};

// Points to an object or a component without keeping it: reads as gone once it was destroyed.
template <class T>
class Handle {
public:
    Handle() = default;
    Handle(T* target) : target(target), life(target ? target->Life() : std::weak_ptr<const bool>()) {}  // NOLINT

    T* Get() const { return life.expired() ? nullptr : target; }
    explicit operator bool() const { return Get() != nullptr; }
    T* operator->() const { return &**this; }
    T& operator*() const {
        T* found = Get();
        if (!found) throw std::runtime_error(std::string("used after it was destroyed: ") + typeid(T).name());
        return *found;
    }

private:
    T* target = nullptr;
    std::weak_ptr<const bool> life;
};

class Object {
public:
    explicit Object(std::string name);
    ~Object();
    Object(const Object&) = delete;
    Object& operator=(const Object&) = delete;

    const std::string& Name() const { return name; }
    void SetName(std::string newName) { name = std::move(newName); }
    std::string Path() const;  // "Main/Panel_Bag/Canvas", for messages; also right after it was destroyed

    // --- The tree ---
    Object* Parent() const { return parent; }
    const std::vector<std::unique_ptr<Object>>& Children() const;
    // The first match in child order, hidden objects too; a path's names are parted by "/". Null when there is none.
    // Objects without a name only group others for their placement: paths pass through them.
    Object* Find(std::string_view path) const;
    // The same for a child that must be there: raises an error that names the path and this object.
    Object& Child(std::string_view path) const;
    Object& AddChild(std::string childName);
    Object& AddChild(std::unique_ptr<Object> child);

    void SetParent(Object& newParent);
    // Above its siblings, but below those of a higher layer: toasts stay above panels.
    void MoveToFront();
    void SetLayer(int newLayer) { layer = newLayer; }

    // Detaches it at once; it is freed a frame later, so the handler that did it may go on.
    void Destroy();

    // --- Activity ---
    bool IsActive() const { return active; }  // its own flag
    bool IsShown() const { return shown; }    // it and all its ancestors are active, and it hangs in the tree
    void SetActive(bool state);
    // A floating object (a panel, a dialog) moves to the front each time it is shown anew.
    void SetFloats(bool state) { floats = state; }

    // --- Components ---
    template <class C>
    C* FindComponent() const {
        for (const auto& component : Components())
            if (C* found = dynamic_cast<C*>(component.get())) return found;
        return nullptr;
    }
    template <class C>
    C& Get() const {
        if (C* found = FindComponent<C>()) return *found;
        MissingComponent(typeid(C));
    }
    template <class C>
    C& Get(std::string_view path) const {
        return Child(path).Get<C>();
    }
    template <std::derived_from<Component> C>
    C& Add() {
        auto component = std::make_unique<C>();
        C& added = *component;
        // Only components that have an OnFrame of their own are called each frame.
        const bool framed = !std::same_as<decltype(&C::OnFrame), void (Component::*)(float)>;
        AddComponent(std::move(component), framed);
        return added;
    }
    const std::vector<std::unique_ptr<Component>>& Components() const;

    // --- Place ---
    const Box& GetBox() const { return box; }
    void SetBox(const Box& newBox);
    Rect Area() const;  // in the parent, as the layout placed it, y down
    Vec2 Size() const;
    Vec2 LocalPosition() const;  // its centre from the parent's centre, y up
    void SetLocalPosition(Vec2 position);
    // The distance of its upper left corner from its parent's. From then on the object is placed freely.
    void SetLeftTop(float left, float top);

    // How far it is from where the layout puts it, y down: for what is scrolled, or moves.
    Vec2 Offset() const { return offset; }
    void SetOffset(Vec2 newOffset);

    float Scale() const { return scale; }
    void SetScale(float newScale);
    float Rotation() const { return rotation; }  // degrees, against the clock
    void SetRotation(float degrees);
    float Alpha() const { return alpha; }  // of everything below it, 0 to 1
    void SetAlpha(float newAlpha);
    void SetClips(bool state);  // hides what its children draw outside its area
    // Lies above everything else on the screen, and nothing clips it: an unfolded list.
    void SetPops(bool state) { pops = state; }
    // Leaves nothing to be seen of the siblings below it, so they are not drawn. It rises, too.
    void SetCovers(bool state) { covers = state; }

    // Its content may have another size now. What only looks different calls Stage::LookChanged().
    void ContentChanged();

    // Rises into its place each time it is shown, and sinks when it is closed. Only its picture moves: for fingers and
    // code it is there, or gone, at once.
    void SetRises(bool state) { rises = state; }
    // The same for a shade: what it draws, without its children, comes and goes softly.
    void SetFades(bool state) { fades = state; }

    // A builder that fills the object when something first asks for its children or components, or shows it.
    void FillLater(std::function<void(Object&)> builder) { pending = std::move(builder); }

    std::weak_ptr<const bool> Life() const { return life; }

private:
    friend class Stage;      // shows, draws, frees, and finds what lies under a finger
    friend class Placement;  // measures and places

    void Fill() const;  // runs the builder
    // What changes where it is, and how, is drawn anew in both places.
    template <class T>
    void Change(T& value, const T& newValue);
    void UpdateShown();
    void MarkDestroyed();
    void AddComponent(std::unique_ptr<Component> component, bool framed);
    std::unique_ptr<Object> Detach();
    [[noreturn]] void MissingComponent(const std::type_info& type) const;

    std::string name;
    Object* parent = nullptr;
    const Object* formerParent = nullptr;  // of a destroyed one, until it is freed
    std::vector<std::unique_ptr<Object>> children;
    std::vector<std::unique_ptr<Component>> components;
    mutable std::function<void(Object&)> pending;
    std::shared_ptr<const bool> life = std::make_shared<const bool>(true);

    bool active = true, shown = false, destroyed = false, floats = false, clips = false, pops = false, rises = false;
    bool fades = false;
    bool covers = false;
    bool dirty = true;  // it, or something below it, must be measured and placed again
    int layer = 0;

    Box box;
    Rect area;      // where the layout put it
    Vec2 offset;    // moved away from there by code, y down
    Vec2 measured;  // the size of its content when it had `measuredFor` to fill
    float measuredFor = kNotMeasured;
    static constexpr float kNotMeasured = -2;
    float scale = 1, rotation = 0, alpha = 1;
};
