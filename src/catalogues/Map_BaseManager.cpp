/*
 * Turns rows of the world's tables into the model objects that the rest of the game works with:
 * regions, maps and the links between them. Each call builds new objects and keeps none. A lookup
 * of one object gives null for an unknown name, while the lists come back empty. Regions go
 * through one helper whether they are asked for singly or by map, so both ways fill the same
 * fields.
 */
#include "catalogues/Map_BaseManager.h"

#include "catalogues/MapTables.h"
#include "core/Numbers.h"
#include "model/Map.h"

using namespace tables;

// --- Regions ---

namespace {

// Takes the far end of each crossing that touches the region, whichever column it stands in. Two
// neighbours come out as "A,B", and a region off the border gives an empty text.
Text RegionsAcrossTheBorder(std::string_view region) {
    Text names;
    for (const CrossingRow& row : crossings.Rows())
        if (row.a == region || row.b == region)
            names = Str(names, names.empty() ? "" : ",", row.a == region ? row.b : row.a);
    return names;
}

// Searches all crossings for every region that it builds, so a list of regions costs that search
// once for each.
Ref<QuYu> Region(const RegionRow& row) {
    return New<QuYu>({.QOrder = row.point,
                      .QZhenYing = row.side,
                      .QName = row.name,
                      .QMapName = row.map,
                      .QLevel_avg = row.level,
                      .QHasFuBen = row.hasDungeon,
                      .QCityLevel = row.city,
                      .QShiLi = row.faction,
                      .QMapLianJie = RegionsAcrossTheBorder(row.name)});
}

}  // namespace

Ref<QuYu> Map_BaseManager::CreateQuYuObjByName(std::string_view qName) {
    const RegionRow* row = regions.Find(qName);
    return row ? Region(*row) : nullptr;
}

List<Ref<QuYu>> Map_BaseManager::CreateMapQuYuListByMapName(std::string_view mName) {
    auto list = List<Ref<QuYu>>::Empty();
    // "全部" stands for all maps here, so no map may bear that name.
    for (const RegionRow& row : regions.Rows())
        if (row.map == mName || mName == "全部") list.push_back(Region(row));
    return list;
}

// --- Maps ---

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
    // Without the flag the map keeps whatever list a new one starts with; the regions then have to
    // be fetched separately.
    if (hasQuYuList) map->MQuYuList = CreateMapQuYuListByMapName(mName);
    return map;
}

List<Ref<Map>> Map_BaseManager::CreateMapListAll() {
    auto list = List<Ref<Map>>::Empty();
    // Leaves the regions out, which spares a pass over the whole region table for every map.
    for (const MapRow& row : maps.Rows()) list.push_back(CreateMapObjByMName(row.name, false));
    return list;
}

List<Text> Map_BaseManager::GetShiWuPeiFangNameListByMapName(std::string_view mapName) {
    const MapRow* row = maps.Find(mapName);
    // A row holds a single food, so the list has one name or none; an unknown map and one without
    // food look the same to the caller.
    return row && !row->food.empty() ? List<Text>{row->food} : List<Text>::Empty();
}

// --- Roads ---

List<Ref<MapLianJie>> Map_BaseManager::CreateQuYuLianJieListByMapName(std::string_view mapName) {
    auto list = List<Ref<MapLianJie>>::Empty();
    for (const RoadRow& row : roads.FindAll(mapName))
        list.push_back(
            New<MapLianJie>({.QuYuName1 = row.a, .QuYuName2 = row.b, .LineOrder = row.line, .LuCheng = row.length}));
    return list;
}

List<Ref<MapLianJie>> Map_BaseManager::CreateMapLianJieListAll() {
    auto list = List<Ref<MapLianJie>>::Empty();
    // The ends are maps here, not regions as in the list of a single map, though the fields are
    // the same. Both regions must be in the table, as the lookups are not tested, and LuCheng is
    // left unset because a crossing has no length.
    for (const CrossingRow& row : crossings.Rows())
        list.push_back(New<MapLianJie>(
            {.QuYuName1 = regions.Find(row.a)->map, .QuYuName2 = regions.Find(row.b)->map, .LineOrder = row.line}));
    return list;
}
