// A run without anybody watching, as fast as the machine allows.
#pragma once

#include <cstdint>
#include <string_view>

#include "model/Fwd.h"

// What the coming wave is fought with: Fire fire(run, WaveSeed(run), view). A run has its own dice, drawn once, so it
// goes and pays the same whether it is watched or not.
uint32_t WaveSeed(TanSuo& run);

// Prepares, fights and settles wave after wave. The name of the scene that comes next.
std::string_view PlayRun(TanSuo& run);
