// Where heroes stand on the board.
#pragma once

#include "model/Fwd.h"

namespace HeroManager {

// Gives the hero a free cell of the player's half, by its battle row. Without a free one it keeps its place.
void ShenQingZuoBiao(Hero& hObj, const List<Ref<Hero>>& list_has);

}  // namespace HeroManager
