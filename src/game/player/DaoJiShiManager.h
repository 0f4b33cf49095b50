// Countdowns by key. Only game time runs them down; whatever has none, or none left, is ready.
#pragma once

#include <string_view>

namespace DaoJiShiManager {

// Beside the days that are left: whoever takes them for those of his own calendar stays away for nothing.
inline constexpr const char* kTian = "玩一分钟约过 1 天，赶路快好几倍";

void ReadDaoJiShiList();

float GetDaoJiShiMinutesByKey(std::string_view key);  // to one decimal; 0: ready
// Starts a countdown, or lengthens the one with this key.
void AddDaoJiShi(std::string_view currType, std::string_view currKey, int addMinutes);
void AddDaoJiShi_mintues(float addMinutes);  // to all of them; those at 0 or below are gone
void DelDaoJiShi(std::string_view key);

}  // namespace DaoJiShiManager
