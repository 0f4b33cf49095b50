#include "game/world/MapLuJing.h"

#include <algorithm>

#include "catalogues/MapTables.h"
#include "catalogues/Map_BaseManager.h"
#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "game/world/MapManager.h"
#include "model/Map.h"

namespace {

struct Link {
    std::string_view a, b;
};

// From one place to another, both included; of equally short ways the one whose links come first. Empty when they are
// the same place, or nothing joins them.
List<Text> ShortestWay(std::string_view begin, std::string_view end, const std::vector<Link>& links) {
    struct Place {
        std::string_view name;
        int from;  // the place before it
    };
    List<Text> way = List<Text>::Empty();
    if (begin == end) return way;
    std::vector<Place> reached = {{begin, -1}};
    for (int here = 0; here < int(reached.size()); ++here) {
        const std::string_view name = reached[here].name;
        if (name == end) {
            for (int place = here; place >= 0; place = reached[place].from) way.push_back(reached[place].name);
            std::ranges::reverse(way);
            return way;
        }
        for (const Link& link : links) {
            if (link.a != name && link.b != name) continue;
            const std::string_view next = link.a == name ? link.b : link.a;
            if (std::ranges::find(reached, next, &Place::name) == reached.end()) reached.push_back({next, here});
        }
    }
    return way;
}

List<Ref<MapLianJie>> LinksOf(std::string_view mapName) {
    return mapName.empty() ? Map_BaseManager::CreateMapLianJieListAll()
                           : Map_BaseManager::CreateQuYuLianJieListByMapName(mapName);
}

std::string_view EndBeyond(const MapLianJie& link, std::string_view end) {
    return link.QuYuName1 == end ? link.QuYuName2 : link.QuYuName1;
}

// Within a map, also for someone who is there already.
List<Text> WayWithin(std::string_view mapName, const Text& begin, const Text& end) {
    if (begin == end) return {begin};
    return MapManager::GetZuoBiaoListMoveByAStar(begin, end, mapName);
}

// Out of a map to the next: the first border that can be reached, and the region behind it.
List<Text> WayAcrossTheBorder(std::string_view mapName, const Text& begin, std::string_view nextMap) {
    for (const auto& region : Map_BaseManager::CreateMapQuYuListByMapName(mapName))
        for (const Text& beyond : MyTool::GetStringListByStr(region->QMapLianJie)) {
            const auto entry = Map_BaseManager::CreateQuYuObjByName(beyond);
            if (!entry || entry->QMapName != nextMap) continue;
            auto way = WayWithin(mapName, begin, region->QName);
            if (way.empty()) continue;
            way.push_back(beyond);
            return way;
        }
    return List<Text>::Empty();
}

}  // namespace

List<Ref<MapLianJie>> MapManager::GetMapLianJieListByQuYu(std::string_view quYuName_curr,
                                                          std::string_view currMapName) {
    auto links = LinksOf(currMapName);
    std::erase_if(
        links, [&](const auto& link) { return link->QuYuName1 != quYuName_curr && link->QuYuName2 != quYuName_curr; });
    return links;
}

Ref<MapLianJie> MapManager::GetMapLianJieByTiaoJian(std::string_view beginQuYuName, std::string_view endQuYuName) {
    const auto region = Map_BaseManager::CreateQuYuObjByName(beginQuYuName);
    if (region)
        for (const auto& link : GetMapLianJieListByQuYu(beginQuYuName, region->QMapName))
            if (EndBeyond(*link, beginQuYuName) == endQuYuName) return link;
    return nullptr;
}

List<Text> MapManager::GetZuoBiaoListMoveByAStar(std::string_view quYuName_begin, std::string_view quYuName_end,
                                                 std::string_view currMapName) {
    const auto list = LinksOf(currMapName);
    std::vector<Link> links;
    for (const auto& link : list) links.push_back({link->QuYuName1, link->QuYuName2});
    return ShortestWay(quYuName_begin, quYuName_end, links);
}

List<Text> MapManager::GetZuoBiaoListMoveByAStar_FeiXingDian(std::string_view mapName_begin,
                                                             std::string_view mapName_end) {
    const auto begin = Map_BaseManager::CreateMapObjByMName(mapName_begin, false);
    const auto end = Map_BaseManager::CreateMapObjByMName(mapName_end, false);
    if (!begin || !end || begin->MDaLu != end->MDaLu) return List<Text>::Empty();
    const auto routes = Map_BaseManager::CreateMapFeiXingDianListAll();
    std::vector<Link> links;
    for (const auto& route : routes) links.push_back({route->MapName1, route->MapName2});
    return ShortestWay(mapName_begin, mapName_end, links);
}

List<Text> MapManager::GetLuJingListByQuYu(std::string_view beginQuYu, std::string_view endQuYu) {
    const auto begin = Map_BaseManager::CreateQuYuObjByName(beginQuYu);
    const auto end = Map_BaseManager::CreateQuYuObjByName(endQuYu);
    if (!begin || !end) return List<Text>::Empty();
    if (begin->QName == end->QName) return List<Text>::Empty();
    if (begin->QMapName == end->QMapName) return WayWithin(begin->QMapName, begin->QName, end->QName);
    const auto maps = GetZuoBiaoListMoveByAStar(begin->QMapName, end->QMapName, "");
    if (maps.empty()) return maps;
    List<Text> route = {beginQuYu};
    for (size_t i = 1; i <= maps.size(); ++i) {
        const auto way = i < maps.size() ? WayAcrossTheBorder(maps[i - 1], route.back(), maps[i])
                                         : WayWithin(maps.back(), route.back(), end->QName);
        if (way.empty()) return way;
        route.insert(route.end(), way.begin() + 1, way.end());  // it begins where the route has come to
    }
    return route;
}

// --- The way that is planned ---

bool MapManager::HasLuJing() { return currCunDang.list_lujing_move.size() > 1; }

std::string MapManager::DoDingWei(std::string_view quYuName) {
    SetLuJing(GetLuJingListByQuYu(Here(), quYuName));
    return HasLuJing() ? "" : "找不到合适的路径！";
}

void MapManager::SetLuJing(const List<Text>& way) {
    currCunDang.list_lujing_move = way;
    CunDangManager::Touch<&CunDang::list_lujing_move>();
}

void MapManager::DaoDaQuYu(std::string_view quYuName) {
    auto& way = currCunDang.list_lujing_move;
    CunDangManager::Touch<&CunDang::list_lujing_move>();
    way.erase(way.begin(), std::find(way.begin(), way.end(), quYuName));
    if (way.size() < 2) way.clear();
}
