// Dungeons: the stairs to their gate, what it costs to go in, what their points buy; and the lost realm.
#include "battle/run/JieSuan.h"
#include "core/Tints.h"
#include "game/goods/GoodsAdd.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsCunChu.h"
#include "game/heroes/FireFangAnManager.h"
#include "game/heroes/HeroBuild.h"
#include "game/heroes/HeroRoster.h"
#include "game/player/UserSettings.h"
#include "game/player/User_OtherManager.h"
#include "game/world/GuanQiaFuBen.h"
#include "model/Goods.h"
#include "model/GuanQia.h"
#include "model/Hero.h"
#include "model/Hero_save.h"
#include "model/Map.h"
#include "model/TanSuo.h"
#include "model/User.h"
#include "model/Work.h"
#include "ui/AtHub.h"
#include "ui/panels/fuben/Panel_FuBen_Msg.h"
#include "ui/panels/fuben/Panel_FuBen_ruchangquan.h"
#include "ui/panels/fuben/Panel_MiShiHuanJing.h"

namespace {

class FuBenPanels : public AtHub {
protected:
    static Ref<FuBenModel> Record(const char* name) { return GuanQiaManager::GetFuBenModelByFName(name); }
    static int Count(const char* name) {
        const auto stack = GoodsManager::GetStack(name, Stack::First);
        return stack ? stack->GCount : 0;
    }
    static void Give(const char* name, int count) {
        GoodsManager::AddGoodsOne(GoodsManager::CreateGoodsObjByGNameBase(name, count));
    }
    static Object& Gate(const char* part) { return In("Panel_FuBen_Msg", Str("Image_panel/", part).c_str()); }
    static Object& Step(int nanDu) { return Gate(Str("GameObject_tiaozhan/comButton", nanDu).c_str()); }
    static void Answer(bool yes) {
        Tap(Stage::Root().Child(Str("Main/Panel_sureForm/Canvas/Image_content/", yes ? "comButton1" : "comButton2")));
    }
    int Money() const { return currCunDang.currUserObj->UMoney; }
};

TEST_F(FuBenPanels, ARaidTakesItsTicketAndGold) {
    Panel_Main& hub = Come("鼓叶坡");
    const auto open = [&] { hub.Open<Panel_FuBen_Msg>().LoadFuBenMsg("半吞城", true); };
    currCunDang.currUserObj->UMoney = 2000;
    open();
    EXPECT_TRUE(Step(1).IsActive());
    EXPECT_FALSE(Step(2).IsActive());
    Tap(Step(1));  // no ticket
    EXPECT_EQ(Stage::SceneName(), "Main");

    Give("副本入场券", 3);
    Record("半吞城")->FTongGuanCount_1 = 1;
    open();
    Tap(Step(2));
    Answer(false);
    EXPECT_EQ(Str(Money(), " ", Count("副本入场券")), "2000 3");
    const auto hero = HeroManager::GetHeroSaveZhuJue();
    hero->HCurrPrecent_Xue = 10;  // too weak to fight
    Tap(Step(2));
    Answer(true);
    EXPECT_EQ(Str(Stage::SceneName(), " ", Money(), " ", Count("副本入场券")), "Main 2000 3");
    hero->HCurrPrecent_Xue = 100;
    Tap(Step(2));
    Answer(true);
    EXPECT_EQ(Stage::SceneName(), "TanSuo");
    EXPECT_EQ(Str(Money(), " ", Count("副本入场券")), "800 2");  // 900 for its strength, and 5 for each of 60 levels
    EXPECT_EQ(currCunDang.currTanSuoObj->TGuanQiaObj->GNanDu_real, 2);
}

TEST_F(FuBenPanels, ARaidThatWasLeftGoesOnAtItsWaveUpToTheLastBoss) {
    currCunDang.currUserObj->ULevel_jindu = 60;
    for (const char* model : {"人类牧师", "矮人牧师", "人类法师"}) {
        HeroManager::AddHeroSaveByHObj(*HeroManager::CreateHeroObjByHName_base(model, model, 1, 60, {1, 1, 1, 1}));
        const int place = int(currCunDang.list_HeroSave.size());
        FireFangAnManager::DoShangZhen(currCunDang.list_HeroSave.back()->HId, 5, place);
    }
    for (const auto& hero : currCunDang.list_HeroSave) {
        hero->HLevel = 60;
        hero->HZiZhi_xue = hero->HZiZhi_gong = hero->HZiZhi_fang = 9999;
    }
    currCunDang.currUserObj->UMoney = 2700;
    Give("副本入场券", 3);
    UserManager::SaveUserSet(Setting::最终结算停留, "关闭");
    const auto goIn = [&] {
        Panel_Main& hub = Come("鼓叶坡");
        hub.Open<Panel_FuBen_Msg>().LoadFuBenMsg("半吞城", true);
        Tap(Step(1));
        Answer(true);  // the price
        return currCunDang.currTanSuoObj;
    };
    const auto first = goIn();
    for (int i = 0; i < 999 && first->TJinDu_curr < 2; ++i) Pass(1);
    ASSERT_EQ(first->TJinDu_curr, 2);
    const auto leave = [] {
        Tap(Stage::Root().Child("TanSuo/Panel_TanSuo/Canvas/Image_content/GameObject_menu/comButton1"));
        Tap(Stage::Root().Child("TanSuo/Panel_sureForm/Canvas/Image_content/comButton1"));
    };
    leave();
    EXPECT_EQ(Record("半吞城")->FTongGuanCount_1, 0);

    goIn();
    Tap(Stage::Root().Child("Main/Panel_sureForm/Canvas/Image_zhezhao"));
    EXPECT_EQ(Stage::SceneName(), "Main") << "closing the question is no answer";
    goIn();
    Answer(false);  // from the beginning
    EXPECT_EQ(currCunDang.currTanSuoObj->TJinDu_curr, 0);
    leave();
    EXPECT_EQ(User_OtherManager::GetFuBenJinDu("半吞城", 1, false), 0) << "used up when the run began";
    User_OtherManager::SaveFuBenJinDu("半吞城", 1, 2);
    goIn();
    Answer(true);
    const auto second = currCunDang.currTanSuoObj;
    EXPECT_EQ(second->TJinDu_curr, 2);
    for (int i = 0; i < 999 && Stage::SceneName() != "Main"; ++i) Pass(1);
    EXPECT_EQ(second->TResult, 1);
    EXPECT_EQ(Record("半吞城")->FTongGuanCount_1, 1);
    EXPECT_GT(Record("半吞城")->FSource, 0);
    EXPECT_EQ(User_OtherManager::GetFuBenJinDu("半吞城", 1, false), 0);
}

TEST_F(FuBenPanels, SomeGatesOpenAfterAWorkAndNoneAwayFromTheHub) {
    Panel_Main& hub = Come("大灶口");
    hub.Open<Panel_FuBen_Msg>().LoadFuBenMsg("大灶上层", true);
    Tap(Step(1));
    EXPECT_EQ(Stage::SceneName(), "Main");
    User_OtherManager::AddWorkName("第五块门牌");
    hub.Open<Panel_FuBen_Msg>().LoadFuBenMsg("大灶上层");
    Tap(Step(1));
    EXPECT_EQ(Stage::SceneName(), "Main");
    hub.Open<Panel_FuBen_Msg>().LoadFuBenMsg("大灶上层", true);
    Tap(Step(1));
    EXPECT_EQ(Stage::SceneName(), "TanSuo");
}

TEST_F(FuBenPanels, ABossTellsOfItsOwnSkillsAsTheDungeonHasThem) {
    Come("鼓叶坡").Open<Panel_FuBen_Msg>().LoadFuBenMsg("鼓膛", true);
    Tap(*In("Panel_FuBen_Msg", "comButtonGroup").Children()[1]);
    const auto tells = [](const char* boss, const char* kind) {
        return Gate(Str("GameObject_bossmsg/Scroll View/Viewport/Content/", boss, "/comText_", kind).c_str())
            .Get<Label>()
            .Text();
    };
    EXPECT_EQ(tells("扛错了肩的", "zhudong"), Str(Olive("")));
    EXPECT_EQ(tells("蒙皮匠“绷得住”", "zhudong"), Str(Olive("#重击,#撕裂,#勾取")));
}

TEST_F(FuBenPanels, PointsBuyWhatTheGateHolds) {
    Panel_Main& hub = Come("鼓叶坡");
    Record("鼓膛")->FSource = 79;
    hub.Open<Panel_FuBen_Msg>().LoadFuBenMsg("鼓膛", true);
    Tap(*In("Panel_FuBen_Msg", "comButtonGroup").Children()[2]);
    const auto buy = [](const char* name) {
        Tap(Gate(Str("GameObject_diaoluomsg/Scroll View/Viewport/Content/", name, "/comButton").c_str()));
    };
    buy("初级橙色宝石");  // asks for a clear of the second difficulty
    EXPECT_EQ(Record("鼓膛")->FSource, 79);
    Record("鼓膛")->FTongGuanCount_2 = 1;
    buy("初级橙色宝石");
    Answer(true);
    const Text told =
        Gate("GameObject_diaoluomsg/Scroll View/Viewport/Content/初级橙色宝石/comText").Get<Label>().Text();
    EXPECT_NE(told.find(Str("掉率：", Blue(10), "%")), Text::npos) << told;
    EXPECT_EQ(Record("鼓膛")->FSource, 39);
    buy("初级经验卷轴");
    Answer(true);
    EXPECT_EQ(Str(Record("鼓膛")->FSource, " ", Count("初级经验卷轴")), "9 1");
    buy("初级经验卷轴");
    EXPECT_EQ(Record("鼓膛")->FSource, 9);
}

TEST_F(FuBenPanels, TheLostRealmIsDrawnForGoldAndFightsByItself) {
    const auto roll = [this] { return UserManager::GetUserSetByKey(Setting::迷失幻境的难度强度以及副本要素); };
    const auto open = [this] {
        Panel_Main& hub = Come("晨钟城");
        hub.Open<Panel_MiShiHuanJing>().LoadMiShiHuanJing();
    };
    currCunDang.currUserObj->UMoney = 25000;
    const auto tap = [](const char* part) { Tap(In("Panel_MiShiHuanJing", part)); };
    open();
    tap("comButton_shuaxin");
    EXPECT_EQ(roll(), "");
    Record("大灶炉膛")->FTongGuanCount_1 = 1;
    open();
    EXPECT_EQ(In("Panel_MiShiHuanJing", "comButton_shuaxin/comText_price").Get<Label>().Text(), "金币 20000");
    tap("comButton_shuaxin");
    EXPECT_EQ(Money(), 5000);
    EXPECT_NE(roll().find("_2_副本·"), std::string::npos);

    tap("Image_msg/Image_guaji");
    Pass(5);
    EXPECT_EQ(Stage::SceneName(), "TanSuo");
    EXPECT_EQ(roll(), "");
    EXPECT_EQ(currCunDang.currTanSuoObj->TGuanQiaObj->GYaoSuList.size(), 2u);

    for (const int result : {3, 2}) {
        currCunDang.currTanSuoObj->TResult = result;
        currCunDang.currTanSuoObj->TJieSuanMsg = {};
        DoJieSuan(*currCunDang.currTanSuoObj);
        EXPECT_TRUE(currCunDang.currGuaJiModel_mishihuanjing->GIsGuaJi) << result;
    }
    open();
    Pass(8);  // no gold for another draw
    EXPECT_FALSE(Stage::Root().Child("Main/Panel_MiShiHuanJing").IsActive());
    EXPECT_TRUE(currCunDang.currGuaJiModel_mishihuanjing->GIsGuaJi);
    EXPECT_EQ(Money(), 5000);
}

TEST_F(FuBenPanels, OnlyGatesThatWereSeenAreListed) {
    Panel_Main& hub = Come("鼓叶坡");
    Record("鼓膛");
    Record("迷失幻境");
    hub.Open<Panel_FuBen_ruchangquan>().LoadFuBenRuChangQuan();
    const auto& seen = In("Panel_FuBen_ruchangquan", "Scroll View/Viewport/Content").Children();
    ASSERT_EQ(seen.size(), 2u);
    Tap(*seen[0]);
    Tap(Step(1));  // from here it only informs
    EXPECT_EQ(Stage::SceneName(), "Main");
}

}  // namespace
