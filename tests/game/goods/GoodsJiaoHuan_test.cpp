/*
 * An exchange is tested in two steps: Move and AddCunChu put marks on goods, and JiaoHuan returns
 * the Action that pays and moves them when run. One class serves both a trader, made from a list
 * of wares and a price factor, and a storage, made from its type. kUp marks goods from the other
 * side and kDown those from the bag. The last test covers the repair of worn equipment, which
 * needs no exchange object.
 */
#include "game/goods/GoodsJiaoHuan.h"

#include "core/MyTool.h"
#include "game/Slot.h"
#include "game/goods/CangKu.h"
#include "game/goods/GoodsAdd.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsNames.h"
#include "game/goods/GoodsZhuangBei.h"
#include "game/player/Action.h"
#include "game/player/UserSettings.h"
#include "model/Goods.h"

namespace {

class Exchange : public Slot {
protected:
    Exchange() {
        UserManager::ReadUserSetList();
        GoodsManager::AddGoodsList({Of("麦酒", 10), Of("军粮", 5)});
        currCunDang.currUserObj->UMoney = 100;
    }
    static Ref<Goods> Of(const char* name, int count) { return GoodsManager::CreateGoodsObjByGNameBase(name, count); }
    // The result is used without a check, so the name must be one that lies in the bag.
    static Text IdOf(const char* name) { return GoodsManager::GetStack(name, Stack::First)->GId; }
    static int Money() { return currCunDang.currUserObj->UMoney; }
};

TEST_F(Exchange, PaysAndMovesWhatWasMarkedAndTakesMarksBack) {
    const auto beer = Of("啤酒", 999);
    // The value is that of a single piece even for a stack of 999, since the sums below multiply
    // it by the count.
    const int price = GoodsManager::GetGoodsJiaZhi(*beer), worth = GoodsManager::GetGoodsJiaZhi(*Of("麦酒", 1));
    GoodsJiaoHuan trade({beer}, 5);
    trade.Move(beer->GId, GoodsJiaoHuan::kUp, 4);
    trade.Move(beer->GId, GoodsJiaoHuan::kDown, 1);  // one back
    // A mark can't exceed what is there: 99 becomes the 10 in the bag.
    trade.Move(IdOf("麦酒"), GoodsJiaoHuan::kDown, 99);
    // Counted from the player's side: sales bring the plain value, purchases cost five times
    // theirs, and a negative total has to be paid.
    EXPECT_EQ(trade.GetTotMoneyGet(), 10 * worth - 3 * price * 5);
    EXPECT_EQ(Money(), 100);  // nothing has moved yet

    const Action deal = trade.JiaoHuan();
    EXPECT_EQ(deal.Do(), "");
    EXPECT_EQ(Money(), 100 + 10 * worth - 15 * price);
    EXPECT_EQ(GoodsManager::GetGoodsCountByName("啤酒"), 3);
    EXPECT_EQ(GoodsManager::GetGoodsCountByName("麦酒"), 0);
    ASSERT_EQ(deal.gained->goods.size(), 1u);
    // The gains list what was bought, not the goods sold or the gold.
    EXPECT_EQ(deal.gained->goods[0]->GCount, 3);
}

TEST_F(Exchange, WithoutMoneyOrRoomNothingMoves) {
    const auto beer = Of("啤酒", 999);
    GoodsJiaoHuan trade({beer}, 5);
    trade.Move(beer->GId, GoodsJiaoHuan::kUp, 999);
    trade.Move(IdOf("麦酒"), GoodsJiaoHuan::kDown, 1);
    EXPECT_EQ(trade.JiaoHuan().Do(), "钱不够！");
    EXPECT_EQ(GoodsManager::GetGoodsCountByName("麦酒"), 10);

    // Pushing straight into the list keeps these from stacking, so each one fills a slot.
    for (int free = GoodsManager::GetShengYuKongJianByPosition(0); free > 0; --free)
        currCunDang.list_goods_baoguo.push_back(Of("炉石", 1));
    GoodsJiaoHuan full({beer}, 5);
    full.Move(beer->GId, GoodsJiaoHuan::kUp, 1);
    EXPECT_EQ(full.JiaoHuan().Do(), "背包空间不够!");
    EXPECT_EQ(Money(), 100);

    // What would still hold too much takes part in nothing.
    for (int i = 0; i < 4; ++i) currCunDang.list_goods_baoguo.push_back(Of("炉石", 1));
    GoodsJiaoHuan over({beer}, 5);
    // Selling the whole stack frees one slot, but the bag is four over its limit, so it would
    // still be too full.
    over.Move(IdOf("麦酒"), GoodsJiaoHuan::kDown, 10);
    EXPECT_EQ(over.JiaoHuan().Do(), "背包空间不够!");
    EXPECT_EQ(GoodsManager::GetGoodsCountByName("麦酒"), 10);
}

TEST_F(Exchange, AStorageTakesMoreOfWhatItHoldsAndGivesItBack) {
    GoodsManager::AddGoodsList({Of("军粮", 2)}, {.cangkuType = kCangKu, .isBaoShiJinCang = false});
    GoodsJiaoHuan storage(kCangKu);
    const auto rations = currCunDang.list_goods_baoguo.Find(&Goods::GName, "军粮");
    rations->GIsLock = 1;
    // A lock doesn't keep rations from being marked. This exchange is a temporary that is dropped
    // without JiaoHuan, so nothing moves.
    EXPECT_TRUE(GoodsJiaoHuan(kCangKu).AddCunChu());
    rations->GIsLock = 0;
    EXPECT_TRUE(storage.AddCunChu());
    EXPECT_FALSE(storage.AddCunChu());  // marked already
    EXPECT_EQ(storage.JiaoHuan().Do(), "");
    EXPECT_EQ(GoodsManager::GetGoodsCountByName("军粮"), 0);
    // The storage held no 麦酒, so that stays in the bag. The rations went in because there were
    // some already.
    EXPECT_EQ(GoodsManager::GetGoodsCountByName("麦酒"), 10);

    GoodsJiaoHuan again(kCangKu);
    const auto stored = again.Show(GoodsJiaoHuan::kUp);
    ASSERT_EQ(stored.size(), 1u);
    // The 5 from the bag have joined the 2 already stored in one stack.
    EXPECT_EQ(stored[0].goods->GCount, 7);
    again.Move(stored[0].goods->GId, GoodsJiaoHuan::kUp, 7);
    EXPECT_EQ(again.JiaoHuan().Do(), "");
    EXPECT_EQ(GoodsManager::GetGoodsCountByName("军粮"), 7);
    EXPECT_EQ(Money(), 100);
}

TEST_F(Exchange, WhatIsWornOutIsMendedForWhatIsAsked) {
    const auto sword = GoodsManager::CreateZhuangBeiByTiaoJian("制式长剑1", {.gPinZhi = 1});
    sword->GZhuangBeiMsg->GNaiJiu = 60;
    currCunDang.list_goods_baoguo.push_back(sword);
    const Action repair = GoodsJiaoHuan::XiuLiZhuangBei();
    EXPECT_EQ(repair.Do(), "");
    EXPECT_EQ(sword->GZhuangBeiMsg->GNaiJiu, 100);
    // The Action carries its own price, and exactly that leaves the purse.
    EXPECT_EQ(Money(), 100 - repair.gold);
    EXPECT_EQ(GoodsJiaoHuan::XiuLiZhuangBei().Do(), "没有装备需要修理");
}

}  // namespace
