// How states come to units, stack, burst, tick and leave.
#include "Duel.h"
#include "TickUntil.h"
#include "battle/Blows.h"
#include "battle/XueChange.h"
#include "model/GuaiWu.h"
#include "model/TanSuo.h"

class States : public Duel {
protected:
    // From `me` on `to`.
    std::string_view Put(K type, std::string_view name, int seconds, float value = 0, School school = School::物) {
        return to.AddState(
            {.type = type, .name = name, .seconds = seconds, .value = value, .school = school, .from = me.id});
    }
    int SecondsOf(std::string_view name) const {  // 0: it isn't there
        const auto state = to.TryGetStateObjByName(name);
        return state ? state->StateSeconds_tot : 0;
    }
    void Set(Unit& unit, A name, int value) { unit.AddShuXingValueByName(name, value - unit[name]); }
    void End(std::string_view name) { to.DelState(to.TryGetStateObjByName(name), true); }
};

TEST_F(States, ThoseOfSomeKindsNeedAValue) {
    for (const K type : {K::生命流失, K::伤害, K::护甲, K::速度, K::生命护盾}) Put(type, "空", 5);
    EXPECT_EQ(to.states.size(), 0u);
    for (const K type : {K::物伤, K::元素伤, K::脆弱, K::无敌}) Put(type, "实", 5);
    EXPECT_EQ(to.GetStateCountByName("实"), 3);  // one 实 has taken the place of the other
}

TEST_F(States, ResistanceShortensControlAndStrengthLengthensIt) {
    struct Case {
        int strength, resistance, seconds, expected;
    };
    for (const Case& each : {Case{0, 50, 3, 2}, Case{0, 85, 3, 0}, Case{50, 0, 4, 6}, Case{30, 30, 4, 4}}) {
        Set(me, A::昏迷增强, each.strength);
        Set(to, A::昏迷抗性, each.resistance);
        for (const Key key : {Key("昏迷"), Key("晕")}) to.SetNeiZhiCD(key, 0);
        Put(K::昏迷, "晕", each.seconds);
        EXPECT_EQ(SecondsOf("晕"), each.expected) << each.strength << " against " << each.resistance;
        to.states.clear();
    }
}

TEST_F(States, WhoComesOutOfAControlIsSafeFromItForAWhile) {
    Set(to, A::昏迷抗性, 0);
    EXPECT_EQ(Put(K::昏迷, "晕", 3), "");
    EXPECT_NE(Put(K::昏迷, "再晕", 3), "") << "the log tells it";
    EXPECT_EQ(SecondsOf("再晕"), 0);
    End("晕");
    to.SetNeiZhiCD("昏迷", 0);
    Put(K::昏迷, "再晕", 3);
    EXPECT_EQ(SecondsOf("再晕"), 0) << "the mark of the one that has ended";
    Put(K::封印, "封", 3);
    EXPECT_NE(SecondsOf("封"), 0) << "another control";
    Put(K::暴走, "狂", 5);
    EXPECT_EQ(SecondsOf("封"), 0) << "a rage frees from all";
}

TEST_F(States, PassivesAndOtherStatesDecideHowLongOneLasts) {
    Give(to, B::增益提升, 50);
    Give(to, B::减益削弱, 150);  // counts as 80
    Put(K::护甲, "硬", 10, 5);
    Put(K::护甲, "软", 10, -5);
    EXPECT_EQ(SecondsOf("硬"), 15);
    EXPECT_EQ(SecondsOf("软"), 2);
    EXPECT_EQ(to.GetStateShuXingValByType(K::护甲), 0);
    Give(to, B::免疫中毒, 1);
    Put(K::生命流失, N::中毒, 10, -5, School::自然);
    EXPECT_EQ(SecondsOf(N::中毒), 0);
    Put(K::无敌, "无敌", 5);
    Put(K::脆弱, "脆", 10);
    EXPECT_EQ(SecondsOf("脆"), 0);
    to.hero->HSort = "亡灵";
    Put(K::生命流失, N::凋零, 10, -10, School::暗);
    EXPECT_EQ(to.TryGetStateObjByName(N::凋零)->StateVal, 10);
    std::string log;
    PutState(me, to, *Create("黑暗治愈")->SState_list[0], &log);
    EXPECT_NE(log.find(">+"), std::string::npos) << log;
}

