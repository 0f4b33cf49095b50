// Profession medals: each hero may wear one, which gives it a few passives.
#pragma once

#include <string>
#include <string_view>

#include "game/player/Action.h"
#include "model/Fwd.h"

namespace Hero_ZhiYeXunZhangManager {

using XunZhangList = List<Ref<Hero_ZhiYeXunZhang>>;
using BeiDongList = List<Ref<Skill_BeiDong>>;

XunZhangList GetHero_ZhiYeXunZhangListByPosition(std::string_view currPosition);  // "0": those that nobody wears
Ref<Hero_ZhiYeXunZhang> GetHero_ZhiYeXunZhangByHId(std::string_view hId);         // null: wears none
Ref<Hero_ZhiYeXunZhang> GetHero_ZhiYeXunZhangById(std::string_view Id);
BeiDongList GetSkillBeiDongListByHId(std::string_view hId);  // what the hero's medal gives
int GetHero_ZhiYeXunZhangSkillCount(const Ref<Hero_ZhiYeXunZhang>& xunZhang);
int GetHero_ZhiYeXunZhangTypeByHeroSort(std::string_view hSort);  // regular for the peoples, wild for all others
bool CheckCanPeiDai(const Hero_save& hero, const Hero_ZhiYeXunZhang& xunZhang);
bool CheckCanPeiDai(const Hero& hero, const Hero_ZhiYeXunZhang& xunZhang);  // of the rank that is shown

Ref<Hero_ZhiYeXunZhang> CreateHero_ZhiYeXunZhangByGoods(const Goods& gObj);
void ChongZhiZhiYeXunZhangSkill(Hero_ZhiYeXunZhang& xunZhang);                 // rolls its skills anew
BeiDongList GetZhiZhiYeXunZhangSkillList(const Hero_ZhiYeXunZhang& xunZhang);  // three that it lacks, by chance

// By the medal's identity; an unknown one changes nothing.
void AddHero_ZhiYeXunZhang(const Ref<Hero_ZhiYeXunZhang>& xunZhang);
void UpdateHero_ZhiYeXunZhangLevel(std::string_view Id, int currLevel);
void UpdateHero_ZhiYeXunZhangPosition(std::string_view Id, std::string_view currPosition);
void DelHero_ZhiYeXunZhang(std::string_view Id);
void AddHero_ZhiYeXunZhangSkill(std::string_view Id, std::string_view skillName);
void DelHero_ZhiYeXunZhangSkill(std::string_view Id, std::string_view skillName);
void ReplaceHero_ZhiYeXunZhangSkill(std::string_view Id, std::string_view skillName, std::string_view skillName_new);

// --- For gold and goods ---
// The halls sell one of each grade for every profession, the better ones only to friends of their faction.
struct ShangPin {
    Ref<Hero_ZhiYeXunZhang> medal;
    const char* shengWang;  // how the faction must regard the player
    bool isFriend;          // and whether it does
    Action purchase;
};
ShangPin GetShangPin(const Text& zhiYe, int pinJie, const Text& shiLi);
Action TiShengLevel(const Ref<Hero_ZhiYeXunZhang>& xunZhang);
Action YiChuSkill(const Ref<Hero_ZhiYeXunZhang>& xunZhang, const Text& skillName);
// What is on a medal from the wild can be changed: all of it by chance, or one skill into one of three, drawn then.
Action ChongZhi(const Ref<Hero_ZhiYeXunZhang>& xunZhang);
Action ChongZhi_one(const Ref<Hero_ZhiYeXunZhang>& xunZhang);

std::string GetZhiYeXunZhangShowName(const Hero_ZhiYeXunZhang& xunZhang);
std::string GetZhiYeXunZhangShowMsg(const Ref<Hero_ZhiYeXunZhang>& xunZhang, bool skillDetail);

}  // namespace Hero_ZhiYeXunZhangManager
