// Shows rich text: <color=…>, <size=…>, <b>, <i>, <u> and <link=…> may nest.
#pragma once

#include <functional>
#include <string>

#include "engine/Component.h"
#include "engine/RichText.h"

class Label : public Component {
public:
    // The text with its tags, as it was set.
    const std::string& Text() const { return text; }
    void SetText(std::string newText);
    // The first letters alone, at their places in the whole text, until it is set again.
    void ShowLetters(size_t count);
    size_t CountLetters() { return Parsed().CountLetters(); }  // without tags
    void SetColor(Color newColor);

    // Called with the id of a link that is tapped.
    void OnLink(std::function<void(const std::string&)> handler) { onLink = std::move(handler); }

    std::optional<Vec2> Measure(float width) override;
    void Draw(Canvas& canvas) override;
    bool IsSolid(Pointer pointer) const override;  // only where a link is, or near one
    bool TakesTaps() const override { return onLink != nullptr; }
    void OnTap(Pointer pointer) override;

    // Set by layout files.
    float size = 54;
    Color color = {0.25f, 0.16f, 0.08f};
    Color edge = {0, 0, 0, 0};  // around the letters, where they lie on a picture
    Box::Align align = Box::Align::Start, valign = Box::Align::Start;
    bool bold = false, wraps = true;
    bool fits = true;         // a text that is longer than its box shrinks a little, then ends in "…"
    bool plain = false;       // shows tags as they were typed
    bool inked = false;       // in one colour, whatever the tags say
    std::string linkPicture;  // what links lie on, with its border
    int linkBorder = 0;

    // Where the letter of this number begins, in the object's own units.
    Rect PlaceOf(size_t letter);

private:
    RichText& Parsed();
    Rect Room();

    std::string text;
    size_t shown = std::string::npos;  // letters
    RichText rich;
    bool parsed = false;
    std::function<void(const std::string&)> onLink;
};
