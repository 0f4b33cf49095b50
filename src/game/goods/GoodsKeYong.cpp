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

int GoodsManager::GetSlotsFor(const GoodsList& coming, const OrderedMap<int>& price) {
    OrderedMap<int> paid;
    for (const auto& [name, count] : price)
        if (const auto stack = GetGoodsObjByGNameMaxCount_FromBaoGuo(name)) paid[stack->GId] += count;
    const auto held = GetGoodsListByTiaoJian({});
    const auto count = [&](const GoodsList& added) { return GetPingGuGoodsKongJianByTiaoJian(held, added, paid); };
    const int then = count(coming);
    // What an overfull bag holds too much has to go before it takes anything in.
    const int tooMany = std::max(0, -GetShengYuKongJianByPosition(kBaoGuo));
    return then == count({}) ? 0 : std::max(0, then - int(held.size()) + tooMany);
}

bool GoodsManager::HasRoom(const GoodsList& coming) {
    return GetSlotsFor(coming) <= std::max(0, GetShengYuKongJianByPosition(kBaoGuo));
}
