// Whoever lives the life that tools/life plays.
#pragma once

#include "core/CunDangManager.h"
#include "game/player/Action.h"
#include "game/player/UserManager.h"
#include "model/User.h"

inline User& Me() { return *currCunDang.currUserObj; }
inline const Text& Side() { return Me().UZhenYing; }
inline int Level() { return Me().ULevel_jindu; }
inline bool IsAtTop() { return Level() == UserManager::GetMaxLevel(); }

inline bool Try(const Action& action) { return action.Do().empty(); }

inline constexpr int kRoom = 20;      // slots that the bag should have free
inline constexpr int kPurse = 50000;  // kept for the gates of raids, and for those who fall there
