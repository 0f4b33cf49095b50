#include "battle/run/KaiZhan.h"

#include "TickUntil.h"
#include "battle/Fire.h"
#include "battle/run/BuJi.h"
#include "battle/run/JieSuan.h"
#include "battle/run/PlayRun.h"
#include "catalogues/PlayerTables.h"
#include "core/MyTool.h"
#include "core/Random.h"
#include "core/Tints.h"
#include "game/Slot.h"
#include "game/goods/GoodsAdd.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsCunChu.h"
#include "game/heroes/FireFangAnManager.h"
#include "game/heroes/HeroBuild.h"
#include "game/heroes/HeroChongWu.h"
#include "game/heroes/HeroChuZhan.h"
#include "game/heroes/HeroRoster.h"
#include "game/player/UserFuLu.h"
#include "game/player/UserManager.h"
#include "game/player/UserSettings.h"
#include "game/player/User_OtherManager.h"
#include "game/world/GuanQiaFuBen.h"
#include "game/world/JingJiChangModelManager.h"
#include "model/ComModel.h"
#include "model/FireFangAn.h"
#include "model/Goods.h"
#include "model/GuanQia.h"
#include "model/Hero.h"
#include "model/HeroRelated.h"
#include "model/Hero_save.h"
#include "model/JingJiChangModel.h"
#include "model/Map.h"
#include "model/Skill.h"
#include "model/TanSuo.h"
#include "model/Work.h"
#include "model/ZhenFa.h"

namespace {

FireFangAn& Plan() { return *FireFangAnManager::GetCurrFireFangAn(); }

// A player with a hunter, who may lead others.
class KaiZhanTest : public Slot {
protected:
    KaiZhanTest() {
        Random::Rules().SetSeed(5);
        currCunDang.currUserObj = nullptr;
        UserManager::ReadUserSetList();
        FireFangAnManager::ReadFireFangAnList();
        UserManager::CreateUserObj("联盟", "矮人", "矮人猎人", "人型1", "石三");
        currCunDang.currUserObj->ULevel_jindu = 60;
        main = HeroManager::GetHeroSaveZhuJue();
        main->HPinJie = 4;
        main->HLevel = 20;
    }
    // Stands in the plan unless its row is 0.
    Ref<Hero_save> Add(const char* model, int row, int column, int pinJie = 1) {
        HeroManager::AddHeroSaveByHObj(*HeroManager::CreateHeroObjByHName_base(model, model, pinJie, 15, {1, 1, 1, 1}));
        const auto save = currCunDang.list_HeroSave.back();
        if (row) Plan().FRecordList.push_back(New<FangAnRecord>({save->HId, column, row}));
        return save;
    }
    static List<Ref<Hero>> Party() { return KaiZhan::GetHeroListFromFangAn(FireFangAnManager::GetCurrFireFangAn()); }
    static Ref<QuYuMuBiao> Target(const char* name, const char* type = "任务点_清剿", int nanDu = 1) {
        return New<QuYuMuBiao>({.MQuYuName = "风车坡", .MType = type, .MName = name, .MNanDu = nanDu});
    }

    Ref<Hero_save> main;
};

}  // namespace

TEST(KaiZhan, AnyEncounterCanBeTriedByItsName) {
    currCunDang = {};
    const auto run = KaiZhan::CreateRun("任务_磨坊里的影子");
    EXPECT_EQ(currCunDang.currTanSuoObj, run);
    EXPECT_EQ(KaiZhan::GetScene(*run), "TanSuo");
    FireView nobody;
    Fire fire(*run, 1, nobody);
    PlayWave(fire);
    EXPECT_EQ(run->TResult, 1);
    EXPECT_FALSE(run->THeroList_JiSha_temp.empty());
}

