#include "game/goods/GoodsMove.h"

#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "game/goods/GoodsAdd.h"
#include "game/goods/GoodsCunChu.h"
#include "game/heroes/HeroRecords.h"
#include "game/heroes/HeroRoster.h"
#include "model/Goods.h"
#include "model/HeroRelated.h"
#include "model/Hero_save.h"

namespace {

using GoodsManager::kStack;

bool IsContainer(const Ref<Goods>& gObj) { return gObj && gObj->GName_base.find("格背包") != std::string::npos; }

// The set that the hero wears at present; null when it has none.
Ref<ZhuangBeiFangAn> CurrentSetOf(std::string_view hId) {
    const auto hero = HeroManager::GetHeroSaveById(hId);
    if (!hero || hero->HZhuangBeiFangAnOrder <= 0) return {};
    return HeroManager::GetZhuangBeiFangAnByOrder(hId, hero->HZhuangBeiFangAnOrder);
}

Ref<Goods> FindStack(const GoodsManager::GoodsList& list, const Goods& like) {
    for (const auto& gObj : list)
        if (GoodsManager::CanJoin(*gObj, like)) return gObj;
    return {};
}

bool Stacks(const Goods& gObj) { return gObj.GObj_base && gObj.GObj_base->GCanDieJia == 1; }

}  // namespace

std::string GoodsManager::ChangeGoodsPosition(std::string_view gId, std::string_view gPosition) {
    if (gPosition == "0" && GetShengYuKongJianByPosition(kBaoGuo) < 1) return "空间不够";
    const auto gObj = GetGoodsObjById(gId);
    if (!gObj) return "找不到指定的物品";
    MoveGoods(gObj, gPosition);
    return "";
}

void GoodsManager::MoveGoods(const Ref<Goods>& gObj, std::string_view gPosition) {
    if (gPosition == "0") {
        const auto set = CurrentSetOf(gObj->GPosition);
        if (set && std::erase(set->FZhuangBeiIds, gObj->GId)) Change<&CunDang::list_HeroZhuangBeiFangAn>();
    } else if (gObj->GPosition == "0") {
        const auto set = CurrentSetOf(gPosition);
        if (set && !set->FZhuangBeiIds.Contains(gObj->GId)) {
            set->FZhuangBeiIds.push_back(gObj->GId);
            Change<&CunDang::list_HeroZhuangBeiFangAn>();
        }
    }
    gObj->GPosition = gPosition;
    Change<&CunDang::list_goods_baoguo>();
}

void GoodsManager::LockGoodsOrNot(std::string_view gId, int isLock) {
    const auto gObj = GetGoodsObjById(gId);
    if (!gObj) return;
    gObj->GIsLock = isLock;
    Change<&CunDang::list_goods_baoguo>();
}

std::string GoodsManager::ChangeBeiBao(std::string_view gId_new, int cangKuType, std::string_view gId_old) {
    const auto fresh = GetGoodsObjById(gId_new), old = GetGoodsObjById(gId_old);
    if (!IsContainer(fresh)) return "找不到指定的背包";
    if (!gId_old.empty() && !IsContainer(old)) return "找不到原背包";
    if (old && fresh->GObj_base->GJiaZhi < old->GObj_base->GJiaZhi) return "新背包的价值不能低于当前价值";
    // The old one takes the slot that the new one leaves, so this works with a full bag as well.
    fresh->GPosition = Str(cangKuType, "_包裹");
    if (old) old->GPosition = "0";
    Change<&CunDang::list_goods_baoguo>();
    return "";
}

// --- Room ---

int GoodsManager::GetPingGuGoodsKongJianByTiaoJian(const GoodsList& list_has, const GoodsList& list_goods_add,
                                                   const OrderedMap<int>& dic_goods_del) {
    GoodsList list;
    for (const auto& gObj : list_has) list.push_back(MyTool::CloneObj(gObj));
    TakeOut(list, dic_goods_del);
    for (const auto& gObj : list_goods_add) {
        const auto added = MyTool::CloneObj(gObj);
        added->GPosition = "0";
        const auto stack = Stacks(*added) ? FindStack(list, *added) : nullptr;
        if (!stack || !Pour(*added, *stack)) list.push_back(added);
    }
    return int(list.size());
}

void GoodsManager::AuToZhengLi(int cangkuType) {
    GoodsList* storage = GetStorage(cangkuType);
    if (!storage) return;
    if (cangkuType != kJunTuanCangKu) {
        auto tidy = GoodsList::Empty();
        for (const auto& gObj : *storage) {
            const auto stack = gObj->GPosition == "0" && Stacks(*gObj) ? FindStack(tidy, *gObj) : nullptr;
            if (!stack || !Pour(*gObj, *stack)) tidy.push_back(gObj);
        }
        *storage = tidy;
    }
    SaveGoodsList(cangkuType);
}
