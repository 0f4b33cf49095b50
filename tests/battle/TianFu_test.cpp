// Timed talents: what each kind does when its time has come.
#include "Duel.h"
#include "battle/Rules.h"
#include "model/TanSuo.h"

class TianFu : public Duel {
protected:
    TianFu() {
        me.hero->HSkillList_BeiDong.clear();
        for (Unit* unit : {&me, &to}) {
            auto& base = *unit->hero->HShuXingObj;
            base.HXue = unit->xue = 100'000;
            base.HLan = unit->lan = 10'000;
            base.HGong_wu = base.HGong_ziran = base.HGong_huo = base.HGong_bing = base.HGong_ao = base.HGong_an =
                base.HGong_shensheng = 1000;
            unit->hero->HShuXingObj_EWai->HGeDang_fa = unit->hero->HShuXingObj_EWai->HGeDang = -1000;
        }
    }
    void Do(int period, BeiDong name, float v) {
        Give(me, name, v);
        for (const auto& row : Talents::Of(period))
            if (row.name == name) row.act(me, v);
    }
    Ref<State> Put(Unit& unit, K type, std::string_view name, float value = 0, bool isKept = false) {
        unit.AddState(
            {.type = type, .name = name, .seconds = 20, .value = value, .school = School::自然, .from = to.id});
        const auto state = unit.TryGetStateObjByName(name);
        if (isKept) state->SFuJiaMsgList["无法移除"] = 1;
        return state;
    }
};

