// What follows a hit: variants, passives, the damage of other schools at its end.
#include "Duel.h"
#include "model/TanSuo.h"

// Runs what a hit sets off, without the blow itself, and checks the text it returns and what has
// changed in the two fighters. Passives go into me.held through Hold, variants travel on a skill
// made by With, and Strike hands both to me.ChuLiMingZhongFuJiaXiaoGuo against to. Counters,
// cooldowns, states and health stay as they are from one Strike to the next within a test, so the
// order of strikes and of rows in a table matters, and loops reset what must not carry over.
class MingZhong : public Duel {
protected:
    // The log is turned on because many tests search the returned text. Passives the fighter came
    // with are dropped, so that what happens is due to what the test adds. The target's full and
    // present health are both 100'000, which keeps shares of health easy to work out.
    MingZhong() {
        me.bol_canHasLog = true;
        me.held.clear();
        to.hero->HShuXingObj->HXue = to.xue = 100'000;
    }
    // A passive that its hits set off.
    static Ref<Skill_BeiDong> Named(BeiDong name, float value) {
        return New<Skill_BeiDong>({.SName = NameOf(name), .SValue = value});
    }
    // Puts the passive into me.held only and leaves the registry alone. The reference points at
    // the skill itself, so a test can set its limit or switch it off afterwards; don't use it once
    // me.held has been cleared.
    Skill_BeiDong& Hold(BeiDong name, float value) {
        me.held.push_back({name, Named(name, value)});
        return *me.held.back().skill;
    }
    // The variant is attached to the skill, not to me.held, so it plays a part only in strikes
    // made with this skill.
    static Ref<Skill_ZhuDong> With(std::string_view skill, BeiDong variant, float value) {
        auto with = Create(skill);
        with->SBeiDongList_ZengQiang.push_back(Named(variant, value));
        return with;
    }
    // Without a skill the hit is a normal attack of school 物; otherwise the skill decides the
    // school. The damage is what the blow is said to have done and isn't taken from the target
    // here: Strike(1) in LifeIsTakenFromTheTarget leaves exactly 99'000 of 100'000.
    std::string Strike(int damage, const Ref<Skill_ZhuDong>& skill = {}, bool isBaoJi = false, bool mayTrigger = true) {
        const School school = skill ? SchoolOf(skill->SType_shanghai) : School::物;
        return me.ChuLiMingZhongFuJiaXiaoGuo(to, damage, school, skill, isBaoJi, mayTrigger);
    }
    // The tags belong to the text searched for, so 30 isn't found inside 130.
    static std::string Dealt(int damage) { return Str("造成了<color=red>", damage, "</color>点伤害"); }

    // A reference, so tests set the number of effects set off before a strike and read it after.
    int& count = me.counters.currCount_chufa;
};

TEST_F(MingZhong, PassivesAskForTheirSkillTheirSchoolAndTheirLuck) {
    struct Case {
        BeiDong name;
        float value;
        std::string_view skill;  // "": a normal attack
        bool isBaoJi;
        int counts;
    };
    me.hero->HShuXingObj->HGong_shensheng = me.hero->HShuXingObj->HGong_an = 1000;
    // Where a passive comes twice, its rows mostly differ in one thing: 暗影爆弹 counts with 暗影箭 only
    // on a critical hit, and 命令圣印 counts with a normal attack and 审判 but not with 火球术. For 冰冷 the
    // values 0 and 100 take luck out of the result, while 血之狂暴 counts even with 0.
    for (const auto& [name, value, skill, isBaoJi, counts] : {Case{B::冰冷, 0, "", false, 0},
                                                              {B::冰冷, 100, "", false, 1},
                                                              {B::黑寡妇行动·套, 99, "剔骨", false, 0},
                                                              {B::天赋·命令圣印, 10, "", false, 1},
                                                              {B::天赋·命令圣印, 10, "审判", false, 1},
                                                              {B::天赋·命令圣印, 10, "火球术", false, 0},
                                                              {B::天赋·暗影冲击, 100, "暗影箭", false, 1},
                                                              {B::天赋·暗影冲击, 100, "火球术", false, 0},
                                                              {B::暗影爆弹, 10, "暗影箭", false, 0},
                                                              {B::暗影爆弹, 10, "暗影箭", true, 1},
                                                              {B::暴虐, 100, "", false, 0},
                                                              {B::暴虐, 100, "", true, 1},
                                                              {B::奥术馈赠, 5, "火球术", false, 0},
                                                              {B::天赋·血之狂暴, 0, "火球术", false, 1},
                                                              {B::野性怒火, 100, "火球术", false, 0},
                                                              {B::生命偷取, 5, "", false, 1}}) {
        // Without this a passive of an earlier row would add to the count of the next.
        me.held.clear();
        Hold(name, value);
        count = 0;
        Strike(10, skill.empty() ? Ref<Skill_ZhuDong>() : Create(skill), isBaoJi);
        EXPECT_EQ(count, counts) << NameOf(name) << " " << skill;
    }
}

