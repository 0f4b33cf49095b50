#include "engine/Coverage.h"

#include <utility>

#include "engine/Pixels.h"

void Coverage::AddArea(std::span<const Vec2> corners, float weight) {
    Vec2 before = corners.back();
    for (const Vec2 corner : corners) edges.push_back({std::exchange(before, corner), corner, weight});
}

void Coverage::Gather(int pictureWidth, int pictureHeight) {
    Vec2 least = {float(pictureWidth), float(pictureHeight)}, most = {};
    for (const auto& [from, to, weight] : edges) {
        least = {std::min(least.x, to.x), std::min(least.y, to.y)};
        most = {std::max(most.x, to.x), std::max(most.y, to.y)};
    }
    left = std::max(0, int(least.x));
    top = std::max(0, int(least.y));
    width = std::min(pictureWidth, int(most.x) + 1) - left;
    height = std::min(pictureHeight, int(most.y) + 1) - top;
    if (width <= 0 || height <= 0) height = 0;
    else {
        blocks = width / kBlock + 1;  // an edge in the last pixel has a step behind it
        const size_t count = size_t(blocks) * size_t(height);
        if (marks.size() < count) {
            marks.resize(count);
            steps.resize(count * kBlock);
        }
        covers.resize(size_t(blocks) * kBlock);
        const Vec2 corner = {float(left), float(top)};
        for (const auto& [from, to, weight] : edges) AddEdge(from - corner, to - corner, weight);
    }
    edges.clear();
}

void Coverage::AddEdge(Vec2 from, Vec2 to, float weight) {
    if (from.y == to.y) return;
    // What lies to the right of the picture covers nothing in it; what lies to the left covers all of a row.
    for (const float border : {0.f, float(width)})
        if ((from.x < border && to.x > border) || (from.x > border && to.x < border)) {
            const Vec2 middle = {border, from.y + (to.y - from.y) * (border - from.x) / (to.x - from.x)};
            AddEdge(from, middle, weight);
            return AddEdge(middle, to, weight);
        }
    if (from.x >= float(width) && to.x >= float(width)) return;
    if (from.x <= 0 && to.x <= 0) from.x = to.x = 0;

    const float sign = from.y < to.y ? weight : -weight;
    if (from.y > to.y) std::swap(from, to);
    if (to.y <= 0 || from.y >= float(height)) return;
    const float slope = (to.x - from.x) / (to.y - from.y);
    if (from.y < 0) from = {from.x - from.y * slope, 0};
    to.y = std::min(to.y, float(height));
    float x = from.x, y = from.y;
    for (int row = int(from.y); row < height && y < to.y; ++row) {
        const float nextY = std::min(to.y, float(row + 1)), share = nextY - y;
        const float nextX = std::clamp(x + slope * share, 0.f, float(width));
        AddInRow(row, std::min(x, nextX), std::max(x, nextX), sign * share);
        x = nextX, y = nextY;
    }
}

// An edge that passes this share of a row, between two places in it.
void Coverage::AddInRow(int y, float from, float to, float share) {
    float* const row = steps.data() + size_t(y) * size_t(blocks) * kBlock;
    uint8_t* const mark = marks.data() + size_t(y) * size_t(blocks);
    const int first = int(from), last = std::min(int(to), width - 1);
    for (int block = first / kBlock; block <= (last + 1) / kBlock; ++block) mark[block] = 1;
    const auto add = [row](int x, float middle, float part) {
        const float next = part * (middle - float(x));
        row[x] += part - next;
        row[x + 1] += next;
    };
    if (first == last) return add(first, (from + to) / 2, share);  // as nearly all do
    const float each = share / (to - from);                        // for a whole pixel
    for (int x = first; x <= last; ++x) {
        const float begin = std::max(from, float(x)), end = std::min(to, float(x + 1));
        add(x, (begin + end) / 2, (end - begin) * each);
    }
}

// The steps of one stretch become covers. Returns how many times edges lead around the last pixel.
WIDE float Coverage::Sum(float* step, int count, float turns, Rule rule) {
    for (int i = 0; i < count; ++i) step[i] = turns += step[i];
    uint8_t* const cover = covers.data();  // known not to change with what is written there
    for (int i = 0; i < count; ++i) cover[i] = Cover(step[i], rule);
    std::fill_n(step, count, 0.f);
    return turns;
}
