// Gathering, digging and errands, as they are played at the hub.
#include <functional>
#include <set>

#include "game/goods/GoodsAdd.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsCunChu.h"
#include "game/heroes/FireFangAnManager.h"
#include "game/heroes/HeroBuild.h"
#include "game/heroes/HeroRoster.h"
#include "game/player/DaoJiShiManager.h"
#include "game/player/UserLists.h"
#include "game/player/UserSettings.h"
#include "game/world/JunTuanZhuDiManager.h"
#include "game/world/MapJuJiDian.h"
#include "game/world/MapMuBiaoCunDang.h"
#include "model/Goods.h"
#include "model/Hero.h"
#include "model/HeroRelated.h"
#include "model/Hero_save.h"
#include "model/JunTuanZhuDi.h"
#include "model/Map.h"
#include "ui/AtHub.h"
#include "ui/panels/caiji/Panel_AuToCaiJi.h"
#include "ui/panels/caiji/Panel_AutoWaBao.h"
#include "ui/panels/caiji/Panel_ZiYuanCaiJi.h"
#include "ui/panels/paiqian/Panel_PaiQian.h"

namespace {

class CaiJiPanels : public AtHub {
protected:
    CaiJiPanels() {
        currCunDang.currAutoWaBaoModel = nullptr;  // digging outlasts the slot of the test before
        UserManager::ReadAutoCaiJi();
    }
    static Ref<Hero_save> Hire(const char* trade, int skill) {
        const auto hero = HeroManager::CreateHeroObjByHName_base("人类战士", trade, 2, 40, {1, 1, 1, 1});
        const auto saved = HeroManager::CreateHeroSaveObjByHObj(*hero, false);
        saved->HZhuanYe = trade;
        saved->HZhuanYeLevel = skill;
        HeroManager::AddHeroSave(saved);
        return saved;
    }
    static void Give(const char* name, int count) {
        GoodsManager::AddGoodsOne(GoodsManager::CreateGoodsObjByGNameBase(name, count));
    }
    static int Count(const char* name) { return GoodsManager::GetGoodsCountByName(name); }
    static bool IsShown(const char* panel) { return Stage::Root().Child(Str("Main/", panel)).IsActive(); }
    void Rest() {
        for (const auto& hero : currCunDang.list_HeroSave) hero->HJingLi = 100;
    }
};

TEST_F(CaiJiPanels, SomebodyWhoKnowsTheTradePicksWhatGrowsHere) {
    const auto hero = Hire("采药", 60), better = Hire("采药", 200);
    Come("借种仓");
    const auto herb = MapManager::CreateMuBiaoObjFor_ziyuan("借种仓", "草药", 10, true);
    MapManager::AddQuYuMuBiao(herb);
    Come("借种仓");
    Tap(Street().Child(herb->MName));
    Tap(In("Panel_ZiYuanCaiJi", "comButton"));
    EXPECT_EQ(MapManager::GetQuYuMuBiaoById(herb->Id), nullptr);
    EXPECT_TRUE(IsShown("Panel_ZiYuanCaiJi"));
    Pass(6);
    EXPECT_FALSE(IsShown("Panel_ZiYuanCaiJi"));
    EXPECT_EQ(Str(hero->HJingLi, " ", hero->HZhuanYeLevel, " ", better->HJingLi), "90 62 100");
    EXPECT_GE(Count(herb->MName.c_str()), 4);

    hero->HJingLi = better->HJingLi = 9;
    Stage::Root().Get<Panel_ZiYuanCaiJi>("Main/Panel_ZiYuanCaiJi").LoadZiYuanCaiJi(herb, {});
    Tap(In("Panel_ZiYuanCaiJi", "comButton"));
    EXPECT_EQ(Toast(), "找不到能开采此资源的人才！");
}

TEST_F(CaiJiPanels, ChestsYieldWhenTheBarIsFullToWhoeverSeesItThrough) {
    Panel_Main& hub = Come("麦溪镇");
    Give("银纹箱", 12);
    const Text id = GoodsManager::GetStack("银纹箱", Stack::First)->GId;
    hub.DoKaiBaoXiang(id, 10);
    EXPECT_EQ(Count("银纹箱"), 12);  // nobody can

    const auto told = [](const Ref<Hero_save>& hero) { return Str(hero->HJingLi, " ", hero->HZhuanYeLevel); };
    const auto hero = Hire("开锁", 180);
    hub.DoKaiBaoXiang(id, 10);
    EXPECT_EQ(Count("银纹箱"), 2);
    const std::string bag = MyTool::ToJSON(currCunDang.list_goods_baoguo);
    Tap(Stage::Root().Child("Main/Panel_ZiYuanCaiJi/Canvas/com_background_content/Image_close"));
    Pass(6);
    EXPECT_EQ(MyTool::ToJSON(currCunDang.list_goods_baoguo), bag) << "closed before";
    EXPECT_EQ(told(hero), "90 180");

    // Another one carries on: the first has worked for him.
    const auto other = Hire("开锁", 190);
    hub.DoKaiBaoXiang(id, 1);
    Tap(In("Panel_ZiYuanCaiJi", "Image_change"));
    EXPECT_EQ(MyTool::RemoveStripHtml(In("Panel_ZiYuanCaiJi", "comButton/Text").Get<Label>().Text()), "执行中");
    Pass(6);
    EXPECT_NE(MyTool::ToJSON(currCunDang.list_goods_baoguo), bag);
    EXPECT_EQ(Str(told(hero), ", ", told(other)), "80 180, 100 192");
}

TEST_F(CaiJiPanels, ADayOfGatheringPaysForWhatWasGatheredAndNothingElse) {
    for (const char* trade : {"采药", "采矿", "钓鱼"}) Hire(trade, 200);  // chests would hold gold and rations
    Give("军粮", 999);
    currCunDang.currUserObj->UMoney = 1000000;
    Panel_Main& hub = Come("麦溪镇");
    UserManager::SaveUserSet(Setting::补给时消耗军粮, "关闭");
    hub.Open<Panel_AuToCaiJi>().LoadAutoCaiJi();
    Object& button = In("Panel_AuToCaiJi", "Image_Message/comButton_caiji");
    Tap(button);
    EXPECT_EQ(currCunDang.currAutoCaiJiModel->IsKaiQi, 0);  // not on one of its maps
    currCunDang.currAutoCaiJiModel->List_mapname[0] = "晨钟平原";
    currCunDang.currAutoCaiJiModel->List_mapname[2] = "晾船滩";
    Tap(button);

    std::set<Text> seen;
    for (int minute = 0; minute < 60; ++minute) {
        Rest();
        Pass(60);
        seen.insert(currCunDang.currUserObj->UQuYuName);
        if (minute == 30)  // it goes on behind the hub
            Tap(Stage::Root().Child("Main/Panel_AuToCaiJi/Canvas/com_background_content/Image_close"));
    }
    while (IsShown("Panel_ZiYuanCaiJi") || IsShown("Panel_KaiQiDongHua")) Pass(0.1);  // they cover the hub
    hub.Open<Panel_AuToCaiJi>().LoadAutoCaiJi();
    EXPECT_EQ(currCunDang.currAutoCaiJiModel->IsKaiQi, 0) << "whoever opens it again stops it";
    const int gathered = 999 - Count("军粮");
    EXPECT_GT(gathered, 20);
    EXPECT_GT(seen.size(), 10u);
    EXPECT_EQ(1000000 - currCunDang.currUserObj->UMoney, 300 * gathered);
    EXPECT_EQ(currCunDang.currAutoCaiJiModel->List_xinxi.size(), 15u);
    const std::string before = Str(currCunDang.currUserObj->UMoney, currCunDang.currUserObj->UQuYuName, Count("军粮"));
    Pass(60);
    EXPECT_EQ(Str(currCunDang.currUserObj->UMoney, currCunDang.currUserObj->UQuYuName, Count("军粮")), before);
}

TEST_F(CaiJiPanels, GatheringHaltsAndStaysSwitchedOn) {
    Hire("采药", 200);
    currCunDang.currUserObj->UMoney = 1000;
    Come("借种仓").Open<Panel_AuToCaiJi>().LoadAutoCaiJi();
    const auto& mode = *currCunDang.currAutoCaiJiModel;
    currCunDang.currAutoCaiJiModel->List_mapname[0] = "晨钟平原";
    Object& button = In("Panel_AuToCaiJi", "Image_Message/comButton_caiji");
    const auto told = [&] { return Str(mode.IsKaiQi, " ", MyTool::RemoveStripHtml(mode.List_xinxi[0]).substr(11)); };
    Tap(button);
    Pass(60);
    EXPECT_EQ(told(), "1 因剩余军粮不足，停止采集");
    Tap(button);
    EXPECT_EQ(told(), "0 停止了采集任务");

    // Whoever closes the work goes without its yield, and nothing more is paid or done.
    Give("军粮", 9);
    Tap(button);
    for (int tries = 0; tries < 6000 && !IsShown("Panel_ZiYuanCaiJi"); ++tries) Pass(0.1);
    Tap(Stage::Root().Child("Main/Panel_ZiYuanCaiJi/Canvas/com_background_content/Image_close"));
    Pass(60);
    EXPECT_EQ(Str(mode.IsKaiQi, " ", Count("军粮"), " ", currCunDang.currUserObj->UMoney), "1 8 1000");
}

TEST_F(CaiJiPanels, WhoeverHasALeaderThatFellIsTakenHome) {
    Come("麦溪镇");
    HeroManager::GetHeroSaveZhuJue()->HIsSiWang = 1;
    const auto stone = GoodsManager::GetStack("炉石", Stack::First);
    stone->GFuJiaMsg = "晨钟城";
    stone->GIsLock = 1;
    EXPECT_NE(UserManager::GetHuiChengQuYu(), "晨钟城") << "a locked stone is of no use";
    stone->GIsLock = 0;
    Come("风车坡");
    EXPECT_EQ(currCunDang.currUserObj->UQuYuName, "晨钟城");
    EXPECT_EQ(UserManager::GetLuShiCD(), 10);
}

TEST_F(CaiJiPanels, AnHourOfDiggingUsesUpItsMaps) {
    Give("藏宝图", 5);
    currCunDang.currUserObj->UMoney = 50000;
    Panel_Main& hub = Come("麦溪镇");
    hub.Open<Panel_AutoWaBao>().LoadAutoWaBao();
    Tap(In("Panel_AutoWaBao", "Image_msg/comButton_begin"));
    Pass(3600);
    const auto& mode = *currCunDang.currAutoWaBaoModel;
    EXPECT_EQ(mode.SIsKaiQi, 0);
    EXPECT_GE(mode.SCount_tot, 5);
    EXPECT_EQ(Count("藏宝图"), 0);
    EXPECT_GE(Count("封印之石"), mode.SCount_tot);
    EXPECT_TRUE(currCunDang.list_cangbaotu.empty());
    EXPECT_NE(currCunDang.currUserObj->UMoney, 50000);
}

TEST_F(CaiJiPanels, TheScreenTurnsDarkAlsoWhenTheDiggingIsOver) {
    Come("麦溪镇").Open<Panel_AutoWaBao>().LoadAutoWaBao();
    In("Panel_AutoWaBao", "Image_msg/comToggle_xipingguaji").Get<comToggle>().SetCurrToggleValue("是");
    Tap(In("Panel_AutoWaBao", "Image_msg/comButton_begin"));
    EXPECT_EQ(currCunDang.currAutoWaBaoModel->SIsKaiQi, 0) << "there is no map";
    EXPECT_FALSE(IsShown("Panel_XiPing"));
    Pass(3);
    EXPECT_TRUE(IsShown("Panel_XiPing"));
}

TEST_F(CaiJiPanels, TheScreenStaysDarkUntilThePlayerWakesIt) {
    Give("藏宝图", 5);
    currCunDang.currUserObj->UMoney = 50000;
    Panel_Main& hub = Come("麦溪镇");
    hub.Open<Panel_AutoWaBao>().LoadAutoWaBao();
    In("Panel_AutoWaBao", "Image_msg/comToggle_xipingguaji").Get<comToggle>().SetCurrToggleValue("是");
    Tap(In("Panel_AutoWaBao", "Image_msg/comButton_begin"));
    Pass(2);
    Object& wake = In("Panel_XiPing", "Image_tixing");
    EXPECT_TRUE(IsShown("Panel_XiPing"));
    EXPECT_FALSE(wake.IsActive());
    Tap(In("Panel_XiPing", "Image_zhezhao"));
    Tap(wake);
    EXPECT_FALSE(IsShown("Panel_XiPing"));
    EXPECT_EQ(currCunDang.currAutoWaBaoModel->SIsXiPing, 0);
    EXPECT_EQ(currCunDang.currAutoWaBaoModel->SIsKaiQi, 1);  // it digs on
}

TEST_F(CaiJiPanels, DiggingGoesOnAfterABattleAndTriesALostRiftAgainAfterEachDig) {
    currCunDang.currAutoWaBaoModel = New<AutoWaBaoModel>({.SIsKaiQi = 1, .IsShuaLieXi = "是", .LieXiNanDu = "普通"});
    UserManager::SaveUserSet(Setting::邪能裂隙所在的区域, "风车坡");
    UserManager::SaveUserSet(Setting::邪能裂隙所限定的种族, "龙");
    currCunDang.list_HeroSave[0]->HCurrPrecent_Xue = 10;  // too weak to fight
    currCunDang.list_cangbaotu = {"风车坡"};
    Come("麦溪镇");
    Pass(1);
    EXPECT_TRUE(IsShown("Panel_AutoWaBao"));
    Pass(3);
    EXPECT_EQ(currCunDang.currUserObj->UQuYuName, "风车坡");
    Pass(12);
    const auto& mode = *currCunDang.currAutoWaBaoModel;
    EXPECT_EQ(mode.SCount_tot, 1);
    EXPECT_EQ(
        std::ranges::count_if(mode.SXinXiList, [](const Text& line) { return line.find("被判定为失败") != line.npos; }),
        2);
}

TEST_F(CaiJiPanels, WhoeverStopsOnTheWayToATreasureStillArrives) {
    const Text spot = UserManager::AddCangBaoTu();
    currCunDang.currUserObj->UMoney = 50000;
    Panel_Main& hub = Come("麦溪镇");
    hub.Open<Panel_AutoWaBao>().LoadAutoWaBao();
    Object& button = In("Panel_AutoWaBao", "Image_msg/comButton_begin");
    button.Get<Button>().OnTap({});
    Pass(0.5);
    button.Get<Button>().OnTap({});
    Pass(60);
    EXPECT_EQ(currCunDang.currUserObj->UQuYuName, spot);
    EXPECT_LT(currCunDang.currUserObj->UMoney, 50000);
    EXPECT_EQ(currCunDang.list_cangbaotu, List<Text>{spot}) << "nobody digs there";
}

TEST_F(CaiJiPanels, ACompanionIsSentOutAndComesHome) {
    const auto hero = Hire("采药", 60), leader = HeroManager::GetHeroSaveZhuJue();
    leader->HZhuanYe = "采药";
    FireFangAnManager::DoXiaZhen(leader->HId);
    Give("军粮", 10);
    JunTuanZhuDiManager::CreateJunTuanZhuDiObj("麦溪镇");
    JunTuanZhuDiManager::GetJianZhuModelByJName("佣兵舍屋")->JLevel = 2;
    Panel_Main& hub = Come("麦溪镇");
    hub.Open<Panel_PaiQian>().LoadPaiQian();
    Object& places = In("Panel_PaiQian", "Scroll View/Viewport/Content");
    ASSERT_EQ(places.Children().size(), 2u);
    Tap(places.Children()[0]->Child("Image_border"));
    Tap(In("Panel_PaiQian_Create", "comButton_dopaiqian"));
    EXPECT_EQ(Count("军粮"), 10);  // nobody was chosen
    Tap(In("Panel_PaiQian_Create", "Image_showHero"));
    Object& offered = In("Panel_HeroSelect", "Scroll View/Viewport/Content");
    ASSERT_EQ(offered.Children().size(), 1u) << "the main character never leaves: nobody could walk home to call him";
    Tap(offered.Children()[0]->Child("Image_select"));
    Tap(In("Panel_PaiQian_Create", "Scroll View/Viewport/Content").Child("麦脚草"));
    Tap(In("Panel_PaiQian_Create", "comButton_dopaiqian"));
    ASSERT_EQ(currCunDang.list_paiqian.size(), 1u);
    EXPECT_EQ(Str(Count("军粮"), " ", currCunDang.list_paiqian[0]->PType), "7 采集");

    DaoJiShiManager::AddDaoJiShi_mintues(-30);
    hub.Open<Panel_PaiQian>().LoadPaiQian();
    Tap(places.Children()[0]->Child("one_heroShow_prefab"));
    Tap(*In("Panel_HeroMsg", "Image_menu").Children()[1]);  // and off again
    EXPECT_EQ(currCunDang.list_paiqian.size(), 1u);
    EXPECT_EQ(Count("军粮"), 4);
    EXPECT_GE(Count(currCunDang.list_paiqian[0]->PMuBiao.c_str()), 9);
    EXPECT_GT(hero->HZhuanYeLevel, 60);
}

}  // namespace
