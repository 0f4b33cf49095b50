// A night at the inn: everybody wakes up rested, the fallen too.
#pragma once

#include "game/player/Action.h"

namespace HeroManager {

struct ZhuSu {
    int fallen = 0, price = 0;
    Action rest;  // whoever has too little gold pays one coin, or nothing
};
ZhuSu GetZhuSu();

}  // namespace HeroManager
