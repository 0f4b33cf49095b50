// What fights by itself: battle after battle, through all their scenes, and back to the hub.
#include "game/goods/GoodsAdd.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsCunChu.h"
#include "game/heroes/FireFangAnManager.h"
#include "game/heroes/HeroBuild.h"
#include "game/heroes/HeroRoster.h"
#include "game/player/UserFuLu.h"
#include "game/player/UserManager.h"
#include "game/player/UserSettings.h"
#include "game/world/GuanQiaFuBen.h"
#include "game/world/MapMuBiao.h"
#include "game/world/ShiLiManager.h"
#include "model/FireFangAn.h"
#include "model/GuanQia.h"
#include "model/Hero.h"
#include "model/Hero_save.h"
#include "model/Map.h"
#include "model/TanSuo.h"
#include "ui/AtHub.h"
#include "ui/panels/fuben/Panel_MiShiHuanJing.h"
#include "ui/panels/guaji/Panel_FuHuaXianJi.h"
#include "ui/panels/guaji/Panel_GuaJi.h"
#include "ui/panels/guaji/Panel_ShenYuanGuaJi.h"

namespace {

class GuaJiPanels : public AtHub {
protected:
    GuaJiPanels() {
        player.ULevel_jindu = hero.HLevel = 60;
        UserManager::SaveUserSet(Setting::探索后自动补给, "开启");
        UserManager::ReadFuLuSetModel();
        player.UKu_xue = UserManager::GetMaxKu_xue();
        player.UKu_jingli = UserManager::GetMaxKu_jingli();
    }
    static void Give(const char* name, int count) {
        GoodsManager::AddGoodsOne(GoodsManager::CreateGoodsObjByGNameBase(name, count));
    }
    static void PassAnHour() {
        for (int i = 0; i < 7200; ++i) Stage::Frame(0.5);
    }
    static void FightTheLostRealm(Panel_Main& hub) {
        hub.Open<Panel_MiShiHuanJing>().LoadMiShiHuanJing();
        Tap(In("Panel_MiShiHuanJing", "Image_msg/Image_guaji"));
        Tap(Stage::Root().Child("Main/Panel_sureForm/Canvas/Image_content/comButton1"));
    }
    // What has gone from the company's energy, with what it was refilled from.
    int SpentJingLi() const { return UserManager::GetMaxKu_jingli() - player.UKu_jingli + 100 - hero.HJingLi; }

