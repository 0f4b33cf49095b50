#include "game/goods/CaiJiManager.h"

#include <algorithm>

#include "catalogues/GoodsTables.h"
#include "catalogues/Goods_BaseManager.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/Kinds.h"
#include "game/goods/GoodsBaoZang.h"
#include "game/goods/GoodsCreate.h"
#include "game/heroes/HeroNames.h"
#include "game/heroes/HeroXingDong.h"
#include "game/works/WorkManager.h"
#include "game/world/MapManager.h"
#include "model/Goods.h"
#include "model/Hero_save.h"
#include "model/Work.h"

namespace {

using MyTool::Rolls;

constexpr std::string_view kCrystalOre = "沉银矿石", kCrystal = "奥术水晶";

// A fish that somebody has asked for. It bites where they fish, until there are enough.
constexpr std::string_view kFishWork = "三代倪三竿";
Ref<Goods> CatchForWork() {
    const auto work = WorkManager::GetWorkObjByWName(kFishWork);
    if (!work || WorkManager::CheckWorkIsDone(*work)) return {};
    const WorkGoods& wanted = *work->WList_Goods.at(0);
    if (!MyTool::GetStringListByStr(wanted.GetQuYu).Contains(MapManager::Here())) return {};
    return GoodsManager::CreateGoodsObjByWork(wanted.XGName, wanted.XGImgNo, 1);
}

template <auto member>
const CaiJiManager::ZhuanYe* Find(std::string_view key) {
    const auto& all = CaiJiManager::kZhuanYe;
    const auto* found = std::ranges::find(all, key, member);
    return found == std::end(all) ? nullptr : found;
}

}  // namespace

const CaiJiManager::ZhuanYe* CaiJiManager::FindByType(std::string_view gType) { return Find<&ZhuanYe::gType>(gType); }
const CaiJiManager::ZhuanYe* CaiJiManager::FindByName(std::string_view name) { return Find<&ZhuanYe::name>(name); }

Ref<Hero_save> CaiJiManager::GetCaiJiRen(std::string_view zhuanYe, int level) {
    Ref<Hero_save> best;
    for (const auto& hero : HeroManager::GetQuanJuFuZhiYeHeroList(zhuanYe, kJingLi)) {
        if (hero->HZhuanYeLevel < level) continue;
        const bool isBetter = !best || (level > 0 ? hero->HZhuanYeLevel < best->HZhuanYeLevel
                                                  : hero->HZhuanYeLevel > best->HZhuanYeLevel);
        if (isBetter) best = hero;
    }
    return best;
}

std::string CaiJiManager::GetPiLao(std::string_view zhuanYe) {
    std::string names;
    for (const auto& hero : HeroManager::GetQuanJuFuZhiYeHeroList(zhuanYe))
        if (hero->HJingLi < kJingLi)
            names += HeroManager::GetHeroShowName(*hero, true) + Crimson("因精力值不够无法执行采集");
    return names;
}

List<Ref<Goods>> CaiJiManager::GetCaiJiList(const Ref<Goods_Base>& resource, int zhuanYeLevel, int chests) {
    const int level = resource->GLevel;
    if (resource->GType == GoodsType::宝箱) return GoodsManager::GetGoodsListByKaiBaoXiang(level, chests);
    auto list = List<Ref<Goods>>::Empty();
    const auto yields = tables::gathering.FindAll(resource->GType);
    if (yields.empty()) return list;

    const auto tryAdd = [&](bool isForEach) {
        for (const GatheringRow& beside : yields) {
            if (beside.isForEach != isForEach || level < beside.from) continue;
            if (!Rolls(level / beside.levels + beside.percent)) continue;
            const auto found = beside.goods.empty() ? Goods_BaseManager::CreateGoodsBaseObjForMaxLevel(
                                                          GoodsSort::制品, GoodsType::宝箱, level)
                                                    : Goods_BaseManager::CreateGoodsBaseByName_base(beside.goods);
            if (found) list.push_back(GoodsManager::CreateGoodsObjByGoodsBase(found, 1));
        }
    };
    int pieces = 2 + MyTool::RollDianOne(2, 4);
    if (level < zhuanYeLevel / 5) pieces += zhuanYeLevel / 75;
    for (int i = 0; i < pieces; ++i) {
        list.push_back(GoodsManager::CreateGoodsObjByGoodsBase(resource, 1));
        tryAdd(true);
    }
    tryAdd(false);
    if (resource->GName_Base == kCrystalOre && Rolls(27))
        list.push_back(GoodsManager::CreateGoodsObjByGNameBase(kCrystal, 1));
    if (resource->GType == GoodsType::鱼货)
        if (const auto fish = CatchForWork()) list.push_back(fish);
    return list;
}

std::string_view CaiJiManager::GetXiYouCaiLiao(const Goods_Base& resource) {
    if (resource.GLevel < 55) return {};
    return resource.GType == GoodsType::草药   ? "黑莲花"
           : resource.GType == GoodsType::矿物 ? kCrystal
                                               : std::string_view();
}

Action CaiJiManager::ZiDongCaiJi() { return {.gold = 300, .poor = "因剩余金币不足，停止采集"}; }
