// Skill combinations.
#pragma once

#include <string>
#include <string_view>

#include "model/Fwd.h"

namespace SkillManager {

inline constexpr size_t kMostZuHe = 4;

Ref<Skill_ZuHe> GetSkillZuHeObjById(std::string_view zId);   // null: no such combination
Ref<Skill_ZuHe> GetSkillZuHeObjByHId(std::string_view hId);  // null: the hero has none
// A combination of two passives, bound to nobody yet: at random, or these. A refusal, or the empty text.
std::string AddSkill_ZuHe_SuiJi(int nanDu, int qiangDu);
std::string AddSkill_ZuHe(std::string_view skill_jiacheng, int level_jiacheng, std::string_view skill_fire,
                          int level_fire, std::string_view skill_teshu = {}, int level_teshu = 0);
int GetSkillLevelByNanDuAndQiangDu(int nandu, int qiangdu);  // 5 to 15, by chance
void ReName_SkillZuHe(std::string_view zId, std::string_view newName);
void PeiZhi_SkillZuHe(std::string_view zId, std::string_view hId);  // binds it to a hero
void DelSkill_ZuHe(std::string_view zId);

}  // namespace SkillManager
