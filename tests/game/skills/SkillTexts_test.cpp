/*
 * Pins down the texts that players read about states, normal attacks and active, passive and
 * legion skills. Most tests build a model object with just the fields that matter, pass it to
 * SkillManager and compare the coloured text, wholly or by a fragment. One test walks the
 * catalogue instead, to catch badly rounded numbers. Changing a wording or a colour in the game
 * means changing it here too.
 */
#include <gmock/gmock.h>

#include "catalogues/Skill_BaseManager.h"
#include "core/Tints.h"
#include "game/skills/SkillNames.h"
#include "game/skills/SkillStates.h"
#include "model/Hero.h"
#include "model/Skill.h"

using testing::ContainsRegex;
using testing::EndsWith;
using testing::HasSubstr;
using testing::Not;
using StateType = StateType;

// For 生命流失 the sign picks both icon and words: 10 reads as a gain under 恢复, -10 as a loss of 10
// under 中毒, with the minus sign dropped.
TEST(StateTexts, TellWhetherAStateHelps) {
    const struct {
        StateType type;
        float value;
        const char *icon, *explained;
    } cases[] = {
        {StateType::生命流失, 10, "恢复", "生命增加<color=blue>10</color>点"},
        {StateType::生命流失, -10, "中毒", "生命减少<color=blue>10</color>点"},
        {StateType::技能CD, -20, "技能CD", "技能CD增加<color=blue>-20</color>%"},
        {StateType::技能CD, 20, "技能CD", "技能CD减少<color=blue>-20</color>%"},
        {StateType::脆弱, 8, "脆弱", "受到的伤害提高<color=blue>8</color>%"},
        {StateType::衰老, 50, "衰老", "抗性降低<color=blue>50</color>点"},
        {StateType::昏迷, 0, "昏迷", "无法行动，不可叠加，剩余 <color=blue>6</color> 秒"},
        {StateType::伤害, 5, "伤害", "同类型可叠加10个"},
    };
    for (const auto& [type, value, icon, explained] : cases) {
        EXPECT_EQ(SkillManager::GetStateImageByStateType(type, value), icon);
        // The 6 seconds show up only in the row for 昏迷, whose text tells the time left.
        const Skill_Stat state{.StateType = type, .StateName = "状态", .StateVal = value, .StateSeconds_curr = 6};
        EXPECT_THAT(SkillManager::GetStateShowName(state, true), HasSubstr(explained));
    }
    EXPECT_EQ(SkillManager::GetStateDieJiaCountByStatType(StateType::神佑), 3);
}

// The second hero differs in two fields at once, so this test alone does not tell which of them
// moves 80% to 90%. The damage named and the resistance that reduces it must change together.
TEST(NormalAttackTexts, SayWhatItGoesBy) {
    const Hero plain{.HSkillList_BeiDong = List<Ref<Skill_BeiDong>>::Empty()};
    EXPECT_THAT(SkillManager::GetPuGongDesc(plain), EndsWith("80%</color>物伤的伤害，受目标护甲减免影响"));
    const Hero burning{.HSkillList_BeiDong = {New<Skill_BeiDong>({.SName = "火焰转换"})}, .HGuaiWuType = 1};
    EXPECT_THAT(SkillManager::GetPuGongDesc(burning), EndsWith("90%</color>火伤的伤害，受目标火抗减免影响"));
}

