#include "core/Random.h"
#include "game/Slot.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsPaiMaiManager.h"
#include "game/player/DaoJiShiManager.h"
#include "game/player/UserManager.h"
#include "game/player/UserSettings.h"
#include "model/Goods.h"

namespace {

class Auction : public Slot {
protected:
    Auction() {
        UserManager::ReadUserSetList();
        DaoJiShiManager::ReadDaoJiShiList();
        Random::Rules().SetSeed(2);
        currCunDang.currUserObj->ULevel_jindu = 30;
        GoodsPaiMaiManager::ReadGoodsPaiMaiList();
    }
    const GoodsPaiMaiManager::PaiMaiList& lots = currCunDang.list_paimai;
};

TEST_F(Auction, NewLotsComeWhenTheTimeIsUp) {
    EXPECT_EQ(lots.size(), 15u);
    GoodsPaiMaiManager::TryShuaXinPaiMaiGoods();
    GoodsPaiMaiManager::TryShuaXinPaiMaiGoods();
    EXPECT_EQ(lots.size(), 30u);
    for (const auto& lot : lots) {
        const Goods_Base& base = *lot->PGoodsObj->GObj_base;
        EXPECT_LE(base.GLevel, 30) << base.GName_Base;
        EXPECT_TRUE(lot->PPrice >= 5 * base.GJiaZhi && lot->PPrice <= 20 * base.GJiaZhi) << base.GName_Base;
        EXPECT_TRUE(base.GCanDieJia == 1 || lot->PGoodsObj->GCount == 1) << base.GName_Base;
    }
    UserManager::AddTimeLiuDong(30);
    EXPECT_TRUE(lots.empty()) << "nobody offers anything for longer than 30 days";
}

TEST_F(Auction, ALotIsSoldWholeOrInPart) {
    const auto lot = lots[0];
    lot->PGoodsObj = GoodsManager::CreateGoodsObjByGNameBase("棉布", 3);
    lot->PPrice = 10;
    currCunDang.currUserObj->UMoney = 25;
    EXPECT_EQ(GoodsPaiMaiManager::DoPaiMai("gone", 1).Do(), "要拍卖的物品已经不存在");
    EXPECT_EQ(GoodsPaiMaiManager::DoPaiMai(lot->Id, 3).Do(), "钱不够，需要<color=blue>30</color>金币");
    for (const int count : {0, -1, 4}) EXPECT_NE(GoodsPaiMaiManager::DoPaiMai(lot->Id, count).Do(), "") << count;
    EXPECT_EQ(GoodsPaiMaiManager::DoPaiMai(lot->Id, 2).Do(), "");
    EXPECT_EQ(currCunDang.currUserObj->UMoney, 5);
    EXPECT_EQ(lot->PGoodsObj->GCount, 1);
    EXPECT_EQ(currCunDang.list_goods_baoguo.at(0)->GCount, 2);
    currCunDang.currUserObj->UMoney = 10;
    EXPECT_EQ(GoodsPaiMaiManager::DoPaiMai(lot->Id, 1).Do(), "");
    EXPECT_EQ(lots.size(), 14u);
}

}  // namespace
