// How much of everything the world holds. The build counts, and content/figures.tsv tells how much it should be.
#pragma once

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
    void Compare(TableBase::Faults& faults) const;

private:
    std::map<std::string, int, std::less<>> counts;
};
