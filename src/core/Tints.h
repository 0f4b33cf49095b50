// Texts in the colours that the game writes with: Str("经验 ", Blue(gained), " / ", Grey(needed))
// Each takes what Str takes, and they nest.
#pragma once

#include "core/Numbers.h"

template <class... Parts>
std::string Tinted(std::string_view color, const Parts&... parts) {
    return Str("<color=", color, ">", parts..., "</color>");
}

#define TINT(Name, color)                     \
    template <class... Parts>                 \
    std::string Name(const Parts&... parts) { \
        return Tinted(color, parts...);       \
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
