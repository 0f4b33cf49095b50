// What follows a cast: variants, passives, the wrath of lords; and what becomes of a unit by forms and clones.
#include "Duel.h"
#include "battle/Roles.h"
#include "model/GuanQia.h"
#include "model/TanSuo.h"

// Checks what a cast brings about beside its own blow, and how forms and clones change a unit.
// Most tests put a passive on the caster or a variant on a skill, call Cast, and compare a value
// read before with the same value after. All attacks start at 1000 and life at 100,000, so that
// percentages are easy to read and nobody falls by accident. The caster starts without held
// passives, so only those of the test can answer.
class ShiFa : public Duel {
protected:
    ShiFa() {
        me.bol_canHasLog = true;
        me.held.clear();
        for (Unit* unit : {&me, &to}) {
            auto& base = *unit->hero->HShuXingObj;
            base.HXue = unit->xue = 100'000;
            base.HLan = 1000;
            base.HGong_wu = base.HGong_ziran = base.HGong_huo = base.HGong_ao = base.HGong_an = base.HGong_shensheng =
                1000;
        }
    }
    // Makes the passive without giving it to anybody. The test decides whether it goes among the
    // held ones, into the variants of a skill, or into what the hero has learnt.
    static Ref<Skill_BeiDong> Named(BeiDong name, float value) {
        return New<Skill_BeiDong>({.SName = NameOf(name), .SValue = value});
    }
    // Runs only what follows a cast, without choosing targets or spending a cooldown, and returns
    // the text for the log. The damage is merely what the effects are told was dealt.
    std::string Cast(const Ref<Skill_ZhuDong>& skill, int damage = 100, bool mayTrigger = true) {
        return me.ChuLiSkillFuJiaXiaoGuo(skill, to, damage, 3, mayTrigger);
    }
    // The reference is to the skill and not to its place in the list, so it stays good when
    // another call makes the list grow.
    Skill_ZhuDong& Own(std::string_view name) {
        me.hero->HSkillList_ZhuDong.push_back(Create(name));
        return *me.hero->HSkillList_ZhuDong.back();
    }

    int& count = me.counters.currCount_chufa;
};

