/*
 * Paints landscapes and maps pixel by pixel from noise, with the hash of a name as the seed, so a
 * name brings back the same picture. A landscape finds the nearest ridge for each pixel, fades it
 * into the haze and then sets firs on the nearer crests. A map takes its ground and coastline from
 * a coarse grid of heights, and then scatters hills and trees over it from top to bottom, so that
 * lower ones cover those behind.
 */
#include "ui/look/Scenery.h"

#include <algorithm>
#include <cmath>
#include <vector>

#include "ui/look/Painting.h"
#include "ui/look/Words.h"

using namespace Painting;

namespace {

constexpr Color kPaper = {0.95f, 0.9f, 0.79f}, kInk = {0.36f, 0.22f, 0.12f};

// The sky's color at the top, that of its lower part and of the mist, and that of near ground.
struct Hour {
    Color sky, haze, land;
};
// Picked by the hash modulo their number: another row changes which hour a name gets.
constexpr Hour kHours[] = {
    {{0.62f, 0.74f, 0.82f}, {0.96f, 0.9f, 0.78f}, {0.3f, 0.42f, 0.33f}},    // a clear morning
    {{0.72f, 0.62f, 0.7f}, {0.99f, 0.83f, 0.64f}, {0.4f, 0.28f, 0.33f}},    // dusk
    {{0.78f, 0.8f, 0.74f}, {0.95f, 0.93f, 0.82f}, {0.45f, 0.47f, 0.3f}},    // a hazy noon
    {{0.66f, 0.74f, 0.84f}, {0.95f, 0.96f, 0.97f}, {0.45f, 0.55f, 0.66f}},  // snow
    {{0.85f, 0.74f, 0.56f}, {0.98f, 0.9f, 0.73f}, {0.62f, 0.42f, 0.26f}},   // the dry lands
};

constexpr int kWidth = 900, kHeight = 720, kRidges = 5;

// How high a ridge stands at this place, in pixels from the top.
int Ridge(int x, int number, uint32_t hash) {
    // Higher numbers are nearer: they lie lower and have more waves. With noise of 0.35, ridge 0
    // stands at 244 and ridge 4 at 619. The factor 7 takes each ridge from another part of the
    // noise.
    const float waves = float(x) / kWidth * (1.6f + float(number) * 0.7f);
    return int(kHeight * (0.34f + 0.13f * float(number) - 0.3f * (Noise(waves, float(number) * 7, hash) - 0.35f)));
}

void DrawFir(Picture& picture, Vec2 foot, float size, Color color) {
    // Nine strokes, from a point at the top to the broadest near the foot. At size 20 they lie 2.4
    // pixels apart, less than their thickness, and close up; larger firs show their rows.
    for (float step = 0; step < 1; step += 0.12f) {
        const float y = foot.y - size * (1 - step), half = size * 0.28f * step;
        Stroke(picture, {foot.x - half, y}, {foot.x + half, y}, 2.6f, color);
    }
}

}  // namespace

