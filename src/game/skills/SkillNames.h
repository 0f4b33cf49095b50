// Skills as players read them: names in the colour of their kind, and descriptions made of what the skill does.
#pragma once

#include <string>
#include <string_view>

#include "model/Fwd.h"

namespace SkillManager {

std::string GetPuGongDesc(const Hero& hero);  // of the normal attack
std::string GetSkill_SkillZhuDongShowName(const Skill_ZhuDong& sObj, bool showDesc);
std::string GetSkill_SkillZhuDongDescBySObj(const Skill_ZhuDong& sObj);
std::string GetSkill_SkillBeiDongShowName(const Skill_BeiDong& sObj, bool showDesc);
std::string GetSkill_SkillBeiDongDescBySObj(const Skill_BeiDong& sObj);
float GetMeiJiTiSheng(const Skill_BeiDong& sObj);  // by how much it grows with each level, as its description counts
std::string GetSkill_SkillJunTuanShowName(const Skill_JunTuan& sObj, bool showDesc);
std::string GetSkill_SkillJunTuanDescBySObj(const Skill_JunTuan& sObj);
// Fills "[主动技能]", "[种族]" and the like in with a skill's attached text.
std::string GetChuLiSkillTiHuan(std::string_view str, std::string_view strFuJia);

}  // namespace SkillManager
