// Fights the stored battles and names those in which something else happens than when they were written.
#include <algorithm>
#include <fstream>
#include <iostream>
#include <vector>

#include "core/Options.h"
#include "digests/Battles.h"

constexpr char kHelp[] = R"(digests [--write] FILE
Fights a short battle for every skill and names those whose digest differs from the one in FILE.
With --write the file is written anew: after a change that was wanted.
)";

namespace {

constexpr const char *kActive = "[主动技能]", *kPassive = "[被动技能]";

// A line is a battle, or one that stays as it is: a heading, a remark.
struct Line {
    std::string text;
    Battle battle;
};

std::vector<Line> Read(const std::string& path) {
    std::vector<Line> lines;
    std::ifstream file(path);
    bool isActive = false;
    for (std::string text; std::getline(file, text);) {
        Line line{text, {.isActive = isActive}};
        if (text == kActive || text == kPassive) isActive = text == kActive;
        else if (text.find('\t') != text.npos) {
            size_t from = 0;
            for (std::string* column :
                 {&line.battle.name, &line.battle.own, &line.battle.enemies, &line.battle.digest}) {
                const size_t end = std::min(text.find('\t', from), text.size());
                *column = text.substr(from, end - from);
                from = std::min(end + 1, text.size());
            }
        }
        lines.push_back(line);
    }
    return lines;
}

}  // namespace

int main(int count, char** words) {
    const Options options(kHelp, count, words);
    auto lines = Read(options.words[0]);
    int changed = 0;
    for (auto& [text, battle] : lines) {
        if (battle.name.empty()) continue;
        const std::string digest = Fight(battle);
        if (digest == battle.digest) continue;
        std::cout << battle.name << "\n";
        ++changed;
        text = battle.name + "\t" + battle.own + "\t" + battle.enemies + "\t" + digest;
    }
    std::cout << changed << " of " << lines.size() << " battles go another way\n";
    if (!options.Has("--write")) return changed > 0;
    std::ofstream file(options.words[0]);
    for (const Line& line : lines) file << line.text << "\n";
    return 0;
}
