// The player's record, purse, time, mail, languages and lists.
#include <functional>
#include <limits>
#include <set>

#include "catalogues/GuaiDui.h"
#include "catalogues/Hero_BaseManager.h"
#include "catalogues/MapTables.h"
#include "catalogues/Map_BaseManager.h"
#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "game/Slot.h"
#include "game/SlotLoading.h"
#include "game/goods/GoodsAdd.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsMove.h"
#include "game/goods/GoodsZhuangBei.h"
#include "game/heroes/FireFangAnManager.h"
#include "game/heroes/HeroBuild.h"
#include "game/heroes/HeroRecords.h"
#include "game/heroes/HeroRoster.h"
#include "game/player/ChengJiuManager.h"
#include "game/player/DaoJiShiManager.h"
#include "game/player/GuaJi.h"
#include "game/player/KuBuJi.h"
#include "game/player/UserFuLu.h"
#include "game/player/UserGuide.h"
#include "game/player/UserLists.h"
#include "game/player/UserManager.h"
#include "game/player/UserSettings.h"
#include "game/player/YouJianModelManager.h"
#include "game/player/YuYanManager.h"
#include "model/ChengJiu.h"
#include "model/FireFangAn.h"
#include "model/Goods.h"
#include "model/Hero.h"
#include "model/HeroRelated.h"
#include "model/Hero_base.h"
#include "model/Hero_save.h"
#include "model/Map.h"
#include "model/ShiLi.h"
#include "model/ShuXing.h"
#include "model/TanSuo.h"
#include "model/User.h"
#include "model/YouJianModel.h"
#include "model/YuYan.h"

namespace {

class Player : public Slot {
protected:
    Player() {
        ReadCunDangData("cundang1");
        UserManager::CreateUserObj("联盟", "矮人", "矮人战士", "人型14653", "石大山");
    }
    static Ref<Goods> Make(const char* name, int count = 1) {
        return GoodsManager::CreateGoodsObjByGNameBase(name, count);
    }
    static int Count(const char* name) { return GoodsManager::GetGoodsCountByName(name); }