TEST(KaiZhan, WhoKnowsATradeIsFoundAnewInEachWave) {
    currCunDang = {};
    const auto run = KaiZhan::CreateRun("任务_磨坊里的影子");
    FireView nobody;
    const Ref<Hero> first = run->THeroList_wo[0], second = HeroManager::CloneHeroObj(first);
    second->HId = "second";
    run->THeroList_wo = {first, second};
    first->HZhuanYe = second->HZhuanYe = "剥皮";
    first->HZhuanYeLevel = 90;
    second->HZhuanYeLevel = 40;
    const auto& trades = run->TZhuanYeDicList;
    Fire(*run, 1, nobody);
    EXPECT_EQ((*trades.Find("剥皮"))->Value_string1, first->HId);
    EXPECT_EQ((*trades.Find("剥皮"))->Value_int, 90);
    (*trades.Find("剥皮"))->Value_int2 = 3;
    first->HIsSiWang = 1;
    Fire(*run, 1, nobody);
    EXPECT_EQ((*trades.Find("剥皮"))->Value_string1, "second");
    EXPECT_EQ((*trades.Find("剥皮"))->Value_int, 40);
    EXPECT_EQ((*trades.Find("剥皮"))->Value_int2, 0) << "only the last wave's hides teach";
    second->HIsSiWang = 1;
    Fire(*run, 1, nobody);
    EXPECT_FALSE(trades.Contains("剥皮"));
}

TEST_F(KaiZhanTest, SomeWorksSayWhoMayGoIn) {
    const std::string zhuJue = main->HId, machine = Add("自动门机械", 0, 0)->HId, mage = Add("人类法师", 0, 0)->HId;
    const auto cannon = Add("火炮", 0, 0);  // a hunter
    cannon->HChongWuId = Add("狼", 0, 0)->HId;
    const struct {
        const char *work, *dungeon;
        std::vector<std::string> party;
        const char* refusal;
    } kCases[] = {
        {"让机器先下去", "大灶煤道", {machine}, ""},
        {"让机器先下去", "大灶煤道", {cannon->HId}, "只允许一台机械随从进入！"},
        {"让机器先下去", "大灶煤道", {zhuJue, machine}, "只允许一台机械随从进入！"},
        {"让机器先下去", "大灶食堂", {zhuJue, machine}, ""},
        {"暗巷的命令", "大灶上层", {mage}, ""},
        {"暗巷的命令", "大灶上层", {zhuJue, mage}, "暗巷的命令任务要求，只能派一名随从出战！"},
        {"烟囱的烙印", "大灶食堂", {zhuJue, mage}, ""},
        {"烟囱的烙印", "大灶食堂", {machine, mage}, "烟囱的烙印任务要求，主角必须参战！"},
        {"烟囱的烙印", "大灶食堂", {zhuJue, machine, mage}, "烟囱的烙印任务要求，只能派主角和一名随从出战！"},
    };
    for (const auto& [work, dungeon, party, refusal] : kCases) {
        const auto prey = New<WorkJiSha>({.XCount_need = 1});
        currCunDang.list_work = {New<Work>({.WType = WorkType::猎杀, .WName = work, .WList_JiSha = {prey}})};
        Plan().FRecordList.clear();
        for (size_t i = 0; i < party.size(); ++i)
            Plan().FRecordList.push_back(New<FangAnRecord>({party[i], int(i) + 1, 5}));
        EXPECT_EQ(KaiZhan::DoFire(Target(dungeon, "副本")), refusal) << work << " " << dungeon << " " << party.size();
    }
    currCunDang.list_work[0]->WList_JiSha[0]->XCount_done = 1;
    EXPECT_NE(KaiZhan::DoFire(Target("大灶食堂", "副本")), "") << "until it is handed in";
    currCunDang.list_work.clear();
    EXPECT_EQ(KaiZhan::DoFire(Target("大灶食堂", "副本")), "");
}

TEST_F(KaiZhanTest, ABattleIsPaidForWhenItBegins) {
    const auto mage = Add("人类法师", 8, 2);
    mage->HJingLi = 6;
    int& money = currCunDang.currUserObj->UMoney = 30;
    ASSERT_EQ(KaiZhan::DoFire(Target("任务_磨坊里的影子", "任务点_清剿", 3), {.gold = 20}), "");
    EXPECT_EQ(money, 10);
    const TanSuo& run = *currCunDang.currTanSuoObj;
    EXPECT_EQ(run.TGuanQiaObj->GNanDu, 3);
    EXPECT_EQ(run.THeroIdList_chushi, (List<Text>{main->HId, mage->HId}));
    EXPECT_EQ(*run.TDicList_Msg.Find("所在地图名称"), "炉脚山麓");
    EXPECT_EQ(main->HJingLi, 92);
    EXPECT_EQ(mage->HJingLi, 0);
    ASSERT_EQ(KaiZhan::DoFire(Target("训练假人", "NPC")), "");
    EXPECT_EQ(main->HJingLi, 84) << "practice, too";
}

