// What letters bring is never lost: not to a full bag, and not on its way to another slot.
#include <iostream>

#include "core/Numbers.h"
#include "core/PowerCuts.h"
#include "game/Slot.h"
#include "game/SlotLoading.h"
#include "game/goods/GoodsAdd.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsCunChu.h"
#include "game/player/UserManager.h"
#include "game/player/UserSettings.h"
#include "game/player/YouJianModelManager.h"
#include "model/Goods.h"
#include "model/YouJianModel.h"

namespace {

class YouJian : public Slot {
protected:
    YouJian() { Begin("cundang1", "石大山"); }

    static void Begin(const char* slot, const char* name) {
        ReadCunDangData(slot);
        UserManager::CreateUserObj("联盟", "矮人", "矮人战士", "人型14653", name);
        Change<&CunDang::list_goods_baoguo>().clear();
        UserManager::SaveUserSet(Setting::食物自动转换为军粮, "否");
        CunDangManager::Commit();
    }
    static Ref<Goods> Make(const char* name, int count = 1) {
        return GoodsManager::CreateGoodsObjByGNameBase(name, count);
    }
    static int Count(const char* name) { return GoodsManager::GetGoodsCountByName(name); }
    static Ref<YouJianModel> Write(int money, const List<Ref<Goods>>& goods) {
        YouJianModelManager::AddYouJian(
            YouJianModelManager::CreateYouJianObjByTiaoJian("某人", "信", "", money, goods));
        return currCunDang.list_youjian.back();
    }
    static void LeaveRoomFor(int slots) {
        auto& bag = Change<&CunDang::list_goods_baoguo>();
        while (GoodsManager::GetShengYuKongJianByPosition(kBaoGuo) > slots) bag.push_back(Make("制式长剑1"));
    }
};

TEST_F(YouJian, WhatFindsNoRoomComesBackIntoTheLastLetter) {
    for (int i = 0; i < 9; ++i) YouJianModelManager::AddYouJianByGoodsYiChu({Make("铜矿石"), Make("棉布")});
    ASSERT_EQ(currCunDang.list_youjian.size(), 6u);
    const auto last = currCunDang.list_youjian.back();
    EXPECT_EQ(last->YGoodsList.size(), 8u);
    LeaveRoomFor(1);
    EXPECT_TRUE(YouJianModelManager::GetYouJianFuJian(last->YId).size() == 8) << "all of it is told";
    EXPECT_EQ(Count("铜矿石"), 4);
    int cloth = 0;
    for (const auto& gObj : last->YGoodsList) cloth += gObj->GCount;
    EXPECT_EQ(cloth, 4);
    EXPECT_TRUE(YouJianModelManager::IsYiChuFull());
}

TEST_F(YouJian, AllGoTogetherThroughTheFilterAndLeaveAnEmptyMailbox) {
    UserManager::SaveUserSet(Setting::获取物品的最低品阶, "2");
    for (const char* goods : {"月布", "龙血藤"}) Write(600, {Make(goods, 7), Make("棉布", 2)});
    Write(0, {});
    LeaveRoomFor(1);
    const std::string text = YouJianModelManager::GetYouJianFuJianAll();
    EXPECT_EQ(text.find("获得"), 0u) << text;
    EXPECT_NE(text.find("×<color=blue>1200</color>"), text.npos) << text;
    EXPECT_EQ(Count("棉布"), 0) << "sold";
    ASSERT_EQ(currCunDang.list_youjian.size(), 1u) << "with what had no room";
    Change<&CunDang::list_goods_baoguo>().clear();
    YouJianModelManager::GetYouJianFuJianAll();
    EXPECT_EQ(Count("月布") + Count("龙血藤"), 7);
    EXPECT_TRUE(currCunDang.list_youjian.empty());
}

TEST_F(YouJian, OnlyWhatLiesLooseIsSent) {
    Begin("cundang2", "白须");
    ReadCunDangData("cundang1");
    auto& bag = Change<&CunDang::list_goods_baoguo>();
    const auto add = [&](const char* name, const char* position, int isLocked) {
        bag.push_back(Make(name));
        bag.back()->GPosition = position;
        bag.back()->GIsLock = isLocked;
        return bag.back()->GId;
    };
    const Text loose = add("铜矿石", "0", 0);
    const Text kept[] = {add("制式长剑1", "some hero's identity", 0), add("8格背包", "0_包裹", 0), add("棉布", "0", 1),
                         add("炉石", "0", 0), add("任务品", "0", 0)};
    ASSERT_EQ(YouJianModelManager::GetKeYouJiGoodsList().size(), 1u);
    for (const Text& gId : kept) EXPECT_NE(YouJianModelManager::JiYouJian(2, "", 0, {{gId, 1}}).Do(), "") << gId;

    const struct {
        int slot, money;
        OrderedMap<int> goods;
        const char* refusal;
    } cases[] = {
        {0, 50, {}, "还没选择接收人"}, {2, 0, {}, "还没选择金币或物品"}, {1, 50, {}, "读取存档失败"},  // oneself
        {3, 50, {}, "读取存档失败"},   {2, 101, {}, "金币不足！"},       {2, 0, {{loose, 2}}, "找不到指定的物品"},
    };
    for (const auto& [slot, money, goods, refusal] : cases)
        EXPECT_EQ(YouJianModelManager::JiYouJian(slot, "信", money, goods).Do(), refusal);
    EXPECT_EQ(currCunDang.currUserObj->UMoney, 100);
    EXPECT_EQ(bag.size(), 6u);
}

// Two small slots: what a cut can leave of each file is tried many times.
class BetweenSlots : public Slot {
protected:
    static void Begin(const char* slot, const char* name) {
        CunDangManager::Open(slot);
        Change<&CunDang::currUserObj>() = New<User>({.UId = slot, .UMoney = 100, .UHeroName = name});
        Change<&CunDang::list_goods_baoguo>() = {GoodsManager::CreateGoodsObjByGNameBase("铜矿石", 9)};
        Change<&CunDang::list_youjian>() = List<Ref<YouJianModel>>::Empty();
        CunDangManager::Commit();
    }
};

TEST_F(BetweenSlots, ALetterIsInOneOrTheOtherWheneverTheProgramEnds) {
    Begin("cundang2", "白须");
    Begin("cundang1", "石大山");
    const auto& ore = currCunDang.list_goods_baoguo[0];
    PowerCuts cuts(Folder());
    cuts.During([&] {
        EXPECT_EQ(YouJianModelManager::JiYouJian(2, "<b>粗", 40, {{ore->GId, 5}}).Do(), "");
        EXPECT_EQ(CunDangManager::Commit(), "");
    });
    EXPECT_EQ(Str(currCunDang.currUserObj->UMoney, " ", ore->GCount), "60 4");
    const auto letters = CunDangManager::Peek<&CunDang::list_youjian>("cundang2");
    ASSERT_EQ(letters.size(), 1u);
    const YouJianModel& letter = *letters[0];
    EXPECT_EQ(Str(letter.YFromName, " ", letter.YTitle, " ", letter.YContent, " ", letter.YMoney, " ",
                  letter.YGoodsList[0]->GCount),
              "存档1 石大山 L0 ＜b>粗 跨帐号物品转移 40 5");
    cuts.Check(50);
}

TEST_F(BetweenSlots, AnotherProgramCanNotOpenThem) {
    const auto folder = Folder();  // which is named after this program
    EXPECT_EXIT(
        {
            try {
                Journal::Open(folder);
            } catch (const std::exception& refusal) { std::cerr << refusal.what(); }
            _exit(1);
        },
        testing::ExitedWithCode(1), "另一个旅团正在运行");
}

}  // namespace
