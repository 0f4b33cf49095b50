// How much of each pixel some areas cover.
#pragma once

#include <algorithm>
#include <cmath>
#include <cstdint>
#include <cstring>
#include <span>
#include <vector>

#include "engine/Geometry.h"

class Coverage {
public:
    // In one direction around it or the other. Of an area that weighs less, edges lead around it only so many times.
    void AddArea(std::span<const Vec2> corners, float weight = 1);

    struct Stretch {  // of pixels in a row
        int x, y, count;
        const uint8_t* covers;  // 255: wholly; of an even stretch there is only the first
        bool isEven;
    };
    // What counts as covered: all that edges lead around, or only where they do so an odd number of times, or to the
    // left.
    enum class Rule { All, Odd, Left };
    // Calls for all that is covered of a picture of this size, and forgets the areas.
    template <class Call>
    void Take(int pictureWidth, int pictureHeight, Rule rule, const Call& call) {
        Gather(pictureWidth, pictureHeight);
        for (int y = 0; y < height; ++y) TakeRow(y, rule, call);
    }

private:
    static constexpr int kBlock = 16;
    struct Edge {
        Vec2 from, to;
        float weight;
    };

    void Gather(int pictureWidth, int pictureHeight);
    void AddEdge(Vec2 from, Vec2 to, float weight);
    void AddInRow(int y, float from, float to, float share);
    float Sum(float* step, int count, float turns, Rule rule);

    static uint8_t Cover(float turns, Rule rule) {
        float share = rule == Rule::Left ? std::max(turns, 0.f) : std::abs(turns);
        if (rule == Rule::Odd) share = std::abs(share - 2 * float(int(share / 2 + 0.5f)));
        return uint8_t(std::min(int(share * 255 + 0.5f), 255));
    }

    template <class Call>
    void TakeRow(int y, Rule rule, const Call& call) {
        uint8_t* const hasSteps = marks.data() + size_t(y) * size_t(blocks);
        float* const row = steps.data() + size_t(y) * size_t(blocks) * kBlock;
        float turns = 0;
        for (int block = 0; block < blocks;) {
            const int x = block * kBlock;
            const bool isEven = !hasSteps[block];
            const void* const other = std::memchr(hasSteps + block, isEven, size_t(blocks - block));
            block = other ? int(static_cast<const uint8_t*>(other) - hasSteps) : blocks;
            if (isEven) covers[0] = Cover(turns, rule);
            else turns = Sum(row + x, block * kBlock - x, turns, rule);
            if (!isEven || covers[0] > 0)
                call(Stretch{left + x, top + y, std::min(block * kBlock, width) - x, covers.data(), isEven});
        }
        std::memset(hasSteps, 0, size_t(blocks));
    }

    std::vector<Edge> edges;
    int left = 0, top = 0, width = 0, height = 0;  // the part of the picture where they lie
    int blocks = 0;                                // a row has so many times 16 pixels
    std::vector<float> steps;     // how many more times edges lead around this pixel than around the one to its left
    std::vector<uint8_t> marks;   // for each block: whether there are steps
    std::vector<uint8_t> covers;  // of a row
};
