// The encounters that have a name: quest points ("任务_…") and dungeons. GuanQiaManager has this operation as its own.
#pragma once

#include <string_view>

#include "model/GuanQia.h"

struct GuanQiaCatalogue {
    // Built anew with its waves, enemies and drops; the difficulty is the row's and the bonus. Null: no such encounter.
    static Ref<GuanQia> CreateGuanQiaByName(std::string_view gName, int nanDuJiaCheng);
    // The dungeons of a sort, "小型" or "团队", or all.
    static List<Text> GetFuBenNameList(std::string_view sort = {});
};
