// Teleports: the hearthstone, the legion's circles, a mage's portal, a staff and scrolls. And what others take for the
// way.
#pragma once

#include <string>
#include <string_view>

#include "game/player/Action.h"
#include "model/Fwd.h"

namespace ChuanSongManager {

// All that the player has now, also those that are not ready.
List<Ref<ChuanSongModel>> GetChuanSongList();
// Starts its countdown or takes its scroll. A refusal, or the empty text: the party may leave.
std::string UseChuanSong(const ChuanSongModel& way);

// --- Fares: whoever has paid may leave, or has arrived ---
Action ChePiao(std::string_view way);      // "主城传送", "地精传送装置", "地铁" or "飞艇"
inline constexpr int kFeiXingJingLi = 10;  // the energy that each stage of a flight takes from everybody
Action FeiXingPiao(int stages);
Action WaBaoChePiao(int borders);  // to a treasure, by the borders on the way

}  // namespace ChuanSongManager
