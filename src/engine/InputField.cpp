#include "engine/InputField.h"

#include <algorithm>
#include <cmath>

#include "engine/Canvas.h"
#include "engine/Label.h"
#include "engine/Stage.h"
#include "engine/System.h"
#include "engine/Utf8.h"

namespace {
const auto registered =
    Register<InputField>("InputField").Value("limit", &InputField::limit).Value("multiline", &InputField::multiline);

constexpr Color kCursorColor = {0.39f, 0.13f, 0};
}  // namespace

std::string InputField::Text() const { return Utf8(typed); }

void InputField::SetText(std::string_view text) {
    typed = Letters(text);
    composing.clear();
    cursor = typed.size();
    ShowText();
}

void InputField::ShowText() {
    std::u32string shown = typed;
    shown.insert(cursor, composing);
    Label& label = GetObject().Get<Label>("Text");
    label.plain = true;
    label.SetText(Utf8(shown));
    if (Object* placeholder = GetObject().Find("Placeholder")) placeholder->SetActive(shown.empty() && !focused);
    Stage::LookChanged();
}

void InputField::Changed() {
    ShowText();
    if (handler) handler(Text());
}

void InputField::OnText(const std::string& text) {
    composing.clear();
    for (const char32_t letter : Letters(text)) {
        if (letter < ' ' && !(letter == '\n' && multiline)) continue;
        if (limit > 0 && typed.size() >= size_t(limit)) break;
        typed.insert(cursor++, 1, letter);
    }
    Changed();
}

void InputField::OnComposing(const std::string& text) {
    composing = Letters(text);
    ShowText();
}

void InputField::OnKey(Key key) {
    if (!composing.empty()) return;  // the input method uses the keys itself
    switch (key) {
        case Key::Backspace:
            if (cursor == 0) return;
            typed.erase(--cursor, 1);
            return Changed();
        case Key::Delete:
            if (cursor == typed.size()) return;
            typed.erase(cursor, 1);
            return Changed();
        case Key::Left:
            cursor -= cursor > 0;
            break;
        case Key::Right:
            cursor += cursor < typed.size();
            break;
        case Key::Home:
            cursor = 0;
            break;
        case Key::End:
            cursor = typed.size();
            break;
        case Key::Enter:
            if (multiline) return OnText("\n");
            return Input::SetFocus(nullptr);
        case Key::Escape:
            return Input::SetFocus(nullptr);
        case Key::Paste:
            return OnText(System::Clipboard());
        case Key::Copy:
            return System::SetClipboard(Text());
    }
    Stage::LookChanged();
}

void InputField::OnFocus(bool has) {
    focused = has;
    if (!has) composing.clear();
    ShowText();
}

void InputField::OnHide() {
    if (focused) Input::SetFocus(nullptr);
}

void InputField::OnFrame(float) {
    if (focused) Stage::LookChanged();  // the cursor blinks
}

Rect InputField::CursorPlace() const {
    Object& text = GetObject().Child("Text");
    Rect place = text.Get<Label>().PlaceOf(cursor + composing.size());
    const Vec2 corner = Stage::ToScreen(text, {place.x, place.y});
    return {corner.x, corner.y, place.width, place.height};
}

void InputField::Draw(Canvas& canvas) {
    if (!focused || std::fmod(Stage::RealTime(), 1.0) > 0.6) return;
    const Rect place = CursorPlace();
    const Vec2 corner = Stage::ToLocal(GetObject(), {place.x, place.y});
    canvas.Fill({corner.x, corner.y + place.height * 0.1f, 5, place.height * 0.8f}, kCursorColor);
}
