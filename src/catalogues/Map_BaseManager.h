// The world: maps and their regions.
#pragma once

#include <string_view>

#include "core/BaseClass.h"
#include "model/Map.h"

class Map_BaseManager : public BaseClass<Map_BaseManager> {
public:
    Ref<Map::QuYu> CreateQuYuObjByName(std::string_view qName);              // null: no such region
    Ref<Map::QuYu> CreateQuYuObjDetailByName(std::string_view qName);        // with all that stands in it
    Ref<Map> CreateMapObjByMName(std::string_view mName, bool hasQuYuList);  // null: no such map
    List<Ref<Map>> CreateMapListAll();
    List<Ref<Map::QuYu>> CreateMapQuYuListByMapName(std::string_view mName);
};
