// Fights a battle without a window, for whoever tunes or tests.
#include <cstdio>
#include <iostream>
#include <stdexcept>
#include <string>

#include "battle/Bout.h"
#include "battle/CeShi.h"
#include "battle/Fire.h"
#include "battle/Rules.h"
#include "battle/run/PlayRun.h"
#include "core/MyTool.h"
#include "core/Options.h"
#include "core/Random.h"
#include "model/TanSuo.h"

constexpr char kHelp[] = R"(fight [--seed N] [--level L] [--speed 1..4] [--test N] [--quiet] [--why] OWN ENEMIES
Fights a battle and prints its log, then a line "胜|负 SECONDS DIGEST": fight "人类战士,人类牧师" "狼,狼,熊"
An enemy may also be somebody from an encounter, as strong as there: "署长"
    --why       tells also what each step of the damage makes of a hit
    --test N    the simulator's battle: N test heroes on each side, filled at random. OWN and ENEMIES are their
                professions: fight --test 7 战士 法师
)";

namespace {

constexpr int kLongest = 1800;  // seconds; whoever still stands then has not won

// What has been written since the last time.
void Tell(TanSuo::FireLog& log) {
    for (auto* lines : {&log.FRecordList_shanghai, &log.FRecordList_shoushanghai}) {
        for (const auto& line : *lines) std::cout << MyTool::RemoveStripHtml(line->FResult) << "\n";
        lines->clear();
    }
}

// What each step makes of a hit, as far as it changes something.
class Why : public FireView {
    void Computes(std::string_view step, const Damage& hit) override {
        const std::string now =
            Str("基础", hit.BASE, " 防御", hit.DEF, " 增", Round(hit.UP), "% 减", Round(hit.DOWN), "% 结果", hit.OUT);
        if (std::exchange(last, now) != now) std::cout << "    " << step << ": " << now << "\n";
    }
    std::string last;
};

CeShi::DuiWu CreateDuiWu(const std::string& zhiYe) {
    const CeShi::DuiWu duiWu{.zhiYe = zhiYe};
    if (CeShi::GetModelNameByZhiYe(duiWu.zhiYe, duiWu.modelType).empty())
        throw std::runtime_error("没有这样的职业：" + zhiYe);
    return duiWu;
}

}  // namespace

int main(int count, char** words) try {
    const Options options(kHelp, count, words);
    const uint32_t seed = options.Number("--seed").value_or(1);
    const uint32_t speed = options.Number("--speed").value_or(1);
    if (speed < 1 || speed > 4) throw std::runtime_error("--speed goes from 1 to 4");
    Random::Rules().SetSeed(seed);
    const auto test = options.Number("--test");
    const auto run =
        test ? CeShi::CreateRun_auto(int(*test), CreateDuiWu(options.words[1]), CreateDuiWu(options.words[0]))
             : CreateRun({.own = options.words[0],
                          .enemies = options.words[1],
                          .level = int(options.Number("--level").value_or(30)),
                          .speed = int(speed),
                          .seed = seed,
                          .hasLog = !options.Has("--quiet")});
    if (options.Has("--quiet")) run->TFireLogObj->FHeroDicList.Clear();
    FireView nobody;
    Why why;
    Fire fire(*run, test ? WaveSeed() : seed, options.Has("--why") ? why : nobody);
    while (fire.Tick() == Fire::Result::Fighting && fire.currTotFireTime < kLongest) Tell(*run->TFireLogObj);
    Tell(*run->TFireLogObj);
    std::printf("%s %d %016llx\n", run->TResult == TanSuo::胜利 ? "胜" : "负", fire.currTotFireTime,
                static_cast<unsigned long long>(fire.Digest()));
} catch (const std::exception& error) {
    std::cerr << error.what() << "\n";
    return 1;
}
