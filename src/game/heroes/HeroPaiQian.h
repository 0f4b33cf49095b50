// Companions who are sent away for some days of game time, to gather or to train.
#pragma once

#include <string>
#include <string_view>

#include "game/player/Action.h"
#include "model/Fwd.h"

namespace HeroManager {

void ReadPaiQianList();
void AddPaiQianObj(const Ref<PaiQianModel>& pObj, int totDays);  // with its countdown
void DelPaiQianObj(std::string_view pId);
float GetPaiQianDays(const PaiQianModel& pObj);  // that are left; 0: it is over
inline int GetPaiQianJunLiang(int totDays) { return totDays / 10; }
inline constexpr int kCaiJiDays = 3;
Action PaiQian(const PaiQianModel& errand);                 // sends somebody away, with rations for the days
std::string JieSuanPaiQian(const Ref<PaiQianModel>& pObj);  // ends it, pays for the days that passed, and tells

}  // namespace HeroManager