TEST_F(KaiZhanTest, AFormationLacksWhoeverLiesThereAsABattleBegins) {
    currCunDang.list_zhenfa = {New<ZhenFa>({.ZId = "eyes", .ZPosition_str = "1_1,2_2"})};
    Plan().FZhenFaId = "eyes";
    Add("人类战士", 5, 1);
    const auto second = Add("人类牧师", 6, 2);
    second->HIsSiWang = 1;
    EXPECT_EQ(KaiZhan::DoFire(Target("任务_磨坊里的影子")), "");
    TanSuo& run = *currCunDang.currTanSuoObj;
    PrepareWave(run);
    run.TZhenFa_wo->ZJiaCheng_RenXing = 5;
    for (const int isSiWang : {1, 0, 1}) {  // he may be revived between two battles, and fall again
        run.THeroList_wo.back()->HIsSiWang = isSiWang;
        run.THeroList_wo.back()->HPrecent_xue = isSiWang ? 0 : 100;
        FireView nobody;
        Fire fire(run, 1, nobody);
        const Unit& first = *fire.board.Getone_hero_prefabListByGuanXi(Side::我).front();
        const int before = first[A::韧性];
        TickUntil(fire, [&] { return fire.currTotFireTime == 1; });
        EXPECT_EQ(first[A::韧性] - before, isSiWang ? 0 : 5);
    }
}

TEST_F(KaiZhanTest, ARefusedBattleCostsNothing) {
    currCunDang.currTanSuoObj = nullptr;
    currCunDang.currUserObj->UMoney = 20;
    const auto refuses = [&](const Ref<QuYuMuBiao>& target, std::string_view part, int gold = 20) {
        const std::string refusal = KaiZhan::DoFire(target, {.gold = gold});
        EXPECT_NE(refusal.find(part), refusal.npos) << refusal;
        EXPECT_EQ(currCunDang.currUserObj->UMoney, 20) << refusal;
        EXPECT_EQ(main->HJingLi, 100) << refusal;
        EXPECT_FALSE(currCunDang.currTanSuoObj) << refusal;
    };
    refuses(Target("没有的地方"), "根据《没有的地方》找不到关卡对象！");
    refuses(Target("空营地", "聚集点"), "没有敌人");
    refuses(Target("新兵试炼9", "聚集点"), "没有敌人");

    for (int i = 0; i < 2; ++i) {
        const auto ring = GoodsManager::CreateGoodsObjByGNameBase("制式饰品1", 1);
        ring->GName = "独一份";
        ring->GPinZhi = 5;
        ring->GPosition = main->HId;
        currCunDang.list_goods_baoguo.push_back(ring);
    }
    refuses(Target("任务_磨坊里的影子"), "不能出现多个");
    currCunDang.list_goods_baoguo.back()->GZhuangBeiMsg = New<ZhuangBei_Msg>({.GIsSuiJi = 1});  // "传说的军马"
    currCunDang.currGuaJiModel = New<GuaJiModel>({.GIsGuaJi = true});
    refuses(Target("任务_磨坊里的影子"), "不能出现多个");
    EXPECT_TRUE(currCunDang.currGuaJiModel->GIsGuaJi);
    main->HCurrPrecent_Xue = 5;
    refuses(Target("任务_磨坊里的影子"), "金币不足！", 21);
    refuses(Target("任务_磨坊里的影子"), "主角必须参战");
    EXPECT_FALSE(currCunDang.currGuaJiModel->GIsGuaJi) << "only who can't fight needn't try again";
}

