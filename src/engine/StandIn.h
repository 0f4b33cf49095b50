// Draws a readable picture for one that is missing, from its path: the same each time.
#pragma once

#include <string_view>

#include "engine/Picture.h"

Picture StandIn(std::string_view path);
