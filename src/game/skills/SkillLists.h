// Passives that come from who a hero is, and fixed lists.
#pragma once

#include <string>
#include <string_view>

#include "model/Fwd.h"

namespace SkillManager {

// Null where there is none.
Ref<Skill_BeiDong> CreateSkill_SkillBeiDongByZhongZu(std::string_view hZhongZuName, int currLevel);
Ref<Skill_BeiDong> CreateSkill_SkillBeiDongByZhiYeTeSe(std::string_view hZhiYeName, int currLevel);

// The skills of a profession of which a hero has one at most.
List<Text> GetZhiYeWeiYiSkillList(std::string_view currZhiYe);

List<Text> GetHunLuanTeShuSkillList();     // the special passives that random draws give
List<Text> GetSkillListWithOutZhaoHuan();  // what a summoned unit does not keep
bool CheckSkillIsZhaoHuan(const Skill_ZhuDong& currSkillObj);

List<Text> GetZhuanYeListAll();  // the trade professions
std::string GetZhuanYeImgNoByName(std::string_view zName);
std::string GetZhuanYeDesc(std::string_view zName);  // what it is good for

}  // namespace SkillManager
