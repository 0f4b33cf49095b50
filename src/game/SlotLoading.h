// Opens a save slot: every manager reads its lists, old saves are brought up to date.
#pragma once

#include <string>

#include "engine/Geometry.h"

// Raises an error when a file cannot be read; nothing was written over then.
void ReadCunDangData(const std::string& cunDangName);

// The shade of backgrounds for the setting "背景亮度": 1 the lightest, 10 the darkest.
Color GetColorByValue(int value);
