#include "main/life/Journey.h"

#include <algorithm>
#include <map>

#include "catalogues/MapTables.h"
#include "catalogues/Map_BaseManager.h"
#include "game/heroes/HeroRoster.h"
#include "game/player/UserManager.h"
#include "game/world/MapLuJing.h"
#include "game/world/MapManager.h"
#include "main/life/Player.h"
#include "model/Hero_save.h"
#include "model/Map.h"

namespace {

constexpr float kCrossing = 5;  // seconds, from one land to the other

// Seconds that the way takes on foot; below 0: there is none.
float GetWay(const Text& from, const Text& to) {
    static std::map<std::pair<Text, Text>, float> known;
    const auto [way, isNew] = known.emplace(std::pair(from, to), -1.f);
    if (!isNew || from == to) return from == to ? 0 : way->second;
    const auto steps = MapManager::GetLuJingListByQuYu(from, to);
    if (steps.size() < 2) return -1;
    float seconds = 0;
    for (size_t i = 1; i < steps.size(); ++i) {
        constexpr float kRoad = 0.4f;  // for each unit of a road
        const auto road = MapManager::GetMapLianJieByTiaoJian(steps[i - 1], steps[i]);
        seconds += road ? kRoad * float(road->LuCheng) : kCrossing;
    }
    return way->second = seconds;
}

}  // namespace

float Journey::GetSeconds(const Text& from, const Text& to) {
    std::map<Text, float> open = {{from, 0.f}}, done;
    float best = -1;
    while (!open.empty()) {
        const auto next = std::ranges::min_element(open, {}, [](const auto& each) { return each.second; });
        const auto [here, seconds] = *next;
        open.erase(next);
        if (best >= 0 && seconds >= best) return best;
        done[here] = seconds;
        if (const float on = GetWay(here, to); on >= 0 && (best < 0 || seconds + on < best)) best = seconds + on;
        for (const RouteRow& route : tables::routes.Rows()) {
            if ((route.kind == "联盟" || route.kind == "部落") && route.kind != Side()) continue;
            for (const auto& [gate, far] : {std::pair(route.a, route.b), std::pair(route.b, route.a)}) {
                const float on = done.contains(far) ? -1 : GetWay(here, gate);
                if (on < 0) continue;
                const auto [place, isNew] = open.emplace(far, seconds + on + kCrossing);
                place->second = std::min(place->second, seconds + on + kCrossing);
            }
        }
    }
    return best;
}

Text Journey::GetCapital() {
    const Text home = UserManager::GetChuShiQuYuNameBySort(HeroManager::GetHeroSaveZhuJue()->HSort);
    const Text capital = MapManager::CapitalOf(MapManager::MapOf(home));
    return capital.empty() ? home : capital;
}

Text Journey::GetTown() {
    const RegionRow* best = nullptr;
    int most = 0;
    for (const RegionRow& region : tables::regions.Rows()) {
        const int least = tables::maps.Find(region.map)->least;
        const bool isOpen = region.city == 1 && (region.side.empty() || region.side == Side());
        if (isOpen && least <= Level() && least > most && GetSeconds(GetCapital(), region.name) >= 0)
            best = &region, most = least;
    }
    return best ? Text(best->name) : GetCapital();
}

Text Journey::GetFaction() { return Map_BaseManager::CreateQuYuObjByName(MapManager::Here())->QShiLi; }
