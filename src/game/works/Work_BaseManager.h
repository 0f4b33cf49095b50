// The works of the world (catalogues/WorkTables.h), built for the player who asks.
#pragma once

#include <string_view>

#include "core/BaseClass.h"
#include "model/Fwd.h"

class Work_BaseManager : public BaseClass<Work_BaseManager> {
public:
    // Who gives it, where it ends, its level and its chain. Null: no such work.
    Ref<Work> CreateWork_simpleByName(std::string_view wName);
    // With all that is said, asked for and given.
    Ref<Work> CreateWorkByName(std::string_view wName);

    // What a work pays: a draw from the last fifth below the most.
    int GetWorkMoney(int level, int nanDu, float xiShu);
    int GetWorkJingYan(int level, int nanDu, float xiShu);
    int GetWorkShengWang(int level, int nanDu, float xiShu);
    int GetWorkZhongChengDian(int level, int nanDu, float xiShu);
};
