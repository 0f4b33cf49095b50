// The rift that digging for treasure can tear open. There is one at a time, and it lets in but a few races.
#pragma once

#include <string>

#include "model/Fwd.h"

namespace LieXi {

inline constexpr int kLevel = 60;  // the main hero's, to enter it
std::string GetQuYu();             // the region where it is; empty: there is none
Ref<QuYuMuBiao> CreateMuBiao();    // as it stands there
bool TryOpen();                    // whether digging here has opened it: the one before closes
void Close();

}  // namespace LieXi
