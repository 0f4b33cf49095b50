// Draws by software into a picture of its own. The window and the pictures that tests take are drawn the same way.
#pragma once

#include <cstdint>
#include <vector>

#include "engine/Geometry.h"

class Picture;

class Canvas {
public:
    Canvas(int width, int height);  // in pixels; the logical screen is scaled to fill it

    int Width() const { return width; }
    int Height() const { return height; }
    const std::vector<uint32_t>& Pixels() const { return pixels; }  // 0xAARRGGBB, alpha multiplied in
    void Clear(Color color);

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
    void Draw(const Picture& picture, Rect area, Color tint = {});
    // Keeps the picture's borders (in its own pixels, drawn `borderScale` units wide each) and stretches the rest.
    void DrawNinePart(const Picture& picture, Rect area, float borderScale, Color tint = {});

    struct State {
        // Pixels = units turned, scaled and moved: x' = a·x − b·y + dx, y' = b·x + a·y + dy.
        float a = 1, b = 0, dx = 0, dy = 0;
        float alpha = 1;
        int clipLeft = 0, clipTop = 0, clipRight = 0, clipBottom = 0;  // in pixels
    };
    const State& Current() const { return state; }

private:
    int width, height;
    std::vector<uint32_t> pixels;
    State state;
    std::vector<State> saved;
};
