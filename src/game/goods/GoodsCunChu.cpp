#include "game/goods/GoodsCunChu.h"

#include <algorithm>
#include <array>
#include <tuple>

#include "catalogues/Goods_BaseManager.h"
#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "engine/Log.h"
#include "game/Kinds.h"
#include "game/goods/GoodsCreate.h"
#include "game/heroes/HeroRecords.h"
#include "game/heroes/HeroRoster.h"
#include "game/player/UserManager.h"
#include "model/Goods.h"
#include "model/HeroRelated.h"
#include "model/Hero_save.h"
#include "model/ShuXing.h"

namespace {

struct Storage {
    GoodsManager::GoodsList& list;
    GoodsManager::GoodsList& unknown;
    void (*read)();
    void (*save)();
};
template <auto member, auto unknown>
Storage Make() {
    return {currCunDang.*member, currCunDang.*unknown, CunDangManager::ReadList<member>, CunDangManager::Mark<member>};
}
const Storage* StorageOf(int cangkuType) {
    static const std::array storages = {
        Make<&CunDang::list_goods_baoguo, &CunDang::list_goods_baoguo_weizhi>(),
        Make<&CunDang::list_goods_cangku, &CunDang::list_goods_cangku_weizhi>(),
        Make<&CunDang::list_goods_juntuancangku, &CunDang::list_goods_juntuancangku_weizhi>(),
    };
    return cangkuType >= 0 && cangkuType < int(storages.size()) ? &storages[size_t(cangkuType)] : nullptr;
}

bool IsHeroId(std::string_view gPosition) { return gPosition.size() > 10; }

// What isn't asked for fits.
bool Fits(const Goods& gObj, const GoodsTiaoJian& asked) {
    if (gObj.GPosition != asked.gPosition || !gObj.GObj_base) return false;
    const Goods_Base& base = *gObj.GObj_base;
    if (!asked.gSort.empty() && base.GSort != asked.gSort) return false;
    if (!asked.gType.empty() && base.GType != asked.gType) return false;
    if (!asked.gName_base.empty() && gObj.GName_base != asked.gName_base) return false;
    if (asked.gPinZhi >= 1 && gObj.GPinZhi != asked.gPinZhi) return false;
    if (asked.level_begin > 0 && base.GLevel < asked.level_begin) return false;
    return asked.level_end <= 0 || base.GLevel <= asked.level_end;
}

}  // namespace

GoodsManager::GoodsList* GoodsManager::GetStorage(int cangkuType) {
    const Storage* storage = StorageOf(cangkuType);
    return storage ? &storage->list : nullptr;
}

void GoodsManager::ReadGoodsList(int cangkuType) {
    const Storage* storage = StorageOf(cangkuType);
    if (!storage) return;
    storage->read();
    storage->unknown.clear();
    std::erase_if(storage->list, [&](const auto& gObj) {
        gObj->GObj_base = Goods_BaseManager::CreateGoodsBaseByName_base(gObj->GName_base);
        if (gObj->GObj_base) {
            SetFuMoPeiFangLevel(*gObj);
            return false;
        }
        Log::Error(Str("物品“", gObj->GName_base, "”已不在物品表里，先留在存档中"));
        storage->unknown.push_back(gObj);
        return true;
    });
}

void GoodsManager::SaveGoodsList(int cangkuType) {
    if (const Storage* storage = StorageOf(cangkuType)) storage->save();
}

bool GoodsManager::CheckIsZhuangBei(const Ref<Goods_Base>& gObj_base) {
    using namespace GoodsSort;
    constexpr std::array<std::string_view, 5> kSorts = {武器, 副手, 防具, 饰品, 马匹};
    return gObj_base && std::ranges::find(kSorts, std::string_view(gObj_base->GSort)) != kSorts.end();
}

Ref<Goods> GoodsManager::CloneGoodsObj(const Ref<Goods>& gObj) {
    const auto clone = MyTool::CloneObj(gObj);
    if (!clone) return clone;
    clone->GObj_base = MyTool::CloneObj(clone->GObj_base);
    if (clone->GZhuangBeiMsg) {
        clone->GZhuangBeiMsg = MyTool::CloneObj(clone->GZhuangBeiMsg);
        ZhuangBei_Msg& msg = *clone->GZhuangBeiMsg;
        msg.GFuJiaShuXing = MyTool::CloneObj(msg.GFuJiaShuXing);
        for (auto& kongWei : msg.GKongWeiList) kongWei = MyTool::CloneObj(kongWei);
    }
    return clone;
}

