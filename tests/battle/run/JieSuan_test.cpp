#include "battle/run/JieSuan.h"

#include <sys/syscall.h>
#include <sys/wait.h>
#include <unistd.h>

#include "battle/Bout.h"
#include "battle/Fire.h"
#include "battle/run/BuJi.h"
#include "battle/run/DiaoLuo.h"
#include "battle/run/PlayRun.h"
#include "battle/run/ShouFu.h"
#include "battle/run/XueMaiShiLian.h"
#include "battle/run/ZhongDuan.h"
#include "catalogues/GuanQiaCatalogue.h"
#include "core/CunDangManager.h"
#include "core/Journal.h"
#include "core/MyTool.h"
#include "game/Slot.h"
#include "game/SlotLoading.h"
#include "game/goods/CangKu.h"
#include "game/goods/GoodsAdd.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsCunChu.h"
#include "game/heroes/HeroMoXing.h"
#include "game/heroes/HeroRoster.h"
#include "game/player/Action.h"
#include "game/player/UserFuLu.h"
#include "game/player/UserGuide.h"
#include "game/player/UserSettings.h"
#include "game/player/User_OtherManager.h"
#include "game/world/GuanQiaGuaiWu.h"
#include "game/world/ShiLiManager.h"
#include "model/FireModel.h"
#include "model/Goods.h"
#include "model/GuanQia.h"
#include "model/Hero.h"
#include "model/HeroRelated.h"
#include "model/Hero_save.h"
#include "model/ShiLi.h"
#include "model/TanSuo.h"
#include "model/User.h"
#include "model/Work.h"
#include "model/XueMaiJinHuaModel.h"
#include "model/YouJianModel.h"

namespace {
int writesLeft = -1;  // below 0: no end to them
}
// The tests' own: the process ends where it may write no more.
extern "C" ssize_t pwrite(int file, const void* bytes, size_t count, off_t place) {
    if (writesLeft == 0) _exit(0);
    if (writesLeft > 0) --writesLeft;
    return syscall(SYS_pwrite64, file, bytes, count, place);
}

namespace {

// A player whose main hero and companion stand at the end of a run.
class JieSuanTest : public Slot {
protected:
    JieSuanTest() { Begin(); }
    void Begin() {
        UserManager::ReadUserSetList();
        UserManager::ReadFuLuSetModel();
        User_OtherManager::ReadUser_OtherObj();
        GoodsManager::ReadGoodsList(kBaoGuo);
        currCunDang.currUserObj->ULevel_jindu = 20;
        run = CreateRun({.own = "人类战士,人类牧师", .enemies = "狼,人类盗贼", .level = 20});
        Run().TGuanQiaObj = New<GuanQia>({.GType = "聚集点", .GQuYuName = "麦溪镇", .GName = "路边的营地"});
        for (int wave = 0; wave < 2; ++wave) Run().TGuanQiaObj->GRecordList.push_back(New<GuanQiaRecordModel>());
        Run().TJinDu_curr = 1;
        Random::Rules().SetSeed(5);
        currCunDang.list_HeroSave = List<Ref<Hero_save>>::Empty();
        for (const auto& hero : Run().THeroList_wo) {
            HeroManager::AddHeroSaveByHObj(*hero);
            currCunDang.list_HeroSave.back()->HId = hero->HId;
            Run().TDicList_HeroJingYan[hero->HId] = New<HeroJingYan>({hero->HId, 101, 50});
        }
        for (const auto& enemy : Run().THeroList_di) Run().THeroList_JiSha.push_back(New<JiShaModel>({enemy, "", 1}));
        Run().TMoney_get = 7;
        Run().TListZhanLiPin = List<Ref<Goods>>::Empty();
        for (int i = 0; i < 40; ++i) Run().TListZhanLiPin.push_back(GoodsManager::CreateGoodsObjByGNameBase("炉石", 1));
    }
    TanSuo& Run() { return *run; }
    Hero& Own(size_t i) { return *run->THeroList_wo[i]; }
    static int JingYan() { return currCunDang.list_HeroSave[0]->HJingYan; }
    static int Money() { return currCunDang.currUserObj->UMoney; }
    bool Tells(std::string_view part) const { return run->TJieSuanMsg.find(part) != Text::npos; }

