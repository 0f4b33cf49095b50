#include "game/goods/GoodsKeYong.h"

#include <algorithm>

#include "core/CunDang.h"
#include "core/Tints.h"
#include "game/goods/GoodsBaoShi.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsMove.h"
#include "game/goods/GoodsNames.h"
#include "model/Goods.h"

bool GoodsManager::CanSpend(const Goods& gObj) { return gObj.GPosition == "0" && gObj.GIsLock == 0; }

std::string GoodsManager::AskJieSuo(std::string_view gName, int needed, std::string_view otherwise) {
    int locked = 0;
    for (const auto& gObj : currCunDang.list_goods_baoguo)
        if (gObj->GPosition == "0" && gObj->GIsLock != 0 && gObj->GName == gName) locked += gObj->GCount;
    const int free = GetCaiLiaoCount(gName);
    if (locked == 0 || free >= needed || free + locked < needed) return std::string(otherwise);
    return Str(gName, "有 ", Blue(locked), " 个锁着，先解锁");
}

std::string GoodsManager::CheckSuo(const Goods& gObj) {
    return gObj.GIsLock == 0 ? "" : GetGoodsShowName(gObj) + "锁着，先解锁";
}

int GoodsManager::GetSlotsFor(const GoodsList& coming, const OrderedMap<int>& price) {
    OrderedMap<int> paid;
    for (const auto& [name, count] : price)
        if (const auto stack = GetGoodsObjByGNameMaxCount_FromBaoGuo(name)) paid[stack->GId] += count;
    const auto held = GetGoodsListByTiaoJian({});
    return std::max(0, GetPingGuGoodsKongJianByTiaoJian(held, coming, paid) - int(held.size()));
}

bool GoodsManager::HasRoom(const GoodsList& coming) {
    return GetSlotsFor(coming) <= std::max(0, GetShengYuKongJianByPosition(kBaoGuo));
}
