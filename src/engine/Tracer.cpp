#include "engine/Tracer.h"

#include <algorithm>
#include <numbers>
#include <string>

namespace {
constexpr float kTurn = 2 * std::numbers::pi_v<float>;

Vec2 OnCircle(float angle) { return {std::cos(angle), std::sin(angle)}; }
}  // namespace

Matrix Matrix::Read(std::string_view text) {
    Matrix matrix;
    for (size_t open; (open = text.find('(')) != text.npos; text.remove_prefix(text.find(')') + 1)) {
        SvgReader reader(text.substr(open + 1, text.find(')') - open - 1));
        const std::string_view kind = text.substr(0, open);
        const float first = reader.Number();
        const float second = reader.HasMore() ? reader.Number() : kind.ends_with("scale") ? first : 0;
        if (kind.ends_with("translate")) matrix = matrix * Matrix{.e = first, .f = second};
        else if (kind.ends_with("scale")) matrix = matrix * Matrix{.a = first, .d = second};
        else if (kind.ends_with("rotate")) {
            const Vec2 turned = OnCircle(first / 360 * kTurn);
            const Vec2 around = reader.HasMore() ? Vec2{second, reader.Number()} : Vec2{};
            matrix = matrix * Matrix{.e = around.x, .f = around.y} * Matrix{turned.x, turned.y, -turned.y, turned.x} *
                     Matrix{.e = -around.x, .f = -around.y};
        } else throw std::runtime_error("a drawing can't be placed by " + std::string(text));
    }
    return matrix;
}

Line& Tracer::Current() {
    if (lines.empty() || lines.back().isClosed) Begin(at);
    return lines.back();
}

void Tracer::Bend(Vec2 first, Vec2 second, Vec2 to) {
    auto& points = Current().points;
    const Vec2 from = at, bend1 = from - first * 2 + second, bend2 = first - second * 2 + to;
    const float bend = std::max(std::hypot(bend1.x, bend1.y), std::hypot(bend2.x, bend2.y));
    const int steps = std::clamp(int(std::ceil(std::sqrt(bend * pixels * 6))), 1, 100);  // off by an eighth of a pixel
    const Vec2 third = bend2 - bend1;
    for (int i = 1; i < steps; ++i) {
        const float t = float(i) / float(steps);
        points.push_back(from + ((third * t + bend1 * 3) * t + (first - from) * 3) * t);
    }
    Go(to);
}

// Part of a circle that the matrix places.
void Tracer::Arc(const Matrix& circle, float start, float angle) {
    const int parts = std::max(1, int(std::ceil(std::abs(angle) / kTurn * 4 - 0.01f)));
    const float part = angle / float(parts), reach = std::tan(part / 4) * 4 / 3;
    for (int i = 0; i < parts; ++i, start += part) {
        const Vec2 from = OnCircle(start), to = OnCircle(start + part);
        Bend(circle(from + Vec2{-from.y, from.x} * reach), circle(to - Vec2{-to.y, to.x} * reach), circle(to));
    }
}

void Tracer::ArcTo(Vec2 radius, float tilt, bool isLong, bool turnsRight, Vec2 to) {
    if (to == at) return;
    if (radius.x == 0 || radius.y == 0) return Go(to);
    const Vec2 turned = OnCircle(tilt / 360 * kTurn);
    Matrix circle = Matrix{turned.x, turned.y, -turned.y, turned.x} * Matrix{.a = radius.x, .d = radius.y};
    const Matrix toCircle = circle.Inverse();
    Vec2 from = toCircle(at), end = toCircle(to);
    const float distance = std::hypot(end.x - from.x, end.y - from.y);
    const float growth = std::max(1.f, distance / 2);  // a radius that doesn't reach
    const float height = std::sqrt(std::max(0.f, growth * growth / (distance * distance) - 0.25f));
    const Vec2 side = Vec2{from.y - end.y, end.x - from.x} * (isLong == turnsRight ? -height : height);
    const Vec2 middle = (from + end) * 0.5f + side, place = circle(middle);
    circle = Matrix{.e = place.x, .f = place.y} * circle * Matrix{.a = growth, .d = growth};
    const float start = std::atan2(from.y - middle.y, from.x - middle.x);
    float angle = std::atan2(end.y - middle.y, end.x - middle.x) - start;
    if (turnsRight && angle < 0) angle += kTurn;
    if (!turnsRight && angle > 0) angle -= kTurn;
    Arc(circle, start, angle);
}

