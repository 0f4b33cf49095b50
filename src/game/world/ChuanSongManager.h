// Teleports: the hearthstone, the legion's circles, a mage's portal, a staff and scrolls.
#pragma once

#include <string>

#include "model/Fwd.h"

namespace ChuanSongManager {

// All that the player has now, also those that are not ready.
List<Ref<ChuanSongModel>> GetChuanSongList();
// Starts its countdown or takes its scroll. A refusal, or the empty text: the party may leave.
std::string UseChuanSong(const ChuanSongModel& way);

}  // namespace ChuanSongManager