    Ref<TanSuo> run;
};

using Loot = List<Ref<Goods>>;

}  // namespace

TEST_F(JieSuanTest, AWonWaveWithOthersToComePaysNothingYet) {
    Run().TResult = 1;
    Run().TJinDu_curr = 0;
    DoJieSuan(Run());
    EXPECT_EQ(Money() + JingYan(), 0);
    EXPECT_EQ(DoBack(Run()), "TanSuo");
    EXPECT_EQ(DoBack(Run()), "TanSuo") << "a second tap";
    EXPECT_EQ(Run().TJinDu_curr, 1);
}

TEST_F(JieSuanTest, AWaveTellsAsMuchAsItAddsToTheRun) {
    Run().TListZhanLiPin.clear();
    Loot wave = {GoodsManager::CreateGoodsObjByGNameBase("牙齿", 2)};  // of the defeated; more lies about
    AddDiaoLuo(*Run().TGuanQiaObj, {New<DiaoLuoModel>({.DName = "牙齿", .DGaiLv = 200})}, 1, 0, wave);
    AddZhanLiPin(Run(), wave);
    for (const Loot& told : {wave, Run().TListZhanLiPin}) {
        ASSERT_EQ(told.size(), 1u);
        EXPECT_EQ(told[0]->GCount, 4);
    }
}

TEST_F(JieSuanTest, AWorksScrollFallsOnceAndForThePlayersSide) {
    for (const auto& [side, count] : {std::pair("联盟", 1), {"部落", 0}}) {
        currCunDang.currUserObj->UZhenYing = side;
        Loot loot;
        AddDiaoLuo(*Run().TGuanQiaObj, {New<DiaoLuoModel>({.DName = "任务|哪扇门都不开", .DGaiLv = 300})}, 1, 0, loot);
        EXPECT_EQ(int(loot.size()), count) << side;
    }
}

TEST_F(JieSuanTest, ATrialIsWonWithItsLastWave) {
    Run().TGuanQiaObj->GName = "新兵试炼4";
    Run().TJinDu_curr = 0;
    for (const int passed : {0, 4}) {
        Run().TResult = 1;
        DoJieSuan(Run());
        EXPECT_EQ(UserManager::GetXinShouJinDu(), passed);
        DoBack(Run());
    }
}

TEST_F(JieSuanTest, EachEndPaysWhatItShouldAndOnce) {
    struct Case {
        int result;
        const char* gName;
        int money, jingYan, goodsLeast, goodsMost, shengWang;
        const char* tells;
    };
    for (const Case& each :
         {Case{1, "路边的营地", 7, 101, 40, 999, 0, ""}, Case{2, "路边的营地", 3, 50, 5, 35, -5, "丢失了一半的战利品"},
          Case{3, "路边的营地", 0, 0, 0, 0, -15, "丢失了全部的战利品"}, Case{3, "迷失幻境", 7, 101, 40, 40, 0, ""}}) {
        SCOPED_TRACE(Str(each.gName, each.result));
        currCunDang.currUserObj = New<User>({.UHeroId = "main"});
        currCunDang.list_goods_baoguo = List<Ref<Goods>>::Empty();
        currCunDang.list_shili = List<Ref<ShiLi>>::Empty();
        Begin();
        Run().TResult = each.result;
        Run().TGuanQiaObj->GName = each.gName;
        Own(1).HIsSiWang = 1;
        Own(0).HPrecent_xue = 12;
        for (int taps = 0; taps < 2; ++taps) {
            DoJieSuan(Run());
            EXPECT_EQ(DoBack(Run()), "Main");
        }
        EXPECT_EQ(Money(), each.money);
        EXPECT_EQ(JingYan(), each.jingYan);
        const int count = int(currCunDang.list_goods_baoguo.size());
        EXPECT_GE(count, each.goodsLeast);
        EXPECT_LE(count, each.goodsMost);
        EXPECT_EQ(ShiLiManager::GetShiLiBySName("晨钟城")->SShengWang, each.shengWang);
        EXPECT_TRUE(Tells(each.tells)) << Run().TJieSuanMsg;
        EXPECT_EQ(currCunDang.list_HeroSave[0]->HCurrPrecent_Xue, 50);
        EXPECT_EQ(currCunDang.list_HeroSave[1]->HIsSiWang, 1);
        EXPECT_EQ(currCunDang.list_HeroSave[1]->HJingLi, 0);
    }
}

