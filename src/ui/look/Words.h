// What names make one think of: "冰霜巨狼" is a wolf, and pale blue. Stand-in pictures are drawn from it.
#pragma once

#include <optional>
#include <string_view>

#include "engine/Geometry.h"

namespace Words {

enum class Kind { Being, Deed, Thing, Place };

struct Sign {
    std::string_view emoji;      // or a picture's path ("look/sword"); empty when the name says nothing
    std::optional<Color> color;  // to dye it with
};
Sign SignOf(std::string_view name, Kind kind);  // what stands last in a name tells what it is

std::string_view Badge(std::string_view name);     // of the profession that the name holds, or empty
std::optional<Color> Tone(std::string_view name);  // what stands first tells the colour

}  // namespace Words