TEST_F(MingZhong, LimitedOnesStopWhenEnoughHasBeenSetOff) {
    auto& passive = Hold(B::魔法屏障, 100);
    passive.SCount_XianDing = 1;
    // The limit of 1 comes on top of 10: a count of 10 may still become 11, and at 11 the passive
    // stays silent.
    for (const auto& [before, after] : {std::pair(10, 11), {11, 11}}) {
        count = before;
        Strike(10);
        EXPECT_EQ(count, after);
    }
    // A limit of 0 means none, so the count goes on from 11 to 12.
    passive.SCount_XianDing = 0;
    Strike(10);
    EXPECT_EQ(count, 12);
    // A passive that is switched off does nothing, though no limit holds it back.
    passive.SIsJinYong = 1;
    Strike(10);
    EXPECT_EQ(count, 12);

    me.held.clear();
    const auto skill = With("撕咬", B::撕咬·进化, 3);
    // The limit is that of the variant, not of the skill that carries it.
    skill->SBeiDongList_ZengQiang[0]->SCount_XianDing = 1;
    // A hit that may trigger others allows 10 and the limit, so 10 becomes 11 and 11 stays. One
    // that may not allows 5 and the limit: 5 becomes 6 and 6 stays.
    for (const auto& [before, mayTrigger, after] :
         {std::tuple(10, true, 11), {11, true, 11}, {5, false, 6}, {6, false, 6}}) {
        count = before;
        Strike(10, skill, false, mayTrigger);
        EXPECT_EQ(count, after);
    }
}

TEST_F(MingZhong, VariantsNeedEnoughToActOn) {
    // The heal is 10% of the damage, rounded with halves to the even number: 0.4 and 0.5 give 0,
    // 1.5 gives 2. A heal of 0 must neither be counted nor be told in the log.
    for (const auto& [damage, gain] : {std::pair(4, 0), {5, 0}, {15, 2}}) {
        count = 0;
        const std::string log = Strike(damage, With("撕咬", B::撕咬·进食, 10));
        EXPECT_EQ(count, gain > 0) << damage;
        EXPECT_EQ(log.find(Str("恢复了<color=blue>", gain, "<")) != std::string::npos, gain > 0) << log;
    }
    // A tenth of 100'000 would be 10'000, yet only 2000 is told, so there is an upper limit. At 99
    // health a tenth is 9.9 and 10 is told; at 90 it is 9 and nothing happens.
    const auto judged = With("审判", B::审判·定罪, 10);
    EXPECT_NE(Strike(1, judged).find(" 2000点血量"), std::string::npos);
    to.xue = 99;
    EXPECT_NE(Strike(1, judged).find(" 10点血量"), std::string::npos);
    to.xue = 90;
    EXPECT_EQ(Strike(1, judged), "");
}