TEST_F(KaiZhanTest, ARunKnowsWhatCountsInIt) {
    const auto mercenary = Add("人类法师", 8, 2);
    mercenary->HIsGuYongBing = 1;
    currCunDang.list_zhenfa = {
        New<ZhenFa>({.ZId = "z", .ZPosition_str = "3_3,4_2,x", .ZShuXing_zhu = 100, .ZLevel = 11, .ZQianLi = 0.2f})};
    main->HSkill_BeiDoneStr = "压迫增幅_10";
    Plan().FZhenFaId = "z";
    Plan().FJunTuanNameList = {"团·恢复_2", "团·恢复_3", "团·落石"};
    GuanQiaManager::GetFuBenModelByFName("半吞城")->FTongGuanCount_2 = 41;
    User_OtherManager::SaveFuBenJinDu("半吞城", 2, 1);
    ASSERT_EQ(KaiZhan::DoFire(Target("半吞城", "副本", 2)), "");

    const TanSuo& run = *currCunDang.currTanSuoObj;
    EXPECT_EQ(run.THeroList_wo.size(), 1u) << "no hired hands where it is hard";
    EXPECT_TRUE(run.TDicList_Msg.Contains("副本·鲜活祭品"));
    EXPECT_EQ(*run.TDicList_Msg.Find("压迫增幅"), "40") << "worn by the main hero";
    EXPECT_EQ(run.TFuBenJiaCheng, 2);
    EXPECT_EQ(run.TJinDu_curr, 1);
    EXPECT_EQ(run.TZhenFa_wo->ZList_ZuoBiao.size(), 2u) << "with the mercenary's cell";
    EXPECT_EQ(run.TZhenFa_wo->ZList_ZuoBiao[0]->RowNum, 7);
    EXPECT_EQ(run.TZhenFa_wo->ZShuXing_zhu, 120);
    EXPECT_EQ(run.TJunTuanSkillDicListAutoUsing.size(), 1u);
    EXPECT_EQ(*run.TJunTuanSkillDicListAutoUsing.Find("团·恢复"), 2);
    ASSERT_EQ(KaiZhan::DoFire(Target("半吞城", "副本", 2)), "");
    EXPECT_EQ(currCunDang.currTanSuoObj->TJinDu_curr, 0) << "what was saved is used up";
}

TEST_F(KaiZhanTest, AGreatCampIsGoneOnceItIsAttacked) {
    for (const auto& [tier, left] : {std::pair{3, 1u}, {4, 0u}}) {
        const auto camp = Target("偷麦鼠群", "聚集点");
        camp->Id = "camp";
        camp->MNanDu_jujidian = tier;
        camp->GuaiDuiStrList = {"巨鼠_断尾老鼠"};
        currCunDang.list_QuYuMuBiao = {camp};
        ASSERT_EQ(KaiZhan::DoFire(camp), "");
        EXPECT_EQ(currCunDang.list_QuYuMuBiao.size(), left) << tier;
    }
}

TEST_F(KaiZhanTest, WhoIsEscortedComesAlong) {
    const auto person =
        New<WorkHuSong>({.HName_base = "人类冒险者", .HName = "余婶", .HXue_precent = 80, .HXue_YaoQiu = 30});
    currCunDang.list_work = {New<Work>({.WType = "护送", .WLevel = 7, .WHuSongObj = person})};
    ASSERT_EQ(KaiZhan::DoFire(Target("任务_磨坊里的影子")), "");
    const auto& party = currCunDang.currTanSuoObj->THeroList_wo;
    ASSERT_EQ(party.size(), 2u);
    EXPECT_EQ(party[1]->HName, "余婶");
    EXPECT_EQ(party[1]->HPrecent_xue, 80);
    EXPECT_EQ(party[1]->HPrecent_lan, 0);
    EXPECT_EQ(party[1]->HRowNum, 8);

    Add("自动门机械", 8, 1);
    currCunDang.currGuaJiModel = New<GuaJiModel>({.GIsGuaJi = true});
    for (const char* place : {"一阶深渊虫巢", "半吞城"}) {
        EXPECT_EQ(KaiZhan::DoFire(Target(place, "副本")), "");
        EXPECT_TRUE(currCunDang.currTanSuoObj->THeroList_wo.Contains(&Hero::HName, person->HName)) << place;
    }
}

