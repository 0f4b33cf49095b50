#include "catalogues/Map_BaseManager.h"

#include "catalogues/Table.h"
#include "core/Numbers.h"

namespace {

struct MapRow {
    std::string_view name, continent, side, music, land;
    int order = 0, least = 0, most = 0, x = 0, y = 0;
};
const Table<MapRow> maps("maps", {Key<&MapRow::name>("name"), Number<&MapRow::order>("order", 1),
                                  Col<&MapRow::continent>("continent"), Choice<&MapRow::side>("side", "联盟|部落"),
                                  Number<&MapRow::least>("least", 1), Number<&MapRow::most>("most", 1),
                                  Col<&MapRow::music>("music"), Col<&MapRow::land>("land"), Col<&MapRow::x>("x"),
                                  Col<&MapRow::y>("y")});

// A map's regions stand together.
struct RegionRow {
    std::string_view name, map, side, faction;
    int point = 0, city = 0, level = 0;
    bool hasSign = false;
};
const Table<RegionRow> regions("regions",
                               {Key<&RegionRow::name>("name"), Names<&RegionRow::map>("map", "maps"),
                                Number<&RegionRow::point>("point", 1), Choice<&RegionRow::side>("side", "联盟|部落"),
                                Number<&RegionRow::city>("city", -3, 2), Number<&RegionRow::level>("level", 1),
                                Names<&RegionRow::faction>("faction", "factions"), Col<&RegionRow::hasSign>("sign")});

// Where one walks from a map to the next.
struct CrossingRow {
    std::string_view a, b;
    int line = 0;
};
const Table<CrossingRow> crossings("crossings",
                                   {Number<&CrossingRow::line>("line", 1), Names<&CrossingRow::a>("a", "regions"),
                                    Names<&CrossingRow::b>("b", "regions")});

Text RegionsAcrossTheBorder(std::string_view region) {
    Text names;
    for (const CrossingRow& row : crossings.Rows())
        if (row.a == region || row.b == region)
            names = Str(names, names.empty() ? "" : ",", row.a == region ? row.b : row.a);
    return names;
}

Ref<Map::QuYu> Region(const RegionRow& row) {
    return New<Map::QuYu>({.QOrder = row.point,
                           .QZhenYing = row.side,
                           .QName = row.name,
                           .QMapName = row.map,
                           .QLevel_avg = row.level,
                           .QHasFuBen = row.hasSign,
                           .QCityLevel = row.city,
                           .QShiLi = row.faction,
                           .QMapLianJie = RegionsAcrossTheBorder(row.name)});
}

}  // namespace

List<Ref<Map::QuYu>> Map_BaseManager::CreateMapQuYuListByMapName(std::string_view mName) {
    auto list = List<Ref<Map::QuYu>>::Empty();
    for (const RegionRow& row : regions.Rows())
        if (row.map == mName || mName == "全部") list.push_back(Region(row));
    return list;
}

Ref<Map::QuYu> Map_BaseManager::CreateQuYuObjByName(std::string_view qName) {
    const RegionRow* row = regions.Find(qName);
    return row ? Region(*row) : nullptr;
}

Ref<Map> Map_BaseManager::CreateMapObjByMName(std::string_view mName, bool hasQuYuList) {
    const MapRow* row = maps.Find(mName);
    if (!row) return nullptr;
    auto map = New<Map>({.MOrder = row->order,
                         .MZhenYing = row->side,
                         .MDaLu = row->continent,
                         .MName = row->name,
                         .MLevel_min = row->least,
                         .MLevel_max = row->most,
                         .MBackMusic = row->music});
    if (hasQuYuList) map->MQuYuList = CreateMapQuYuListByMapName(mName);
    return map;
}

List<Ref<Map>> Map_BaseManager::CreateMapListAll() {
    auto list = List<Ref<Map>>::Empty();
    for (const MapRow& row : maps.Rows()) list.push_back(CreateMapObjByMName(row.name, false));
    return list;
}

List<Ref<Map::MapLianJie>> Map_BaseManager::CreateMapLianJieListAll() {
    auto list = List<Ref<Map::MapLianJie>>::Empty();
    for (const CrossingRow& row : crossings.Rows())
        list.push_back(New<Map::MapLianJie>({.QuYuName1 = regions.Find(row.a)->map,
                                             .QuYuName2 = regions.Find(row.b)->map,
                                             .LineOrder = row.line}));
    return list;
}
