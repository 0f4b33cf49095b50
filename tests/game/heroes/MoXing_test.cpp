// Models that the player fuses and improves, rare monsters, and where monsters with a skill are met.
#include <algorithm>
#include <set>

#include "catalogues/Hero_BaseManager.h"
#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "core/Random.h"
#include "core/Tints.h"
#include "game/Slot.h"
#include "game/heroes/HeroMoXing.h"
#include "game/heroes/HeroXiYou.h"
#include "game/skills/SkillChuChu.h"
#include "model/GuaiWu.h"
#include "model/Hero.h"
#include "model/HeroRelated.h"
#include "model/Hero_base.h"
#include "model/ShuXing.h"
#include "model/Skill.h"

namespace {

class Models : public Slot {
protected:
    Models() {
        CunDangManager::ReadList<&CunDang::list_model_jinhua>();
        HeroManager::ReadModelRongHeList();
        CunDangManager::ReadList<&CunDang::list_xiyou>();
        Random::Rules().SetSeed(5);
    }
    static Ref<Hero_base> Model(std::string_view name) { return Hero_BaseManager::CreateHero_BaseByXiuZheng(name); }
};

TEST_F(Models, AFusedOneHasSomethingOfBoth) {
    const auto wolf = Model("狼"), boar = Model("野猪");
    wolf->HRongHeCount = 2;
    wolf->HLingDaoLi = 3, boar->HLingDaoLi = 4;
    List<Text> names;
    for (int i = 0; i < 40; ++i) {
        const auto fused = HeroManager::GetModelRongHeResult(*wolf, *boar);
        names.push_back(fused->HName_model);
        EXPECT_EQ(fused->HImg_face, (fused->HName_model == "狼1" ? wolf : boar)->HImg_face);
        EXPECT_EQ(fused->HZhiYe, wolf->HZhiYe);
        EXPECT_EQ(fused->HSkill_ZhuDongStr, wolf->HSkill_ZhuDongStr);
        EXPECT_EQ(fused->HLingDaoLi, 5);
        EXPECT_EQ(fused->HRongHeCount, 3);
        const auto [least, most] = std::minmax(wolf->HShuXingObj->HXue, boar->HShuXingObj->HXue);
        EXPECT_TRUE(fused->HShuXingObj->HXue >= least && fused->HShuXingObj->HXue <= most);
    }
    EXPECT_TRUE(names.Contains("狼1") && names.Contains("野猪1"));
}

TEST_F(Models, AFusedOneCostsAboutAsMuchToLead) {
    const auto wolf = Model("狼"), boar = Model("野猪");
    struct Row {
        int one, other, least, most;
    };
    for (const auto& [one, other, least, most] :
         {Row{14, 15, 13, 16}, {15, 14, 13, 16}, {5, 5, 5, 6}, {100, 99, 98, 100}}) {
        wolf->HLingDaoLi = one, boar->HLingDaoLi = other;
        std::set<int> costs;
        for (int i = 0; i < 100; ++i) costs.insert(HeroManager::GetModelRongHeResult(*wolf, *boar)->HLingDaoLi);
        EXPECT_EQ(std::pair(*costs.begin(), *costs.rbegin()), std::pair(least, most));
    }
}

TEST_F(Models, WhatIsHigherInAFusedOneIsGreen) {
    const auto before = Model("狼"), after = Model("狼");
    before->HLingDaoLi = 14, after->HLingDaoLi = 15;
    before->HShuXingObj->HSuDu = 2, after->HShuXingObj->HSuDu = 2.4f;
    const std::string told = HeroManager::GetRongHeResult(*after, *before);
    EXPECT_NE(told.find(Str(Rust("领导力"), "：", Moss(14), " ", Green("+1"))), std::string::npos) << told;
    EXPECT_NE(told.find(Str(Rust("普攻速度"), "：", Moss(2), " ", Green("+0.4"))), std::string::npos) << told;
}

TEST_F(Models, AFusedOneGetsANameThatNobodyHas) {
    currCunDang.list_HeroModel_ronghe = {New<Hero_base>({.HName_model = "狼1"})};
    EXPECT_EQ(HeroManager::GetModelNameSuiJi("狼"), "狼2");
    for (int i = 2; i < 1000; ++i)
        currCunDang.list_HeroModel_ronghe.push_back(New<Hero_base>({.HName_model = Str("狼", i)}));
    EXPECT_EQ(HeroManager::GetModelNameSuiJi("狼"), "");
    EXPECT_FALSE(HeroManager::GetModelRongHeResult(*Model("狼"), *Model("狼")));
}

TEST_F(Models, ImprovementsHaveLimitsAndServeEverySlot) {
    const int before = Model("狼")->HShuXingObj->HXue;
    EXPECT_TRUE(HeroManager::AddModelJinHuaJiFen("狼", 10));
    EXPECT_FALSE(HeroManager::AddModelJinHuaJiFen("狼", -11));
    HeroManager::AddModelJinHuaZiZhi("狼", "防御", 0.095f);
    HeroManager::AddModelJinHuaZiZhi("狼", "防御", 0.01f);
    for (int i = 0; i < 10; ++i) HeroManager::AddModelJinHuaZiZhi("狼", "攻击", 0.01f);
    EXPECT_LT(HeroManager::GetModelJinHuaObjByMName("狼")->HZiZhi_gong, 0.1f) << "ten steps fall short by a hair";
    HeroManager::AddModelJinHuaZiZhi("狼", "攻击", 0.01f);
    EXPECT_EQ(HeroManager::GetModelJinHuaObjByMName("狼")->HZiZhi_gong, 0.1f);
    HeroManager::AddModelJinHuaShuXing("狼", "血量", 19);
    HeroManager::AddModelJinHuaShuXing("狼", "血量", 5);
    HeroManager::AddModelJinHuaShuXing("狼", "口才", 5);
    CunDangManager::Commit();
    CunDangManager::Open("cundang2");
    CunDangManager::ReadList<&CunDang::list_model_jinhua>();
    const auto wolf = HeroManager::GetModelJinHuaObjByMName("狼");
    EXPECT_EQ(wolf->HSocre, 10);
    EXPECT_FLOAT_EQ(wolf->HZiZhi_fang, 0.1f);
    EXPECT_EQ(Model("狼")->HShuXingObj->HXue, before + 20);
    CunDangManager::Forget("cundang2");
}

TEST_F(Models, EveryModelThatCanBeImprovedExists) {
    const auto names = HeroManager::CreateKeYongModelNameList();
    EXPECT_EQ(names.size(), 14u);
    for (const Text& name : names) EXPECT_TRUE(Hero_BaseManager::HasModel(name)) << name;
}

TEST_F(Models, ARareMonsterIsOneOfItsModelWithItsOwnSkills) {
    const auto lord = HeroManager::CreateHXiYouModelByMove("出游的贵公子");
    ASSERT_TRUE(lord);
    EXPECT_FALSE(HeroManager::CreateHXiYouModelByMove("别人"));
    const auto hero = HeroManager::CreateHeroObjByXiYou(*lord, 20, 3);
    EXPECT_EQ(hero->HName, "出游的贵公子");
    EXPECT_EQ(hero->HGuaiWuType, GuaiWu::稀有);
    EXPECT_TRUE(std::ranges::any_of(hero->HSkillList_ZhuDong, [](const auto& s) { return s->SName == "真言术盾"; }));

    currCunDang.list_xiyou = {lord};
    for (int i = 0; i < 30; ++i) {
        HeroManager::ChangeXiYouGuaiPosition(lord->XHeroName);
        EXPECT_EQ(lord->XQuYuName.find("城"), Text::npos);
        EXPECT_EQ(lord->XQuYuName.find("镇"), Text::npos);
        EXPECT_TRUE(HeroManager::CheckHasXiYouByQuYuName(lord->XQuYuName, true));
    }
}

TEST_F(Models, EverySkillTellsWhoCarriesItWhere) {
    EXPECT_TRUE(SkillManager::ReadSkillChuChuList().IsNull());
    SkillManager::SaveSkillChuChuList(SkillManager::ZhaiLuSkillChuChuAll());
    Reopen();
    const auto index = SkillManager::ReadSkillChuChuList();
    ASSERT_GT(index.size(), 100u);
    std::set<std::string> known;
    for (const auto& skill : index) {
        EXPECT_TRUE(known.insert(Str(skill->SType, skill->SName)).second) << skill->SName;
        EXPECT_EQ(skill->SName.find_first_of("#_"), Text::npos) << skill->SName;
        std::set<std::string> places;
        for (const auto& at : skill->SList_record)
            EXPECT_TRUE(places.insert(Str(at->CType, at->TQuYuName, "_", at->TGuaiWuName)).second) << skill->SName;
    }
    EXPECT_TRUE(known.contains("主动撕咬"));
    EXPECT_TRUE(known.contains("军团团·增强追击"));
}

}  // namespace
