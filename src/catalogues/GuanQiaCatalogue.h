// The encounters that have a name: quest points ("任务_…") and dungeons. GuanQiaManager has this operation as its own.
#pragma once

#include <string_view>
#include <vector>

#include "model/GuanQia.h"

struct GuanQiaCatalogue {
    // Built anew with its waves, enemies and drops; the difficulty is the row's and the bonus. Null: no such encounter.
    static Ref<GuanQia> CreateGuanQiaByName(std::string_view gName, int nanDuJiaCheng);
    // The dungeons of a sort, "小型" or "团队", or all.
    static List<Text> GetFuBenNameList(std::string_view sort = {});

    // Only what the row says: its level, region and description, without a wave. Null: no such encounter.
    static const GuanQia* Find(std::string_view gName);
    static std::vector<const GuanQia*> FindFuBen(std::string_view qName);  // a region's dungeons, the easiest first
};