TEST_F(JieSuanTest, OnlyWhoClearsADungeonItselfIsNotedThere) {
    for (const auto& [gName, isNoted] : {std::pair("鼓膛", true), {"一阶深渊虫巢", false}, {"鼓膛_腐化", false}}) {
        Begin();
        currCunDang.list_FuBenData = List<Ref<FuBenModel>>::Empty();
        Run().TGuanQiaObj->GType = "副本";
        Run().TGuanQiaObj->GName = gName;
        Run().TResult = 1;
        DoJieSuan(Run());
        EXPECT_EQ(!currCunDang.list_FuBenData.empty(), isNoted) << gName;
    }
}

TEST_F(JieSuanTest, KilledAtAnyMomentItIsAllOrNothing) {
    const auto found = [] {  // gold, experience, loot, the log of the fallen
        return Str(CunDangManager::Peek<&CunDang::currUserObj>("cundang1")->UMoney, " ",
                   CunDangManager::Peek<&CunDang::list_HeroSave>("cundang1")[0]->HJingYan, " ",
                   CunDangManager::Peek<&CunDang::list_goods_baoguo>("cundang1").size() >= 40, " ",
                   CunDangManager::Peek<&CunDang::list_log_siwang>("cundang1").size());
    };
    int steps = 0, paid = 0;
    for (bool finished = false; !finished; steps += 3) {
        currCunDang.currUserObj = New<User>({.UHeroId = "main"});
        currCunDang.list_goods_baoguo = List<Ref<Goods>>::Empty();
        currCunDang.list_log_siwang = List<Text>::Empty();
        Begin();
        Run().TResult = 1;
        Run().TSiWangLogList = {"一个人倒下了"};
        Change<&CunDang::currUserObj>();
        Change<&CunDang::list_HeroSave>();
        Change<&CunDang::list_goods_baoguo>();
        Change<&CunDang::list_log_siwang>();
        CunDangManager::Commit();

        const pid_t child = fork();
        if (child == 0) try {
                writesLeft = steps;
                DoJieSuan(Run());
                CunDangManager::Commit();
                Journal::Settle();
                _exit(7);  // nothing was left to cut
            } catch (const std::exception&) { _exit(8); }
        int status = 0;
        waitpid(child, &status, 0);
        ASSERT_NE(WEXITSTATUS(status), 8) << "it threw";
        finished = WEXITSTATUS(status) == 7;
        Reopen();
        const std::string state = found();
        EXPECT_TRUE(state == "0 0 0 0" || state == "7 101 1 1") << "cut at step " << steps << ": " << state;
        paid += state[0] == '7';
    }
    EXPECT_GT(steps, 8);
    EXPECT_GT(paid, 1);
}

TEST_F(JieSuanTest, WhatAnErrorBreaksOffCostsNothing) {
    currCunDang.currUserObj->UHeroId = Own(0).HId;
    Change<&CunDang::currUserObj>();
    Change<&CunDang::list_HeroSave>();
    XueMaiShiLian::KaiShi("狼");
    currCunDang.currXueMaiJinHua->LiLianJinDu = 4;
    currCunDang.currTanSuoObj = run;
    CunDangManager::Commit();
    const ZhongDuan before = ZhongDuan::Now();
    Run().TResult = 1;
    DoJieSuan(Run());
    EXPECT_FALSE(ZhongDuan::Now().run) << "it has been paid";
    CunDangManager::EndHandler(false);  // but what came after that failed
    ReadCunDangData("cundang1");
    EXPECT_EQ(Str(Money(), " ", JingYan()), "0 0");
    before.JieSuan();
    EXPECT_EQ(Str(Money(), " ", JingYan()), "7 101");
    EXPECT_GE(currCunDang.list_goods_baoguo.size(), 40u);
    EXPECT_EQ(ShiLiManager::GetShiLiBySName("晨钟城")->SShengWang, 0);
    EXPECT_EQ(HeroManager::GetModelJinHuaObjByMName("狼")->HSocre, 12);
}

