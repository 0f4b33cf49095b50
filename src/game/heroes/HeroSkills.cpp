#include "game/heroes/HeroSkills.h"

#include <algorithm>

#include "catalogues/Skill_BaseManager.h"
#include "core/MyTool.h"
#include "game/Kinds.h"
#include "game/skills/SkillLists.h"
#include "model/Hero_base.h"
#include "model/Skill.h"

namespace {

void Append(std::string& skillStr, std::string_view entry) {
    skillStr.append(skillStr.empty() ? "" : ",").append(entry);
}

}  // namespace

std::string_view HeroManager::NameOfEntry(std::string_view entry) {
    if (entry.starts_with('#')) entry.remove_prefix(1);
    return entry.substr(0, entry.find('_', 1));
}

int HeroManager::GetBianYiLevelByName(std::string_view heroName) {
    constexpr std::string_view kMark = "变";
    const std::string_view last = heroName.substr(heroName.rfind('_') + 1);
    const bool isMutation = heroName.find("_变") != heroName.npos && last.starts_with(kMark);
    return isMutation ? MyTool::TryConvertToInt(last.substr(kMark.size())) : 0;
}

List<Ref<Skill_ZhuDong>> HeroManager::GetChuZhanSkills(const List<Ref<Skill_ZhuDong>>& list_zhudong) {
    auto fighting = list_zhudong;
    std::erase_if(fighting, [](const auto& skill) { return skill->SIsJinYong != 0; });
    if (fighting.size() > kChuZhanSkills) fighting.resize(kChuZhanSkills);
    return fighting;
}

int HeroManager::GetCurrSkillLevelBySuiJi(int hLevel, int hXueMai) {
    const int highest = std::min(hLevel / 10 + 2, GetMaxSkillLevelByXueMai(hXueMai));
    return MyTool::RollDianOne(std::min(std::max(hLevel / 10, 1), highest), highest);
}

std::string HeroManager::GetSuiJiSkillStr(std::string_view skillStr, int getCount, int hLevel, int hXueMai,
                                          int skillLevel_ewai) {
    List<Text> kept, others;
    for (const Text& entry : MyTool::GetStringListByStr(skillStr))
        if (entry.starts_with('#')) kept.push_back(entry.substr(1));
        else others.push_back(entry);
    if (const int free = getCount - int(kept.size()); free > 0)
        for (const Text& drawn : MyTool::RollDianFromList(others, free)) kept.push_back(drawn);

    std::string drawn;
    for (const Text& entry : kept) {
        const std::string_view name = std::string_view(entry).substr(0, entry.find('_'));
        std::string_view level = std::string_view(entry).substr(std::min(name.size() + 1, entry.size()));
        level = level.substr(0, level.find('_'));
        int skillLevel = MyTool::TryConvertToInt(level);
        if (skillLevel == 0) skillLevel = GetCurrSkillLevelBySuiJi(hLevel, hXueMai) + skillLevel_ewai;
        Append(drawn, Str(name, "_", skillLevel, "_", MyTool::CreateGuid()));
    }
    return drawn;
}

std::string HeroManager::HunCanBeiDongSkillStr(std::string_view skillStr_old, std::string_view currZhiYe) {
    std::string mixed(skillStr_old);
    if (currZhiYe.empty()) return mixed;

    // A hero has one skill of its profession's group at most.
    const List<Text> group = SkillManager::GetZhiYeWeiYiSkillList(currZhiYe);
    const bool hasOne = std::ranges::any_of(MyTool::GetStringListByStr(skillStr_old),
                                            [&](const Text& entry) { return group.Contains(NameOfEntry(entry)); });
    List<Text> ofGroup, others;
    const auto list_zhiYe = Skill_BaseManager::CreateSkill_BeiDongListBySType(SkillType::职业);
    for (auto beidong = list_zhiYe.rbegin(); beidong != list_zhiYe.rend(); ++beidong)
        if ((*beidong)->SXianDing_other == currZhiYe)
            (group.Contains((*beidong)->SName) ? ofGroup : others).push_back((*beidong)->SName);
    if (!hasOne && !ofGroup.empty()) others.push_back(MyTool::RollOneFromList(ofGroup));
    for (const Text& drawn : MyTool::RollDianFromList(others, 5)) Append(mixed, drawn);
    return mixed;
}

void HeroManager::ChuLiBianYiGetEWaiBeiDong(Hero_base& hObj_base, std::string_view heroName) {
    const int level = GetBianYiLevelByName(heroName);
    if (level < 1) return;
    const int roll = MyTool::RollDianOne(1, 1000);
    const int count = roll <= level ? 3 : roll <= 3 * level ? 2 : roll <= 10 * level ? 1 : 0;
    if (count == 0) return;
    auto list_bianYi = Skill_BaseManager::CreateSkill_BeiDongListBySType(SkillType::变异);
    for (const auto& beidong : MyTool::RollDianFromList(list_bianYi, count))
        Append(hObj_base.HSkill_BeiDoneStr, beidong->SName + "_1");
}
