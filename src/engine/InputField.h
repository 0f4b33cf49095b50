// A text that the player types, Chinese too. Its child "Text" shows it and "Placeholder" what to type while it is
// empty.
#pragma once

#include <functional>
#include <string>

#include "engine/Component.h"
#include "engine/Input.h"

class InputField : public Component, public TextTarget {
public:
    std::string Text() const;
    void SetText(std::string_view text);
    void SelectAll();  // what is typed next takes its place
    void SetHandler(std::function<void(const std::string&)> newHandler) { handler = std::move(newHandler); }
    // What Return does in a field of one line. The field is then all that its box is for: Escape closes that, too.
    void SetSubmit(std::function<void()> newSubmit) { submit = std::move(newSubmit); }

    void OnCreate() override;
    void OnHide() override;
    void OnFrame(float seconds) override;
    void Draw(Canvas& canvas) override;
    bool IsSolid(Pointer) const override { return true; }
    bool TakesTaps() const override { return true; }
    void OnTap(Pointer pointer) override;

    void OnText(const std::string& text) override;
    void OnComposing(const std::string& text) override;
    void OnKey(Key key) override;
    void OnFocus(bool has) override;

    // Where the cursor stands, so that the input method can open its list beside it.
    Rect CursorPlace() const;

    bool multiline = false;  // set by layout files

private:
    Object& TextObject() const { return GetObject().Child("Text"); }
    void ShowText();
    void Changed();
    void MoveCursor(size_t place);
    void MoveLine(float lines);
    size_t LetterAt(Vec2 point) const;  // the nearest, by a point of the text's object
    bool ShowsCursor() const;

    std::u32string typed, composing;
    size_t cursor = 0;
    Vec2 scrolled;
    bool focused = false, blink = false, selected = false;
    double movedAt = 0;  // the cursor blinks from then on
    std::function<void(const std::string&)> handler;
    std::function<void()> submit;
};
