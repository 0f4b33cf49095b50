// A run without anybody watching, as fast as the machine allows.
#pragma once

#include <cstdint>
#include <memory>
#include <string_view>

#include "battle/FireView.h"
#include "model/Fwd.h"

class Fire;

uint32_t WaveSeed();  // what the coming wave is fought with: Fire fire(run, WaveSeed(), view)

// A run played bit by bit.
class RunPlay {
public:
    explicit RunPlay(TanSuo& run);
    ~RunPlay();
    // Prepares a wave, or fights on for a moment. False: the run is decided, and DoBack settles it.
    bool Step();

private:
    TanSuo& run;
    FireView nobody;
    std::unique_ptr<Fire> fire;  // null between waves
};

// The whole of it, settled. The name of the scene that comes next.
std::string_view PlayRun(TanSuo& run);
