// What the player may do with the defeated at a run's end: take in those who live, and have the dead revived first.
#pragma once

#include <string>

#include "game/player/Action.h"
#include "model/Fwd.h"

bool CanShouFu(const TanSuo& run, const Hero& enemy);  // neither too strong, nor from a fight for practice

bool HasFuLu(const TanSuo& run);  // somebody lives who can be taken in
// They wait for the player's choice, though the program should end before it: the next start shows the settlement
// again.
void BaoCunFuLu(const TanSuo& run);

Action GetShouFu(const Hero& enemy);            // what it takes to win somebody over before all go free
std::string CheckCanJiuZhi(const Hero& enemy);  // a refusal, or the empty text
// Check, pay and act in one step, with the same refusals.
std::string ShouFu(TanSuo& run, const Ref<JiShaModel>& kill);
std::string JiuZhi(const TanSuo& run, JiShaModel& kill);
