// Texts in the colours that the game writes with: Str("经验 ", Blue(gained), " / ", Grey(needed))
// Each takes what Str takes, and they nest.
#pragma once

#include <tuple>
#include <utility>

#include "core/Numbers.h"

// It is built when it is read: by Str, by a battle's log that somebody follows, or as a std::string. Until then it
// refers to its parts, so name it as a std::string, never as auto.
template <class... Parts>
class [[nodiscard]] Tint {
public:
    explicit Tint(std::string_view color, Parts&&... parts) : color(color), parts(std::forward<Parts>(parts)...) {}

    operator std::string() const { return Str(*this); }  // NOLINT: a text like any other
    friend std::string operator+(std::string text, const Tint& tint) {
        tint.AppendTo(text);
        return text;
    }
    friend std::string operator+(const Tint& tint, std::string_view text) { return Str(tint, text); }

    void AppendTo(std::string& text) const {
        AppendTo(text, [](std::string& to, const auto& part) { numbers_detail::Append(to, part); });
    }
    template <class Append>
    void AppendTo(std::string& text, Append append) const {
        text.append("<color=").append(color).append(">");
        std::apply([&](const auto&... part) { (append(text, part), ...); }, parts);
        text += "</color>";
    }

private:
    std::string_view color;
    std::tuple<Parts...> parts;
};

template <class... Parts>
Tint<Parts...> Tinted(std::string_view color, Parts&&... parts) {
    return Tint<Parts...>(color, std::forward<Parts>(parts)...);
}

#define TINT(Name, color)                                            \
    template <class... Parts>                                        \
    Tint<Parts...> Name(Parts&&... parts) {                          \
        return Tint<Parts...>(color, std::forward<Parts>(parts)...); \
    }
TINT(Blue, "blue")        // numbers that matter
TINT(Red, "red")          // warnings, losses, what is too little
TINT(Green, "#006000")    // gains, what can be had
TINT(Grey, "#5B5B5B")     // what is off, empty or beside the point
TINT(Pale, "#6C6C6C")     // remarks
TINT(Brown, "#842B00")    // headings, limits
TINT(Rust, "#A23400")     // what to take note of
TINT(Olive, "#5B4B00")    // descriptions, kinds
TINT(Moss, "#424200")     // quiet numbers and lines
TINT(Navy, "#003D79")     // places, levels
TINT(Azure, "#004B97")    // names, versions
TINT(Purple, "#5B00AE")   // skills, trades
TINT(Indigo, "#4B0091")   // races, languages
TINT(Amber, "#BB3D00")    // progress, conditions
TINT(Crimson, "#930000")  // what can't be had
TINT(Teal, "#005757")     // models
TINT(Wine, "#9F0050")     // chances, what is wild
TINT(Pink, "#D9006C")     // legion skills, for one profession only
TINT(Magenta, "#AE00AE")  // excellence
TINT(Violet, "#921AFF")   // what someone is by trade
TINT(Plum, "#750075")     // names to look out for
#undef TINT
