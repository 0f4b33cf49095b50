// How much of everything the world holds. The build counts, and compares it with content/figures.tsv and
// map_figures.tsv. `tools/figures --write` stores what it is now.
#pragma once

#include <filesystem>
#include <map>
#include <string>

#include "catalogues/Table.h"
#include "core/Numbers.h"

class Figures {
public:
    template <class... Words>
    void Count(const Words&... words) {
        ++counts[Str(words...)];
    }
    void OfMap(std::string_view map, std::string figures) { maps.emplace(map, std::move(figures)); }

    void Compare(TableBase::Faults& faults) const;
    void Write(const std::filesystem::path& folder) const;  // into the rows that the tables have

private:
    std::string Now(std::string_view what) const;

    std::map<std::string, int, std::less<>> counts;
    std::map<std::string, std::string, std::less<>> maps;
};
