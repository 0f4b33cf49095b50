// Every character that a player can begin with.
#include <algorithm>

#include "Slot.h"
#include "core/Numbers.h"
#include "game/heroes/HeroManager.h"
#include "game/player/UserManager.h"
#include "game/world/MapManager.h"

namespace {

class ZhuJue : public Slot {};

TEST_F(ZhuJue, BeginsWithAPortraitSkillsAndATownOfItsSide) {
    UserManager& users = UserManager::GetInstrance();
    HeroManager& heroes = HeroManager::GetInstrance();
    int pairs = 0;
    for (const std::string race : {"人类", "矮人", "侏儒", "暗夜精灵", "兽人", "巨魔", "被遗忘者", "牛头人"})
        for (const Text& profession : users.GetZhiYeListByHSort(race)) {
            SCOPED_TRACE(race + profession);
            ++pairs;
            CunDangManager::Open("cundang1");
            const std::string side = pairs <= 20 ? "联盟" : "部落";
            users.CreateUserObj(side, race, race + profession, "人型1", "沈小满");

            const auto saved = heroes.GetHeroSaveZhuJue();
            ASSERT_TRUE(saved);
            const auto hero = heroes.CreateHeroObjByHeroSave(saved, true);
            EXPECT_EQ(hero->HSort, race);
            EXPECT_EQ(hero->HZhiYe, profession);
            EXPECT_EQ(hero->HImg_face, "人型1");
            EXPECT_EQ(hero->HLevel, 6);
            EXPECT_GE(hero->HShuXingObj->HXue, 300);
            EXPECT_FALSE(hero->HSkillList_ZhuDong.empty());
            EXPECT_FALSE(hero->HSkillList_BeiDong.empty());
            EXPECT_FALSE(heroes.GetZhuangBeiTypeListByZhiYe(hero->HZhiYe).empty());
        }
    EXPECT_EQ(pairs, 40);
}

}  // namespace
