// What factions offer for the player's standing, and what they are glad to be given. Whoever shows it settles it.
#include "catalogues/ShiLiCatalogue.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsTeShu.h"
#include "game/world/ShiLiManager.h"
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
