#include "catalogues/Skill_BaseManager.h"

#include <gmock/gmock.h>

#include <initializer_list>
#include <tuple>

#include "Errors.h"
#include "model/Skill.h"

using testing::ElementsAre;

namespace {

List<Text> Names(const Skill_BaseManager::BeiDongList& list) {
    List<Text> names;
    for (const auto& beiDong : list) names.push_back(beiDong->SName);
    return names;
}

}  // namespace

// --- Active skills ---

TEST(ActiveSkill, GrowsWithItsLevel) {
    // Costs grow by a tenth from level 0 on, halves go to the even neighbour.
    for (auto [level, cost] : {std::pair{1, 20}, {2, 22}, {5, 27}, {15, 45}})
        EXPECT_EQ(Skill_BaseManager::CreateSkill_ZhuDongByName("投掷", level)->SXiaoHao, cost) << level;
    EXPECT_EQ(Skill_BaseManager::CreateSkill_ZhuDongByName("群体驱散", 9)->SXiaoHao, 20)
        << "the one that never costs more";

    EXPECT_EQ(Skill_BaseManager::CreateSkill_ZhuDongByName("投掷", 5)->SValue, 140);
    EXPECT_EQ(Skill_BaseManager::CreateSkill_ZhuDongByName("投掷", 0)->SValue, 15);

    const auto thorns = Skill_BaseManager::CreateSkill_ZhuDongByName("荆棘术", 5);
    EXPECT_FLOAT_EQ(thorns->SState_list[0]->StateVal, 60) << "what strengthens grows stronger";
    EXPECT_EQ(thorns->SState_list[0]->StateSeconds_tot, 12);
    const auto bleeding = Skill_BaseManager::CreateSkill_ZhuDongByName("投掷", 4);
    EXPECT_EQ(bleeding->SState_list[0]->StateVal, -0.6f);
    EXPECT_EQ(bleeding->SState_list[0]->StateSeconds_tot, 12) << "everything else lasts longer: 11.5";

    EXPECT_FLOAT_EQ(Skill_BaseManager::CreateSkill_ZhuDongByName("召唤骷髅", 5)->SZhaoHuanObj->ZZiZhi_ewai_gong, 0.2f);
    EXPECT_FLOAT_EQ(Skill_BaseManager::CreateSkill_ZhuDongByName("召唤骷髅", 0)->SZhaoHuanObj->ZZiZhi_ewai_gong,
                    -0.05f);
}

TEST(ActiveSkill, OneMarkSwitchesItOff) {
    const auto skill = Skill_BaseManager::CreateSkill_ZhuDongByName("!战争践踏", 1);
    EXPECT_EQ(skill->SIsJinYong, 1);
    EXPECT_EQ(skill->SName, "战争践踏");
    for (const char* name : {"!!战争践踏", "", "万箭齐发", "战争践踏 "})
        EXPECT_FALSE(Skill_BaseManager::CreateSkill_ZhuDongByName(name, 1)) << name;
}

TEST(ActiveSkill, BringsItsStatesSummonsAndPassives) {
    List<Text> states;
    const auto arrows = Skill_BaseManager::CreateSkill_ZhuDongByName("万箭齐发·状态", 1);
    for (const auto& state : arrows->SState_list) states.push_back(state->StateName);
    EXPECT_THAT(states, ElementsAre("混乱", "昏迷", "中毒", "流血", "腐蚀术"));

    const auto hook = Skill_BaseManager::CreateSkill_ZhuDongByName("勾取", 1);
    ASSERT_EQ(hook->SBeiDongList_ZengQiang.size(), 1);
    EXPECT_EQ(hook->SBeiDongList_ZengQiang[0]->SName, "技·抓取");
    EXPECT_EQ(hook->SBeiDongList_ZengQiang[0]->SValue, 35);

    EXPECT_EQ(Skill_BaseManager::CreateSkill_ZhuDongByName("召唤野兽", 1)->SZhaoHuanObj->ZZhaoHuanStr,
              "豹_猎豹_30,熊_巨熊_30,野猪_野猪_40");
    const auto plague = Skill_BaseManager::CreateSkill_ZhuDongByName("噬灵瘟疫", 1);
    EXPECT_EQ(plague->SState_list[0]->SFuJiaMsgList["噬灵瘟疫"], 100);
}

