#include "game/player/Action.h"

#include "core/Numbers.h"
#include "game/Slot.h"
#include "game/goods/GoodsAdd.h"
#include "game/goods/GoodsBaoShi.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsFenJie.h"
#include "game/goods/GoodsNames.h"

namespace {

using ActionTest = Slot;

TEST_F(ActionTest, IsPaidAndDoneOrNeither) {
    GoodsManager::AddGoodsOne(GoodsManager::CreateGoodsObjByGNameBase("军粮", 4));
    int done = 0;
    const auto attempt = [&](int gold, int rations, const char* refusal) {
        const std::string told = Action{
            .gold = gold,
            .goods = {{"军粮", rations}},
            .poor = "穷",
            .refusal = [=] { return refusal; },
            .act = [&] { ++done; }}.Do();
        return Str(told, " ", done, " ", currCunDang.currUserObj->UMoney, " ",
                   GoodsManager::GetGoodsCountByName("军粮"));
    };
    currCunDang.currUserObj->UMoney = 100;
    EXPECT_EQ(attempt(101, 1, ""), "穷 0 100 4");
    EXPECT_EQ(attempt(1, 1, "睡着了"), "睡着了 0 100 4");
    EXPECT_EQ(attempt(1, 5, "").substr(0, 12), "军粮不足");
    EXPECT_EQ(attempt(100, 4, ""), " 1 0 0");
    EXPECT_EQ((Action{.gold = 5, .goods = {{"军粮", 2}}}.GetPriceShow()),
              Str(GoodsManager::GetGoodsShowName_ByBaseName("金币"),
                  " × <color=blue>5</color>  [ 拥有 <color=#AE0000>0</color> ]\n",
                  GoodsManager::GetGoodsShowName_ByBaseName("军粮"),
                  " × <color=blue>2</color>  [ 拥有 <color=#AE0000>0</color> ]"));
}

// What is found goes into the gem box by itself: whoever wants to pay with it fetches it first.
TEST_F(ActionTest, WhatLiesInTheGemBoxPaysForNothing) {
    constexpr const char* kStone = "一阶强化石";
    const auto stones = GoodsManager::CreateGoodsObjByGNameBase(kStone, 2);
    GoodsManager::AddGoodsOne(stones);
    GoodsManager::AddGoodsOne(stones, {.isBaoShiJinCang = false});
    const auto pay = [&](int count) {
        const Action price{.goods = {{kStone, count}}, .missing = "缺少"};
        std::string told = Str(price.GetCosts()[0].held);
        told += price.Do();
        return Str(told, " ", GoodsManager::GetGoodsCountByName(kStone), "+", GoodsManager::GetBaoShiCount(kStone));
    };
    EXPECT_EQ(pay(3), "2缺少 2+2");
    EXPECT_EQ(pay(2), "2 0+2");
    EXPECT_EQ(pay(1), "0缺少 0+2");
}

TEST_F(ActionTest, FiveBecomeOneForGold) {
    GoodsManager::AddGoodsOne(GoodsManager::CreateGoodsObjByGNameBase("棉布", 12));
    const auto make = [] {
        const std::string told = GoodsManager::HeCheng("棉布", 1, 5).Do();
        return Str(told, " ", GoodsManager::GetGoodsCountByName("棉布"), " ", currCunDang.currUserObj->UMoney);
    };
    EXPECT_EQ(make(), "钱不够，需要<color=blue>200</color> 12 0");
    currCunDang.currUserObj->UMoney = 250;
    EXPECT_EQ(make(), " 4 50");
    EXPECT_EQ(make(), "所需要的材料不足 4 50");
}

}  // namespace
