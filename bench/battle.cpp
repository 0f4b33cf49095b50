// A battle of twenty on twenty without a window and without a log, with the passives that such units carry: at least
// 2,000 times real time.
#include <benchmark/benchmark.h>

#include "battle/Bout.h"
#include "battle/Fire.h"
#include "model/TanSuo.h"

namespace {

constexpr std::string_view kTwenty =
    "人类战士,人类战士,人类战士,人类战士,人类战士,人类战士,人类盗贼,人类盗贼,人类盗贼,人类盗贼,"
    "人类法师,人类法师,人类法师,人类法师,人类牧师,人类牧师,人类牧师,狼,狼,狼";

void Of20v20(benchmark::State& state) {
    FireView nobody;
    int seconds = 0;
    for (auto _ : state) {
        state.PauseTiming();
        const auto run = CreateRun({.own = kTwenty, .enemies = kTwenty});
        state.ResumeTiming();
        Fire fire(*run, 1, nobody);
        while (fire.Tick() == Fire::Result::Fighting && fire.currTotFireTime < 600) {}
        seconds += fire.currTotFireTime;
    }
    state.counters["times_real_time"] = benchmark::Counter(seconds, benchmark::Counter::kIsRate);
}
BENCHMARK(Of20v20)->Name("Battle/20v20")->Unit(benchmark::kMillisecond);

}  // namespace
