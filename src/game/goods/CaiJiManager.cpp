#include "game/goods/CaiJiManager.h"

#include <algorithm>

#include "catalogues/Goods_BaseManager.h"
#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "game/Kinds.h"
#include "game/goods/GoodsBaoZang.h"
#include "game/goods/GoodsCreate.h"
#include "game/works/WorkManager.h"
#include "model/Goods.h"
#include "model/User.h"
#include "model/Work.h"

namespace {

using MyTool::Rolls;

// What else there may be, with a chance in percent that grows by one for every so many levels of the place.
struct Beside {
    std::string_view name;
    int levels, percent;
};
struct Yield {
    std::string_view gType;
    Beside each;      // for every piece of the resource
    int eachLeast;    // from this level on
    bool hasChest;    // a fisher may haul one up
    Beside lucky[2];  // then these, and then those
    Beside others[4];
};
constexpr Yield kYields[] = {
    {"草药",
     {"生命精华", 10, 1},
     50,
     false,
     {{"幸运兔脚", 10, 5}},
     {{"蘑菇", 2, 10}, {"肥硕的叶片", 2, 10}, {"致命的毒素", 2, 10}}},
    {"矿物",
     {"大地精华", 10, 1},
     50,
     false,
     {{"月亮挂坠", 10, 2}},
     {{"元素结晶", 4, 5}, {"石块", 4, 5}, {"粉尘", 4, 5}}},
    {"鱼货",
     {"水之精华", 5, 1},
     0,
     true,
     {{"幸运兔脚", 8, 5}, {"月亮挂坠", 10, 2}},
     {{"完整的贝壳", 4, 5}, {"骨头", 4, 5}, {"破损的零件", 4, 5}, {"铃铛", 4, 5}}},
};
constexpr std::string_view kCrystalOre = "沉银矿石", kCrystal = "奥术水晶";

// A fish that somebody has asked for. It bites where they fish, until there are enough.
constexpr std::string_view kFishWork = "三代倪三竿";
Ref<Goods> CatchForWork() {
    const auto work = WorkManager::GetWorkObjByWName(kFishWork);
    if (!work || WorkManager::CheckWorkIsDone(*work)) return {};
    const WorkGoods& wanted = *work->WList_Goods.at(0);
    if (!MyTool::GetStringListByStr(wanted.GetQuYu).Contains(currCunDang.currUserObj->UQuYuName)) return {};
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

List<Ref<Goods>> CaiJiManager::GetCaiJiList(const Ref<Goods_Base>& resource, int zhuanYeLevel, int chests) {
    const int level = resource->GLevel;
    if (resource->GType == GoodsType::宝箱) return GoodsManager::GetGoodsListByKaiBaoXiang(level, chests);
    auto list = List<Ref<Goods>>::Empty();
    const auto yield = std::ranges::find(kYields, std::string_view(resource->GType), &Yield::gType);
    if (yield == std::end(kYields)) return list;

    const auto tryAdd = [&](const Beside& beside) {
        if (!beside.name.empty() && Rolls(level / beside.levels + beside.percent))
            list.push_back(GoodsManager::CreateGoodsObjByGNameBase(beside.name, 1));
    };
    int pieces = 2 + MyTool::RollDianOne(2, 4);
    if (level < zhuanYeLevel / 5) pieces += zhuanYeLevel / 75;
    for (int i = 0; i < pieces; ++i) {
        list.push_back(GoodsManager::CreateGoodsObjByGoodsBase(resource, 1));
        if (level >= yield->eachLeast) tryAdd(yield->each);
    }
    if (yield->hasChest && Rolls(level / 5 + 5))
        if (const auto chest = Goods_BaseManager::CreateGoodsBaseObjForMaxLevel("制品", "宝箱", level))
            list.push_back(GoodsManager::CreateGoodsObjByGoodsBase(chest, 1));
    std::ranges::for_each(yield->lucky, tryAdd);
    std::ranges::for_each(yield->others, tryAdd);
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
