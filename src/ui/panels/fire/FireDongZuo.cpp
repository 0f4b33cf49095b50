#include "ui/panels/fire/FireDongZuo.h"

#include <algorithm>
#include <cmath>

namespace {

float Share(float part, float all) { return all > 0 ? std::clamp(part / all, 0.f, 1.f) : 1.f; }

}  // namespace

void FireDongZuo::Start(const Leap& newLeap) {
    leap = newLeap;
    passed = held = 0;
    isAimed = false;
}

bool FireDongZuo::TryAim(const Leap& newLeap) {
    if (!IsLeaping() || passed > 0 || isAimed) return false;
    leap = newLeap;
    return isAimed = true;
}

void FireDongZuo::Hold(float seconds) {
    constexpr float kSeen = 0.12f;  // at any speed
    held = std::max(held, passed + std::max(seconds, kSeen));
}

void FireDongZuo::Throw(Vec2 way) {
    if (std::hypot(way.x, way.y) < (1 - jolted) * std::hypot(jolt.x, jolt.y)) return;
    jolt = way;
    jolted = 0;
}

void FireDongZuo::Stand() {
    leap = {};
    held = 0;
    jolted = 1;
}

void FireDongZuo::Pass(float seconds) {
    constexpr float kThrown = 0.26f;  // seconds that a blow throws it
    passed += seconds;
    jolted = std::min(1.f, jolted + seconds / kThrown);
}

// It leaps fast, and comes back faster and faster; what throws it is there at once.
Vec2 FireDongZuo::Away() const {
    const float ahead = 1 - Share(passed - leap.waits, leap.goes);
    const float back = Share(passed - (leap.All() - leap.returns), leap.returns);
    return leap.way * ((1 - ahead * ahead) * (1 - back * back)) + Thrown();
}

Vec2 FireDongZuo::Thrown() const { return jolt * (1 - jolted * jolted); }

// Drawn back on its way, it comes down as it arrives.
float FireDongZuo::Swing() const {
    constexpr float kFast = 0.07f;  // seconds
    const float strikes = leap.waits + leap.goes, swings = std::min(kFast, strikes / 2);
    const float ends = std::max(strikes + leap.stays, held);
    if (passed >= ends) return leap.returns > 0 ? 1 - Share(passed - ends, leap.returns) : 0;
    if (passed >= strikes) return 1;
    if (passed >= strikes - swings) return 2 * (passed - strikes + swings) / swings - 1;
    const float drawn = 1 - Share(passed, strikes - swings);
    return drawn * drawn - 1;
}
