// Stored strings to skills and back. Their form: catalogues/SkillEntry.h.
#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "catalogues/Skill_BaseManager.h"
#include "model/Fwd.h"

namespace SkillManager {

using BeiDongList = List<Ref<Skill_BeiDong>>;
using ZhuDongSaveList = List<Ref<Skill_ZhuDong_save>>;

// One entry. Null for what is no entry, or a skill that the catalogues lack.
Ref<Skill_ZhuDong> CreateSkill_SkillZhuDongByNameStr(std::string_view skillNameStr,
                                                     std::string_view skillBeiDongStr = {}, int level_ewai = 0);
using Skill_BaseManager::CreateSkill_SkillBeiDongByNameStr;
Ref<Skill_JunTuan> CreateSkill_SkillJunTuanByNameStr(std::string_view skillNameStr);

using Skill_BaseManager::JieXiSkillBeiDongStr;
std::string GetSkillBeiDongStrByBeiDongObj(const Skill_BeiDong& beidongObj);
std::string GetSkillBeiDongStrByBeiDongList(const BeiDongList& list_beidong);

std::string CreateSKillZhuDongStrBySkillZhuDongSaveList(const ZhuDongSaveList& list_zhudong);

// The string with every level changed, none below 1.
std::string SkillStrShengJie(std::string_view str, int addLevel);
// Bare names as a template has them, made entries of this level.
std::string GetSkillStrByBaseSkillStr(std::string_view str, int skillLevel);

// The levels at which an ordinary active skill gains a place for a rank-up.
inline std::vector<int> GetSkillTiShengLevelList() { return {1, 4, 7, 10, 13, 16, 19, 22, 25}; }

// Copies that share nothing with their source.
Ref<Skill_ZhuDong> CloneSkill_SkillZhuDong(const Skill_ZhuDong& skillObj);
Ref<Skill_BeiDong> CloneSkill_SkillBeiDong(const Skill_BeiDong& skillObj);
Ref<Skill_JunTuan> CloneSkill_SkillJunTuan(const Skill_JunTuan& skillObj);
Ref<Skill_Stat> CloneStateObj(const Skill_Stat& stateObj);

}  // namespace SkillManager
