// Dreams: the special passive that a prophecy orb gives a hero, in a place of its own, and the five that the hero keeps
// to change it for.
#pragma once

#include <functional>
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
// Draws a skill and hands it over; what becomes of it is up to the caller. coming: another one that waits, or null.
Action YuYan(const Ref<Hero_save>& hObj, const Ref<Skill_BeiDong>& coming,
             std::function<void(const Ref<Skill_BeiDong>&)> drawn);

// What no prophecy shall give: for the whole company.
bool CheckIsPingBi(std::string_view skillName);
std::string PingBi(std::string_view skillName);  // why not; the empty text: it is done
void QuXiaoPingBi(std::string_view skillName);
int GetPingBiCount();
int GetPingBiCountByShiYanShi();  // how many more the legion's laboratory allows

}  // namespace HeroManager
