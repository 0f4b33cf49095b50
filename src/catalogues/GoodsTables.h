// The tables behind goods: what each type of equipment is like, and what lies beside what is gathered.
#pragma once

#include <utility>

#include "catalogues/Table.h"

struct EquipmentTypeRow {
    using Shares = std::vector<std::pair<std::string_view, float>>;  // by attribute

    std::string_view name;         // a type, or a sort that has none
    std::string_view always;       // attributes, joined by ","
    Shares schools;                // one of these attacks as well; in percent
    std::string_view affix;        // which it always bears
    std::string_view masterpiece;  // an affix that only the best pieces may bear
    Shares factors;                // how well it takes to an attribute; 1 where nothing stands
};

// Rolled in their order. The chance grows by one percent for every so many levels of the place.
struct GatheringRow {
    std::string_view type;   // of the resource
    std::string_view goods;  // empty: a chest that suits the place
    int levels = 0, percent = 0;
    bool isForEach = false;  // for every piece of the resource, else once
    int from = 0;            // the least level of the resource
};

namespace tables {
extern const Table<EquipmentTypeRow> equipmentTypes;
extern const Table<GatheringRow> gathering;
extern const NameLists affixPool;      // the special affixes that treasure maps and exchanges give
extern const NameLists skillStones;    // what the skill stones of the rift teach
extern const NameLists wildPassives;   // the special passives that random draws give
extern const NameLists strongActives;  // what strong enemies have learned, and what the gifts of a blood trial teach
}  // namespace tables
