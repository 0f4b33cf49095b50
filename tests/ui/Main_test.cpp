// What the hub holds beside the region.
#include "engine/Layout.h"
#include "engine/Stage.h"
#include "game/Slot.h"
#include "game/goods/GoodsAdd.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsCunChu.h"
#include "game/player/UserSettings.h"
#include "model/Goods.h"
#include "model/Hero_save.h"
#include "model/YuYan.h"
#include "ui/panels/main/Panel_KaiQiDongHua.h"
#include "ui/panels/main/Panel_LingQuHuoEr.h"
#include "ui/panels/main/Panel_Main.h"
#include "ui/panels/main/Panel_YuYanList.h"

namespace {

class MainTest : public Slot {
protected:
    MainTest() {
        Layout::AddFolder("src/ui");
        Stage::Reset();
    }
    ~MainTest() override { Stage::Reset(); }

    static void Tap(Object& button) {
        button.Get<Button>().OnTap({});
        Stage::Frame(1);  // buttons rest after a tap
    }
};

TEST_F(MainTest, WhatTakesAWhileHappensOnceOrNotAtAll) {
    auto& popup = Layout::Create("Panel_KaiQiDongHua", Stage::Root()).Get<Panel_KaiQiDongHua>();
    std::string done;
    popup.LoadKaiQiDongHua([&] { done += "1"; }, "正在海中航行", 2);
    Stage::Frame(1);
    EXPECT_EQ(done, "");
    // What it does may be the beginning of the next.
    popup.LoadKaiQiDongHua(
        [&] {
            done += "2";
            popup.GetObject().SetActive(true);
            popup.LoadKaiQiDongHua([&] { done += "3"; }, "", 0);
        },
        "", 2);
    for (int i = 0; i < 2; ++i) Stage::Frame(1);
    EXPECT_EQ(done, "2");
    EXPECT_TRUE(popup.GetObject().IsActive());
    for (int i = 0; i < 3; ++i) Stage::Frame(1);
    EXPECT_EQ(done, "23");
    EXPECT_FALSE(popup.GetObject().IsActive());

    popup.GetObject().SetActive(true);
    popup.LoadKaiQiDongHua([&] { done += "4"; }, "", 2);
    Tap(popup.Part(popup.kClose));
    for (int i = 0; i < 3; ++i) Stage::Frame(1);
    EXPECT_EQ(done, "23");
}

TEST_F(MainTest, TheQuickBarHoldsWhatThePlayerChose) {
    UserManager::ReadUserSetList();
    GoodsManager::AddGoodsOne(GoodsManager::CreateGoodsObjByGNameBase("深渊号角", 2));
    GoodsManager::AddGoodsOne(GoodsManager::CreateGoodsObjByGNameBase("梦境卡牌之一", 1));
    const Text horn = GoodsManager::GetStack("深渊号角", Stack::First)->GId;

    Layout::Create("Panel_GoodsSelect", Stage::Root()).SetActive(false);
    Layout::Create("Panel_GoodsMsg", Stage::Root()).SetActive(false);
    auto& bar = Layout::Create("KuaiJieCaiDan", Stage::Root()).Get<KuaiJieCaiDan>();
    Object& hidden = Stage::Root().AddChild("Panel_Main");
    hidden.SetActive(false);
    hidden.Add<Panel_Main>();
    bar.LoadKuaiJiCaiDan();
    EXPECT_FALSE(bar.GetObject().IsActive());

    UserManager::SaveUserSet(Setting::物品快捷菜单, "开启");
    UserManager::SaveUserSet(Setting::物品快捷菜单列表, "a,b");
    bar.LoadKuaiJiCaiDan();
    EXPECT_EQ(UserManager::GetUserSetByKey(Setting::物品快捷菜单列表), ",,,,,,,");

    Object& slot = *bar.GetObject().Child("Content").Children()[2];
    Tap(slot);
    const auto& offered =
        Stage::Root().Child("Panel_GoodsSelect/Canvas/Image_content/Scroll View/Viewport/Content").Children();
    ASSERT_EQ(offered.size(), 1u);  // cards are used from the bag alone
    Tap(Stage::Root().Child("Panel_GoodsSelect/Canvas/Image_content/comButton"));
    EXPECT_EQ(UserManager::GetUserSetByKey(Setting::物品快捷菜单列表), ",," + horn + ",,,,,");
    EXPECT_TRUE(slot.Child("one_goodsshow_prefab").IsActive());

    Tap(slot.Child("one_goodsshow_prefab"));
    Tap(*Stage::Root().Child("Panel_GoodsMsg/Canvas/Image_content/Image_menu").Children()[0]);
    EXPECT_EQ(UserManager::GetUserSetByKey(Setting::物品快捷菜单列表), ",,,,,,,");
    EXPECT_FALSE(slot.Child("one_goodsshow_prefab").IsActive());
}

TEST_F(MainTest, LanguagesTellHowWellTheyAreKnown) {
    currCunDang.list_HeroSave = {New<Hero_save>({.HId = "main"})};
    currCunDang.list_yuyan = {New<YuYan>({.HSortName = "龙", .HYuYuanLingWu = 456})};
    for (const int value : {199, 200, 1199, 1200})
        currCunDang.list_yuyan.push_back(New<YuYan>({.HSortName = "人类", .HYuYanValue = value, .HIsJiHuo = 1}));
    Object& panel = Layout::Create("Panel_YuYanList", Stage::Root());
    panel.Get<Panel_YuYanList>().LoadYuYanList();
    std::string shown;
    for (const auto& cell : panel.Child("Canvas/Image_content/Scroll View/Viewport/Content").Children())
        shown += cell->Get<Label>("comText").Text() + "\n";
    EXPECT_EQ(shown,
              "<color=#5B5B5B>199</color>\n<color=#4F4F4F>200</color>\n<color=#EE4000>1199</color>\n"
              "<color=red>1200</color>\n<color=#5B5B5B>领悟中，进度<color=#E800E8>45.6%</color></color>\n");
}

TEST_F(MainTest, TheCompanionOfFireJoinsOnce) {
    Layout::Create("Image_Waring", Stage::Root()).SetActive(false);
    currCunDang.currUserObj->ULevel_jindu = 20;
    int joined = 0;
    Object& panel = Layout::Create("Panel_LingQuHuoEr", Stage::Root());
    panel.Get<Panel_LingQuHuoEr>().LoadLingQuHuoEr([&] { ++joined; });
    Object& button = panel.Get<Panel_LingQuHuoEr>().Part("comButton_lingyang");
    Tap(button);
    EXPECT_FALSE(panel.IsActive());
    panel.SetActive(true);
    Tap(button);
    EXPECT_EQ(joined, 1);
    ASSERT_EQ(currCunDang.list_HeroSave.size(), 1u);
    EXPECT_EQ(currCunDang.list_HeroSave[0]->HPinJie, 4);
    EXPECT_EQ(currCunDang.list_HeroSave[0]->HLevel, 20);
}

}  // namespace
