// The ways of a life, and the towns to which they lead.
#pragma once

#include "model/Base.h"

namespace Journey {

// On foot, by ship, below the ground and on the flights of one's side. Below 0: nothing leads there.
float GetSeconds(const Text& from, const Text& to);

Text GetCapital();
Text GetTown();     // of the hardest map that one has grown up to
Text GetFaction();  // whose town one is in

}  // namespace Journey
