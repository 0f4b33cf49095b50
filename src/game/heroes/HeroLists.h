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
List<Text> GetZuoQiBaseNameListCanGet(const Hero& hObj);
List<Text> GetZhuangBeiTypeListByZhiYe(std::string_view currZhiYe);
int GetShuXingNameEnumByName(std::string_view sName);  // 0, life, for an unknown name
// A weapon, armour and jewellery of the guilds' make, for generated heroes.
List<Ref<Goods>> CreateZhuangBeiListByHero(std::string_view zhiYe, int hLevel, int hPinJie, int nanDu);

}  // namespace HeroManager
