#include "engine/Stroke.h"

#include <algorithm>
#include <cmath>
#include <numbers>
#include <utility>

namespace {

float Dot(Vec2 a, Vec2 b) { return a.x * b.x + a.y * b.y; }
float Cross(Vec2 a, Vec2 b) { return a.x * b.y - a.y * b.x; }
float Length(Vec2 way) { return std::sqrt(Dot(way, way)); }
Vec2 LeftOf(Vec2 direction) { return {direction.y, -direction.x}; }

std::vector<Line> Dashed(const Line& line, float dash, float gap) {
    std::vector<Line> dashes;
    bool isDown = false;
    float next = 0;  // where the pen is set down or lifted, from the last point on
    for (size_t i = 0; i + !line.isClosed < line.points.size(); ++i) {
        const Vec2 from = line.points[i], to = line.points[(i + 1) % line.points.size()];
        const float length = Length(to - from);
        for (; next < length; next += isDown ? dash : gap) {
            const Vec2 here = from + (to - from) * (next / length);
            isDown = !isDown;
            if (isDown) dashes.push_back({{here}});
            else dashes.back().points.push_back(here);
        }
        if (isDown) dashes.back().points.push_back(to);
        next -= length;
    }
    return dashes;
}

}  // namespace

void Stroke::AddTo(Coverage& coverage, const Line& line) const {
    constexpr float kSeen = 0.5f;  // pixels
    if (dash <= 0 || dash + gap < kSeen) return AddWhole(coverage, line);
    for (Line& each : Dashed(line, dash, gap)) AddWhole(coverage, std::move(each));
}

void Stroke::AddWhole(Coverage& coverage, Line line) const {
    Points& points = line.points;
    if (points.size() == 1 && !line.isClosed) return;  // the pen was only moved there
    points.erase(std::ranges::unique(points).begin(), points.end());
    constexpr float kSame = 0.001f;  // a circle's end misses its start by a rounding
    if (line.isClosed && points.size() > 1 && Length(points.front() - points.back()) < kSame) points.pop_back();
    if (points.size() < 3) line.isClosed = false;
    if (points.size() == 1 && cap == Cap::Butt) return;
    if (points.size() == 1) points.push_back(points[0] + Vec2{0.001f, 0});  // a dot

    Points outline;
    for (int side = 0; side < 2; ++side) {
        AddSide(outline, line);
        if (line.isClosed) coverage.AddArea(std::exchange(outline, {}));
        std::ranges::reverse(points);
    }
    if (!line.isClosed) coverage.AddArea(outline);
}

// What lies to the left of the line, and the cap at its end.
void Stroke::AddSide(Points& outline, const Line& line) const {
    const auto& points = line.points;
    const auto direction = [&](size_t i) {  // from this point to the next
        const Vec2 way = points[(i + 1) % points.size()] - points[i];
        return way * (1 / Length(way));
    };
    Vec2 before = direction(line.isClosed ? points.size() - 1 : 0);
    for (size_t i = 0; i + !line.isClosed < points.size(); ++i) {
        const Vec2 after = direction(i);
        AddJoint(outline, points[i], before, after);
        before = after;
    }
    if (!line.isClosed) AddCap(outline, points.back(), before);
}

void Stroke::AddJoint(Points& outline, Vec2 point, Vec2 before, Vec2 after) const {
    const Vec2 from = LeftOf(before) * (width / 2), to = LeftOf(after) * (width / 2);
    const float turn = Cross(before, after), along = Dot(before, after);
    const Vec2 corner = (from + to) * (1 / (1 + along));
    if (along > 0.97f) return outline.push_back(point + corner);  // hardly a corner
    outline.push_back(point + from);
    if (turn < 0) outline.push_back(point);  // on the inner side the pen goes through the line itself
    else if (join == Join::Round) AddArc(outline, point, from, std::atan2(turn, along));
    else if (constexpr float kLimit = 4; join == Join::Miter && 2 <= kLimit * kLimit * (1 + along))
        outline.push_back(point + corner);
    outline.push_back(point + to);
}

void Stroke::AddCap(Points& outline, Vec2 point, Vec2 direction) const {
    const Vec2 left = LeftOf(direction) * (width / 2), ahead = direction * (width / 2);
    outline.push_back(point + left);
    if (cap == Cap::Round) AddArc(outline, point, left, std::numbers::pi_v<float>);
    if (cap == Cap::Square) {
        outline.push_back(point + left + ahead);
        outline.push_back(point - left + ahead);
    }
    outline.push_back(point - left);
}

// The points between the ends of an arc that turns right.
void Stroke::AddArc(Points& outline, Vec2 middle, Vec2 from, float angle) const {
    const int steps = int(std::ceil(angle * std::sqrt(width)));  // as round as a tenth of a pixel shows
    for (int i = 1; i < steps; ++i) {
        const float turned = angle * float(i) / float(steps), cosine = std::cos(turned), sine = std::sin(turned);
        outline.push_back(middle + Vec2{from.x * cosine - from.y * sine, from.x * sine + from.y * cosine});
    }
}
