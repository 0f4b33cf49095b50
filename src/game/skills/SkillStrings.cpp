#include "game/skills/SkillStrings.h"

#include <algorithm>

#include "catalogues/SkillEntry.h"
#include "core/Joined.h"
#include "core/MyTool.h"
#include "model/Skill.h"

namespace {

// The mark of a fixed skill stays in front, so that one which is switched off reads back as both.
std::string WithMark(const Text& name, int isJinYong) {
    if (isJinYong != 1) return name;
    return name.starts_with('#') ? "#!" + name.substr(1) : "!" + name;
}

}  // namespace

Ref<Skill_ZhuDong> SkillManager::CreateSkill_SkillZhuDongByNameStr(std::string_view skillNameStr,
                                                                   std::string_view skillBeiDongStr, int level_ewai) {
    SkillEntry entry;
    if (!entry.Parse(skillNameStr)) return {};
    const auto skill =
        Skill_BaseManager::CreateSkill_ZhuDongByName(entry.name, entry.level + level_ewai, skillBeiDongStr);
    if (!skill) return {};
    skill->SIsJinYong = entry.isJinYong;
    if (!entry.id.empty()) skill->SId = entry.id;
    return skill;
}

Ref<Skill_JunTuan> SkillManager::CreateSkill_SkillJunTuanByNameStr(std::string_view skillNameStr) {
    SkillEntry entry;
    if (!entry.Parse(skillNameStr)) return {};
    const auto skill = Skill_BaseManager::CreateSkill_JunTuanByName(entry.name, entry.level);
    if (skill) skill->SIsJinYong = entry.isJinYong;
    return skill;
}

std::string SkillManager::GetSkillBeiDongStrByBeiDongObj(const Skill_BeiDong& beidongObj) {
    const std::string entry =
        Str(WithMark(beidongObj.SName, beidongObj.SIsJinYong), "_", beidongObj.SLevel, "_", beidongObj.SId);
    return beidongObj.SFuJiaMsg.empty() ? entry : entry + "_" + beidongObj.SFuJiaMsg;
}

std::string SkillManager::GetSkillBeiDongStrByBeiDongList(const BeiDongList& list_beidong) {
    return Joined(list_beidong, ",", [](const auto& beidong) { return GetSkillBeiDongStrByBeiDongObj(*beidong); });
}

std::string SkillManager::CreateSKillZhuDongStrBySkillZhuDongSaveList(const ZhuDongSaveList& list_zhudong) {
    return Joined(list_zhudong, ",", [](const auto& skill) {
        return Str(WithMark(skill->SName, skill->SIsJinYong), "_", skill->SLevel, "_", skill->SId);
    });
}

std::string SkillManager::SkillStrShengJie(std::string_view str, int addLevel) {
    // The attached text stays: a passive that casts a skill knows from it which one.
    return Joined(SkillEntry::ParseAll(str), ",", [addLevel](SkillEntry entry) {
        entry.level = std::max(entry.level + addLevel, 1);
        return entry.ToText();
    });
}

std::string SkillManager::GetSkillStrByBaseSkillStr(std::string_view str, int skillLevel) {
    return Joined(MyTool::GetStringListByStr(str), ",", [=](const Text& name) { return Str(name, "_", skillLevel); });
}

Ref<Skill_ZhuDong> SkillManager::CloneSkill_SkillZhuDong(const Skill_ZhuDong& skillObj) {
    const auto clone = New(skillObj);
    clone->SZhaoHuanObj = MyTool::CloneObj(skillObj.SZhaoHuanObj);
    for (auto& state : clone->SState_list) state = CloneStateObj(*state);
    for (auto& beidong : clone->SBeiDongList_ZengQiang) beidong = CloneSkill_SkillBeiDong(*beidong);
    return clone;
}
Ref<Skill_BeiDong> SkillManager::CloneSkill_SkillBeiDong(const Skill_BeiDong& skillObj) { return New(skillObj); }
Ref<Skill_JunTuan> SkillManager::CloneSkill_SkillJunTuan(const Skill_JunTuan& skillObj) { return New(skillObj); }
Ref<Skill_Stat> SkillManager::CloneStateObj(const Skill_Stat& stateObj) { return New(stateObj); }
