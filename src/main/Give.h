// Brings the slot in use into a state that a player can come to, for tests and for looking at the game.
#pragma once

#include <string>

// "gold 500", "fallen 铁斧": what pilot --help lists. Raises an error for what there is not.
void Give(const std::string& words);
