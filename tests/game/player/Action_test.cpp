#include "game/player/Action.h"

#include "core/Numbers.h"
#include "game/Slot.h"
#include "game/goods/GoodsAdd.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsCunChu.h"

namespace {

using ActionTest = Slot;

TEST_F(ActionTest, IsPaidAndDoneOrNeither) {
    GoodsManager::AddGoodsOne(GoodsManager::CreateGoodsObjByGNameBase("军粮", 4));
    int done = 0;
    const auto attempt = [&](int gold, int rations, const char* refusal) {
        const std::string told =
            Action{gold, {{"军粮", rations}}, "穷", [=] { return std::string(refusal); }, [&] { ++done; }}.Do();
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

}  // namespace