TEST_F(TianFu, TakeAndGiveHitPoints) {
    struct Case {
        int period;
        BeiDong name;
        float v;
        int own, other;  // what it changes
    };
    for (const auto& [period, name, v, own, other] :
         {Case{2, B::生命献祭, 2, -2000, -1000}, Case{2, B::末日审判, 1, 0, -1000}, Case{2, B::紧急救治, 5, 5000, 0},
          Case{3, B::吞噬血肉, 10, 5000, -5000}, Case{3, B::神圣之怒, 1, 0, -1000}, Case{3, B::变异注射, 1, 3000, 0},
          Case{5, B::生命抽取, 20, 1000, -1000}, Case{5, B::抽离生魂, 10, 5000, -5000},
          Case{5, B::生命供奉, 2, 500, -500}, Case{5, B::灵魂收割, 2, 2000, -2000}, Case{5, B::邪能激发, 10, 5000, 0},
          Case{5, B::死亡赞歌, 10, 0, 0}, Case{10, B::天赋·林间低语, 50, 500, 0},
          Case{10, B::天赋·神圣恩典, 2, 2000, 0}}) {
        me.registry.Clear();
        me.model.Clear();
        me.hero->HShuXingObj_EWai->HGong_shensheng = me.hero->HShuXingObj_EWai->HGong_ziran = 0;
        me.xue = to.xue = 50'000;
        me.dun = to.dun = 0;
        Do(period, name, v);
        EXPECT_EQ(me.xue - 50'000, own) << NameOf(name);
        EXPECT_EQ(to.xue - 50'000, other) << NameOf(name);
    }
}

TEST_F(TianFu, StrikeWhatResistanceLeaves) {
    for (const auto& [period, name] : {std::pair(2, B::烈焰附体),
                                       {2, B::电刑},
                                       {2, B::连锁闪电},
                                       {3, B::焚世烈焰},
                                       {3, B::暗影烈焰},
                                       {3, B::不灭痛楚},
                                       {3, B::死亡绽放},
                                       {5, B::颤栗冰雨},
                                       {5, B::死亡旋风},
                                       {5, B::暗影匕首}}) {
        to.xue = 100'000;
        Do(period, name, 100);
        EXPECT_LT(to.xue, 100'000) << NameOf(name);
    }
    EXPECT_EQ(me[B::暗影烈焰], 120);  // each wave is stronger
}

TEST_F(TianFu, StrikeWithTheWholeAttackWhenTheirShareRoundsToNothingUnlessTheyAskForMore) {
    for (const auto& [period, name, asks] : {std::tuple(2, B::连锁闪电, false),
                                             {2, B::烈焰附体, true},
                                             {3, B::死亡绽放, false},
                                             {3, B::天赋·冲击波, false},
                                             {3, B::暗影烈焰, true},
                                             {5, B::炉锤之击, false},
                                             {5, B::颤栗冰雨, true}}) {
        to.xue = 100'000;
        Do(period, name, 0.04f);
        EXPECT_EQ(to.xue == 100'000, asks) << NameOf(name);
    }
}

TEST_F(TianFu, GrowWithWhatTheyDo) {
    const int before = me[A::神圣伤];
    me.lan = 0;
    Do(2, B::末日审判, 10);
    EXPECT_EQ(me[A::神圣伤] - before, 10);
    EXPECT_EQ(me.lan, 10);

    const int nature = me[A::自然伤];
    Put(me, K::昏迷, "甲");
    Put(me, K::混乱, "乙", 0, true);
    Do(3, B::艰辛历练, 3);
    EXPECT_EQ(me[A::自然伤] - nature, 6);  // what stays counts too
    EXPECT_EQ(me.TryGetStateObjByName("甲"), nullptr);
    EXPECT_NE(me.TryGetStateObjByName("乙"), nullptr);
    Do(5, B::驱逐黑暗, 1);  // takes even that
    EXPECT_EQ(me.TryGetStateObjByName("乙"), nullptr);

    Give(me, B::怒火中烧, 10);
    Do(5, B::死亡旋风, 50);
    EXPECT_EQ(me[B::死亡旋风], 60);
}

TEST_F(TianFu, HaveConditions) {
    me.lan = 100;
    Do(2, B::魔法心脏, 10);
    EXPECT_EQ(me.lan, 100);
    me.lan = 101;
    Do(2, B::魔法心脏, 10);
    EXPECT_EQ(me.lan, 1);

    me.lan = 100;
    me.xue = 50'000;  // half is not enough to give some of it away
    Do(3, B::生命分流, 10);
    EXPECT_EQ(me.xue, 50'000);
    me.xue = 60'000;
    Do(3, B::生命分流, 10);
    EXPECT_EQ(me.xue, 59'990);
    EXPECT_EQ(me.lan, 102);
}

TEST_F(TianFu, HandTheirTroublesOn) {
    Put(me, K::脆弱, "甲", 5);
    Do(5, B::天赋·清算, 1);
    EXPECT_EQ(me.TryGetStateObjByName("甲"), nullptr);
    EXPECT_NE(to.TryGetStateObjByName("甲"), nullptr);
}

TEST_F(TianFu, StopTimeForOthersOnly) {
    Do(10, B::时光流逝, 1);
    EXPECT_TRUE(to.CheckNeiZhiCD("无法行动"));
    EXPECT_FALSE(me.CheckNeiZhiCD("无法行动"));
}

TEST_F(TianFu, SummonUpToTheirNumber) {
    for (int i = 0; i < 5; ++i) {
        Do(3, B::滋生触须, 1);
        Do(3, B::召唤老虎, 1);
        Do(3, B::生产蜘蛛, 1);  // these stay until they fall
        Do(10, B::凋亡犬, 2);
    }
    EXPECT_EQ(me.GetZhaoHuanWuList("蜘蛛精英").size(), 1u);
    EXPECT_EQ(me.GetZhaoHuanWuList("凋亡犬").size(), 5u);
    EXPECT_EQ(me.GetZhaoHuanWuList("触须").size(), 3u);
    EXPECT_EQ(me.GetZhaoHuanWuList("豹精英").size(), 1u);
}

TEST_F(TianFu, ActOnceOnArrival) {
    struct Case {
        BeiDong name;
        float v;
        A attribute;
        int gain;
    };
    for (const auto& [name, v, attribute, gain] :
         {Case{B::圣御之光, 9, A::火抗, 9}, Case{B::英勇赞歌, 1, A::护甲, 50}, Case{B::群体命中加成, 7, A::命中, 7},
          Case{B::捂根赐福, 5, A::暗抗, 5}, Case{B::天赋·王者祝福, 10, A::最大血量, 10'000}}) {
        const int before = me[attribute];
        Do(Talents::kOnce, name, v);
        EXPECT_EQ(me[attribute] - before, gain) << NameOf(name);
    }
    for (const auto& [v, seconds] : {std::pair(0.4f, 0), {2.5f, 2}}) {
        Do(Talents::kOnce, B::拉风, v);
        const auto state = me.TryGetStateObjByName("嘲讽");
        EXPECT_EQ(state != nullptr, seconds > 0);
    }
    Do(Talents::kOnce, B::救赎之光, 60);
    EXPECT_EQ(me.dun, Round(0.8f * float(me[A::最大血量]))) << "as much as a shield can be";
    Do(Talents::kOnce, B::宿敌, 20);
    EXPECT_EQ(me.counters.currHId_sudi, to.id);

    Put(me, K::脆弱, "甲");
    Put(me, K::脆弱, "乙");
    Put(me, K::脆弱, "丙", 0, true);
    Do(Talents::kOnce, B::神圣净化·套, 100);
    EXPECT_NE(me.TryGetStateObjByName("甲"), nullptr);
    EXPECT_EQ(me.TryGetStateObjByName("乙"), nullptr);  // the last that can be taken away
    EXPECT_NE(me.TryGetStateObjByName("丙"), nullptr);

    Do(Talents::kOnce, B::剑道, 5);
    const int xue = to.xue;
    Do(Talents::kOnce, B::快斩, 100);
    EXPECT_LT(to.xue, xue);
    EXPECT_EQ(me.counters.val_jiandaoleiji, 5);
}

TEST_F(TianFu, CollectPointsUntilTheyAreEnough) {
    me.AddLianJiDian(4);
    EXPECT_FALSE(me.CheckIsShiFa());
    EXPECT_EQ(me.counters.currCount_LianJiDian, 4);

    Give(me, B::暗影滋生, 3);
    me.DoAddAnYingZiSheng(9);
    me.DoAddAnYingZiSheng(2);
    EXPECT_EQ(me.counters.totShangHai_anyingzisheng, 1);

    Give(me, B::魔血沸腾·套, 100);
    me.AddEMoZhiWenValue(2000);
    EXPECT_EQ(me.counters.totVal_emozhiwen, 0);  // no demon
    me.hero->HSort = "恶魔";
    me.AddEMoZhiWenValue(990);
    const int xue = to.xue;
    me.AddEMoZhiWenValue(510);
    EXPECT_EQ(me.counters.totVal_emozhiwen, 500);
    EXPECT_LT(to.xue, xue);

    Give(me, B::能量冲击, 50);
    me.DoNengLiangChongJi();
    EXPECT_TRUE(me.CheckNeiZhiCD("能量冲击"));
}