TEST_F(States, ANewOneTakesThePlaceOfItsNameOrOfTheNextToEnd) {
    Put(K::速度, "一", 4, 10);
    Put(K::速度, "一", 9, 20);
    EXPECT_EQ(to.states.size(), 1u);
    Put(K::速度, "二", 8, 30);
    Put(K::速度, "三", 10, 30);
    Put(K::速度, "四", 10, 20);  // weaker than 二, which still has a while to go
    EXPECT_EQ(SecondsOf("四"), 0);
    Put(K::速度, "五", 10, 40);
    EXPECT_EQ(SecondsOf("二"), 0);
    EXPECT_EQ(to.GetStateShuXingValByType(K::速度), 90);
}

TEST_F(States, TooManyWoundsOfASchoolBurst) {
    Set(to, A::昏迷抗性, 0);
    for (int i = 0; i < 5; ++i) Put(K::生命流失, N::流血, 10, -5);
    Put(K::生命流失, N::中毒, 10, -5, School::自然);
    const int before = to.xue;
    EXPECT_EQ(to.GetStateCountByName(N::流血), 5);
    Put(K::生命流失, N::流血, 10, -5);
    EXPECT_EQ(to.GetStateCountByName(N::流血), 1);
    EXPECT_EQ(to.GetStateCountByName(N::中毒), 1);
    EXPECT_EQ(to.GetStateCountByStateType(K::昏迷), 1);
    EXPECT_LT(to.xue, before);

    for (int i = 0; i < 5; ++i) Put(K::生命流失, N::腐蚀, 10, -5, School::暗);
    to.AddState(
        {.type = K::生命流失, .name = N::凋零, .seconds = 8, .value = -1, .school = School::暗, .duiXiang = "己方"});
    EXPECT_EQ(to.GetStateCountByStateType(K::封印), 1) << "whatever it came with";
}

TEST_F(States, TheFourthColdShattersTheOthers) {
    const int armour = to[A::护甲], resistance = to[A::冰抗];
    for (int i = 0; i < 4; ++i) Put(K::寒冷, N::寒冷, 10, 0, School::冰);
    EXPECT_EQ(to.GetStateCountByStateType(K::寒冷), 1);
    EXPECT_EQ(to[A::护甲], armour - 10);
    EXPECT_EQ(to[A::冰抗], resistance - 5);
}

TEST_F(States, BossesGetUsedToWhatComesAgainAndAgain) {
    to.hero->HGuaiWuType = GuaiWu::首领;
    Set(to, A::昏迷抗性, 0);
    Put(K::昏迷, "晕", 1);
    End("晕");
    to.SetNeiZhiCD("昏迷", 0);
    Put(K::昏迷, "又晕", 1);
    EXPECT_EQ(SecondsOf("又晕"), 0);
    int landed = 0;
    for (int i = 0; i < 1000; ++i) {
        to.states.clear();
        Put(K::脆弱, "脆", 5);
        landed += SecondsOf("脆") > 0;
    }
    EXPECT_GT(landed, 120);  // 85 % at most are resisted
    EXPECT_LT(landed, 350);
}

TEST_F(States, SomeLeaveOnlyByForceAndSetOffMoreAtTheirEnd) {
    const OrderedMap<float> carried = {{"无法移除", 1}, {"诅咒大师", 1}};
    to.AddState({.type = K::脆弱, .name = "缠", .seconds = 5, .from = me.id, .fuJia = &carried});
    const auto state = to.TryGetStateObjByName("缠");
    EXPECT_FALSE(to.DelState(state, false)) << "or logs tell of an end";
    EXPECT_EQ(SecondsOf("缠"), 5);
    EXPECT_TRUE(to.DelState(state, true));
    EXPECT_EQ(SecondsOf("缠"), 0);
    ASSERT_EQ(to.states.size(), 1u);  // a curse
    to.DelState(state, true);         // it has left already
    EXPECT_EQ(to.states.size(), 1u);

    Put(K::嘲讽, N::嘲讽, 5);
    EXPECT_EQ(fire.sides.GetChaoFeng(Side::敌), &to);
    End(N::嘲讽);
    EXPECT_EQ(fire.sides.GetChaoFeng(Side::敌), nullptr);
}

