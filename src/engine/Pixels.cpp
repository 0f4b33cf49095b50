#include "engine/Pixels.h"

// Most stretches of a picture are nothing or opaque: there is nothing to mix. In shorter ones the compiler would look
// for that pixel by pixel. The tint is a copy, since it must be known not to change with the pixels, or they are mixed
// one by one.
WIDE void DrawRow(uint32_t* to, const uint32_t* from, int count, Tint tint) {
    constexpr int kStretch = 32;
    const auto draw = [&to, &from, tint](int length) {
        uint32_t all = ~0u, any = 0;
        for (int i = 0; i < length; ++i) {
            all &= from[i];
            any |= from[i];
        }
        if (any == 0) return;
        if (tint.IsNone() && all >> 24 == 255) std::copy_n(from, length, to);
        else if (tint.IsNone())
            for (int i = 0; i < length; ++i) to[i] = Over(to[i], from[i]);
        else if (tint.OnlyFades())
            for (int i = 0; i < length; ++i) to[i] = Over(to[i], Times(from[i], tint.Share()));
        else
            for (int i = 0; i < length; ++i) to[i] = Over(to[i], tint(from[i]));
    };
    for (; count >= kStretch; count -= kStretch, to += kStretch, from += kStretch) draw(kStretch);
    draw(count);
}

WIDE void DrawRow(uint32_t* to, const uint32_t* from, int count, const uint8_t* covers) {
    for (int i = 0; i < count; ++i) to[i] = Over(to[i], Times(from[i], covers[i]));
}

WIDE void FillRow(uint32_t* to, uint32_t color, int count) {
    if (color >> 24 == 255) std::fill_n(to, count, color);
    else
        for (int i = 0; i < count; ++i) to[i] = Over(to[i], color);
}

WIDE void FillRow(uint32_t* to, uint32_t color, int count, const uint8_t* covers) {
    for (int i = 0; i < count; ++i) to[i] = Over(to[i], Times(color, covers[i]));
}

WIDE void MixRows(uint32_t* to, const uint32_t* from, const uint32_t* other, int count, uint32_t part) {
    for (int i = 0; i < count; ++i) to[i] = Mixed(from[i], other[i], part);
}

WIDE void StretchRow(uint32_t* to, int count, const uint32_t* from, int place, int step) {
#pragma GCC ivdep  // `to` is no part of the picture
    for (int i = 0; i < count; ++i) {
        const int at = place + i * step;
        to[i] = Mixed(from[at >> 16], from[(at >> 16) + 1], uint32_t(at) >> 8 & 255);
    }
}

WIDE void TurnRow(uint32_t* to, int count, const uint32_t* from, int wide, int x, int y, int stepX, int stepY) {
#pragma GCC ivdep  // `to` is no part of the picture
    for (int i = 0; i < count; ++i) {
        const int atX = x + i * stepX, atY = y + i * stepY, at = (atY >> 16) * wide + (atX >> 16);
        const uint32_t across = uint32_t(atX) >> 8 & 255, down = uint32_t(atY) >> 8 & 255;
        to[i] = Mixed(Mixed(from[at], from[at + 1], across), Mixed(from[at + wide], from[at + wide + 1], across), down);
    }
}
