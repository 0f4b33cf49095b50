// Combinations of skills that the player wins, and the relics of the bloodline trial.
#include "game/skills/SkillZuHe.h"

#include "catalogues/XueMaiJinHuaModelManager.h"
#include "core/CunDangManager.h"
#include "core/Random.h"
#include "game/Slot.h"
#include "model/Skill.h"
#include "model/XueMaiJinHuaModel.h"

namespace {

class Combinations : public Slot {
protected:
};

TEST_F(Combinations, FourAreKeptAndEachServesOneHero) {
    CunDangManager::ReadList<&CunDang::list_skillzuhe>();
    // An empty string means success; a refusal comes back as the message for the player.
    for (int i = 0; i < 4; ++i) EXPECT_EQ(SkillManager::AddSkill_ZuHe_SuiJi(3, 5), "");
    EXPECT_EQ(SkillManager::AddSkill_ZuHe_SuiJi(3, 5), "已经达到可获得的技能组合上限");
    const auto& owned = currCunDang.list_skillzuhe;
    for (const auto& zuHe : owned) {
        // The lower bound is checked on one level field and the upper bound on another.
        EXPECT_TRUE(zuHe->ZSkillLevel_jiacheng >= 5 && zuHe->ZSkillLevel_zhandou <= 15);
        EXPECT_EQ(zuHe->ZSkillLevel_teshu, 0);
    }
    // The ids are copied because owned refers to the live list, which changes when a combination
    // is deleted.
    const Text first = owned[0]->ZId, last = owned[3]->ZId;
    SkillManager::PeiZhi_SkillZuHe(last, "main");
    // Both combinations are now given to main, and the lookup must find this one. Once it is
    // deleted, the lookup must find the other instead of nothing.
    SkillManager::PeiZhi_SkillZuHe(first, "main");
    SkillManager::ReName_SkillZuHe(first, "看家的");
    EXPECT_EQ(SkillManager::GetSkillZuHeObjByHId("main")->ZName, "看家的");
    SkillManager::DelSkill_ZuHe(first);
    EXPECT_EQ(SkillManager::GetSkillZuHeObjByHId("main")->ZId, last);
    EXPECT_FALSE(SkillManager::GetSkillZuHeObjById(first));
    // The limit counts what is owned now, so the deletion has made room for another.
    EXPECT_EQ(SkillManager::AddSkill_ZuHe_SuiJi(0, 0), "");
}

TEST(TrialRelics, AreOfferedByGradeAndTellWhatTheyDo) {
    // The sizes are pinned to the catalogue, so adding or removing a relic of a grade changes
    // these numbers.
    EXPECT_EQ(XueMaiJinHuaModelManager::CreateYiBaoModelListByTiaoJian("普通").size(), 17u);
    EXPECT_EQ(XueMaiJinHuaModelManager::CreateYiBaoModelListByTiaoJian("稀有").size(), 6u);
    const auto special = XueMaiJinHuaModelManager::CreateYiBaoModelListByTiaoJian("特殊");
    EXPECT_EQ(special.size(), 17u);
    // This relic exists in the catalogue but must stay out of the list when nothing except the
    // grade is passed. Its YGetJinDu_min is 21.
    for (const auto& relic : special) EXPECT_NE(relic->YName, "强力援军");
    EXPECT_EQ(XueMaiJinHuaModelManager::CreateYiBaoModelByName("强力援军")->YGetJinDu_min, 21);
    EXPECT_FALSE(XueMaiJinHuaModelManager::CreateYiBaoModelByName("弱小援军"));

    EXPECT_EQ(XueMaiJinHuaModelManager::GetYiBaoShowMsg(
                  *XueMaiJinHuaModelManager::CreateYiBaoModelByName("技能伤害系数提升")),
              "<color=#A23400>技能伤害系数提升</color>：<color=#424200>试炼者的技能伤害系数加成提高<color=blue>20</"
              "color>%</color>");
    // Only the end is compared: a limited relic closes with its limit, whereas the text above has
    // no such ending.
    EXPECT_TRUE(
        XueMaiJinHuaModelManager::GetYiBaoShowMsg(*XueMaiJinHuaModelManager::CreateYiBaoModelByName("增加主动技能上限"))
            .ends_with("，<color=#842B00>限定获得 <color=blue>1</color> 次</color>"));
}

}  // namespace
