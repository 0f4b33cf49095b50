// Checks the content for the build and packs it.
#include <algorithm>
#include <filesystem>
#include <fstream>
#include <iostream>
#include <set>

#include "catalogues/Figures.h"
#include "catalogues/HeroCheck.h"
#include "catalogues/MapTables.h"
#include "catalogues/PictureWords.h"
#include "catalogues/QuYuTables.h"
#include "catalogues/Skill_BaseManager.h"
#include "catalogues/Table.h"
#include "catalogues/WorkTables.h"
#include "core/Numbers.h"
#include "core/Options.h"
#include "model/Skill.h"

constexpr char kHelp[] = R"(content_tool PACK NAMES FOLDER…
Checks the tables of the folders and packs them into the file PACK. The names of skills and states go into the file NAMES,
which the battle's code is compiled with.
)";

// This program has no content of its own: it makes it.
extern "C" const char content_begin[1] = {};
extern "C" const char content_end[1] = {};

namespace {

// "攻击释放·[释放技]" without what no name in code may hold.
std::string Identifier(std::string_view name) {
    std::string identifier(name);
    std::erase_if(identifier, [](char c) { return c == '[' || c == ']' || c == '+'; });
    return identifier;
}

std::string Names() {
    std::set<std::string_view> passives, actives;
    std::set<std::string> states;
    for (const TableBase* table : TableBase::All()) {
        const auto keys = table->Keys();
        if (table->Name() == "passives") passives.insert(keys.begin(), keys.end());
        if (table->Name() == "active") actives.insert(keys.begin(), keys.end());
    }
    for (const std::string_view name : actives) {
        const auto skill = Skill_BaseManager::CreateSkill_ZhuDongByName(name, 1);
        for (const auto& state : skill->SState_list) states.insert(state->StateName);
    }

    std::string list;
    const auto write = [&](std::string_view macro, const auto& names) {
        list += Str("#ifdef ", macro, "\n");
        for (const std::string_view name : names) list += Str(macro, "(", Identifier(name), ", \"", name, "\")\n");
        list += Str("#undef ", macro, "\n#endif\n");
    };
    write("PASSIVE", passives);
    write("ACTIVE", actives);
    write("STATE", states);
    return list;
}

// A list that stays the same keeps its date, so that nothing is compiled again.
void WriteIfNew(const std::filesystem::path& file, const std::string& text) {
    std::string old(std::istreambuf_iterator<char>(std::ifstream(file, std::ios::binary).rdbuf()), {});
    if (old == text) return;
    std::filesystem::create_directories(file.parent_path());
    std::ofstream(file, std::ios::binary) << text;
}

}  // namespace

int main(int count, char** words) {
    const auto files = Options(kHelp, count, words).words;
    std::string packed;
    TableBase::Faults faults = CheckContent({files.begin() + 2, files.end()}, packed);
    Figures figures;
    if (faults.empty()) {
        PictureWords::CheckPictures(faults);
        CheckMaps(faults, figures);
        CheckRegions(faults, figures);
        CheckWorks(faults, figures);
        CheckHeroes(faults, figures);
        figures.Compare(faults);
    }
    for (const std::string& fault : faults) std::cerr << fault << "\n";
    if (!faults.empty()) return 1;
    std::ofstream(files[0], std::ios::binary) << packed;
    WriteIfNew(files[1], Names());
    return 0;
}
