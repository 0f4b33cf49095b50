// What lives and stands in a region, and who comes and goes there.
#include <gtest/gtest.h>

#include "catalogues/GuaiDui.h"
#include "catalogues/Map_BaseManager.h"

using Names = std::vector<std::string_view>;

TEST(GuaiDui, ReadsModelsNamesAndPortrait) {
    const GuaiDui thieves("强盗|强盗弓手_磨坊窃贼|撬窗的|磨坊窃贼_人型2363");
    EXPECT_EQ(thieves.models, (Names{"强盗", "强盗弓手"}));
    EXPECT_EQ(thieves.names, (Names{"磨坊窃贼", "撬窗的", "磨坊窃贼"}));
    EXPECT_EQ(thieves.portrait, "人型2363");
    EXPECT_FALSE(thieves.isXiYou);

    const GuaiDui wolf("恶狼_!啃犁的老母狼");
    EXPECT_EQ(wolf.names, Names{"啃犁的老母狼"});
    EXPECT_EQ(wolf.portrait, "");
    EXPECT_TRUE(wolf.isXiYou);
}

TEST(QuYuDetail, EveryFieldIsSetInEveryRegion) {
    Map_BaseManager& maps = Map_BaseManager::GetInstrance();
    for (const auto& map : maps.CreateMapListAll())
        for (const auto& light : maps.CreateMapQuYuListByMapName(map->MName)) {
            const auto region = maps.CreateQuYuObjDetailByName(light->QName);
            EXPECT_FALSE(region->QGuaiWuFenBuList.IsNull()) << light->QName;
            EXPECT_FALSE(region->QNPCList.IsNull()) << light->QName;
            EXPECT_FALSE(region->QTanSuoObjList.IsNull()) << light->QName;
            EXPECT_FALSE(region->QJianZhuFenBu.IsNull()) << light->QName;
            EXPECT_EQ(region->QLevel_avg, light->QLevel_avg);
        }
    for (const char* name : {"", "没有这里", "风车坡 "}) EXPECT_FALSE(maps.CreateQuYuObjDetailByName(name));
}

TEST(QuYuDetail, HoldsMonstersPeopleBuildingsAndDungeons) {
    Map_BaseManager& maps = Map_BaseManager::GetInstrance();
    const auto field = maps.CreateQuYuObjDetailByName("弃犁荒地");
    const auto& wolves = field->QGuaiWuFenBuList.back();
    EXPECT_EQ(wolves->GuiMo, 3);
    EXPECT_TRUE(wolves->ZhenYing.IsNull());
    EXPECT_TRUE(GuaiDui(wolves->GuaiDuiStrList.back()).isXiYou);
    ASSERT_EQ(field->QTanSuoObjList.size(), 1);
    EXPECT_EQ(field->QTanSuoObjList[0]->TName, "地窖下的地窖");
    EXPECT_EQ(field->QTanSuoObjList[0]->QLevel, 10);

    const auto city = maps.CreateQuYuObjDetailByName("晨钟城");
    EXPECT_TRUE(city->QJianZhuFenBu.starts_with("旅店,铁匠铺,拍卖行"));
    EXPECT_TRUE(city->QGuaiWuFenBuList.empty());
    EXPECT_EQ(city->QNPCList[0]->NPCJianZhuName, "战备大厅");
}
