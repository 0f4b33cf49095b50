// The names that are shown while the player has names converted.
#include "catalogues/MapTables.h"
#include "catalogues/Map_BaseManager.h"

namespace {

OrderedMap<Text> Converted(std::string_view kind) {
    OrderedMap<Text> names;
    for (const ConvertedNameRow& row : tables::convertedNames.FindAll(kind)) names[row.name] = row.shown;
    return names;
}

}  // namespace

OrderedMap<Text> Map_BaseManager::GetZhuanHuanDicList_map() { return Converted("地图"); }
OrderedMap<Text> Map_BaseManager::GetZhuanHuanDicList_fuben() { return Converted("副本"); }
OrderedMap<Text> Map_BaseManager::GetShiLiZhuanHuanDicList() { return Converted("势力"); }
OrderedMap<Text> Map_BaseManager::GetZhuanHuanDicList_npc() { return Converted("人物"); }
OrderedMap<Text> Map_BaseManager::GetZhuanHuanDicList_guaiwu() { return Converted("怪物"); }

OrderedMap<Text> Map_BaseManager::GetZhuanHuanDicList_quyu(std::string_view mapName) {
    OrderedMap<Text> names;
    for (const ConvertedNameRow& row : tables::convertedNames.FindAll("地区"))
        if (tables::regions.Find(row.name)->map == mapName) names[row.name] = row.shown;
    return names;
}
