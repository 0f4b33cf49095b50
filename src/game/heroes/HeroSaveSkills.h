// The skills that an owned hero keeps in its record.
#pragma once

#include <optional>
#include <string>
#include <string_view>

#include "game/player/Action.h"
#include "model/Fwd.h"

namespace HeroManager {

enum class JiNeng { 主动, 被动, 军团 };
std::string CheckAddSkill(std::string_view hId, std::string_view skillName, JiNeng skillType);  // why not
std::string AddSkill(std::string_view hId, std::string_view skillName, int skillLevel, JiNeng skillType);
std::string ReplaceSkill_BeiDong(std::string_view hId, std::string_view skillName_old, std::string_view skillName_new);
// One level more, for a strengthening stone of the level's kind if asked.
Action DoHeroSkillTiSheng_zhudong(std::string_view hId, std::string_view skillName, bool xiaohaoSkillShi);
Action DoHeroSkillTiSheng(std::string_view hId, std::string_view skillName, bool xiaohaoSkillShi);
std::string GetNeedSkillShiNameBySkillLevel(int skillLvel, bool isGetColor);
// Nothing for a skill that the hero doesn't have, or has switched off.
std::optional<int> GetSkillLevel(std::string_view hId, std::string_view skillName, JiNeng skillType);
Ref<Skill_ZhuDong> GetSkillZhuDongBySkillName(std::string_view hId, std::string_view skillName);
// Of the skills that the hero has at hand; empty: the usual order of all.
void SetSkillZhuDongOrder(std::string_view hId, std::string_view skillOrderStr);
// Switch off (1) and on (0): the plain attack, a skill of each kind, the dream passive.
void SetPuGongJinYongOrNot(std::string_view hId, int isJinYong);
void SetSkillJinYongOrNot(std::string_view hId, std::string_view skillName, int isJinYong);
void SwitchSkill(std::string_view hId, Skill_ZhuDong& skill);  // off or on, whether it is its own or a piece gives it
void SetBeiDongJinYongOrNot(std::string_view hId, std::string_view skillName, int isJinYong);
void SetJunTuanJinYongOrNot(std::string_view hId, std::string_view skillName, int isJinYong);
void SetBeiDongJinYongOrNot_feicui(std::string_view hId, int isJinYong);
Action XueXiQiShu(std::string_view hId, std::string_view qName, int moneyNeed);

// --- Stances and forms, which only one profession has ---
Text GetXingTai(const Hero_save& hObj);            // the first, for whoever has none; empty: nothing to learn
List<Text> GetXingTaiList(const Hero_save& hObj);  // what a converter can add
Action XueXiBeiDong(std::string_view hId, std::string_view skillName, const Goods& book);

// --- From a teacher ---
inline constexpr int kXueFei = 500;
Action XueXiJiNeng(std::string_view hId, std::string_view skillName);  // an active skill
Action XueXiZhuanYe(std::string_view hId, std::string_view zhuanYe);   // a trade, in place of any other

// --- The main character's passives, which the church exchanges one by one ---
List<Ref<Skill_BeiDong>> GetChanHuiList(size_t place);  // what could stand there, at the level of what does
// Behind the last: one more. What his others were given, and whether they are switched off or fixed, is gone.
void ChanHui(size_t place, const Ref<Skill_BeiDong>& skill);

}  // namespace HeroManager
