#include "battle/run/PlayRun.h"

#include <limits>

#include "battle/Fire.h"
#include "battle/run/BuJi.h"
#include "battle/run/JieSuan.h"
#include "model/TanSuo.h"

uint32_t WaveSeed() { return uint32_t(Random::Rules().Between(1, std::numeric_limits<int>::max())); }

std::string_view PlayRun(TanSuo& run) {
    for (;;) {
        PrepareWave(run);
        FireView nobody;
        Fire fire(run, WaveSeed(), nobody);
        while (fire.Tick() == Fire::Result::Fighting) {}
        if (const std::string_view next = DoBack(run); next != "TanSuo") return next;
    }
}
