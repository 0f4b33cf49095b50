// What follows an attack, a critical hit, a heal, a dodge, a counter, a kill, and what answers a hit.
#include "Duel.h"
#include "battle/Blows.h"
#include "model/TanSuo.h"

// Calls the handler of each event directly and compares health, cooldowns, states and counters of
// the two fighters. In Attack me is the one who strikes; in BeHit me is struck and to is the
// attacker. Passives come from Hold or Give and states from PutOn. Since nothing is reset between
// calls within a test, later checks often build on earlier ones.
class Reactions : public Duel {
protected:
    // At half of 10'000 health both a gain and a loss can be seen. Both become 法师, so a test about
    // another class sets it itself.
    Reactions() {
        for (Unit* unit : {&me, &to}) {
            unit->held.clear();
            unit->hero->HZhiYe = "法师";
            unit->hero->HShuXingObj->HXue = 10'000;
            unit->xue = 5000;
        }
    }
    // Enters the passive twice, in the registry and in held, so it is found whichever of the two a
    // handler looks at. Tests that need only the registry call Give.
    void Hold(Unit& unit, BeiDong name, float value, std::string_view fuJia = {}) {
        Give(unit, name, value);
        unit.held.push_back({name, New<Skill_BeiDong>({.SName = NameOf(name), .SFuJiaMsg = fuJia, .SValue = value})});
    }
    static void PutOn(Unit& unit, K type, std::string_view name, float value, School school, bool isFixed = false) {
        auto state = New<State>();
        state->StateType = type;
        state->StateName = name;
        state->StateVal = value;
        state->school = school;
        state->ShangHaiType = NameOf(school);
        // The mark that keeps a state from being removed in the ordinary way.
        if (isFixed) state->SFuJiaMsgList["无法移除"] = 1;
        unit.states.push_back(state);
        // Values by type are looked up in tables that this call makes from the states, so it must
        // follow each change of the list.
        unit.ZhaiLuStateDicList();
    }
    // Replaces all skills. The seconds are what is left of the cooldown, not its full length.
    void Learn(Unit& unit, std::initializer_list<std::pair<std::string_view, float>> skills) {
        unit.hero->HSkillList_ZhuDong.clear();
        for (const auto& [name, seconds] : skills) {
            unit.hero->HSkillList_ZhuDong.push_back(Create(name));
            unit.hero->HSkillList_ZhuDong.back()->STime_CD_curr = seconds;
        }
    }
    float CDOf(const Unit& unit, size_t skill) { return unit.hero->HSkillList_ZhuDong[skill]->STime_CD_curr; }
    void Attack(int damage = 100, bool isPuGong = true, bool mayTrigger = true) {
        me.ChuLiGongJiFuJiaXiaoGuo(to, damage, School::物, isPuGong, mayTrigger);
    }
    void BeHit(int damage = 100, School school = School::物, bool isPuGong = true) {
        me.ChuLiBeiGongJiFuJiaXiaoGuo(to, damage, school, isPuGong);
    }
};

// --- After an attack ---

