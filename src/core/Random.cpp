#include "core/Random.h"

#include <utility>

namespace {
Random* instead = nullptr;
}

Random& Random::Rules() {
    static Random source;
    return instead ? *instead : source;
}

Random::Instead::Instead(Random& source) : before(std::exchange(instead, &source)) {}
Random::Instead::~Instead() { instead = before; }

uint32_t Random::SeedOf(std::string_view text) {
    uint32_t seed = 2166136261;
    for (const unsigned char byte : text) seed = (seed ^ byte) * 16777619;
    return seed;
}

Random& Random::Display() {
    static Random source;
    return source;
}

// Written out, since the library's distributions differ from machine to machine.
int Random::Between(int least, int most) {
    const uint64_t range = uint64_t(int64_t(most) - least) + 1;
    return int(least + int64_t(uint64_t(engine()) * range >> 32));
}

float Random::Between(float least, float most) { return least + (most - least) * (float(engine()) / 4294967295.f); }
