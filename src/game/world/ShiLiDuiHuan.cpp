// What factions offer for the player's standing, and what they are glad to be given.
#include <algorithm>
#include <limits>

#include "catalogues/PlayerTables.h"
#include "catalogues/ShiLiCatalogue.h"
#include "core/Tints.h"
#include "game/goods/GoodsAdd.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsNames.h"
#include "game/goods/GoodsTeShu.h"
#include "game/player/User_OtherManager.h"
#include "game/world/JingJiChangModelManager.h"
#include "game/world/ShiLiManager.h"
#include "model/Goods.h"
#include "model/ShiLi.h"

namespace {

constexpr int kAnyCount = 999;  // shown on goods that are sold for gold

}  // namespace

List<Ref<DuiHuanModel>> ShiLiManager::GetShiLiDuiHuanListByShiLiName(std::string_view sName) {
    auto list = List<Ref<DuiHuanModel>>::Empty();
    for (const auto& ware : ShiLiCatalogue::GetShop(sName))
        list.push_back(New<DuiHuanModel>({
            .DGObj = GoodsManager::CreateGoodsObjByGNameBase(ware.goods, ware.currency.empty() ? kAnyCount : 1),
            .DShengWang = ware.reputation,
            .DZhongChengDian = ware.loyalty,
            .DMoney = ware.price,
            .DBiZhong = ware.currency,
            .DCount_Max = ware.limit,
        }));
    return list;
}

List<Ref<DuiHuanModel>> ShiLiManager::GetShiLiJuanZhengListByShiLiName(std::string_view sName) {
    auto list = List<Ref<DuiHuanModel>>::Empty();
    for (const auto& gift : ShiLiCatalogue::GetGifts(sName))
        list.push_back(New<DuiHuanModel>({
            .DGObj = GoodsManager::CreateGoodsObjByGNameBase(gift.goods, 1),
            .DShengWang = gift.reputation,
            .DZhongChengDian = gift.loyalty,
            .DBiZhong = "",
        }));
    return list;
}

List<Ref<DuiHuanZhuangBei>> ShiLiManager::GetShiLiZhuangBeiListByShiLiName(std::string_view sName) {
    auto list = List<Ref<DuiHuanZhuangBei>>::Empty();
    for (const auto& piece : ShiLiCatalogue::GetArmoury(sName))
        list.push_back(CreateDuiHuanZhuangBeiByTiaoJian(piece.name, piece.difficulty, piece.strength, piece.reputation,
                                                        piece.gold, piece.materials));
    return list;
}

Ref<DuiHuanZhuangBei> ShiLiManager::CreateDuiHuanZhuangBeiByTiaoJian(std::string_view zhuangbeiName, int nandu,
                                                                     int qiangdu, int val_shengwang, int money_need,
                                                                     std::string_view goodsNeedStr) {
    return New<DuiHuanZhuangBei>({
        .DGObj = GoodsManager::CreateZhuangBeiByGName_special(zhuangbeiName, nandu, qiangdu, 0),
        .DNanDu = nandu,
        .DQiangDu = qiangdu,
        .DShengWang = val_shengwang,
        .DMoney = money_need,
        .DList_cailiao = GoodsManager::CreateGoodsListByStr(goodsNeedStr),
    });
}

// --- Exchanges ---

namespace {

JiFen GetZhongChengDian(const Text& sName, int64_t price) {
    return {.name = "忠诚点",
            .price = price,
            .held = [=] { return ShiLiManager::GetShiLiBySName(sName)->SZhongChongDu; },
            .add = [=](int points) { ShiLiManager::AddShengWangAndZhongChengDian(sName, 0, points); },
            .poor = "所需要的忠诚点不够"};
}

// More than anybody holds is no fewer.
int Pieces(int64_t count) { return int(std::min<int64_t>(count, std::numeric_limits<int>::max())); }

// How many of a ware the player has had so far, where there is a limit.
std::string CounterOf(std::string_view gName) { return Str("shiLiName_", gName); }

std::string CheckShengWang(const Text& sName, const DuiHuanModel& ware) {
    return ware.DShengWang > 0 && ShiLiManager::GetShiLiShengWangBySName(sName) < ware.DShengWang ? "所需要的声望不足"
                                                                                                  : "";
}

}  // namespace

