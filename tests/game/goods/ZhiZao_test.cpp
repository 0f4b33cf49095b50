// The workshops: recipes, what is made after them, and the materials that are carried there.
#include <algorithm>
#include <map>
#include <set>
#include <string_view>

#include "catalogues/PeiFangCatalogue.h"
#include "core/Numbers.h"
#include "core/Random.h"
#include "game/Slot.h"
#include "game/goods/GoodsAdd.h"
#include "game/goods/GoodsCaiLiao.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsNames.h"
#include "game/goods/GoodsPeiFang.h"
#include "game/goods/GoodsZhiZao.h"
#include "game/heroes/HeroProgress.h"
#include "game/player/UserSettings.h"
#include "game/player/User_OtherManager.h"
#include "model/Goods.h"
#include "model/Hero.h"
#include "model/Hero_save.h"

namespace {

using namespace GoodsManager;

class ZhiZaoTest : public Slot {
protected:
    ZhiZaoTest() {
        UserManager::ReadUserSetList();
        User_OtherManager::ReadUser_OtherObj();
        Random::Rules().SetSeed(3);
        currCunDang.currUserObj->UMoney = 100000;
        currCunDang.list_HeroSave = {
            New<Hero_save>({.HId = "smith", .HZhuanYe = "制造", .HZhuanYeLevel = 300, .HLevel = 60, .HJingLi = 100})};
        for (int i = 0; i < 5; ++i) {
            const auto bag = CreateGoodsObjByGNameBase("28格背包", 1);
            bag->GPosition = "0_包裹";
            currCunDang.list_goods_baoguo.push_back(bag);
        }
    }
    static void Give(const char* name, int count, int cangkuType = kBaoGuo) {
        const auto stack = CreateGoodsObjByGNameBase(name, count);
        GetStorage(cangkuType)->push_back(stack);
    }
    static ZhiZao Order(const char* name, int count = 1) {
        return {.peiFang = PeiFangCatalogue::CreatePeiFangModelObjByName(name), .count = count};
    }
    static std::string WenTi(const ZhiZao& order) {
        std::string all;
        for (const Text& each : GetZhiZaoWenTi(order)) all += each + " ";
        return all;
    }
    static int Count(const char* name, int cangkuType = kBaoGuo) { return GetGoodsCountByName(name, 0, cangkuType); }
    Hero_save& Smith() { return *currCunDang.list_HeroSave[0]; }
};

TEST_F(ZhiZaoTest, AMapHasItsDishForWhoDoesntKnowIt) {
    EXPECT_EQ(GetPeiFangOfMap("晨钟平原"), List<Text>{"磨坊圆饼"});
    User_OtherManager::AddPeiFang("磨坊圆饼");
    EXPECT_TRUE(GetPeiFangOfMap("晨钟平原").empty());
}

TEST_F(ZhiZaoTest, WhatIsInTheWayIsToldAndNothingIsTaken) {
    const ZhiZao order = Order("军用长剑1", 3);  // 8 gold, 6 ore and 1 fur each
    Give("铜矿石", 10), Give("铜矿石", 17), Give("毛皮", 3);
    EXPECT_EQ(WenTi(order), "材料不足 ") << "never from two stacks";
    currCunDang.list_goods_baoguo.back()->GCount = 2;
    currCunDang.currUserObj->UMoney = 24;
    Smith().HZhuanYeLevel = GetZhiZaoLevelNeed(*order.peiFang) - 1;
    EXPECT_EQ(WenTi(order), "金币不足 专业值不够 材料不足 ");
    Smith().HZhuanYeLevel = 300;
    Smith().HJingLi = 5;
    EXPECT_EQ(WenTi(order), "金币不足 精力不够 材料不足 ");
    Smith().HZhuanYe = "烹饪";
    std::erase_if(currCunDang.list_goods_baoguo, [](const auto& gObj) { return gObj->GPosition != "0"; });
    while (GetShengYuKongJianByPosition(kBaoGuo) > 2) Give("炉石", 1);
    EXPECT_EQ(WenTi(order), "金币不足 空间不足 没有执行人 材料不足 ");
    const int before = GetCurrUseingKongJianByPosition(kBaoGuo);
    EXPECT_EQ(ZhiZaoGoods(order).Do(), "条件不足，请查看验证结果！");
    EXPECT_EQ(GetCurrUseingKongJianByPosition(kBaoGuo), before);
    EXPECT_EQ(currCunDang.currUserObj->UMoney, 24);
}

TEST_F(ZhiZaoTest, SwordsArePaidForAndTeachTheSmith) {
    Give("铜矿石", 20), Give("毛皮", 3);
    const ZhiZao order = Order("军用长剑1", 3);
    const int before = Smith().HZhuanYeLevel = GetZhiZaoLevelNeed(*order.peiFang) + 74;
    const Action forge = ZhiZaoGoods(order);
    ASSERT_EQ(forge.Do(), "");
    EXPECT_EQ(currCunDang.currUserObj->UMoney, 100000 - 24);
    EXPECT_EQ(Count("铜矿石"), 2);
    EXPECT_EQ(Count("毛皮"), 0);
    EXPECT_EQ(Count("制式长剑1"), 3);
    EXPECT_EQ(Smith().HJingLi, 94);
    EXPECT_EQ(Smith().HZhuanYeLevel, before + 3);
    EXPECT_FALSE(CanXueHui(Smith(), *order.peiFang));
    ASSERT_EQ(forge.gained->goods.size(), 3u);
    for (const auto& sword : forge.gained->goods) {
        EXPECT_NE(sword->GName.find("军用"), Text::npos) << sword->GName;
        EXPECT_GE(sword->GZhuangBeiMsg->GNanDu, 4);
    }
}

// Whoever has just learnt a trade begins with something, and what he makes teaches him enough for the next.
TEST_F(ZhiZaoTest, EachTradeIsLearntStepByStep) {
    std::map<std::string_view, std::set<int>> needed;
    for (const bool isZhuangBei : {true, false})
        for (const Text& type : GetZhiZaoTypeList(isZhuangBei))
            for (const auto& peiFang : PeiFangCatalogue::CreatePeiFangModelListByTiaoJian(type))
                needed[GetZhiZaoZhuanYe(*peiFang)].insert(GetZhiZaoLevelNeed(*peiFang));
    needed["附魔"] = {*needed["附魔"].begin()};  // taking equipment apart teaches the rest
    Smith().HLevel = 60;
    for (const auto& [trade, steps] : needed) {
        HeroManager::ChangeZhuanYe("smith", trade);
        for (int known = Smith().HZhuanYeLevel; const int step : steps) {
            EXPECT_LE(step, known) << trade;
            known = std::max(known, step + 75);
        }
    }
}

// Which pieces of a batch are masterpieces, and what that costs.
TEST_F(ZhiZaoTest, TheHundredthAndThoseWithAJadeOrbAreMasterpieces) {
    struct Case {
        int made, count, orbs;
        bool isUse;
        std::string masterpieces;
        int orbsLeft, madeAfter;
    };
    for (const Case& each : std::vector<Case>{{95, 10, 5, false, "----+-----", 5, 5},
                                              {99, 1, 1, true, "+", 1, 0},
                                              {97, 5, 1, true, "+-+--", 0, 2},
                                              {0, 10, 3, true, "+++-------", 0, 10}}) {
        std::erase_if(currCunDang.list_goods_baoguo, [](const auto& gObj) { return gObj->GPosition == "0"; });
        Give("铜矿石", 900), Give("毛皮", 900), Give("翡翠宝珠", each.orbs);
        Smith().HJingLi = 100;
        const char* name = "军用长剑1";
        const int before = User_OtherManager::GetZhiZaoZhuangBeiCountByPeiFangName(name);
        User_OtherManager::AddZhiZaoZhuangBeiCount(name, each.made - before);
        ZhiZao order = Order(name, each.count);
        order.isUseFeiCuiBaoZhu = each.isUse;
        const Action forge = ZhiZaoGoods(order);
        ASSERT_EQ(forge.Do(), "");
        std::string masterpieces;
        for (const auto& sword : forge.gained->goods)
            masterpieces += sword->GPinZhi == 4 && sword->GZhuangBeiMsg->GJiPinValue >= 9 ? '+' : '-';
        EXPECT_EQ(masterpieces, each.masterpieces);
        EXPECT_EQ(Count("翡翠宝珠"), each.orbsLeft);
        EXPECT_EQ(User_OtherManager::GetZhiZaoZhuangBeiCountByPeiFangName(name), each.madeAfter);
    }
}

TEST_F(ZhiZaoTest, WhatStacksIsOneStack) {
    Smith().HZhuanYe = "急救";
    Give("亚麻布", 200);
    const int before = GetCurrUseingKongJianByPosition(kBaoGuo);
    ASSERT_EQ(ZhiZaoGoods(Order("亚麻绷带", 50)).Do(), "");
    EXPECT_EQ(Count("亚麻绷带"), 50);
    EXPECT_EQ(GetCurrUseingKongJianByPosition(kBaoGuo), before + 1);
    Smith().HZhuanYe = "制造", Smith().HJingLi = 100;
    ASSERT_EQ(ZhiZaoGoods(Order("6格背包", 3)).Do(), "");
    EXPECT_EQ(GetCurrUseingKongJianByPosition(kBaoGuo), before + 4);
    EXPECT_EQ(Count("亚麻布"), 200 - 100 - 18);
}

TEST_F(ZhiZaoTest, TheFilterSellsWhatItRefuses) {
    Give("铜矿石", 60), Give("毛皮", 10);
    UserManager::SaveUserSet(Setting::获取装备的最低品阶, "6");
    ZhiZao order = Order("军用长剑1", 5);
    order.isGuoLv = true;
    const Action forge = ZhiZaoGoods(order);
    ASSERT_EQ(forge.Do(), "");
    EXPECT_EQ(Count("制式长剑1"), 0);
    EXPECT_EQ(forge.gained->goods.size(), 5) << "all that was made is shown";
    EXPECT_GT(currCunDang.currUserObj->UMoney, 100000 - 40);
}

TEST_F(ZhiZaoTest, MaterialsAreCarriedThereAndBack) {
    const Action needs{.goods = {{"铜矿石", 6}, {"毛皮", 1}, {"铁矿石", 2}}, .stack = Stack::Largest};
    const auto carry = [&](Action (*how)(const Action&)) {
        const Action action = how(needs);
        const std::string refusal = action.Do();
        return Str(refusal.empty() ? action.gained->text : refusal, " ", Count("铜矿石"), "/", Count("铜矿石", kCangKu),
                   " ", Count("毛皮"), "/", Count("毛皮", kCangKu));
    };
    Give("铜矿石", 200);
    EXPECT_EQ(carry(AutoBuQiCaiLiao), "仓库中找不到可补充的材料！ 200/0 0/0");
    Give("铜矿石", 900, kCangKu), Give("毛皮", 500, kCangKu), Give("毛皮", 600, kCangKu);
    currCunDang.list_goods_cangku.back()->GIsLock = 1;  // it is taken like the others
    const std::string ore = GetGoodsShowName_ByBaseName("铜矿石"), fur = GetGoodsShowName_ByBaseName("毛皮");
    EXPECT_EQ(carry(AutoBuQiCaiLiao), "<color=#424200>从仓库中补充了以下材料：\n" + ore + "×<color=blue>799</color>\n" +
                                          fur + "×<color=blue>600</color></color> 999/101 600/500");
    while (GetShengYuKongJianByPosition(kCangKu) > 2) Give("炉石", 1, kCangKu);
    EXPECT_EQ(carry(AutoTuiHuiCaiLiao), "仓库空间不足 999/101 600/500") << "one slot has to stay free";
    currCunDang.list_goods_cangku.pop_back();
    EXPECT_EQ(carry(AutoTuiHuiCaiLiao), "<color=#424200>往仓库中存入了以下材料：\n" + ore +
                                            "×<color=blue>999</color>\n" + fur +
                                            "×<color=blue>600</color></color> 0/1100 0/1100");
    EXPECT_EQ(carry(AutoTuiHuiCaiLiao), "包裹中找不到对应的材料！ 0/1100 0/1100");
    for (const auto& [name, count] : needs.goods) Give(name.c_str(), 999);
    EXPECT_EQ(carry(AutoBuQiCaiLiao), "当前不需要补充材料！ 999/1100 999/1100");
    while (GetShengYuKongJianByPosition(kBaoGuo) > 0) Give("炉石", 1);
    Give("铁矿石", 1, kCangKu);
    std::erase_if(currCunDang.list_goods_baoguo, [](const auto& gObj) { return gObj->GName == "铁矿石"; });
    Give("炉石", 1);
    carry(AutoBuQiCaiLiao);
    EXPECT_EQ(currCunDang.list_youjian.size(), 1) << "a full bag takes nothing";
}

TEST_F(ZhiZaoTest, ChurchesTeachWhatOneIsGoodEnoughFor) {
    const auto offer = [](const char* type) {
        std::string names;
        for (const auto& peiFang : GetPeiFangListForXueXi(type)) names += peiFang->PGoodsName + " ";
        return names;
    };
    const auto sword = Order("军用长剑2").peiFang;
    const int level = GetGoodsBaseByPeiFang(*sword)->GLevel;
    int& progress = currCunDang.currUserObj->ULevel_jindu;
    progress = level - 1;
    EXPECT_EQ(offer("武器").find("军用长剑2"), std::string::npos);
    progress = level;
    EXPECT_NE(offer("武器").find("军用长剑2"), std::string::npos);
    progress = 60;
    EXPECT_EQ(offer("职业勋章"), "一阶通用勋章 二阶通用勋章 三阶通用勋章 ") << "the others are found";
    EXPECT_EQ(offer("副手"), "");

    int& money = currCunDang.currUserObj->UMoney;
    money = level * 40 + 99;
    EXPECT_EQ(DoXueXiPeiFang(*sword).Do(), "没钱别瞎捣乱");
    ++money;
    EXPECT_EQ(DoXueXiPeiFang(*sword).Do(), "");
    EXPECT_EQ(money, 0);
    EXPECT_EQ(GetPeiFangListByTiaoJian("武器").size(), 1u);
    EXPECT_EQ(offer("武器").find("军用长剑2"), std::string::npos);
    EXPECT_EQ(DoXueXiPeiFang(*sword).Do(), "已掌握此配方！");
    EXPECT_EQ(GetHuaFei(*Order("附魔·中级护甲增强").peiFang), 1700);
}

}  // namespace
