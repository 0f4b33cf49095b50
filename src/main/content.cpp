// Checks the content for the build and packs it.
#include <algorithm>
#include <filesystem>
#include <fstream>
#include <iostream>
#include <set>

#include "catalogues/Figures.h"
#include "catalogues/Goods_BaseManager.h"
#include "catalogues/HeroCheck.h"
#include "catalogues/Hero_BaseManager.h"
#include "catalogues/MapTables.h"
#include "catalogues/PictureWords.h"
#include "catalogues/QuYuTables.h"
#include "catalogues/Skill_BaseManager.h"
#include "catalogues/Table.h"
#include "catalogues/WorkTables.h"
#include "core/Numbers.h"
#include "core/Options.h"
#include "model/Goods.h"
#include "model/Hero_base.h"
#include "model/Skill.h"

constexpr char kHelp[] = R"(content_tool [--write] PACK NAMES FOLDER…
Checks the tables of the folders and packs them into the file PACK. The names of kinds, settings, skills and states go
into lists in the folder NAMES, which the code is compiled with.
With --write it only stores in the first folder how much of everything there is.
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

using Names = std::set<std::string>;

Names KeysOf(std::string_view tableName) {
    Names names;
    for (const TableBase* table : TableBase::All())
        if (table->Name() == tableName)
            for (const std::string_view name : table->Keys()) names.emplace(name);
    return names;
}

// "NAME(破甲, "破甲")".
Names LinesOf(const Names& names) {
    Names lines;
    for (const std::string& name : names) lines.insert(Str("NAME(", Identifier(name), ", \"", name, "\")"));
    return lines;
}

// What the tables sort things by: "KIND(ZhiYe, 牧师)".
Names Kinds() {
    Names lines;
    const auto add = [&](std::string_view scope, std::string_view kind) {
        if (!kind.empty()) lines.insert(Str("KIND(", scope, ", ", kind, ")"));
    };
    for (const std::string& name : KeysOf("heroes")) {
        const auto model = Hero_BaseManager::CreateHero_BaseByXiuZheng(name);
        add("ZhongZu", model->HSort);
        add("ZhiYe", model->HZhiYe);
    }
    for (const std::string& name : KeysOf("goods")) {
        const auto goods = Goods_BaseManager::CreateGoodsBaseByName_base(name);
        add("GoodsSort", goods->GSort);
        add("GoodsType", goods->GType);
    }
    for (const std::string& name : KeysOf("active")) {
        const auto skill = Skill_BaseManager::CreateSkill_ZhuDongByName(name, 1);
        add("SkillSort", skill->SSort);
        add("SkillType", skill->SType);
        add("ShangHaiType", skill->SType_shanghai);
    }
    add("SkillSort", "法力");  // no skill does yet
    for (const std::string& name : KeysOf("passives"))
        add("SkillType", Skill_BaseManager::CreateSkill_BeiDongByName(name, 1)->SType);
    for (const WorkRow& work : tables::works.Rows()) add("WorkType", work.kind);
    for (const std::string& building : KeysOf("rooms")) add("JianZhu", building);
    return lines;
}

// While all lines that the list had are still there, new ones follow them and the file keeps its date. What was
// compiled with their numbers is still true then, so that nothing is compiled but what calls a new name.
void Write(const std::filesystem::path& file, const Names& lines) {
    Names added = lines;
    std::ifstream old(file);
    bool allHold = old.is_open();
    for (std::string line; std::getline(old, line);) allHold &= added.erase(line) > 0;
    if (allHold && added.empty()) return;

    create_directories(file.parent_path());
    const auto date = allHold ? last_write_time(file) : std::filesystem::file_time_type::clock::now();
    std::ofstream list(file, allHold ? std::ios::app : std::ios::trunc);
    for (const std::string& line : allHold ? added : lines) list << line << "\n";
    list.close();
    last_write_time(file, date);
}

void WriteNames(const std::filesystem::path& folder) {
    const Names actives = KeysOf("active");
    Names states;
    for (const std::string& name : actives) {
        const auto skill = Skill_BaseManager::CreateSkill_ZhuDongByName(name, 1);
        for (const auto& state : skill->SState_list) states.insert(state->StateName);
    }
    Write(folder / "game/Kinds.def", Kinds());
    Write(folder / "game/Settings.def", LinesOf(KeysOf("settings")));
    Write(folder / "game/Passives.def", LinesOf(KeysOf("passives")));
    Write(folder / "game/Actives.def", LinesOf(actives));
    Write(folder / "game/States.def", LinesOf(states));
}

}  // namespace

int main(int count, char** words) {
    const Options options(kHelp, count, words);
    const auto& files = options.words;
    std::string packed;
    TableBase::Faults faults = CheckContent({files.begin() + 2, files.end()}, packed);
    Figures figures;
    if (faults.empty()) {
        PictureWords::CheckPictures(faults);
        CheckMaps(faults, figures);
        CheckRegions(faults, figures);
        CheckWorks(faults, figures);
        CheckHeroes(faults, figures);
        if (options.Has("--write")) figures.Write(files[2]);
        else figures.Compare(faults);
    }
    for (const std::string& fault : faults) std::cerr << fault << "\n";
    if (!faults.empty() || options.Has("--write")) return !faults.empty();
    std::ofstream(files[0], std::ios::binary) << packed;
    WriteNames(files[1]);
    return 0;
}
