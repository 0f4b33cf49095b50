// Combinations of skills that the player wins, and the relics of the bloodline trial.
#include "catalogues/XueMaiJinHuaModelManager.h"
#include "core/Random.h"
#include "game/Slot.h"
#include "game/skills/SkillManager.h"
#include "model/Skill.h"
#include "model/XueMaiJinHuaModel.h"

namespace {

class Combinations : public Slot {
protected:
    static inline SkillManager& skills = SkillManager::GetInstrance();
};

TEST_F(Combinations, FourAreKeptAndEachServesOneHero) {
    skills.ReadSkillZuHeList();
    for (int i = 0; i < 4; ++i) EXPECT_EQ(skills.AddSkill_ZuHe_SuiJi(3, 5), "");
    EXPECT_EQ(skills.AddSkill_ZuHe_SuiJi(3, 5), "已经达到可获得的技能组合上限");
    const auto& owned = currCunDang.list_skillzuhe;
    for (const auto& zuHe : owned) {
        EXPECT_TRUE(zuHe->ZSkillLevel_jiacheng >= 5 && zuHe->ZSkillLevel_zhandou <= 15);
        EXPECT_EQ(zuHe->ZSkillLevel_teshu, 0);
    }
    const Text first = owned[0]->ZId, last = owned[3]->ZId;
    skills.PeiZhi_SkillZuHe(last, "main");
    skills.PeiZhi_SkillZuHe(first, "main");
    skills.ReName_SkillZuHe(first, "看家的");
    EXPECT_EQ(skills.GetSkillZuHeObjByHId("main")->ZName, "看家的");
    skills.DelSkill_ZuHe(first);
    EXPECT_EQ(skills.GetSkillZuHeObjByHId("main")->ZId, last);
    EXPECT_FALSE(skills.GetSkillZuHeObjById(first));
    EXPECT_EQ(skills.AddSkill_ZuHe_SuiJi(0, 0), "");
}

TEST(TrialRelics, AreOfferedByGradeAndTellWhatTheyDo) {
    XueMaiJinHuaModelManager& relics = XueMaiJinHuaModelManager::GetInstrance();
    EXPECT_EQ(relics.CreateYiBaoModelListByTiaoJian("普通").size(), 17u);
    EXPECT_EQ(relics.CreateYiBaoModelListByTiaoJian("稀有").size(), 6u);
    const auto special = relics.CreateYiBaoModelListByTiaoJian("特殊");
    EXPECT_EQ(special.size(), 17u);
    for (const auto& relic : special) EXPECT_NE(relic->YName, "强力援军");
    EXPECT_EQ(relics.CreateYiBaoModelByName("强力援军")->YGetJinDu_min, 21);
    EXPECT_FALSE(relics.CreateYiBaoModelByName("弱小援军"));

    EXPECT_EQ(relics.GetYiBaoShowMsg(*relics.CreateYiBaoModelByName("技能伤害系数提升")),
              "<color=#A23400>技能伤害系数提升</color>：<color=#424200>试炼者的技能伤害系数加成提高<color=blue>20</"
              "color>%</color>");
    EXPECT_TRUE(relics.GetYiBaoShowMsg(*relics.CreateYiBaoModelByName("增加主动技能上限"))
                    .ends_with("，<color=#842B00>限定获得 <color=blue>1</color> 次</color>"));
}

}  // namespace
