// The values of passives by name: of a unit, or summed up for a side. 0 for what is not there.
#pragma once

#include <array>
#include <bitset>

#include "battle/Names.h"

class BeiDongValues {
public:
    float operator[](BeiDong name) const { return Has(name) ? values[size_t(name)] : 0; }
    bool Has(BeiDong name) const { return has[size_t(name)]; }  // also with the value 0
    void Set(BeiDong name, float value) {
        has[size_t(name)] = true;
        values[size_t(name)] = value;
    }
    void Add(BeiDong name, float value) { Set(name, (*this)[name] + value); }
    void Erase(BeiDong name) { has[size_t(name)] = false; }
    void Clear() { has.reset(); }

private:
    std::bitset<kMostBeiDong> has;  // small enough to stay at hand: nearly every look-up ends here
    std::array<float, kMostBeiDong> values;
};
