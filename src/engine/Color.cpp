#include <charconv>
#include <utility>

#include "engine/Geometry.h"

namespace {

// Inks rather than lights: texts in them are read on paper.
constexpr std::pair<std::string_view, unsigned> kNames[] = {
    {"black", 0x000000}, {"white", 0xFFFFFF},  {"red", 0xCC2216},    {"green", 0x1F7A2C},
    {"blue", 0x1D4FC2},  {"yellow", 0xFFFF00}, {"orange", 0xFFA500}, {"purple", 0x800080},
    {"grey", 0x808080},  {"gray", 0x808080},   {"brown", 0xA52A2A},  {"cyan", 0x00FFFF},
};

Color FromBytes(unsigned rgb, unsigned alpha) {
    return {float(rgb >> 16 & 255) / 255, float(rgb >> 8 & 255) / 255, float(rgb & 255) / 255, float(alpha) / 255};
}

}  // namespace

bool ParseColor(std::string_view text, Color& color) {
    for (const auto& [name, rgb] : kNames)
        if (name == text) return color = FromBytes(rgb, 255), true;

    unsigned value = 0;
    if (!text.starts_with('#') || (text.size() != 7 && text.size() != 9)) return false;
    const auto [end, error] = std::from_chars(text.data() + 1, text.data() + text.size(), value, 16);
    if (error != std::errc() || end != text.data() + text.size()) return false;
    color = text.size() == 9 ? FromBytes(value >> 8, value & 255) : FromBytes(value, 255);
    return true;
}
