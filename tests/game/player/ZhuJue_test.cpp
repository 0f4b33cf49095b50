// Every character that a player can begin with.
#include "core/Numbers.h"
#include "game/Slot.h"
#include "game/SlotLoading.h"
#include "game/heroes/HeroBuild.h"
#include "game/heroes/HeroRoster.h"
#include "game/player/UserManager.h"
#include "model/Hero.h"
#include "model/ShuXing.h"

namespace {

class ZhuJue : public Slot {};

TEST_F(ZhuJue, HasAPortraitSkillsAndATownFromTheStart) {
    auto portraitsOf = UserManager::GetZhuJueImgDicList();
    int pairs = 0;
    for (const std::string side : {"联盟", "部落"})
        for (const Text& race : UserManager::GetZhongZuListByZhenYing(side))
            for (const auto& [profession, portraits] : portraitsOf[race]) {
                SCOPED_TRACE(Str(race, profession));
                ++pairs;
                std::filesystem::remove_all(Folder());
                ReadCunDangData("cundang1");
                const std::string portrait = portraits.substr(0, portraits.find(','));
                UserManager::CreateUserObj(side, race, Str(race, profession), portrait, "沈小满");

                const auto saved = HeroManager::GetHeroSaveZhuJue();
                ASSERT_TRUE(saved);
                const auto hero = HeroManager::CreateHeroObjByHeroSave(saved, {.isSuiJiSkill = true});
                EXPECT_EQ(hero->HSort, race);
                EXPECT_EQ(hero->HZhiYe, profession);
                EXPECT_EQ(hero->HImg_face, portrait);
                EXPECT_EQ(hero->HLevel, 6);
                EXPECT_GT(hero->HShuXingObj->HXue, 100);
                EXPECT_FALSE(hero->HSkillList_ZhuDong.empty());
                EXPECT_FALSE(hero->HSkillList_BeiDong.empty());
                EXPECT_EQ(currCunDang.currUserObj->UQuYuName, UserManager::GetChuShiQuYuNameBySort(race));
            }
    EXPECT_EQ(pairs, 40);
}

}  // namespace
