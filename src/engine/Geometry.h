// Places and colours. Units are those of the logical screen: 1944 wide, 3600 high.
#pragma once

#include <string_view>

inline constexpr float kScreenWidth = 1944;
inline constexpr float kScreenHeight = 3600;

// A point or a distance. World points count from the screen's lower left corner, y pointing up.
struct Vec2 {
    float x = 0, y = 0;

    Vec2 operator+(Vec2 other) const { return {x + other.x, y + other.y}; }
    Vec2 operator-(Vec2 other) const { return {x - other.x, y - other.y}; }
    Vec2 operator*(float factor) const { return {x * factor, y * factor}; }
    bool operator==(const Vec2&) const = default;
};

// A rectangle by its upper left corner, y pointing down, as everything is drawn.
struct Rect {
    float x = 0, y = 0, width = 0, height = 0;

    bool Contains(Vec2 point) const {
        return point.x >= x && point.y >= y && point.x < x + width && point.y < y + height;
    }
    bool Touches(const Rect& other) const {
        return x < other.x + other.width && other.x < x + width && y < other.y + other.height && other.y < y + height;
    }
    Vec2 Middle() const { return {x + width / 2, y + height / 2}; }
    bool operator==(const Rect&) const = default;
};

struct Color {
    float r = 1, g = 1, b = 1, a = 1;

    bool operator==(const Color&) const = default;
};

// "#RRGGBB", "#RRGGBBAA" or a name ("red", "blue"); false and no change when it is neither.
bool ParseColor(std::string_view text, Color& color);
