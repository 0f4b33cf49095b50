// Painted grounds for scenes and maps that nobody has painted yet: quiet enough to read texts above them.
#pragma once

#include <string_view>

#include "engine/Picture.h"

namespace Scenery {

Picture Landscape(std::string_view name);  // ridges in the mist; another hour and country for each name
Picture Map(std::string_view name);        // coasts, hills and woods on old paper

}  // namespace Scenery
