// The faces that all text is written in: a Chinese system font, and the colour emoji for what it lacks.
#pragma once

#include <cstdint>
#include <memory>
#include <vector>

#include "engine/Picture.h"

class Font {
public:
    struct Cut {
        bool bold = false, italic = false;
        bool edge = false;  // thicker all around: what lies below a letter that must stand out from any ground
    };
    static constexpr float kEdge = 0.09f;  // how much thicker, for a size of 1

    // How far a letter moves the next one on, for a size of 1.
    static float Advance(char32_t letter, Cut cut);

    static constexpr float kLineHeight = 1.32f;  // for a size of 1
    static constexpr float kBaseline = 1.02f;    // from the top of a line

    // One drawn letter: how much of each pixel it covers, or a picture of its own colours.
    struct Glyph {
        int left = 0, top = 0;  // from the pen's place on the baseline, y down
        int width = 0, height = 0;
        std::vector<uint8_t> cover;
        std::shared_ptr<const Picture> picture;
    };
    // `quarter`: how many quarters of a pixel the pen stands to the right of a whole one.
    static const Glyph& Draw(char32_t letter, Cut cut, float pixels, int quarter);
};