TEST(ActiveSkillTexts, SayWhatTheSkillDoes) {
    // One skill object serves the whole test. Each step below changes a few fields and keeps the
    // rest, so the order of the steps matters.
    Skill_ZhuDong skill{.SSort = "伤害",
                        .SName = "顺劈",
                        .SLevel = 3,
                        .SType_shanghai = "物",
                        .SXiaoHao = 20,
                        .SValue = 0,
                        .SJiaCheng_ShuXing = 1.1f,
                        .STime_CD = 7.5f,
                        .SWay = "顺位",
                        .SManYan = "横排",
                        .SMuBiaoCount_min = 1,
                        .SMuBiaoCount_max = 3,
                        .SYouXianJi = 4};
    EXPECT_EQ(SkillManager::GetSkill_SkillZhuDongShowName(skill, false), "<color=#5B00AE>顺劈3</color>");
    // The factor 1.1 is shown as 110%, a SValue of 0 is still printed for damage, and differing
    // minimum and maximum counts give a range.
    EXPECT_EQ(SkillManager::GetSkill_SkillZhuDongDescBySObj(skill),
              "<color=#424200>释放顺劈，对顺位及横排的<color=blue>1</color> 到 <color=blue>3</color>个目标造成"
              "<color=blue>0</color><color=#6C6C6C>[+当前物伤110%伤害]</color>点<color=#003E3E>物</color>伤，"
              "技能优先级为4，消耗<color=blue>20</color>，<color=blue>7.5</color>秒冷却</color>");

    // The field says 5, but with 横排 the text stops at 3.
    skill.SMuBiaoCount_max = 5;
    EXPECT_THAT(SkillManager::GetSkill_SkillZhuDongDescBySObj(skill), HasSubstr("到 <color=blue>3</color>个目标"))
        << "nobody else stands next to the first";
    // With 随机 the spread is left out of the target phrase, and equal minimum and maximum counts
    // collapse into a single number.
    skill.SManYan = "随机";
    skill.SMuBiaoCount_min = skill.SMuBiaoCount_max = 3;
    EXPECT_THAT(SkillManager::GetSkill_SkillZhuDongDescBySObj(skill), HasSubstr("对顺位<color=blue>3</color>个目标"));
    // SValue is still 0 here. Damage prints such a zero, while healing drops its sentence.
    skill.SSort = "治疗";
    EXPECT_THAT(SkillManager::GetSkill_SkillZhuDongDescBySObj(skill), Not(HasSubstr("治疗"))) << "it heals nothing";
    skill.SSort = "护盾";
    // The counts are still 3, yet a skill aimed at 自身 must speak of 1 target.
    skill.SDuiXiang = "自身";
    EXPECT_THAT(SkillManager::GetSkill_SkillZhuDongDescBySObj(skill),
                HasSubstr("为顺位<color=blue>1</color>个目标施加"))
        << "and nobody else";
    skill.SSort = "增益";
    // The skill itself is still aimed at 自身. The state aimed at 己方 is what brings the count back
    // from 1 to 3.
    skill.SState_list = {New<Skill_Stat>({.SDuiXiang = "己方"})};
    EXPECT_THAT(SkillManager::GetSkill_SkillZhuDongDescBySObj(skill),
                HasSubstr("对顺位<color=blue>3</color>个目标施加增益状态"))
        << "whoever stands around gets it, too";
}

// Values grow with the level, so float remainders may appear at one level and not at another. That
// is why each skill is built at four levels.
TEST(ActiveSkillTexts, NumbersHaveTwoDecimalsAtMost) {
    for (const Text& name : Skill_BaseManager::CreateSkill_ZhuDongNameListByType_OnlyShow("全部"))
        for (const int level : {1, 4, 7, 12}) {
            const auto skill = Skill_BaseManager::CreateSkill_ZhuDongByName(name, level);
            std::string text = SkillManager::GetSkill_SkillZhuDongShowName(*skill, true);
            // State texts are added to the same string, so one check covers both: 1.23 passes and
            // 1.234 fails wherever it stands.
            for (const auto& state : skill->SState_list) text += SkillManager::GetStateShowName(*state, true);
            EXPECT_THAT(text, Not(ContainsRegex("[0-9]\\.[0-9]{3}")));
        }
}

TEST(ActiveSkillTexts, SummonsAndStates) {
    Skill_ZhuDong skill{.SSort = "召唤", .SName = "唤兽", .SMuBiaoCount_min = 1, .SMuBiaoCount_max = 1};
    // In each entry the second part is the name shown and the third the chance in percent. 60 is
    // spelled out, while 100 is left unsaid, so 召唤棕熊 stands without a chance.
    skill.SZhaoHuanObj = New<SKill_ZhaoHuan>({.ZZhaoHuanStr = "狼_灰狼_60,熊_棕熊_100", .ZShiChang_chixu = 20});
    // The two states differ on purpose: 99 must be told as a chance and 100 must not, and the
    // state without a target of its own is described as hitting 目标.
    skill.SState_list = {
        New<Skill_Stat>({.StateName = "中毒", .ShangHaiType = "自然", .StateSeconds_tot = 8, .StateGaiLv = 99}),
        New<Skill_Stat>({.StateType = StateType::隐身,
                         .StateName = "隐身",
                         .StateSeconds_tot = 5,
                         .StateGaiLv = 100,
                         .SDuiXiang = "自身"})};
    const std::string text = SkillManager::GetSkill_SkillZhuDongDescBySObj(skill);
    EXPECT_THAT(text, HasSubstr("，60%的机率召唤灰狼，召唤棕熊，持续 <color=blue>20 </color>秒，召唤数量 "
                                "<color=blue>1</color>，同名不可叠加"));
    EXPECT_THAT(text, HasSubstr("有<color=#9F0050>99%</color>的机率对<color=#424200>目标</color>"));
    EXPECT_THAT(text, HasSubstr("状态<color=#5B5B5B>[自然伤加成]</color>，对<color=#424200>自身</color>"));
    // A lone comma holds no usable entry, so the whole summoning sentence has to go, its duration
    // included, even though ZShiChang_chixu is still 20.
    skill.SZhaoHuanObj->ZZhaoHuanStr = ",";
    EXPECT_THAT(SkillManager::GetSkill_SkillZhuDongDescBySObj(skill), Not(HasSubstr("持续")));
}