TEST_F(MingZhong, LogsTellWhatTheLimitsOfAttributesLetThrough) {
    me.hero->HShuXingObj->HGong_wu = to.hero->HShuXingObj->HHuJia = 100;
    me.hero->HShuXingObj_EWai->HGong_wu = to.hero->HShuXingObj_EWai->HHuJia = 0;
    // The rows build on each other. Bonus attack may reach twice the base of 100: the first 150
    // passes whole, the second is cut to 50, and nothing is left for the third. Armour can lose
    // half of its 100, so 60 is cut to 50 and then to 0. Searching from the bracket on keeps 50
    // from matching 150.
    for (const auto& [skill, variant, value, told] : {std::tuple("撕咬", B::撕咬·进化, 150, "150</color>点物伤"),
                                                      {"撕咬", B::撕咬·进化, 150, "50</color>点物伤"},
                                                      {"撕咬", B::撕咬·进化, 150, "0</color>点物伤"},
                                                      {"喷吐毒液", B::喷吐毒液·蚀甲, 60, "50</color>点护甲"},
                                                      {"喷吐毒液", B::喷吐毒液·蚀甲, 60, "0</color>点护甲"}})
        EXPECT_NE(Strike(10, With(skill, variant, float(value))).find(Str(">", told)), std::string::npos) << told;
    // 250 is already more than the 200 allowed. The gain told must then be 0, not the negative
    // rest.
    me.hero->HShuXingObj_EWai->HGong_wu = 250;  // above the limit
    EXPECT_NE(Strike(10, With("撕咬", B::撕咬·进化, 1)).find(">0</color>点物伤"), std::string::npos);
    // With no shadow attack there is nothing to raise, so the first amount is 0, while the second,
    // 12, is told unchanged.
    me.hero->HShuXingObj->HGong_an = me.hero->HShuXingObj_EWai->HGong_an = 0;
    Hold(B::暗星坠落, 12);
    EXPECT_NE(Strike(10, Create("心灵震爆")).find(">0</color>点暗伤和<color=blue>12<"), std::string::npos);
}

TEST_F(MingZhong, MarksAndWoundsHaveTheirMost) {
    Hold(B::追猎, 1);
    Hold(B::致死创伤, 100);
    // 25 strikes are more than either number can follow: the marks stop at 20 and the wounds at 8.
    for (int i = 0; i < 25; ++i) Strike(1);
    EXPECT_EQ(to.counters.count_zhuilie, 20);
    EXPECT_EQ(to.counters.totCount_zhisichuangshang, 8);
}

TEST_F(MingZhong, FearKeepsSkillsFromBeingReadyUpToTwiceTheirTime) {
    // The limit is twice the skill's own 5 seconds and is looked at before the second is added. So
    // 9.5 is still below 10 and becomes 10.5, past the limit, while a skill at exactly 10 is left
    // alone.
    const auto early = New<Skill_ZhuDong>({.STime_CD = 5, .STime_CD_curr = 9.5f});
    const auto late = New<Skill_ZhuDong>({.STime_CD = 5, .STime_CD_curr = 10});
    to.hero->HSkillList_ZhuDong = {early, late};
    Hold(B::植入恐惧, 100);
    Strike(1);
    Strike(1);  // it has a cooldown of its own
    EXPECT_EQ(early->STime_CD_curr, 10.5f);
    EXPECT_EQ(late->STime_CD_curr, 10);
}

TEST_F(MingZhong, ABlowCanHurryEverySkill) {
    me.hero->HSkillList_ZhuDong = {Create("火球术")};
    // Refers to the time inside the skill, so it shows each change as long as that skill stays in
    // the list.
    float& left = me.hero->HSkillList_ZhuDong[0]->STime_CD_curr;
    left = 7;
    Hold(B::天灾打击, 2);
    // Against 亡灵 the passive does nothing, and it mustn't start its cooldown either, or the next
    // strike would find it waiting and leave 7.
    to.hero->HSort = "亡灵";
    Strike(1);
    EXPECT_EQ(left, 7);
    to.hero->HSort = "人类";
    // Takes the passive's 2 seconds off the 7.
    Strike(1);
    Strike(1);  // it has a cooldown of its own
    EXPECT_EQ(left, 5);
}

