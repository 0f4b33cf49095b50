// The book of skills and the combinations that were won.
#include "core/MyTool.h"
#include "game/heroes/HeroRoster.h"
#include "game/skills/SkillChuChu.h"
#include "game/skills/SkillZuHe.h"
#include "model/Hero_save.h"
#include "model/Skill.h"
#include "ui/AtHub.h"
#include "ui/panels/skills/Panel_SkillZiLiao.h"
#include "ui/panels/skills/Panel_SkillZuHe.h"

namespace {

class Skills : public AtHub {
protected:
    static constexpr const char *kBook = "Panel_SkillZiLiao", *kSources = "Panel_SkillZiLiao_ChuChu",
                                *kCombinations = "Panel_SkillZuHe";
    Panel_Main& hub = Come("晨钟城");

    static Object& Rows(const char* panel) { return In(panel, "Scroll View/Viewport/Content"); }
    static std::string Say(const char* panel, const char* part) {
        return MyTool::RemoveStripHtml(In(panel, part).Get<Label>().Text());
    }
    static Ref<Skill_ChuChu_Record> Source(const char* kind, const char* place, const char* model = "狼") {
        return New<Skill_ChuChu_Record>(
            {.CType = kind, .TQuYuName = place, .TGuaiWuName = "灰背", .TGuaiWuName_model = model, .TGuaiLevel = 9});
    }
};

TEST_F(Skills, SourcesBelongToASortAndFiveAreShownAtOnce) {
    List<Ref<Skill_ChuChu_Record>> five;
    for (int i = 0; i < 5; ++i) five.push_back(Source("副本", "半吞城"));
    auto six = five;
    six.push_back(Source("副本", "半吞城"));
    SkillManager::SaveSkillChuChuList({New<Skill_ChuChu>({.SType = "被动", .SName = "重击", .SList_record = six}),
                                       New<Skill_ChuChu>({.SType = "主动", .SName = "重击", .SList_record = five}),
                                       New<Skill_ChuChu>({.SType = "主动", .SName = "劈砍", .SList_record = six})});
    hub.Open<Panel_SkillZiLiao>().LoadSkillZiLiao();
    Pass(1);
    const auto sources = [] { return In(kBook, "Content_laiyuan").Children().size(); };
    EXPECT_EQ(sources(), 5u);
    EXPECT_EQ(Say(kBook, "comText_laiyuan"), "");
    Tap(*Rows(kBook).Children()[1]);
    EXPECT_EQ(sources(), 5u);
    EXPECT_EQ(Say(kBook, "comText_laiyuan"), "共 6 个目标，具体请查看技能出处");
    Tap(*Rows(kBook).Children()[2]);
    EXPECT_EQ(sources(), 0u);
    Tap(In(kBook, "comButton_guaiwumsg"));
    EXPECT_FALSE(Stage::Root().Child("Main/Panel_SkillZiLiao_ChuChu").IsActive());
}

TEST_F(Skills, OnlySourcesOnTheMapLeadOn) {
    hub.Open<Panel_SkillZiLiao_ChuChu>().LoadSkillZiLiaoChuChu(
        {.SType = "主动",
         .SName = "重击",
         .SList_record = {Source("副本", "半吞城"), Source("聚集点", "没有的地方"), Source("聚集点", "风车坡", ""),
                          Source("聚集点", "风车坡")}});
    Pass(1);
    const auto opens = [](size_t row) {
        Tap(*Rows(kSources).Children()[row]);
        return Stage::Root().Child("Main/Panel_HeroTuJian_ShowMsg").IsActive();
    };
    const auto text = [](size_t row) {
        return MyTool::RemoveStripHtml(Rows(kSources).Children()[row]->Get<Label>("Image_msg/comText").Text());
    };
    EXPECT_EQ(text(0), "狼 L9\n《半吞城》失效");
    EXPECT_EQ(text(1), "狼 L9\n《没有的地方》失效");
    EXPECT_EQ(text(2), "请重新摘录信息");
    for (const size_t row : {0u, 1u, 2u}) EXPECT_FALSE(opens(row)) << row;
    EXPECT_TRUE(opens(3));
}

TEST_F(Skills, ACombinationGoesToWhoeverHasNone) {
    hub.Open<Panel_SkillZuHe>().LoadSkillZuHe();
    Pass(1);
    EXPECT_EQ(Say(kCombinations, "Image_msg/comText_maxCount"), "当前可拥有组合技能数量：0 / 4");
    for (int i = 0; i < 2; ++i) SkillManager::AddSkill_ZuHe_SuiJi(1, 1);
    Pass(1);
    ASSERT_EQ(Rows(kCombinations).Children().size(), 2u);
    const auto offered = [](size_t row) -> Object& {
        Tap(Rows(kCombinations).Children()[row]->Child("comButton_peizhi"));
        return In("Panel_HeroSelect", "Scroll View/Viewport/Content");
    };
    Tap(offered(0).Children()[0]->Child("Image_select"));
    EXPECT_EQ(currCunDang.list_skillzuhe[0]->HId, HeroManager::GetHeroSaveZhuJue()->HId);
    EXPECT_TRUE(Rows(kCombinations).Children()[0]->Child("Image_owner").IsActive());
    EXPECT_EQ(offered(1).Children().size(), 0u);

    Stage::Root().Child("Main/Panel_HeroSelect").SetActive(false);
    currCunDang.list_skillzuhe[0]->HId = "somebody who left";
    Change<&CunDang::list_skillzuhe>();
    Pass(1);
    EXPECT_FALSE(Rows(kCombinations).Children()[0]->Child("Image_owner").IsActive());
}

}  // namespace
