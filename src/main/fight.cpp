// Fights a battle without a window, for whoever tunes or tests: prints its log and a last line "胜|负 SECONDS DIGEST".
#include <cstdio>
#include <iostream>
#include <string>
#include <vector>

#include "battle/Bout.h"
#include "battle/Fire.h"
#include "core/MyTool.h"
#include "model/TanSuo.h"

namespace {

constexpr int kLongest = 1800;  // seconds; whoever still stands then has not won

struct Options {
    int seed = 1, level = 30, speed = 1;
    bool isQuiet = false;
    std::vector<std::string> sides;
};

bool Read(int count, char** words, Options& options) {
    const std::pair<std::string_view, int&> numbers[] = {
        {"--seed", options.seed}, {"--level", options.level}, {"--speed", options.speed}};
    for (int i = 1; i < count; ++i) {
        const std::string_view word = words[i];
        bool isNumber = false;
        for (const auto& [name, value] : numbers)
            if (word == name && i + 1 < count) {
                value = MyTool::TryConvertToInt(words[++i]);
                isNumber = true;
            }
        if (isNumber) continue;
        if (word == "--quiet") options.isQuiet = true;
        else options.sides.emplace_back(word);
    }
    return options.sides.size() == 2 && options.speed >= 1 && options.speed <= 4;
}

// What has been written since the last time.
void Tell(TanSuo::FireLog& log) {
    for (auto* lines : {&log.FRecordList_shanghai, &log.FRecordList_shoushanghai}) {
        for (const auto& line : *lines) std::cout << MyTool::RemoveStripHtml(line->FResult) << "\n";
        lines->clear();
    }
}

}  // namespace

int main(int count, char** words) try {
    Options options;
    if (!Read(count, words, options)) {
        std::cerr << "fight [--seed N] [--level L] [--speed 1..4] [--quiet] \"人类战士,人类牧师\" \"狼,狼,熊\"\n";
        return 2;
    }
    const auto run = CreateRun({.own = options.sides[0],
                                .enemies = options.sides[1],
                                .level = options.level,
                                .speed = options.speed,
                                .seed = uint32_t(options.seed),
                                .hasLog = !options.isQuiet});
    FireView nobody;
    Fire fire(*run, uint32_t(options.seed), nobody);
    while (fire.Tick() == Fire::Result::Fighting && fire.currTotFireTime < kLongest) Tell(*run->TFireLogObj);
    Tell(*run->TFireLogObj);
    std::printf("%s %d %016llx\n", run->TResult == 1 ? "胜" : "负", fire.currTotFireTime,
                static_cast<unsigned long long>(fire.Digest()));
} catch (const std::exception& error) {
    std::cerr << error.what() << "\n";
    return 1;
}
