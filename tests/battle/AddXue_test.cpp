// The road of hit points: what heals, what hurts, and who falls.
#include "Duel.h"
#include "battle/Roles.h"
#include "model/GuanQia.h"
#include "model/TanSuo.h"

class AddXue : public Duel {
protected:
    // Runs after Duel's constructor and clears the extra attributes set there. With 10,000 hit
    // points each, one percent is 100. Current hit points are held apart from the maximum, so both
    // are set.
    AddXue() {
        fire.player.ULevel_jindu = 60;
        for (Unit* unit : {&me, &to}) {
            *unit->hero->HShuXingObj_EWai = {};
            *unit->hero->HShuXingObj = {.HXue = 10'000, .HLan = 1000, .HGong_wu = 100, .HSuDu = 2};
            unit->xue = 10'000;
        }
    }
    // Takes the damage as a positive number and turns the sign, since AddXue heals with positive
    // amounts and hurts with negative ones.
    JiaXueResult Hurt(int damage, School school = School::物) {
        return to.AddXue(-damage, {.school = school, .from = me.id});
    }
    // Empties the three places that Give writes to for a unit. The sum of the side is not rebuilt
    // here; the next Give does that.
    void Forget(Unit& unit) {
        unit.registry.Clear();
        unit.model.Clear();
        unit.summed.clear();
    }
};

TEST_F(AddXue, HealsStopAtTheMaximumAndCanBecomeShield) {
    to.xue = 9900;
    // Without conversion to shield the full 300 is reported, though only 100 fit below the
    // maximum. With it, 100 is reported and the other 200 become shield.
    EXPECT_EQ(to.AddXue(300, {.from = me.id}).RealVal, 300);
    EXPECT_EQ(to.xue, 10'000);
    to.xue = 9900;
    EXPECT_EQ(to.AddXue(300, {.from = me.id, .yiChuZhuanDun = true}).RealVal, 100);
    EXPECT_EQ(to.dun, 200);
    // This state shrinks heals: 1 comes to nothing and is refused, while 3 still adds 1.
    to.AddState({.type = K::抗拒, .name = "抗拒", .seconds = 5});
    EXPECT_EQ(to.AddXue(1, {}).LogStr, "[无效]");
    to.xue = 100;
    to.AddXue(3, {});
    EXPECT_EQ(to.xue, 101);
}

TEST_F(AddXue, InOneWardOnlySkillsHealWell) {
    run->TDicList_Msg["副本·死亡教义"] = "50";
    // Leaves room for all three heals: 1000 + 500 + 1000 + 1000 = 3500, so the maximum never
    // distorts a result.
    me.xue = 1000;
    // The cut of 50 percent needs both the ward and a heal that is no skill. The second row
    // changes the heal, the third the place, and each then gets the full 1000.
    for (const auto& [place, name, healed] : {std::tuple(roles::kChaFang, "绷带", 500),
                                              {roles::kChaFang, "圣光术", 1000},
                                              {roles::kBingKu, "绷带", 1000}}) {
        run->TGuanQiaObj->GName = place;
        EXPECT_EQ(me.AddXue(1000, {.name = name, .from = me.id}).RealVal, healed) << place << name;
    }
}

TEST_F(AddXue, WhatDrainsLifeCountsAsDamageAndAsHealing) {
    run->TFireLogObj->FHeroDicList[me.HId()] = me.hero;
    me.xue = 100;
    for (int i = 0; i < 2; ++i) {
        to.AddXue(-50, {.name = "噬灵瘟疫", .from = me.id});
        me.AddXue(50, {.name = "噬灵瘟疫", .from = me.id});
    }
    std::vector<int> sums;
    for (const auto& tally : run->TFireLogObj->FShangHaiTongJiList) sums.push_back(tally->SShangHaiValue);
    // Two rounds of 50 must add up in the same two tallies, damage as -100 and healing as 100,
    // rather than open new ones.
    EXPECT_EQ(sums, (std::vector{-100, 100}));
}

TEST_F(AddXue, TheFallenAreCreditedWithTheirWoundsAndSummons) {
    run->TFireLogObj->FHeroDicList[me.HId()] = me.hero;
    me.DoZhaoHuan({.ZZhaoHuanStr = "恶魔卫士_恶魔卫士_100"});
    Unit& summoned = *fire.board.All().back();
    // Ids are copied while both units stand, because the references can't be used once ClearLeft
    // has dropped the units.
    const UnitId summon = summoned.id, fallen = me.id;
    me.DoSiWang(nullptr);
    to.AddXue(-50, {.name = "流血", .from = fallen});
    to.AddXue(-20, {.from = summon});
    fire.board.Delone_hero_prefab(me);
    fire.board.ClearLeft();
    to.AddXue(-50, {.name = "流血", .from = fallen});
    to.AddXue(-20, {.from = summon});
    summoned.AddXue(-30, {.name = "流血", .from = fallen});  // of his own side
    fire.board.Delone_hero_prefab(summoned);
    fire.board.ClearLeft();
    to.AddXue(-20, {.from = summon});
    std::vector<int> sums;
    for (const auto& tally : run->TFireLogObj->FShangHaiTongJiList) sums.push_back(tally->SShangHaiValue);
    // The bleeding counts 50 before and 50 after its source has left, the summon three times 20,
    // the last after its own removal. The 30 dealt to the summon by its own side is left out.
    EXPECT_EQ(sums, (std::vector{-100, -60}));
}

TEST_F(AddXue, WhatIsSpreadOverTimeComesInEqualShares) {
    // One share falls every two seconds: 6 or 7 seconds make three, so -601 gives -200 each, and 5
    // seconds make two of 45. A share below one point, or a time too short for a single beat,
    // gives 0.
    for (const auto& [amount, seconds, share] :
         {std::tuple(-601, 6, -200), {-601, 7, -200}, {90, 5, 45}, {-2, 6, 0}, {-601, 1, 0}}) {
        to.xue = 5000;
        to.AddXue_chixu(amount, seconds, me.id);
        // Beat applies one share without waiting, so it can be measured alone. The ticks
        // afterwards run out the time, and the entry must be gone.
        Beat(to);
        EXPECT_EQ(to.xue - 5000, share) << amount << " in " << seconds;
        for (int i = 0; i < seconds; ++i) to.Tick(kSecond);
        EXPECT_TRUE(to.list_chixukouxue.empty());
    }
}

TEST_F(AddXue, BeginnersAreSpared) {
    fire.player.ULevel_jindu = 25;
    me.AddXue(-1000, {});
    // At level 25 the player's unit loses 750 of 1000, while the enemy below takes its 1000 whole.
    EXPECT_EQ(me.xue, 9250);
    Hurt(1000);
    EXPECT_EQ(to.xue, 9000);
}

TEST_F(AddXue, SomeDamageEndsWithATag) {
    struct Case {
        BeiDong name;
        float value;
        int damage;
        School school;
        std::string_view tag;
        int left;
    };
    // Some rows sit on a threshold: 转化危机 acts at 2000, a fifth of the maximum, but not at 1999.
    // Rows with 20,000 damage would otherwise kill, and where the tag is empty the hit points left
    // tell the effect, such as 1000 for 稳固.
    for (const auto& [name, value, damage, school, tag, left] :
         {Case{B::免疫火伤, 1, 500, School::火, "[免疫]", 10'000}, Case{B::免疫火伤, 1, 500, School::冰, "", 9500},
          Case{B::免疫法伤, 1, 500, School::暗, "[免疫]", 10'000}, Case{B::免疫法伤, 1, 500, School::物, "", 9500},
          Case{B::转化危机, 1, 2000, School::物, "[转化危机]", 10'000},
          Case{B::转化危机, 1, 1999, School::物, "", 8001},
          Case{B::危机转移, 1, 5000, School::物, "[危机转移]", 10'000},
          Case{B::绝对防御, 100, 1001, School::物, "", 9999},
          Case{B::逃脱大师, 100, 20'000, School::物, "[逃脱]", 10'000}, Case{B::稳固, 1, 20'000, School::物, "", 1000},
          Case{B::假死, 10, 20'000, School::物, "[假死]", 10'000},
          Case{B::石化, 1, 20'000, School::物, "[石化]", 10'000},
          Case{B::特色·神圣防护, 1, 20'000, School::物, "[特色·神圣防护]", 10'000},
          Case{B::复生, 1, 20'000, School::物, "[复生]", 10'000}, Case{B::老兵不朽, 100, 100, School::物, "", 9999},
          Case{B::不灭金身, 1, 5100, School::物, "[不灭金身]", 5000},
          Case{B::永恒不灭, 1, 20'000, School::物, "", 1}}) {
        // The cases share one unit, so passives, hit points and states of the last case must go
        // first. States are cleared by hand, without DelState, hence the call to
        // ZhaiLuStateDicList afterwards.
        Forget(to);
        Give(to, name, value);
        to.xue = 10'000;
        to.states.clear();
        to.ZhaiLuStateDicList();
        EXPECT_EQ(Hurt(damage, school).LogStr, tag) << NameOf(name);
        EXPECT_EQ(to.xue, left) << NameOf(name) << " " << damage;
        EXPECT_FALSE(to.isSiWang);
    }
    Give(to, B::复生, 1);  // once in a run
    // Left over from the last case, this passive would hold the unit at 1 hit point and hide that
    // 复生 doesn't work again.
    to.registry.Erase(B::永恒不灭);
    EXPECT_TRUE(Hurt(20'000).IsSiWang);
}

TEST_F(AddXue, OnlyOneHitInATenthOfASecondReachesThePhased) {
    Give(to, B::相位转换, 1);
    // No tick passes between the two hits, so they fall in the same moment and the second is
    // turned away.
    Hurt(100);
    EXPECT_EQ(Hurt(100).LogStr, "[相位转换]");
    EXPECT_EQ(to.xue, 9900);
}

TEST_F(AddXue, TheShieldComesFirst) {
    Give(to, B::破盾重圆, 50);
    to.dun = 300;
    EXPECT_EQ(Hurt(300, School::火).RealVal, 0);
    EXPECT_EQ(to.dun, 0);
    to.dun = 100;
    // The shield takes 100 of the 300 and 200 reach the hit points; the passive then leaves a new
    // shield of 50. Above, damage equal to the shield leaves none.
    EXPECT_EQ(Hurt(300, School::火).RealVal, -200);
    EXPECT_EQ(to.xue, 9800);
    EXPECT_EQ(to.dun, 50);
}

TEST_F(AddXue, AGuardianFlameBurnsOneAlone) {
    me.DoZhaoHuan({.ZZhaoHuanStr = "狼_狼_100"});
    to.hero->HShuXingObj->HGong_huo = 1000;
    Give(to, B::庞然大物, 1);
    Give(to, B::烈焰守护, 1);
    // Makes sure two targets are in reach. Otherwise a single burning unit would prove nothing.
    ASSERT_EQ(to.GetKeGongJiHeroClassList(Way::顺位).size(), 2u);
    Hurt(2000);
    int burning = 0;
    for (const Unit* unit : fire.board.Getone_hero_prefabListByGuanXi(Side::我))
        burning += unit->GetStateCountByName(N::燃烧);
    EXPECT_EQ(burning, 1);
}

TEST_F(AddXue, ABigHitRunsThroughAllPhases) {
    // One hit leaves 2500 of 10,000, and the counter must stand at 3 at once, not move by one
    // phase per hit.
    Hurt(7500);
    EXPECT_EQ(to.counters.currJieDuan_precent, 3);
}

TEST_F(AddXue, APhaseSkillComesAtOnceOrNotAtAll) {
    // All three slots hold the same skill, so it doesn't matter which of them a phase calls for.
    to.hero->HSkillZhuDong_one = to.hero->HSkillZhuDong_two = to.hero->HSkillZhuDong_three = Create("火球术");
    to.casting = {.skill = Create("治疗术"), .isRunning = true};
    Hurt(3500);
    EXPECT_EQ(to.counters.currCount_skill, 0);
    EXPECT_TRUE(to.casting.isRunning);
    to.casting = {};
    to.AddState({.type = K::封印, .name = N::封印, .seconds = 2, .school = School::奥, .from = me.id});
    ASSERT_GT(to.GetStateCountByStateType(K::封印), 0);
    Hurt(2000);
    EXPECT_EQ(to.counters.currCount_skill, 0);
    while (!to.states.empty()) to.DelState(to.states.back(), true);
    Hurt(2000);
    // The hits leave 6500, 4500 and 2500. The first finds a cast running, the second a seal, and
    // neither skill is made up for later: the count is 1, not 3.
    EXPECT_EQ(to.counters.currCount_skill, 1);
}

TEST_F(AddXue, TheRunLearnsOfTheFallenAtOnce) {
    run->TGuanQiaObj->GType = "副本";
    const Text race = to.hero->HSort;
    EXPECT_TRUE(Hurt(20'000).IsSiWang);
    // A hit on the fallen is refused, so the list of the beaten keeps a single entry.
    EXPECT_EQ(Hurt(1).LogStr, "[无效]");
    ASSERT_EQ(run->THeroList_JiSha_temp.size(), 1u);
    EXPECT_EQ(run->THeroList_JiSha_temp[0]->JFromHeroId, me.HId());
    EXPECT_EQ(run->THeroList_JiSha_temp[0]->JIsSiWang, 1);
    EXPECT_EQ(run->TDicList_YuYan[race], 5);
    me.AddXue(-20'000, {.name = "毒爆", .from = to.id});
    EXPECT_EQ(run->THeroList_wo[0]->HPrecent_xue, 0);
    EXPECT_EQ(run->THeroList_wo[0]->HIsSiWang, 1);
    ASSERT_EQ(run->TSiWangLogList.size(), 1u);
    EXPECT_NE(run->TSiWangLogList[0].find("毒爆"), std::string::npos);
}

TEST_F(AddXue, WhoVanishesForNobodyCountsAsBeaten) {
    to.DoXiaoWang(nullptr, "超出边界");
    // The second call must add nothing: the entry is made once per unit, even without a killer.
    to.DoXiaoWang(nullptr, "超出边界");
    EXPECT_TRUE(to.isSiWang);
    EXPECT_EQ(run->THeroList_JiSha_temp.size(), 1u);
}