TEST_F(States, WhatAnEndSetsOffDoesntEndItAgain) {
    run->TDicList_Msg["副本·瘟疫肆虐"] = "1";
    Give(to, B::再生, 9);  // a hard blow brings one more, in the place of the next to end
    const int blow = to.xue / 5;
    for (int i = 0; i < 5; ++i) Put(K::生命流失, "再生", 9, 1);
    Put(K::生命流失, N::中毒, 8, -float(blow) / 4, School::自然);
    const int before = to.xue;
    End(N::中毒);
    EXPECT_GT(to.xue, before - 2 * blow);
}

TEST_F(States, TheSourceAddsToWhatItPuts) {
    me.held.push_back({B::毒性麻痹, New<Skill_BeiDong>({.SValue = 1})});
    me.held.push_back({B::毒化反应, New<Skill_BeiDong>({.SValue = 4})});
    Put(K::生命流失, N::中毒, 10, -5, School::自然);
    Put(K::生命流失, N::中毒, 10, -5, School::自然);
    EXPECT_EQ(to.currCD_GongGong, 6);
    EXPECT_EQ(to.states[0]->StateSeconds_curr, 14);
    EXPECT_EQ(to.states[1]->StateSeconds_curr, 10);
}

TEST_F(States, ATapTellsWhatAWoundReallyTakes) {
    fire.player.ULevel_jindu = 10;
    me.hero->HShuXingObj->HRenXing = 20;
    for (const float value : {-100.f, 100.f}) {
        me.xue = 500;
        me.states.clear();
        me.AddState({.type = K::生命流失, .name = "状态", .seconds = 2, .value = value, .from = me.id});
        const float shown = me.GetShown(*me.states.back()).StateVal;
        EXPECT_EQ(shown, value < 0 ? -48 : 60);
        Beat(me);
        EXPECT_EQ(me.xue, 500 + int(shown));
    }
}

TEST_F(States, WoundsBleedEveryTwoSecondsAndFeedWhoDealtThem) {
    const OrderedMap<float> carried = {{"痛苦诅咒·吸取生命", 50}};
    to.AddState({.type = K::生命流失,
                 .name = N::痛苦诅咒,
                 .seconds = 10,
                 .value = -40,
                 .school = School::暗,
                 .from = me.id,
                 .fuJia = &carried});
    me.xue = 10;
    const int before = to.xue;
    Beat(to);
    EXPECT_EQ(to.xue, before - 40);
    EXPECT_GT(me.xue, 10);
    to.states.clear();
    Put(K::生命流失, "回春术", 10, 25, School::自然);
    Beat(to);
    EXPECT_EQ(to.xue, before - 15);
}

TEST_F(States, AllOfAUnitActTogether) {
    struct : FireView {
        void Counts(const XueChange& change) override {
            if (change.name.starts_with("伤口"))
                heard.emplace_back(Round(10 * change.me.fire.TotFireTime_detail()), change.name);
        }
        std::vector<std::pair<int, std::string>> heard;  // tenths of a second
    } ears;
    Fire watched(*run, 1, ears);
    for (Unit* unit : watched.board.All()) {
        unit->registry.Clear();
        unit->registry.Set(B::死物, 1);
    }
    Unit& hurt = *watched.board.All().front();
    const auto wait = [&](float until) { TickUntil(watched, [&] { return watched.TotFireTime_detail() >= until; }); };
    const auto wound = [&](std::string_view name, int seconds) {
        hurt.AddState({.type = K::生命流失, .name = name, .seconds = seconds, .value = -5, .school = School::物});
    };
    wait(0.5f);
    wound("伤口一", 5);
    wait(1.5f);
    wound("伤口二", 9);
    wait(2.5f);
    wound("伤口三", 1);
    wait(7);
    using Heard = std::vector<std::pair<int, std::string>>;
    EXPECT_EQ(ears.heard, (Heard{{20, "伤口一"}, {20, "伤口二"}, {40, "伤口一"}, {40, "伤口二"}, {60, "伤口二"}}));
}
