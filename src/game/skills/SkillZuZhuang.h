// Assembled skills: active skills with enhancements, by names of the player's own. Battles are tried out with them.
#pragma once

#include <string>
#include <string_view>

#include "model/Fwd.h"

namespace SkillManager {

// --- The enhancements of an active skill ---
int GetZengQiangCount(const Skill_ZhuDong& skill);                            // how many places it has for them
List<Ref<Skill_BeiDong>> GetZengQiangListShow(const Skill_ZhuDong& skill);    // without those that nobody chose
List<Ref<Skill_BeiDong>> GetZengQiangListCanAdd(const Skill_ZhuDong& skill);  // each name once
void AddZengQiang(Skill_ZhuDong& skill, const Ref<Skill_BeiDong>& passive);
void DelZengQiang(Skill_ZhuDong& skill, const Ref<Skill_BeiDong>& passive);
void ClearZengQiang(Skill_ZhuDong& skill);
Ref<Skill_ZhuDong> CreateSkillByZengQiang(const Skill_ZhuDong& skill);  // fresh, with the same enhancements

// --- The list ---
std::string GetSkillZuZhuangName(const Skill_ZhuDong& skill);  // a free one: "火球术_1"
// A refusal, or the empty text.
std::string AddSkillZuZhuang(std::string_view name, const Ref<Skill_ZhuDong>& skill);
void SetSkillZuZhuang(std::string_view sId, const Ref<Skill_ZhuDong>& skill);
void DelSkillZuZhuang(std::string_view sId);

}  // namespace SkillManager
