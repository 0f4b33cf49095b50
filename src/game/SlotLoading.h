// Opens a save slot: every manager reads its lists, old saves are brought up to date.
#pragma once

#include <string>

#include "engine/Geometry.h"

// Raises an error when the slot cannot be played as it is. Whoever catches it leaves the slot, which stays as it was.
void ReadCunDangData(const std::string& cunDangName);

// How far a save is brought up to date (User::UGengXinJinDu). A new player begins there.
int GetStepOfToday();

// What of the slot in use is damaged and began empty, for the player; the empty text when all is well.
std::string GetLostMessage();
// The same of what all slots share. It is told of by the loading alone, and then begins empty.
std::string GetLostSharedMessage();

// The shade of backgrounds for the setting "背景亮度": 1 the lightest, 10 the darkest.
Color GetColorByValue(int value);
