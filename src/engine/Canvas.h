// Draws by software into a picture of its own. The window and the pictures that tests take are drawn the same way.
#pragma once

#include <cstdint>
#include <limits>
#include <unordered_map>
#include <utility>
#include <vector>

#include "engine/Font.h"
#include "engine/Geometry.h"

class Canvas {
public:
    Canvas(int width, int height);               // in pixels; the logical screen is scaled to fill it
    Canvas(int width, int height, float scale);  // pixels a unit

    int Width() const { return width; }
    int Height() const { return height; }
    const std::vector<uint32_t>& Pixels() const { return pixels; }  // 0xAARRGGBB, alpha multiplied in
    Picture Take() const& { return {width, height, pixels}; }
    Picture Take() && { return {width, height, std::move(pixels)}; }
    void Clear(Color color);

    // Begins a frame for a player who must not wait: what is new is drawn until 10 ms of it have passed, with all that
    // was done in it before. The rest, but for a part of one picture, is left out and comes with the next frames.
    void Hurry(double secondsSpent);
    // Nobody sees this frame until it is whole: pictures may come in parts. Else no scene lacks its ground.
    bool SetPatient(bool state) { return std::exchange(isPatient, state); }  // returns what it was
    bool IsWhole() const { return isWhole; }                                 // nothing was left out
    // From now on sizes change: in a hurry, what was drawn at another one is stretched until it is drawn anew.
    void SetLoose(bool state) { isLoose = state; }

    // --- Where and how the next things are drawn; Save and Restore nest ---
    void Save();
    void Restore();
    void Move(Vec2 distance);
    void Scale(float factor, Vec2 around);
    void Rotate(float degrees, Vec2 around);  // against the clock
    void Fade(float alpha);
    void Clip(Rect area);
    bool IsVisible(Rect area) const;  // false when nothing drawn there would be seen

    // --- Drawing, in units ---
    void Fill(Rect area, Color color);
    // False: there was no time left for a new picture.
    bool Draw(const Picture& picture, Rect area, Color tint = {});
    // Makes the copy that Draw will take, over some frames when it takes long. False: there was no time left, which is
    // half of what Draw has.
    bool Prepare(const Picture& picture, Vec2 size);
    // The same for what grows or shrinks: it is stretched from its copy at rest, where it is `scale` times smaller,
    // since drawings are made anew for each size.
    bool DrawMoving(const Picture& picture, Rect area, Vec2 scale, Color tint = {});
    bool DrawMoving(const Picture& picture, Rect area, float scale, Color tint = {}) {
        return DrawMoving(picture, area, Vec2{scale, scale}, tint);
    }
    // Keeps the picture's borders, `border` of its pixels wide and `unitsPerPixel` units each, and stretches the rest.
    void DrawNinePart(const Picture& picture, Rect area, int border, float unitsPerPixel, Color tint = {});
    // The pen stands on the baseline, at the letter's left.
    void DrawLetter(char32_t letter, Font::Cut cut, float size, Vec2 pen, Color color);

    struct State {
        // Pixels = units turned, scaled and moved: x' = a·x − b·y + dx, y' = b·x + a·y + dy.
        float a = 1, b = 0, dx = 0, dy = 0;
        float alpha = 1;
        int clipLeft = 0, clipTop = 0, clipRight = 0, clipBottom = 0;  // in pixels
    };
    const State& Current() const { return state; }
    void SetCurrent(const State& newState) { state = newState; }

private:
    struct Span;  // an area in whole pixels
    Span Pixels(Rect area) const;
    void Stretch(const Picture& copy, Rect area, Color tint);
    const Picture* CopyOf(const Picture& picture, int copyWidth, int copyHeight);  // or nearly; null: it is left out

    int width, height;
    std::vector<uint32_t> pixels;
    double deadline = std::numeric_limits<double>::infinity();      // for new pictures, in seconds
    std::unordered_map<const Picture*, std::pair<int, int>> drawn;  // how large, where sizes change
    bool hasNew = false, isWhole = true, isPatient = false, isLoose = false;
    State state;
    std::vector<State> saved;
};
