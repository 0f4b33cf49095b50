// Reads the lines of an SVG's shapes.
#pragma once

#include <cctype>
#include <charconv>
#include <cmath>
#include <stdexcept>
#include <string_view>
#include <vector>

#include "engine/Geometry.h"
#include "engine/Stroke.h"

// Numbers and signs as SVG writes them: "M12,-3.5.5 1e-3z"
class SvgReader {
public:
    explicit SvgReader(std::string_view text) : next(text.data()), end(text.data() + text.size()) {}

    bool HasMore() { return SkipBlanks(), next < end; }
    char Sign(char otherwise) {  // the next one, unless there is a number
        SkipBlanks();
        return std::isalpha(static_cast<unsigned char>(*next)) ? *next++ : otherwise;
    }
    float Number() {
        SkipBlanks();
        float number = 0;
        const auto [after, error] = std::from_chars(next, end, number);
        if (error != std::errc()) throw std::runtime_error("a number is missing in a drawing");
        next = after;
        return number;
    }
    bool Flag() { return SkipBlanks(), next < end && *next++ == '1'; }  // the next number may follow at once

private:
    void SkipBlanks() {
        while (next < end && (*next == ' ' || *next == ',' || *next == '\n')) ++next;
    }
    const char *next, *end;
};

// x' = a·x + c·y + e, y' = b·x + d·y + f
struct Matrix {
    float a = 1, b = 0, c = 0, d = 1, e = 0, f = 0;

    Vec2 operator()(Vec2 p) const { return {a * p.x + c * p.y + e, b * p.x + d * p.y + f}; }
    Matrix operator*(const Matrix& first) const {
        const Vec2 across = {first.a, first.b}, down = {first.c, first.d}, zero = (*this)({first.e, first.f});
        return {a * across.x + c * across.y,
                b * across.x + d * across.y,
                a * down.x + c * down.y,
                b * down.x + d * down.y,
                zero.x,
                zero.y};
    }
    Matrix Inverse() const {
        const float size = a * d - b * c;
        return {d / size, -b / size, -c / size, a / size, (c * f - d * e) / size, (b * e - a * f) / size};
    }
    float Scale() const { return (std::hypot(a, c) + std::hypot(b, d)) / 2; }

    static Matrix Read(std::string_view transform);  // "translate(3,4)rotate(90)scale(2)"
};

// The lines of a shape. Bends become short straight lines, as many as can be seen at this many pixels a unit.
class Tracer {
public:
    explicit Tracer(float pixels) : pixels(pixels) {}

    void AddPath(std::string_view path);
    void AddPolygon(std::string_view points);
    void AddOval(Vec2 middle, Vec2 radius);
    void AddBox(Rect box, float radius);

    void Begin(Vec2 point) { lines.push_back({{at = point}}); }
    void Go(Vec2 to) { Current().points.push_back(at = to); }
    void Bend(Vec2 middle, Vec2 to) { Bend(at + (middle - at) * (2 / 3.f), to + (middle - to) * (2 / 3.f), to); }
    void Bend(Vec2 first, Vec2 second, Vec2 to);

    std::vector<Line> lines;

private:
    Line& Current();
    void Arc(const Matrix& circle, float start, float angle);
    void ArcTo(Vec2 radius, float tilt, bool isLong, bool turnsRight, Vec2 to);
    void Close() {
        Current().isClosed = true;
        at = lines.back().points[0];
    }

    float pixels;
    Vec2 at;
};
