/*
 * Checks the text form of skills in both directions: an entry is a name, a level and an optional
 * id joined by underscores, marks such as # and ! go in front, and commas join entries. A
 * malformed entry must give null on its own and drop out of a list, while good entries must be
 * written back unchanged.
 */
#include "game/skills/SkillStrings.h"

#include <gtest/gtest.h>

#include "core/Numbers.h"
#include "game/skills/SkillLists.h"
#include "model/Skill.h"

namespace {

TEST(SkillStrings, ActiveSkillsReadAndWriteAllThatTheirEntriesSay) {
    // The 5 in the entry and the 2 passed beside it add up to level 7.
    const auto plain = SkillManager::CreateSkill_SkillZhuDongByNameStr("火球术_5_id", "", 2);
    EXPECT_EQ(Str(plain->SName, plain->SLevel, plain->SId, plain->SIsJinYong), "火球术7id0");
    // A level that is no number still gives a skill, and a missing id is replaced by a generated
    // one of 36 characters.
    EXPECT_EQ(SkillManager::CreateSkill_SkillZhuDongByNameStr("火球术_x")->SId.size(), 36u);
    for (const char* wrong : {"火球术", "", "_5", "没有的技能_1"})
        EXPECT_FALSE(SkillManager::CreateSkill_SkillZhuDongByNameStr(wrong)) << wrong;

    // A fixed skill may be switched off; an older save had the marks the other way round.
    for (const char* both : {"#!火球术_5_id", "!#火球术_5_id"})
        EXPECT_EQ(SkillManager::CreateSkill_SkillZhuDongByNameStr(both)->SIsJinYong, 1) << both;
}

TEST(SkillStrings, PassivesKeepTheirTextAndMark) {
    const std::string str = "!一击必杀_3_a,一击必杀_1_b_火球术";
    EXPECT_EQ(SkillManager::GetSkillBeiDongStrByBeiDongList(SkillManager::JieXiSkillBeiDongStr("," + str + ",错")),
              str);
}

TEST(SkillStrings, LevelsOfAWholeStringRise) {
    // Levels 2 and 1 rise by 3 to 5 and 4, and the id and text behind them survive. The entry
    // without a level and the one without a name are dropped.
    EXPECT_EQ(SkillManager::SkillStrShengJie("#团·甲_2_id_text,!团·乙_1,错,_4", 3), "#团·甲_5_id_text,!团·乙_4");
    // 2 - 9 would be -7, so the level is held at 1.
    EXPECT_EQ(SkillManager::SkillStrShengJie("团·甲_2", -9), "团·甲_1");
    EXPECT_EQ(SkillManager::GetSkillStrByBaseSkillStr("#火球术,,治疗术", 4), "#火球术_4,治疗术_4");
}

TEST(SkillStrings, ACopySharesNothing) {
    const auto skill = New<Skill_ZhuDong>({.SZhaoHuanObj = New<SKill_ZhaoHuan>(),
                                           .SState_list = {New<Skill_Stat>()},
                                           .SBeiDongList_ZengQiang = {New<Skill_BeiDong>()}});
    const auto copy = SkillManager::CloneSkill_SkillZhuDong(*skill);
    copy->SZhaoHuanObj->ZPinJie = copy->SBeiDongList_ZengQiang[0]->SLevel = 7;
    copy->SState_list[0]->SFuJiaMsgList["a"] = 7;
    EXPECT_EQ(skill->SZhaoHuanObj->ZPinJie + skill->SBeiDongList_ZengQiang[0]->SLevel, 0);
    EXPECT_TRUE(skill->SState_list[0]->SFuJiaMsgList.empty());
}

}  // namespace
