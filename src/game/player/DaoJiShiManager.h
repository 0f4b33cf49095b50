// Countdowns by key. Only game time runs them down; whatever has none, or none left, is ready.
#pragma once

#include <string_view>

namespace DaoJiShiManager {

void ReadDaoJiShiList();

float GetDaoJiShiMinutesByKey(std::string_view key);  // to one decimal; 0: ready
// Starts a countdown, or lengthens the one with this key.
void AddDaoJiShi(std::string_view currType, std::string_view currKey, int addMinutes);
void AddDaoJiShi_mintues(float addMinutes);  // to all of them; those at 0 or below are gone
void DelDaoJiShi(std::string_view key);

}  // namespace DaoJiShiManager
