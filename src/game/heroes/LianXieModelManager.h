// Hero bonds: races which, when a party has them all, give it bonuses. One bond is active.
#pragma once

#include <string_view>

#include "game/player/Action.h"

namespace LianXieModelManager {

inline constexpr size_t kRaces = 4;  // of a bond

void ReadLianXieList();
Ref<LianXieModel> GetLianXieModelById(std::string_view lId);
Ref<LianXieModel> GetLianXieModelCurrJiHuo();  // the active one, or null

inline constexpr int kMost = 7, kPrice = 10000;  // bonds, and the gold for a new one
Action ChuangJian(std::string_view lName, const List<Text>& list_sort);
void UpdateLianXieModelName(std::string_view lId, std::string_view lName);
void JiHuoLianXieModel(std::string_view lId);  // makes it the active one
void DelLianXieModel(std::string_view lId);
void GetLianXieShuXing();  // rolls the active bond's bonuses, once in its life

}  // namespace LianXieModelManager
