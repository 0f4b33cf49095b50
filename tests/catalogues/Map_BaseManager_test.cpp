// The build checks the world's tables (MapCheck.cpp); here is what the catalogue makes of them.
#include "catalogues/Map_BaseManager.h"

#include <gtest/gtest.h>

#include "core/CunDang.h"
#include "core/MyTool.h"
#include "model/Map.h"
#include "model/User.h"

namespace {

// Numbers of the maps whose regions follow one another in the list
std::vector<int> BlocksOf(const List<Ref<QuYu>>& regions) {
    std::vector<int> blocks;
    for (const auto& region : regions)
        if (const int order = Map_BaseManager::CreateMapObjByMName(region->QMapName, false)->MOrder;
            blocks.empty() || blocks.back() != order)
            blocks.push_back(order);
    return blocks;
}

struct Player {
    Player(std::string_view side, std::string_view region) {
        currCunDang.currUserObj = New<User>({.UQuYuName = region, .UZhenYing = side});
        currCunDang.currUserOtherObj = New<User_Other>();
    }
    ~Player() { currCunDang = {}; }
};

}  // namespace

TEST(Map_BaseManager, RegionsAreFoundByTheirWholeNameAlone) {
    const auto field = Map_BaseManager::CreateQuYuObjByName("三尺辙");
    EXPECT_EQ(field->QMapName, "车辙原");
    EXPECT_TRUE(field->QZhenYing.empty() && field->QShiLi.empty() && field->QMapLianJie.empty());
    const auto capital = Map_BaseManager::CreateQuYuObjByName("晨钟城");
    EXPECT_EQ(capital->QCityLevel, 2);
    EXPECT_EQ(capital->QShiLi, "晨钟城");
    EXPECT_EQ(capital->QHasFuBen, 1);
    EXPECT_EQ(Map_BaseManager::CreateQuYuObjByName("陷车坑")->QCityLevel, -3);
    for (const char* name : {"", "全部", "联盟", "车辙原", "三尺辙 ", "三尺"})
        EXPECT_FALSE(Map_BaseManager::CreateQuYuObjByName(name)) << name;
}

TEST(Map_BaseManager, CrossingsNameEachOther) {
    int entries = 0;
    for (const auto& region : Map_BaseManager::CreateMapQuYuListByMapName("全部"))
        for (const Text& name : MyTool::GetStringListByStr(region->QMapLianJie)) {
            const auto other = Map_BaseManager::CreateQuYuObjByName(name);
            EXPECT_NE(other->QMapName, region->QMapName);
            EXPECT_TRUE(MyTool::GetStringListByStr(other->QMapLianJie).Contains(region->QName)) << name;
            ++entries;
        }
    EXPECT_EQ(entries, 84);
}

// Screens and draws walk the lists in these orders.
TEST(Map_BaseManager, ListsKeepTheirOrders) {
    std::vector<int> maps;
    for (const auto& map : Map_BaseManager::CreateMapListAll()) maps.push_back(map->MOrder);
    EXPECT_EQ(maps, (std::vector<int>{1,  2,  3,  4,  14, 5,  6,  7,  12, 16, 25, 17, 18, 11, 8,  13, 10, 9,  15, 31,
                                      20, 21, 22, 23, 24, 19, 30, 26, 27, 29, 28, 32, 33, 34, 35, 36, 37, 38, 39, 40}));
    EXPECT_EQ(BlocksOf(Map_BaseManager::CreateMapQuYuListByMapName("全部")),
              (std::vector<int>{1,  2, 3, 4,  14, 5,  6,  7,  12, 16, 25, 17, 18, 11, 20, 21, 22, 23, 19, 26,
                                10, 9, 8, 13, 15, 31, 24, 30, 27, 29, 28, 32, 33, 34, 35, 36, 37, 38, 39, 40}));
    EXPECT_EQ(Map_BaseManager::CreateMapObjByMName("晨钟平原", true)->MQuYuList[2]->QOrder, 5);
    EXPECT_EQ(Map_BaseManager::CreateMapQuYuListByMapName("炉脚山麓").back()->QOrder, 16);
    EXPECT_TRUE(Map_BaseManager::CreateMapObjByMName("晨钟平原", false)->MQuYuList.IsNull());

    const auto borders = Map_BaseManager::CreateMapLianJieListAll();
    EXPECT_EQ(borders[2]->LineOrder, 4);
    EXPECT_EQ(borders[3]->LineOrder, 3);
    EXPECT_EQ(Map_BaseManager::CreateQuYuLianJieListByMapName("晾船滩")[17]->LineOrder, 19);
    EXPECT_EQ(Map_BaseManager::CreateQuYuLianJieListByMapName("夜长竹海")[12]->LineOrder, 14);
}

