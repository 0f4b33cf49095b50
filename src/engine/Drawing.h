// Reads drawings: SVG with paths, polygons, rectangles, circles and ellipses, in groups that may be moved, turned and
// scaled, with colours and gradients that are measured in per cent of what they fill. All else is left out.
#pragma once

#include <string_view>

#include "engine/Picture.h"

namespace Drawing {

// Raises an error when it can't be read.
void Draw(std::string_view svg, Picture& onto, Rect area, Color tint);

}  // namespace Drawing
