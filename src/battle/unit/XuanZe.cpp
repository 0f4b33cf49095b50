// Which skill a unit uses, and what that costs.
#include <algorithm>

#include "battle/Fire.h"

Ref<Skill::Skill_ZhuDong> Unit::GetSkillZhuDongByName(std::string_view name) const {
    const auto& skills = hero->HSkillList_ZhuDong;
    const auto found =
        std::ranges::find_if(skills, [&](const auto& each) { return each->SName == name && each->SIsJinYong == 0; });
    return found == skills.end() ? Ref<Skill::Skill_ZhuDong>() : *found;
}

float Unit::GetSkillZengQiangValueBySName(const Skill::Skill_ZhuDong* skill, BeiDong name) {
    if (!skill) return 0;
    for (const auto& variant : skill->SBeiDongList_ZengQiang)
        if (variant->SName == NameOf(name)) return variant->SValue;
    return 0;
}
