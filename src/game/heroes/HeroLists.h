// Races, professions, and what they wear and ride.
#pragma once

#include <string>
#include <string_view>

#include "model/Fwd.h"

namespace HeroManager {

List<Text> GetHeroSortNameAll(bool isGetQuanBu);  // with "全部" first, for filters
List<Text> GetHeroZhiYeAll(bool isGetQuanBu);
bool CheckIsRenXing(std::string_view hSort);  // one of the nine peoples
List<Text> GetHeroFaceShowImgList();          // faces for loading screens
List<Text> GetZuoQiBaseNameListCanGet(std::string_view hQiShuStr);
List<Text> GetZhuangBeiTypeListByZhiYe(std::string_view currZhiYe);
bool CheckCanChuanDai(std::string_view zhiYe, const Goods& gObj);  // whether a profession ever wears it
// Of what it could wear: its level, its riding. Empty: it can.
std::string WhyNotChuanDai(const Hero& hObj, const Goods& gObj);
std::string WhyNotChuanDai(const Hero_save& hObj, const Goods& gObj);
// Puts a piece on, in place of what is worn there. A message, empty on success.
std::string ChuanDai(const Hero& hObj, const Goods& gObj);
// A weapon, armour and jewellery of the guilds' make, for generated heroes.
List<Ref<Goods>> CreateZhuangBeiListByHero(std::string_view zhiYe, int hLevel, int hPinJie, int nanDu);

}  // namespace HeroManager