TEST_F(Reactions, SomeFollowBlowsSomeSkillsAndNoneWhatWasSetOff) {
    // One blow brings 9'995 and a second would make 19'990, but the store is full at 10'000. The
    // attack that may set off nothing adds none.
    Hold(me, B::剑道, 9'995);
    Hold(me, B::特色·疾风骤雨, 100);
    me.currCD_PuGong = 2;
    Attack(100, true, false);
    EXPECT_EQ(me.counters.val_jiandaoleiji, 0);
    Attack(100, true);
    Attack(100, true);
    EXPECT_EQ(me.counters.val_jiandaoleiji, 10'000);
    EXPECT_EQ(me.currCD_PuGong, 2);
    // Only a skill ends the wait for the next normal attack; the blows before it left the 2
    // seconds alone.
    Attack(100, false);
    EXPECT_EQ(me.currCD_PuGong, 0);
}

TEST_F(Reactions, TheFirstSkillThatWaitsNotTooLongIsReadyAgain) {
    struct Case {
        BeiDong name;
        float first, second;  // what is left of 7 and 5 seconds
    };
    me.wuQiType = "弓";
    Give(me, B::狂暴姿态, 1);
    // 狂野之弦 passes over the skill with 7 seconds and readies the one with 5. The next two take the
    // first skill, and 连环之击 takes half a second off it. In each row the other skill stays as it
    // was.
    for (const auto& [name, first, second] :
         {Case{B::天赋·狂野之弦, 7, 0}, {B::特色·姿态掌握, 0, 5}, {B::打磨战技, 0, 5}, {B::连环之击, 6.5f, 5}}) {
        me.held.clear();
        Hold(me, name, 100);
        Learn(me, {{"火球术", 7}, {"寒冰箭", 5}});
        Attack();
        EXPECT_EQ(CDOf(me, 0), first) << NameOf(name);
        EXPECT_EQ(CDOf(me, 1), second) << NameOf(name);
    }
}

TEST_F(Reactions, ChainsOfLightningShareOneCooldown) {
    Hold(me, B::组合·雷切, 100);
    Hold(me, B::旋涡武器, 100);
    Attack();
    // Both passives are certain to act, yet the first to do so makes the other wait.
    EXPECT_EQ(me.counters.currCount_skill, 1);
}

TEST_F(Reactions, WarriorsGainRageWhateverBecomesOfTheBlow) {
    me.hero->HZhiYe = "战士";
    me.nuQi = 0;
    // Neither damage of 0 nor a blow that may set off nothing keeps the rage away.
    Attack(0, true, false);
    const int plain = me.nuQi;
    Give(me, B::狂暴姿态, 100);
    Attack(0, true, false);
    // Rage isn't reset in between: the first blow gave one share and the second, doubled by the
    // stance, two more.
    EXPECT_EQ(me.nuQi, 3 * plain);
}

// --- Critical hits ---

TEST_F(Reactions, CriticalBlowsSkillsAndHealsBringDifferentThings) {
    struct Case {
        int currType;
        bool isPuGong;
        int heal;
        bool isHidden;
    };
    Give(me, B::狂暴恢复, 100);
    Give(me, B::天赋·野性本能, 1);
    // The heal comes only with type 0 that isn't a normal attack, while hiding comes with both
    // rows that aren't normal attacks.
    for (const auto& [currType, isPuGong, heal, isHidden] :
         {Case{1, true, 0, false}, {0, false, 500, true}, {1, false, 0, true}}) {
        // Clears the hiding of the row before, also from the tables, or the next row would still
        // find it.
        me.states.clear();
        me.ZhaiLuStateDicList();
        me.xue = 1000;
        me.ChuLiBaoJiFuJiaXiaoGuo(to, 800, School::物, currType, isPuGong);
        EXPECT_EQ(me.xue, 1000 + heal);
        EXPECT_EQ(me.GetStateCountByStateType(K::隐身) > 0, isHidden);
    }
}

// --- Heals, and what reaches allies ---

TEST_F(Reactions, HealsAddShieldsByTheHealersNeedAndTheCount) {
    const auto heal = Create("治疗术");
    heal->SBeiDongList_ZengQiang.push_back(New<Skill_BeiDong>({.SName = "治疗术·绝望祷言", .SValue = 10}));
    // The shield is 10% of the 500 healed, but only for a target below 50 percent: 50 gives
    // nothing, 49 gives 50.
    me.ChuLiZhiLiaoFuJiaXiaoGuo(to, heal, 500, 50);
    EXPECT_EQ(to.dun, 0);
    me.ChuLiZhiLiaoFuJiaXiaoGuo(to, heal, 500, 49);
    EXPECT_EQ(to.dun, 50);

    Hold(me, B::天赋·圣光庇护, 2);
    // The shield isn't reset between rows. The second 圣光术 adds the full 500 to the 50 there
    // already, the first and the third add nothing.
    for (const auto& [count, dun] : {std::pair(1, 50), {2, 550}, {3, 550}}) {
        me.counters.totCount_shengguangshu = count;
        me.ChuLiZhiLiaoFuJiaXiaoGuo(to, Create("圣光术"), 500, 100);
        EXPECT_EQ(to.dun, dun) << count;
    }
}

TEST_F(Reactions, AlliesLoseWhatHarmsThem) {
    struct Case {
        BeiDong name;
        std::string_view skill;
        size_t left;
    };
    // Of the four states one can't be removed and one is a bonus, so 2 are left by a removal that
    // respects both. 圣光壁垒 leaves just 1, and 青涩祷言 takes a single one. With a skill that doesn't
    // belong to the passive all 4 stay.
    for (const auto& [name, skill, left] : {Case{B::洗涤心灵, "真言术盾", 2},
                                            {B::洗涤心灵, "圣光术", 4},
                                            {B::天赋·圣光壁垒, "真言术盾", 1},
                                            {B::青涩祷言, "治疗术", 3},
                                            {B::青涩祷言, "真言术盾", 4}}) {
        me.held.clear();
        Hold(me, name, 10);
        to.states.clear();
        PutOn(to, K::生命流失, N::中毒, -10, School::自然, true);
        PutOn(to, K::伤害, N::战吼, 10, School::物);
        PutOn(to, K::生命流失, N::流血, -10, School::物);
        PutOn(to, K::昏迷, N::昏迷, 0, School::物);
        me.ChuLiSkillForDuiYouXiaoGuo(to, Create(skill), 19);
        EXPECT_EQ(to.states.size(), left) << NameOf(name) << " " << skill;
    }
    EXPECT_EQ(to.dun, 1);  // of 青涩祷言, without a fraction
}

// --- Being hit ---

TEST_F(Reactions, EveryFourthHitAndSmallOnesCount) {
    Hold(me, B::痛中取乐, 10);
    // 11 damage is too much for 痛中取乐, 10 is small enough and heals a tenth of 10'000.
    BeHit(11);
    EXPECT_EQ(me.xue, 5000);
    BeHit(10);
    BeHit(10);  // it waits a second
    EXPECT_EQ(me.xue, 6000);
    Hold(me, B::秋后算账, 1);
    Learn(me, {{"灭世重锤", 0}});
    // The three hits above count too, so this is the fourth and starts the skill. The fifth
    // doesn't.
    BeHit();
    EXPECT_EQ(me.counters.currCount_skill, 1);
    BeHit();
    EXPECT_EQ(me.counters.currCount_skill, 1);
}

TEST_F(Reactions, SomeThriveOnASchool) {
    for (const auto& [name, school] : {std::pair(B::至阴之体, School::冰), {B::至阳之体, School::火}}) {
        me.held.clear();
        Hold(me, name, 50);
        me.xue = 5000;
        // The handler doesn't take the damage itself from health, so 5000 stays. With the right
        // school half of the 200 is gained.
        BeHit(200, School::物);
        EXPECT_EQ(me.xue, 5000) << NameOf(name);
        BeHit(200, school);
        EXPECT_EQ(me.xue, 5100) << NameOf(name);
    }
}

TEST_F(Reactions, AttackersPayForTheirHits) {
    struct Case {
        BeiDong name;
        float value;
        School school;
        int loss;
        float delay;
    };
    me.hero->HShuXingObj->HGong_huo = 1000;
    // Without resistance the losses in the table are exact.
    to.hero->HShuXingObj->HFang_huo = to.hero->HShuXingObj->HFang_an = 0;
    // loss is what the attacker's health pays, delay what is added to the wait for his next normal
    // attack. 法术还击 has nothing to answer when the hit is of school 物.
    for (const auto& [name, value, school, loss, delay] : {Case{B::奥术反伤, 30, School::物, 30, 0},
                                                           {B::大地的堕落, 100, School::物, 200, 0},
                                                           {B::法术还击, 100, School::物, 0, 0},
                                                           {B::粘性躯壳, 0.5f, School::物, 0, 0.5f},
                                                           {B::粘性之网, 1, School::物, 0, 1},
                                                           {B::缠绕之藤, 2, School::物, 0, 2}}) {
        me.held.clear();
        Hold(me, name, value);
        to.xue = 5000;
        to.currCD_PuGong = 0;
        BeHit(200, school);
        EXPECT_EQ(5000 - to.xue, loss) << NameOf(name);
        EXPECT_EQ(to.currCD_PuGong, delay) << NameOf(name);
    }
}

TEST_F(Reactions, AFireShieldThatGrowsBurnsMoreFromTheNextStateOn) {
    PutOn(me, K::火盾, N::火盾, 100, School::火);
    Give(me, B::祥瑞庇护, 10);
    BeHit();
    // The hit makes the shield grow, but the value by type comes from tables made before it. The
    // next PutOn makes them anew, and then 120 shows.
    EXPECT_EQ(me.GetStateShuXingValByType(K::火盾), 100);
    PutOn(me, K::护甲, "甲", 5, School::物);
    EXPECT_EQ(me.GetStateShuXingValByType(K::火盾), 120);
}

TEST_F(Reactions, TheFirstSchoolIsRememberedAndStoresAreSpentWhole) {
    Hold(me, B::趋吉避凶, 1);
    Hold(me, B::魔能吸收, 100);
    // 4999 is still kept whole. With 700 more the store is spent down to 0, with no remainder
    // carried over.
    BeHit(4999, School::火);
    EXPECT_EQ(me.counters.totValue_monengxishou, 4999);
    BeHit(700, School::冰);
    EXPECT_EQ(me.counters.totValue_monengxishou, 0);
    EXPECT_EQ(me.counters.shanghaiType_qujibixiong, School::火);
}

// --- Dodges, counters, what is thrown back ---

TEST_F(Reactions, WhoSlipsUndergroundThrowsSandSooner) {
    const Aim aim{.isPuGong = true, .mingZhong = 100, .shanBi = 100, .paoSha = 5};
    Give(me, B::抛沙, 10);
    Learn(me, {{Z::沙尘爆裂, 10}});
    EXPECT_FALSE(Strikes(to, me, aim, nullptr));
    EXPECT_EQ(CDOf(me, 0), 10) << "a dodge throws none";
    // Now it is 钻地 that avoids the blow, and the cooldown falls by the 5 in aim.paoSha.
    Give(me, B::钻地, 100);
    EXPECT_FALSE(Strikes(to, me, aim, nullptr));
    EXPECT_EQ(CDOf(me, 0), 5);
}

TEST_F(Reactions, WhoHidesOrSlipsAwayIsNotStruckBack) {
    // Sets the extra part so that, with what the fighter already has, the chance to counter comes
    // to 60. The 60 of 抽身 below then cancels it exactly.
    me.hero->HShuXingObj_EWai->HFanJi = 60 - me[A::反击];
    Give(me, B::痛快反击, 100);
    const auto counters = [&] {
        const int before = me.counters.currCount_fanji;
        me.ChuLiFanJiCheck(to);
        return me.counters.currCount_fanji - before;
    };
    EXPECT_EQ(counters(), 1);
    Give(to, B::抽身, 60);
    EXPECT_EQ(counters(), 0);
    // Each reason not to be struck back must work alone, so the one before is removed first.
    to.registry.Clear();
    Give(to, B::天赋·战斗直觉, 1);
    EXPECT_EQ(counters(), 0);
    to.registry.Clear();
    PutOn(to, K::隐身, N::隐身, 0, School::自然);
    EXPECT_EQ(counters(), 0);
}

TEST_F(Reactions, ACounterAttackCanBeCountered) {
    for (Unit* unit : {&me, &to}) {
        unit->hero->HShuXingObj_EWai->HFanJi = 100;
        Give(*unit, B::痛快反击, 100);
    }
    me.DoGongJi_PuTong();
    // The first landing is the attack, answered by to; the second is that answer, which me
    // counters in turn. The chain may go on, hence at least one each.
    Land();
    Land();
    EXPECT_GE(to.counters.currCount_fanji, 1);
    EXPECT_GE(me.counters.currCount_fanji, 1);
}

TEST_F(Reactions, QuillsHaveTheirMost) {
    me.hero->HShuXingObj->HFanShang = 50'000;
    to.hero->HShuXingObj->HXue = to.xue = 9000;
    Give(me, B::血岩冲击, 1);
    Give(me, B::茹毛饮血, 100);
    me.ChuLiFanShangFuJiaXiaoGuo(to, School::物);
    // Far less than the 50'000 set above: what is thrown back is held at 2100.
    EXPECT_EQ(to.xue, 9000 - 2100);
    EXPECT_EQ(me.xue, 6000);
    // An attacker from afar isn't hurt, so his health stays where the first call left it.
    Give(to, B::武器·远攻, 1);
    me.ChuLiFanShangFuJiaXiaoGuo(to, School::物);
    EXPECT_EQ(to.xue, 9000 - 2100);
}

// --- Kills ---

TEST_F(Reactions, AKillMakesOneSkillReadyAndAnotherStronger) {
    Give(me, B::生命洗礼, 1);
    Give(me, B::狂野战士, 10);
    Learn(me, {{"火球术", 0}, {"寒冰箭", 50}, {"治疗波", 50}});
    me.ChuLiJiShaFuJiaXiaoGuo(to);
    // The first skill is ready already, so the kill readies the next one that waits, and only that
    // one.
    EXPECT_EQ(CDOf(me, 1), 0);
    EXPECT_EQ(CDOf(me, 2), 50);
    EXPECT_EQ(me.xue, 6000);

    Give(me, B::灵魂药引, 50);
    Give(me, B::海盗, 1);
    // The special kinds are kept in tables of the sides, which must be made again before the newly
    // given 海盗 counts.
    fire.sides.ZhuCeTeShuLeiDicList();
    // Without it, the last skill becoming ready must come from what was just given.
    me.registry.Erase(B::生命洗礼);
    const float before = me.hero->HSkillList_ZhuDong[2]->SJiaCheng_ShuXing;
    me.ChuLiJiShaFuJiaXiaoGuo(to);
    EXPECT_EQ(CDOf(me, 2), 0);
    // 50 means percent: the skill's factor grows by 0.5.
    EXPECT_FLOAT_EQ(me.hero->HSkillList_ZhuDong[2]->SJiaCheng_ShuXing, before + 0.5f);
}
