// What a frame of the fullest battle costs: twenty on twenty at the highest speed, watched. Under 10 ms at 972 × 1800.
#include <benchmark/benchmark.h>

#include "battle/Bout.h"
#include "engine/Canvas.h"
#include "engine/Layout.h"
#include "engine/Picture.h"
#include "engine/Stage.h"
#include "ui/look/Look.h"

namespace {

constexpr std::string_view kTwenty =
    "人类战士,人类战士,人类战士,人类战士,兽人战士,兽人战士,人类盗贼,人类盗贼,兽人盗贼,兽人盗贼,"
    "人类法师,人类法师,人类法师,人类法师,人类牧师,人类牧师,人类牧师,狼,熊,狼";

void WatchedFrame(benchmark::State& state) {
    Pictures::AddFolder("assets");
    Look::Start();
    Layout::AddFolder("src/ui");
    Stage::Reset();
    CreateRun({.own = kTwenty, .enemies = kTwenty, .speed = int(state.range(0)), .hasLog = true});
    Stage::LoadScene("Fire");
    Canvas canvas(972, 1800);
    const auto frame = [&] {
        Stage::Frame(1 / 30.0);
        canvas.Clear({0, 0, 0});
        Stage::Draw(canvas);
    };
    for (int i = 0; i < 45; ++i) frame();  // the opening
    for (auto _ : state) frame();
}
BENCHMARK(WatchedFrame)->Arg(1)->Arg(4)->Iterations(150)->Unit(benchmark::kMillisecond);

}  // namespace
