#include "catalogues/Map_BaseManager.h"

#include "catalogues/Table.h"

namespace {

struct MapRow {
    std::string_view name, continent, side, music;
    int least = 0, most = 0;
};
const Table<MapRow> maps("maps", {Key<&MapRow::name>("name"), Col<&MapRow::continent>("continent"),
                                  Col<&MapRow::least>("least"), Col<&MapRow::most>("most"), Col<&MapRow::side>("side"),
                                  Col<&MapRow::music>("music")});

struct RegionRow {
    std::string_view name, map, side, faction;
    int city = 0, level = 0;
};
const Table<RegionRow> regions("regions",
                               {Key<&RegionRow::name>("name"), Names<&RegionRow::map>("map", "maps"),
                                Col<&RegionRow::side>("side"), Col<&RegionRow::city>("city"),
                                Col<&RegionRow::level>("level"), Names<&RegionRow::faction>("faction", "factions")});

Ref<Map::QuYu> Region(const RegionRow& row, int order) {
    return New<Map::QuYu>({.QOrder = order,
                           .QZhenYing = row.side,
                           .QName = row.name,
                           .QMapName = row.map,
                           .QLevel_avg = row.level,
                           .QCityLevel = row.city,
                           .QShiLi = row.faction});
}

}  // namespace

List<Ref<Map::QuYu>> Map_BaseManager::CreateMapQuYuListByMapName(std::string_view mName) {
    auto list = List<Ref<Map::QuYu>>::Empty();
    for (const RegionRow& row : regions.Rows())
        if (row.map == mName) list.push_back(Region(row, int(list.size()) + 1));
    return list;
}

Ref<Map::QuYu> Map_BaseManager::CreateQuYuObjByName(std::string_view qName) {
    const RegionRow* row = regions.Find(qName);
    if (!row) return nullptr;
    int order = 1;
    for (const RegionRow& other : regions.Rows()) {
        if (&other == row) break;
        order += other.map == row->map;
    }
    return Region(*row, order);
}

Ref<Map> Map_BaseManager::CreateMapObjByMName(std::string_view mName, bool hasQuYuList) {
    int order = 0;
    for (const MapRow& row : maps.Rows()) {
        ++order;
        if (row.name != mName) continue;
        auto map = New<Map>({.MOrder = order,
                             .MZhenYing = row.side,
                             .MDaLu = row.continent,
                             .MName = row.name,
                             .MLevel_min = row.least,
                             .MLevel_max = row.most,
                             .MBackMusic = row.music});
        if (hasQuYuList) map->MQuYuList = CreateMapQuYuListByMapName(mName);
        return map;
    }
    return nullptr;
}

List<Ref<Map>> Map_BaseManager::CreateMapListAll() {
    auto list = List<Ref<Map>>::Empty();
    for (const MapRow& row : maps.Rows()) list.push_back(CreateMapObjByMName(row.name, false));
    return list;
}
