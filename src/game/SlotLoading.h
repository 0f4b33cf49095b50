// Opens a save slot: every manager reads its lists, in order.
#pragma once

#include <string>

// Raises an error when the slot cannot be played as it is. Whoever catches it leaves the slot, which stays as it was.
void ReadCunDangData(const std::string& cunDangName);

// What of the slot in use is damaged and began empty, for the player; the empty text when all is well.
std::string GetLostMessage();
// The same of what all slots share. It is told of by the loading alone, and then begins empty.
std::string GetLostSharedMessage();