TEST(Map_BaseManager, UnknownMapsHaveNothing) {
    for (const char* name : {"", "三尺辙", "车辙原 "}) {
        EXPECT_FALSE(Map_BaseManager::CreateMapObjByMName(name, true));
        EXPECT_TRUE(Map_BaseManager::CreateMapQuYuListByMapName(name).empty());
        EXPECT_TRUE(Map_BaseManager::CreateQuYuLianJieListByMapName(name).empty());
        EXPECT_TRUE(Map_BaseManager::GetShiWuPeiFangNameListByMapName(name).empty());
        EXPECT_TRUE(Map_BaseManager::GetZhuanHuanDicList_quyu(name).empty());
    }
    EXPECT_TRUE(Map_BaseManager::CreateQuYuLianJieListByMapName("全部").empty());
    EXPECT_EQ(Map_BaseManager::GetShiWuPeiFangNameListByMapName("晨钟平原"), List<Text>{"磨坊圆饼"});
    EXPECT_TRUE(Map_BaseManager::GetShiWuPeiFangNameListByMapName("月井森林").empty());
}

TEST(Map_BaseManager, FlightsBelongToASide) {
    {
        const Player player("联盟", "晨钟城");
        EXPECT_EQ(Map_BaseManager::CreateMapFeiXingDianListAll().size(), 35);
        EXPECT_EQ(Map_BaseManager::CreateMapFeiXingDianListAll()[0]->ZhenYing, "联盟");
        EXPECT_TRUE(Map_BaseManager::CheckQuYuHasFeiXingDian("深砧城"));
        EXPECT_FALSE(Map_BaseManager::CheckQuYuHasFeiXingDian("战鼓城"));
    }
    const Player player("部落", "战鼓城");
    EXPECT_EQ(Map_BaseManager::CreateMapFeiXingDianListAll().size(), 29);
    currCunDang.currUserObj->UZhenYing = "";
    EXPECT_TRUE(Map_BaseManager::CreateMapFeiXingDianListAll().empty());
}

TEST(Map_BaseManager, OneFliesToOpenPointsOfTheSameContinent) {
    const Player player("部落", "战鼓城");
    currCunDang.currUserOtherObj->FeiXingDianList = {"战鼓城", "肋梁镇", "暮钟城"};
    EXPECT_TRUE(Map_BaseManager::CheckCanDaoDaFeiXingDian("肋梁镇"));
    for (const char* name : {"战鼓城", "图腾城", "暮钟城", "没有的地方", ""})  // here, closed, across the sea
        EXPECT_FALSE(Map_BaseManager::CheckCanDaoDaFeiXingDian(name)) << name;
    currCunDang.currUserObj->UQuYuName = "没有的地方";
    EXPECT_FALSE(Map_BaseManager::CheckCanDaoDaFeiXingDian("肋梁镇"));
}

TEST(Map_BaseManager, ConvertedNamesAreLookedUpInTheirOwnTable) {
    EXPECT_EQ(*Map_BaseManager::GetZhuanHuanDicList_quyu("炉脚山麓").Find("深砧城"),
              *Map_BaseManager::GetShiLiZhuanHuanDicList().Find("深砧城"));
    EXPECT_EQ(Map_BaseManager::GetZhuanHuanDicList_quyu("炉脚山麓").size(), 2);
    EXPECT_FALSE(Map_BaseManager::GetZhuanHuanDicList_map().Contains("月井森林"));
}
