// The player's reserves: what heals the party between fights, and what fills them.
#pragma once

#include <limits>
#include <string>
#include <string_view>

#include "game/player/Action.h"

namespace UserManager {

struct Ku {
    int User::*points;
    int (*most)();
    const char* name;
    int worthFilling;  // below this it is filled by itself
};
const Ku& GetKu(int kuType);  // 0: blood, 1: mana, 2: energy
inline constexpr int kKuCount = 3;

bool BuJi();  // heals the party and feeds everybody; false: nobody needs it, or there is nothing left
// Fills a reserve with what the bag has for it, "低品质优先" or the best first.
Action DoBuChongKu(int kuType, std::string_view currYouXianJi, int upTo = std::numeric_limits<int>::max());
void TryAutoBuJiKu();  // all that are low
// What comes back by itself, every ten seconds between battles: the main character's blood, up to a half, and at home
// the reserves.
void DoZiRanHuiFu(bool isHome);

}  // namespace UserManager
