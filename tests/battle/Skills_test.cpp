// What skills cost, how often they are used, and how casts and attacks run.
#include "Duel.h"
#include "battle/Blows.h"
#include "model/GuanQia.h"
#include "model/TanSuo.h"

class Skills : public Duel {};

TEST_F(Skills, CostLessOrMoreByPassives) {
    struct Case {
        std::string_view skill;
        std::vector<std::pair<BeiDong, float>> own, enemies;
        int cost;
    };
    const auto skill = New<Skill_ZhuDong>({.SXiaoHao = 50});
    for (const auto& [name, own, enemies, cost] :
         std::vector<Case>{{"", {}, {}, 50},
                           {"治疗波", {{B::先祖治疗, 100}}, {}, 0},
                           {"", {{B::先祖治疗, 100}}, {{B::红龙精华, 20}}, 40},
                           {"", {}, {{B::红龙精华, 20}, {B::司炉的诅咒, 50}}, 60},
                           {"", {}, {{B::红龙精华, 100}, {B::司炉的诅咒, 50}}, 0}}) {
        for (Unit* unit : {&me, &to}) {
            unit->registry.Clear();
            unit->summed.clear();
            fire.sides.ZhaiLuGongGongBeiDongList(unit->side);
        }
        for (const auto& [passive, value] : own) Give(me, passive, value);
        for (const auto& [passive, value] : enemies) Give(to, passive, value);
        skill->SName = name;
        EXPECT_EQ(me.GetSkillXiaoHao(*skill), cost) << name;
    }
}

TEST_F(Skills, CooldownsHaveTheirLimits) {
    const auto skill = New<Skill_ZhuDong>({.STime_CD = 10, .STime_shifa = 1});
    EXPECT_FLOAT_EQ(me.GetSkillCD(*skill), 10);
    Give(me, B::天赋·独狼, 1);  // a quarter less for who fights without a pet
    EXPECT_FLOAT_EQ(me.GetSkillCD(*skill), 7.5f);
    Give(to, B::红龙精华, 200);
    EXPECT_FLOAT_EQ(me.GetSkillCD(*skill), 2);  // a fifth is left
    Give(to, B::群体残废, 3);
    EXPECT_FLOAT_EQ(me.GetSkillCD(*skill), 5);
    Give(me, B::风之祝福, 100);
    EXPECT_FLOAT_EQ(me.GetSkillCD(*skill), 3);
    skill->SBeiDongList_ZengQiang.push_back(New<Skill_BeiDong>({.SName = "技·回响", .SValue = 100}));
    EXPECT_FLOAT_EQ(me.GetSkillCD(*skill), 0);
}

TEST_F(Skills, AnAuraOfItsSideMakesAUnitFaster) {
    const float before = me.GetCurrSuDu();
    Give(me, B::急速光环, 50);
    EXPECT_LT(me.GetCurrSuDu(), before);
}

TEST_F(Skills, EveryActionPausesItsUnitTheLongerTheHarderTheEncounter) {
    for (const auto& [strength, seconds] : {std::pair(1, 0.5f), {3, 0.5f}, {6, 0.8f}}) {
        run->TGuanQiaObj->GQiangDu = strength;
        EXPECT_FLOAT_EQ(me.JiSuanGongGongCD(), seconds);
    }
    for (const auto* element : {"副本·古神低语", "副本·蛛网重重"}) run->TDicList_Msg[element] = "1";
    EXPECT_FLOAT_EQ(me.JiSuanGongGongCD(), 2.3f);
}

TEST_F(Skills, AFullBarOfRagePaysForAnything) {
    for (const auto& [rage, cost, canPay] : {std::tuple(100, 150, true), {60, 60, true}, {59, 60, false}}) {
        me.nuQi = rage;
        EXPECT_EQ(me.CheckManZuXiaoHao(cost), canPay) << rage;
    }
}

