#include "game/goods/GoodsMoShuXiang.h"

#include <algorithm>

#include "core/CunDang.h"
#include "core/Lookup.h"
#include "core/Tints.h"
#include "game/goods/GoodsAdd.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsNames.h"
#include "game/goods/GoodsPeiFang.h"
#include "game/player/UserManager.h"
#include "model/Goods.h"
#include "model/User.h"

namespace {

constexpr std::pair<std::string_view, int> kNengLiang[] = {
    {"奇异之尘", 1}, {"灵魂之尘", 2}, {"幻象之尘", 3},  {"梦境之尘", 4}, {"幻影之尘", 5},
    {"魔法精华", 2}, {"星界精华", 4}, {"秘法精华", 6},  {"不灭精华", 8}, {"微光碎片", 3},
    {"闪光碎片", 6}, {"强光碎片", 9}, {"魔光碎片", 12}, {"连结水晶", 20}};

int GetNengLiang() { return currCunDang.currUserObj->UMoShuXiangNengLiang; }

}  // namespace

std::string_view GoodsManager::GetHeChengLeiBie(const PeiFangModel& peiFang) {
    const std::string_view name = peiFang.PGoodsName;
    return name.substr(0, name.find('|'));
}
std::string_view GoodsManager::GetHeChengName(const PeiFangModel& peiFang) {
    const std::string_view name = peiFang.PGoodsName;
    return name.substr(name.find('|') + 1);
}

int GoodsManager::GetHeChengMaxCount(const Ref<PeiFangModel>& peiFang) {
    if (GetGoodsBaseByPeiFang(*peiFang)->GCanDieJia != 1) return 1;
    int64_t most = 999;
    for (const auto& [name, needed, held] : HeCheng(peiFang).GetCosts()) most = std::min(most, held / needed);
    return int(most);
}

Action GoodsManager::HeCheng(const Ref<PeiFangModel>& peiFang, int count) {
    const auto gained = New<Gained>();
    const OrderedMap<int> price = GetGoodsListNeedFromFeiFang(*peiFang, count);
    return {.goods = price,
            .jiFen = {.name = "能量",
                      .price = int64_t(peiFang->PMoney_need) * count,
                      .held = [] { return GetNengLiang(); },
                      .add = UserManager::AddMoShuXiangNengLiang,
                      .poor = "能量不够，需要先补充能量"},
            .missing = "材料不够",
            .act =
                [=] {
                    const auto made = CreateGoodsByPeiFang(*peiFang);
                    made->GCount = count;
                    gained->goods = {made};
                    AddGoodsList(gained->goods, {.isBaoShiJinCang = false});
                },
            .gained = gained};
}

Action GoodsManager::BuChongNengLiang() {
    constexpr int kFull = 100;
    auto stacks = GetBaoGuoList([](const Goods& gObj) { return Lookup(kNengLiang, gObj.GName_base) > 0; });
    std::ranges::stable_sort(stacks, {}, [](const auto& gObj) { return gObj->GObj_base->GLevel; });

    const int room = kFull - GetNengLiang();
    int total = 0;
    const auto gained = New<Gained>();
    Action refill{.refusal = [=] { return room > 0 ? "" : "当前能量已满"; }, .gained = gained};
    for (const auto& gObj : stacks) {
        if (total >= room) break;
        const int each = Lookup(kNengLiang, gObj->GName_base);
        const int pieces = std::min((room - total + each - 1) / each, gObj->GCount);
        refill.pieces[gObj->GId] = pieces;
        total += pieces * each;
        gained->text += Str(gained->text.empty() ? "" : "\n", "消耗", GetGoodsShowName(*gObj), " × ", Blue(pieces),
                            "，获得能量 × ", Blue(pieces * each));
    }
    refill.act = [=] { UserManager::AddMoShuXiangNengLiang(total); };
    return refill;
}
