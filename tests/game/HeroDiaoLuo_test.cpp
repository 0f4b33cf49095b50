#include "game/heroes/HeroDiaoLuo.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <map>

#include "catalogues/Hero_BaseManager.h"
#include "catalogues/MapTables.h"
#include "catalogues/QuYuTables.h"
#include "core/CunDang.h"
#include "core/MyTool.h"
#include "core/Random.h"
#include "engine/Log.h"
#include "game/heroes/HeroBuild.h"
#include "game/heroes/HeroLists.h"
#include "model/Goods.h"
#include "model/Hero.h"
#include "model/Hero_base.h"
#include "model/User.h"

namespace {

// What a thousand such enemies leave, by name; equipment as its sort and quality ("武器2").
std::map<std::string, int> Loot(const char* model, const char* name, int level, int pinJie, int type) {
    currCunDang = {};
    currCunDang.currUserObj = New<User>({.UZhenYing = "联盟"});
    currCunDang.currUserOtherObj = New<User_Other>();
    Random::Rules().SetSeed(7);
    const auto hObj = HeroManager::CreateHeroObjByHName_base(model, name, pinJie, level, {1, 1, 1, 1}, {}, {}, type);
    std::map<std::string, int> loot;
    for (int i = 0; i < 1000; ++i)
        for (const auto& gObj : HeroManager::GetGoodsListFromHero(*hObj, 1, 0, 0, 0))
            if (gObj->GZhuangBeiMsg) ++loot[gObj->GObj_base->GSort + std::to_string(gObj->GPinZhi)];
            else loot[gObj->GName_base] += gObj->GCount;
    return loot;
}

}  // namespace

TEST(Loot, ExperienceAndGoldGrowWithTheEnemy) {
    EXPECT_EQ(HeroManager::GetHeroJingYanByTiaoJian(10, 1, 0, 1), 100);
    EXPECT_EQ(HeroManager::GetHeroJingYanByTiaoJian(10, 1, 2, 1), 200);
    EXPECT_EQ(HeroManager::GetHeroJingYanByTiaoJian(10, 5, 0, 1), 0);
    Hero enemy{.HPinJie = 1, .HLevel = 10, .HGuaiWuType = 2};
    for (int i = 0; i < 50; ++i) {
        const int money = HeroManager::GetMoneyFromHero(enemy, 0);
        EXPECT_TRUE(money >= 20 && money <= 24) << money;
    }
    enemy.HGuaiWuType = 1;
    EXPECT_EQ(HeroManager::GetMoneyFromHero(enemy, 0), 0);
}

TEST(Loot, FitsWhoLeftIt) {
    int errors = 0;
    Log::Listen("loot", [&](const Log::Line& line) { errors += line.level == Log::Level::Error; });

    auto wolf = Loot("狼", "灰狼", 8, 1, 0);
    EXPECT_GT(wolf["生肉"], 50);
    EXPECT_EQ(wolf["亚麻布"], 0) << "wolves carry no cloth";
    EXPECT_EQ(wolf["武器3"] + wolf["防具3"] + wolf["武器4"], 0) << "nothing that good below level 20";

    auto bandit = Loot("强盗", "拦路的强盗", 25, 2, 0);
    EXPECT_GT(bandit["毛呢"], 50);
    EXPECT_EQ(bandit["亚麻布"], 0) << "the best cloth of the level";

    auto rare = Loot("死亡骑士", "断缰_变5", 60, 4, 3);
    for (const char* name : {"死灵精华", "首领之血", "猎王残片", "异变之石", "异变之角", "亡者之心", "节日礼盒"})
        EXPECT_GT(rare[name], 0) << name;
    EXPECT_EQ(currCunDang.currUserOtherObj->XiYouNameList, List<Text>{"断缰"}) << "once, whatever it has become";

    auto thief = Loot("搬宝小鬼", "搬宝小鬼", 30, 2, 0);
    EXPECT_GT(thief["铜运符"], thief["金运符"]);
    EXPECT_EQ(thief["铜运符"] + thief["金运符"], 1000);

    Log::Listen("loot", nullptr);
    EXPECT_EQ(errors, 0);
    currCunDang = {};
}

// Strong enemies leave an essence of their race from level 55 on.
TEST(Loot, ComesFromThoseWhoLiveAtThatLevel) {
    std::map<Text, int> highest;  // by race
    for (const RegionRow& region : tables::regions.Rows())
        for (const MonsterRow* monster : MonstersOf(region.name))
            for (const Text& model : MyTool::GetStringListByStr(monster->models)) {
                int& level = highest[Hero_BaseManager::CreateHero_BaseByXiuZheng(model)->HSort];
                level = std::max(level, region.level);
            }
    for (const char* race : {"元素", "恶魔", "野兽", "亡灵", "龙", "虫", "机械", "其它"})
        EXPECT_GE(highest[race], 55) << race;
}

TEST(HeroLists, WhatProfessionsWear) {
    EXPECT_EQ(HeroManager::GetHeroSortNameAll(true).size(), 32);
    EXPECT_EQ(HeroManager::GetHeroSortNameAll(false)[0], "野兽");
    EXPECT_TRUE(HeroManager::GetZhuangBeiTypeListByZhiYe("诗人").empty());
    for (const Text& zhiYe : HeroManager::GetHeroZhiYeAll(false)) {
        const auto types = HeroManager::GetZhuangBeiTypeListByZhiYe(zhiYe);
        const auto worn = HeroManager::CreateZhuangBeiListByHero(zhiYe, 35, 3, 2);
        ASSERT_EQ(worn.size(), 3) << zhiYe;
        EXPECT_TRUE(types.Contains(worn[0]->GObj_base->GType)) << zhiYe;
        EXPECT_TRUE(types.Contains(worn[1]->GObj_base->GType)) << zhiYe;
        for (const auto& gObj : worn) EXPECT_EQ(gObj->GObj_base->GLevel, 30) << gObj->GName;
    }
}
