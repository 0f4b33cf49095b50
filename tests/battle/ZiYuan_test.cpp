// Rage, energy, mana and shields; what comes back by itself; polymorph; the potion and an engineer's items.
#include "Duel.h"
#include "core/CunDang.h"
#include "engine/Log.h"
#include "game/goods/GoodsCreate.h"
#include "model/ComModel.h"
#include "model/GuaiWu.h"
#include "model/GuanQia.h"
#include "model/TanSuo.h"
#include "model/User.h"

class ZiYuan : public Duel {
protected:
    ZiYuan() {
        me.hero->HShuXingObj->HXue = me.xue = 1000;
        me.hero->HShuXingObj->HLan = me.lan = 1000;
    }
    static void Seconds(Fire& fire, int seconds) {
        for (int i = 0; i < 30 * seconds; ++i) fire.Tick();
    }
};

TEST_F(ZiYuan, ResourcesStayWithinTheirBars) {
    struct Case {
        std::string_view zhiYe;
        int Unit::*pool;
        int before, change, after;
        std::string_view log;
    };
    for (const auto& [zhiYe, pool, before, change, after, log] :
         {Case{"战士", &Unit::nuQi, 95, 10, 100, "获得了<color=blue>10</color>点怒气"},
          {"战士", &Unit::nuQi, 5, -10, 0, "损失了<color=red>5</color>点怒气"},
          {"盗贼", &Unit::nengLiang, 95, 10, 100, "获得了<color=blue>10</color>点能量"},
          {"盗贼", &Unit::nengLiang, 5, -10, 0, "损失了<color=red>5</color>点能量"},
          {"法师", &Unit::lan, 995, 10, 1000, "获得了<color=blue>10</color>点法力"},
          {"法师", &Unit::lan, 5, -10, 0, "损失了<color=red>5</color>点法力"},
          {"法师", &Unit::lan, 5, 0, 5, ""}}) {
        me.hero->HZhiYe = zhiYe;
        me.*pool = before;
        EXPECT_EQ(me.AddXiaoHaoByAuto(change, "", false, true), log.empty() ? "" : me.label + std::string(log));
        EXPECT_EQ(me.*pool, after) << zhiYe << " " << change;
    }
    Give(me, B::虔诚祷告, 3);
    me.lan = 100;
    me.AddLan(5);
    EXPECT_EQ(me.lan, 108);
    me.AddLan(-5);
    EXPECT_EQ(me.lan, 103);
}

TEST_F(ZiYuan, FloatsTellOfNoMoreThanWasThere) {
    struct : FireView {
        bool IsWatching() const override { return true; }
        void Floats(const Unit&, std::string text, bool) override { texts += text; }
        std::string texts;
    } ears;
    Fire watched(*run, 1, ears);
    Unit& warrior = *watched.board.Getone_hero_prefabListByGuanXi(Side::我).front();
    warrior.nuQi = 5;
    for (int i = 0; i < 2; ++i) warrior.AddNuQi(-100, "", true);
    EXPECT_EQ(ears.texts, "<color=#A23400>-5</color>");
}

TEST_F(ZiYuan, AFullBarGoesIntoAWhirlwind) {
    Give(me, B::小旋风, 1);
    me.nuQi = 85;
    me.AddNuQi(10);
    EXPECT_EQ(me.nuQi, 95);
    me.AddNuQi(10);
    EXPECT_EQ(me.nuQi, 0);
    EXPECT_EQ(me.counters.currCount_skill, 1);
}

TEST_F(ZiYuan, ManaComesBackOnceWhenItRunsOut) {
    Give(me, B::星界转换, 100);
    for (const auto& [before, after] : {std::pair(250, 250), {180, 80}, {300, 200}}) {
        me.lan = before;
        me.AddLan(-100);
        EXPECT_EQ(me.lan, after);
    }
}

TEST_F(ZiYuan, EveryFiveHundredManaRestartAMage) {
    Give(me, B::魔能重启, 10);
    me.AddLan(-300);
    EXPECT_EQ(me.counters.currCount_skill, 0);
    me.AddLan(-300);
    EXPECT_EQ(me.counters.currCount_skill, 1);
    EXPECT_EQ(me.counters.totVal_monengchongqi, 100);
    EXPECT_EQ(me.dun, 100);
}

TEST_F(ZiYuan, AShieldHoldsFourFifthsOfLife) {
    me.dun = 0;
    for (const auto& [change, isFree, after] :
         {std::tuple(700, false, 700), {200, false, 800}, {200, true, 1000}, {-1500, false, 0}}) {
        me.AddDun(change, "", false, isFree);
        EXPECT_EQ(me.dun, after);
    }
}

