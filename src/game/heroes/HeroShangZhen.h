// Who may join the current plan, and what it takes to lead him.
#pragma once

#include <string>

#include "model/Fwd.h"

namespace HeroManager {

inline constexpr int kFamous = 3;                                        // rank: of a name a party has one
inline int GetShangZhenYuYanNeed(int hPinJie) { return hPinJie * 200; }  // the language points that a rank asks for
bool IsSpoken(const Hero_save& hObj);  // the player speaks enough of its language; of hired ones nobody asks for any
std::string CheckTooStrong(const Hero_save& hObj);  // why the main character can't lead it yet; empty: it can

}  // namespace HeroManager
