#include "engine/InputField.h"

#include <algorithm>
#include <cmath>
#include <limits>

#include "engine/Canvas.h"
#include "engine/Label.h"
#include "engine/Stage.h"
#include "engine/System.h"
#include "engine/Utf8.h"

namespace {
const auto registered = Register<InputField>().Value("multiline", &InputField::multiline);

constexpr Color kCursorColor = {0.39f, 0.13f, 0};
constexpr Color kSelectedColor = {0.95f, 0.7f, 0.3f, 0.6f};
constexpr float kCursorWidth = 5;
}  // namespace

void InputField::OnCreate() {
    GetObject().SetClips(true);
    Label& label = TextObject().Get<Label>();
    label.plain = true;
    label.fits = false;
    label.wraps = multiline;
    if (multiline) label.valign = Box::Align::Start;
    // As long as what it says: it moves behind the field like the content of a list.
    Box box = TextObject().GetBox();
    (multiline ? box.top : box.left) = 0;
    (multiline ? box.height : box.width) = Box::kFit;
    TextObject().SetBox(box);
    ShowText();
}

std::string InputField::Text() const { return Utf8(typed); }

void InputField::SetText(std::string_view text) {
    typed = Letters(text);
    composing.clear();
    cursor = typed.size();
    ShowText();
}

void InputField::SelectAll() {
    selected = !typed.empty();
    Stage::LookChanged();
}

void InputField::ShowText() {
    std::u32string shown = typed;
    shown.insert(cursor, composing);
    TextObject().Get<Label>().SetText(Utf8(shown));
    if (Object* placeholder = GetObject().Find("Placeholder")) placeholder->SetActive(shown.empty());
    MoveCursor(cursor);
}

// Long texts move with the cursor, so that it stays in sight.
void InputField::MoveCursor(size_t place) {
    cursor = place;
    movedAt = Stage::RealTime();
    selected = false;
    Stage::LookChanged();
    Object& text = TextObject();
    if (!focused) return text.SetOffset(scrolled = {});

    Label& label = text.Get<Label>();
    const Rect at = label.PlaceOf(cursor + composing.size()), last = label.PlaceOf(typed.size() + composing.size());
    const Box& box = GetObject().GetBox();
    const Vec2 room = GetObject().Size() - Vec2{box.padLeft + box.padRight, box.padTop + box.padBottom};
    const auto fit = [](float position, float begin, float end, float longest, float window) {
        return std::max(0.f, std::min({std::max(position, end - window), begin, longest - window}));
    };
    if (multiline) scrolled.y = fit(scrolled.y, at.y, at.y + at.height, last.y + last.height, room.y);
    else scrolled.x = fit(scrolled.x, at.x, at.x + kCursorWidth, last.x + kCursorWidth, room.x);
    text.SetOffset(scrolled * -1);
}

void InputField::Changed() {
    ShowText();
    if (handler) handler(Text());
}

void InputField::OnText(const std::string& text) {
    composing.clear();
    std::u32string added = Letters(text);
    std::erase_if(added, [this](char32_t letter) { return letter < ' ' && !(letter == '\n' && multiline); });
    if (selected && !added.empty()) SetText("");
    typed.insert(cursor, added);
    cursor += added.size();
    Changed();
}

void InputField::OnComposing(const std::string& text) {
    if (selected && text.empty()) return;
    if (selected) SetText("");
    composing = Letters(text);
    ShowText();
}

void InputField::OnKey(Key key) {
    if (!composing.empty()) return;  // the input method uses the keys itself
    if (selected && (key == Key::Backspace || key == Key::Delete)) {
        SetText("");
        return Changed();
    }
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
            return MoveCursor(cursor - (cursor > 0));
        case Key::Right:
            return MoveCursor(cursor + (cursor < typed.size()));
        case Key::Up:
            return MoveLine(-1);
        case Key::Down:
            return MoveLine(1);
        case Key::Home:
            return MoveCursor(0);
        case Key::End:
            return MoveCursor(typed.size());
        case Key::Enter:
            if (multiline) return OnText("\n");
            Input::SetFocus(nullptr);
            return submit ? submit() : void();
        case Key::Escape:
            Input::SetFocus(nullptr);
            return submit ? Input::PressKey(key) : void();
        case Key::Paste:
            return OnText(System::Clipboard());
        case Key::Copy:
            return System::SetClipboard(Text());
    }
}

void InputField::MoveLine(float lines) {
    if (!multiline) return;
    const Rect at = TextObject().Get<Label>().PlaceOf(cursor);
    MoveCursor(LetterAt({at.x, at.y + at.height * (0.5f + lines)}));
}

size_t InputField::LetterAt(Vec2 point) const {
    Label& label = TextObject().Get<Label>();
    size_t nearest = 0;
    float least = std::numeric_limits<float>::max();
    for (size_t i = 0; i <= typed.size(); ++i) {
        const Rect place = label.PlaceOf(i);
        const float lines = std::abs(point.y - place.y - place.height / 2) / std::max(1.f, place.height);
        const float distance = std::round(lines) * kScreenWidth + std::abs(point.x - place.x);
        if (distance < least) least = distance, nearest = i;
    }
    return nearest;
}

void InputField::OnTap(Pointer pointer) {
    // First the cursor: a field that gets the focus moves its text to where that stands.
    // Many tap a field before they type: what is selected stays so.
    if (composing.empty() && !selected)
        MoveCursor(LetterAt(Stage::ToLocal(TextObject(), {pointer.world.x, kScreenHeight - pointer.world.y})));
    Input::SetFocus(this);
}

// What the player already saw in the field stays there when he taps elsewhere, as on the button below it.
void InputField::OnFocus(bool has) {
    focused = has;
    if (composing.empty()) ShowText();
    else OnText(Utf8(composing));
}

void InputField::OnHide() {
    composing.clear();  // nobody sees it stay
    if (focused) Input::SetFocus(nullptr);
}

bool InputField::ShowsCursor() const { return focused && std::fmod(Stage::RealTime() - movedAt, 1.0) < 0.6; }

void InputField::OnFrame(float) {
    if (blink == ShowsCursor()) return;
    blink = !blink;
    Stage::LookChanged();
}

Rect InputField::CursorPlace() const {
    const Rect place = TextObject().Get<Label>().PlaceOf(cursor + composing.size());
    const Vec2 corner = Stage::ToScreen(TextObject(), {place.x, place.y});
    return {corner.x, corner.y, place.width, place.height};
}

void InputField::Draw(Canvas& canvas) {
    if (!focused) return;
    const Rect text = TextObject().Area();
    if (selected) canvas.Fill(text, kSelectedColor);
    Label& label = TextObject().Get<Label>();
    const Rect from = label.PlaceOf(cursor), to = label.PlaceOf(cursor + composing.size());
    if (ShowsCursor())
        canvas.Fill({text.x + to.x, text.y + to.y + to.height * 0.1f, kCursorWidth, to.height * 0.8f}, kCursorColor);
    // What the input method has not settled yet is underlined.
    const float left = std::max(0.f, text.x + from.x), right = std::min(GetObject().Size().x, text.x + to.x);
    if (from.y == to.y && left < right)
        canvas.Fill({left, text.y + from.y + from.height * 0.9f, right - left, 4}, kCursorColor);
}
