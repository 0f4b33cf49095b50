// What an object shows and does. Screens, widgets, cells and effects are components.
#pragma once

#include <functional>
#include <memory>
#include <optional>
#include <string>
#include <string_view>
#include <vector>

#include "engine/Object.h"
#include "engine/Routine.h"

class Canvas;

// A finger or the mouse, in the object's own units from its upper left corner (y down) and on the screen (y up).
struct Pointer {
    Vec2 local;
    Vec2 world;
};

class Component {
public:
    virtual ~Component();

    Object& GetObject() const { return *object; }
    std::weak_ptr<const bool> Life() const { return life; }

    // --- What the engine calls ---
    virtual void OnCreate() {}  // once, when its object is first shown, before its opener goes on
    virtual void OnShow() {}    // each time its object comes to be shown
    virtual void OnHide() {}
    virtual void OnDestroy() {}     // only when it was created
    virtual void OnFrame(float) {}  // each frame while shown, with the game seconds since the last

    // Its content's size when it has this width to fill (Box::kUnset: any). The object is as large as the largest.
    virtual std::optional<Vec2> Measure(float) { return std::nullopt; }
    // In the object's own units, (0, 0) being its upper left corner. Children lie above.
    virtual void Draw(Canvas&) {}
    virtual void DrawAbove(Canvas&) {}  // the same, above the children

    // --- Fingers ---
    // Whether a finger stops here instead of reaching what lies below.
    virtual bool IsSolid(Pointer) const { return false; }
    virtual bool TakesTaps() const { return false; }
    virtual bool TakesDrags() const { return false; }
    virtual bool IsRunning() const { return false; }  // after a drag: the next finger stops it, and taps nothing
    virtual void OnPress(Pointer) {}
    virtual void OnRelease(Pointer) {}  // wherever the finger is now
    virtual void OnLeave(Pointer) {}    // it left the object's area, or the press became a drag
    virtual void OnTap(Pointer) {}
    virtual void OnDragBegin(Pointer) {}
    virtual void OnDrag(Pointer) {}
    virtual void OnDragEnd(Pointer) {}
    virtual bool OnWheel(float) { return false; }  // lines, up is positive; true when it was used

    // --- Time ---
    // Calls once, after this many seconds of game time; hidden objects' calls come too. Gone with the object.
    void Delay(float seconds, std::function<void()> call);
    void CancelDelays();
    // Runs until its first wait at once; ends when the object is hidden.
    RoutineHandle Start(Routine routine);

private:
    friend class Object;
    friend class Stage;

    Object* object = nullptr;
    bool created = false;
    std::shared_ptr<const bool> life = std::make_shared<const bool>(true);
};

// Makes a component known to layout files by its class name, in its .cpp:
//     const Register<Panel_Bag> registered;
// The same with a value that they may set:
//     const auto registered = Register<comFenYe>().Value("pageSize", &comFenYe::pageSize);
// Values are ints, floats, bools ("1", "0"), std::strings, Colors and lists of texts parted by ",".
class ComponentType {
public:
    using Setter = std::function<bool(Component&, std::string_view)>;  // false when the text is no such value

    std::string name;
    std::function<Component&(Object&)> add;
    std::vector<std::pair<std::string, Setter>> setters;

    static const ComponentType* Find(std::string_view name);
    static std::string NameOf(const std::type_info& type);  // without its namespace
};

namespace component_detail {
bool Parse(std::string_view text, int& value);
bool Parse(std::string_view text, float& value);
bool Parse(std::string_view text, double& value);
bool Parse(std::string_view text, bool& value);
bool Parse(std::string_view text, std::string& value);
bool Parse(std::string_view text, Color& value);
bool Parse(std::string_view text, Box::Align& value);
bool Parse(std::string_view text, Box::Flow& value);
bool Parse(std::string_view text, std::vector<std::string>& value);
ComponentType& Enter(ComponentType type);
}  // namespace component_detail

template <class C>
class Register {
public:
    Register()
        : type(component_detail::Enter(
              {ComponentType::NameOf(typeid(C)), [](Object& object) -> Component& { return object.Add<C>(); }, {}})) {}

    // A member, or an operation that takes the value: .Value("text", &Label::SetText)
    template <class T, class Owner>
    Register& Value(std::string name, T Owner::*member) {
        type.setters.emplace_back(std::move(name), [member](Component& component, std::string_view text) {
            auto& target = static_cast<C&>(component);
            if constexpr (std::is_member_object_pointer_v<T Owner::*>) {
                return component_detail::Parse(text, target.*member);
            } else {
                return Call(target, member, text);
            }
        });
        return *this;
    }

private:
    template <class Owner, class Argument>
    static bool Call(C& target, void (Owner::*operation)(Argument), std::string_view text) {
        std::conditional_t<std::same_as<std::remove_cvref_t<Argument>, std::string_view>, std::string,
                           std::remove_cvref_t<Argument>>
            value{};
        if (!component_detail::Parse(text, value)) return false;
        (target.*operation)(value);
        return true;
    }

    ComponentType& type;
};
