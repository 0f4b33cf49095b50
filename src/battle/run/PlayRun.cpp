#include "battle/run/PlayRun.h"

#include <limits>
#include <stdexcept>

#include "battle/Fire.h"
#include "battle/run/BuJi.h"
#include "battle/run/JieSuan.h"
#include "model/TanSuo.h"

uint32_t WaveSeed() { return uint32_t(Random::Rules().Between(1, std::numeric_limits<int>::max())); }

void PlayWave(Fire& fire) {
    constexpr int kLongest = 30 * 1800;  // ticks: by then every rule for long battles has been at work
    for (int ticks = 0; fire.Tick() == Fire::Result::Fighting; ++ticks)
        if (ticks > kLongest) throw std::runtime_error("a battle without end");
}

std::string_view PlayRun(TanSuo& run) {
    for (;;) {
        PrepareWave(run);
        FireView nobody;
        Fire fire(run, WaveSeed(), nobody);
        PlayWave(fire);
        if (const std::string_view next = DoBack(run); next != "TanSuo") return next;
    }
}
