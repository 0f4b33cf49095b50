// A run without anybody watching, as fast as the machine allows.
#pragma once

#include <cstdint>
#include <string_view>

#include "model/Fwd.h"

class Fire;

uint32_t WaveSeed();  // what the coming wave is fought with: Fire fire(run, WaveSeed(), view)

void PlayWave(Fire& fire);  // to its end; an error when it has none

// Prepares, fights and settles wave after wave. The name of the scene that comes next.
std::string_view PlayRun(TanSuo& run);