GoodsManager::GoodsList GoodsManager::GetGoodsListByTiaoJian(const GoodsTiaoJian& asked) {
    auto found = GoodsList::Empty();
    const Storage* storage = StorageOf(asked.cangkuType);
    if (!storage) return found;
    std::ranges::copy_if(storage->list, std::back_inserter(found),
                         [&](const auto& gObj) { return Fits(*gObj, asked); });

    if (asked.cangkuType == kBaoGuo && IsHeroId(asked.gPosition)) {
        const auto wearer = HeroManager::GetHeroSaveById(asked.gPosition);
        if (wearer && wearer->HZhuangBeiFangAnOrder > 0) {
            const auto set = HeroManager::GetZhuangBeiFangAnByOrder(asked.gPosition, wearer->HZhuangBeiFangAnOrder);
            std::erase_if(found, [&](const auto& gObj) { return !set || !set->FZhuangBeiIds.Contains(gObj->GId); });
            return found;
        }
    }
    std::ranges::stable_sort(found, {}, [](const auto& gObj) {
        return std::tuple<std::string_view, std::string_view>(gObj->GObj_base->GSort, gObj->GName);
    });
    return found;
}

GoodsManager::GoodsList GoodsManager::GetBaoGuoList(const std::function<bool(const Goods& gObj)>& fits) {
    auto list = GoodsList::Empty();
    std::ranges::copy_if(currCunDang.list_goods_baoguo, std::back_inserter(list),
                         [&](const auto& gObj) { return fits(*gObj); });
    return list;
}

bool GoodsManager::CanSpend(const Goods& gObj) { return gObj.GPosition == "0" && gObj.GIsLock == 0; }

bool GoodsManager::IsFreeZhuangBei(const Goods& gObj) {
    return CanSpend(gObj) && CheckIsZhuangBei(gObj.GObj_base) && gObj.GZhuangBeiMsg;
}

Ref<Goods> GoodsManager::GetGoodsObjById(std::string_view gId, int cangkuType) {
    const GoodsList* storage = GetStorage(cangkuType);
    return storage ? storage->Find(&Goods::GId, gId) : nullptr;
}

Ref<Goods> GoodsManager::GetZhuangBeiById(std::string_view gId, bool (*fits)(const Goods& gObj)) {
    const auto gObj = GetGoodsObjById(gId);
    return gObj && gObj->GZhuangBeiMsg && (!fits || fits(*gObj)) ? gObj : nullptr;
}

Ref<Goods> GoodsManager::GetStack(std::string_view gName, Stack stack, int cangkuType) {
    Ref<Goods> found;
    for (const auto& gObj : *GetStorage(cangkuType)) {
        if (gObj->GName != gName || gObj->GPosition != "0" || (stack == Stack::Unlocked && gObj->GIsLock != 0))
            continue;
        if (!found || (stack != Stack::First && gObj->GCount > found->GCount)) found = gObj;
    }
    return found;
}

int GoodsManager::GetCaiLiaoCount(std::string_view gName, Stack stack) {
    const auto found = GetStack(gName, stack);
    return found ? found->GCount : 0;
}

int GoodsManager::GetGoodsCountByName(std::string_view gName, int gPinZhi, int cangkuType) {
    const GoodsList* storage = GetStorage(cangkuType);
    int count = 0;
    if (storage)
        for (const auto& gObj : *storage)
            if (gObj->GPosition == "0" && gObj->GName_base == gName && (gPinZhi < 1 || gObj->GPinZhi == gPinZhi))
                count += gObj->GCount;
    return count;
}

// --- Slots ---

int GoodsManager::GetBeiBaoKongJianByName(std::string_view gName) {
    constexpr std::string_view kEnding = "格背包";  // "12格背包"
    return gName.ends_with(kEnding) ? MyTool::TryConvertToInt(gName.substr(0, gName.size() - kEnding.size())) : 0;
}

int GoodsManager::GetCurrUseingKongJianByPosition(int cangkuType) {
    const GoodsList* storage = GetStorage(cangkuType);
    return storage ? int(std::ranges::count_if(*storage, [](const auto& gObj) { return gObj->GPosition == "0"; })) : 0;
}

int GoodsManager::GetShengYuKongJianByPosition(int cangkuType) {
    return UserManager::GetBaoGuoGeZiMaxCount(cangkuType) - GetCurrUseingKongJianByPosition(cangkuType);
}