TEST_F(JieSuanTest, TheLostRealmGivesASkillCombination) {
    CunDangManager::ReadList<&CunDang::list_skillzuhe>();
    Run().TGuanQiaObj->GName = "迷失幻境";
    Run().TResult = 1;
    DoJieSuan(Run());
    EXPECT_EQ(currCunDang.list_skillzuhe.size(), 1u);
    EXPECT_EQ(currCunDang.list_tujian[0]->MPlaceStr, "麦溪镇");
}

TEST_F(JieSuanTest, EveryRetreatCostsStanding) {
    for (const auto& [name, lost] : {std::pair("新兵试炼2", -5), {"大灶上层_血脉试炼", -10}, {"路边的营地", -15}}) {
        Run().TGuanQiaObj->GName = name;
        Run().TResult = 2;
        Run().TJieSuanMsg = {};
        DoJieSuan(Run());
        EXPECT_EQ(ShiLiManager::GetShiLiBySName("晨钟城")->SShengWang, lost) << name;
    }
}

TEST_F(JieSuanTest, OnlyTheKilledCountForWorksAndAnEscortTakesAShare) {
    UserManager::SaveUserSet(Setting::当前俘虏策略, "预留活口");
    const Text escorted = Own(1).HId;
    currCunDang.list_HeroSave.pop_back();
    currCunDang.list_work = {
        New<Work>({.Id = "e",
                   .WType = "护送",
                   .WName = "送他一程",
                   .WHuSongObj =
                       New<WorkHuSong>({.HName_base = Own(1).HName_model, .HName = Own(1).HName, .HXue_YaoQiu = 30})}),
        New<Work>({.Id = "w", .WList_JiSha = {New<WorkJiSha>({"", "狼", 99, 0})}})};
    Run().TJinDu_curr = 0;
    Run().THeroList_JiSha.clear();
    Run().TDicList_HeroJingYan.Clear();
    Run().TGuanQiaObj->GLevel = 20;
    Run().THeroIdList_chushi = {Own(0).HId, escorted};
    Run().TListWorkNeed = {New<JiShaForFire>({.WId = "w", .GuaiWuName = "狼"})};
    for (const auto& wave : Run().TGuanQiaObj->GRecordList)
        wave->RGuaiWuFenBuList = {
            New<HeroFenBuModel>(
                {.HName_Base = "狼", .HName = "狼", .HPinZhi = 1, .HCount = 4, .HLevel = 9, .HGaiLv = 100}),
            New<HeroFenBuModel>({.HName_Base = "狼",
                                 .HName = "五阶",
                                 .HPinZhi = 5,
                                 .HCount = 3,
                                 .HLevel = 1,
                                 .HGaiLv = 100,
                                 .HXue_share = 0.1f,
                                 .HGong_share = 0.1f})};
    const HeroFenBuModel rare{.HGaiLv = 20};
    for (int i = 0; i < 4; ++i) GuanQiaManager::CountLianXuTanSuo(Run().TGuanQiaObj->GName);
    EXPECT_FLOAT_EQ(GuanQiaManager::GetGaiLv(Run().TGuanQiaObj->GName, rare), 28);
    EXPECT_EQ(PlayRun(Run()), "Main");
    EXPECT_FLOAT_EQ(GuanQiaManager::GetGaiLv(Run().TGuanQiaObj->GName, rare), 22)
        << "one has come, and a run has ended";
    EXPECT_TRUE(Run().THeroList_JiSha.Contains(&JiShaModel::JIsSiWang, 0));
    const auto killed = std::ranges::count_if(Run().THeroList_JiSha, [](const auto& kill) {
        return kill->JIsSiWang == 1 && kill->JHeroObj->HName.starts_with("狼");
    });
    EXPECT_EQ(currCunDang.list_work[1]->WList_JiSha[0]->XCount_done, killed);
    EXPECT_TRUE(Run().TDicList_HeroJingYan.Contains(Own(0).HId));
    EXPECT_TRUE(Run().TDicList_HeroJingYan.Contains(escorted));

    currCunDang.list_goods_baoguo = {GoodsManager::CreateGoodsObjByGNameBase("神圣之水", 1)};
    UserManager::SaveUserSet(Setting::自动使用神圣之水, "开启");
    Own(1).HIsSiWang = 1;
    Own(1).HName = "带路的";
    EXPECT_EQ(ReviveWithShenShengZhiShui(Run()), List<Ref<Hero>>{Run().THeroList_wo[1]}) << "a guest, too";
}

