// All recipes of content/.
#pragma once

#include <vector>

#include "catalogues/PeiFangCatalogue.h"
#include "catalogues/Table.h"

// Scans the registered tables and takes the first whose name matches; an unknown name yields an
// empty list, not an error.
inline std::vector<std::string_view> KeysOf(std::string_view table) {
    for (const TableBase* each : TableBase::All())
        if (each->Name() == table) return each->Keys();
    return {};
}

// Creates the models anew on each call, in key order; empty if no "recipes" table is registered.
inline std::vector<Ref<PeiFangModel>> GetAllRecipes() {
    std::vector<Ref<PeiFangModel>> all;
    for (const std::string_view name : KeysOf("recipes"))
        all.push_back(PeiFangCatalogue::CreatePeiFangModelObjByName(name));
    return all;
}
