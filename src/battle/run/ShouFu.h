// What the player may do with the defeated at a run's end: take in those who live, and have the dead revived first.
#pragma once

#include <string>

#include "model/Fwd.h"

bool CanShouFu(const TanSuo& run, const Hero& enemy);  // neither too strong, nor from a fight for practice

std::string CheckCanJiuZhi(const Hero& enemy);  // a refusal, or the empty text
// Check, pay and act in one step, with the same refusals.
std::string ShouFu(TanSuo& run, const Ref<JiShaModel>& kill);
std::string JiuZhi(JiShaModel& kill);
