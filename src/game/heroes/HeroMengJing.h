// Dreams: the special passive that a prophecy orb gives a hero, in a place of its own, and the five that the hero keeps
// to change it for.
#pragma once

#include <string>
#include <string_view>

#include "game/player/Action.h"

namespace HeroManager {

Ref<Skill_BeiDong> GetMengJing(const Hero_save& hObj);  // null: dreams of nothing
void SetMengJing(Hero_save& hObj, std::string_view skillStr);
// Whether the hero keeps its dream already. It is then kept at the higher of both levels.
bool CheckMengJingIsBaoLiu(Hero_save& hObj);
void BaoLiuMengJing(Hero_save& hObj, const Ref<Skill_BeiDong>& place);  // instead of that one; null: in a free place

// --- Prophecies ---
inline constexpr const char* kYuYanBaoZhu = "预言宝珠";
bool CheckCanYuYan(const Hero_save& hObj);
Action YuYan(const Ref<Hero_save>& hObj);            // draws a skill, which waits for the player's choice
Ref<Skill_BeiDong> GetYuYan(const Hero_save& hObj);  // the one that waits; null: none does
void JieShouYuYan(Hero_save& hObj);                  // the hero dreams of it

// What no prophecy shall give: for the whole company.
bool CheckIsPingBi(std::string_view skillName);
std::string PingBi(std::string_view skillName);  // why not; the empty text: it is done
void QuXiaoPingBi(std::string_view skillName);
inline constexpr int kPingBiAlways = 50;
int GetPingBiCount();
int GetPingBiCountByShiYanShi();  // how many the legion's laboratory adds to those

}  // namespace HeroManager
