#include "game/player/Action.h"

#include "core/Numbers.h"
#include "game/Slot.h"
#include "game/goods/GoodsAdd.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsFenJie.h"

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
              "军粮 × 2 [ 拥有 <color=red>0</color> ]\n金币 × 5 [ 拥有 <color=red>0</color> ]");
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