TEST_F(Skills, InnerCooldownsAddUp) {
    me.SetNeiZhiCD("连发", 1);
    me.SetNeiZhiCD("连发", 1);
    EXPECT_TRUE(me.CheckNeiZhiCD("连发"));
    me.SetNeiZhiCD("连发", 0);
    EXPECT_FALSE(me.CheckNeiZhiCD("连发"));
}

TEST_F(Skills, LevelsAndWhatHidesDecideWhetherBlowsHit) {
    Give(to, B::飞行, 20);
    me.hero->HLevel = to.hero->HLevel = 30;
    EXPECT_EQ(MingZhongOn(me, to, 80, B::飞行), 60);
    EXPECT_EQ(MingZhongOn(me, to, 80, B::无实体), 80);
    me.hero->HLevel = 35;
    EXPECT_EQ(MingZhongOn(me, to, 80, B::无实体), 90);
    me.hero->HLevel = 25;
    EXPECT_EQ(MingZhongOn(me, to, 80, B::无实体), 70);
    Give(me, B::克服胆怯, 1);
    EXPECT_EQ(MingZhongOn(me, to, 80, B::无实体), 80);
}

TEST_F(Skills, TheStunnedDoNotEvade) {
    Give(to, B::钻地, 100);
    const int before = to.xue;
    me.DoFanJi(to);
    Land();
    EXPECT_EQ(to.xue, before);
    to.states.push_back(New<State>({{.StateType = K::昏迷}}));
    to.ZhaiLuStateDicList();
    me.DoFanJi(to);
    Land();
    EXPECT_LT(to.xue, before);
}

TEST_F(Skills, OnlyLongWeaponsParry) {
    Give(to, B::密不透风, 100);
    const auto isHit = [&] { return Strikes(me, to, {.isPuGong = true, .mingZhong = 100, .shanBi = 0}, nullptr); };
    to.wuQiType = "剑";
    EXPECT_TRUE(isHit());
    to.wuQiType = "长柄";
    EXPECT_FALSE(isHit());
}

TEST_F(Skills, AttacksLandAfterTheirFlightAndOnlyOrdinaryOnesTakeTime) {
    const int before = to.xue;
    me.DoFanJi(to);
    EXPECT_EQ(to.xue, before);
    EXPECT_EQ(me.currCD_PuGong, 0);
    Land();
    EXPECT_LT(to.xue, before);
    me.DoGongJi_PuTong();
    EXPECT_GT(me.currCD_PuGong, 0);
    EXPECT_GT(me.currCD_GongGong, 0);
}

TEST_F(Skills, AnAttackWhoseTargetHasLeftStillEndsItsLine) {
    run->TFireLogObj->FHeroDicList[me.HId()] = me.hero;
    me.bol_canHasLog = true;
    me.DoGongJi_PuTong();
    fire.board.Delone_hero_prefab(to);
    Land();
    EXPECT_EQ(run->TFireLogObj->FRecordList_shanghai.size(), 1u);
}

TEST_F(Skills, TheLogOfAnyBlowTellsWhatAShieldHasTaken) {
    run->TFireLogObj->FHeroDicList[me.HId()] = me.hero;
    me.bol_canHasLog = true;
    me.counters.currCount_LianJiDian = 3;
    me.hero->HShuXingObj->HGong_ziran = 1000;
    Give(me, B::毒爆, 100);
    to.dun = 1'000'000;
    for (const char* skill : {"剔骨", "舍命一击"}) me.DoGongJi_SKill_ForOther(Create(skill), {&to}, false);
    me.DoDuBao(me.id, 0);
    const auto& lines = run->TFireLogObj->FRecordList_shanghai;
    ASSERT_EQ(lines.size(), 3u);
    for (const auto& line : lines) EXPECT_NE(line->FResult.find("盾吸收全部"), Text::npos) << line->FResult;
}

TEST_F(Skills, WhoHasFallenIsStruckUntilItHasLeft) {
    to.DoSiWang(nullptr);
    me.DoGongJi_SKill_ForOther(Create("火球术"), {&to, &me});
    EXPECT_TRUE(me.counters.lastGongJi == to.id);
}

