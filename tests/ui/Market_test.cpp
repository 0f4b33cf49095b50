// The auction house, the arenas and the legion's base.
#include "battle/run/KaiZhan.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsPaiMaiManager.h"
#include "game/heroes/HeroBuild.h"
#include "game/heroes/HeroRoster.h"
#include "game/player/DaoJiShiManager.h"
#include "game/works/WorkTiJiao.h"
#include "game/world/JingJiChangModelManager.h"
#include "game/world/JunTuanZhuDiManager.h"
#include "model/Goods.h"
#include "model/Hero.h"
#include "model/Hero_save.h"
#include "model/JingJiChangModel.h"
#include "model/JunTuanZhuDi.h"
#include "model/TanSuo.h"
#include "model/User.h"
#include "model/Work.h"
#include "model/YouJianModel.h"
#include "ui/AtHub.h"

namespace {

class Market : public AtHub {
protected:
    static const std::string& Say(const char* panel, const char* part) { return In(panel, part).Get<Label>().Text(); }
    static bool IsOpen(const char* panel) { return Stage::Root().Child(Str("Main/", panel)).IsActive(); }
    static void Give(std::string_view name, int count) {
        Change<&CunDang::list_goods_baoguo>().push_back(GoodsManager::CreateGoodsObjByGNameBase(name, count));
    }
};

// --- The auction house ---

class Auction : public Market {
protected:
    static constexpr const char* kPanel = "Panel_PaiMaiHang";
    static void Sell(const char* name, int count, int price) {
        Change<&CunDang::list_paimai>().push_back(
            New<GoodsPaiMai>({.Id = Str(name, price),
                              .HFromName = "石三",
                              .PDayShengYu = 2.5f,
                              .PGoodsObj = GoodsManager::CreateGoodsObjByGNameBase(name, count),
                              .PPrice = price}));
    }
    void Enter() {
        DaoJiShiManager::AddDaoJiShi("刷新", "拍卖行刷新时间", 15);
        Come("晨钟城");
        Tap(Street().Child("拍卖行"));
    }
    static Object& Lots() { return In(kPanel, "Scroll View/Viewport/Content"); }
    static void Buy(size_t row) { Tap(Lots().Children()[row]->Child("Image_paimai")); }
};

TEST_F(Auction, TheCheapestLotComesFirstAndSeveralPiecesAreCounted) {
    currCunDang.list_paimai = GoodsPaiMaiManager::PaiMaiList::Empty();
    Sell("棉布", 3, 20);
    Sell("麦酒", 1, 7);
    Sell("果汁", 2, 20);
    Enter();
    currCunDang.currUserObj->UMoney = 50;
    Change<&CunDang::currUserObj>();
    ASSERT_EQ(Lots().Children().size(), 3u);
    EXPECT_NE(Lots().Children()[1]->Get<Label>("comText_left").Text().find("棉布"), std::string::npos);
    EXPECT_NE(Lots().Children()[1]->Get<Label>("comText_middle").Text().find(">2<"), std::string::npos);

    Buy(1);
    Tap(In("Panel_CountSet", "comButton1"));
    EXPECT_EQ(Toast(), "钱不够，需要60金币");
    EXPECT_EQ(Str(currCunDang.currUserObj->UMoney, " ", GoodsManager::GetGoodsCountByName("棉布")), "50 0");

    Buy(0);
    Tap(In("Panel_sureForm", "comButton1"));
    EXPECT_EQ(Str(currCunDang.currUserObj->UMoney, " ", GoodsManager::GetGoodsCountByName("麦酒")), "43 1");
    EXPECT_EQ(Lots().Children().size(), 2u);
    EXPECT_NE(Say(kPanel, "comText_showMoney").find("43"), std::string::npos);
}

TEST_F(Auction, WhatAFullBagCannotTakeComesByMail) {
    currCunDang.list_paimai = GoodsPaiMaiManager::PaiMaiList::Empty();
    Sell("麦酒", 1, 7);
    Enter();
    currCunDang.currUserObj->UMoney = 50;
    while (GoodsManager::GetShengYuKongJianByPosition(kBaoGuo) > 0) Give("棉布", 1);
    Buy(0);
    Tap(In("Panel_sureForm", "comButton1"));
    EXPECT_EQ(currCunDang.currUserObj->UMoney, 43);
    EXPECT_TRUE(Lots().Children().empty());
    EXPECT_EQ(currCunDang.list_youjian.back()->YGoodsList[0]->GName, "麦酒");
}

TEST_F(Auction, NewLotsAndTheirCountdownAreSavedTogether) {
    currCunDang.list_paimai = GoodsPaiMaiManager::PaiMaiList::Empty();
    Change<&CunDang::list_paimai>();
    Come("晨钟城");
    Tap(Street().Child("拍卖行"));
    EXPECT_EQ(CunDangManager::FindUnsaved(), "");
    EXPECT_EQ(currCunDang.list_paimai.size(), 15u);
    EXPECT_EQ(DaoJiShiManager::GetDaoJiShiMinutesByKey("拍卖行刷新时间"), 15);
}

// --- The arenas ---

class Contests : public Market {
protected:
    Contests() { JingJiChangModelManager::ReadJingJiChangModelList(); }
    static constexpr const char *kArena = "半帆竞技场", *kPanel = "Panel_JingJiChang";
    static Object& Own() { return In(kPanel, "Content_wo"); }
    static JingJiChangModel& Arena() { return *JingJiChangModelManager::GetJingJiChangModelByJName(kArena, false); }
    static void Hire(const char* name) {
        HeroManager::AddHeroSaveByHObj(*HeroManager::CreateHeroObjByHName_base("人类牧师", name, 3, 20, {1, 1, 1, 1}));
    }
    static void Pick() {
        Tap(In("Panel_HeroSelect", "Scroll View/Viewport/Content").Children()[0]->Child("Image_select"));
    }
    static void Choose(size_t contest) { Tap(*In(kPanel, "comButtonGroup").Children()[contest]); }
};

TEST_F(Contests, AHeroFightsInOneOfThemAndStaysOnceItIsPaid) {
    Hire("小叶");
    currCunDang.currUserObj->UMoney = 399;
    Come(kArena);
    Tap(Street().Child("竞技场"));
    Tap(*Own().Children()[0]);
    Pick();
    Choose(1);
    EXPECT_EQ(Own().Children().size(), 3u);
    Tap(*Own().Children()[0]);
    EXPECT_EQ(In("Panel_HeroSelect", "Scroll View/Viewport/Content").Children().size(), 1u);
    Pick();
    Tap(In(kPanel, "comButton_baoming"));
    Tap(In("Panel_sureForm", "comButton1"));
    EXPECT_EQ(Toast(), "钱不够，需要 400 金币");
    EXPECT_TRUE(JingJiChangModelManager::IsOpen(Arena()));

    currCunDang.currUserObj->UMoney = 400;
    Tap(In(kPanel, "comButton_baoming"));
    Tap(In("Panel_sureForm", "comButton1"));
    EXPECT_EQ(currCunDang.currUserObj->UMoney, 0);
    EXPECT_FALSE(In(kPanel, "comButton_baoming").IsActive());
    EXPECT_TRUE(In(kPanel, "comButton_tiaozhan").IsActive());
    EXPECT_EQ(Own().Children().size(), 1u) << "free places are closed";
    Choose(2);
    EXPECT_FALSE(In(kPanel, "comButton_tiaozhan").IsActive()) << "nobody was entered there";
}

TEST_F(Contests, WhoHasFallenFightsThereAliveButTired) {
    Hire("小叶");
    Hero_save& fallen = *currCunDang.list_HeroSave.back();
    fallen.HIsSiWang = 1;
    fallen.HJingLi = fallen.HCurrPrecent_Xue = 0;
    JingJiChangModelManager::AddJingJiHero(kArena, "1V1", HeroManager::GetHeroObjByHId(fallen.HId));
    const Hero& entrant = *Arena().JList_ChangCi[0]->JHeroList_wo[0];
    EXPECT_EQ(entrant.HIsSiWang, 0) << "his card would call him dead all season";
    Arena().JState = "已开赛";
    ASSERT_EQ(KaiZhan::DoFire_forJingJiChang(kArena, "1V1"), "");
    const Hero& fighter = *currCunDang.currTanSuoObj->THeroList_wo.at(0);
    EXPECT_EQ(fighter.HIsSiWang, 0);
    EXPECT_EQ(fighter.HJingLi, 0);
    EXPECT_EQ(fighter.HPrecent_xue, 100);
}

TEST_F(Contests, TheArenaIsShownAgainWhereItStands) {
    currCunDang.currJingJiChangMsg = Str(kArena, "_1V3");
    Come("风车坡");
    EXPECT_FALSE(IsOpen(kPanel));
    Come(kArena);
    ASSERT_TRUE(IsOpen(kPanel));
    EXPECT_NE(Say(kPanel, "Image_changci/comText_jiangli/comText").find(">5<"), std::string::npos);
    Come("酒后擂台");
    Tap(Street().Child("竞技场"));
    EXPECT_EQ(Toast(), "当前竞技场还没开放！");
}

// --- The legion's base ---

TEST_F(Market, TheBaseIsShownUntilAWorkIsTaken) {
    JunTuanZhuDiManager::CreateJunTuanZhuDiObj("晨钟城");
    Come("晨钟城");
    Tap(Street().Child("军团驻地"));
    Give("木料", 1);
    Pass(11);
    EXPECT_TRUE(Street().Find("军团大门"));
    WorkManager::AddWorkObj({.WName = "随便什么"});
    Pass(1);
    EXPECT_TRUE(Street().Find("军团驻地"));
}

TEST_F(Market, WhatHasBeenSpentMeanwhileIsNotHandedIn) {
    JunTuanZhuDiManager::CreateJunTuanZhuDiObj("晨钟城");
    for (const char* name : {"首领之血", "英勇徽章", "黑曜母矿", "龙皮"}) Give(name, 5);
    Come("晨钟城");
    Tap(Street().Child("军团驻地"));
    Tap(Street().Child("聚义厅"));
    Object& menu = In("Panel_JianZhu", "Scroll View_menu/Viewport/Content");
    EXPECT_EQ(menu.Children().size(), 2u);
    Tap(menu.Child("升级军团建筑"));
    const auto blood = GoodsManager::GetStack("首领之血", Stack::First);
    blood->GCount = 2;
    Tap(In("Panel_JunTuanJianZhuShengJi", "comButton"));
    EXPECT_EQ(Toast(), "所需要材料不足！");
    blood->GCount = 3;
    Change<&CunDang::list_goods_baoguo>();
    Tap(In("Panel_JunTuanJianZhuShengJi", "comButton"));
    EXPECT_EQ(JunTuanZhuDiManager::GetJianZhuModelByJName("聚义厅")->JLevel, 1);
    EXPECT_FALSE(GoodsManager::GetStack("首领之血", Stack::First));
    EXPECT_TRUE(menu.Find("派遣")) << "a higher house offers more";
}

}  // namespace
