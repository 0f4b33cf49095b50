// The works of the world, and where they are found lying about.
#pragma once

#include <span>
#include <string_view>

#include "core/BaseClass.h"
#include "model/Fwd.h"

// A work that begins with a scroll from a fight.
struct WorkScroll {
    std::string_view map;
    std::string_view regions;  // joined by ","; none: anywhere on the map
    std::string_view work, picture, name;
};

class Work_BaseManager : public BaseClass<Work_BaseManager> {
public:
    Ref<Work> CreateWorkByName(std::string_view wName);  // null: no such work
    std::span<const WorkScroll> GetWorkScrolls(std::string_view mapName);
};
