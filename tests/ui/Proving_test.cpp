// Where things are tried out: what is fought there is what tools/fight fights, and none of it reaches the save.
#include <gmock/gmock.h>

#include "battle/CeShi.h"
#include "battle/Fire.h"
#include "battle/run/JieSuan.h"
#include "battle/run/PlayRun.h"
#include "catalogues/Skill_BaseManager.h"
#include "core/MyTool.h"
#include "game/heroes/HeroLists.h"
#include "game/skills/SkillZuZhuang.h"
#include "model/GuanQia.h"
#include "model/Hero.h"
#include "model/Skill.h"
#include "model/TanSuo.h"
#include "ui/AtHub.h"
#include "ui/panels/proving/Panel_Test_Fire.h"

namespace {

Ref<Skill_ZhuDong> Build(const char* name, int level) {
    return Skill_BaseManager::CreateSkill_ZhuDongByName(name, level);
}

std::string LogOf(const TanSuo& run) {
    std::string told = Str(run.TResult, " ", run.TTime_once);
    for (const auto* lines : {&run.TFireLogObj->FRecordList_shanghai, &run.TFireLogObj->FRecordList_shoushanghai})
        for (const auto& line : *lines) told += "\n" + line->FResult;
    return told;
}

void Fight(TanSuo& run) {
    FireView nobody;
    Fire fire(run, WaveSeed(), nobody);
    PlayWave(fire);
}

class Proving : public AtHub {
protected:
    Proving() { SkillManager::AddSkillZuZhuang("火", Build("火球术", 10)); }
};

}  // namespace

TEST_F(Proving, TheSimulatorFightsAsTheToolDoes) {
    Random::Rules().SetSeed(7);
    const auto expected = CeShi::CreateRun_auto(7, {.zhiYe = "战士"}, {.zhiYe = "战士"});
    Fight(*expected);

    Come("麦溪镇");
    Stage::Root().Get<Panel_Main>("Main/Panel_Main").Open<Panel_Test_Fire>().LoadTestFire();
    Pass(1);
    Random::Rules().SetSeed(7);
    In("Panel_Test_Fire", "comDropdown_guimo").Get<comDropdown>().SetCurrDropdownValue("7V7");
    Tap(In("Panel_Test_Fire", "comButton_autoFenPai"));
    In("Panel_Test_Fire", "Image_fire").Get<Button>().OnTap({});
    const auto run = currCunDang.currTanSuoObj;
    for (int frame = 0; frame < 30 * 1800 && run->TResult == 0; ++frame) Stage::Frame(1 / 30.0);
    EXPECT_NE(run, expected);
    EXPECT_EQ(LogOf(*run), LogOf(*expected));
}

TEST_F(Proving, OnlyHowTheyFellReachesTheSave) {
    const auto quick = [] {
        return CeShi::CreateRun({.count = 10, .level = 35, .pinJie = 3, .models_di = {"狼"}, .models_wo = {"棕熊"}});
    };
    const auto simulated = [] { return CeShi::CreateRun_auto(2, {}, {.zhiYe = "法师"}); };
    const std::string skills = MyTool::ToJSON(currCunDang.list_SkillZuZhuang);
    CunDangManager::Commit();
    size_t changes = 0;
    CunDangManager::onChange = [&] { ++changes; };
    for (const std::function<Ref<TanSuo>()>& create : {std::function<Ref<TanSuo>()>(quick), {simulated}}) {
        const auto run = create();
        Fight(*run);
        EXPECT_EQ(DoBack(*run), "Main");
        EXPECT_TRUE(run->TListZhanLiPin.empty());
    }
    CunDangManager::onChange = {};
    EXPECT_EQ(changes, currCunDang.list_log_siwang.size());
    EXPECT_EQ(MyTool::ToJSON(currCunDang.list_SkillZuZhuang), skills);  // battles use them, and leave them as they were
}

TEST_F(Proving, AQuickTestIsOfTheChosenSize) {
    const auto run = CeShi::CreateRun(
        {.count = 10, .level = 35, .pinJie = 3, .nanDu = 6, .models_di = {"狼"}, .models_wo = {"棕熊"}});
    const auto& slots = run->TGuanQiaObj->GRecordList.at(0)->RGuaiWuFenBuList;
    ASSERT_EQ(slots.size(), 10);
    ASSERT_EQ(run->THeroList_wo.size(), 10);
    EXPECT_EQ(run->TGuanQiaObj->GNanDu, 6);
    for (const auto& slot : slots)
        EXPECT_EQ(std::tuple(slot->HName, slot->HLevel, slot->HPinZhi), std::tuple("狼", 35, 3));
    for (const auto& hero : run->THeroList_wo)
        EXPECT_EQ(std::tuple(hero->HName, hero->HLevel, hero->HPinJie), std::tuple("棕熊", 35, 3));
}

