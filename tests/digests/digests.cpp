// Fights the stored battles and names the skills with which something else happens than when they were written.
#include <sys/mman.h>
#include <sys/wait.h>
#include <unistd.h>

#include <algorithm>
#include <cstdio>
#include <cstdlib>
#include <filesystem>
#include <fstream>
#include <iostream>
#include <map>
#include <set>
#include <sstream>

#include "core/Options.h"
#include "digests/Battles.h"
#include "engine/Log.h"

constexpr char kHelp[] = R"(digests [--write] FILE [SKILL…]
Fights short battles, one or more for every skill, and names the skills whose digests differ from those in FILE.
With --write the file is written anew: after a change that was wanted, unless a rule fails. A skill that has no line,
or does nothing in its line-up any more, gets another one. To have one looked for, delete its line.
With names of skills it only tells whether each makes a difference in its line-ups: to write one by hand.
)";

namespace {

constexpr const char *kActive = "[主动技能]", *kPassive = "[被动技能]";  // headings
constexpr const char* kNowhere = "无处生效";                             // in place of a line-up: no battle

std::multimap<std::pair<bool, std::string>, Battle> Read(const std::string& path) {  // by kind and name
    std::multimap<std::pair<bool, std::string>, Battle> battles;
    std::ifstream file(path);
    bool isActive = false;
    for (std::string line; std::getline(file, line);) {
        if (line == kActive || line == kPassive) {
            isActive = line == kActive;
            continue;
        }
        Battle battle{.isActive = isActive};
        std::istringstream columns(line);
        for (std::string* column : {&battle.name, &battle.own, &battle.enemies}) std::getline(columns, *column, '\t');
        columns >> std::hex >> battle.digest;
        battles.insert({{isActive, battle.name}, battle});
    }
    return battles;
}

void Write(const std::vector<Battle>& battles, const std::string& path) {
    std::ofstream file(path);
    for (const char* heading : {kActive, kPassive}) {
        file << heading << "\n";
        for (const Battle& battle : battles) {
            if (battle.isActive != (heading == kActive)) continue;
            char digest[9];
            std::snprintf(digest, sizeof digest, "%08x", battle.digest);
            file << battle.name << "\t" << battle.own;
            if (battle.own != kNowhere) file << "\t" << battle.enemies << "\t" << digest;
            file << "\n";
        }
    }
}

// The digest of each. Four processes share them, since a program has only one slot to fight in.
std::vector<uint32_t> FightAll(const std::vector<Battle>& battles) {
    constexpr size_t kProcesses = 4;
    const size_t size = battles.size() * sizeof(uint32_t);
    auto* digests =
        static_cast<uint32_t*>(mmap(nullptr, size, PROT_READ | PROT_WRITE, MAP_SHARED | MAP_ANONYMOUS, -1, 0));
    std::cout.flush();  // the others end with it, too
    for (size_t share = 0; share < kProcesses; ++share)
        if (fork() == 0) {
            for (size_t i = share; i < battles.size(); i += kProcesses)
                if (battles[i].own != kNowhere) digests[i] = Fight(battles[i]);
            std::exit(Log::TakeErrors() > 0);  // by _exit a coverage build would forget what they ran
        }
    for (int status = 0; wait(&status) > 0;)
        if (status != 0) Log::Error("battles went wrong in another process");
    return {digests, digests + battles.size()};
}

}  // namespace

int main(int count, char** words) {
    const Options options(kHelp, count, words);
    const std::string path = std::filesystem::absolute(options.words[0]);
    const bool isWriting = options.Has("--write");
    const auto find = [](Battle& battle) {
        if (!FindLineUp(battle)) battle = {.isActive = battle.isActive, .name = battle.name, .own = kNowhere};
    };

    auto stored = Read(path);
    if (options.words.size() > 1) {
        for (const auto& [skill, battle] : stored)
            if (std::find(options.words.begin() + 1, options.words.end(), battle.name) != options.words.end())
                std::cout << battle.name << (Fight(battle) == Fight(battle, true) ? ": does nothing\n" : ": acts\n")
                          << std::flush;
        return Log::TakeErrors() > 0;
    }
    std::vector<Battle> battles;  // in the order of content/
    int changes = 0;
    for (const bool isActive : {true, false})
        for (const std::string& name : SkillNames(isActive)) {
            const auto [first, last] = stored.equal_range({isActive, name});
            for (auto each = first; each != last; ++each) battles.push_back(each->second);
            if (first == last) {
                std::cout << name << ": has no battle yet\n";
                ++changes;
                if (isWriting) find(battles.emplace_back(Battle{.isActive = isActive, .name = name}));
            }
            stored.erase(first, last);
        }
    for (const auto& [skill, battle] : stored) std::cout << battle.name << ": there is no such skill any more\n";
    changes += int(stored.size());

    const auto digests = FightAll(battles);
    std::set<std::string> changed;
    for (size_t i = 0; i < battles.size(); ++i) {
        Battle& battle = battles[i];
        if (digests[i] == battle.digest) continue;
        if (changed.insert(battle.name).second) std::cout << battle.name << "\n";
        battle.digest = digests[i];
        if (isWriting && battle.digest == Fight(battle, true)) find(battle);
    }
    changes += int(changed.size());
    std::cout << changed.size() << " skills act otherwise than before\n";
    if (Log::TakeErrors() > 0) {
        std::cout << "Errors were logged, so the digests mean nothing\n";
        return 1;
    }
    if (isWriting) Write(battles, path);
    else if (changes > 0) std::cout << "If that is wanted: " << words[0] << " --write " << path << "\n";
    return !isWriting && changes > 0;
}
