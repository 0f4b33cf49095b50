// Keeps the last errors of each slot, newest first, for the player to send to us; and those that came before a slot was
// chosen, which every slot's log tells after its own.
#pragma once

#include "model/Fwd.h"

class ErrorLog {
public:
    static void Start();  // from now on every error that is logged is kept in the slot in use
    static List<Text> Read(const std::string& cunDangName);
    static void Clear(const std::string& cunDangName);
};
