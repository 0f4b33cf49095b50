// The attributes of equipment by the names that players see.
#pragma once

#include <optional>
#include <string_view>

#include "model/Hero.h"

namespace shuxing {

// Nothing for a name that is none.
std::optional<float> ValueOf(const Hero::HShuXing& block, std::string_view name);
bool SetValue(Hero::HShuXing& block, std::string_view name, int value);  // false for a name that is none
int CountOf(const Hero::HShuXing& block);                                // how many are above 0

}  // namespace shuxing
