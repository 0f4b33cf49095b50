// What the player may do with the defeated at a run's end: take in those who live, and have the dead revived first.
#pragma once

#include <string>

#include "model/Fwd.h"

bool CanShouFu(const TanSuo& run, const Hero& enemy);  // neither too strong, nor from a fight for practice

struct JiaGe {
    bool isMoney = false;  // a person's; all others ask for contract scrolls
    int count = 0;

    std::string Name() const;  // in its colour
};
JiaGe GetShouFuJiaGe(const Hero& enemy);

// Refusals, or the empty text.
std::string CheckCanShouFu();  // whether there is room in the roster
std::string CheckCanJiuZhi(const Hero& enemy);
// Check, pay and act in one step, with the same refusals.
std::string ShouFu(TanSuo& run, const Ref<JiShaModel>& kill);
std::string JiuZhi(JiShaModel& kill);
