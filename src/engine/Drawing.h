// Reads drawings: SVG with paths, polygons, rectangles, circles and ellipses, in groups that may be moved, turned and
// scaled, with colours and gradients that are measured in per cent of what they fill. All else is left out. Five
// attributes are our own:
//     <svg data-large="0.6">      how much of their thickness lines keep above 300 pixels
//     <svg data-coat="#8a8d96">   colours follow this one when it changes: by how much, their own data-coat="0.7" tells
//     data-relief="30"            light from the upper left rounds a shape off, and leaves a rim of this width in the
//     shade
//     data-depth="20"             it is so thick: its sides lead back to the right, lit from above
//     data-mood="open glad"       seen in these moods only, as eyes, lids and mouths are
#pragma once

#include <functional>
#include <string_view>

#include "engine/Picture.h"

namespace Drawing {

// As long as one is there, all that is drawn is bent: `bend` tells where a point goes, in shares of the area.
class Bent {
public:
    Bent(Rect area, const Picture::Bend& bend) : area(area), bend(bend), outer(current) { current = this; }
    ~Bent() { current = outer; }
    Bent(const Bent&) = delete;
    Bent& operator=(const Bent&) = delete;

    static Vec2 Placed(Vec2 point);

private:
    Rect area;
    const Picture::Bend& bend;
    const Bent* outer;
    static inline const Bent* current = nullptr;
};

// Raises an error when it can't be read. The drawing's coat moves to the given one, by as much as that is opaque.
void Draw(std::string_view svg, Picture& onto, Rect area, Color tint, Color coat = {0, 0, 0, 0});

// As long as one is there, a picture is drawn in part: what comes behind its first `done` pieces, until the time is up,
// but one piece at least. Each shape is one. The way to the first new one doesn't count: where that takes long, the
// picture would never be done.
class Part {
public:
    Part(const Picture& onto, size_t done, double seconds);
    ~Part() { current = nullptr; }
    Part(const Part&) = delete;
    Part& operator=(const Part&) = delete;

    size_t Done() const { return done; }
    bool IsLast() const { return !isOver; }

    static bool IsOver(const Picture& onto) { return current && current->onto == &onto && current->isOver; }
    static bool Skips(const Picture& onto);  // whether the next piece is not drawn now
    // Paints what can't be left halfway as one piece.
    static void AtOnce(const Picture& onto, const std::function<void()>& paint);

private:
    const Picture* onto;
    size_t before, done, met = 0;
    double seconds, end = 0;
    bool isOver = false;
    static inline Part* current = nullptr;
};

// Whatever is drawn while it lives is in this mood. All else is "open".
class Mood {
public:
    explicit Mood(std::string_view mood);
    ~Mood();

private:
    std::string_view before;
};

}  // namespace Drawing
