// Arithmetic on pixels: 0xAARRGGBB with alpha multiplied in.
#pragma once

#include <algorithm>
#include <cstdint>

#include "engine/Geometry.h"

// For functions with loops over pixels: processors that can take eight at once do so.
#if defined(__x86_64__) && !defined(__SANITIZE_ADDRESS__)
#define WIDE __attribute__((target_clones("avx2", "default")))
#else
#define WIDE
#endif

// A pixel from its channels times 255: two of them in each number, green and alpha in the odd one.
inline uint32_t Divided(uint32_t even, uint32_t odd) {
    even += 0x00800080;
    odd += 0x00800080;
    return ((even + (even >> 8 & 0x00FF00FF)) >> 8 & 0x00FF00FF) | ((odd + (odd >> 8 & 0x00FF00FF)) & 0xFF00FF00);
}

// Each of a pixel's four channels times share / 255.
inline uint32_t Times(uint32_t pixel, uint32_t share) {
    return Divided((pixel & 0x00FF00FF) * share, (pixel >> 8 & 0x00FF00FF) * share);
}

inline uint32_t Over(uint32_t below, uint32_t above) { return above + Times(below, 255 - (above >> 24)); }

// The colour between two pixels; part is that of the second, 0 to 256.
inline uint32_t Mixed(uint32_t from, uint32_t to, uint32_t part) {
    const uint32_t even = ((from & 0x00FF00FF) * (256 - part) + (to & 0x00FF00FF) * part) >> 8 & 0x00FF00FF;
    return even | (((from >> 8 & 0x00FF00FF) * (256 - part) + (to >> 8 & 0x00FF00FF) * part) & 0xFF00FF00);
}

inline uint32_t Byte(float share) { return uint32_t(std::clamp(share, 0.f, 1.f) * 255 + 0.5f); }

inline uint32_t Premultiplied(Color color, float alpha) {
    const float a = std::clamp(color.a * alpha, 0.f, 1.f);
    return Byte(a) << 24 | Byte(color.r * a) << 16 | Byte(color.g * a) << 8 | Byte(color.b * a);
}

inline Color operator*(Color color, Color tint) {
    return {color.r * tint.r, color.g * tint.g, color.b * tint.b, color.a * tint.a};
}

// What a tint makes of a picture's pixels.
class Tint {
public:
    Tint(Color color, float alpha)
        : a(Byte(color.a * alpha)),
          r(Byte(color.r) * a / 255),
          g(Byte(color.g) * a / 255),
          b(Byte(color.b) * a / 255) {}

    bool IsNone() const { return (a & r & g & b) == 255; }
    bool OnlyFades() const { return r == a && g == a && b == a; }
    uint32_t Share() const { return a; }
    uint32_t operator()(uint32_t pixel) const {
        return Divided((pixel & 0x00FF0000) * r + (pixel & 0x000000FF) * b,
                       (pixel >> 8 & 0x00FF0000) * a + (pixel >> 8 & 0x000000FF) * g);
    }

private:
    uint32_t a, r, g, b;
};

// Over the pixels of a row: other pixels, or a colour. `covers` tell how much of each pixel it takes, 255 being all.
void DrawRow(uint32_t* to, const uint32_t* from, int count, Tint tint);
void DrawRow(uint32_t* to, const uint32_t* from, int count, const uint8_t* covers);
void FillRow(uint32_t* to, uint32_t color, int count);
void FillRow(uint32_t* to, uint32_t color, int count, const uint8_t* covers);

void MixRows(uint32_t* to, const uint32_t* from, const uint32_t* other, int count, uint32_t part);
// The first pixel lies at `place` of the row, the next one a step further: both count 65,536ths of a pixel.
void StretchRow(uint32_t* to, int count, const uint32_t* from, int place, int step);
// The same aslant through a picture whose rows are `wide` pixels: each lies between four of them.
void TurnRow(uint32_t* to, int count, const uint32_t* from, int wide, int x, int y, int stepX, int stepY);
