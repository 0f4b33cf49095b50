#include "game/skills/SkillRules.h"

#include <gtest/gtest.h>

#include "catalogues/Skill_BaseManager.h"
#include "core/Numbers.h"
#include "game/skills/SkillJiaCheng.h"
#include "game/skills/SkillStrings.h"
#include "model/Skill.h"

namespace {

using BeiDongList = SkillManager::BeiDongList;
using StateType = StateType;

// Made by hand, so that these rules hold whatever numbers the catalogues have.
Ref<Skill_ZhuDong> Fireball() {
    return New<Skill_ZhuDong>({.SSort = "伤害",
                               .SName = "火球术",
                               .SType_shanghai = "火",
                               .SXiaoHao = 5,
                               .SValue = 100,
                               .STime_CD = 10,
                               .STime_shifa = 2,
                               .SWay = "顺位",
                               .SMuBiaoCount_min = 1,
                               .SMuBiaoCount_max = 3});
}
Ref<Skill_BeiDong> Passive(const char* name, float value) {
    return New<Skill_BeiDong>({.SName = name, .SValue = value});
}
Ref<Skill_Stat> State(StateType type, const char* name, int chance) {
    return New<Skill_Stat>(
        {.StateType = type, .StateName = name, .StateVal = -1, .StateSeconds_tot = 8, .StateGaiLv = chance});
}
Ref<Skill_ZhuDong> Applied(Ref<Skill_ZhuDong> skill, const BeiDongList& passives, const char* zhiYe = "法师") {
    return SkillManager::YingYongSkillBeiDongJiaCheng(skill, passives, zhiYe);
}
std::string Show(const Skill_ZhuDong& s) {
    return Str("值", s.SValue, " 耗", s.SXiaoHao, " 冷却", s.STime_CD, " 施法", s.STime_shifa, " 加成",
               s.SJiaCheng_ShuXing, " 目标", s.SMuBiaoCount_min, "-", s.SMuBiaoCount_max);
}

TEST(SkillRules, PassivesOfAHeroChangeItsSkill) {
    const std::pair<BeiDongList, const char*> cases[] = {
        {{}, "值100 耗5 冷却10 施法2 加成0 目标1-3"},
        {{Passive("没有规则", 9)}, "值100 耗5 冷却10 施法2 加成0 目标1-3"},
        // Percentages sum up, to a tenth at least; halves go to the even number.
        {{Passive("群体打击", 0), Passive("群体打击", 0), Passive("精打细算", 50)},
         "值10 耗2 冷却10 施法2 加成0 目标5-7"},
        // Some rules set the sum that earlier ones made.
        {{Passive("月光", 20), Passive("恶魔准则", 0)}, "值100 耗5 冷却7 施法2 加成0 目标1-3"},
        {{Passive("恶魔准则", 0), Passive("月光", 20)}, "值100 耗5 冷却5 施法2 加成0 目标1-3"},
        {{Passive("元素之怒", 10), Passive("月光加持", 0)}, "值120 耗5 冷却5 施法2 加成0 目标1-3"},
        {{Passive("天赋·技击之术", 10)}, "值100 耗5 冷却10 施法2 加成0.1 目标1-3"},
        {{Passive("天赋·技击之术", 10), Passive("天赋·乱舞", 0)}, "值100 耗5 冷却10 施法2 加成0.2 目标1-3"},
        // Conditions: another skill, another school, an incomplete set, the
        // target order that others left.
        {{Passive("天赋·月怒", 0), Passive("奥术精通", 9), Passive("施咒强化·套", 99), Passive("刺客准则", 0)},
         "值100 耗5 冷却10 施法2 加成0 目标1-3"},
        {{Passive("天赋·卑鄙", 0), Passive("刺客准则", 0), Passive("天赋·伺机而动", 50)},
         "值100 耗5 冷却10 施法2 加成0.5 目标3-5"},
    };
    for (const auto& [passives, shown] : cases)
        EXPECT_EQ(Show(*Applied(Fireball(), passives)), shown)
            << (passives.empty() ? "no passives" : passives[0]->SName);

    const auto off = Passive("元素之怒", 10);
    off->SIsJinYong = 1;
    EXPECT_EQ(Applied(Fireball(), {off})->SValue, 100);
}

TEST(SkillRules, StatesAreAddedAndChanged) {
    const auto bow = Fireball();
    bow->SXianDingWuQi = "弓";
    bow->SState_list = {State(StateType::生命流失, "中毒", 50)};
    Applied(bow, {Passive("毒性之刺", 0), Passive("附魔·治疗", 0)});
    ASSERT_EQ(bow->SState_list.size(), 1u);
    EXPECT_EQ(bow->SState_list[0]->StateGaiLv, 100);

    const auto claw = Fireball();
    claw->SType_shanghai = "物";
    Applied(claw, {Passive("天赋·锯齿利刃", 20), Passive("天赋·出血", 15)});
    ASSERT_EQ(claw->SState_list.size(), 1u);
    EXPECT_EQ(claw->SState_list[0]->StateGaiLv, 35);
    EXPECT_TRUE(Applied(claw, {Passive("夹枪带棒·套", 100)}, "战士")->SState_list.empty());

    const auto curse = Fireball();
    curse->SName = "痛苦诅咒";
    curse->SState_list = {State(StateType::生命流失, "痛苦诅咒", 100)};
    Applied(curse, {Passive("痛快虐杀·套", 100), Passive("元素之怒", 50), Passive("天赋·镇压", 4)}, "术士");
    EXPECT_EQ(curse->SValue, 2);  // 1.5
    EXPECT_FLOAT_EQ(curse->SState_list[0]->StateVal, -1.4f);
    EXPECT_EQ(curse->SState_list[0]->SFuJiaMsgList["天赋·镇压"], 4);
}

TEST(SkillRules, RankUpsActOnTheSkillThatHasThem) {
    const auto with = [](const BeiDongList& attached) {
        const auto skill = Fireball();
        skill->SBeiDongList_ZengQiang = attached;
        skill->SState_list = {State(StateType::生命流失, "燃烧", 30), State(StateType::昏迷, "昏迷", 30)};
        return Applied(skill, {});
    };
    EXPECT_EQ(Show(*with({Passive("月火术·迅捷", 20), Passive("技·效率", 30)})), "值100 耗5 冷却7 施法2 加成0 目标1-3");
    EXPECT_EQ(Show(*with({Passive("技·效率", 30), Passive("月火术·迅捷", 20)})), "值100 耗5 冷却5 施法2 加成0 目标1-3");
    EXPECT_EQ(Show(*with({Passive("劈砍·弧光", 0), Passive("草药恢复·迅捷", 8), Passive("毒针·齐发", 0)})),
              "值10 耗5 冷却5 施法2 加成0 目标6-7");
    const auto lasting = with({Passive("技·持久", 2)});
    EXPECT_EQ(lasting->SState_list[0]->StateSeconds_tot, 10);
    EXPECT_EQ(lasting->SState_list[1]->StateSeconds_tot,
              8);  // what takes control of a unit stays as short
}

TEST(SkillRules, ARaisedSkillIsBuiltAnewAndStaysTheSame) {
    const auto skill = SkillManager::CreateSkill_SkillZhuDongByNameStr("!火球术_3_id");
    skill->SId_goods = "staff";
    const auto bound = Passive("[主动技能]+1", 2), other = Passive("[主动技能]+1", 1);
    bound->SFuJiaMsg = "火球术";
    other->SFuJiaMsg = "治疗术";
    const auto raised = Applied(skill, {bound, other, Passive("主动技能增幅", 1.5), Passive("主动技能增幅Ⅱ", 2.5)});
    EXPECT_FALSE(raised == skill);
    EXPECT_EQ(Str(raised->SLevel, raised->SId, raised->SId_goods, raised->SIsJinYong), "8idstaff1");
    EXPECT_EQ(skill->SLevel, 3);
}

TEST(SkillRules, AtAnyLevelFightersPayTheFirstCost) {
    const auto first = SkillManager::CreateSkill_SkillZhuDongByNameStr("背刺_1");
    const auto later = SkillManager::CreateSkill_SkillZhuDongByNameStr("背刺_9", "背刺·卑鄙_4");
    SkillManager::KeepFirstCost(*later, "盗贼");
    EXPECT_EQ(later->SXiaoHao, first->SXiaoHao);
}

}  // namespace
