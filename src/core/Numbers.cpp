#include "core/Numbers.h"

#include <charconv>
#include <cmath>
#include <limits>

namespace {

template <class Float>
int RoundToInt(Float value) {
    const double whole = std::nearbyint(double(value));  // the machine rounds halves to even
    if (std::isnan(whole)) return 0;
    if (whole >= std::numeric_limits<int>::max()) return std::numeric_limits<int>::max();
    if (whole <= std::numeric_limits<int>::min()) return std::numeric_limits<int>::min();
    return int(whole);
}

template <class Float>
std::string Shortest(Float value) {
    char buffer[64];
    const bool plain = std::abs(value) < Float(1e15) && (value == 0 || std::abs(value) >= Float(1e-5));
    const auto end = plain ? std::to_chars(buffer, buffer + sizeof buffer, value, std::chars_format::fixed).ptr
                           : std::to_chars(buffer, buffer + sizeof buffer, value).ptr;
    return {buffer, end};
}

}  // namespace

int Round(float value) { return RoundToInt(value); }
int Round(double value) { return RoundToInt(value); }

double Round(double value, int decimals) {
    const double factor = std::pow(10., decimals);
    return std::nearbyint(value * factor) / factor;
}
float Round(float value, int decimals) { return float(Round(double(value), decimals)); }

std::string ToText(float value) { return Shortest(value); }
std::string ToText(double value) { return Shortest(value); }