TEST(PassiveSkillTexts, NameValueAndMarks) {
    // The set shows neither its level 4 nor its type, and its value goes to the end as 套装值. The 战斗
    // passive below shows level and type and puts the value where & stands.
    Skill_BeiDong set{.SType = "装备词缀", .SName = "兽群·套", .SLevel = 4, .SkillDesc = "多召唤一只", .SValue = 35};
    EXPECT_EQ(SkillManager::GetSkill_SkillBeiDongShowName(set, true),
              "<color=#006000>兽群·套</color><color=#5B4B00>：多召唤一只<color=#5B4B00>[全局唯一]</color> "
              "[套装值：<color=blue>35</color>]</color>");
    Skill_BeiDong blow{.SType = "战斗",
                       .SName = "连击",
                       .SLevel = 4,
                       .SkillDesc = "有&%机率再打一次",
                       .SValue = 12.346f,
                       .SValue_LevelJiaCheng = 2};
    EXPECT_EQ(SkillManager::GetSkill_SkillBeiDongShowName(blow, true),
              "<color=#930000>连击4</color><color=#5B4B00>[战斗]</color><color=#5B4B00>：有 <color=blue>12.35</color> "
              "%机率再打一次</color>");
    // A number and * before & multiply the value: 1.5 * 12.346 = 18.519, shown as 18.52. A *
    // without a number before it is plain text and stays.
    blow.SkillDesc = "高出部分*&，提高1.5*&点";
    EXPECT_THAT(SkillManager::GetSkill_SkillBeiDongDescBySObj(blow),
                HasSubstr("高出部分* <color=blue>12.35</color> ，提高 <color=blue>18.52</color> 点"));
    // The gain for each level is scaled by the same factor: 0.5 * 2 = 1. Without a factor in the
    // description the 2 stands as it is.
    blow.SkillDesc = "暴伤提高0.5*&%";
    EXPECT_EQ(SkillManager::GetMeiJiTiSheng(blow), 1);
    blow.SkillDesc = "再打一次";
    EXPECT_EQ(SkillManager::GetMeiJiTiSheng(blow), 2);
}

TEST(PassiveSkillTexts, TheirTypeColoursThem) {
    for (const auto& [type, colour] : {std::pair{"种族", "#3C3C3C"}, {"副本要素", "#750000"}})
        EXPECT_EQ(SkillManager::GetSkill_SkillBeiDongShowName({.SType = type, .SName = "夜视"}, false),
                  Str(Tinted(colour, "夜视")));
}

TEST(PassiveSkillTexts, AttachedTextsAreFilledIn) {
    // A single placeholder takes the whole given text, whatever its label says. Two placeholders
    // need two values split by |, which are then coloured; with too few values, or an empty one,
    // the text stays untouched.
    const std::pair<std::pair<const char*, const char*>, const char*> cases[] = {
        {{"[种族]克制", "龙"}, "龙克制"},
        {{"[主动技能]+1", "火球术"}, "火球术+1"},
        {{"[种族A]与[种族B]", "龙"}, "[种族A]与[种族B]"},
        {{"[种族A]与[种族B]", "龙|虫"}, "<color=#005757>龙</color>与<color=#005757>虫</color>"},
        {{"[种族]克制", ""}, "[种族]克制"},
    };
    for (const auto& [given, filled] : cases)
        EXPECT_EQ(SkillManager::GetChuLiSkillTiHuan(given.first, given.second), filled);
}

TEST(LegionSkillTexts, TheMarkStandsWhereTheValueStands) {
    // SValue is printed as 40 although the level is 2 and SValue_LevelJiaCheng is 5, so the text
    // adds nothing for levels. The mark from SIsBossZhuanShu follows the number inside the
    // sentence.
    const Skill_JunTuan skill{.SName = "团·火雨",
                              .SLevel = 2,
                              .SValue = 40,
                              .SValue_LevelJiaCheng = 5,
                              .SDesc = "造成&点伤害",
                              .SIsBossZhuanShu = 1};
    EXPECT_EQ(SkillManager::GetSkill_SkillJunTuanShowName(skill, true),
              "<color=#D9006C>团·火雨2</color><color=#5B4B00>：造成 <color=blue>40</color>  "
              "[<color=#930000>不可获取</color>]点伤害</color>");
}
