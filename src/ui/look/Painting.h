// What the stand-in pictures are painted with.
#pragma once

#include <cstdint>
#include <string_view>

#include "engine/Geometry.h"
#include "engine/Picture.h"

namespace Painting {

uint32_t Hash(std::string_view name);  // the same in every run

Color Mixed(Color from, Color to, float share);
Color Earth(uint32_t hash);  // one of some warm, quiet colours

// The picture in another colour, light and shadow kept; strength 1 leaves nothing of its own.
Picture Dyed(const Picture& picture, Color color, float strength);
Picture Glow(int size, Color middle, Color edge);

void RoundCorners(Picture& picture, float radius);

// Smooth noise between 0 and 1, in waves of a length of 1, a half, a quarter …
float Noise(float x, float y, uint32_t seed, int waves = 5);

uint32_t Pixel(Color color);  // opaque
// A brush stroke with soft edges.
void Stroke(Picture& picture, Vec2 from, Vec2 to, float width, Color color);

}  // namespace Painting
