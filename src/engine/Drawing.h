// Reads drawings: SVG with paths, polygons, rectangles, circles and ellipses, in groups that may be moved, turned and
// scaled, with colours and gradients that are measured in per cent of what they fill. All else is left out. Thinner
// lines suit a figure where it is large: <svg data-large="0.6"> tells how much of their thickness is left above 300
// pixels. Colours may follow that of <svg data-coat="#8a8d96">: by how much, their own data-coat="0.7" tells.
#pragma once

#include <string_view>

#include "engine/Picture.h"

namespace Drawing {

// Raises an error when it can't be read. The drawing's coat moves to the given one, by as much as that is opaque.
void Draw(std::string_view svg, Picture& onto, Rect area, Color tint, Color coat = {0, 0, 0, 0});

}  // namespace Drawing
