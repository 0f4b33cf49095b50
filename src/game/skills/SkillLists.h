// Passives that come from who a hero is, and fixed lists.
#pragma once

#include <string>
#include <string_view>

#include "game/Names.h"
#include "model/Fwd.h"

namespace SkillManager {

// Null where there is none.
Ref<Skill_BeiDong> CreateSkill_SkillBeiDongByZhongZu(std::string_view hZhongZuName, int currLevel);
Ref<Skill_BeiDong> CreateSkill_SkillBeiDongByZhiYeTeSe(std::string_view hZhiYeName, int currLevel);

// The skills of a profession of which a hero has one at most.
List<Text> GetZhiYeWeiYiSkillList(std::string_view currZhiYe);

// The passives that turn somebody's blows from physical ones into another school's; of two the first here counts.
struct ZhuanHuan {
    BeiDong name;
    std::string_view school;
};
inline constexpr ZhuanHuan kZhuanHuan[] = {
    {B::火焰转换, "火"}, {B::冰霜转换, "冰"}, {B::自然转换, "自然"}, {B::奥术转换, "奥"}, {B::暗影转换, "暗"}};

List<Text> GetHunLuanTeShuSkillList();     // the special passives that random draws give
List<Text> GetSkillListWithOutZhaoHuan();  // what a summoned unit does not keep
bool CheckSkillIsZhaoHuan(const Skill_ZhuDong& currSkillObj);

List<Text> GetZhuanYeListAll();  // the trade professions
std::string GetZhuanYeImgNoByName(std::string_view zName);

}  // namespace SkillManager
