#include "game/goods/GoodsJiaoHuan.h"

#include <algorithm>
#include <limits>

#include "core/CunDangManager.h"
#include "game/Kinds.h"
#include "game/goods/GoodsAdd.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsFuMo.h"
#include "game/goods/GoodsMove.h"
#include "game/goods/GoodsNames.h"
#include "game/goods/ZhuangBeiMsg.h"
#include "game/player/UserManager.h"
#include "model/Goods.h"

namespace {

Ref<Goods> Copy(const Ref<Goods>& goods, int count) {
    const auto copy = GoodsManager::CloneGoodsObj(goods);
    copy->GId = goods->GId;
    copy->GCount = count;
    return copy;
}

bool IsZaWu(const Goods& goods) { return goods.GObj_base->GSort == GoodsSort::杂物; }

bool WearsOut(const Ref<Goods>& goods) {
    return GoodsManager::CheckIsZhuangBei(goods->GObj_base) && GoodsManager::CheckZhuangBeiHasNaiJiuDu(*goods) &&
           goods->GZhuangBeiMsg->GNaiJiu < GoodsManager::kNaiJiu;
}

}  // namespace

GoodsJiaoHuan::GoodsJiaoHuan(List<Ref<Goods>> offered, int beiLv) : beiLv(beiLv), up(std::move(offered)) { LoadBag(); }

GoodsJiaoHuan::GoodsJiaoHuan(int storage)
    : storage(storage), up(GoodsManager::GetGoodsListByTiaoJian({.cangkuType = storage})) {
    LoadBag();
}

void GoodsJiaoHuan::LoadBag() {
    constexpr std::string_view kKept[] = {"炉石", "超级炉石", "咚克的魔术箱T200型", "任务品"};
    for (const auto& goods : GoodsManager::GetGoodsListByTiaoJian({})) {
        const bool isKept = std::ranges::find(kKept, std::string_view(goods->GName_base)) != std::end(kKept);
        if (!isKept && (!IsTrade() || goods->GIsLock == 0)) down.push_back(goods);
    }
}

// --- What lies where ---

std::vector<GoodsJiaoHuan::Shown> GoodsJiaoHuan::Show(Side side) const {
    std::vector<Shown> shown;
    const auto& leaving = side == kUp ? toDown : toUp;
    for (const auto& goods : side == kUp ? up : down) {
        const int* moved = leaving.Find(goods->GId);
        if (const int left = goods->GCount - (moved ? *moved : 0); left > 0) shown.push_back({Copy(goods, left)});
    }
    for (const auto& goods : Moving(side)) shown.push_back({goods, true});
    return shown;
}

List<Ref<Goods>> GoodsJiaoHuan::Moving(Side to) const {
    List<Ref<Goods>> goods;
    for (const auto& [gId, count] : to == kUp ? toUp : toDown)
        if (const auto moved = (to == kUp ? down : up).Find(&Goods::GId, gId)) goods.push_back(Copy(moved, count));
    return goods;
}

void GoodsJiaoHuan::Move(std::string_view gId, Side from, int count) {
    auto &back = from == kUp ? toUp : toDown, &on = from == kUp ? toDown : toUp;
    if (int* came = back.Find(gId)) {
        *came -= count;
        if (*came <= 0) back.Erase(gId);
        return;
    }
    const auto goods = (from == kUp ? up : down).Find(&Goods::GId, gId);
    if (goods && count > 0) on[gId] = std::min(goods->GCount, on[gId] + count);
}

int GoodsJiaoHuan::GetTotMoneyGet() const {
    const auto worth = [](const Ref<Goods>& goods) {
        return int64_t(goods->GCount) * GoodsManager::GetGoodsJiaZhi(*goods);
    };
    int64_t money = 0;
    for (const auto& goods : Moving(kUp)) money += worth(goods);
    for (const auto& goods : Moving(kDown)) money -= worth(goods) * beiLv;
    using Limits = std::numeric_limits<int>;
    return int(std::clamp<int64_t>(money, Limits::min(), Limits::max()));
}

int GoodsJiaoHuan::GetPinGuCountByType(Side side) const {
    const int where = side == kUp ? storage : int(kBaoGuo);
    return GoodsManager::GetPingGuGoodsKongJianByTiaoJian(GoodsManager::GetGoodsListByTiaoJian({.cangkuType = where}),
                                                          Moving(side), side == kUp ? toDown : toUp);
}

int GoodsJiaoHuan::GetMaxSlots(Side side) const {
    return UserManager::GetBaoGuoGeZiMaxCount(side == kUp ? storage : int(kBaoGuo));
}

// --- Many at once ---

template <class Fits>
bool GoodsJiaoHuan::AddAll(Fits fits) {
    bool hasAdded = false;
    for (const auto& goods : down) {
        if (toUp.Contains(goods->GId) || !fits(*goods)) continue;
        toUp[goods->GId] = goods->GCount;
        hasAdded = true;
    }
    return hasAdded;
}

bool GoodsJiaoHuan::AddZaWu() { return AddAll(IsZaWu); }

bool GoodsJiaoHuan::AddChuShou() {
    return AddAll([](const Goods& goods) {
        return IsZaWu(goods) || (goods.GPinZhi == 1 && GoodsManager::CheckIsZhuangBei(goods.GObj_base));
    });
}

bool GoodsJiaoHuan::AddCunChu() {
    return AddAll([this](const Goods& goods) {
        return !GoodsManager::CheckIsZhuangBei(goods.GObj_base) && goods.GName_base != "灵魂宝珠" &&
               std::ranges::any_of(up, [&](const auto& stored) {
                   return stored->GName == goods.GName && stored->GPinZhi == goods.GPinZhi;
               });
    });
}

// --- Done ---

Action GoodsJiaoHuan::JiaoHuan() {
    const int money = IsTrade() ? GetTotMoneyGet() : 0;
    const auto gained = New<Gained>();
    const auto refusal = [this] {
        const auto hasRoom = [this](Side side) { return GetPinGuCountByType(side) <= GetMaxSlots(side); };
        return hasRoom(kDown) && (IsTrade() || hasRoom(kUp)) ? "" : "背包空间不够!";
    };
    const auto act = [=, this] {
        if (money > 0) UserManager::AddMoney(money);
        gained->goods = Moving(kDown);
        const auto stored = Moving(kUp);
        if (!IsTrade()) GoodsManager::DelGoodsDicList(toDown, storage);
        GoodsManager::AddGoodsList(gained->goods, {.isBaoShiJinCang = false});
        if (!IsTrade()) GoodsManager::AddGoodsList(stored, {.cangkuType = storage, .isBaoShiJinCang = false});
        toUp.Clear();
        toDown.Clear();
    };
    return {.gold = std::max(0, -money),
            .pieces = toUp,
            .poor = "钱不够！",
            .refusal = refusal,
            .act = act,
            .gained = gained};
}

Action GoodsJiaoHuan::XiuLiZhuangBei() {
    constexpr int kForAPoint = 2;
    int price = 0;
    for (const auto& goods : currCunDang.list_goods_baoguo)
        if (WearsOut(goods)) price += (GoodsManager::kNaiJiu - goods->GZhuangBeiMsg->GNaiJiu) * kForAPoint;
    return {.gold = price,
            .poor = "装备都修不起了，好惨",
            .refusal = [=] { return price == 0 ? "没有装备需要修理" : ""; },
            .act =
                [] {
                    for (const auto& goods : Change<&CunDang::list_goods_baoguo>())
                        if (WearsOut(goods)) goods->GZhuangBeiMsg->GNaiJiu = GoodsManager::kNaiJiu;
                }};
}