TEST_F(MingZhong, WoundsAreWorsenedAndCalledIn) {
    // Adds a state to the target and returns it, so that its value and time can be followed. A
    // negative value drains life and a positive one restores it; both have the type 生命流失, so code
    // that looks for wounds can't go by the type alone.
    const auto wound = [&](std::string_view name, float value, float seconds) {
        auto state = New<State>();
        state->StateType = K::生命流失;
        state->StateName = name;
        state->StateVal = value;
        state->StateSeconds_curr = seconds;
        state->school = School::物;
        to.states.push_back(state);
        return state;
    };
    const auto rot = wound(N::腐蚀, -10, 4), bleeding = wound(N::流血, -5, 3), healing = wound("恢复", 10, 8);
    // Worsens 腐蚀 by half, from -10 to -15, and leaves 流血 as it is.
    Hold(B::怨灵诅咒, 50);
    Strike(1);
    EXPECT_EQ(rot->StateVal, -15);
    EXPECT_EQ(bleeding->StateVal, -5);
    // Otherwise the curse would worsen 腐蚀 again on the next strikes and spoil the sum further
    // down.
    me.held.clear();

    // Adds 2 seconds to what drains life: 流血 goes from 3 to 5 and 腐蚀 from 4 to 6, which the sum
    // below counts on. The healing state keeps its 8.
    Strike(1, With("撕咬", B::腐蚀之爪·暗语, 2));
    EXPECT_EQ(bleeding->StateSeconds_curr, 5);
    EXPECT_EQ(healing->StateSeconds_curr, 8);

    // Half of 15 a second for 6 seconds and of 5 for 5, the latter rounded to the even
    EXPECT_NE(Strike(1, With("暗影箭", B::暗影箭·清算, 1)).find("造成了57 点伤害"), std::string::npos);

    Hold(B::天赋·血之狂暴, 100);
    me.hero->HSkillList_ZhuDong = {Create("撕咬")};
    me.hero->HSkillList_ZhuDong[0]->STime_CD_curr = 6;
    // With only the healing state left the target isn't bleeding, so the skill keeps its 6
    // seconds. The type alone must not pass for a wound.
    to.states = {healing};
    Strike(1, Create("撕咬"));
    EXPECT_EQ(me.hero->HSkillList_ZhuDong[0]->STime_CD_curr, 6);
    to.states = {bleeding};
    Strike(1, Create("撕咬"));
    EXPECT_EQ(me.hero->HSkillList_ZhuDong[0]->STime_CD_curr, 0);
}

TEST_F(MingZhong, ElementsComeLastWithAllThatRaisesThem) {
    // One row: a passive in me.held that brings an amount, those that raise it or bring one of
    // their own through Give, and the damage the log must tell.
    struct Case {
        BeiDong held;  // gathers the amount
        float amount;
        std::vector<std::pair<BeiDong, float>> own;
        int damage;  // 0: none
    };
    me.hero->HShuXingObj->HGong_ziran = 40;
    const auto hot = With("撕咬", B::火刃·灼热, 50);
    // 元素增强 and 重拾记忆 multiply: 30 × 1.5 × 2 is 90. 苍穹助力 adds half of the 40 nature attack from 200
    // on, judged before rounding: 199.9 is only rounded to 200, while 200 becomes 220. The heat
    // comes earlier, since 150 × 1.5 is 225, which passes 200 and ends at 245. It doesn't touch
    // 石化, which stays at 7.
    for (const auto& [held, amount, own, damage] :
         std::vector<Case>{{B::附加冰伤, 0, {}, 0},
                           {B::附加冰伤, 30, {}, 30},
                           {B::附加冰伤, 30, {{B::天赋·冰冷武器, 100}}, 150},
                           {B::附加奥伤, 30, {{B::天赋·冰冷武器, 100}}, 30},
                           {B::附加暗伤, 30, {{B::天赋·元素增强, 50}, {B::重拾记忆, 100}}, 90},
                           {B::附加冰伤, 199.9f, {{B::苍穹助力, 50}}, 200},
                           {B::附加冰伤, 200, {{B::苍穹助力, 50}}, 220},
                           {B::无, 0, {{B::武器赋能·火舌, 150}, {B::苍穹助力, 50}}, 245},  // 150 and the heat's half
                           {B::无, 0, {{B::武器赋能·火舌, 10}, {B::天赋·灼热武器, 100}}, 60},
                           {B::无, 0, {{B::武器赋能·石化, 7}}, 7}}) {
        me.held.clear();
        // Must come before the calls of Give, whose passives it would wipe out. It also removes
        // those of the row before.
        me.registry.Clear();
        Give(me, B::巨龙之咬, 1);  // nothing resists it
        for (const auto& [name, value] : own) Give(me, name, value);
        if (held != B::无) Hold(held, amount);
        const std::string log = Strike(10, hot);
        EXPECT_NE(log.find(damage > 0 ? Dealt(damage) : ""), std::string::npos) << damage << log;
        // For a row with 0 this is the check that counts: the log may not speak of any damage.
        EXPECT_EQ(log.find("造成了") != std::string::npos, damage > 0) << log;
    }
}