    User& player = *currCunDang.currUserObj;
    Hero_save& hero = *HeroManager::GetHeroSaveZhuJue();
};

TEST_F(GuaJiPanels, AnHourAgainstOnePackTakesEnergyForEachBattle) {
    Come("风车坡");
    Tap(Street().Child("游荡的石桥山羊"));
    Tap(Dialog("comButton1"));
    const auto& mode = currCunDang.currGuaJiModel;
    EXPECT_FALSE(mode->GIsGuaJi);
    Tap(In("Panel_GuaJi", "comButton_begin"));
    PassAnHour();
    EXPECT_GT(mode->GCount_tot, 50);
    EXPECT_GT(currCunDang.list_goods_baoguo.size(), 10u);

    for (int i = 0; i < 1000 && Stage::SceneName() != "Main"; ++i) Pass(1);
    Pass(1);
    const int fought = mode->GCount_tot;
    EXPECT_EQ(SpentJingLi(), 6 * fought);
    Tap(In("Panel_GuaJi", "comButton_begin"));
    Pass(20);
    EXPECT_EQ(SpentJingLi(), 6 * fought);  // it rests
    Tap(Stage::Root().Child("Main/Panel_GuaJi/Canvas/com_background_content/Image_close"));
    EXPECT_EQ(mode, nullptr);
}

TEST_F(GuaJiPanels, ADungeonIsPaidOnceForEachBattle) {
    Panel_Main& hub = Come("鼓叶坡");
    const auto gate = MapManager::CreateQuYuMuBIaoForGuanQia("半吞城", "副本");
    gate->MNanDu = 2;
    currCunDang.currGuaJiModel = New<GuaJiModel>({.GType = "副本", .GMuBiaoObj = gate});
    hub.Open<Panel_GuaJi>().LoadGuaJi();
    const auto stands = [this] {
        return Str(Stage::SceneName(), " ", player.UMoney, " ", GoodsManager::GetGoodsCountByName("副本入场券"));
    };
    const auto tryIt = [&] {
        Tap(In("Panel_GuaJi", "comButton_begin"));
        Pass(5);
        return stands();
    };
    player.UMoney = 1199;
    EXPECT_EQ(tryIt(), "Main 1199 0");
    EXPECT_EQ(Toast(), "入场券数量不足！");
    Give("副本入场券", 2);
    EXPECT_EQ(tryIt(), "Main 1199 2");
    EXPECT_EQ(Toast(), "需要 1200 金币！");
    player.UMoney = 1200;
    hero.HCurrPrecent_Xue = 10;
    EXPECT_EQ(tryIt(), "Main 1200 2") << "too weak to fight";
    Pass(20);
    EXPECT_NE(In("Panel_GuaJi", "comScrollText/Viewport/Content").Get<Label>().Text().find("主角必须参战"),
              std::string::npos);  // who comes back when the toast is gone
    EXPECT_FALSE(currCunDang.currGuaJiModel->GIsGuaJi);
    EXPECT_EQ(In("Panel_GuaJi", "Image_daojishi/comText").Get<Label>().Text(), "-2");  // each try takes a second more
    hero.HCurrPrecent_Xue = 100;
    EXPECT_EQ(tryIt(), "Fire 0 1") << "it doesn't wait again";
    player.UMoney = 1200;
    Come("鼓叶坡");  // and on by itself
    Pass(8);
    EXPECT_EQ(stands(), "TanSuo 0 0");
}

TEST_F(GuaJiPanels, ANightInTheAbyssBlowsAHornWhenNobodyIsLeftAndEndsWithADefeat) {
    constexpr const char* kHorn = "深渊号角";
    Panel_Main& hub = Come("风车坡");
    Give(kHorn, 200);
    hub.Open<Panel_ShenYuanGuaJi>().LoadShenYuanGuaJi();
    auto& mode = *currCunDang.currShenYuanGuaJiModel;
    const auto passTheNight = [&] {
        Tap(In("Panel_ShenYuanGuaJi", "Image_set/comButton_guaji"));
        for (int i = 0; i < 7200 && mode.SIsKaiQi == 1; ++i) Stage::Frame(0.5);
        return Str(mode.SCount_tot, " ", GoodsManager::GetGoodsCountByName(kHorn));
    };
    mode.SKey = "鲨鱼";
    EXPECT_EQ(passTheNight(), "0 200");
    EXPECT_NE(mode.SXinXiList[0].find("因生成怪堆目标失败"), Text::npos) << mode.SXinXiList[0];
    mode.SKey = "";
    EXPECT_EQ(passTheNight(), "0 199");
    EXPECT_EQ(Stage::SceneName(), "Fire");
    Pass(3);
    EXPECT_EQ(Stage::SceneName(), "Main") << "the way home is still its own";
    EXPECT_FALSE(Stage::Root().Child("Main/Panel_ShenYuanGuaJi").IsActive());
}

TEST_F(GuaJiPanels, WhoFallsInTheLostRealmIsRefusedTheNextBattle) {
    GuanQiaManager::GetFuBenModelByFName("半吞城")->FTongGuanCount_1 = 1;
    Panel_Main& hub = Come("晨钟城");
    player.UMoney = 1000000;
    FightTheLostRealm(hub);
    PassAnHour();
    EXPECT_FALSE(currCunDang.currGuaJiModel_mishihuanjing->GIsGuaJi);
    EXPECT_EQ(player.UMoney, 980000);
}

TEST_F(GuaJiPanels, TheLostRealmGoesOnWhenItIsOpenedAgain) {
    GuanQiaManager::GetFuBenModelByFName("半吞城")->FTongGuanCount_1 = 1;
    Panel_Main& hub = Come("晨钟城");
    player.UMoney = 1000000;
    FightTheLostRealm(hub);
    Tap(Stage::Root().Child("Main/Panel_MiShiHuanJing/Canvas/com_background_content/Image_close"));
    Pass(60);
    EXPECT_EQ(Stage::SceneName(), "Main");
    EXPECT_TRUE(currCunDang.currGuaJiModel_mishihuanjing->GIsGuaJi);
    hub.Open<Panel_MiShiHuanJing>().LoadMiShiHuanJing();
    Pass(8);
    EXPECT_EQ(Stage::SceneName(), "TanSuo");
}

TEST_F(GuaJiPanels, TheAbyssTakesWhoCanBeSparedAndOpensARift) {
    Panel_Main& hub = Come("三号金库");
    const auto hire = [&](const char* model, const char* name, int rank) {
        HeroManager::AddHeroSaveByHObj(*HeroManager::CreateHeroObjByHName_base(model, name, rank, 20, {1, 1, 1, 1}));
        FireFangAnManager::DoShangZhen(currCunDang.list_HeroSave.back()->HId, 5, rank);
        return currCunDang.list_HeroSave.back();
    };
    const auto asked = [&] { return UserManager::GetUserSetByKey(Setting::深渊献祭要求的随从名称); };
    const auto offers = [&] {
        hub.DoFixNPCGongNengClickEvent("金鳞号深渊管事·进一位", "Hero_Face/龙1113");
        return In("Panel_WorksForNPC", "Scroll View/Viewport/Content").Children().size();
    };
    ShiLiManager::AddShengWangAndZhongChengDian("金鳞号", 2999, 0);
    EXPECT_EQ(offers(), 1u) << "who is no friend yet may only give";
    ShiLiManager::AddShengWangAndZhongChengDian("金鳞号", 1, 0);
    EXPECT_EQ(offers(), 2u);
    hub.Open<Panel_FuHuaXianJi>().LoadFuHuaXianJi();
    EXPECT_NE(asked().find('_'), std::string::npos);
    UserManager::SaveUserSet(Setting::深渊献祭要求的随从名称, "风车坡_小灰");
    const auto offer = [] { Tap(In("Panel_FuHuaXianJi", "comButton_xianji")); };
    const auto better = hire("狼", "小灰", 2);
    offer();
    EXPECT_EQ(Toast(), "找不到随从小灰");
    const auto spared = hire("狼", "小灰", 1);
    const size_t placed = FireFangAnManager::GetCurrFireFangAn()->FRecordList.size();
    offer();
    EXPECT_EQ(HeroManager::GetHeroSaveById(spared->HId), nullptr);
    EXPECT_NE(HeroManager::GetHeroSaveById(better->HId), nullptr);
    EXPECT_EQ(FireFangAnManager::GetCurrFireFangAn()->FRecordList.size(), placed - 1);

    HeroManager::DelHeroSave(better->HId);
    Object& rift = In("Panel_FuHuaXianJi", "Image_chuansongmen");
    Tap(rift);
    EXPECT_EQ(Stage::SceneName(), "Main");  // the main character stays outside
    hire("火元素", "火元素", 1);
    Tap(rift);
    EXPECT_EQ(Stage::SceneName(), "TanSuo");
    EXPECT_TRUE(currCunDang.currTanSuoObj->TGuanQiaObj->GName.ends_with("_腐化"));
}

}  // namespace
