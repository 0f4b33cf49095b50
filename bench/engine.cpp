// What a frame costs. The screen is fuller than any of the game's: 200 pictures, 200 labels, a text of 200 lines.
#include <benchmark/benchmark.h>

#include <filesystem>
#include <fstream>

#include "engine/Canvas.h"
#include "engine/Image.h"
#include "engine/Label.h"
#include "engine/Layout.h"
#include "engine/Picture.h"
#include "engine/ScrollView.h"
#include "engine/Stage.h"
#include "ui/look/Look.h"

namespace {

void Begin() {
    static const bool once = [] {
        Pictures::AddFolder("assets");
        Look::Start();
        Layout::AddFolder("src/ui");
        return true;
    }();
    benchmark::DoNotOptimize(once);
    Stage::Reset();
}

// Builds a layout from its text.
Object& Build(const std::string& name, const std::string& text) {
    const auto folder = std::filesystem::temp_directory_path() / ("bench" + std::to_string(getpid()));
    std::filesystem::create_directories(folder);
    std::ofstream(folder / (name + ".xml")) << text;
    Layout::AddFolder(folder);
    Object& built = Layout::Create(name, Stage::Root());
    std::filesystem::remove_all(folder);
    return built;
}

std::string Times(int count, const std::string& text) {
    std::string all;
    for (int i = 0; i < count; ++i) all += text;
    return all;
}

const std::string kText = "第一行&lt;color=#A23400&gt;红字&lt;/color&gt;和&lt;b&gt;粗体&lt;/b&gt;";

Object& FullScreen() {
    const std::string row = R"(<row height="48" gap="8"><Image picture="look/cell" border="12" width="48"/>)"
                            R"(<Image picture="Img_Goods/短剑" width="48"/>)" +
                            Times(2, R"(<Label size="34" width="400" text=")" + kText + R"("/>)") + "</row>";
    return Build("Full", R"(<Image picture="look/ground"><grid columns="2" gap="4" top="0" height="2600">)" +
                             Times(100, row) + R"(</grid><list name="list" bottom="0" height="960"><Label text=")" +
                             Times(200, kText + "，一段很长的文字，讲述旅团的来历。&#10;") + R"("/></list></Image>)");
}

void ForEachLabel(const Object& object, const auto& call) {
    if (Label* label = object.FindComponent<Label>()) call(*label);
    for (const auto& child : object.Children()) ForEachLabel(*child, call);
}

// Every text is another one than in the frame before, so that all is laid out and drawn anew.
void NewFrame(benchmark::State& state) {
    Begin();
    Object& screen = FullScreen();
    Canvas canvas(int(state.range(0)), int(state.range(0)) * 3600 / 1944);
    for (auto _ : state) {
        ForEachLabel(screen, [&](Label& label) {
            std::string text = label.Text();
            text.back() == ' ' ? text.pop_back() : text.push_back(' ');
            label.SetText(text);
        });
        Stage::Frame(1 / 30.0);
        Stage::Draw(canvas);
    }
}
BENCHMARK(NewFrame)->Arg(548)->Arg(972)->Unit(benchmark::kMillisecond);

void Scroll(benchmark::State& state, ScrollView& list, float end) {
    Canvas canvas(972, 1800);
    float position = 0;
    for (auto _ : state) {
        list.SetPosition(position = position > end ? 0 : position + 40);
        Stage::Frame(1 / 30.0);
        Stage::Draw(canvas);
    }
}

void ScrolledFrame(benchmark::State& state) {
    Begin();
    Scroll(state, FullScreen().Get<ScrollView>("list"), 5000);
}
BENCHMARK(ScrolledFrame)->Unit(benchmark::kMillisecond);

// A list of 1,000 rows: at 30 frames a second a frame has 33 ms.
void LongList(benchmark::State& state) {
    Begin();
    ScrollView& list =
        Build(
            "Long",
            R"(<panel title="列表"><list name="list">)" +
                Times(
                    1000,
                    R"(<card><row><Image picture="Hero_Face/狼" width="90" height="90"/><Label text="名称" grow="1"/><button text="查看"/></row></card>)") +
                "</list></panel>")
            .Get<ScrollView>("Canvas/Image_content/list");
    Scroll(state, list, 100000);
}
BENCHMARK(LongList)->Unit(benchmark::kMillisecond);

void UnchangedFrame(benchmark::State& state) {
    Begin();
    FullScreen();
    Canvas canvas(548, 1015);
    Stage::DrawChanges(canvas);
    for (auto _ : state) {
        Stage::Frame(1 / 30.0);
        if (Stage::NeedsDrawing()) state.SkipWithError("drawn again");
    }
}
BENCHMARK(UnchangedFrame)->Unit(benchmark::kMicrosecond);

void OpenScreen(benchmark::State& state) {
    Begin();
    Build(
        "Screen",
        R"(<panel title="列表"><list name="list">)" +
            Times(
                48,
                R"(<card><row><Image picture="look/cell" width="90" height="90"/><Label text="名称" grow="1"/><button text="查看"/></row></card>)") +
            "</list></panel>")
        .Destroy();
    for (auto _ : state) {
        Object& screen = Layout::Create("Screen", Stage::Root());
        Stage::Place();
        screen.Destroy();
        Stage::Frame(0);
    }
}
BENCHMARK(OpenScreen)->Unit(benchmark::kMillisecond);

}  // namespace
