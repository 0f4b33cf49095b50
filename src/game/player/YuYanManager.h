// The languages of the races. They belong to the player, not to one save: all slots share them.
#pragma once

#include <string_view>

#include "model/Fwd.h"

namespace YuYanManager {

int GetYuYanValue(std::string_view hSortName);  // 0 to 10000
bool CheckYuYanIsJiHuo(std::string_view hSortName);

// A language is first understood bit by bit, until it is learned; then its value grows.
void AddYuYanValue(std::string_view hSortName, int addVal);
void AddYuYanValue_more(const OrderedMap<int>& values);
void CreateChuShiYuYan(std::string_view hSort_zhujue, std::string_view currZhenYing);  // of a new character
void JiHuoYuYanByXueXi(std::string_view hSortName);                                    // from a book

}  // namespace YuYanManager
