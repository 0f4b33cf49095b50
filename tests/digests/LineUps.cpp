// Finds line-ups in which a skill acts: drawn at random, out of what its text speaks of.
#include <algorithm>

#include "catalogues/Skill_BaseManager.h"
#include "catalogues/Table.h"
#include "core/Numbers.h"
#include "core/Random.h"
#include "digests/Battles.h"
#include "game/heroes/HeroLists.h"
#include "model/Skill.h"

namespace {

using Names = std::vector<std::string>;

Names AllOf(const List<Text>& list) { return {list.begin(), list.end()}; }

int Between(int least, int most) { return Random::Rules().Between(least, most); }
bool Passes(int percent) { return Between(1, 100) <= percent; }
const std::string& OneOf(const Names& names) { return names[size_t(Between(0, int(names.size()) - 1))]; }

std::string TextOf(const std::string& passive) {
    const auto skill = Skill_BaseManager::CreateSkill_BeiDongByName(passive, 1, Skill_BaseManager::kQuietly);
    return skill ? Str(skill->SkillDesc, " ", skill->SXianDing_skill, " ", skill->SXianDing_other, " ", passive) : "";
}

// A kind of words, and those of them that a text speaks of.
struct Kind {
    Names all, spoken = {};

    void Read(std::string_view text, std::string_view except) {
        std::ranges::copy_if(all, std::back_inserter(spoken),
                             [&](const std::string& word) { return word != except && text.find(word) != text.npos; });
    }
    const std::string& Draw(int percent) const { return OneOf(!spoken.empty() && Passes(percent) ? spoken : all); }
};

// Active skills that a text means without their names: "图腾" is a 灼热图腾, "寒冷" a state that some put.
Names MeantBy(std::string_view text) {
    constexpr size_t kTwoCharacters = 6;
    Names meant;
    for (const std::string& name : SkillNames(true)) {
        const auto isIn = [&](std::string_view word) { return text.find(word) != text.npos; };
        const auto skill = Skill_BaseManager::CreateSkill_ZhuDongByName(name, 1);
        if (isIn(name.substr(name.size() - kTwoCharacters)) ||
            std::ranges::any_of(skill->SState_list, [&](const auto& state) { return isIn(state->StateName); }))
            meant.push_back(name);
    }
    return meant;
}

// What has to be there for things that a text speaks of: for whoever has the skill, and for the others.
struct Aid {
    std::string_view spoken, own, others;
};
constexpr Aid kAids[] = {
    {"召唤者", "宠物", ""},       {"宠物", "", "宠物"},     {"身前", "后排", ""},
    {"召唤出来", "", "召唤小鬼"}, {"结束", "", "群体驱散"}, {"攻击的成长", "后排", "法伤成长 变异注射"},
};

class LineUps {
public:
    explicit LineUps(const std::string& skill) : skill(skill) {
        std::string text = TextOf(skill);
        std::ranges::copy_if(kAids, std::back_inserter(aids),
                             [&](const Aid& aid) { return text.find(aid.spoken) != text.npos; });
        passives.Read(text, skill);
        for (const std::string& each : passives.spoken) text += " " + TextOf(each);
        for (Kind* kind : {&races, &professions, &weapons, &actives}) kind->Read(text, skill);
        meant = MeantBy(text);
        if (text.find("变身") != text.npos || text.find("变形") != text.npos)
            std::ranges::copy_if(passives.all, std::back_inserter(meant),
                                 [](const std::string& name) { return name.ends_with("形态"); });
    }

    std::string Draw(bool isOwn) const {
        std::string units = Unit(isOwn);
        for (int others = Between(1, 2); others > 0; --others) units += "," + Unit(false);
        return units;
    }

private:
    std::string Unit(bool isBearer) const {
        const int percent = isBearer ? 70 : 30;
        std::string unit = races.Draw(percent) + " " + professions.Draw(percent) + " " + weapons.Draw(percent);
        const auto add = [&](int chance, const std::string& word) {
            if (Passes(chance)) unit += " " + word;
        };
        for (const Kind* kind : {&actives, &passives})
            for (const std::string& each : kind->spoken) add(percent, each);
        for (int i = 0; i < 2 && !meant.empty(); ++i) add(70, OneOf(meant));
        for (const Aid& aid : aids)
            if (const auto words = isBearer ? aid.own : aid.others; !words.empty()) add(70, std::string(words));
        for (int i = isBearer ? 2 : 1; i > 0; --i) add(100, OneOf(actives.all));
        add(isBearer ? 0 : 20, skill);  // some act together
        add(10, "首领");
        add(isBearer ? 0 : 15, Str("x", Between(4, 8)));
        add(isBearer ? 20 : 50, Str(10 * Between(1, 6), "%"));
        return unit;
    }

    std::string skill;
    Kind races{AllOf(HeroManager::GetHeroSortNameAll(false))}, professions{AllOf(HeroManager::GetHeroZhiYeAll(false))},
        weapons{{"剑", "匕首", "斧", "锤", "长柄", "弓", "盾"}}, actives{SkillNames(true)}, passives{SkillNames(false)};
    Names meant;
    std::vector<Aid> aids;
};

}  // namespace

std::vector<std::string> SkillNames(bool isActive) {
    const auto& tables = TableBase::All();
    const auto table = std::ranges::find(tables, isActive ? "active" : "passives", &TableBase::Name);
    const auto names = (*table)->Keys();
    return {names.begin(), names.end()};
}

bool FindLineUp(Battle& battle) {
    constexpr int kMostTries = 100;
    const LineUps lineUps(battle.name);
    Random dice;
    dice.SetSeed(1);
    for (int i = 0; i < kMostTries; ++i) {
        {
            const Random::Instead draws(dice);
            battle.own = lineUps.Draw(true);
            battle.enemies = lineUps.Draw(false);
        }
        battle.digest = Fight(battle);
        if (battle.digest != Fight(battle, true)) return true;
    }
    return false;
}