TEST_F(KaiZhanTest, WhatAPartyHasOnceBelongsToTheFirstOfItsPlan) {
    const auto first = Add("人类法师", 8, 1), second = Add("人类牧师", 8, 2);
    for (const auto& hero : {first, second}) hero->HSkill_BeiDoneStr = "回春光环_3";
    const auto whose = [&](const char* target, const char* type, int nanDu) {
        std::string ids;
        EXPECT_EQ(KaiZhan::DoFire(Target(target, type, nanDu)), "");
        for (const auto& hero : currCunDang.currTanSuoObj->THeroList_wo)
            if (hero->HSkillList_BeiDong.Contains(&Skill_BeiDong::SName, "回春光环")) ids += hero->HId;
        return ids;
    };
    EXPECT_EQ(whose("任务_磨坊里的影子", "任务点_清剿", 1), first->HId);
    first->HIsSiWang = 1;
    EXPECT_EQ(whose("任务_磨坊里的影子", "任务点_清剿", 1), "");
    std::swap(first->HIsSiWang, second->HIsSiWang);
    EXPECT_EQ(whose("任务_磨坊里的影子", "任务点_清剿", 1), first->HId);
    AddFallenHeroes(*currCunDang.currTanSuoObj);
    const Hero& late = *currCunDang.currTanSuoObj->THeroList_wo.back();
    EXPECT_EQ(late.HId, second->HId);
    EXPECT_TRUE(late.HSkillList_BeiDong.Contains(&Skill_BeiDong::SName, "回春光环")) << "he comes as he is";
    second->HIsSiWang = 0;
    first->HIsGuYongBing = 1;
    EXPECT_EQ(whose("半吞城", "副本", 2), "") << "it stays outside with the mercenary";

    currCunDang.list_paiqian = {New<PaiQianModel>({.PHId = second->HId})};
    EXPECT_NE(KaiZhan::DoFire(Target("任务_磨坊里的影子")).find("已经被派遣出去"), std::string::npos);
}

TEST_F(KaiZhanTest, TheFallenLieWhereTheyWouldStand) {
    const auto mage = Add("人类法师", 8, 2);
    mage->HIsSiWang = 1;
    mage->HShengJieQiaoJian = "人类";
    ASSERT_EQ(KaiZhan::DoFire(Target("任务_磨坊里的影子")), "");
    TanSuo& run = *currCunDang.currTanSuoObj;
    ASSERT_EQ(run.THeroList_wo.size(), 1u);
    run.TGuanQiaObj->GName = "一阶深渊虫巢";
    run.THeroList_wo.clear();  // the main character stays out of the deep
    for (int wave = 0; wave < 2; ++wave) AddFallenHeroes(run);
    ASSERT_EQ(run.THeroList_wo.size(), 1u);
    EXPECT_EQ(run.THeroList_wo[0]->HId, mage->HId);
    EXPECT_EQ(run.THeroList_wo[0]->HRowNum, 8);
    EXPECT_EQ(run.THeroList_wo[0]->HColNum, 2);
    EXPECT_EQ(run.THeroList_wo[0]->HPinJie, mage->HPinJie) << "a bridge raises those who set out";
    EXPECT_FALSE(run.TFireLogObj->FHeroDicList.Contains(mage->HId)) << "the log tells of those alone";
}

TEST_F(KaiZhanTest, TheFirstThingThatKeepsAPartyAtHomeIsTold) {
    const auto mage = Add("人类法师", 8, 2), orc = Add("兽人战士", 6, 1);
    mage->HLevel = 62;
    currCunDang.list_paiqian = {New<PaiQianModel>({.PHId = orc->HId})};
    main->HCurrPrecent_Xue = 5;
    const auto isTold = [](const char* part) {
        const std::string why = HeroManager::CheckCanChuZhan("");
        return why.find(part) != why.npos && why.find('\n') == why.npos;
    };
    EXPECT_TRUE(isTold("人类法师"));
    mage->HLevel = 1;
    EXPECT_TRUE(isTold("兽人战士"));
    currCunDang.list_paiqian.clear();
    EXPECT_TRUE(isTold("主角必须参战"));
}

TEST_F(KaiZhanTest, ABridgeOfRacesRaisesItsHero) {
    const auto mage = Add("人类法师", 8, 2);
    mage->HShengJieQiaoJian = "人类,兽人";
    EXPECT_EQ(Party()[1]->HPinJie, 1);
    const auto orc = Add("兽人战士", 5, 1);
    for (const int isFallen : {1, 0}) {
        orc->HIsSiWang = isFallen;
        EXPECT_EQ(Party()[1]->HPinJie, 2);
    }
    EXPECT_EQ(mage->HPinJie, 1) << "for this battle only";
    mage->HShengJieQiaoJian = "人类,兽人,兽人";
    EXPECT_EQ(Party()[1]->HPinJie, 1);
}