TEST_F(MingZhong, EveryHitIsCountedAndEndsTheWait) {
    // A wait that is under way must be back at 0 after a hit.
    me.currGongJiJianGe = 4;
    Strike(1);
    // A hit that may set off nothing more is still counted, and for the same target it raises the
    // one entry instead of adding another.
    Strike(1, {}, false, false);
    ASSERT_EQ(me.counters.dic_gongji.size(), 1u);
    EXPECT_EQ(me.counters.dic_gongji[0], std::pair(to.id, 2));
    EXPECT_EQ(me.currGongJiJianGe, 0);
}

TEST_F(MingZhong, ArcaneMasteryBreaksOverItsMaster) {
    Hold(B::魔能掌握, 200);
    me.hero->HShuXingObj->HXue = me.xue = 10'000;
    const int attack = me[A::物伤];
    Strike(1);
    // Two strikes leave the wearer unharmed; it is the third that costs life, and 100 stored then
    // goes with 50 more attack.
    Strike(1);
    EXPECT_EQ(me.xue, 10'000);
    Strike(1);
    EXPECT_LT(me.xue, 10'000);
    EXPECT_EQ(me.counters.totVal_monengzhangwo, 100);
    EXPECT_EQ(me[A::物伤], attack + 50);
}

TEST_F(MingZhong, ABlowThatShakesTheGroundStuns) {
    Hold(B::撼地, 100);
    // A skill doesn't shake the ground even at 100, but the normal attack after it does.
    Strike(1, Create("火球术"));
    EXPECT_EQ(to.GetStateCountByStateType(K::昏迷), 0);
    Strike(1);
    EXPECT_EQ(to.GetStateCountByStateType(K::昏迷), 1);
}

TEST_F(MingZhong, LifeIsTakenFromTheTarget) {
    // One percent of a full health of 100'000 is 1000, which the target loses and the wearer
    // gains. A share of the wearer's present 50'000 would have been 500.
    Hold(B::生命夺取, 1);
    me.hero->HShuXingObj->HXue = 100'000;
    me.xue = 50'000;
    Strike(1);
    EXPECT_EQ(me.xue, 51'000);
    EXPECT_EQ(to.xue, 99'000);
}

TEST_F(MingZhong, PartOfOwnLifeHurtsTheTarget) {
    Hold(B::死士, 10);
    me.hero->HShuXingObj->HXue = 100'000;
    // 1000 of 100'000 health is just not enough and 1010 is. From there the damage doesn't grow in
    // step with health, which would make about 4950 of the 50; at full health it is held at 1500.
    for (const auto& [xue, dealt] : {std::pair(1000, 0), {1010, 50}, {100'000, 1500}}) {
        me.xue = xue;
        const std::string log = Strike(1);
        EXPECT_EQ(log.find(Dealt(dealt)) != std::string::npos, dealt > 0) << log;
    }
}

TEST_F(MingZhong, HalvesOfDamageGoToTheEvenNumber) {
    // The result is one and a half times the damage: 4.5 becomes 4 and 7.5 becomes 8. Rounding
    // halves up would give 5 for the first.
    Hold(B::威慑凝视, 100);
    EXPECT_NE(Strike(3).find(">4<"), std::string::npos);
    EXPECT_NE(Strike(5).find(">8<"), std::string::npos);
}
