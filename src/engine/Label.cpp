#include "engine/Label.h"

#include <algorithm>
#include <cmath>

#include "engine/Canvas.h"
#include "engine/Image.h"
#include "engine/Stage.h"

const auto registered = Register<Label>()
                            .Value("text", &Label::SetText)
                            .Value("size", &Label::size)
                            .Value("color", &Label::color)
                            .Value("edge", &Label::edge)
                            .Value("bold", &Label::bold)
                            .Value("textAlign", &Label::align)
                            .Value("textValign", &Label::valign)
                            .Value("wraps", &Label::wraps)
                            .Value("fits", &Label::fits)
                            .Value("plain", &Label::plain)
                            .Value("inked", &Label::inked)
                            .Value("linkPicture", &Label::linkPicture)
                            .Value("linkBorder", &Label::linkBorder);

void Label::SetText(std::string newText) {
    if (shown != std::string::npos) ShowLetters(std::string::npos);
    if (text == newText) return;
    text = std::move(newText);
    parsed = false;
    GetObject().ContentChanged();
}

void Label::ShowLetters(size_t count) {
    shown = count;
    Stage::LookChanged();
}

void Label::SetColor(Color newColor) {
    if (color == newColor) return;
    color = newColor;
    parsed = false;
    Stage::LookChanged();
}

RichText& Label::Parsed() {
    if (!parsed)
        rich.Set(text, {.size = size, .color = color, .cut = {.bold = bold}, .edge = edge, .inked = inked}, plain);
    parsed = true;
    return rich;
}

std::optional<Vec2> Label::Measure(float width) {
    if (text.empty()) return Vec2{};
    Vec2 measured = Parsed().Wrap(wraps ? width : Box::kUnset);
    return Vec2{std::ceil(measured.x), std::ceil(measured.y)};
}

Rect Label::Room() {
    const Box box = GetObject().GetBox();
    const Vec2 size = GetObject().Size(), room = {std::max(0.f, size.x - box.padLeft - box.padRight),
                                                  std::max(0.f, size.y - box.padTop - box.padBottom)};
    if (fits) Parsed().Fit(room, wraps);
    else Parsed().Wrap(wraps ? room.x : Box::kUnset);
    return {box.padLeft, box.padTop, room.x, room.y};
}

Rect Label::PlaceOf(size_t letter) {
    const Rect room = Room();
    return rich.PlaceOf(letter, room, align, valign);
}

void Label::Draw(Canvas& canvas) {
    if (text.empty()) return;
    const Rect room = Room();
    if (!linkPicture.empty())
        for (const Rect& place : rich.LinkPlaces(room, align, valign))
            canvas.DrawNinePart(*Pictures::Get(linkPicture), place, linkBorder, Image::kUnitsPerPixel);
    rich.Draw(canvas, room, align, valign, shown);
}

bool Label::IsSolid(Pointer pointer) const {
    auto& self = const_cast<Label&>(*this);  // breaks the lines when that has not been done yet
    return onLink && !text.empty() && self.Parsed().LinkAt(pointer.local, self.Room(), align, valign);
}

void Label::OnTap(Pointer pointer) {
    if (const std::string* link = Parsed().LinkAt(pointer.local, Room(), align, valign)) onLink(*link);
}
