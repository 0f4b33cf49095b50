#include "battle/run/PlayRun.h"

#include <limits>

#include "battle/Fire.h"
#include "battle/run/BuJi.h"
#include "battle/run/JieSuan.h"
#include "model/TanSuo.h"

uint32_t WaveSeed() { return uint32_t(Random::Rules().Between(1, std::numeric_limits<int>::max())); }

RunPlay::RunPlay(TanSuo& run) : run(run) {}
RunPlay::~RunPlay() = default;

bool RunPlay::Step() {
    if (!fire) {
        PrepareWave(run);
        fire = std::make_unique<Fire>(run, WaveSeed(), nobody);
        return true;
    }
    if (fire->Tick() == Fire::Result::Fighting) return true;
    fire.reset();
    if (IsRunEnd(run)) return false;
    DoBack(run);
    return true;
}

std::string_view PlayRun(TanSuo& run) {
    RunPlay play(run);
    while (play.Step()) {}
    return DoBack(run);
}