    const Ref<User>& user = currCunDang.currUserObj;
};

TEST_F(Player, BeginsWithWhatANewCompanyHas) {
    EXPECT_EQ(Str(user->UMoney, " ", user->UHeroLevel, " ", user->UKu_xue, " ", user->UKu_lan, " ", user->UKu_jingli),
              "100 6 19000 19000 1900");
    EXPECT_EQ(Str(UserManager::GetMaxKu_xue(), " ", UserManager::GetMaxKu_jingli(), " ", UserManager::GetMoveSuDu(),
                  " ", UserManager::GetMaxLingDaoLi(), " ", UserManager::GetTotLingDaoLi(nullptr)),
              "24000 2400 5 50 0");
    const auto placed = FireFangAnManager::GetCurrFireFangAn()->FRecordList;
    ASSERT_EQ(placed.size(), 1u);
    EXPECT_EQ(Str(placed[0]->FHId, placed[0]->FRow_num, placed[0]->FCol_num), Str(user->UHeroId, "73"));
    EXPECT_EQ(currCunDang.list_goods_baoguo.back()->GFuJiaMsg, user->UQuYuName);
    int friends = 0;
    for (const auto& faction : currCunDang.list_shili) friends += faction->SShengWang == 200;
    EXPECT_EQ(friends, 4);
    EXPECT_EQ(UserManager::GetBaoGuoGeZiMaxCount(0), 60);
    EXPECT_EQ(UserManager::GetBaoGuoGeZiMaxCount(1), 140);
}

TEST_F(Player, CanBecomeSomebodyElse) {
    const auto hero = HeroManager::GetHeroSaveZhuJue();
    hero->HPinJie = 3;
    hero->HZhuanYe = "开锁";
    user->UHeroLevel = hero->HLevel = 30;
    currCunDang.currUserOtherObj->TianFuList = {"天赋·坚韧"};
    Make("炉石");
    currCunDang.list_goods_baoguo[0]->GPosition = user->UHeroId;
    GoodsManager::AddGoodsOne(GoodsManager::CreateZhuangBeiByTiaoJian("制式长剑7", {.gPinZhi = 2}));
    const auto sword = currCunDang.list_goods_baoguo.back();
    HeroManager::GetZhuangBeiFangAnListByHId(hero->HId);
    GoodsManager::ChangeGoodsPosition(sword->GId, hero->HId);
    UserManager::ChangeZhiYe("人类", "人类法师", "人型3348", "石小山");
    EXPECT_EQ(Str(hero->HSort, hero->HZhiYe, hero->HName, user->UHeroName, hero->HLevel, hero->HPinJie, hero->HZhuanYe),
              "人类法师石小山石小山303");
    EXPECT_FLOAT_EQ(hero->HZiZhi_xue, 1.02f);
    EXPECT_EQ(currCunDang.list_goods_baoguo[0]->GPosition, "0");
    EXPECT_EQ(sword->GPosition, "0");
    EXPECT_TRUE(HeroManager::GetZhuangBeiFangAnByOrder(hero->HId, 1)->FZhuangBeiIds.empty());
    EXPECT_TRUE(currCunDang.currUserOtherObj->TianFuList.empty());
}

TEST_F(Player, NeitherOverdrawsNorOverflowsThePurse) {
    EXPECT_FALSE(UserManager::AddMoney(-101));
    EXPECT_TRUE(UserManager::AddMoney(-100));
    EXPECT_TRUE(UserManager::AddMoney(50));
    const auto earned = ChengJiuManager::GetChengJiuByName("累计获得金币");
    EXPECT_EQ(earned->CJinDu_curr, 50);
    constexpr int kMost = std::numeric_limits<int>::max();
    EXPECT_TRUE(UserManager::AddMoney(kMost));
    EXPECT_EQ(user->UMoney, kMost);
    EXPECT_EQ(earned->CJinDu_curr, kMost);
    EXPECT_TRUE(UserManager::AddMoShuXiangNengLiang(95));
    EXPECT_TRUE(UserManager::AddMoShuXiangNengLiang(10));
    EXPECT_EQ(user->UMoShuXiangNengLiang, 100);
    EXPECT_FALSE(UserManager::AddMoShuXiangNengLiang(-101));
}

TEST_F(Player, AnAchievementPaysOnce) {
    UserManager::AddMoney(100'000'000);
    const Action reward = ChengJiuManager::LingQuJiangLi(ChengJiuManager::GetChengJiuByName("累计获得金币"), 1);
    const int before = user->UMoney;
    EXPECT_EQ(reward.Do(), "");
    EXPECT_EQ(reward.Do(), "没有可领取的奖励");
    EXPECT_EQ(user->UMoney, before + 3000);
}

TEST_F(Player, EachReserveGivesItsOwn) {
    const auto hero = HeroManager::GetHeroSaveZhuJue();
    const auto built = HeroManager::CreateHeroObjByHeroSave(hero);
    const auto half = [](float whole) { return Round(whole / 2); };
    user->ULevel_jindu = 20;  // from here on refilling isn't free
    hero->HCurrPrecent_Xue = hero->HCurrPrecent_Lan = hero->HJingLi = 50;
    user->UKu_xue = user->UKu_lan = user->UKu_jingli = 1900;
    EXPECT_TRUE(UserManager::BuJi());
    EXPECT_EQ(Str(hero->HCurrPrecent_Xue, " ", hero->HCurrPrecent_Lan, " ", hero->HJingLi), "100 100 100");
    EXPECT_EQ(Str(user->UKu_xue, " ", user->UKu_lan, " ", user->UKu_jingli),
              Str(1900 - half(built->HShuXingObj->HXue), " ", 1900 - half(built->HShuXingObj->HLan), " ", 1850));
}

TEST_F(Player, ASlotOfAnOlderGameGetsTheNewSettings) {
    const auto all = UserManager::CreateUserSetListAll();
    EXPECT_EQ(currCunDang.list_UserSet.size(), all.size());
    UserManager::SaveUserSet(Setting::游戏音乐, "70");
    currCunDang.list_UserSet.pop_back();
    Change<&CunDang::list_UserSet>();
    Reopen();
    UserManager::ReadUserSetList();
    EXPECT_EQ(UserManager::GetUserSetByKey_int(Setting::游戏音乐), 70);
    EXPECT_EQ(currCunDang.list_UserSet.size(), all.size());
}

TEST_F(Player, AHintIsShownOnceUntilTheProgramStartsAgain) {
    const auto shows = [] { return UserManager::CheckXinShouZhiYinChuXian("随从列表新手说明"); };
    for (int start = 0; start < 2; ++start) {
        EXPECT_TRUE(shows());
        CunDangManager::Open("cundang1");
        EXPECT_FALSE(shows());
        currCunDang = CunDang();
        Reopen();
    }
}

TEST_F(Player, TimeRunsDownAllThatWaits) {
    currCunDang.list_GuYongBing = {New<GuYongBing>({.GDays_GenSui = 0.1f})};
    currCunDang.list_paimai = {New<GoodsPaiMai>({.PDayShengYu = 0.25f}), New<GoodsPaiMai>({.PDayShengYu = 1})};
    DaoJiShiManager::AddDaoJiShi("刷新", "甲", 10);
    DaoJiShiManager::AddDaoJiShi("刷新", "甲", 10);
    DaoJiShiManager::AddDaoJiShi("刷新", "乙", 0);
    EXPECT_EQ(DaoJiShiManager::GetDaoJiShiMinutesByKey("甲"), 20);
    UserManager::AddTimeLiuDong(0.25f);
    EXPECT_EQ(currCunDang.list_GuYongBing[0]->GDays_GenSui, 0);
    EXPECT_EQ(currCunDang.list_paimai.size(), 1u);
    EXPECT_EQ(currCunDang.list_DaoJiShi.size(), 1u);
    EXPECT_FLOAT_EQ(DaoJiShiManager::GetDaoJiShiMinutesByKey("甲"), 19.8f);  // 19.75: halves to the even digit
    EXPECT_EQ(DaoJiShiManager::GetDaoJiShiMinutesByKey("丙"), 0);
}

TEST_F(Player, WoundsHealByThemselvesAndNobodyRises) {
    const auto hero = HeroManager::GetHeroSaveZhuJue();
    for (const int isFallen : {0, 1}) {
        hero->HIsSiWang = isFallen;
        hero->HCurrPrecent_Xue = 0;
        UserManager::DoZiRanHuiFu(true);
        EXPECT_EQ(Str(hero->HCurrPrecent_Xue, " ", hero->HIsSiWang), Str("2 ", isFallen));
    }
}

TEST_F(Player, MailLosesNothing) {
    UserManager::SaveUserSet(Setting::食物自动转换为军粮, "否");
    const auto marked = Make("果汁", 2);
    marked->GFuJiaMsg = "赠品";
    for (const auto& goods : {Make("果汁", 5), Make("果汁", 5), marked})
        YouJianModelManager::AddYouJian(
            YouJianModelManager::CreateYouJianObjByTiaoJian("某人", "信", "", 100, {goods}));
    EXPECT_EQ(YouJianModelManager::GetYouJianCount_weidu(), 3);
    const std::string text = YouJianModelManager::GetYouJianFuJianAll();
    EXPECT_NE(text.find("×<color=blue>300</color>\n"), text.npos) << text;
    EXPECT_NE(text.find("×<color=blue>10</color>"), text.npos) << text;
    EXPECT_NE(text.find("×<color=blue>2</color>"), text.npos) << text;
    EXPECT_EQ(Count("果汁"), 12);
    EXPECT_EQ(user->UMoney, 400);
    EXPECT_EQ(YouJianModelManager::GetYouJianFuJianAll(), "<color=red>没提取到任何物品！</color>");

    for (int i = 0; i < 8; ++i) YouJianModelManager::AddYouJianByGoodsYiChu({Make("啤酒")});
    EXPECT_EQ(currCunDang.list_youjian.size(), 6u);
    YouJianModelManager::GetYouJianFuJianAll();
    EXPECT_EQ(Count("啤酒"), 8);
    EXPECT_EQ(YouJianModelManager::AddYouJianForOtherCunDang(7, New<YouJianModel>()), "读取存档失败");
}

TEST_F(Player, LanguagesAreLearnedBitByBitAndKept) {
    EXPECT_EQ(YuYanManager::GetYuYanValue("矮人"), 1000);
    EXPECT_EQ(YuYanManager::GetYuYanValue("人类"), 400);
    YuYanManager::AddYuYanValue("兽人", 950);
    EXPECT_FALSE(YuYanManager::CheckYuYanIsJiHuo("兽人"));
    YuYanManager::CreateChuShiYuYan("巨魔", "部落");  // the next character grows up with it
    EXPECT_TRUE(YuYanManager::CheckYuYanIsJiHuo("兽人"));
    YuYanManager::AddYuYanValue("龙", 950);
    YuYanManager::AddYuYanValue("龙", 80);
    EXPECT_TRUE(YuYanManager::CheckYuYanIsJiHuo("龙"));
    EXPECT_EQ(YuYanManager::GetYuYanValue("龙"), 0);
    YuYanManager::AddYuYanValue("龙", 20000);
    EXPECT_EQ(YuYanManager::GetYuYanValue("龙"), 10000);
}

TEST_F(Player, TheGuidePaysForEachStep) {
    EXPECT_FALSE(UserManager::CreateXinShouZhiYinByOrder());
    for (int step = 5; step <= 30; ++step) {
        UserManager::SaveUserSet(Setting::新手剧情进度, Str(step));
        const auto guide = UserManager::CreateXinShouZhiYinByOrder();
        ASSERT_TRUE(guide) << step;
        for (const auto& goods : guide->ZJiangLiList) EXPECT_TRUE(goods) << step;
        if (step == 7) { EXPECT_NE(guide->ZContent.find("石大山"), Text::npos); }
    }
    UserManager::SaveUserSet(Setting::新手剧情进度, "5");
    EXPECT_EQ(UserManager::DoneXinShouZhiYin().size(), 3u);
    EXPECT_EQ(Str(user->UMoney, " ", UserManager::GetUserSetByKey(Setting::新手剧情进度)), "200 6");
    EXPECT_EQ(UserManager::CreateXinShouTiShi().size(), 27u);
}

// A companion above the second rank asks for more of his language than a new company knows.
TEST_F(Player, EveryCompanionsLanguageCanBeImprovedSomewhere) {
    for (const char* side : {"部落", "联盟"}) {
        std::set<Text> met;
        for (const RegionRow& region : tables::regions.Rows()) {
            const auto place = Map_BaseManager::CreateQuYuObjDetailByName(region.name);
            for (const auto& camp : place->QGuaiWuFenBuList)
                for (const Text& pack : camp->GuaiDuiStrList)
                    if (region.side != side && camp->ZhenYing != side)
                        met.insert(Hero_BaseManager::CreateHero_BaseByXiuZheng(GuaiDui(pack).models[0])->HSort);
        }
        YuYanManager::CreateChuShiYuYan("", side);
        for (const auto& language : currCunDang.list_yuyan)
            EXPECT_TRUE(met.contains(language->HSortName)) << side << " " << language->HSortName;
    }
}

TEST_F(Player, SmallListsKeepTheirMeasure) {
    for (int i = 0; i < 16; ++i) UserManager::AddXiaoXiOne("信息", Str("第", i));
    EXPECT_EQ(currCunDang.list_XiaoXiList.size(), 15u);
    EXPECT_EQ(currCunDang.list_XiaoXiList[0]->XContent, "第15");
    for (int i = 0; i < 101; ++i) UserManager::AddSiWangLog(Str(i));
    EXPECT_EQ(currCunDang.list_log_siwang.size(), 100u);
    EXPECT_EQ(UserManager::AddChuanSongJuanZhou("麦溪镇", -1), "传送卷轴数量不够");
    EXPECT_EQ(UserManager::AddChuanSongJuanZhou("麦溪镇", 1), "");
    EXPECT_EQ(UserManager::AddChuanSongJuanZhou("麦溪镇", -1), "");
    for (int i = 0; i < UserManager::GetMaxCangBaoTuPosition(); ++i) EXPECT_NE(UserManager::AddCangBaoTu(), "");
    UserManager::DelCangBaoTu(currCunDang.list_cangbaotu[0]);
    EXPECT_EQ(currCunDang.list_cangbaotu.size(), 6u);
    UserManager::ChongZhiShenYuanXianJiXuQiu();
    EXPECT_NE(UserManager::GetUserSetByKey(Setting::深渊献祭要求的随从名称).find('_'), std::string::npos);
    UserManager::AddMessage("遗迹地点", "旧", true, "");
    UserManager::AddMessage("普通", "记", false, "");
    UserManager::AddMessage("遗迹地点", "新", true, "");
    EXPECT_EQ(currCunDang.list_message.size(), 2u);
    EXPECT_EQ(currCunDang.currAutoCaiJiModel->List_mapname.size(), 9u);
}

TEST_F(Player, WhatPlaysByItselfCountsWhereItMatters) {
    CunDang& slot = currCunDang;
    const struct {
        const char* name;
        std::function<void(int isOn)> put;
        const char* matters;
    } modes[] = {
        {"one target",
         [&](int isOn) { slot.currGuaJiModel = New<GuaJiModel>({.GIsGuaJi = isOn == 1, .GIsXiPing = 1}); },
         "fights unseen mayFight 4"},
        {"illusion",
         [&](int isOn) {
             slot.currGuaJiModel_mishihuanjing = New<GuaJiModel_mishihuanjing>({.GIsGuaJi = isOn == 1, .GIsXiPing = 1});
         },
         "fights mayFight 4"},
        {"abyss",
         [&](int isOn) { slot.currShenYuanGuaJiModel = New<ShenYuanGuaJiModel>({.SIsKaiQi = isOn, .SIsXiPing = 1}); },
         "fights unseen mayFight 1"},
        {"digging",
         [&](int isOn) { slot.currAutoWaBaoModel = New<AutoWaBaoModel>({.SIsKaiQi = isOn, .SIsXiPing = 1}); },
         "mayFight 4"},
    };
    const auto matters = [] {
        return Str(GuaJi::IsOn(GuaJi::kFights) ? "fights " : "", GuaJi::IsOn(GuaJi::kUnseen) ? "unseen " : "",
                   GuaJi::IsOn(GuaJi::kMayFight) ? "mayFight " : "", GuaJi::GetDaoJiShi());
    };
    for (const auto& mode : modes) {
        SCOPED_TRACE(mode.name);
        mode.put(1);
        EXPECT_EQ(matters(), mode.matters);
        EXPECT_NE(GuaJi::FindXiPing(), nullptr);
        mode.put(0);
        EXPECT_EQ(matters(), "4");
        EXPECT_EQ(GuaJi::FindXiPing(), nullptr);
    }
}

}  // namespace