TEST_F(KaiZhanTest, ABeastThatIsHarderToLeadThanItsHunterStaysHome) {
    const auto hunter = Add("兽人猎人", 8, 2), wolf = Add("狼", 0, 0);
    hunter->HChongWuId = wolf->HId;
    HeroManager::SetLingDaoLi_EWai(wolf->HId, 50);
    hunter->HLevel = 17;
    for (const auto& [more, party] : {std::pair{0, 2u}, {99, 3u}}) {
        HeroManager::SetLingDaoLi_EWai(hunter->HId, more);
        EXPECT_EQ(Party().size(), party);
        EXPECT_EQ(wolf->HLevel, 17) << "it learns at home, too";
    }
    wolf->HPinJie = 2;
    EXPECT_EQ(Party().size(), 2u);
}

TEST_F(KaiZhanTest, ABeastFollowsItsHunter) {
    const auto wolf = Add("狼", 0, 0);
    main->HChongWuId = wolf->HId;
    EXPECT_EQ(Party().size(), 2u);
    EXPECT_EQ(wolf->HLevel, 20) << "it learns from its master";
    wolf->HCurrPrecent_Xue = 50;
    EXPECT_EQ(Party().back()->HPrecent_xue, 50);
    const auto at = [&] {
        const auto beast = Party().back();
        EXPECT_EQ(beast->HGuaiWuType, -1);
        return Str(beast->HRowNum, "_", beast->HColNum);
    };
    EXPECT_EQ(at(), "5_3") << "in its master's column";
    HeroManager::SaveChongWuPosition(wolf->HId, 6, 1);
    EXPECT_EQ(at(), "6_1");
    Add("人类法师", 6, 1);
    EXPECT_EQ(at(), "5_1");

    const HShuXing plain = *Party().back()->HShuXingObj_EWai;
    main->HSkill_BeiDoneStr = "天赋·耐久训练_1,天赋·野性侵略_1,天赋·生存专家_1";
    const HShuXing taught = *Party().back()->HShuXingObj_EWai;
    EXPECT_GT(taught.HXue, plain.HXue);
    EXPECT_EQ(taught.HSuDu, plain.HSuDu + 15);
    EXPECT_EQ(taught.HZhuiJi, plain.HZhuiJi);
    EXPECT_EQ(taught.HFang_an, plain.HFang_an + 15);
    const auto dodge = [&] { return Party()[0]->HShuXingObj_EWai->HShanBi; };
    main->HSkill_BeiDoneStr = "天赋·闪电反射_1";
    const int together = dodge();
    main->HChongWuId = "";
    EXPECT_EQ(together, dodge() + 10) << "twice as quick beside its beast";
    main->HChongWuId = wolf->HId;
    wolf->HSkill_BeiDoneStr = "痛苦压制_1";
    main->HSkill_BeiDoneStr = "人兽合一_1";
    wolf->HIsSiWang = 1;
    const auto merged = Party();
    EXPECT_EQ(merged.size(), 2u) << "hunter and beast are one";
    EXPECT_TRUE(std::ranges::any_of(merged[0]->HSkillList_BeiDong,
                                    [](const auto& skill) { return skill->SName == "痛苦压制"; }));

    main->HSkill_BeiDoneStr = "";
    wolf->HLevel = 21;
    EXPECT_EQ(Party().size(), 2u) << "it doesn't listen";
}

TEST_F(KaiZhanTest, NoRecruitFailsTheLastTrial) {
    UserManager::ReadFuLuSetModel();
    currCunDang.currUserObj->ULevel_jindu = 6;
    const auto companion = HeroManager::CreateHeroObjByHeroNo("1", 1);
    HeroManager::AddHeroSaveByHObj(*companion);
    FireFangAnManager::DoShangZhen(companion->HId, 8, 2);
    main->HPinJie = 1;
    main->HLevel = 6;
    for (const ProtagonistRow& who : tables::protagonists.Rows()) {
        UserManager::ChangeZhiYe(who.race, who.name, "人型1", "石三");
        currCunDang.currUserObj->UQuYuName = UserManager::GetChuShiQuYuNameBySort(who.race);
        ASSERT_EQ(KaiZhan::DoFire(Target("新兵试炼4", "聚集点")), "") << who.name;
        PlayRun(*currCunDang.currTanSuoObj);
        EXPECT_EQ(currCunDang.currTanSuoObj->TResult, 1) << who.name;
        for (const auto& hero : currCunDang.list_HeroSave) hero->HCurrPrecent_Xue = hero->HCurrPrecent_Lan = 100;
    }
}