TEST_F(ZiYuan, NaturalRecovery) {
    const int base = me[A::血恢复];
    EXPECT_EQ(me.GetAddXueLiangZiRan(), base);
    me.model.Set(B::生存渴望, 50);
    me.xue = 490;
    EXPECT_EQ(me.GetAddXueLiangZiRan(), 2 * base);
    Give(me, B::天使庇护, 7);
    EXPECT_EQ(me.GetAddXueLiangZiRan(), 2 * base + 7);
}

TEST_F(ZiYuan, AThirstyWarriorCoolsDownAndAThiefCatchesItsBreath) {
    for (Unit* unit : {&me, &to}) Give(*unit, B::死物, 1);  // neither strikes
    Seconds(fire, 2);                                       // a stance may fill the rage as the battle begins
    for (Unit* unit : {&me, &to}) unit->nuQi = unit->nengLiang = 50;
    Seconds(fire, 3);
    EXPECT_LT(me.nuQi, 50);
    EXPECT_GE(me.nuQi, 47);
    EXPECT_GT(to.nengLiang, 50);
}

TEST_F(ZiYuan, APolymorphGivesTheFirstBodyBack) {
    Give(to, B::死物, 1);
    Give(me, B::死物, 1);
    me.hero->HGuaiWuType = GuaiWu::首领;
    me.DoBianXing("小动物", 2, "小动物901");
    EXPECT_FALSE(me.beforeBianXing);

    me.hero->HGuaiWuType = GuaiWu::普通;
    const auto before = me.hero;
    const std::string id = me.hero->HId;
    me.DoBianXing("小动物", 30, "小动物901");
    me.DoBianXing("地精战士", 2, "");  // the new one counts
    EXPECT_EQ(me.hero->HName_model, "地精战士");
    EXPECT_EQ(me.hero->HName, before->HName);
    EXPECT_EQ(me.HId(), id);
    EXPECT_EQ(me.xue, me[A::最大血量]);
    Seconds(fire, 4);
    EXPECT_EQ(me.hero->HName_model, before->HName_model);
    EXPECT_EQ(me.hero->HSkillList_ZhuDong.size(), before->HSkillList_ZhuDong.size());
    EXPECT_EQ(me.currZhiYe_base, "战士");
    EXPECT_FALSE(me.beforeBianXing);
}

// --- The potion ---

class XuePingTest : public testing::Test {
protected:
    XuePingTest() {
        run->TGuanQiaObj->GType = "副本";
        run->TXuePing_tot = 1000;
        for (Unit* unit : own) unit->hero->HShuXingObj->HXue = unit->xue = 1000;
    }
    void SetPassives(std::initializer_list<Text> names) {
        currCunDang.currUserOtherObj = New<User_Other>({.XuePingList = names});
        fire.xuePing.ZhaiLuXuePingBeiDongList();
        currCunDang.currUserOtherObj = nullptr;
    }

    struct Reader : FireView {
        bool IsWatching() const override { return true; }
        void Message(std::string text, bool) override { read = text; }
        std::string read;
    } reader;
    Ref<TanSuo> run = CreateRun({.own = "人类战士,人类战士,人类战士", .enemies = "狼"});
    Fire fire{*run, 1, reader};
    const Random::Instead draws{fire.dice};
    const Units own = fire.board.Getone_hero_prefabListByGuanXi(Side::我);
};

TEST_F(XuePingTest, ReachesWhoHasLeastMana) {
    run->TXuePing_curr = 1000;
    for (Unit* unit : own) unit->hero->HShuXingObj->HLan = unit->lan = 100;
    own[0]->xue = own[1]->xue = 100;
    own[1]->lan = 0;
    fire.xuePing.TryUseXuePing();
    EXPECT_EQ(own[0]->xue, 100);
    EXPECT_EQ(own[1]->xue, 1000);
}

TEST_F(XuePingTest, TellsWhatCameOfIt) {
    run->TXuePing_curr = 1000;
    own[0]->xue = 100;
    own[0]->AddState({.type = K::抗拒, .name = "抗拒", .seconds = 8});
    fire.xuePing.TryUseXuePing();
    EXPECT_EQ(own[0]->xue, 550);
    EXPECT_EQ(reader.read, own[0]->label + " 获得了 450 点血量");
}

