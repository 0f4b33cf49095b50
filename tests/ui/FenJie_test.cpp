// Equipment under the rune rod, on the legion's altar, and under a merchant's cloth.
#include "core/Tints.h"
#include "game/goods/GoodsAdd.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsZhuangBei.h"
#include "game/world/JunTuanZhuDiManager.h"
#include "model/Goods.h"
#include "model/User.h"
#include "ui/AtHub.h"
#include "ui/panels/buildings/Panel_JianZhu.h"
#include "ui/panels/buildings/Panel_JunTuanJianZhuShengJi.h"
#include "ui/panels/workshops/Panel_DuBoZhuangBei.h"
#include "ui/panels/workshops/Panel_Goods_FenJie.h"

namespace {

class FenJie : public AtHub {
protected:
    static Ref<Goods> Give(const char* name, int gPinZhi) {
        GoodsManager::AddGoodsOne(GoodsManager::CreateZhuangBeiByTiaoJian(name, {.gPinZhi = gPinZhi}));
        return currCunDang.list_goods_baoguo.back();
    }
    static void Give(std::string_view name) {
        GoodsManager::AddGoodsOne(GoodsManager::CreateGoodsObjByGNameBase(name, 9), {.isBaoShiJinCang = false});
    }
    static const std::string& Say(const char* part) { return In("Panel_Goods_FenJie", part).Get<Label>().Text(); }
    static Object& Part(const char* part) { return In("Panel_Goods_FenJie", part); }
    static size_t Listed() { return Part("Scroll View/Viewport/Content").Children().size(); }
    void Open(const char* rod) {
        Come("晨钟城").Open<Panel_Goods_FenJie>().LoadGoodsFenJie(GoodsManager::CreateGoodsObjByGNameBase(rod, 1));
    }
};

TEST_F(FenJie, PreciousPiecesAreAskedForAndOthersGoAtOnce) {
    const auto plain = Give("制式长剑7", 4), other = Give("制式布甲7", 3), precious = Give("制式战锤7", 5);
    Open("符文奥金棒");
    EXPECT_EQ(Listed(), 3u);
    EXPECT_FALSE(Part("comButton_fenjieall").IsActive());
    EXPECT_NE(Say("bench/nametag/comText").find("60"), std::string::npos);
    Tap(Part("comButton_fenjiecurr"));
    EXPECT_FALSE(GoodsManager::GetGoodsObjById(plain->GId));
    EXPECT_NE(Say("Image_msg/comScrollText/Viewport/Content").find("获得了以下材料"), std::string::npos);
    EXPECT_EQ(Listed(), 2u);

    Tap(Part("comButton_suoding"));  // the next piece is chosen
    EXPECT_EQ(other->GIsLock, 1);
    EXPECT_EQ(Listed(), 1u);
    Tap(Part("comButton_fenjiecurr"));
    EXPECT_TRUE(GoodsManager::GetGoodsObjById(precious->GId));
    Tap(In("Panel_sureForm", "comButton1"));
    EXPECT_FALSE(GoodsManager::GetGoodsObjById(precious->GId));
    EXPECT_EQ(Listed(), 0u);
    EXPECT_FALSE(Part("comButton_fenjiecurr").IsActive());
}

TEST_F(FenJie, AQualityGoesAtOnceIfThePlayerAgrees) {
    for (int i = 0; i < 7; ++i) Give("制式长剑3", 2 + i % 2);
    Open("符文银棒");
    Tap(*Part("comButtonGroup").Children()[2]);
    EXPECT_EQ(Listed(), 3u);
    EXPECT_EQ(Say("comButton_fenjieall/Text"), "分解3阶 3 件");
    Tap(Part("comButton_fenjieall"));
    Tap(In("Panel_sureForm", "comButton1"));
    EXPECT_EQ(Listed(), 0u);
    EXPECT_EQ(GoodsManager::GetGoodsCountByName("粉尘"), 3);
    EXPECT_NE(Say("Image_msg/comScrollText/Viewport/Content").find("粉尘"), std::string::npos);
    EXPECT_TRUE(Part("comButton_fenjieall").IsActive());
    Tap(*Part("comButtonGroup").Children()[3]);
    EXPECT_FALSE(Part("comButton_fenjieall").IsActive());
}

TEST_F(FenJie, TheFilterIsKeptOnlyWhenItIsSaved) {
    Give("制式长剑3", 2);
    Open("符文奥金棒");
    const auto part = [](const std::string& path) -> Object& {
        return Part(("Image_content_fenjieguolvset/" + path).c_str());
    };
    const auto choose = [&](const char* picker, size_t entry) {
        Tap(part(Str(picker, "/Image_show")));
        Tap(*part(Str(picker, "/Scroll View/Viewport/Content")).Children()[entry]);
    };
    Tap(Part("Image_set"));
    Tap(*part("comDropdown_level").Children()[1]);
    Tap(part("Image_close"));
    EXPECT_EQ(UserManager::GetUserSetByKey(Setting::最高分解等级), "60");

    Tap(Part("Image_set"));
    EXPECT_EQ(part("comDropdown_level").Children()[6]->Get<Image>().PicturePath(), "look/button_main");
    Tap(*part("comDropdown_level").Children()[1]);
    choose("comDropdown_baoliuzhidingshuxing1", 3);
    choose("comDropdown_baoliuzhidingshuxing3", 3);
    Tap(part("comButton"));
    EXPECT_EQ(UserManager::GetUserSetByKey(Setting::最高分解等级), "60") << "the same attribute twice";
    choose("comDropdown_baoliuzhidingshuxing3", 0);
    Tap(part("comButton"));
    EXPECT_EQ(UserManager::GetUserSetByKey(Setting::最高分解等级), "10");
    EXPECT_EQ(UserManager::GetUserSetByKey(Setting::分解保留属性1), "盾量");
    EXPECT_FALSE(Part("Image_content_fenjieguolvset").IsActive());
    EXPECT_EQ(Listed(), 0u);
}

TEST_F(FenJie, WhatIsBoughtUnseenIsShownThen) {
    constexpr const char* kPanel = "Panel_DuBoZhuangBei";
    Come("分期镇").Open<Panel_DuBoZhuangBei>().LoadDiJingShangRen("人型7172");
    const auto& offers = In(kPanel, "Scroll View/Viewport/Content").Children();
    ASSERT_EQ(offers.size(), 7u);
    currCunDang.currUserObj->UMoney = 250000;
    const auto owned = [] { return currCunDang.list_goods_baoguo.size(); };
    const size_t before = owned();
    const auto buy = [&](const char* answer) {
        Tap(In(kPanel, "Scroll View/Viewport/Content/制式圣契/Image_goumai"));
        Tap(In("Panel_CountSet", "comButton_max"));
        Tap(In("Panel_CountSet", "comButton1"));
        Tap(In("Panel_sureForm", answer));
    };
    buy("comButton2");
    EXPECT_EQ(owned(), before);
    buy("comButton1");
    EXPECT_EQ(owned(), before + 2);
    EXPECT_EQ(currCunDang.currUserObj->UMoney, 50000);

    UserManager::SaveUserSet(Setting::获取装备的最低品阶, "5");
    currCunDang.currUserObj->UMoney = 100000;
    Tap(In(kPanel, "Image_guolv"));
    buy("comButton1");
    EXPECT_EQ(owned(), before + 2);
    EXPECT_GT(currCunDang.currUserObj->UMoney, 0) << "what the filter refuses is sold";
}

TEST_F(FenJie, TheAltarCorruptsWhatIsPaidFor) {
    constexpr const char* kDialog = "Panel_JunTuanJianZhuShengJi";
    const auto sword = Give("制式长剑7", 4);
    JunTuanZhuDiManager::CreateJunTuanZhuDiObj("晨钟城");
    Panel_Main& hub = Come("晨钟城");
    auto& altar = hub.Open<Panel_JianZhu>();
    Object& menu = In("Panel_JianZhu", "Scroll View_menu/Viewport/Content");
    for (size_t level = 0; level <= 4; ++level) {
        altar.LoadJianZhu("军团祭坛");
        EXPECT_EQ(menu.Children().size(), level + (level < 4)) << "the first raises it, up to its highest level";
        JunTuanZhuDiManager::AddJunTuanZhuDiJianZhuLevel("军团祭坛");
    }
    Tap(menu.Child("腐化武器"));
    Tap(In("Panel_GoodsSelect", "comButton"));
    currCunDang.currUserObj->UMoney = 2000;
    for (const char* name : {"裂隙宝珠", "高级蓝色宝石", "异变之石"}) Give(name);
    Tap(In(kDialog, "comButton"));
    EXPECT_EQ(currCunDang.currUserObj->UMoney, 2000);
    EXPECT_TRUE(Stage::Root().Child(Str("Main/", kDialog)).IsActive());
    Give("死灵精华");
    Tap(In(kDialog, "comButton"));
    EXPECT_EQ(currCunDang.currUserObj->UMoney, 0);
    EXPECT_TRUE(sword->GName.ends_with("_腐化")) << sword->GName;
    EXPECT_FALSE(Stage::Root().Child(Str("Main/", kDialog)).IsActive());
}

TEST_F(FenJie, WhatIsHandedInSeveralTimesCostsAsMuch) {
    auto& dialog = Come("晨钟城").Open<Panel_JunTuanJianZhuShengJi>();
    int made = 0;
    const auto work = [](int count) { return Action{.gold = 10 * count}; };
    dialog.LoadCaiLiaoTiJiao({.button = "兑换",
                              .work = work,
                              .done = [&](const Action& paid) { made = int(paid.gold) / 10; },
                              .maxCount = 20});
    currCunDang.currUserObj->UMoney = 25;
    Tap(dialog.Part("Image_countSet"));
    Tap(In("Panel_CountSet", "comButton_jia"));
    Tap(In("Panel_CountSet", "comButton1"));
    Tap(dialog.Part("comButton"));
    EXPECT_EQ(made, 2);
    EXPECT_EQ(currCunDang.currUserObj->UMoney, 5);
}

}  // namespace
