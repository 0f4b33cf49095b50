#include "game/goods/GoodsKeYong.h"

#include <algorithm>

#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsMove.h"
#include "game/heroes/HeroRecords.h"
#include "game/heroes/HeroRoster.h"
#include "model/Goods.h"
#include "model/Hero_save.h"

bool GoodsManager::CanSpend(const Goods& gObj) { return gObj.GPosition == "0" && gObj.GIsLock == 0; }

bool GoodsManager::IsAskedAbout(const Goods& gObj) {
    if (!gObj.GZhuangBeiMsg) return false;
    const auto isSet = [](const auto& kongWei) { return !kongWei->KBaoShiName.empty(); };
    const auto owner = HeroManager::GetHeroSaveById(gObj.GPosition);
    return !gObj.GZhuangBeiMsg->GCiZhuiStr_FuMo.empty() ||
           std::ranges::any_of(gObj.GZhuangBeiMsg->GKongWeiList, isSet) ||
           (owner && HeroManager::GetFangAnOf(*owner, gObj));
}
