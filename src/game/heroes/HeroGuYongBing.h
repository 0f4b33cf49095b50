// Mercenaries: what each region offers, and the one that follows the player for a while.
#pragma once

#include <string_view>

#include "game/player/Action.h"
#include "model/Fwd.h"

namespace HeroManager {

using GuYongBingList = List<Ref<GuYongBing>>;
GuYongBingList GetGuYongBingListByQuYuName(std::string_view quyuName);  // a region's offers, new every 10 days
void SaveGuYongBingListByQuYuName(std::string_view quyuName, const GuYongBingList& list_save);
void ShuaXinGuYongBing(std::string_view quYuName);  // now
float GetShuaXinDays(std::string_view quYuName);    // until it happens by itself
// "临时": stays for a while, and is better; "永久": stays.
Ref<GuYongBing> CreateOneGuYongBingByTiaoJian(std::string_view gType, std::string_view zhenYing, int hLevel,
                                              int hPinJie, std::string_view quyuName,
                                              const List<Text>& list_nameHasGet);
bool TryGuYongOneGuYongBing(std::string_view gId, std::string_view quyuName);  // false: the offer is gone
// Who followed before leaves for another "临时".
Action GuYong(const Ref<GuYongBing>& offer, std::string_view quyuName);
void DelGuYongBing(std::string_view gId);
Ref<GuYongBing> GetGuYongBingByGId(std::string_view gId);  // null: not hired
Ref<Hero_save> GetGuYongBingHero();                        // who follows the player now; null: nobody
Ref<GuYongBing> GetGuYongBingCurrDuiWu();                  // his contract

}  // namespace HeroManager
