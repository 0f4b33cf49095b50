// What a death sets off, what a battle's opening does, and who bursts or splits.
#include <set>

#include "Duel.h"
#include "TickUntil.h"
#include "model/GuanQia.h"
#include "model/TanSuo.h"
#include "model/ZhenFa.h"

// Checks what happens around a death, at the opening of a battle, and when units burst or split.
// Most deaths are played by calling DoSiWangFuJiaXiaoGuo directly: it runs the consequences
// without taking life or removing the unit, so one unit can fall several times in a test. Openings
// are run through Open, which puts exactly the named passives on a unit. Tests about leaving the
// board let real ticks pass instead.
class DeathAndOpening : public Duel {
protected:
    DeathAndOpening() {  // an attribute that a hero lacks doesn't grow
        for (Unit* unit : {&me, &to}) {
            HShuXing& base = *unit->hero->HShuXingObj;
            base.HGong_an = base.HGong_ziran = base.HFang_bing = 50;
        }
    }
    // With the passive on its bearer, and found as the holder of its side.
    void Hold(Unit& unit, BeiDong name, float value) {
        Give(unit, name, value);
        // Has to come after Give, because the holders of a side are found among what its units
        // have at this moment.
        fire.sides.ZhuCeTeShuLeiDicList();
    }
    // Writes the list directly, so one passive can stand in it twice, as the test of companions
    // needs. What the unit held before is gone.
    void Open(Unit& unit, const std::vector<std::pair<BeiDong, float>>& passives) {
        unit.held.clear();
        for (const auto& [name, value] : passives)
            unit.held.push_back({name, New<Skill_BeiDong>({.SName = NameOf(name), .SValue = value})});
        unit.DoKaiZhanEvent();
    }
    // Adds the difference to the present total, so it works whatever the value is made of: from
    // 1000 to 200 it adds -800.
    static void Set(Unit& unit, A name, int value) { unit.AddShuXingValueByName(name, value - unit[name]); }
    std::set<std::string> NamesOf(Side side) {
        std::set<std::string> names;
        for (const Unit* unit : fire.board.Getone_hero_prefabListByGuanXi(side)) names.insert(unit->hero->HName);
        return names;
    }
};

TEST_F(DeathAndOpening, DeathsAreFeltByThoseWhoWaitForThem) {
    // Who has the passive, and whose attribute is therefore read. The roles are fixed: to falls
    // and me has killed it.
    enum Who { kKiller, kFallen };
    struct Case {
        BeiDong name;
        float value;
        Who holder;
        A attribute;
        int gain;
    };
    Set(me, A::物伤, 200);
    Set(to, A::物伤, 200);
    for (const Case& c : {Case{B::杀戮之力, 7, kKiller, A::物伤, 7},         // the killer's own
                          Case{B::杀戮盛宴, 3, kKiller, A::物伤, 3},         // every enemy's
                          Case{B::食腐, 1, kKiller, A::物伤, 2},             // 2 at least
                          Case{B::食腐, 90, kKiller, A::物伤, 50},           // 50 at most
                          Case{B::天赋·冷酷攻击, 4, kKiller, A::自然伤, 4},  // the holder's on the other side
                          Case{B::轮回之愿, 5, kFallen, A::物伤, 5}}) {      // the holder's on its own side
        // The passive of an earlier case would answer this death as well.
        me.registry.Clear();
        me.model.Clear();
        to.registry.Clear();
        to.model.Clear();
        Unit& holder = c.holder == kKiller ? me : to;
        Hold(holder, c.name, c.value);
        // Earlier gains stay in the attribute, and 食腐 is expected to give the 2 and 50 of a bearer
        // that has 200.
        Set(me, A::物伤, 200);
        Set(to, A::物伤, 200);
        const int before = holder[c.attribute];
        to.DoSiWangFuJiaXiaoGuo(&me);
        EXPECT_EQ(holder[c.attribute] - before, c.gain) << NameOf(c.name);
    }
}

