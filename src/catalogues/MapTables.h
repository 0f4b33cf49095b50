// The tables of the world's maps, and what the build has drawn of them.
#pragma once

#include <string_view>

#include "catalogues/Figures.h"
#include "catalogues/Table.h"

// On the map of the world it lies at x, y, as a land of that kind. Sea: the sides where its own map ends in water.
struct MapRow {
    std::string_view name, continent, side, music, food, land, sea;
    int order = 0, least = 0, most = 0, x = 0, y = 0;
};
// The regions of a map stand together. City: 2 a capital, 1 a town, 0 open country, down to -3 the more dangerous.
// Sign: the drawing that stands for it on its map.
struct RegionRow {
    std::string_view name, map, side, faction, sign;
    int point = 0, city = 0, level = 0, x = 0, y = 0;
    bool hasDungeon = false;
};
// A road inside a map. Length: how long one walks.
struct RoadRow {
    std::string_view map, a, b;
    int line = 0, length = 0;
};
// Where one walks from a map to the next.
struct CrossingRow {
    std::string_view a, b;
    int line = 0;
};
// Flights of a side, ships, and ways below the ground.
struct RouteRow {
    std::string_view kind, a, b;
};
// What a name is shown as while the player has names converted.
struct ConvertedNameRow {
    std::string_view kind, name, shown;
};

// Drawn by the build, in units of the map's picture, "maps/" and its name. "世界" is the map of the world.
struct MapNameRow {  // the middle of a written name's upper edge
    std::string_view place;
    int x = 0, y = 0;
};
struct MapLineRow {  // how a road runs: "120,340 131,365 …"
    std::string_view map, points;
    int line = 0;
};

namespace tables {

extern const Table<MapRow> maps;
extern const Table<RegionRow> regions;
extern const Table<RoadRow> roads;
extern const Table<CrossingRow> crossings;
extern const Table<RouteRow> routes;
extern const Table<ConvertedNameRow> convertedNames;
extern const Table<MapNameRow> mapNames;
extern const Table<MapLineRow> mapLines;

}  // namespace tables

bool HasRoute(std::string_view kind, std::string_view region);  // whether one of that kind ends there

// For the build: rules that the world keeps as a whole.
void CheckMaps(TableBase::Faults& faults, Figures& figures);
