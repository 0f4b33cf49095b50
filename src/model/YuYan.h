// The languages of the races, shared by all slots.
#pragma once

#include "model/Fwd.h"

// Proficiency in one race's language.
struct YuYan {
    Text HSortName;         // race name (for example "人类", "野兽")
    int HYuYanValue = 0;    // proficiency 0 to 10000, counted only while learned
    int HYuYuanLingWu = 0;  // comprehension while not yet learned
    int HIsJiHuo = 0;       // 1 when learned
};
