// What follows a battle. A won wave with others to come changes the run alone. Whatever ends a run is settled at once
// and in full: all that it pays and costs enters the save in the handler that ended it, as one step, and the screen
// only shows it.
#pragma once

#include <string>
#include <string_view>

#include "model/Fwd.h"

// Lost, left, or won to the last wave.
bool IsRunEnd(const TanSuo& run);

bool HasFought(const TanSuo& run);  // a wave of it has been won

// Settles the battle that was just decided. Once: called again it changes nothing. What a run's end paid is what the
// run holds afterwards: nothing after a defeat. The report stands in TJieSuanMsg.
void DoJieSuan(TanSuo& run, bool isFree = false);  // free: whoever leaves loses nothing by it

// "战利品和经验", as far as the run has brought them and a retreat can cost them.
std::string GetGains(const TanSuo& run);

// What a retreat costs, out of a battle or between two, as the question before it says: on a line of its own. The empty
// text: nothing.
std::string GetCheTuiLoss(const TanSuo& run, bool isFighting);

bool IsForPractice(const GuanQia& guanQia);  // it brings neither loot, nor experience, nor captives

// Only who stands near an encounter's level learns from it. Never of who has learnt all there is.
bool IsTooFarForJingYan(const TanSuo& run, const Hero& hero);

// Goes on to the next wave, or back to where the run came from. The name of the scene to load.
std::string_view DoBack(TanSuo& run);
