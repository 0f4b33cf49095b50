// The damage of one hit, and what is left of it.
#include "Duel.h"
#include "model/FireModel.h"
#include "model/TanSuo.h"

// Checks the number that GetShangHaiVal gives for one hit between two evenly matched units. The
// constructor gives both the same life, mana and a physical attack of 1000, so a plain blow is
// worth 1000 and an expected 1100 reads as ten percent more. A test changes attributes, counters
// or passives and asks again through Hit. Nothing is restored between two calls, so changes add up
// within a test unless Forget is called.
class ShangHai : public Duel {
protected:
    ShangHai() {
        // Both sets of attributes are overwritten whole, the additional ones with nothing, so that
        // no value from Duel slips into the sums.
        for (Unit* unit : {&me, &to}) {
            Hero& hero = *unit->hero;
            *hero.HShuXingObj_EWai = {};
            *hero.HShuXingObj = {.HXue = 10'000, .HLan = 1000, .HGong_wu = 1000, .HSuDu = 2};
            unit->xue = 10'000;
            unit->lan = 1000;
            hero.HPinJie = 1;
            hero.HJingLi = 100;
        }
    }
    // This is the calculation alone: the damage isn't taken from the target. It still has effects,
    // since passives can charge the attacker's life or use up a count while it runs, so two calls
    // in a row may differ.
    int Hit(School school = School::物, const Skill_ZhuDong* skill = nullptr) {
        return me.GetShangHaiVal(to, school, 0, 0, 1, skill).damage;
    }
    // Drops the passives of both units between the cases of a loop. Hero attributes, states and
    // counters aren't touched here, so what a test sets before its loop holds for all its cases.
    void Forget() {
        for (Unit* unit : {&me, &to}) {
            unit->registry.Clear();
            unit->model.Clear();
            unit->summed.clear();
            fire.sides.ZhaiLuGongGongBeiDongList(unit->side);
        }
    }
};

// The percentages are summed before they are applied: 1000 * (100 + 30 - 10) / 100 is 1200, where
// one after the other they would give 1170. Armour of 300 leaves 800 of that. The critical hit
// comes last: 1440 is 800 * 1.8, which fits half as much again plus the 50 - 20 points of the two
// critical attributes.
TEST_F(ShangHai, PercentagesThenArmourThenTheCriticalHit) {
    me.counters.val_zengshang_temp = 30;
    to.counters.val_jianshang_temp = 10;
    me.counters.val_jianshang_temp = 50;  // spares its bearer alone
    EXPECT_EQ(Hit(), 1200);
    to.hero->HShuXingObj->HHuJia = 300;
    EXPECT_EQ(Hit(), 800);
    me.hero->HShuXingObj->HBaoShang = 50;
    to.hero->HShuXingObj->HBaoKang = 20;
    Give(me, B::天赋·致命偷袭, 1);
    const Unit::ShangHai hit = me.GetShangHaiVal(to, School::物, 0, 0, 1, nullptr);
    EXPECT_TRUE(hit.isBaoJi);
    EXPECT_EQ(hit.damage, 1440);
}

// The chance asked for is 100, yet about 700 of 1000 blows turn out critical. Such a count has a
// spread of about 14.5, so a tolerance of 60 is some four times that and the test rarely fails by
// bad luck.
TEST_F(ShangHai, SevenInTenBlowsAreCriticalAtMost) {
    int count = 0;
    for (int i = 0; i < 1000; ++i) count += me.GetShangHaiVal(to, School::物, 100, 0, 1, nullptr).isBaoJi;
    EXPECT_NEAR(count, 700, 60);
}

// Each step keeps the ones before it. Two levels are worth 100, and 天赋·骑士精神 on the target takes
// that away again. All shares are points of the same 1000: a higher rank turns 920 into 920 - 150
// = 770, while 85 percent of 920 would be 782. 天赋·战斗直觉 cancels the loss by rank but not the one by
// energy.
TEST_F(ShangHai, LevelRankAndEnergyCount) {
    to.hero->HLevel -= 2;
    EXPECT_EQ(Hit(), 1100);
    Give(to, B::天赋·骑士精神, 1);
    EXPECT_EQ(Hit(), 1000);
    me.hero->HJingLi = 59;
    EXPECT_EQ(Hit(), 920);
    to.hero->HPinJie = 2;
    EXPECT_EQ(Hit(), 770);
    Give(me, B::天赋·战斗直觉, 1);
    EXPECT_EQ(Hit(), 920);
}

TEST_F(ShangHai, PassivesOfBothCount) {
    struct Case {
        bool isMine;
        BeiDong name;
        float value;
        int damage;
    };
    // Set once, because Forget leaves heroes alone. The race is what 亡灵杀手 answers and 龙类杀手
    // doesn't, and 冰冷之爪Ⅱ with 10 adds ten percent of the 500 ice attack, hence 1050.
    to.hero->HSort = "亡灵";
    to.hero->HLingDaoLi = me.hero->HLingDaoLi + 5;
    me.hero->HShuXingObj->HGong_bing = 500;
    // Some rows show limits rather than plain percentages: 生命之力 gives 10 percent for a value of 1
    // and stops at 50 for 90, 异种甲壳 with 90 takes only 80, and 防御姿态 takes 15 even with a value of
    // 0. 火焰强化 and 魔法抵抗 change nothing, since the blow is physical.
    for (const auto& [isMine, name, value, damage] : {Case{true, B::怪力, 10, 1100},
                                                      {true, B::戍卫, 10, 900},
                                                      {true, B::武器·增幅, 10, 1100},
                                                      {true, B::亡灵杀手, 10, 1100},
                                                      {true, B::龙类杀手, 10, 1000},
                                                      {true, B::火焰强化, 10, 1000},
                                                      {true, B::孤勇, 10, 1400},
                                                      {true, B::狂乱之击·套, 100, 1350},
                                                      {true, B::生命之力, 1, 1100},
                                                      {true, B::生命之力, 90, 1500},
                                                      {true, B::巨人杀手, 10, 1050},
                                                      {true, B::冰冷之爪Ⅱ, 10, 1050},
                                                      {true, B::血之诅咒, 10, 1100},
                                                      {true, B::王者之拥, 1, 10'000},
                                                      {false, B::伤害减免, 10, 900},
                                                      {false, B::鲁莽, 10, 1100},
                                                      {false, B::防御姿态, 0, 850},
                                                      {false, B::异种甲壳, 90, 200},
                                                      {false, B::魔法抵抗, 50, 1000}}) {
        Forget();
        Give(isMine ? me : to, name, value);
        EXPECT_EQ(Hit(), damage) << NameOf(name) << " " << value;
    }
}

TEST_F(ShangHai, SomeDefencesGrowWithTheAttackersStrength) {
    // The shield, the two attacks and the count stay for all cases, as Forget removes none of
    // them.
    to.AddState({.type = K::火盾, .name = "火盾", .seconds = 9, .value = 10, .school = School::火});
    me.hero->HShuXingObj->HGong_shensheng = me.hero->HShuXingObj->HGong_huo = 1000;
    me.counters.currCount_fanji = 3;
    // 神圣使命 takes 20 percent for a value of 2, but for 9 it stops at 25.
    for (const auto& [name, value, damage] :
         {std::tuple(B::神圣使命, 2, 800), {B::神圣使命, 9, 750}, {B::赤霞护体, 1, 900}, {B::挂牌熊的庇护, 1, 940}}) {
        Forget();
        Give(to, name, float(value));
        EXPECT_EQ(Hit(), damage) << NameOf(name) << " " << value;
    }
}

TEST_F(ShangHai, KnowingARaceHelpsAgainstNoOther) {
    // Put straight into the summed list, because this passive needs the name of a race beside its
    // value.
    me.summed.push_back({B::种族克制, "亡灵", 10});
    to.hero->HSort = "人类";
    EXPECT_EQ(Hit(), 1000);
    to.hero->HSort = "亡灵";
    EXPECT_EQ(Hit(), 1100);
}

// Only the target is a pirate. The attacker's song therefore changes nothing, while the song on
// the target's own side takes ten percent off the blow.
TEST_F(ShangHai, ASongHelpsThePiratesOfItsSide) {
    Give(to, B::海盗, 1);
    Give(me, B::海盗之歌, 10);
    EXPECT_EQ(Hit(), 1000);
    Give(to, B::海盗之歌, 10);
    EXPECT_EQ(Hit(), 900);
}

TEST_F(ShangHai, WhatIsPaidForDamageIsPaidBeforeItLands) {
    Give(me, B::透支生命, 100);
    EXPECT_EQ(Hit(), 1100);
    // The price is taken while the damage is still being calculated; the target's life is whole
    // because Hit lands nothing.
    EXPECT_LT(me.xue, 10'000);
    EXPECT_EQ(to.xue, 10'000);
}

// The first calculation is halved and uses up the single count, so the second gives the plain
// value although the passive is still held.
TEST_F(ShangHai, ADefenceWearsOffWithItsBearersCount) {
    const int plain = Hit();
    Give(to, B::虚无形态, 50);
    to.counters.currCount_xuwuxingtai = 1;
    EXPECT_EQ(Hit(), plain / 2);
    EXPECT_EQ(Hit(), plain);
}

// The lead of 5 times the dungeon's 10 is 50, added after the passive has turned 1000 into 3000.
// Were it multiplied as well, the result would be 3150.
TEST_F(ShangHai, WhatADungeonAddsIsNotMultiplied) {
    run->TDicList_Msg["副本·强者为尊"] = "10";
    me.hero->HLingDaoLi = to.hero->HLingDaoLi + 5;
    me.hero->HShuXingObj->HGong_huo = 1000;
    Give(me, B::焚烧灵魂, 100);
    EXPECT_EQ(Hit(School::火), 3050);
}

TEST_F(ShangHai, VariantsOfASkillCountForIt) {
    const auto skill = Create("盾击");
    // With no scaling by attributes the skill is worth its own 1000, and the rest comes from the
    // variant: 5 for each of the 4 blows received is 20 percent.
    skill->SValue = 1000;
    skill->SJiaCheng_ShuXing = 0;
    skill->SBeiDongList_ZengQiang.push_back(New<Skill_BeiDong>({.SName = NameOf(B::盾击·复仇), .SValue = 5}));
    me.counters.currCount_BeiGongJi = 4;
    EXPECT_EQ(Hit(School::物, &*skill), 1200);

    // A reference to the one entry in the list, so that each case overwrites the variant instead
    // of adding another.
    const auto& variant = skill->SBeiDongList_ZengQiang.back();
    to.hero->HPinJie = 2;
    const int plain = 850;  // against a higher rank
    // 夹击·腰斩 asks for less than half of the life: at exactly 5000 of 10,000 it is silent, at 4900
    // it counts. 正义追击·无畏 counts at full life.
    for (const auto& [name, xue, damage] : {std::tuple(B::夹击·腰斩, 5000, plain),
                                            {B::夹击·腰斩, 4900, plain + 100},
                                            {B::正义追击·无畏, 10'000, plain + 100}}) {
        *variant = {.SName = NameOf(name), .SValue = 10};
        to.xue = xue;
        EXPECT_EQ(Hit(School::物, &*skill), damage) << NameOf(name);
    }
}

// Skills ask for attack by their own scaling.
TEST_F(ShangHai, PassivesLendSkillsAttack) {
    struct Case {
        BeiDong name;
        float value;
        std::string_view skill;
        School school;
        int more;
    };
    // 天赋·光明审判 lends the target's dark attack: half of 300 is the 150 expected below.
    to.hero->HShuXingObj->HGong_an = 300;
    for (const auto& [name, value, skill, school, more] : {Case{B::天赋·先祖知识, 20, "火球术", School::火, 100},
                                                           {B::天赋·先祖知识, 20, "审判", School::神圣, 0},
                                                           {B::天赋·神圣之力, 20, "审判", School::神圣, 100},
                                                           {B::天赋·光明审判, 1, "审判", School::神圣, 150},
                                                           {B::天赋·光明审判, 1, "火球术", School::火, 0}}) {
        Forget();
        const auto with = Create(skill);
        with->SValue = 1000;
        // Half of the lent attack reaches the damage, so 20 percent of 1000 shows as 100. A
        // passive that doesn't suit the skill shows as 0.
        with->SJiaCheng_ShuXing = 0.5f;
        const int before = Hit(school, &*with);
        Give(me, name, value);
        EXPECT_EQ(Hit(school, &*with) - before, more) << NameOf(name) << " " << skill;
    }
}

TEST_F(ShangHai, BlocksLeaveAPart) {
    to.hero->HShuXingObj->HGeDang = 100;
    to.model.Clear();
    me.hero->HLevel = to.hero->HLevel;
    // Ten more leaves half of the blow. Sixty more would leave nothing if it went on like that,
    // but the part taken stops at 80 percent.
    for (const auto& [more, left] : {std::pair(10, 500), {60, 200}}) {
        to.hero->HShuXingObj->HGeDangJiaCheng = more;
        int least = 1000;
        for (int i = 0; i < 50; ++i) {  // the chance has its limit
            bool isGeDang;
            const int damage = me.ChuLiGeDangVal(1000, School::物, to, isGeDang);
            EXPECT_EQ(damage, isGeDang ? left : 1000);
            least = std::min(least, damage);
        }
        // Without this, fifty blows that were never blocked would pass too.
        EXPECT_EQ(least, left);
    }
}

TEST_F(ShangHai, AWallAddsToWhateverABlockIs) {
    to.hero->HShuXingObj_EWai->HGeDang = 0;
    Give(to, B::天赋·盾墙, 30);
    // The numbers fit this order: the unit's own block is held to 60, the wall adds 30 when life
    // is at 40 percent but not at 60, and only then is the sum raised to zero. So 80 becomes 60 +
    // 30 = 90, and -40 becomes -10 and then 0. Raising it to zero first would give 30.
    for (const auto& [block, percent, result] :
         {std::tuple(-20, 40, 10), {-40, 40, 0}, {80, 40, 90}, {80, 60, 60}, {-20, 60, 0}}) {
        to.hero->HShuXingObj->HGeDang = block;
        to.xue = to[A::最大血量] * percent / 100;
        EXPECT_EQ(to[A::格挡], result) << block;
    }
}

TEST_F(ShangHai, WoundsAndCuresOverTimeHaveTheirLeast) {
    // A share of 0.001 of 1000 would be a single point, so the least amounts step in: 10 for a
    // wound, 5 for a cure. A negative share means a cure and gives a negative result.
    EXPECT_EQ(to.GetShiXueValueByShangHaiType(me, 0.001f, School::物), 10);
    EXPECT_EQ(to.GetShiXueValueByShangHaiType(me, -0.001f, School::物), -5);
    EXPECT_EQ(to.GetShiXueValueByShangHaiType(me, -0.5f, School::物), -500);
    EXPECT_FALSE(me.GetPanDingResult(K::昏迷, 0, to));
}

TEST_F(ShangHai, APirateInFrontSheltersItsFriends) {
    Give(to, B::贼窝避祸, 1);
    EXPECT_EQ(me.GetJiSuanResult_wu(to, false), 1000);
    FireModel pirate{.HGuanXi = "敌",
                     .HRowNum = 4,
                     .HColNum = to.column,
                     .HXue_curr = 10,
                     .HObj = CreateRun({.own = "狼"})->THeroList_wo[0]};
    // The shelterer needs row 4 of the target's column, so a target that stands there itself steps
    // back before the other is loaded.
    if (to.row == 4) fire.board.TryMoveHeroGameObj(to, to.column, 3, true);
    Unit& shelter = fire.board.LoadOne_HeroFireModel(pirate);
    // Somebody in front isn't enough: the damage drops to 1 only when that unit is a pirate too.
    EXPECT_EQ(me.GetJiSuanResult_wu(to, false), 1000);
    Give(shelter, B::海盗, 1);
    EXPECT_EQ(me.GetJiSuanResult_wu(to, false), 1);
    EXPECT_EQ(Hit(), 1);
}

// Each passive alone, on both sides, in blows and skills of all schools: nothing breaks off.
TEST_F(ShangHai, EveryPassiveLetsAHitComeThrough) {
    const auto skill = Create("火球术");
    // Index 0 is passed over, and the first index without a name ends the loop, so passives added
    // to the enumeration are covered without a change here.
    for (size_t i = 1; !NameOf(BeiDong(i)).empty(); ++i) {
        Forget();
        for (Unit* unit : {&me, &to}) Give(*unit, BeiDong(i), 100);
        for (const School school : kSchools) {
            EXPECT_GE(Hit(school), 0) << NameOf(BeiDong(i));
            EXPECT_GE(Hit(school, &*skill), 0) << NameOf(BeiDong(i));
        }
        // A passive may have cost life or killed its bearer, and the next one has to start with
        // two living units.
        me.xue = to.xue = 10'000;
        me.isSiWang = to.isSiWang = false;
    }
}

// --- Whom a skill reaches ---

TEST_F(ShangHai, SkillsReachThoseTheyAreFor) {
    struct Case {
        std::string_view skill;
        Units targets;
    };
    for (const auto& [skill, targets] : {Case{"火球术", {&to}},
                                         {"圣光术", {&me}},
                                         {"生命返照", {&me}},
                                         {"剔骨", {&to}},
                                         {"舍命一击", {&to}},
                                         {"吞噬幻影", {}},
                                         {"法力爆破", {&to}}})
        EXPECT_EQ(me.GetClassHeroListBySkillZhuDong(*Create(skill)), targets) << skill;
    // Half of its life is too little for the caster of 舍命一击, and 法力爆破 finds nobody when the enemy
    // has no mana left. Both found a target above, so only these two values make the difference.
    me.xue = 5000;
    to.lan = 0;
    EXPECT_TRUE(me.GetClassHeroListBySkillZhuDong(*Create("舍命一击")).empty());
    EXPECT_TRUE(me.GetClassHeroListBySkillZhuDong(*Create("法力爆破")).empty());
}
