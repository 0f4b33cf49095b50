#include "game/world/MapLuJing.h"

#include <algorithm>
#include <set>

#include "catalogues/Map_BaseManager.h"
#include "core/MyTool.h"
#include "game/Slot.h"
#include "game/player/UserManager.h"
#include "game/world/MapManager.h"
#include "model/Map.h"
#include "model/User.h"

namespace {

class Ways : public Slot {
protected:
    // Each step is a road within a map, or leads over the border between two regions that know of each other.
    void ExpectNoGap(const List<Text>& route) {
        for (size_t i = 1; i < route.size(); ++i) {
            if (!steps.emplace(route[i - 1], route[i]).second) continue;
            const auto here = Map_BaseManager::CreateQuYuObjByName(route[i - 1]),
                       next = Map_BaseManager::CreateQuYuObjByName(route[i]);
            EXPECT_TRUE(here->QMapName == next->QMapName
                            ? bool(MapManager::GetMapLianJieByTiaoJian(here->QName, next->QName))
                            : MyTool::GetStringListByStr(here->QMapLianJie).Contains(next->QName))
                << here->QName << " - " << next->QName;
        }
    }
    std::set<std::pair<Text, Text>> steps;  // that were looked at
};

TEST_F(Ways, BeginAndEndWhereTheyShould) {
    const auto route = MapManager::GetLuJingListByQuYu("麦溪镇", "大灶口");
    ASSERT_GT(route.size(), 10u);
    EXPECT_EQ(route.front() + route.back(), "麦溪镇大灶口");
    ExpectNoGap(route);
    EXPECT_TRUE(MapManager::GetLuJingListByQuYu("麦溪镇", "麦溪镇").empty());
    EXPECT_TRUE(MapManager::GetLuJingListByQuYu("麦溪镇", "没有的地方").empty());
    EXPECT_TRUE(MapManager::GetLuJingListByQuYu("麦溪镇", "月井镇").empty());  // over the sea
    const auto road = Map_BaseManager::CreateQuYuLianJieListByMapName("晨钟平原").at(0);
    EXPECT_EQ(MapManager::GetMapLianJieByTiaoJian(road->QuYuName2, road->QuYuName1)->LuCheng, road->LuCheng);
    EXPECT_FALSE(MapManager::GetMapLianJieByTiaoJian("麦溪镇", "桅杆镇"));
}

TEST_F(Ways, ThroughTheAirStayOnTheContinent) {
    const auto flight = [](const char* from, const char* to) {
        return MapManager::GetZuoBiaoListMoveByAStar_FeiXingDian(from, to);
    };
    currCunDang.currUserObj->UZhenYing = "联盟";
    const auto maps = flight("晨钟平原", "长檐下");
    ASSERT_GE(maps.size(), 2u);
    EXPECT_EQ(maps.front() + maps.back(), "晨钟平原长檐下");
    EXPECT_TRUE(flight("晨钟平原", "车辙原").empty());
    EXPECT_TRUE(flight("晨钟平原", "晨钟平原").empty());
    currCunDang.currUserObj->UZhenYing = "部落";
    EXPECT_TRUE(flight("晨钟平原", "长檐下").empty());
}

// On foot and by ship, from the town where a race begins. Flights only save time: one must have been there.
TEST_F(Ways, LeadEachSideToEveryRegionThatIsNotTheOthers) {
    const auto canWalk = [&](const Text& from, const Text& to) {
        const auto route = MapManager::GetLuJingListByQuYu(from, to);
        ExpectNoGap(route);
        return from == to || !route.empty();
    };
    for (const auto& [side, race] : {std::pair{"联盟", "人类"}, {"部落", "兽人"}}) {
        List<Text> shores = {UserManager::GetChuShiQuYuNameBySort(race)};
        const auto isReached = [&](const Text& region) {
            return std::ranges::any_of(shores, [&](const Text& shore) { return canWalk(shore, region); });
        };
        for (size_t i = 0; i < shores.size(); ++i)
            for (const auto& ship : Map_BaseManager::CreateMapHangXianListAll())
                for (const auto& [from, to] :
                     {std::pair{ship->QuYuName1, ship->QuYuName2}, std::pair{ship->QuYuName2, ship->QuYuName1}})
                    if (isReached(from) && !isReached(to)) shores.push_back(to);
        for (const Text& map : MapManager::GetMapNameListAll()) {
            const auto regions = Map_BaseManager::CreateMapQuYuListByMapName(map);
            const Text entry = regions[0]->QName;
            EXPECT_TRUE(isReached(entry)) << side << ": " << map;
            for (const auto& region : regions) {
                if (!region->QZhenYing.empty() && region->QZhenYing != side) continue;
                EXPECT_TRUE(canWalk(entry, region->QName)) << side << ": " << region->QName;
            }
        }
    }
}

}  // namespace
