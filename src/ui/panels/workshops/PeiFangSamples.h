// What recipes make, to be looked at. Each is rolled once, so that it stays the same until the next opening.
#pragma once

#include <map>
#include <string>

#include "model/Fwd.h"

class PeiFangSamples {
public:
    void Clear() { samples.clear(); }
    const Ref<Goods>& Get(const PeiFangModel& peiFang);
    Ref<Goods> GetPlain(const PeiFangModel& peiFang);      // without what chance has given it
    std::string GetShowName(const PeiFangModel& peiFang);  // of random equipment that of the recipe

private:
    std::map<Text, Ref<Goods>> samples;  // by product
};
