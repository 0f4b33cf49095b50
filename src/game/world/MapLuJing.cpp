#include "game/world/MapLuJing.h"

#include <algorithm>
#include <iterator>
#include <queue>
#include <unordered_map>

#include "catalogues/MapTables.h"
#include "catalogues/Map_BaseManager.h"
#include "catalogues/QuYuTables.h"
#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "game/heroes/HeroShangZhen.h"
#include "game/world/MapGuaiWu.h"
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

// --- The way that one would choose ---

struct Neighbour {
    std::string_view name;
    bool isOverSea;
};

// Those who roam a region waylay whoever comes along its map's roads, and nobody who comes over the border or the sea.
bool IsByRoad(std::string_view from, std::string_view to) {
    return tables::regions.Find(from)->map == tables::regions.Find(to)->map;
}

const std::vector<Neighbour>& NeighboursOf(std::string_view region) {
    static const auto all = [] {
        std::unordered_map<std::string_view, std::vector<Neighbour>> neighbours;
        const auto join = [&](const auto& rows, bool isOverSea) {
            for (const auto& row : rows) {
                neighbours[row.a].push_back({row.b, isOverSea});
                neighbours[row.b].push_back({row.a, isOverSea});
            }
        };
        join(tables::roads.Rows(), false);
        join(tables::crossings.Rows(), false);
        join(tables::routes.FindAll("船"), true);
        return neighbours;
    }();
    return all.at(region);
}

bool IsAbove(const RegionRow& region, int level) { return region.level > level && MapManager::HasYuGuai(region); }

// How many places more one would rather walk than go there. Whoever is in as much danger already minds it no more.
int TroubleIn(std::string_view name, int partyLevel) {
    constexpr int kNoTrouble = 2, kPlaces = 3;  // levels above the party; for each further one
    const RegionRow& region = *tables::regions.Find(name);
    const int level = partyLevel + kNoTrouble;
    return IsAbove(region, level) ? (region.level - level) * kPlaces : 0;
}

// To the first region that is an end; where the way begins may be one.
List<Text> SafeWay(std::string_view begin, const std::function<bool(std::string_view)>& isEnd) {
    constexpr int kSea = 100;  // places that one would rather walk than go aboard
    struct Step {
        int price, order;  // up to there; of equally good ways the first one found
        int trouble;       // that one is in by then
        std::string_view to, from;
        bool operator>(const Step& other) const {
            return std::pair(price, order) > std::pair(other.price, other.order);
        }
    };
    List<Text> way = List<Text>::Empty();
    if (!tables::regions.Has(begin)) return way;
    const int level = HeroManager::GetDuiWuLevel();
    std::unordered_map<std::string_view, std::string_view> before;
    std::priority_queue<Step, std::vector<Step>, std::greater<>> open;
    open.push({0, 0, TroubleIn(begin, level), begin, ""});
    for (int order = 1; !open.empty();) {
        const Step step = open.top();
        open.pop();
        if (!before.emplace(step.to, step.from).second) continue;
        if (isEnd(step.to)) {
            for (auto place = before.find(step.to); place != before.end(); place = before.find(place->second))
                way.push_back(place->first);
            std::ranges::reverse(way);
            return way;
        }
        for (const Neighbour& next : NeighboursOf(step.to)) {
            if (before.contains(next.name)) continue;
            const int there = TroubleIn(next.name, level),
                      trouble = IsByRoad(step.to, next.name) ? there : std::min(there, step.trouble);
            open.push({step.price + 1 + (next.isOverSea ? kSea : 0) + std::max(0, trouble - step.trouble), order++,
                       trouble, next.name, step.to});
        }
    }
    return way;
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

List<Text> MapManager::GetAnQuanLuJing(std::string_view beginQuYu, std::string_view endQuYu) {
    if (beginQuYu == endQuYu || !tables::regions.Has(endQuYu)) return List<Text>::Empty();
    return SafeWay(beginQuYu, [=](std::string_view name) { return name == endQuYu; });
}

int MapManager::GetYuanJin(std::string_view mapName) {
    const RegionRow* here = tables::regions.Find(Here());
    if (!here || here->map == mapName) return 0;
    return tables::maps.Find(here->map)->continent == tables::maps.Find(mapName)->continent ? 1 : 2;
}

Text MapManager::GetZuiJin(std::string_view beginQuYu, const std::function<bool(std::string_view)>& isMeant) {
    const auto way = SafeWay(beginQuYu, isMeant);
    return way.empty() ? "" : way.back();
}

bool MapManager::IsHangXian(std::string_view quYuName1, std::string_view quYuName2) {
    return std::ranges::any_of(NeighboursOf(quYuName1),
                               [=](const Neighbour& next) { return next.isOverSea && next.name == quYuName2; });
}

std::string MapManager::GetHangXianMsg(const List<Text>& way) {
    List<Text> ships;
    for (size_t i = 1; i < way.size(); ++i)
        if (IsHangXian(way[i - 1], way[i]))
            ships.push_back(Str("在", GetQuYuShowName(way[i - 1]), "坐船到", GetQuYuShowName(way[i])));
    return MyTool::JoinStr(ships, "，");
}

// --- The way that is planned ---

bool MapManager::HasLuJing() { return currCunDang.list_lujing_move.size() > 1; }

Ref<QuYu> MapManager::GetHardestOfLuJing() {
    constexpr int kFar = 4;  // levels
    const auto& way = currCunDang.list_lujing_move;
    Ref<QuYu> hardest;
    const int level = HeroManager::GetDuiWuLevel() + kFar;
    for (size_t i = 1; i < way.size(); ++i) {
        const RegionRow& region = *tables::regions.Find(way[i]);
        if (IsByRoad(way[i - 1], way[i]) && IsAbove(region, level) && (!hardest || region.level > hardest->QLevel_avg))
            hardest = Map_BaseManager::CreateQuYuObjByName(way[i]);
    }
    return hardest;
}

Text MapManager::GetDiDaoTo(std::string_view quYuName) {
    for (const auto& tunnel : Map_BaseManager::CreateMapDiJingChuanSongListAll()) {
        if (tunnel->QuYuName1 == quYuName) return tunnel->QuYuName2;
        if (tunnel->QuYuName2 == quYuName) return tunnel->QuYuName1;
    }
    return "";
}

std::string MapManager::GetDingWeiMsg() {
    const auto& way = currCunDang.list_lujing_move;
    if (!HasLuJing()) return "";
    const std::string ships = GetHangXianMsg(way);
    return Str("路径成功定位到", GetQuYuShowName(way.back()), ships.empty() ? "" : "\n", ships);
}

std::string MapManager::DingWei(std::string_view quYuName) {
    SetLuJing(GetAnQuanLuJing(Here(), quYuName));
    return HasLuJing() ? "" : "找不到合适的路径！";
}

void MapManager::SetLuJing(const List<Text>& way) {
    currCunDang.list_lujing_move = way;
    CunDangManager::Touch<&CunDang::list_lujing_move>();
    currCunDang.currMoveJinDu = 0;
}

void MapManager::DaoDaQuYu(std::string_view quYuName) {
    auto& way = currCunDang.list_lujing_move;
    CunDangManager::Touch<&CunDang::list_lujing_move>();
    way.erase(way.begin(), std::find(way.begin(), way.end(), quYuName));
    if (way.size() < 2) way.clear();
    currCunDang.currMoveJinDu = 0;
}
