// Countdowns that only game time runs down.
#pragma once

#include "model/Fwd.h"

// One keyed countdown.
struct DaoJiShi {
    Text DType;          // group of the countdown
    Text DKey;           // unique key, for example "军团传送阵", "法师传送门", "军团传送阵_" + region
    float DMinutes = 0;  // game time left, in the game-time unit
};