Picture Scenery::Landscape(std::string_view name) {
    const uint32_t hash = Hash(name);
    const Hour hour = kHours[hash % std::size(kHours)];
    const auto colorOf = [&](int ridge) {
        // The square keeps far ridges pale: 0.14 of the land's color for ridge 0, 0.72 for ridge
        // 4.
        const float near = float(ridge + 1) / kRidges;
        return Mixed(hour.haze, hour.land, 0.12f + 0.6f * near * near);
    };
    Picture picture(kWidth, kHeight);
    for (int x = 0; x < kWidth; ++x) {
        // Found once for a column, as they do not depend on y.
        int tops[kRidges];
        for (int ridge = 0; ridge < kRidges; ++ridge) tops[ridge] = Ridge(x, ridge, hash);
        for (int y = 0; y < kHeight; ++y) {
            // Searched from the nearest ridge backwards, so the first one that reaches up to this
            // pixel hides the others. None means sky. A hit on the last entry is rend - 1 steps
            // back, which makes ridge 4.
            const auto front = std::find_if(std::rbegin(tops), std::rend(tops), [y](int top) { return top <= y; });
            if (front == std::rend(tops)) {
                // Pure haze from a share of 1 / 2.2 on, about row 327. Clouds are stretched
                // sideways and fade downwards.
                const float down = float(y) / kHeight,
                            cloud = Noise(float(x) / 300, float(y) / 110, hash, 3) * 3 - 1.2f;
                const Color sky = Mixed(hour.sky, hour.haze, std::min(1.f, down * 2.2f));
                picture.Row(y)[x] =
                    Pixel(Mixed(sky, {1, 0.98f, 0.93f}, std::clamp(cloud, 0.f, 1.f) * 0.45f * (1 - down)));
                continue;
            }
            // The foot of each ridge lies in the mist.
            const int ridge = int(std::rend(tops) - front) - 1;
            // The mist is full 144 pixels below the crest, and thinner for near ridges: half for
            // ridge 0, a tenth for ridge 4, before the grain.
            const float near = float(ridge + 1) / kRidges, depth = std::min(1.f, float(y - *front) / (kHeight * 0.2f));
            const float grain = (Noise(float(x) / 40, float(y) / 14, hash, 2) - 0.4f) * 0.12f;
            picture.Row(y)[x] =
                Pixel(Mixed(colorOf(ridge), hour.haze, std::clamp(depth * 0.5f * (1.2f - near) + grain, 0.f, 1.f)));
        }
    }
    for (int ridge = 2; ridge < kRidges; ++ridge)
        for (int x = 0; x < kWidth; x += 5 + int(9 * Noise(float(x), 3, hash))) {
            // A little below the crest, so that no fir floats above it.
            const int foot = Ridge(x, ridge, hash) + 3;
            // All ridges are painted by now, so a fir whose foot the next ridge covers has to be
            // left out. The nearest ridge has none before it and must not ask for one.
            const bool isSeen = ridge + 1 == kRidges || foot < Ridge(x, ridge + 1, hash);
            // This noise changes slowly along the ridge, which gathers the firs into woods.
            if (isSeen && Noise(float(x) / 90, float(ridge), hash + 9) > 0.5f)
                DrawFir(picture, {float(x), float(foot)}, 18 + 14 * Noise(float(x), 1, hash),
                        Mixed(colorOf(ridge), kInk, 0.18f));
        }
    return picture;
}

namespace {

// The heights of a map: above 0 is land, and the rim is always sea. Known every few pixels, smooth in between.
class Heights {
public:
    Heights(int width, int height, uint32_t hash)
        : columns(width / kGap + 2), known(size_t(columns) * size_t(height / kGap + 2)) {
        for (size_t i = 0; i < known.size(); ++i) {
            const Vec2 at = {float(int(i) % columns * kGap), float(int(i) / columns * kGap)};
            // 0 in the middle, 1 at the nearest edge. The sixth power spares the inside: halfway
            // out it takes 0.008, at the edge 0.5.
            const float rim = std::max(std::abs(at.x / float(width) - 0.5f), std::abs(at.y / float(height) - 0.5f)) * 2;
            known[i] = Noise(at.x / 300, at.y / 300, hash) - 0.3f - 0.5f * std::pow(rim, 6.f);
        }
    }
    // Weighs the four known points around the pixel. The place must lie within the map, as nothing
    // checks it here.
    float At(int x, int y) const {
        const float* corner = &known[size_t(y / kGap * columns + x / kGap)];
        const float across = float(x % kGap) / kGap, down = float(y % kGap) / kGap;
        return std::lerp(std::lerp(corner[0], corner[1], across),
                         std::lerp(corner[columns], corner[columns + 1], across), down);
    }

private:
    static constexpr int kGap = 4;
    int columns;
    std::vector<float> known;
};

// A hill, shaded on its right, that hides what lies behind.
void DrawHill(Picture& picture, Vec2 foot, float size) {
    const Vec2 top = foot - Vec2{0, size}, left = foot - Vec2{size * 0.8f, 0}, right = foot + Vec2{size * 0.85f, 0};
    for (float step = 0; step < size; step += 1.5f) {
        const float share = step / size;
        Stroke(picture, top + (left - top) * share, top + (right - top) * share, 2.5f, {0.91f, 0.83f, 0.66f});
        Stroke(picture, top + Vec2{share * size * 0.1f, step}, top + (right - top) * share, 2.5f,
               {0.76f, 0.63f, 0.45f});
    }
    Stroke(picture, left, top, 1.7f, kInk);
    Stroke(picture, top, right, 2.1f, kInk);
}

void DrawTree(Picture& picture, Vec2 foot) {
    Stroke(picture, foot, foot + Vec2{0, 4}, 1.6f, kInk);
    // The smaller green stroke leaves 1.25 pixels of ink around it as an outline.
    Stroke(picture, foot - Vec2{0, 4}, foot - Vec2{0, 6}, 10.5f, kInk);
    Stroke(picture, foot - Vec2{0, 4}, foot - Vec2{0, 6}, 8, {0.5f, 0.56f, 0.36f});
    Stroke(picture, foot - Vec2{1.5f, 6}, foot - Vec2{1.5f, 7}, 3.5f, {0.64f, 0.69f, 0.47f});
}

}  // namespace