namespace {

using Value = int (*)(const Unit& me, const Unit& to);
constexpr Value kWu = [](const Unit& me, const Unit&) { return me[A::物伤]; };
constexpr Value kHuo = [](const Unit& me, const Unit&) { return me[A::火伤]; };
constexpr Value kAo = [](const Unit& me, const Unit&) { return me[A::奥伤]; };
constexpr Value kZiRan = [](const Unit& me, const Unit&) { return me[A::自然伤]; };
constexpr Value kStates = [](const Unit& me, const Unit&) { return int(me.states.size()); };
// Counted from the life that the fixture gives, so the two numbers have to change together.
constexpr Value kLost = [](const Unit&, const Unit& to) { return 100'000 - to.xue; };
constexpr Value kStacks = [](const Unit& me, const Unit&) { return me.counters.totCount_manhuangzhiqi; };
constexpr Value kRow = [](const Unit&, const Unit& to) { return to.row; };

struct Case {
    BeiDong name;
    float value;
    std::string_view skill;
    Value of;
    int change;
};

}  // namespace

// The cases share one caster, and what they add to its attributes stays. That is why 飞升 with 10
// gives 101: 自然亲和 has already made the nature attack 1007, and ten percent of it is 100.7, rounded
// up. Moving rows changes the numbers.
TEST_F(ShiFa, PassivesAnswerTheCastsThatTheyWaitFor) {
    for (const auto& [name, value, skill, of, change] : {Case{B::天赋·愤怒掌握, 0, "英勇打击", kWu, 30},
                                                         {B::天赋·愤怒掌握, 0, "火球术", kWu, 0},
                                                         {B::自然亲和, 7, "火球术", kZiRan, 7},
                                                         {B::飞升, 10, "九天雷狱", kZiRan, 101},
                                                         {B::时空演化, 1, "火球术", kAo, 20},
                                                         {B::月色沉淀·套, 100, "月火术", kAo, 0},  // no druid
                                                         {B::古神赐福, 9, "火球术", kHuo, 0},      // in no form
                                                         {B::力量强化, 9, "火球术", kStates, 1},
                                                         {B::力量强化, 9, "治疗术", kStates, 0},
                                                         {B::冰冷气流, 0, "火球术", kStates, 0}}) {
        // Replaces the whole list, so the passive of the last case can't answer as well.
        me.held = {{name, Named(name, value)}};
        // A state left from the last case could be renewed instead of added, and the count
        // wouldn't change.
        me.states.clear();
        const int before = of(me, to);
        Cast(Create(skill));
        EXPECT_EQ(of(me, to) - before, change) << NameOf(name) << " " << skill;
    }
}

TEST_F(ShiFa, VariantsAddToTheirSkill) {
    to.row = 3;
    // The rows about places depend on their order: the target starts in row 3, the first pull
    // brings it to 4, the second can't bring it further, and the push sends it back to 3.
    for (const auto& [name, value, skill, of, change] : {Case{B::风暴打击·充能, 5, "风暴打击", kZiRan, 5},
                                                         {B::技·成长, 5, "火球术", kHuo, 5},
                                                         {B::治疗波·自然祝福, 2, "治疗波", kZiRan, 6},
                                                         {B::冲撞·威风, 0, "冲撞", kStates, 1},
                                                         {B::技·蔓延, 50, "火球术", kLost, 0},  // alone
                                                         {B::技·抓取, 100, "火球术", kRow, 1},
                                                         {B::技·抓取, 100, "火球术", kRow, 0},
                                                         {B::技·击退, 100, "火球术", kRow, -1}}) {
        const auto with = Create(skill);
        with->SBeiDongList_ZengQiang = {Named(name, value)};
        me.states.clear();
        const int before = of(me, to);
        Cast(with);
        EXPECT_EQ(of(me, to) - before, change) << NameOf(name);
    }
}

TEST_F(ShiFa, WhatWasSetOffSetsOffLess) {
    const auto skill = Create(Z::火球术);
    skill->SBeiDongList_ZengQiang = {Named(B::技·成长, 1)};
    skill->SBeiDongList_ZengQiang[0]->SCount_XianDing = 1;
    // 祈福 is held in all three casts, but the exact texts of the first two leave no room for it: it
    // speaks only when the cast may trigger others.
    me.held = {{B::祈福, Named(B::祈福, 5)}};
    count = 5;
    EXPECT_EQ(Cast(skill, 100, false), "，因技·成长获得了<color=blue>1</color>点火伤");
    EXPECT_EQ(Cast(skill, 100, false), "");  // the limit is half of the usual
    EXPECT_NE(Cast(skill).find("祈福"), std::string::npos);
}

TEST_F(ShiFa, SkillsLearnFromEachOther) {
    auto& fire = Own(Z::火球术);
    auto& blow = Own(Z::重击);
    const float scaling = blow.SJiaCheng_ShuXing;
    fire.STime_CD_curr = 5;
    me.held = {{B::冰火共鸣, Named(B::冰火共鸣, 1)}};
    // The bolt is a skill of its own, made for this cast. What it resets is the cooldown of the
    // fireball that the hero owns.
    Cast(Create(Z::寒冰箭));
    EXPECT_EQ(fire.STime_CD_curr, 0);

    // A stun leaves a breath of the wild, once a second; a heavy blow spends it.
    me.held = {{B::蛮荒之气, Named(B::蛮荒之气, 1)}, {B::暴虐释放, Named(B::暴虐释放, 10)}};
    const auto stun = Create(Z::火球术);
    stun->SState_list.push_back(New<Skill_Stat>({.StateName = N::昏迷}));
    Cast(stun);
    // No time passes between the two casts, so the second leaves nothing and the count stays 1.
    Cast(stun);
    EXPECT_EQ(kStacks(me, to), 1);
    Cast(Create(Z::重击));
    Cast(Create(Z::重击));
    EXPECT_EQ(kStacks(me, to), 0);
    // Only the first of the two blows found a breath to spend, so the hero's own skill gains 0.1
    // once, for a value of 10, and never goes above 3.
    EXPECT_FLOAT_EQ(blow.SJiaCheng_ShuXing, std::min(scaling + 0.1f, 3.f));
}

TEST_F(ShiFa, EveryFifthCastOfItsSideWakesALord) {
    Give(me, B::火神之怒, 50);
    const auto skill = Create(Z::火球术);
    for (int i = 0; i < 5; ++i) Cast(skill);
    EXPECT_EQ(to.xue, 100'000);  // nobody holds it yet
    // Holders are looked up when the sides are registered, not when a passive is given. From here
    // on it takes five casts, and the blow falls within the fifth, without a tick.
    fire.sides.ZhuCeTeShuLeiDicList();
    for (int i = 0; i < 4; ++i) Cast(skill);
    EXPECT_EQ(to.xue, 100'000);
    Cast(skill);
    EXPECT_LT(to.xue, 100'000);
}

TEST_F(ShiFa, AFormAddsToWhatAUnitWas) {
    me.hero->HShuXingObj->HHuJia = 100;
    Give(me, B::副手·拟态, 20);
    Give(me, B::变形宗师, 10);
    // Read after the two passives are given and before the form is taken, since the growth is a
    // share of these values: 70 percent of life and 90 of armour.
    const int most = me[A::最大血量], huJia = me[A::护甲];
    me.DoBianShen2("巨熊形态");
    EXPECT_EQ(me[A::最大血量], most + Round(0.7f * float(most)));
    EXPECT_EQ(me[A::护甲], huJia + Round(0.9f * float(huJia)));
    EXPECT_EQ(me.hero->HSort, "野兽");
    EXPECT_TRUE(me.GetSkillZhuDongByName(Z::低吼));
    // Counted while in bear form, to show at the end that a second bear form adds its passives and
    // skills no second time.
    const size_t passives = me.held.size(), skills = me.hero->HSkillList_ZhuDong.size();
    EXPECT_GT(me.model[B::追猎], 0);

    Give(me, B::荒野恐狼, 1);
    me.xue = 1000;
    me.DoBianShen2("荒野恐狼");  // one after the other; it heals, once
    EXPECT_GT(me.xue, 50'000);
    EXPECT_LE(me.xue, me[A::最大血量]);
    // The passive is used up by taking its form.
    EXPECT_EQ(me[B::荒野恐狼], 0);
    me.DoBianShen2("巨熊形态");
    EXPECT_EQ(me.held.size(), passives);
    EXPECT_EQ(me.hero->HSkillList_ZhuDong.size(), skills + 1);  // 撕咬
}

TEST_F(ShiFa, WhoWasAnAnimalIsMadeAnew) {
    auto& skills = me.hero->HSkillList_ZhuDong;
    while (skills.size() < 4) skills.push_back(Create(Z::火球术));
    // Both are needed: the learnt list is what the unit is made from again, and Give is what it
    // fights with now.
    me.hero->HSkillList_BeiDong = {Named(B::荒野恐狼, 1)};
    Give(me, B::荒野恐狼, 1);
    me.DoBianShen2("荒野恐狼");
    EXPECT_EQ(me[B::荒野恐狼], 0);
    EXPECT_TRUE(me.GetSkillZhuDongByName(Z::撕咬));
    const int grown = me.hero->HShuXingObj_EWai->HXue;
    me.DoBianXing("小动物", 2, "");
    me.QuXiaoBianXing();
    EXPECT_EQ(me[B::荒野恐狼], 1) << "the form can be taken again";
    // Four as before the form: the skill that the wolf brought is gone, while the growth of life
    // stays.
    EXPECT_EQ(me.hero->HSkillList_ZhuDong.size(), 4u);
    EXPECT_EQ(me.hero->HShuXingObj_EWai->HXue, grown) << "or it could grow without end";
    EXPECT_EQ(me.xue, me[A::最大血量]);

    // This time the unit falls while it is an animal, and turning back must not fill its life
    // again.
    me.DoBianXing("小动物", 2, "");
    me.DoXiaoWang(nullptr, "");
    me.QuXiaoBianXing();
    EXPECT_EQ(me.xue, 0) << "the fallen stay as they are";
}

TEST_F(ShiFa, EveryFormCanBeTaken) {
    // The forms are taken one on top of the other, so each has to raise the life that the last one
    // left.
    for (const std::string_view form : {"恶魔形态", "巨龙形态", "猎豹形态", "恶魔变身·套", "荒野巨树", "恐怖巨虎",
                                        "荒野恐狼", "时光之力", "树人形态", "火龙形态", "巨熊形态", "狼人形态·套",
                                        "巨蛛形态", "天使形态", "化身图腾", "恐怖巨蛇", "枭兽形态", "恐怖巨熊"}) {
        const int most = me[A::最大血量];
        me.DoBianShen2(form);
        EXPECT_GT(me[A::最大血量], most) << form;
    }
    const Text name = me.hero->HName;
    me.DoBianShen2("升腾仪式");
    EXPECT_EQ(me.hero->HName, name);
    // The same ritual gives the hero another name only in this place.
    run->TGuanQiaObj->GName = "大灶炉膛";
    me.DoBianShen2("升腾仪式");
    EXPECT_EQ(me.hero->HName, roles::kHuoWang);
}

TEST_F(ShiFa, ClonesStandBesideTheirMasterAndBeginAnew) {
    me.hero->HSkillList_BeiDong = {Named(B::残影, 5), Named(B::追猎, 5)};
    const size_t before = fire.board.All().size();
    me.DoFenShen(2, 30);  // the second renews the first
    // An assertion that stops the test, because the lines below take the last unit on the board
    // for the clone.
    ASSERT_EQ(fire.board.All().size(), before + 1);
    Unit& clone = *fire.board.All().back();
    EXPECT_EQ(clone[A::物伤], me[A::物伤] / 2);
    EXPECT_EQ(clone.row, me.row);
    // Two passives were learnt, and one goes along.
    EXPECT_EQ(clone.held.size(), 1u);
    EXPECT_TRUE(clone.CheckIsZhaoHuanWu());
    // Stands for a clone that has lived for a while: a renewal shows as a return to 0, a refused
    // one leaves 20.
    clone.HShiChang_cunhuo_curr = 20;
    me.DoFenShen(1, 30);  // too soon after the last
    EXPECT_EQ(clone.HShiChang_cunhuo_curr, 20);
    me.SetNeiZhiCD("召唤分身", 0);
    me.DoFenShen(1, 30);
    EXPECT_EQ(clone.HShiChang_cunhuo_curr, 0);

    // It comes although a clone was renewed just before. Unlike the clone it has its master's full
    // attack and isn't counted as summoned.
    me.DoFenShen(1, 0, "影子战士");
    Unit& shadow = *fire.board.All().back();
    EXPECT_EQ(shadow[A::物伤], me[A::物伤]);
    EXPECT_FALSE(shadow.CheckIsZhaoHuanWu());
}
