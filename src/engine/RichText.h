// A text with tags, cut into lines.
//     <color=#RRGGBB> <color=red> <size=n> <b> <i> <u> <link=id>
// Tags nest, and a closing one restores what was before. An unknown tag shows as plain text, an unclosed one lasts to
// the end, an empty or unknown colour changes nothing.
#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "engine/Font.h"
#include "engine/Geometry.h"
#include "engine/Object.h"

class Canvas;

class RichText {
public:
    struct Style {
        float size = 54;
        Color color = {0, 0, 0};
        Font::Cut cut;
        bool underline = false;
        Color edge = {0, 0, 0, 0};  // around the letters; none
        int link = -1;
        bool inked = false;  // written in this colour, whatever the tags say
    };

    void Set(std::string_view text, const Style& style, bool plain = false);  // plain: tags are text like any other
    // Breaks the lines to fit the width (NaN: only where the text does) and tells the size of the whole.
    Vec2 Wrap(float width);
    // The same for a box that it must not leave: what is too long is written a little smaller, then ends in "…".
    void Fit(Vec2 room, bool wraps);
    // The first letters alone, while they appear one by one.
    void Draw(Canvas& canvas, Rect area, Box::Align align, Box::Align valign,
              size_t shown = std::string_view::npos) const;
    size_t CountLetters() const { return letters.size(); }

    // Where the links stand, a place for each line that one reaches into.
    std::vector<Rect> LinkPlaces(Rect area, Box::Align align, Box::Align valign) const;
    // The id of the link at a point of the area that the text was drawn in, or so near above or below that a finger may
    // have meant it; null for none.
    const std::string* LinkAt(Vec2 point, Rect area, Box::Align align, Box::Align valign) const;
    // Where a letter begins: a line's height and no width.
    Rect PlaceOf(size_t letter, Rect area, Box::Align align, Box::Align valign) const;

    std::string Plain() const;  // without its tags

private:
    struct Letter {
        char32_t code;
        uint16_t style;
        float x;  // from the line's beginning
    };
    struct Line {
        size_t begin, end;
        float top, height, baseline, width;
        bool goesOn = false;  // "…" stands for what follows
    };
    float SizeOf(const Letter& letter) const;
    float Advance(const Letter& letter) const;
    void AddLine(size_t begin, size_t end);
    float FieldWidth(size_t begin) const;
    void BreakLines(float width);
    bool IsWithin(Vec2 room) const;
    void CutTo(Vec2 room);
    void EndEarly(Line& line, float room);
    Vec2 Origin(const Line& line, Rect area, Box::Align align, Box::Align valign) const;

    std::vector<Style> styles;
    std::vector<std::string> links;
    std::vector<Letter> letters;
    std::vector<Line> lines;
    Vec2 size;
    float wrappedFor = -1;
    Vec2 fittedTo = {-1, -1};
    float scale = 1;  // of all letters, when the text is longer than its box
};