TEST_F(DeathAndOpening, WhoServesItsSideStillDoesWhenItHasLeft) {
    Hold(to, B::复仇火球, 100);
    to.hero->HSkillList_ZhuDong = {Create("火球术")};
    to.DoZhaoHuan({.ZZhaoHuanStr = "狼_狼_100"});
    Unit& comrade = *fire.board.Getone_hero_prefabListByGuanXi(Side::敌).back();
    ASSERT_NE(&comrade, &to);
    to.DoXiaoWang(nullptr, "");
    // Waits until the holder is really off the board, not merely marked as gone.
    TickUntil(fire, [&] { return !fire.board.Find(to.id); });
    // Read this late, so that only a fireball set off by the comrade's death can lower it.
    const int before = me.xue;
    comrade.DoSiWangFuJiaXiaoGuo(&me);
    Land();
    EXPECT_LT(me.xue, before);
}

TEST_F(DeathAndOpening, WhoVanishesIsOutOfTheRunAndNotDead) {
    run->TGuanQiaObj->GType = "聚集点";
    // The record that the run keeps of the hero. Vanishing brings its life to 0 but doesn't mark
    // it as dead; the blow further down does.
    const Hero& hero = *run->THeroList_wo.Find(&Hero::HId, me.HId());
    me.DoXiaoWang(&to, "活体爆破");
    EXPECT_EQ(hero.HPrecent_xue, 0);
    EXPECT_EQ(hero.HIsSiWang, 0);
    // Undoes the vanishing, so that the same unit can now die of a blow.
    me.isSiWang = false;
    me.xue = 1;
    me.AddXue(-100'000, {.from = to.id});
    EXPECT_EQ(hero.HIsSiWang, 1);
}

TEST_F(DeathAndOpening, TheFallenEndWhatTheyHaveBegun) {
    me.DoZhaoHuan({.ZZhaoHuanStr = "狼_狼_100"});  // or the battle would be over
    for (Unit* unit : fire.board.All()) unit->registry.Set(B::死物, 1);
    TickUntil(fire, [&] { return fire.currTotFireTime == 1; });
    const auto skill = Create(Z::火球术);
    // A cast that takes time, so that the death comes in the middle of it.
    skill->STime_shifa = 0.5f;
    me.casting.targets = {to.id};
    me.DoGongJi_Skill(skill);
    bool hasRun = false;
    // Captures a local by reference, which holds because the ticks that run it are all in this
    // test.
    me.Later(3, [&] { hasRun = me.isSiWang; });
    const int before = to.xue;
    me.DoSiWang(nullptr);
    TickUntil(fire, [&] { return !fire.board.Find(me.id); });
    // The skill counts as cast although its caster fell before it was finished.
    EXPECT_EQ(me.counters.currCount_skill, 1);
    me.DoFanJi(to);  // what it has set off before it left
    // Read between the blow back and its landing, so the last comparison proves that something
    // struck after the unit had left the board.
    const int struck = to.xue;
    Land();
    EXPECT_LT(struck, before);
    EXPECT_LT(to.xue, struck);
    for (int i = 0; i < 90; ++i) fire.Tick();
    EXPECT_TRUE(hasRun);
}

TEST_F(DeathAndOpening, WhomADeathCallsForAWhileFallsWithTheOthers) {
    to.hero->HSort = "鱼人";
    Hold(to, B::鱼人调令, 1);
    to.DoZhaoHuan({.ZZhaoHuanStr = "狼_狼_100", .ZShiChang_chixu = 30});
    to.AddXue(-100'000, {.from = me.id});
    std::set<std::string> called;
    // The fallen are still listed here, only no longer active. The wolf was there before and 鱼人援兵
    // was called by the death itself, and neither may fight on.
    for (const Unit* unit : fire.board.All())
        if (unit->side == to.side && unit != &to) {
            called.insert(unit->Name());
            EXPECT_FALSE(unit->IsActive());
        }
    EXPECT_EQ(called, (std::set<std::string>{"狼", "鱼人援兵"}));
}

TEST_F(DeathAndOpening, AFormationRaisesWhatItsNamesMean) {
    // Without a value of its own the recovery wouldn't grow, and the 7 would be lost.
    me.hero->HShuXingObj->HXue_add = 1;
    const int life = me[A::最大血量], speed = me[A::血恢复];
    run->TZhenFa_wo = New<ZhenFaForFire>({.ZShuXingName_zhu = "血量",
                                          .ZShuXingName_fu = "血量恢复",
                                          .ZShuXing_zhu = 40,
                                          .ZShuXing_fu = 7,
                                          .ZSkillObj1 = Skill_BaseManager::CreateSkill_BeiDongByName("隐秘行动", 1)});
    // The formation takes effect as the battle starts to run, so the values above are read before
    // the first tick.
    TickUntil(fire, [&] { return fire.currTotFireTime == 1; });
    EXPECT_EQ(me[A::最大血量], life + 40);
    EXPECT_EQ(me[A::血恢复], speed + 7);
    EXPECT_GT(me[B::隐秘行动], 0);
    EXPECT_EQ(me.GetStateCountByStateType(K::隐身), 0) << "who came without it has missed its moment";
}

TEST_F(DeathAndOpening, AFallMakesSkillsReadyOnceInABattle) {
    Hold(to, B::应激反应, 1);
    const auto skill = Skill_BaseManager::CreateSkill_ZhuDongByName("火球术", 1);
    to.hero->HSkillList_ZhuDong = {skill};
    // The first fall brings the cooldown from 7 to 0. The second leaves the 7 as it was, for the
    // passive has been spent.
    for (const int left : {0, 7}) {
        skill->STime_CD_curr = 7;
        to.DoSiWangFuJiaXiaoGuo(&me);
        EXPECT_EQ(skill->STime_CD_curr, left);
    }
}

TEST_F(DeathAndOpening, TheGreaterBearComesInPlaceOfTheBear) {
    const int most = me[A::最大血量];
    Give(me, B::恐怖巨熊, 1);
    Open(me, {{B::巨熊形态, 1}, {B::恐怖巨熊, 1}});
    Land();
    // Growth by half, once: if the lesser bear came as well, there would be more.
    EXPECT_EQ(me[A::最大血量], most + Round(0.5f * float(most)));
}

TEST_F(DeathAndOpening, WhoseSetMakesHimAWolfTakesTheFormThatHeHasLearntToo) {
    Open(me, {{B::猎豹形态, 1}, {B::狼人形态·套, 100}});
    Land();
    // The skill shows one form and the race the other, so neither has pushed the other out.
    EXPECT_TRUE(me.GetSkillZhuDongByName(Z::爪击));
    EXPECT_TRUE(me.Is(ZhongZu::狼人));
}

TEST_F(DeathAndOpening, SetsAreWholeOrNothing) {
    to.hero->HSort = "恶魔";
    // A value of 99 gives nothing at all and 100 gives the full 10; there is no share in between.
    for (const float value : {99.f, 100.f}) {
        to.AddBeiDongForFire(New<Skill_BeiDong>({.SName = NameOf(B::暗影供奉·套), .SValue = value}));
        fire.sides.ZhuCeTeShuLeiDicList();
        const int before = to[A::暗伤];
        to.DoSiWangFuJiaXiaoGuo(nullptr);
        EXPECT_EQ(to[A::暗伤], before + (value == 100 ? 10 : 0));
    }
}

TEST_F(DeathAndOpening, ACurseTakesTwoPointsAtLeast) {
    Set(me, A::护甲, 100);
    me.hero->HShuXingObj->HFang_bing = 10;
    me.hero->HShuXingObj_EWai->HFang_bing = 0;
    Give(to, B::咒怨之体, 5);
    to.DoSiWangFuJiaXiaoGuo(nullptr);
    // Five percent of 100 is 5. Of the ice resistance of 10 it would be half a point, so the least
    // of 2 applies and 8 remain.
    EXPECT_EQ(me[A::护甲], 95);
    EXPECT_EQ(me[A::冰抗], 8);
}

TEST_F(DeathAndOpening, TheWinnerOfADuelGrowsOnce) {
    Open(me, {{B::残酷决斗·套, 100}});
    // The opening marks the opponent with the id of its challenger, and its fall pays out by that
    // mark. The second fall finds nothing more to pay: 100 becomes 130, not more.
    EXPECT_EQ(to.counters.hId_juedou, me.id);
    Set(me, A::物伤, 100);
    to.DoSiWangFuJiaXiaoGuo(&me);
    to.DoSiWangFuJiaXiaoGuo(&me);
    EXPECT_EQ(me[A::物伤], 130);
}

TEST_F(DeathAndOpening, BurstsStrikeEveryEnemyWithinTheirLimits) {
    struct Case {
        std::vector<std::pair<BeiDong, float>> passives;
        int damage;
    };
    Set(me, A::最大血量, 10000);
    // Half of 10,000 would be 5000, but without passives the burst stops at 1000. 汁液破碎 doubles
    // that and 血毒 lets the whole 5000 through, while 死亡冲锋 with 50 adds half and 血肉爆破 with 1 a
    // tenth.
    for (const Case& c : {Case{{}, 1000}, Case{{{B::汁液破碎, 1}}, 2000}, Case{{{B::血毒, 1}}, 5000},
                          Case{{{B::死亡冲锋, 50}}, 1500}, Case{{{B::血肉爆破, 1}}, 1100}}) {
        me.registry.Clear();
        for (const auto& [name, value] : c.passives) Give(me, name, value);
        // Far above the greatest burst, so the loss is never cut short by a death.
        Set(to, A::最大血量, 20000);
        to.xue = 20000;
        me.xue = 10000;
        me.DoXueBao(50, me.id);
        EXPECT_EQ(20000 - to.xue, c.damage);
    }
}

TEST_F(DeathAndOpening, ASummonsBurstIsToldWithItsOwnersDeeds) {
    run->TFireLogObj->FHeroDicList[me.HId()] = me.hero;
    me.DoZhaoHuan({.ZZhaoHuanStr = "狼_狼_100"});
    Unit& wolf = *fire.board.All().back();
    Give(wolf, B::暗影爆炸, 100);
    wolf.DoAnYingBaoZha(me.id);
    const auto& lines = run->TFireLogObj->FRecordList_shanghai;
    ASSERT_EQ(lines.size(), 1u);
    // The wolf bursts, but the line carries the id of its owner.
    EXPECT_EQ(lines[0]->HId, me.HId());
}

TEST_F(DeathAndOpening, WhoSplitsLeavesTwoHalvesAsLongAsItIsStrong) {
    Give(to, B::分裂, 1);
    const int max = to[A::最大血量];
    // Marked by hand, since only the split is of interest; the fallen unit is no longer among
    // those of its side below.
    to.isSiWang = true;
    to.TryDoFenLie();
    Units halves = fire.board.Getone_hero_prefabListByGuanXi(to.side);
    ASSERT_EQ(halves.size(), 2u);
    for (Unit* half : halves) {
        EXPECT_NEAR((*half)[A::最大血量], max / 2, 1);
        // A half remembers the full life of the unit that split first, not its own, so its
        // weakness can be measured.
        EXPECT_EQ(half->HXue_ChuShi, max);
        EXPECT_TRUE(half->CheckIsZhaoHuanWu());
        EXPECT_EQ(half->HShiChang_cunhuo, 0);
    }
    // Given anew, so that it isn't a lack of the passive that prevents the second split.
    Give(*halves[0], B::分裂, 1);
    halves[0]->isSiWang = true;
    halves[0]->TryDoFenLie();  // too weak by now
    // The fallen half leaves nobody behind, and only the other one remains.
    EXPECT_EQ(fire.board.Getone_hero_prefabListByGuanXi(to.side).size(), 1u);
}

TEST_F(DeathAndOpening, OneStanceOfAFamily) {
    Set(me, A::物伤, 100);
    // The stance that stands first is taken: its 10 turns 100 into 110, and the second one is
    // passed over.
    Open(me, {{B::战斗姿态, 10}, {B::防御姿态, 10}});
    EXPECT_EQ(me[A::物伤], 110);
}

TEST_F(DeathAndOpening, ChangesOfTheOpening) {
    struct Case {
        BeiDong name;
        float value;
        A attribute;
        int before, after;
    };
    // From a start of 100 a percentage reads like points. 韧性 starts at 10 to tell them apart: 3
    // makes it 13, so here they are points.
    for (const Case& c : {Case{B::暗影形态, 10, A::暗伤, 100, 110}, Case{B::神圣形态, 10, A::暗伤, 100, 90},
                          Case{B::生存本能, 3, A::韧性, 10, 13}, Case{B::禁忌知识, 30, A::暗伤, 100, 70}}) {
        Set(me, c.attribute, c.before);
        Open(me, {{c.name, c.value}});
        EXPECT_EQ(me[c.attribute], c.after) << NameOf(c.name);
    }
    HShuXing& base = *me.hero->HShuXingObj;
    // Ice and fire share the lowest value. Only one of them is raised, to 25, and the other keeps
    // its 10.
    base.HFang_bing = base.HFang_huo = 10;
    base.HFang_ao = 20;
    base.HFang_an = 30;
    base.HFang_ziran = 40;
    Open(me, {{B::领主提携, 1}});
    EXPECT_EQ(base.HFang_bing, 25);
    EXPECT_EQ(base.HFang_huo, 10);
}

TEST_F(DeathAndOpening, SomeCompanionsComeForEachTimeThatTheyWereLearnt) {
    Open(me, {{B::雪人跟随, 1}, {B::雪人跟随, 1}, {B::天赋·幽灵狼, 1}, {B::天赋·幽灵狼, 1}});
    // Learnt twice, but it comes once; the wolves below come once for each entry.
    EXPECT_EQ(me.GetZhaoHuanWuList("雪人跟班").size(), 1u);
    EXPECT_EQ(me.GetZhaoHuanWuList("幽灵狼").size(), 2u);
}

// Whoever a rule calls has a template: nobody stays away.
TEST_F(DeathAndOpening, CompanionsCome) {
    for (const BeiDong name :
         {B::雪人跟随,     B::夜枭跟随,     B::蜥蜴跟随,   B::鱼人侍从,      B::毒蝎跟随,    B::狼卫跟随,   B::树人跟随,
          B::携带魅魔,     B::携带虚空行者, B::携带地狱犬, B::特色·恶魔领主, B::亡者统领,    B::白熊跟随,   B::管家跟随,
          B::风蛇跟随,     B::火炮跟随,     B::水元素跟随, B::傀儡跟随,      B::逝者跟随,    B::野性狼魂,   B::古神气息,
          B::堕落自然之力, B::私藏炸弹,     B::携带水元素, B::天赋·暗影之魔, B::天赋·龙骑士, B::天赋·幽灵狼}) {
        Open(me, {{name, 1}});
        const Units units = fire.board.Getone_hero_prefabListByGuanXi(me.side);
        // The unit itself is in the list, so more than one means that somebody came.
        EXPECT_GT(units.size(), 1u) << NameOf(name);
        // Empties the side again, or a companion of this case would let the next one pass. The
        // loop walks a list of its own, so units can be taken off the board meanwhile.
        for (Unit* unit : units)
            if (unit != &me) fire.board.Delone_hero_prefab(*unit);
        fire.board.ClearLeft();
    }
}
