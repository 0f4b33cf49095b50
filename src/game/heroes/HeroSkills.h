// Skills of generated heroes.
#pragma once

#include <string>
#include <string_view>

#include "model/Fwd.h"

namespace HeroManager {

std::string_view NameOfEntry(std::string_view entry);  // "#横扫_3" gives "横扫"

int GetCurrSkillLevelBySuiJi(int hLevel, int hXueMai);
inline int GetMaxSkillLevelByXueMai(int hXueMai) { return hXueMai + 5; }
// Those that fight: the first four that are switched on.
inline constexpr int kChuZhanSkills = 4;
List<Ref<Skill_ZhuDong>> GetChuZhanSkills(const List<Ref<Skill_ZhuDong>>& list_zhudong);
// A template's skills made a skill string: those marked "#", and others drawn up to the count.
std::string GetSuiJiSkillStr(std::string_view skillStr, int getCount, int hLevel, int hXueMai, int skillLevel_ewai);
std::string HunCanBeiDongSkillStr(std::string_view skillStr_old, std::string_view currZhiYe);
// Mutations: "灰狼_变3" is one of level 3; 0: none. A few bring passives of their own.
int GetBianYiLevelByName(std::string_view heroName);
void ChuLiBianYiGetEWaiBeiDong(Hero_base& hObj_base, std::string_view heroName);

}  // namespace HeroManager