TEST_F(XuePingTest, IsUsedFromHalfFullOn) {
    own[0]->xue = 900;
    for (const auto& [filling, after] : {std::pair(499, 900), {500, 1000}}) {
        run->TXuePing_curr = filling;
        fire.xuePing.TryUseXuePing();
        EXPECT_EQ(own[0]->xue, after);
    }
    EXPECT_EQ(run->TXuePing_curr, 400);
    run->TXuePing_curr = 1000;
    run->TGuanQiaObj->GType = "PK";
    own[0]->xue = 900;
    fire.xuePing.TryUseXuePing();
    EXPECT_EQ(own[0]->xue, 900);
}

TEST_F(XuePingTest, ReachesThreeAndRunsDry) {
    SetPassives({"血瓶·范围强化1", "血瓶·范围强化2", "血瓶·干扰", "血瓶·干扰"});
    EXPECT_EQ(Log::TakeErrors(), 1) << "only one of the last two counts";
    for (const bool hasJiJiu : {false, true}) {
        if (hasJiJiu) run->TZhuanYeDicList["急救"] = New<ComModel>();
        own[0]->xue = 700;
        own[1]->xue = 600;
        run->TXuePing_curr = 500;
        fire.xuePing.TryUseXuePing();
        EXPECT_EQ(own[0]->xue, 1000);
        EXPECT_EQ(own[1]->xue, hasJiJiu ? 845 : 800);
        EXPECT_EQ(own[2]->xue, 1000);
        EXPECT_EQ(run->TXuePing_curr, hasJiJiu ? 245 - 208 : 0);
    }
    EXPECT_EQ(fire.xuePing.count_ganrao[size_t(Side::我)], 2);
}

TEST_F(XuePingTest, FillsFasterWithTheRightPassive) {
    SetPassives({"血瓶·快速充能"});
    const int gain = Round((fire.xuePing[B::血瓶·快速充能] / 100 + 1) * 100);
    EXPECT_GT(gain, 100);
    for (const auto& [change, after] : {std::pair(100, gain), {-100, gain - 100}, {2000, 1000}, {-2000, 0}}) {
        fire.xuePing.AddXuePin(change);
        EXPECT_EQ(run->TXuePing_curr, after);
    }
}

TEST_F(XuePingTest, AnEngineerSeesWhatItCanHandle) {
    const auto before = currCunDang.list_goods_baoguo;
    currCunDang.list_goods_baoguo = List<Ref<Goods>>::Empty();
    for (const std::string_view name : {"T型手雷", "战斗机器人", "贩卖机器人", "亚麻绷带"})
        currCunDang.list_goods_baoguo.push_back(GoodsManager::CreateGoodsObjByGNameBase(name, 1));
    EXPECT_TRUE(fire.xuePing.GetDaoJuList().empty());
    const auto trade = run->TZhuanYeDicList["工程"] = New<ComModel>({.Value_int = 75, .Value_string1 = "gone"});
    const auto list = fire.xuePing.GetDaoJuList();
    ASSERT_EQ(list.size(), 1u);
    EXPECT_EQ(list[0].GName, "T型手雷");
    EXPECT_EQ(fire.xuePing.UseDaoJu(list[0].GId), "找不到可使用此道具的人员对象");
    EXPECT_EQ(fire.xuePing.currCD_gongcheng_shoulei, 0);
    trade->Value_int = 300;
    EXPECT_EQ(fire.xuePing.GetDaoJuList().size(), 2u);
    currCunDang.list_goods_baoguo = before;
}

TEST_F(XuePingTest, ABeginnerTakesAnyBandageAndOthersWhatTheyCanHandle) {
    const auto before = currCunDang.list_goods_baoguo;
    currCunDang.list_goods_baoguo = List<Ref<Goods>>::Empty();
    for (const std::string_view name : {"亚麻绷带", "丝绸绷带", "棉绷带"})
        currCunDang.list_goods_baoguo.push_back(GoodsManager::CreateGoodsObjByGNameBase(name, 1));
    own[1]->hero->HZhuanYe = "急救";
    for (const auto& [level, heal] : {std::pair(4, 500), {5, 60}, {80, 150}, {300, 500}}) {
        own[1]->hero->HZhuanYeLevel = level;
        own[0]->xue = 100;
        own[0]->states.clear();
        for (const Key key : {Key("急救"), Key("急救施法")}) own[1]->SetNeiZhiCD(key, 0);
        own[1]->TryDoBengDai();
        ASSERT_EQ(own[0]->states.size(), 1u) << level;
        EXPECT_EQ(own[0]->states[0]->StateVal, heal) << level;
    }
    currCunDang.list_goods_baoguo = before;
}
