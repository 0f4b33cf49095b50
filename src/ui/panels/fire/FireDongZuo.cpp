#include "ui/panels/fire/FireDongZuo.h"

#include <algorithm>
#include <cmath>

namespace {

float Share(float part, float all) { return all > 0 ? std::clamp(part / all, 0.f, 1.f) : 1.f; }

}  // namespace

void FireDongZuo::Start(const Leap& newLeap) {
    leap = newLeap;
    passed = 0;
    isAimed = false;
}

bool FireDongZuo::TryAim(const Leap& newLeap) {
    if (!IsLeaping() || passed > 0 || isAimed) return false;
    leap = newLeap;
    return isAimed = true;
}

void FireDongZuo::Throw(Vec2 way) {
    if (std::hypot(way.x, way.y) < (1 - jolted) * std::hypot(jolt.x, jolt.y)) return;
    jolt = way;
    jolted = 0;
}

void FireDongZuo::Stand() {
    leap = {};
    jolted = 1;
}

void FireDongZuo::Pass(float seconds) {
    constexpr float kThrown = 0.12f;  // seconds that a blow throws it
    passed += seconds;
    jolted = std::min(1.f, jolted + seconds / kThrown);
}

// It leaps fast, and comes back faster and faster; what throws it is there at once.
Vec2 FireDongZuo::Away() const {
    const float ahead = 1 - Share(passed - leap.waits, leap.goes);
    const float back = Share(passed - (leap.All() - leap.returns), leap.returns);
    return leap.way * ((1 - ahead * ahead) * (1 - back * back)) + jolt * (1 - jolted);
}

float FireDongZuo::Swing() const {
    constexpr float kDrawn = 0.6f;  // share of its way there
    if (!IsLeaping()) return 0;
    const float ahead = Share(passed - leap.waits, leap.goes);
    if (ahead < kDrawn) return -ahead / kDrawn;
    return std::min(2 * (ahead - kDrawn) / (1 - kDrawn) - 1,
                    1 - Share(passed - (leap.All() - leap.returns), leap.returns));
}