TEST_F(JieSuanTest, TheCompanySeesToItsPrisonersItsGearAndItsFallen) {
    UserManager::SaveUserSet(Setting::自动使用神圣之水, "开启");
    auto& bag = Change<&CunDang::list_goods_baoguo>();
    for (const int count : {9, 1, 1}) bag.push_back(GoodsManager::CreateGoodsObjByGNameBase("神圣之水", count));
    bag.end()[-3]->GIsLock = 1;
    currCunDang.currFuLuSetModel->FKey = "狼";
    Run().THeroList_JiSha[0]->JIsSiWang = 0;
    const auto sword = GoodsManager::CreateGoodsObjByGNameBase("制式长剑7", 1);
    sword->GZhuangBeiMsg = New<ZhuangBei_Msg>({.GNaiJiu = 100});
    currCunDang.list_goods_baoguo.push_back(sword);
    Own(0).HZhuangBeiList = {sword};
    Own(0).HIsSiWang = Own(1).HIsSiWang = 1;
    Run().TDic_quanjucount[Str("攻击次数_", Own(0).HId)] = 100;
    Run().TDicList_YuYan["野兽"] = 5;
    Run().TResult = 1;
    DoJieSuan(Run());
    EXPECT_EQ(currCunDang.currFuLuSetModel->list_fulu.size(), 1u);
    EXPECT_EQ(Run().THeroList_JiSha.size(), 1u);
    EXPECT_EQ(currCunDang.list_tujian.size(), 1u) << "who is in prison isn't in the book";
    EXPECT_EQ(sword->GZhuangBeiMsg->GNaiJiu, 94);
    EXPECT_EQ(Own(0).HIsSiWang, 0);
    EXPECT_EQ(Own(1).HIsSiWang, 1) << "one stack has to do, and not the locked one";
    for (const char* line : {"添加到俘虏收容所", "获得语言 ", "使用神圣之水复活了"}) EXPECT_TRUE(Tells(line)) << line;
}

TEST_F(JieSuanTest, ASoulOrbTakesWhatLeadersCan) {
    const auto orb = GoodsManager::CreateGoodsObjByGNameBase("灵魂宝珠", 1);
    currCunDang.list_goods_baoguo.push_back(orb);
    Run().TGuanQiaObj->GType = "副本";
    for (const char* passives : {"#攻击寒冷", "攻击昏迷_3"})
        Run().TGuanQiaObj->GRecordList[0]->RGuaiWuFenBuList.push_back(
            New<HeroFenBuModel>({.HSkillNameStr_BeiDong = passives, .HGuaiWuType = 2}));
    Run().TResult = 1;
    DoJieSuan(Run());
    for (const char* name : {"攻击寒冷_", "攻击昏迷_"}) EXPECT_NE(orb->GFuJiaMsg.find(name), Text::npos) << name;
}

