// Draws the pictures that nobody has painted yet, in the game's look: from the folder and name of what is missing.
#pragma once

#include <string_view>

#include "engine/Picture.h"

Picture DrawStandIn(std::string_view path);