TEST_F(Proving, EveryProfessionHasItsHeroes) {
    for (const Text& zhiYe : HeroManager::GetHeroZhiYeAll(false))
        for (const char* model : {"测试模型", "正常模型"}) {
            CeShi::CreateHeroList(1, {zhiYe, model, 30, 2}, {zhiYe, model, 60, 6});
            const Hero &enemy = *currCunDang.list_test_di.at(0), &own = *currCunDang.list_test_wo.at(0);
            EXPECT_EQ(std::tuple(enemy.HName, enemy.HZhiYe, enemy.HLevel, enemy.HPinJie),
                      std::tuple("敌人1", zhiYe, 30, 2));
            EXPECT_EQ(std::tuple(own.HName, own.HZhiYe, own.HLevel, own.HPinJie), std::tuple("随机1", zhiYe, 60, 6));
            EXPECT_TRUE(own.HSkillList_ZhuDong.empty() && own.HSkillList_BeiDong.empty());
        }
    EXPECT_EQ(CeShi::GetModelNameByZhiYe("厨师", "测试模型"), "");
}

// A skill is offered once, and only to those who can use it; the one in a place can take its own place again.
TEST_F(Proving, SkillsAreOfferedToWhomTheyFit) {
    SkillManager::AddSkillZuZhuang("砍", Build("重击", 10));
    CeShi::CreateHeroList(1, {.zhiYe = "战士"}, {.zhiYe = "法师"});
    Hero &warrior = *currCunDang.list_test_di[0], &mage = *currCunDang.list_test_wo[0];
    const auto offered = [](const Hero& hero, size_t place) {
        std::string names;
        for (const auto& skill : CeShi::GetSkillZhuDongList(hero, place)) names += skill->SName + " ";
        return names;
    };
    EXPECT_EQ(offered(mage, 0).find("火球术") != std::string::npos, true);
    EXPECT_EQ(offered(warrior, 0).find("火球术"), std::string::npos);
    const auto fire = currCunDang.list_SkillZuZhuang[0]->SObj_zhudong;
    CeShi::SetSkill(mage, 5, *fire);
    ASSERT_EQ(mage.HSkillList_ZhuDong.size(), 1);
    EXPECT_NE(mage.HSkillList_ZhuDong[0], fire);
    EXPECT_NE(offered(mage, 0).find("火球术"), std::string::npos);
    EXPECT_EQ(offered(mage, 1).find("火球术"), std::string::npos);
    CeShi::AutoSkill(mage, "法师");
    EXPECT_EQ(mage.HSkillList_BeiDong.size(), 4);
    CeShi::ClearSkill(mage);
    EXPECT_TRUE(mage.HSkillList_ZhuDong.empty() && mage.HSkillList_BeiDong.empty());
}

TEST_F(Proving, SkillsAreAssembledUnderNamesOfTheirOwn) {
    const auto skill = Build("火球术", 10);
    EXPECT_EQ(SkillManager::AddSkillZuZhuang("", nullptr), "还没选择技能");
    EXPECT_EQ(SkillManager::AddSkillZuZhuang("火球术_2", skill), "");
    EXPECT_EQ(SkillManager::GetSkillZuZhuangName(*skill), "火球术_1");
    EXPECT_EQ(SkillManager::AddSkillZuZhuang("火球术_1", Build("火球术", 10)), "");
    EXPECT_EQ(SkillManager::GetSkillZuZhuangName(*skill), "火球术_3");
    EXPECT_EQ(SkillManager::AddSkillZuZhuang("火球术_2", skill), "当前技能名称已存在");

    const auto choices = SkillManager::GetZengQiangListCanAdd(*skill);
    ASSERT_FALSE(choices.empty());
    SkillManager::AddZengQiang(*skill, choices[0]);
    EXPECT_EQ(SkillManager::GetZengQiangListCanAdd(*skill).size(), choices.size() - 1);
    const auto hidden = MyTool::CloneObj(choices[0]);
    hidden->SXianDing_other = "特殊";
    SkillManager::AddZengQiang(*skill, hidden);
    EXPECT_EQ(SkillManager::GetZengQiangListShow(*skill).size(), 1);
    const auto fresh = SkillManager::CreateSkillByZengQiang(*skill);
    EXPECT_NE(fresh->SId, skill->SId);
    EXPECT_EQ(fresh->SBeiDongList_ZengQiang, skill->SBeiDongList_ZengQiang);
    const size_t fitted = fresh->SBeiDongList_ZengQiang.size();

    Reopen();
    CunDangManager::ReadList<&CunDang::list_SkillZuZhuang>();
    const auto stored = currCunDang.list_SkillZuZhuang.Find(&Skill_ZuZhuang::SName_re, "火球术_2");
    ASSERT_TRUE(stored);
    EXPECT_EQ(stored->SObj_zhudong->SBeiDongList_ZengQiang.size(), fitted);
    SkillManager::DelSkillZuZhuang(stored->SId);
    EXPECT_EQ(currCunDang.list_SkillZuZhuang.size(), 2);
}

TEST(SkillZuZhuang, PlacesComeWithTheLevel) {
    for (const auto& [level, places] :
         {std::pair(1, 1), {2, 1}, {4, 2}, {6, 2}, {8, 3}, {10, 4}, {12, 4}, {14, 5}, {25, 9}}) {
        const auto skill = Build("火球术", level);
        EXPECT_EQ(SkillManager::GetZengQiangCount(*skill), places) << level;
        skill->SType = "特殊";
        EXPECT_EQ(SkillManager::GetZengQiangCount(*skill), 0);
    }
}