void Tracer::AddPath(std::string_view path) {
    SvgReader reader(path);
    char command = 0, before = 0;
    Vec2 handle;  // of the last bend
    while (reader.HasMore()) {
        command = reader.Sign(command);
        const Vec2 origin = std::islower(static_cast<unsigned char>(command)) ? at : Vec2{};
        const auto point = [&] {
            const float x = reader.Number();
            return origin + Vec2{x, reader.Number()};
        };
        const auto mirrored = [&](std::string_view bends) {
            return bends.find(before) == bends.npos ? at : at * 2 - handle;
        };
        const auto bend = [&](Vec2 first, Vec2 second) {
            handle = second;
            Bend(first, second, point());
        };
        const auto flatBend = [&](Vec2 middle) {
            const Vec2 to = point();
            handle = middle;
            Bend(middle, to);
        };
        const char kind = char(std::toupper(command));
        switch (kind) {
            case 'M':
                Begin(point());
                command = command == 'm' ? 'l' : 'L';
                break;
            case 'L':
                Go(point());
                break;
            case 'H':
                Go({origin.x + reader.Number(), at.y});
                break;
            case 'V':
                Go({at.x, origin.y + reader.Number()});
                break;
            case 'C': {
                const Vec2 first = point();
                bend(first, point());
                break;
            }
            case 'S':
                bend(mirrored("CS"), point());
                break;
            case 'Q':
                flatBend(point());
                break;
            case 'T':
                flatBend(mirrored("QT"));
                break;
            case 'A': {
                const float across = reader.Number(), down = reader.Number(), tilt = reader.Number();
                const bool isLong = reader.Flag(), turnsRight = reader.Flag();
                ArcTo({across, down}, tilt, isLong, turnsRight, point());
                break;
            }
            case 'Z':
                Close();
                command = 0;
                break;
            default:
                throw std::runtime_error("a drawing's path can't be read: " + std::string(path.substr(0, 80)));
        }
        before = kind;
    }
}

void Tracer::AddPolygon(std::string_view points) {
    SvgReader reader(points);
    const auto point = [&] {
        const float x = reader.Number();
        return Vec2{x, reader.Number()};
    };
    Begin(point());
    while (reader.HasMore()) Go(point());
    Close();
}

void Tracer::AddOval(Vec2 middle, Vec2 radius) {
    Begin({middle.x + radius.x, middle.y});
    Arc({radius.x, 0, 0, radius.y, middle.x, middle.y}, 0, kTurn);
    Close();
}

void Tracer::AddBox(Rect box, float radius) {
    const float right = box.x + box.width, bottom = box.y + box.height;
    if (radius <= 0) {
        Begin({box.x, box.y});
        for (const Vec2 corner : {Vec2{right, box.y}, {right, bottom}, {box.x, bottom}}) Go(corner);
        return Close();
    }
    radius = std::min({radius, box.width / 2, box.height / 2});
    const float left = box.x + radius, top = box.y + radius;
    float angle = kTurn / 2;
    Begin({box.x, top});
    for (const Vec2 middle :
         {Vec2{left, top}, {right - radius, top}, {right - radius, bottom - radius}, {left, bottom - radius}}) {
        Go(middle + OnCircle(angle) * radius);
        Arc({radius, 0, 0, radius, middle.x, middle.y}, angle, kTurn / 4);
        angle += kTurn / 4;
    }
    Close();
}