TEST(ActiveSkill, SharesNothingWithTheNextOne) {
    const auto one = Skill_BaseManager::CreateSkill_ZhuDongByName("投掷", 1),
               other = Skill_BaseManager::CreateSkill_ZhuDongByName("投掷", 1);
    EXPECT_NE(one->SId, other->SId);
    one->SState_list[0]->StateVal = 7;
    one->SBeiDongList_ZengQiang[0]->SValue = 7;
    EXPECT_EQ(other->SState_list[0]->StateVal, -0.6f);
    EXPECT_EQ(other->SBeiDongList_ZengQiang[0]->SValue, 1);
}

// --- Passives that enhance an active skill ---

TEST(Enhancements, OnlyThoseThatFitJoin) {
    const auto names = [](const char* skill, const char* passives) {
        return Names(Skill_BaseManager::CreateSkill_ZhuDongByName(skill, 1, passives)->SBeiDongList_ZengQiang);
    };
    EXPECT_THAT(names("治疗术", "治疗术·群疗_1,火球术·点燃_1,技·冥想_2,技·命中增强_1,技·击退_1"),
                ElementsAre("治疗术·群疗", "技·冥想"));
    EXPECT_THAT(names("爪击", "技·冥想_2"), ElementsAre()) << "an instant skill has no cast to shorten";
    EXPECT_THAT(names("战争践踏", "技·增幅_1"), ElementsAre("技·忽视反击")) << "special skills take none";
}

TEST(Enhancements, OfOneNameBecomeOne) {
    auto list = Skill_BaseManager::JieXiSkillBeiDongStr("火球术·点燃_10,技·增幅_2");
    Skill_BaseManager::HeBingBeiDongList(list,
                                         Skill_BaseManager::JieXiSkillBeiDongStr("火球术·点燃_10,技·节能_1,技·节能_1"));
    ASSERT_THAT(Names(list), ElementsAre("火球术·点燃", "技·增幅", "技·节能"));
    EXPECT_EQ(list[0]->SValue, 60);
    EXPECT_EQ(list[2]->SValue, 3);
}

// --- Legion skills ---

TEST(LegionSkill, GrowsWithItsLevel) {
    EXPECT_EQ(Skill_BaseManager::CreateSkill_JunTuanByName("团·增强伤害", 3)->SValue, 10);
    EXPECT_EQ(Skill_BaseManager::CreateSkill_JunTuanByName("团·惊雷", 0)->SValue, 100);
    EXPECT_EQ(Skill_BaseManager::CreateSkill_JunTuanByName("团·惊雷", 2)->SValue, 400);
    EXPECT_EQ(Skill_BaseManager::CreateSkill_JunTuanByName("团·增强暴击", 9)->SValue, 2);
    for (const char* name : {"!团·惊雷", "#团·惊雷", "团·", ""})
        EXPECT_FALSE(Skill_BaseManager::CreateSkill_JunTuanByName(name, 1));
}

TEST(LegionSkill, IsListedUnlessOnlyEnemiesHaveIt) {
    const List<Text> names = Skill_BaseManager::CreateSkill_JunTuanNameList();
    EXPECT_TRUE(names.Contains("团·增强伤害"));
    EXPECT_FALSE(names.Contains("团·熔岩喷发"));
    EXPECT_TRUE(Skill_BaseManager::CreateSkill_JunTuanByName("团·熔岩喷发", 1));
}

// --- Passive skills ---

