// Turns fingers, the mouse and keys into calls of the components they meet. Real fingers and simulated ones go the
// same way. Points are in units from the screen's upper left corner.
#pragma once

#include <functional>
#include <string>

#include "engine/Component.h"
#include "engine/Geometry.h"

// Takes what is typed while it has the focus.
class TextTarget {
public:
    enum class Key { Backspace, Delete, Left, Right, Up, Down, Home, End, Enter, Escape, Paste, Copy };

    virtual ~TextTarget() = default;
    virtual void OnText(const std::string& text) = 0;
    virtual void OnComposing(const std::string& text) = 0;  // what the input method has not settled yet
    virtual void OnKey(Key key) = 0;
    virtual void OnFocus(bool has) = 0;
};

class Input {
public:
    static void Press(Vec2 point);
    static void Move(Vec2 point);
    static void Release(Vec2 point);
    static void Cancel();        // the finger is gone without a tap
    static bool IsTouched();     // a finger is on the screen
    static double SinceTouch();  // seconds since a finger last came down
    static bool EndsTyping();    // that one left a field that was typed into
    static void Wheel(Vec2 point, float lines);
    // Something opened. What no finger asked for takes none at first: that one was meant for what lay there before.
    static void Opened(const Object& object);
    static bool IsTooNew(const Object* object);  // or what it is part of

    static void Type(const std::string& text);
    static void Compose(const std::string& text);
    static void PressKey(TextTarget::Key key);
    static inline std::function<void()> onEscape;  // Escape while nothing is typed into

    // Of a component that is a TextTarget; null takes the focus away.
    static void SetFocus(Component* target);
    static Component* Focus();

    // What would take a tap there: the topmost object, or the first above it, that takes taps; or else, or if it lies
    // upon that one, the nearest that a finger may have meant. Null when nothing does.
    static Object* TapTargetAt(Vec2 point);
    static constexpr float kFinger = 180;   // what is smaller is as easily hit as if it were this large
    static constexpr float kTapReach = 40;  // a finger that moves further drags
};