int ShiLiManager::GetDuiHuanShengYu(std::string_view gName, int most) {
    return most - User_OtherManager::GetDuiHuanCountByDuiHuanName(CounterOf(gName));
}

Action ShiLiManager::DoDuiHuan(std::string_view sName, const Ref<DuiHuanModel>& ware, int count) {
    const Text name = sName;
    const int64_t price = int64_t(count) * ware->DMoney, points = int64_t(count) * ware->DZhongChengDian;
    const auto bought = GoodsManager::CloneGoodsObj(ware->DGObj);
    bought->GCount = count;
    Action exchange{.stack = Stack::Largest,
                    .poor = "所需要的金币不够",
                    .slots = 1,
                    .refusal = [=] { return CheckShengWang(name, *ware); },
                    .lastRefusal =
                        [=] {
                            const int most = ware->DCount_Max;
                            const bool isTooMany = most > 0 && count > GetDuiHuanShengYu(ware->DGObj->GName, most);
                            return count < 1 || isTooMany ? "已经不能再兑换！" : "";
                        },
                    .act =
                        [=] {
                            GoodsManager::AddGoodsOne(bought, {.isBaoShiJinCang = false});
                            if (ware->DCount_Max > 0)
                                User_OtherManager::AddDuiHuanCount(CounterOf(ware->DGObj->GName), count);
                        }};
    if (ware->DBiZhong.empty()) exchange.gold = price;
    else {
        exchange.goods[ware->DBiZhong] = Pieces(price);
        exchange.missing = Str("所需要的 ", GoodsManager::GetGoodsShowName_ByBaseName(ware->DBiZhong), " 不够");
    }
    if (points > 0)
        exchange.jiFen = tables::arenas.Has(sName) ? JingJiChangModelManager::GetJiFen(sName, points)
                                                   : GetZhongChengDian(name, points);
    return exchange;
}

Action ShiLiManager::DoDuiHuanZhuangBei(std::string_view sName, const Ref<DuiHuanZhuangBei>& ware, int count) {
    const auto gained = New<Gained>();
    const auto refusal = [=, name = Text(sName)] {
        return GetShiLiShengWangBySName(name) >= ware->DShengWang
                   ? Str()
                   : Str("声望不够，需要", GetShiLiShowName(name), "的声望 × ", Blue(ware->DShengWang));
    };
    const auto act = [=] {
        for (int i = 0; i < count; ++i)
            gained->goods.push_back(
                GoodsManager::CreateZhuangBeiByGName_special(ware->DGObj->GName, ware->DNanDu, ware->DQiangDu, 0));
        GoodsManager::AddGoodsList(gained->goods);
    };
    Action exchange{.gold = int64_t(count) * ware->DMoney,
                    .stack = Stack::First,
                    .poor = "所需要材料不足！",
                    .missing = "所需要材料不足！",
                    .refusal = refusal,
                    .act = act,
                    .gained = gained};
    for (const auto& material : ware->DList_cailiao) {
        int& pieces = exchange.goods[material->GName];
        pieces = Pieces(pieces + int64_t(count) * material->GCount);
    }
    return exchange;
}

Action ShiLiManager::JuanZeng(std::string_view sName, const Ref<DuiHuanModel>& gift, int count) {
    constexpr int kPieces = 10;  // that the reputation is for, and no fewer
    const int shengWang = gift->DShengWang * (count / kPieces), zhongChengDian = count * gift->DZhongChengDian;
    return {.goods = {{gift->DGObj->GName, count}},
            .act = [=, name = Text(sName)] { AddShengWangAndZhongChengDian(name, shengWang, zhongChengDian); },
            .gained = New<Gained>({.text = Str("获得声望 × ", Blue(shengWang), ",忠诚点 × ", Blue(zhongChengDian))})};
}

std::string_view ShiLiManager::CheckDuiHuanResult(std::string_view sName, const Ref<DuiHuanZhuangBei>& ware) {
    if (GetShiLiShengWangBySName(sName) < ware->DShengWang) return "声望不足";
    for (const Cost& cost : DoDuiHuanZhuangBei(sName, ware, 1).GetCosts())
        if (cost.held < cost.needed) return cost.name == "金币" ? "金币不足" : "材料不足";
    return kCanDuiHuan;
}