TEST(PassiveSkill, IsWorthItsBaseAndItsGrowth) {
    const std::tuple<const char*, int, float> cases[] = {
        {"生命增强", 0, 50},     {"生命增强", 10, 200}, {"免疫法伤", 99, 1},        {"天赋·月怒", 5, 60},
        {"虚无形态", 7, 70},     {"痛苦压制", 3, 2.5f}, {"副本·末日灾祸", 6, 8000}, {"血瓶·增强1", 3, 150},
        {"兽群·套", 12, 35},     {"附加火伤", 5, 55},   {"公正圣印", 10, 40},       {"宝石·生命", 3, 24},
        {"治疗术·群疗", 20, 60}, {"技·抓取", 5, 35},    {"团结融合", 1, 11},
    };
    for (auto [name, level, value] : cases)
        EXPECT_EQ(Skill_BaseManager::CreateSkill_BeiDongByName(name, level)->SValue, value) << name;
}

TEST(PassiveSkill, UnknownNamesAreLoggedWhenAsked) {
    Errors errors;
    EXPECT_FALSE(Skill_BaseManager::CreateSkill_BeiDongByName("", 1, true));
    EXPECT_FALSE(Skill_BaseManager::CreateSkill_BeiDongByName("法术还击 ", 1, Skill_BaseManager::kQuietly));
    EXPECT_TRUE(errors.lines.empty());
    EXPECT_FALSE(Skill_BaseManager::CreateSkill_BeiDongByName("#法术还击", 1, true));
    EXPECT_THAT(errors.lines, ElementsAre("根据技能名称《#法术还击》创建技能失败"));
}

TEST(PassiveSkill, ReadsAStoredEntry) {
    const auto passive = Skill_BaseManager::CreateSkill_SkillBeiDongByNameStr("#!攻击释放·[释放技]_3_abc_火球术");
    EXPECT_EQ(passive->SName, "攻击释放·[释放技]");
    EXPECT_EQ(passive->SLevel, 3);
    EXPECT_EQ(passive->SIsJinYong, 1);
    EXPECT_EQ(passive->SId, "abc");
    EXPECT_EQ(passive->SFuJiaMsg, "火球术");
    EXPECT_FALSE(Skill_BaseManager::CreateSkill_SkillBeiDongByNameStr("法术还击"));
}

// --- Lists ---

TEST(SkillLists, HoldWhatTheyShould) {
    const auto get = [](const char* type) { return Names(Skill_BaseManager::CreateSkill_BeiDongListBySType(type)); };
    const auto show = [](const char* type) {
        return Names(Skill_BaseManager::CreateSkill_BeiDongListBySType_OnlyShow(type, 1, 0));
    };

    const auto actives = [](const char* type) { return Skill_BaseManager::CreateSkill_ZhuDongNameListByType(type); };
    const auto joined = [](const auto& list, std::initializer_list<const char*> types) {
        List<Text> names;
        for (const char* type : types)
            for (const Text& name : list(type)) names.push_back(name);
        return names;
    };
    EXPECT_EQ(actives("全部"), joined(actives, {"普通", "特殊", "职业"}));
    EXPECT_EQ(get("全部"), joined(get, {"加成", "战斗", "光环", "种族技能", "职业特色技能", "职业", "技能辅助",
                                        "技能升阶", "技能升阶通用", "装备词缀", "宝石技能", "宝石组合", "血瓶"}));
    const List<Text> mutations = get("变异");
    EXPECT_FALSE(get("全部").Contains(mutations.at(0))) << "only when asked for by name";
    EXPECT_TRUE(show("全部").Contains(mutations[0]));
    const List<Text> rankUps = get("技能升阶"), common = get("技能升阶通用");
    EXPECT_TRUE(std::equal(common.begin(), common.end(), rankUps.end() - common.size()));
    for (const char* type : {"", " 战斗", "种族"}) {
        EXPECT_TRUE(get(type).empty()) << type;
        EXPECT_TRUE(show(type).empty()) << type;
        EXPECT_TRUE(Skill_BaseManager::CreateSkill_ZhuDongNameListByType(type).empty()) << type;
    }
}
