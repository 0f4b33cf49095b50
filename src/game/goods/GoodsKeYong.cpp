#include "game/goods/GoodsKeYong.h"

#include <algorithm>

#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/goods/GoodsBaoShi.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsMove.h"
#include "game/heroes/FireFangAnManager.h"
#include "game/heroes/HeroRecords.h"
#include "game/heroes/HeroRoster.h"
#include "model/Goods.h"
#include "model/HeroRelated.h"
#include "model/Hero_save.h"
#include "model/YouJianModel.h"

bool GoodsManager::CanSpend(const Goods& gObj) { return gObj.GPosition == "0" && gObj.GIsLock == 0; }

std::string GoodsManager::GetZaiNa(const std::function<bool(const Goods& gObj)>& isMeant, int missing) {
    const auto count = [&](const GoodsList& list) {
        int sum = 0;
        for (const auto& gObj : list)
            if (isMeant(*gObj)) sum += gObj->GCount;
        return sum;
    };
    const int locked =
        count(GetBaoGuoList([](const Goods& gObj) { return gObj.GPosition == "0" && gObj.GIsLock != 0; }));
    if (locked >= missing) return "锁着，先解锁";
    int sent = 0, all = locked;
    for (const auto& letter : currCunDang.list_youjian) sent += count(letter->YGoodsList);
    List<Text> places;
    for (const auto& [place, held] : {std::pair{"仓库", count(currCunDang.list_goods_cangku)},
                                      {"军团仓库", count(currCunDang.list_goods_juntuancangku)},
                                      {"邮箱", sent}}) {
        if (held >= missing) return Str("在", place, "里，先去取");
        if (held > 0) places.push_back(place);
        all += held;
    }
    if (all < missing) {  // what somebody keeps in another set than he wears, or wears at home
        for (const auto& gObj : currCunDang.list_goods_baoguo) {
            const auto wearer = HeroManager::GetHeroSaveById(gObj->GPosition);
            if (!wearer || !isMeant(*gObj)) continue;
            if (const auto set = HeroManager::GetFangAnOf(*wearer, *gObj))
                return Str("在", wearer->HName, "的装备方案《", set->FName, "》里，换上它再脱");
            if (!FireFangAnManager::CheckHeroIsInCurrFangAn(wearer->HId))
                return Str("穿在", wearer->HName, "身上，他没上阵");
        }
        return "";
    }
    return Str(locked > 0 ? "有的锁着，有的在" : "分在", MyTool::JoinStr(places, "、"), "里，先拿齐");
}

std::string GoodsManager::GetWeiYong(const std::function<bool(const Goods& gObj)>& isMeant) {
    const auto isAtHand = [&](const Goods& gObj) { return CanSpend(gObj) && isMeant(gObj); };
    return GetBaoGuoList(isAtHand).empty() ? GetZaiNa(isMeant) : "就在包裹里";
}

std::string GoodsManager::AskJieSuo(std::string_view gName, int needed, std::string_view otherwise) {
    const int missing = needed - GetCaiLiaoCount(gName);
    if (missing <= 0) return std::string(otherwise);
    int locked = 0;
    for (const auto& gObj : currCunDang.list_goods_baoguo)
        if (gObj->GPosition == "0" && gObj->GIsLock != 0 && gObj->GName == gName) locked += gObj->GCount;
    if (locked >= missing) return Str(gName, "有 ", Blue(locked), " 个锁着，先解锁");
    const std::string where = GetZaiNa([&](const Goods& gObj) { return gObj.GName == gName; }, missing);
    return where.empty() ? std::string(otherwise) : Str(gName, where);
}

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
