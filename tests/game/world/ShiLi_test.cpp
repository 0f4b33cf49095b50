#include "model/ShiLi.h"

#include <set>

#include "catalogues/WorkTables.h"
#include "core/MyTool.h"
#include "game/Kinds.h"
#include "game/Slot.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/ZhuangBeiMsg.h"
#include "game/player/User_OtherManager.h"
#include "game/works/Work_BaseManager.h"
#include "game/world/ShiLiManager.h"
#include "model/Goods.h"
#include "model/Hero_save.h"
#include "model/Work.h"
#include "model/ZhiYe.h"

namespace {

class Standing : public Slot {
protected:
    Standing() {
        User_OtherManager::ReadUser_OtherObj();
        ShiLiManager::ReadShiLiList();
    }
    // Reputation and loyalty of the first faction met, as the save has them.
    static std::string Saved() {
        Reopen();
        ShiLiManager::ReadShiLiList();
        if (currCunDang.list_shili.empty()) return "";
        return Str(currCunDang.list_shili[0]->SShengWang, " ", currCunDang.list_shili[0]->SZhongChongDu);
    }
};

TEST_F(Standing, AreMetWhenTheyAreFirstAskedFor) {
    EXPECT_FALSE(ShiLiManager::AddShengWangAndZhongChengDian("两头锤", 0, 0));
    EXPECT_EQ(Saved(), "");
    for (const char* unknown : {"", "两头锤 ", "三头锤"}) EXPECT_FALSE(ShiLiManager::GetShiLiBySName(unknown));
    EXPECT_EQ(Saved(), "");
    EXPECT_EQ(ShiLiManager::GetShiLiShengWangBySName("两头锤"), 0);
    EXPECT_EQ(Saved(), "0 0");
    EXPECT_FALSE(currCunDang.list_shili[0]->SDesc.empty());
}

TEST_F(Standing, StandingStaysWithinItsBounds) {
    const struct {
        int shengWang, zhongCheng;
        bool isDone;
        const char* after;
    } cases[] = {
        {5, 30, true, "5 30"},
        {7, -31, false, "5 30"},
        {0, -30, true, "5 0"},
        {999990, 999990, true, "999995 999990"},
        {100, 100, true, "999999 999999"},
        {-1999997, 0, true, "-999998 999999"},
        {-100, 0, true, "-999999 999999"},
    };
    for (const auto& [shengWang, zhongCheng, isDone, after] : cases) {
        EXPECT_EQ(ShiLiManager::AddShengWangAndZhongChengDian("金鳞号", shengWang, zhongCheng), isDone) << after;
        EXPECT_EQ(Saved(), after);
    }
}

TEST_F(Standing, GrowsWithEachGift) {
    const auto gift = New<DuiHuanModel>(
        {.DGObj = GoodsManager::CreateGoodsObjByGNameBase("棉绷带", 1), .DShengWang = 2, .DZhongChengDian = 1});
    auto& bag = Change<&CunDang::list_goods_baoguo>() = List<Ref<Goods>>::Empty();
    for (const int count : {20, 15}) bag.push_back(GoodsManager::CreateGoodsObjByGNameBase("棉绷带", count));
    EXPECT_NE(ShiLiManager::JuanZeng("金鳞号", gift, 21).Do(), "") << "stacks are not added up";
    const Action nine = ShiLiManager::JuanZeng("金鳞号", gift, 9);
    EXPECT_EQ(nine.Do(), "");
    EXPECT_EQ(nine.gained->text, "获得声望 × <color=blue>0</color>,忠诚点 × <color=blue>9</color>");
    Change<&CunDang::list_goods_baoguo>() = {GoodsManager::CreateGoodsObjByGNameBase("棉绷带", 25)};
    EXPECT_EQ(ShiLiManager::JuanZeng("金鳞号", gift, 25).Do(), "");
    EXPECT_EQ(Saved(), "4 34");
}

TEST_F(Standing, StandingHasNames) {
    const std::pair<int, const char*> cases[] = {{21000, "崇拜"}, {20999, "崇敬"}, {6000, "尊敬"},
                                                 {3000, "友善"},  {2999, "中立"},  {0, "中立"},
                                                 {-3000, "冷淡"}, {-3001, "仇恨"}, {-50000, "仇恨"}};
    for (const auto& [value, name] : cases)
        EXPECT_NE(ShiLiManager::GetShengWangShowBySValue(value).find(name), std::string::npos) << value;
    EXPECT_EQ(ShiLiManager::GetMinShengWangValueByShengWangShou("崇敬"), 12000);
    EXPECT_EQ(ShiLiManager::GetMinShengWangValueByShengWangShou("仇恨"), -36000);
    EXPECT_EQ(ShiLiManager::GetMinShengWangValueByShengWangShou("一般"), 0);
}

TEST_F(Standing, OpensShops) {
    const struct {
        const char* who;
        size_t wares, pieces, gifts;
    } cases[] = {
        {"战鼓城", 5, 0, 19}, {"金鳞号", 6, 27, 13}, {"两头锤", 6, 60, 8},     {"早班团", 6, 0, 0}, {"倒旗帮", 1, 0, 0},
        {"三日集", 0, 0, 0},  {"地精兑换", 7, 0, 0}, {"通缉旧园丁", 10, 0, 0}, {"金鳞", 0, 0, 0},   {"", 0, 0, 0},
    };
    for (const auto& [who, wares, pieces, gifts] : cases) {
        EXPECT_EQ(ShiLiManager::GetShiLiDuiHuanListByShiLiName(who).size(), wares) << who;
        EXPECT_EQ(ShiLiManager::GetShiLiZhuangBeiListByShiLiName(who).size(), pieces) << who;
        EXPECT_EQ(ShiLiManager::GetShiLiJuanZhengListByShiLiName(who).size(), gifts) << who;
    }
    const auto shop = ShiLiManager::GetShiLiDuiHuanListByShiLiName("银叶城");
    EXPECT_EQ(Str(shop[0]->DGObj->GCount, " ", shop[4]->DGObj->GName, " ", shop[4]->DGObj->GCount),
              "999 军团驻地许可 1");
    shop[0]->DGObj->GCount = 3;
    EXPECT_EQ(ShiLiManager::GetShiLiDuiHuanListByShiLiName("银叶城")[0]->DGObj->GCount, 999);
}

TEST_F(Standing, BuysEquipmentThatItsProfessionCanWear) {
    for (const char* who : {"两头锤", "金鳞号"})
        for (const auto& offer : ShiLiManager::GetShiLiZhuangBeiListByShiLiName(who)) {
            const Goods& piece = *offer->DGObj;
            EXPECT_EQ(offer->DList_cailiao.size(), 4u) << piece.GName;
            const auto* wearer = zhiye::Find(piece.GZhuangBeiMsg->GZhiYeXianDing);
            if (!wearer || piece.GObj_base->GSort == "饰品") continue;
            EXPECT_TRUE(MyTool::GetStringListByStr(wearer->canWear).Contains(piece.GObj_base->GType)) << piece.GName;
        }
}

TEST_F(Standing, GetsPiecesThatAreMadeForHim) {
    const auto offer = ShiLiManager::GetShiLiZhuangBeiListByShiLiName("两头锤")[3];
    offer->DShengWang = offer->DMoney = 0;
    offer->DList_cailiao.clear();
    const Action order = ShiLiManager::DoDuiHuanZhuangBei("两头锤", offer, 10);
    EXPECT_EQ(order.Do(), "");
    std::set<std::string> kinds;
    for (const auto& piece : order.gained->goods) {
        EXPECT_EQ(piece->GName, offer->DGObj->GName);
        EXPECT_EQ(piece->GZhuangBeiMsg->GQiangDu, offer->DQiangDu);
        kinds.insert(GoodsManager::GetZhuangBeiShowMsg(piece));
    }
    EXPECT_EQ(order.gained->goods.size(), 10u);
    EXPECT_GT(kinds.size(), 1u) << "each by chance";
}

TEST_F(Standing, MaterialsAreReadUpToTheFirstThatIsNone) {
    const auto names = [](const char* text) {
        const auto offer = ShiLiManager::CreateDuiHuanZhuangBeiByTiaoJian("红墨长剑", 1, 2, 0, 0, text);
        std::string found;
        for (const auto& gObj : offer->DList_cailiao) found += Str(gObj->GName, gObj->GCount, " ");
        return found;
    };
    EXPECT_EQ(names("月布_1,丝绸_0,棉布_几匹,没有的布_2,毛呢_2"), "月布1 毛呢2 ");
    EXPECT_EQ(names("月布_1,丝绸,毛呢_2"), "月布1 ");
    EXPECT_EQ(names(""), "");
}

// Each side begins in good standing with its first city, whose works pay for scrolls and medals soon, and for a base of
// the legion not much later.
TEST_F(Standing, CountersServeThoseWhoWorkForThem) {
    Change<&CunDang::list_HeroSave>().push_back(
        New<Hero_save>({.HId = "main", .HZhiYe = ZhiYe::法师, .HName_base = "人类法师", .HLevel = 6}));
    for (const auto& [side, city] : {std::pair{"联盟", "晨钟城"}, {"部落", "战鼓城"}}) {
        currCunDang.currUserObj->UZhenYing = side;
        int soon = 0, fame = 200;
        for (const WorkRow& row : tables::works.Rows()) {
            if (row.side != side || row.level > 15) continue;
            const auto work = Work_BaseManager::CreateWorkByName(row.name);
            if (work->WFromShiLi != city) continue;
            if (row.level <= 6) soon += work->WJiangLiObj->JZhongChengDian;
            fame += work->WJiangLiObj->JShengWang;
        }
        EXPECT_GE(soon, 100) << city;
        EXPECT_GE(fame, 1000) << city;
        for (const auto& ware : ShiLiManager::GetShiLiDuiHuanListByShiLiName(city))
            EXPECT_LE(ware->DShengWang, ware->DGObj->GName == "军团驻地许可" ? 1000 : 200) << ware->DGObj->GName;
    }
}

TEST_F(Standing, MakesNoGiftOfLargePrices) {
    const auto ware = [](DuiHuanModel model) {
        model.DGObj = GoodsManager::CreateGoodsObjByGNameBase("勇气勋章", 1);
        return New(std::move(model));
    };
    currCunDang.currUserObj->UMoney = 2000000000;
    Change<&CunDang::list_goods_baoguo>() = {GoodsManager::CreateGoodsObjByGNameBase("黄色芯片", 999)};
    for (const auto& offer : {ware({.DMoney = 4300000}), ware({.DMoney = 4300000, .DBiZhong = "黄色芯片"}),
                              ware({.DZhongChengDian = 4300000})})
        for (const int count : {999, 0, -1}) EXPECT_NE(ShiLiManager::DoDuiHuan("晨钟城", offer, count).Do(), "");
    EXPECT_EQ(currCunDang.currUserObj->UMoney, 2000000000);
    EXPECT_EQ(currCunDang.list_goods_baoguo.size(), 1u);
}

}  // namespace
