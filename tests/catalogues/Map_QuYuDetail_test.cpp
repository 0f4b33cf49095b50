// What lives and stands in a region, and who comes and goes there.
#include <gtest/gtest.h>

#include <algorithm>

#include "catalogues/GuaiDui.h"
#include "catalogues/Map_BaseManager.h"
#include "catalogues/QuYuTables.h"
#include "core/CunDang.h"
#include "core/MyTool.h"
#include "model/FireFangAn.h"
#include "model/Hero_save.h"
#include "model/Map.h"
#include "model/User.h"
#include "model/Work.h"

using Words = std::vector<std::string_view>;

TEST(GuaiDui, ReadsModelsNamesAndPortrait) {
    const GuaiDui thieves("强盗|强盗弓手_磨坊窃贼|撬窗的|磨坊窃贼_人型2363");
    EXPECT_EQ(thieves.models, (Words{"强盗", "强盗弓手"}));
    EXPECT_EQ(thieves.names, (Words{"磨坊窃贼", "撬窗的", "磨坊窃贼"}));
    EXPECT_EQ(thieves.portrait, "人型2363");
    EXPECT_FALSE(thieves.isXiYou);

    const GuaiDui wolf("恶狼_!啃犁的老母狼");
    EXPECT_EQ(wolf.names, Words{"啃犁的老母狼"});
    EXPECT_EQ(wolf.portrait, "");
    EXPECT_TRUE(wolf.isXiYou);
}

TEST(QuYuDetail, EveryFieldIsSetInEveryRegion) {
    for (const auto& light : Map_BaseManager::CreateMapQuYuListByMapName("全部")) {
        const auto region = Map_BaseManager::CreateQuYuObjDetailByName(light->QName);
        EXPECT_FALSE(region->QGuaiWuFenBuList.IsNull()) << light->QName;
        EXPECT_FALSE(region->QNPCList.IsNull()) << light->QName;
        EXPECT_FALSE(region->QTanSuoObjList.IsNull()) << light->QName;
        EXPECT_FALSE(region->QJianZhuFenBu.IsNull()) << light->QName;
        EXPECT_EQ(region->QLevel_avg, light->QLevel_avg);
    }
    for (const char* name : {"", "没有这里", "风车坡 "}) EXPECT_FALSE(Map_BaseManager::CreateQuYuObjDetailByName(name));
}

TEST(QuYuDetail, HoldsMonstersPeopleBuildingsAndDungeons) {
    const auto field = Map_BaseManager::CreateQuYuObjDetailByName("弃犁荒地");
    const auto& camps = field->QGuaiWuFenBuList;
    const auto wolves = *std::ranges::find_if(camps, [](const auto& camp) { return camp->JuJiDianName == "灰背狼"; });
    EXPECT_TRUE(wolves->ZhenYing.IsNull());
    EXPECT_EQ(GuaiDui(wolves->GuaiDuiStrList.back()).names, Words{"啃犁的老母狼"});
    ASSERT_EQ(field->QTanSuoObjList.size(), 1);
    EXPECT_EQ(field->QTanSuoObjList[0]->TName, "地窖下的地窖");
    EXPECT_EQ(field->QTanSuoObjList[0]->QLevel, 10);

    const auto gate = Map_BaseManager::CreateQuYuObjDetailByName("红漆栏")->QGuaiWuFenBuList[0];
    EXPECT_EQ(gate->JuJiDianName, "守桥营补桥兵");
    EXPECT_EQ(gate->ZhenYing, "联盟");

    const auto city = Map_BaseManager::CreateQuYuObjDetailByName("晨钟城");
    EXPECT_TRUE(city->QJianZhuFenBu.starts_with("旅店,铁匠铺,拍卖行"));
    EXPECT_EQ(city->QNPCList[0]->NPCJianZhuName, "战备大厅");
    EXPECT_TRUE(city->QNPCList[0]->NPCShiLi.IsNull());
}

TEST(QuYuDetail, VisitorsFollowWorksAndTheBattlePlan) {
    const std::string collector = "收暖气费的袁暖手", pupil = "转学来的潘还没死";
    const struct {
        List<Text> done, held;
        const char *region, *heroes;  // in the plan: "倒", somebody fallen; "龙", a dragon; "福", a special portrait
        List<Text> there;
    } cases[] = {
        {{}, {}, "大灶口", "", {}},
        {{"拆走的铁管"}, {}, "大灶口", "", {collector}},
        {{"拆走的铁管", "暖气账单"}, {}, "大灶口", "", {collector}},
        {{"拆走的铁管", "暖气账单", "三百年的暖气费"}, {}, "大灶口", "", {}},
        {{"第五块门牌", "没凉透的饭盒"}, {}, "大灶口", "", {"等他下班的张留饭"}},
        {{}, {}, "大灶口", "倒龙", {"抬担架的詹慢慢抬", "看龙看呆的曾合不上嘴"}},
        {{"两根担架杆"}, {}, "大灶口", "倒", {}},
        {{}, {"两根担架杆"}, "大灶口", "", {}},
        {{"暖气账单", "正午的钟绳"}, {}, "晨钟城", "", {collector, "早一刻的徒弟康半刻"}},
        {{}, {"点名册"}, "课后坡", "", {pupil}},
        {{"点名册"}, {}, "课后坡", "", {pupil}},
        {{"点名册", "合影里少的人"}, {}, "课后坡", "", {}},
    };
    for (const auto& [done, held, region, heroes, there] : cases) {
        currCunDang = {};
        currCunDang.currUserObj = New<User>({});
        currCunDang.currUserOtherObj = New<User_Other>({.WorkNameList = done});
        for (const Text& work : held) currCunDang.list_work.push_back(New<Work>({.WName = work}));
        const auto place = [&](std::string_view id) { return New<FangAnRecord>({.FHId = id}); };
        currCunDang.list_FireFangAn = {New<FireFangAn>({.FName = "方案1", .FRecordList = {place("倒"), place("龙")}})};
        for (const std::string_view id : {"倒", "龙"})
            if (std::string_view(heroes).find(id) != std::string_view::npos)
                currCunDang.list_HeroSave.push_back(New<Hero_save>({.HId = id, .HSort = id, .HIsSiWang = id == "倒"}));
        const auto people = Map_BaseManager::CreateQuYuObjDetailByName(region)->QNPCList;
        List<Text> visitors;
        for (size_t i = tables::residents.FindAll(region).size(); i < people.size(); ++i)
            visitors.push_back(people[i]->NPCName);
        EXPECT_EQ(visitors, there) << region << MyTool::JoinStr(done);
    }
    currCunDang = {};
}
