// The world: maps and their regions.
#pragma once

#include <string_view>

#include "core/BaseClass.h"
#include "model/Map.h"

class Map_BaseManager : public BaseClass<Map_BaseManager> {
public:
    Ref<Map::QuYu> CreateQuYuObjByName(std::string_view qName);  // null: no such region
    // With its monsters, people, buildings, dungeons and resources (Map_QuYuDetail.cpp). Costs microseconds.
    Ref<Map::QuYu> CreateQuYuObjDetailByName(std::string_view qName);
    Ref<Map::TanSuoObj_Base> CreateTanSuoObj_BaseByGuanQiaName(std::string_view gName);  // null: no such encounter
    Ref<Map> CreateMapObjByMName(std::string_view mName, bool hasQuYuList);              // null: no such map
    List<Ref<Map>> CreateMapListAll();
    List<Ref<Map::QuYu>> CreateMapQuYuListByMapName(std::string_view mName);  // "全部": of all maps
    List<Ref<Map::MapLianJie>> CreateMapLianJieListAll();                          // which maps border each other
};
