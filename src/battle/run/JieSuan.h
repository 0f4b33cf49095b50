// What follows a battle. A won wave with others to come changes the run, and the works that count its kills. Whatever
// ends a run is settled at once and in full: all that it pays and costs enters the save in the handler that ended it,
// as one step, and the screen only shows it.
#pragma once

#include <string>
#include <string_view>

#include "model/Fwd.h"

// Lost, left, or won to the last wave.
bool IsRunEnd(const TanSuo& run);
bool IsLastWave(const TanSuo& run);

// Settles the battle that was just decided. Once: called again it changes nothing. What a run's end paid is what the
// run holds afterwards: nothing after a defeat. The report stands in TJieSuanMsg.
void DoJieSuan(TanSuo& run, bool isFree = false);  // free: whoever leaves loses nothing by it

bool IsForPractice(const GuanQia& guanQia);  // it brings neither loot, nor experience, nor captives

// Goes on to the next wave, or back to where the run came from. The name of the scene to load.
std::string_view DoBack(TanSuo& run);