TEST_F(KaiZhanTest, AnArenaPaysForAMatchOnce) {
    using namespace JingJiChangModelManager;
    constexpr const char *kArena = "半帆竞技场", *kType = "1V1";
    ReadJingJiChangModelList();
    const auto champion = HeroManager::CreateHeroObjByHName_base("人类战士", "不败", 6, 60, {9, 9, 9, 9});
    champion->HPrecent_xue = 3;
    AddJingJiHero(kArena, kType, champion);
    EXPECT_NE(KaiZhan::DoFire_forJingJiChang(kArena, kType), "") << "not before it is paid for";
    currCunDang.currUserObj->UMoney = kBaoMingFei;
    EXPECT_EQ(DoBaoMing(kArena, kBaoMingFei).Do(), "");

    EXPECT_EQ(KaiZhan::DoFire_forJingJiChang(kArena, kType), "");
    TanSuo& run = *currCunDang.currTanSuoObj;
    EXPECT_EQ(run.THeroList_wo[0]->HPrecent_xue, 100);
    const auto arena = GetJingJiChangModelByJName(kArena, false);
    const auto contest = arena->JList_ChangCi[0];
    EXPECT_EQ(contest->JHeroList_wo[0]->HPrecent_xue, 3) << "who was entered stays as he was";
    PlayRun(run);
    ASSERT_EQ(run.TResult, 1);
    DoJieSuan(run);
    EXPECT_EQ(Str(arena->JScore, " ", contest->JChangCi, " ", contest->JResultList.size()), "1 2 1");
    EXPECT_EQ(contest->JHeroList_wo[0]->HRowNum, run.THeroList_wo[0]->HRowNum);

    EXPECT_EQ(KaiZhan::DoFire_forJingJiChang(kArena, kType), "");
    currCunDang.currTanSuoObj->TResult = 2;  // left at once
    DoJieSuan(*currCunDang.currTanSuoObj);
    EXPECT_EQ(Str(arena->JScore, " ", contest->JChangCi, " ", contest->JIsEnd), "1 2 1");
    EXPECT_NE(KaiZhan::DoFire_forJingJiChang(kArena, kType), "");
}

TEST_F(KaiZhanTest, NoBattleBeginsWithoutAFighter) {
    const auto rival = HeroManager::CreateHeroObjByHName_base("人类战士", "对手", 3, 20, {1, 1, 1, 1});
    const auto abyss = Target("搁浅税船_腐化", "副本", 8);  // which bears no main character
    EXPECT_EQ(KaiZhan::DoFire(abyss), HeroManager::kNoFighter);
    Add("自动门机械", 6, 1)->HIsSiWang = 1;
    EXPECT_EQ(KaiZhan::DoFire(abyss), HeroManager::kNoFighter);
    Plan().FRecordList.pop_back();
    main->HIsSiWang = 1;
    EXPECT_EQ(KaiZhan::DoFire_forPK("切磋", {rival}), HeroManager::kNoFighter);
}

TEST_F(KaiZhanTest, AnArenaAsksForNothingButTime) {
    const auto rival = HeroManager::CreateHeroObjByHName_base("人类战士", "对手", 3, 20, {1, 1, 1, 1});
    EXPECT_NE(KaiZhan::DoFire_forPK("半帆竞技场_1V1", {}), "");
    EXPECT_EQ(KaiZhan::DoFire_forPK("半帆竞技场_1V1", {rival}), "");
    EXPECT_EQ(currCunDang.currJingJiChangMsg, "半帆竞技场_1V1");
    EXPECT_EQ(KaiZhan::GetScene(*currCunDang.currTanSuoObj), "Fire");
    EXPECT_EQ(main->HJingLi, 100);
    EXPECT_EQ(KaiZhan::DoFire_forPK("切磋", {rival}), "");
    EXPECT_EQ(currCunDang.currJingJiChangMsg, "");

    UserManager::SaveUserSet(Setting::自动使用神圣之水, "开启");
    GoodsManager::AddGoodsOne(GoodsManager::CreateGoodsObjByGNameBase("神圣之水", 1));
    TanSuo& run = *currCunDang.currTanSuoObj;
    run.THeroList_wo[0]->HIsSiWang = 1;
    run.TResult = 3;
    DoJieSuan(run);
    EXPECT_FALSE(GoodsManager::GetStack("神圣之水", Stack::First)) << "it raises whoever lies there";
}
