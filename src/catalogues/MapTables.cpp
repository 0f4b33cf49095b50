/*
 * Defines the tables of the world by tying each column's name to the field of the row that it
 * fills, along with the bounds or choices of its values. A table with a Key column is asked for a
 * single row with Find, one with a Group column for all rows of a group with FindAll. A Names
 * column says which other table its values belong to, and this is how regions point to maps, and
 * roads, crossings and routes to regions.
 */
#include "catalogues/MapTables.h"

#include <algorithm>

namespace tables {

const Table<MapRow> maps("maps", {Key<&MapRow::name>("name"), Number<&MapRow::order>("order", 1),
                                  Col<&MapRow::continent>("continent"), Choice<&MapRow::side>("side", "联盟|部落"),
                                  Number<&MapRow::least>("least", 1), Number<&MapRow::most>("most", 1),
                                  Col<&MapRow::music>("music"), Names<&MapRow::food>("food", "recipes"),
                                  Col<&MapRow::land>("land"), Col<&MapRow::sea>("sea"), Col<&MapRow::x>("x"),
                                  Col<&MapRow::y>("y")});
// The range of city is tied to FiguresOf, which uses city + 3 as an index into six counters; a
// wider range here needs a larger array there. The least point of 1 is what lets Check::Regions
// find gaps by comparing the highest number with the count.
const Table<RegionRow> regions("regions",
                               {Key<&RegionRow::name>("name"), Names<&RegionRow::map>("map", "maps"),
                                Number<&RegionRow::point>("point", 1), Choice<&RegionRow::side>("side", "联盟|部落"),
                                Number<&RegionRow::city>("city", -3, 2), Number<&RegionRow::level>("level", 1),
                                Names<&RegionRow::faction>("faction", "factions"),
                                Col<&RegionRow::hasDungeon>("dungeon"), Col<&RegionRow::sign>("sign"),
                                Col<&RegionRow::x>("x"), Col<&RegionRow::y>("y")});
// Grouped by map, so that FindAll with a map's name gives just the roads inside it.
const Table<RoadRow> roads("roads", {Group<&RoadRow::map>("map", "maps"), Number<&RoadRow::line>("line", 1),
                                     Names<&RoadRow::a>("a", "regions"), Names<&RoadRow::b>("b", "regions"),
                                     Number<&RoadRow::length>("length", 1, 9)});
const Table<CrossingRow> crossings("crossings",
                                   {Number<&CrossingRow::line>("line", 1), Names<&CrossingRow::a>("a", "regions"),
                                    Names<&CrossingRow::b>("b", "regions")});
// Roads, crossings and routes have no direction: the code that reads them treats a and b alike.
const Table<RouteRow> routes("routes", {Group<&RouteRow::kind>("kind"), Names<&RouteRow::a>("a", "regions"),
                                        Names<&RouteRow::b>("b", "regions")});
const Table<ConvertedNameRow> convertedNames("converted_names", {Group<&ConvertedNameRow::kind>("kind"),
                                                                 Col<&ConvertedNameRow::name>("name"),
                                                                 Col<&ConvertedNameRow::shown>("shown")});
const Table<MapNameRow> mapNames("map_names", {Key<&MapNameRow::place>("place"), Col<&MapNameRow::x>("x"),
                                               Col<&MapNameRow::y>("y")});
const Table<MapLineRow> mapLines("map_lines", {Group<&MapLineRow::map>("map"), Col<&MapLineRow::line>("line"),
                                               Col<&MapLineRow::points>("points")});

}  // namespace tables

// Looks at both ends of a route. A side's name as the kind asks for its flight points.
bool HasRoute(std::string_view kind, std::string_view region) {
    return std::ranges::any_of(tables::routes.FindAll(kind),
                               [&](const RouteRow& row) { return row.a == region || row.b == region; });
}
