// Passive skills by name.
#include "catalogues/SkillEntry.h"
#include "catalogues/Skill_BaseManager.h"
#include "catalogues/Table.h"
#include "core/MyTool.h"
#include "engine/Log.h"
#include "model/Skill.h"

namespace {

using BeiDong = Skill_BeiDong;

const Table<BeiDong> passives(
    "passives",
    {
        Key<&BeiDong::SName>("name"),
        Col<&BeiDong::SType>("type"),
        Col<&BeiDong::SValue>("value"),  // at level 0; "&" in the description shows it, "5*&" five times it
        Col<&BeiDong::SValue_LevelJiaCheng>("step"),
        Col<&BeiDong::SXianDing_skill>("skill"),
        Col<&BeiDong::SXianDing_other>("for"),  // whose it is: a profession, a race, a kind of equipment, gem colours
        Col<&BeiDong::SFuJiaMsg>("place"),      // of a talent: its tree and tier
        Col<&BeiDong::SLevel_min>("from"),      // least level
        Number<&BeiDong::SXianZhiType>("unique", 0, 3),
        Col<&BeiDong::SIsJiaCheng>("attribute"),
        Col<&BeiDong::SIsBossZhuanShu>("boss"),
        Col<&BeiDong::SCanZhaiLu>("extractable"),
        Col<&BeiDong::SCount_XianDing>("limited"),
        Col<&BeiDong::SkillDesc>("desc"),
    });

}  // namespace

Ref<BeiDong> Skill_BaseManager::CreateSkill_BeiDongByName(std::string_view sName, int sLevel, bool isWaring) {
    const BeiDong* row = passives.Find(sName);
    if (!row) {
        if (isWaring && !sName.empty()) Log::Error(Str("根据技能名称《", sName, "》创建技能失败"));
        return nullptr;
    }
    auto skill = New<BeiDong>(*row);
    skill->SId = MyTool::CreateGuid();
    skill->SLevel = sLevel;
    skill->SValue += skill->SValue_LevelJiaCheng * float(sLevel);
    return skill;
}

Ref<BeiDong> Skill_BaseManager::CreateSkill_SkillBeiDongByNameStr(std::string_view skillNameStr) {
    SkillEntry entry;
    if (!entry.Parse(skillNameStr)) return nullptr;
    const auto skill = CreateSkill_BeiDongByName(entry.name, entry.level);
    if (!skill) return nullptr;
    skill->SIsJinYong = entry.isJinYong;
    if (!entry.id.empty()) skill->SId = entry.id;
    if (!entry.fuJia.empty()) skill->SFuJiaMsg = entry.fuJia;
    return skill;
}

Skill_BaseManager::BeiDongList Skill_BaseManager::JieXiSkillBeiDongStr(std::string_view skill_beidong_str) {
    auto list = BeiDongList::Empty();
    for (const SkillEntry& entry : SkillEntry::ParseAll(skill_beidong_str))
        if (const auto skill = CreateSkill_SkillBeiDongByNameStr(entry.source)) list.push_back(skill);
    return list;
}

Skill_BaseManager::BeiDongList Skill_BaseManager::CreateSkill_BeiDongListForTianFu(std::string_view zhiYe) {
    auto list = BeiDongList::Empty();
    for (const BeiDong& row : passives.Rows())
        if (row.SType == "天赋技能" && row.SXianDing_other == zhiYe)
            list.push_back(CreateSkill_BeiDongByName(row.SName, 1));
    return list;
}
