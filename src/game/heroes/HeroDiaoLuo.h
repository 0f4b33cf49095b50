// What defeated enemies leave behind.
#pragma once

#include <string>
#include <string_view>

#include "model/Fwd.h"

namespace HeroManager {

int GetHeroJingYanByTiaoJian(int currLevel, int currPinJie, int guaiWuType, int currNanDu);
int GetMoneyFromHero(const Hero& hObj, float val_jiacheng_ewai);
// The bonuses are percents. Records the kill of a rare monster.
List<Ref<Goods>> GetGoodsListFromHero(const Hero& hObj, int nanDuJiaCheng, float val_diaolv_jiacheng,
                                      float val_pinzhi_jiacheng, int qiangDuJiaCheng);
// Essences are left from this level on.
inline constexpr std::string_view kJingHua = "精华";
inline constexpr int kJingHuaLevel = 50;
std::string GetWhoLeaves(std::string_view gName);  // "55级以上的强敌（恶魔）"; empty: no kind of its own
std::string GetWhoEats(std::string_view gName);    // "35到45级的人类、兽人、地精等"; empty: it is no food
// How many points of 剥皮 a hide takes, by its bearer's level; -1: this one has none.
int GetBoPiNeed(int level);
int GetBoPiNeed(const Hero& hObj);
inline constexpr std::string_view kLongPi = "龙皮";  // no other beast has it, and dragons leave it to anybody

}  // namespace HeroManager
