// What a player sees for a moment, above all that a panel shows: something was struck, opened, changed or reached.
#pragma once

#include <string>
#include <vector>

#include "engine/Object.h"

namespace Moments {

void Sparks(Object& from);  // fly from its middle
// Things fly up out of it and fall, each of these pictures once.
void Scatter(Object& from, const std::vector<std::string>& pictures, float size);
// A tool strikes once. What it meets jolts, and sparks fly.
void Strike(Object& tool, Object& struck);
// A line that has changed stays golden for a moment, also when its list is drawn anew.
void Gold(Object& line);
void Land(Object& object);  // comes down to its size
void Flash(Object& light);  // shines up, and is gone

}  // namespace Moments
