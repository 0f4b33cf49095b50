// Whom units turn to, and that they stay with whom they have chosen.
#include "Duel.h"

// Checks the choice of targets, once by drawing many times in a battle of one against two, and
// once by throwing a skill back at a unit that is busy casting.
class MuBiao : public Duel {};

TEST_F(MuBiao, PassivesOfWhoTauntsDrawMoreBlows) {
    const auto other = CreateRun({.own = "人类战士", .enemies = "人类盗贼,人类牧师"});
    Fire three(*other, 1, nobody);
    const Random::Instead dice{three.dice};
    Unit& attacker = *three.board.Getone_hero_prefabListByGuanXi(Side::我).front();
    const Unit* first = attacker.GetKeGongJiHeroClassList(Way::顺位).front();
    const Units enemies = three.board.Getone_hero_prefabListByGuanXi(Side::敌);
    // The taunter is the enemy that didn't come first, so being drawn is due to the taunt.
    Unit& taunter = *(enemies[0] == first ? enemies[1] : enemies[0]);
    three.sides.SetChaoFeng(Side::敌, taunter.id);
    const auto count = [&] {
        int struck = 0;
        for (int i = 0; i < 2000; ++i) struck += attacker.GetKeGongJiHeroClassList(Way::顺位).front() == &taunter;
        // 2000 draws divided by 20 give percent; 40 more on the taunter turns 30 into 70.
        return struck / 20;
    };
    EXPECT_NEAR(count(), 30, 4);
    attacker.registry.Set(B::天赋·强化嘲讽, 40);
    EXPECT_NEAR(count(), 30, 4) << "the attacker's own don't count";
    taunter.registry.Set(B::天赋·强化嘲讽, 40);
    EXPECT_NEAR(count(), 70, 4);
}

TEST_F(MuBiao, ACastKeepsItsTargetsWhenASkillIsThrownBack) {
    // The skill thrown back must start without replacing these targets.
    to.casting = {.skill = Create("治疗术"), .targets = {to.id}, .isRunning = true};
    to.counters.currCount_FanShe = 1;
    me.DoGongJi_SKill_ForOther(Create("重击"), {&to});
    Land();
    EXPECT_EQ(to.counters.currCount_FanShe, 0);
    EXPECT_EQ(to.counters.currCount_skill, 1);
    EXPECT_TRUE(to.CheckIsShiFa());
    EXPECT_EQ(to.casting.targets, std::vector{to.id});
}
