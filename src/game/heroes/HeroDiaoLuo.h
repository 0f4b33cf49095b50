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
// How many points of 剥皮 a hide takes, by its bearer's level; -1: this one has none.
int GetBoPiNeed(const Hero& hObj);

}  // namespace HeroManager
