#include "ui/look/Painting.h"

#include <algorithm>
#include <cmath>
#include <iterator>

namespace {

uint32_t Scramble(uint32_t value) {
    value = (value ^ value >> 16) * 0x7FEB352Du;
    value = (value ^ value >> 15) * 0x846CA68Bu;
    return value ^ value >> 16;
}

float Corner(int x, int y, uint32_t seed) {
    return float(Scramble(uint32_t(x) * 73856093u ^ uint32_t(y) * 19349663u ^ seed) & 0xFFFF) / 65535;
}

float Smooth(float share) { return share * share * (3 - 2 * share); }

float Wave(float x, float y, uint32_t seed) {
    const float left = std::floor(x), top = std::floor(y);
    const int column = int(left), row = int(top);
    const float across = Smooth(x - left), down = Smooth(y - top);
    return std::lerp(std::lerp(Corner(column, row, seed), Corner(column + 1, row, seed), across),
                     std::lerp(Corner(column, row + 1, seed), Corner(column + 1, row + 1, seed), across), down);
}

}  // namespace

uint32_t Painting::Hash(std::string_view name) {
    uint32_t hash = 2166136261u;
    for (const char letter : name) hash = (hash ^ uint8_t(letter)) * 16777619u;
    return Scramble(hash);
}

Color Painting::Mixed(Color from, Color to, float share) {
    return {std::lerp(from.r, to.r, share), std::lerp(from.g, to.g, share), std::lerp(from.b, to.b, share)};
}

Color Painting::Earth(uint32_t hash) {
    constexpr Color tones[] = {{0.72f, 0.48f, 0.3f}, {0.42f, 0.55f, 0.4f},  {0.38f, 0.5f, 0.62f},
                               {0.55f, 0.42f, 0.6f}, {0.68f, 0.56f, 0.28f}, {0.62f, 0.36f, 0.34f}};
    return tones[hash % std::size(tones)];
}

Picture Painting::Dyed(const Picture& picture, Color color, float strength) {
    // Middle grey becomes the colour itself; darker goes to black, lighter to white.
    const auto dyed = [](float light, float channel) {
        return light < 0.5f ? channel * light * 2 : std::lerp(channel, 1.f, light * 2 - 1);
    };
    Picture result(picture.Width(), picture.Height());
    for (int y = 0; y < picture.Height(); ++y)
        for (int x = 0; x < picture.Width(); ++x) {
            const uint32_t pixel = picture.Row(y)[x];
            const float alpha = float(pixel >> 24);
            if (alpha == 0) continue;
            const float r = float(pixel >> 16 & 255) / alpha, g = float(pixel >> 8 & 255) / alpha,
                        b = float(pixel & 255) / alpha;
            const float light = std::min(1.f, 0.35f * r + 0.5f * g + 0.15f * b);
            const auto byte = [&](float own, float channel) {
                return uint32_t(std::min(1.f, std::lerp(own, dyed(light, channel), strength)) * alpha);
            };
            result.Row(y)[x] = (pixel & 0xFF000000) | byte(r, color.r) << 16 | byte(g, color.g) << 8 | byte(b, color.b);
        }
    return result;
}

Picture Painting::Glow(int size, Color middle, Color edge) {
    Picture picture(size, size);
    const float half = float(size) / 2;
    for (int y = 0; y < size; ++y)
        for (int x = 0; x < size; ++x) {
            const float distance = std::hypot(float(x) - half, float(y) - half * 0.9f) / (half * 1.3f);
            picture.Row(y)[x] = Pixel(Mixed(middle, edge, Smooth(std::min(1.f, distance))));
        }
    return picture;
}

float Painting::Noise(float x, float y, uint32_t seed, int waves) {
    float sum = 0, weight = 0.5f;
    for (int wave = 0; wave < waves; ++wave, weight /= 2, x *= 2.03f, y *= 2.03f)
        sum += weight * Wave(x, y, seed + uint32_t(wave));
    return sum;
}

void Painting::RoundCorners(Picture& picture, float radius) {
    const float right = float(picture.Width()) - radius, bottom = float(picture.Height()) - radius;
    for (int y = 0; y < picture.Height(); ++y)
        for (int x = 0; x < picture.Width(); ++x) {
            const float px = float(x) + 0.5f, py = float(y) + 0.5f;
            const float off = std::hypot(px - std::clamp(px, radius, right), py - std::clamp(py, radius, bottom));
            const float kept = std::clamp(radius - off + 0.5f, 0.f, 1.f);
            uint32_t& pixel = picture.Row(y)[x];
            uint32_t result = 0;
            for (int shift = 0; shift < 32; shift += 8)
                result |= uint32_t(float(pixel >> shift & 255) * kept + 0.5f) << shift;
            pixel = result;
        }
}

uint32_t Painting::Pixel(Color color) {
    const auto byte = [](float channel) { return uint32_t(std::clamp(channel, 0.f, 1.f) * 255 + 0.5f); };
    return 0xFF000000 | byte(color.r) << 16 | byte(color.g) << 8 | byte(color.b);
}

void Painting::Stroke(Picture& picture, Vec2 from, Vec2 to, float width, Color color) {
    const Vec2 way = to - from;
    const float square = std::max(1e-6f, way.x * way.x + way.y * way.y), reach = width / 2 + 1;
    const int left = std::max(0, int(std::min(from.x, to.x) - reach)),
              right = std::min(picture.Width() - 1, int(std::max(from.x, to.x) + reach)),
              top = std::max(0, int(std::min(from.y, to.y) - reach)),
              bottom = std::min(picture.Height() - 1, int(std::max(from.y, to.y) + reach));
    for (int y = top; y <= bottom; ++y)
        for (int x = left; x <= right; ++x) {
            const Vec2 here = Vec2{float(x), float(y)} - from;
            const float along = std::clamp((here.x * way.x + here.y * way.y) / square, 0.f, 1.f);
            const Vec2 off = here - way * along;
            const float cover = std::clamp(width / 2 + 0.5f - std::hypot(off.x, off.y), 0.f, 1.f) * color.a;
            if (cover <= 0) continue;
            uint32_t& pixel = picture.Row(y)[x];
            const Color below = {float(pixel >> 16 & 255) / 255, float(pixel >> 8 & 255) / 255,
                                 float(pixel & 255) / 255};
            pixel = Pixel(Mixed(below, color, cover));
        }
}