TEST_F(Skills, WhoBlundersHitsNobody) {
    Give(to, B::法术瓦解光环, 300);
    const int before = to.xue;
    me.DoGongJi_SKill_ForOther(Create("火球术"), {&to});
    Land();
    EXPECT_EQ(to.xue, before);
    EXPECT_EQ(me.counters.currCount_skill, 1);
}

TEST_F(Skills, ASpecialOnesVariantsReachItsCaster) {
    const auto skill = Create("力量衰竭");
    skill->SBeiDongList_ZengQiang.push_back(New<Skill_BeiDong>({.SName = "技·击退", .SValue = 100}));
    fire.board.TryMoveHeroGameObj(to, to.column, 4, true);
    const int mine = me.row;
    me.DoGongJi_SKill_ForOther(skill, {&to}, false);
    EXPECT_EQ(to.row, 4);
    EXPECT_EQ(me.row, mine + 1);
}

TEST_F(Skills, TheirVariantsMakeThemHitCritically) {
    me.held.clear();
    me.hero->HShuXingObj_EWai->HBaoJi = -100;
    to.hero->HShuXingObj->HXue = to.xue = 1'000'000;
    const auto skill = Create("顺劈斩");
    const auto strike = [&] {
        const int before = to.xue;
        for (int i = 0; i < 20; ++i) me.DoGongJi_SKill_ForOther(skill, {&to}, false);
        Land();
        return before - to.xue;
    };
    const int plain = strike();
    skill->SBeiDongList_ZengQiang.push_back(New<Skill_BeiDong>({.SName = NameOf(B::顺劈斩·残忍), .SValue = 200}));
    EXPECT_GT(strike(), 1.2 * plain) << plain;
}