Picture Scenery::Map(std::string_view name) {
    constexpr int kMapWidth = 900, kMapHeight = 1080;
    constexpr Color kSea = {0.66f, 0.76f, 0.75f}, kHigh = {0.82f, 0.71f, 0.5f};
    const uint32_t hash = Hash(name);
    const Heights heights(kMapWidth, kMapHeight, hash);
    Picture picture(kMapWidth, kMapHeight);
    // Heights of the row above, overwritten from left to right: at x it still holds the upper
    // neighbour, at x - 1 already the left one. The first row is compared with zeros, which the
    // frame covers.
    std::vector<float> above(kMapWidth);
    for (int y = 0; y < kMapHeight; ++y)
        for (int x = 0; x < kMapWidth; ++x) {
            const float height = heights.At(x, y);
            const float steep = std::hypot(height - above[size_t(x)], x ? height - above[size_t(x - 1)] : 0.f);
            above[size_t(x)] = height;
            // A fixed seed: the grain of the paper is the same on all maps.
            const float grain = (Noise(float(x) / 50, float(y) / 50, 5, 2) - 0.4f) * 0.3f;
            // Shallow water is paler: 0.4 paper at the coast, none from a height of -0.133 down,
            // before the grain.
            const Color ground = height > 0 ? Mixed(kPaper, kHigh, std::clamp(height + grain, 0.f, 0.6f))
                                            : Mixed(kSea, kPaper, std::clamp(0.4f + height * 3 + grain, 0.f, 1.f));
            // Height divided by slope: 0.02 at 0.01 a pixel is 2 pixels. The lower limit avoids
            // dividing by 0 on flat ground. Ink is full up to 1.35 pixels and gone at 2.2.
            const float coast = std::abs(height) / std::max(steep, 0.001f);  // how many pixels away
            const int rim = std::min({x, y, kMapWidth - 1 - x, kMapHeight - 1 - y});
            const bool isFrame = rim < 5 || rim == 9;
            picture.Row(y)[x] = Pixel(Mixed(ground, kInk, isFrame ? 0.75f : std::clamp(2.2f - coast, 0.f, 0.85f)));
        }
    constexpr int kStep = 34;
    for (int y = kStep; y < kMapHeight; y += kStep)
        for (int x = kStep; x < kMapWidth; x += kStep) {
            const uint32_t chance = Hash(name) ^ uint32_t(x * 7919 + y * 104729);
            // The upper bits of the product, which depend on more of the number than the lower
            // ones. Different parts of them serve for the shift across, the shift down and the
            // size.
            const uint32_t jitter = chance * 2654435761u >> 8;
            // Held inside the map for At. The shift down is at most 21, less than a step, so a
            // later row never lies above an earlier one and hills overlap rightly.
            const int column = std::min(kMapWidth - 1, x + int(jitter % kStep)),
                      row = std::min(kMapHeight - 1, y + int(jitter / 64 % 22));
            const float height = heights.At(column, row);
            const Vec2 at = {float(column), float(row)};
            // A height of 0.5 gives 27.8 pixels and up to 8 by chance. Below 0.05 nothing is set,
            // which leaves the coast clear.
            if (height > 0.27f) DrawHill(picture, at, 14 + 60 * (height - 0.27f) + float(jitter / 4096 % 9));
            else if (height > 0.05f && Noise(at.x / 120, at.y / 120, hash + 2) > 0.54f) DrawTree(picture, at);
        }
    return picture;
}