TEST_F(JieSuanTest, EachDungeonTeachesASoulOrb) {
    for (const Text& name : GuanQiaCatalogue::GetFuBenNameListAll()) {
        Begin();
        const auto orb = GoodsManager::CreateGoodsObjByGNameBase("灵魂宝珠", 1);
        currCunDang.list_goods_baoguo = List<Ref<Goods>>{orb};
        Run().TGuanQiaObj->GType = "副本";
        Run().TGuanQiaObj->GRecordList = GuanQiaCatalogue::CreateGuanQiaByName(name, 0)->GRecordList;
        Run().TJinDu_curr = int(Run().TGuanQiaObj->GRecordList.size()) - 1;
        Run().TResult = 1;
        DoJieSuan(Run());
        EXPECT_FALSE(orb->GFuJiaMsg.empty()) << name;
    }
}

TEST_F(JieSuanTest, ARankOrABloodlineAloneIsNoRuleForPrisoners) {
    FuLuSetModel& rule = *currCunDang.currFuLuSetModel;
    rule.FPinJie = rule.FXueMai = 1;
    Run().TResult = 1;
    DoJieSuan(Run());
    EXPECT_TRUE(rule.list_fulu.empty());
}

TEST_F(JieSuanTest, TheDefeatedJoinForTheirPrice) {
    const auto wolf = Run().THeroList_JiSha[0], thief = Run().THeroList_JiSha[1];
    EXPECT_NE(JiuZhi(*wolf), "") << "it takes water";
    EXPECT_EQ(wolf->JIsSiWang, 1);
    GoodsManager::AddGoodsOne(GoodsManager::CreateGoodsObjByGNameBase("神圣之水", 9));
    EXPECT_EQ(JiuZhi(*wolf), "");
    EXPECT_EQ(wolf->JIsSiWang, 0);

    EXPECT_NE(ShouFu(Run(), wolf).find("契约卷轴"), std::string::npos);
    const JiaGe price = UserManager::GetShouFuJiaGe(*thief->JHeroObj);
    EXPECT_TRUE(price.isMoney);
    currCunDang.currUserObj->UMoney = price.count;
    EXPECT_EQ(ShouFu(Run(), thief), "");
    EXPECT_EQ(ShouFu(Run(), thief), "") << "a second tap";
    EXPECT_EQ(Money(), 0);
    EXPECT_EQ(currCunDang.list_HeroSave.size(), 3u);
    EXPECT_EQ(Run().THeroList_JiSha.size(), 1u);
}

TEST_F(JieSuanTest, WatchedAndUnwatchedRunsPayTheSame) {
    const auto play = [&](auto&& way) {
        currCunDang.currUserObj = New<User>({.UHeroId = "main"});
        currCunDang.list_goods_baoguo = List<Ref<Goods>>::Empty();
        Begin();
        Run().TJinDu_curr = 0;
        Run().THeroList_JiSha.clear();
        Run().TGuanQiaObj->GLevel = 20;
        for (const auto& wave : Run().TGuanQiaObj->GRecordList)
            wave->RGuaiWuFenBuList = {New<HeroFenBuModel>(
                {.HName_Base = "狼", .HName = "狼", .HPinZhi = 1, .HCount = 2, .HLevel = 12, .HGaiLv = 100})};
        way(Run());
        std::string state = Str(Run().TResult, " ", Money());
        for (const auto& hero : currCunDang.list_HeroSave)
            state += Str(" ", hero->HLevel, "/", hero->HJingYan, "/", hero->HCurrPrecent_Xue);
        for (const auto& gObj : currCunDang.list_goods_baoguo) state += Str(" ", gObj->GName, gObj->GCount);
        return state;
    };
    struct Watching : FireView {
        bool IsWatching() const override { return true; }
    };
    const std::string unwatched = play([](TanSuo& run) { EXPECT_EQ(PlayRun(run), "Main"); });
    const std::string watched = play([](TanSuo& run) {
        do {
            PrepareWave(run);
            Watching view;
            Fire fire(run, WaveSeed(), view);
            PlayWave(fire);
            DoJieSuan(run);
        } while (DoBack(run) == "TanSuo");
    });
    EXPECT_EQ(unwatched, watched);
    EXPECT_EQ(unwatched[0], '1') << unwatched;
}
