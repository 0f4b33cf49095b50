// A battle of twenty on twenty without a window and without a log, with the passives that such units carry: at least
// 2,000 times real time.
#include <benchmark/benchmark.h>

#include "../tests/battle/Party.h"
#include "battle/Fire.h"

namespace {

const Party kOwn = {"人类战士", "人类战士", "人类战士", "人类盗贼", "人类盗贼", "人类法师", "人类法师",
                    "人类战士", "人类战士", "人类战士", "人类盗贼", "人类盗贼", "人类法师", "人类法师",
                    "人类战士", "人类战士", "人类战士", "人类盗贼", "人类盗贼", "人类法师"};

void Of20v20(benchmark::State& state) {
    FireView nobody;
    double seconds = 0;
    for (auto _ : state) {
        state.PauseTiming();
        Random::Rules().SetSeed(1);
        const auto run = CreateRun(kOwn, kOwn, 1);
        state.ResumeTiming();
        Fire fire(*run, 1, nobody);
        while (fire.Tick() == Fire::Result::Fighting && fire.currTotFireTime < 600) {
        }
        seconds += fire.currTotFireTime;
    }
    state.counters["times_real_time"] = benchmark::Counter(seconds, benchmark::Counter::kIsRate);
}
BENCHMARK(Of20v20)->Name("Battle/20v20")->Unit(benchmark::kMillisecond);

}  // namespace
