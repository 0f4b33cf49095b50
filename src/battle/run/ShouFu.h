// What the player may do with the defeated at a run's end: take in those who live, and have the dead revived first.
#pragma once

#include <string>

#include "game/player/Action.h"
#include "model/Fwd.h"

bool CanShouFu(const TanSuo& run, const Hero& enemy);  // neither too strong, nor from a fight for practice

Action GetShouFu(const Hero& enemy);            // what it takes to win somebody over before all go free
std::string CheckCanJiuZhi(const Hero& enemy);  // a refusal, or the empty text
// Check, pay and act in one step, with the same refusals.
std::string ShouFu(TanSuo& run, const Ref<JiShaModel>& kill);
std::string JiuZhi(JiShaModel& kill);
