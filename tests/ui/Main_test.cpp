// What the hub holds beside the region.

#include "engine/Layout.h"
#include "engine/Stage.h"
#include "game/Slot.h"
#include "game/goods/GoodsManager.h"
#include "game/player/UserManager.h"
#include "model/Goods.h"
#include "ui/panels/main/Panel_KaiQiDongHua.h"
#include "ui/panels/main/Panel_Main.h"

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
    UserManager& user = UserManager::GetInstrance();
    GoodsManager& goods = GoodsManager::GetInstrance();
    user.ReadUserSetList();
    goods.AddGoodsOne(goods.CreateGoodsObjByGNameBase("深渊号角", 2));
    goods.AddGoodsOne(goods.CreateGoodsObjByGNameBase("梦境卡牌之一", 1));
    const Text horn = goods.GetGoodsObjByGName("深渊号角")->GId;

    Layout::Create("Panel_GoodsSelect", Stage::Root()).SetActive(false);
    Layout::Create("Panel_GoodsMsg", Stage::Root()).SetActive(false);
    auto& bar = Layout::Create("KuaiJieCaiDan", Stage::Root()).Get<KuaiJieCaiDan>();
    Panel_Main hub;
    bar.LoadKuaiJiCaiDan(hub);
    EXPECT_FALSE(bar.GetObject().IsActive());

    user.SaveUserSet("物品快捷菜单", "开启", true);
    user.SaveUserSet("物品快捷菜单列表", "a,b", true);
    bar.LoadKuaiJiCaiDan(hub);
    EXPECT_EQ(user.GetUserSetByKey("物品快捷菜单列表"), ",,,,,,,");

    Object& slot = *bar.GetObject().Child("Content").Children()[2];
    Tap(slot);
    const auto& offered =
        Stage::Root().Child("Panel_GoodsSelect/Canvas/Image_content/Scroll View/Viewport/Content").Children();
    ASSERT_EQ(offered.size(), 1u);  // cards are used from the bag alone
    Tap(offered[0]->Child("Image_select"));
    EXPECT_EQ(user.GetUserSetByKey("物品快捷菜单列表"), ",," + horn + ",,,,,");
    EXPECT_TRUE(slot.Child("one_goodsshow_prefab").IsActive());

    Tap(slot.Child("one_goodsshow_prefab"));
    Tap(*Stage::Root().Child("Panel_GoodsMsg/Canvas/Image_content/Image_menu").Children()[0]);
    EXPECT_EQ(user.GetUserSetByKey("物品快捷菜单列表"), ",,,,,,,");
    EXPECT_FALSE(slot.Child("one_goodsshow_prefab").IsActive());
}

}  // namespace
