#include "battle/run/PlayRun.h"

#include <limits>

#include "battle/Fire.h"
#include "battle/run/BuJi.h"
#include "battle/run/JieSuan.h"
#include "model/TanSuo.h"

uint32_t WaveSeed(TanSuo& run) {
    if (run.TSeed == 0) run.TSeed = Random::Rules().Between(1, std::numeric_limits<int>::max());
    return uint32_t(run.TSeed) + uint32_t(run.TJinDu_curr);
}

std::string_view PlayRun(TanSuo& run) {
    for (;;) {
        PrepareWave(run);
        FireView nobody;
        Fire fire(run, WaveSeed(run), nobody);
        while (fire.Tick() == Fire::Result::Fighting) {}
        if (const std::string_view next = DoBack(run); next != "TanSuo") return next;
    }
}
