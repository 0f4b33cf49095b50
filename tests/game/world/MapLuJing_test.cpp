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

TEST_F(Ways, LeadRoundWhatIsFarTooHardWhereTheyCan) {
    const auto way = [](const char* to, int level) {
        currCunDang.currUserObj->UHeroLevel = level;
        return MapManager::GetAnQuanLuJing("拓印镇", to);
    };
    EXPECT_EQ(way("打过一架", 60), (List<Text>{"拓印镇", "一只鞋", "打过一架"}));
    EXPECT_EQ(way("打过一架", 16), (List<Text>{"拓印镇", "冰湖当中", "打过一架"}));
    EXPECT_EQ(way("一只鞋", 16).size(), 2u);  // there is no other
    const auto ofCopper = [](int level) {
        currCunDang.currUserObj->UHeroLevel = level;
        return MapManager::GetAnQuanLuJing("捞铜台", "三道闸");
    };
    EXPECT_TRUE(ofCopper(16).Contains("空钩湾"));
    EXPECT_TRUE(ofCopper(11).Contains("吊臂镇"));  // some places longer
    const auto inn = [](int level) {
        currCunDang.currUserObj->UHeroLevel = level;
        return MapManager::GetZuiJin("停轮枝", [](auto name) { return name == "系云镇" || name == "白牙镇"; });
    };
    EXPECT_EQ(inn(60), "系云镇");
    EXPECT_EQ(inn(20), "白牙镇");  // no inn is near behind what is far too hard
}

TEST_F(Ways, TellWhereThePartyIsWaylaid) {
    const auto warning = [](const char* side, const List<Text>& way) {
        currCunDang.currUserObj->UZhenYing = side;
        MapManager::SetLuJing(way);
        return bool(MapManager::GetHardestOfLuJing());
    };
    // Not on one's own land, nor where only one's own soldiers camp.
    for (const List<Text>& way : {List<Text>{"旗杆坡", "补饷台"}, {"断拱", "红漆栏"}}) {
        EXPECT_TRUE(warning("部落", way));
        EXPECT_FALSE(warning("联盟", way));
    }
    EXPECT_FALSE(warning("部落", {"捎信岔", "死信库"}));  // nor on the border
}

TEST_F(Ways, OverTheSeaLeadThroughTheHarbours) {
    currCunDang.currUserObj->UZhenYing = "联盟";
    const auto way = MapManager::GetAnQuanLuJing("麦溪镇", "月井镇");
    ASSERT_GT(way.size(), 4u);
    const auto harbour = std::ranges::find(way, "吊臂镇");
    ASSERT_NE(harbour, way.end());
    EXPECT_EQ(*(harbour + 1), "挂贝镇");
    EXPECT_NE(MapManager::GetHangXianMsg(way).find("坐船到"), std::string::npos);
    EXPECT_EQ(MapManager::GetHangXianMsg(MapManager::GetAnQuanLuJing("麦溪镇", "大灶口")), "");  // one can walk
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