TEST_F(Skills, SomeHealsDoMoreForTheWeak) {
    me.hero->HShuXingObj->HXue = 100'000;
    me.hero->HShuXingObj_EWai->HXue = 0;
    me.hero->HShuXingObj_EWai->HBaoJi = -100;
    for (const auto& [name, xue, heal] : {std::tuple(B::圣光术·救赎, 50'000, 1000),
                                          {B::圣光术·救赎, 49'000, 1200},
                                          {B::圣光术·神恩术, 10'000, 1000},
                                          {B::圣光术·神恩术, 9000, 6000}}) {
        const auto skill = Create("圣光术");
        skill->SValue = 1000;
        skill->SJiaCheng_ShuXing = 0;
        skill->SBeiDongList_ZengQiang.push_back(New<Skill_BeiDong>({.SName = NameOf(name), .SValue = 20}));
        me.xue = xue;
        me.DoGongJi_SKill_ForOther(skill, {&me}, false);
        EXPECT_EQ(me.xue - xue, heal) << NameOf(name);
    }
}

TEST_F(Skills, SomeAreThrownBackAtTheirCaster) {
    to.counters.currCount_FanShe_yuansu = 1;
    const int mine = me.xue, its = to.xue;
    const auto skill = Create("火球术");
    me.DoGongJi_SKill_ForOther(skill, {&to});
    Land();
    EXPECT_EQ(to.xue, its);
    Land();
    EXPECT_LT(me.xue, mine);
    EXPECT_EQ(to.counters.currCount_FanShe_yuansu, 0);
    EXPECT_EQ(skill->STime_CD_curr, 0);  // set off by an effect it takes no time
}

TEST_F(Skills, SpecialOnesActAtOnce) {
    struct Case {
        std::string_view skill;
        int xue, left;
    };
    for (const auto& [skill, xue, left] : {Case{"生命虹吸", 2, 2}, {"生命虹吸", 3, 2}, {"剔骨", 3, 3}}) {
        to.xue = xue;
        me.DoGongJi_SKill_ForOther(Create(skill), {&to});
        EXPECT_EQ(to.xue, left) << skill;
    }
    me.DoGongJi_SKill_ForOther(Create("吞噬幻影"), {&to});
    EXPECT_TRUE(to.isSiWang);
}

// --- The choice ---

namespace {

Ref<Skill_ZhuDong> Offer(std::string_view name, std::string_view sort, int priority, float seconds = 0) {
    return New<Skill_ZhuDong>({.SSort = sort,
                               .SName = name,
                               .SType_shanghai = "物",
                               .STime_shifa = seconds,
                               .SDuiXiang = "敌方",
                               .SWay = "顺位",
                               .SManYan = "四周",
                               .SMuBiaoCount_min = 1,
                               .SMuBiaoCount_max = 1,
                               .SYouXianJi = priority});
}

}  // namespace

TEST_F(Skills, TheMostUrgentOneIsTakenButSummonsComeFirst) {
    const auto dear = Offer("召唤", "召唤", 3);
    dear->SXiaoHao = 80;
    const auto tooDear = Offer("召唤", "召唤", 3);
    tooDear->SXiaoHao = 101;
    const auto cold = Offer("冷", "伤害", 1);
    cold->STime_CD_curr = 1;
    struct Case {
        std::vector<Ref<Skill_ZhuDong>> skills;
        std::string_view order, chosen;
    };
    for (const auto& [skills, order, chosen] :
         std::vector<Case>{{{Offer("缓", "伤害", 2), Offer("急", "伤害", 1, 5)}, "", "急"},
                           {{Offer("长", "伤害", 1, 5), Offer("短", "伤害", 1, 2)}, "", "短"},
                           {{Offer("前", "伤害", 1), Offer("后", "伤害", 1)}, "", "前"},
                           {{Offer("急", "伤害", 1), Offer("先", "伤害", 4), Offer("次", "伤害", 4)}, "无,先,次", "先"},
                           {{Offer("疗", "治疗", 1), Offer("缓", "伤害", 2)}, "", "缓"},  // nobody is hurt
                           {{cold, Offer("缓", "伤害", 2)}, "", "缓"},
                           {{Offer("急", "伤害", 1), dear}, "", ""},  // it saves up its rage
                           {{Offer("急", "伤害", 1), tooDear}, "", "急"},
                           {{Offer("零", "伤害", 0)}, "", ""}}) {
        me.hero->HSkillList_ZhuDong = skills;
        me.hero->HSkillOrderStr = order;
        me.nuQi = 0;
        const auto found = me.CheckAndGetSkillZhuDongObj();
        EXPECT_EQ(found ? found->SName : "", chosen) << skills[0]->SName;
    }
}

TEST_F(Skills, WhispersAndInterferenceMakeTheCastsOfEnemiesLonger) {
    Give(to, B::恶魔低语, 20);
    Give(to, B::法术干扰光环, 30);
    me.casting.targets = {to.id};
    me.DoGongJi_Skill(Offer("慢", "伤害", 1, 3));
    EXPECT_FLOAT_EQ(me.casting.skill->STime_shifa, 6);
}

TEST_F(Skills, AnInstantOneIsFreeOnceAndACastBarHoldsItsCost) {
    me.nuQi = 100;
    const auto instant = Offer("快", "伤害", 1), slow = Offer("慢", "伤害", 1, 3);
    for (const auto& skill : {instant, slow}) {
        skill->SXiaoHao = 30;
        skill->STime_CD = 8;
        me.casting.targets = {to.id};
        me.DoGongJi_Skill(skill);
        EXPECT_EQ(skill->STime_CD_curr, 8);
    }
    EXPECT_EQ(me.counters.currCount_skill, 1);
    EXPECT_TRUE(me.CheckIsShiFa());
    me.DoGongJi_SKill_ForOther(instant, {&to});  // not while it casts
    EXPECT_EQ(me.counters.currCount_skill, 1);
    to.DoSiWang(nullptr);
    EXPECT_FALSE(me.CheckSkillCanDo(*slow, {to.id}));
}
