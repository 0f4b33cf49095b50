#include "game/skills/SkillZuZhuang.h"

#include <algorithm>

#include "catalogues/Skill_BaseManager.h"
#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "game/Kinds.h"
#include "game/skills/SkillJiaCheng.h"
#include "game/skills/SkillStrings.h"
#include "model/Skill.h"

namespace {

using BeiDongList = List<Ref<Skill_BeiDong>>;

auto& ChangeList() { return Change<&CunDang::list_SkillZuZhuang>(); }

}  // namespace

// --- Enhancements ---

int SkillManager::GetZengQiangCount(const Skill_ZhuDong& skill) {
    if (skill.SType != SkillType::普通) return 0;
    const auto levels = GetSkillTiShengLevelList();
    return int(std::ranges::count_if(levels, [&](int level) { return level <= skill.SLevel; }));
}

BeiDongList SkillManager::GetZengQiangListShow(const Skill_ZhuDong& skill) {
    BeiDongList shown = skill.SBeiDongList_ZengQiang;
    shown.Erase(&Skill_BeiDong::SXianDing_other, "特殊");
    return shown;
}

BeiDongList SkillManager::GetZengQiangListCanAdd(const Skill_ZhuDong& skill) {
    BeiDongList list = Skill_BaseManager::CreateSkill_BeiDongListBySkillZhuDong(skill);
    std::erase_if(list, [&](const auto& passive) {
        return skill.SBeiDongList_ZengQiang.Contains(&Skill_BeiDong::SName, passive->SName);
    });
    return list;
}

void SkillManager::AddZengQiang(Skill_ZhuDong& skill, const Ref<Skill_BeiDong>& passive) {
    skill.SBeiDongList_ZengQiang.push_back(passive);
    ChangeList();
}

void SkillManager::DelZengQiang(Skill_ZhuDong& skill, const Ref<Skill_BeiDong>& passive) {
    std::erase(skill.SBeiDongList_ZengQiang, passive);
    ChangeList();
}

void SkillManager::ClearZengQiang(Skill_ZhuDong& skill) {
    skill.SBeiDongList_ZengQiang = BeiDongList::Empty();
    ChangeList();
}

Ref<Skill_ZhuDong> SkillManager::CreateSkillByZengQiang(const Skill_ZhuDong& skill) {
    const auto fresh = Skill_BaseManager::CreateSkill_ZhuDongByName(skill.SName, skill.SLevel);
    fresh->SBeiDongList_ZengQiang = skill.SBeiDongList_ZengQiang;
    KeepFirstCost(*fresh, fresh->SXianDingZhiYe);
    return fresh;
}

// --- The list ---

std::string SkillManager::GetSkillZuZhuangName(const Skill_ZhuDong& skill) {
    for (int number = 1;; ++number) {
        const std::string name = Str(skill.SName, "_", number);
        if (!currCunDang.list_SkillZuZhuang.Contains(&Skill_ZuZhuang::SName_re, name)) return name;
    }
}

std::string SkillManager::AddSkillZuZhuang(std::string_view name, const Ref<Skill_ZhuDong>& skill) {
    if (!skill) return "还没选择技能";
    if (currCunDang.list_SkillZuZhuang.Contains(&Skill_ZuZhuang::SName_re, name)) return "当前技能名称已存在";
    ChangeList().push_back(New<Skill_ZuZhuang>({MyTool::CreateGuid(), name, skill}));
    return "";
}

void SkillManager::SetSkillZuZhuang(std::string_view sId, const Ref<Skill_ZhuDong>& skill) {
    if (const auto assembled = ChangeList().Find(&Skill_ZuZhuang::SId, sId)) assembled->SObj_zhudong = skill;
}

void SkillManager::DelSkillZuZhuang(std::string_view sId) { ChangeList().Erase(&Skill_ZuZhuang::SId, sId); }
