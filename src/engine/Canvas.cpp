#include "engine/Canvas.h"

#include <algorithm>
#include <cmath>
#include <numbers>

Canvas::Canvas(int width, int height) : width(width), height(height), pixels(size_t(width) * size_t(height)) {
    state.a = std::min(float(width) / kScreenWidth, float(height) / kScreenHeight);
    state.clipRight = width;
    state.clipBottom = height;
}

void Canvas::Save() { saved.push_back(state); }

void Canvas::Restore() {
    state = saved.back();
    saved.pop_back();
}

void Canvas::Move(Vec2 distance) {
    state.dx += state.a * distance.x - state.b * distance.y;
    state.dy += state.b * distance.x + state.a * distance.y;
}

void Canvas::Scale(float factor, Vec2 around) {
    Move(around);
    state.a *= factor;
    state.b *= factor;
    Move(around * -1);
}

void Canvas::Rotate(float degrees, Vec2 around) {
    Move(around);
    const float angle = -degrees * std::numbers::pi_v<float> / 180;
    const float a = state.a, b = state.b;
    state.a = a * std::cos(angle) - b * std::sin(angle);
    state.b = b * std::cos(angle) + a * std::sin(angle);
    Move(around * -1);
}

void Canvas::Fade(float alpha) { state.alpha *= alpha; }

namespace {

struct Bounds {
    float left, top, right, bottom;
};

Bounds BoundsOf(Rect area, const Canvas::State& state) {
    Bounds bounds{1e9f, 1e9f, -1e9f, -1e9f};
    for (const Vec2 corner : {Vec2{area.x, area.y}, Vec2{area.x + area.width, area.y},
                              Vec2{area.x, area.y + area.height}, Vec2{area.x + area.width, area.y + area.height}}) {
        const float x = state.a * corner.x - state.b * corner.y + state.dx;
        const float y = state.b * corner.x + state.a * corner.y + state.dy;
        bounds = {std::min(bounds.left, x), std::min(bounds.top, y), std::max(bounds.right, x),
                  std::max(bounds.bottom, y)};
    }
    return bounds;
}

}  // namespace

void Canvas::Clip(Rect area) {
    const Bounds bounds = BoundsOf(area, state);
    state.clipLeft = std::max(state.clipLeft, int(std::lround(bounds.left)));
    state.clipTop = std::max(state.clipTop, int(std::lround(bounds.top)));
    state.clipRight = std::min(state.clipRight, int(std::lround(bounds.right)));
    state.clipBottom = std::min(state.clipBottom, int(std::lround(bounds.bottom)));
}

bool Canvas::IsVisible(Rect area) const {
    const Bounds bounds = BoundsOf(area, state);
    return bounds.right > float(state.clipLeft) && bounds.left < float(state.clipRight) &&
           bounds.bottom > float(state.clipTop) && bounds.top < float(state.clipBottom);
}
