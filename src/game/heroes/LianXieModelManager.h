// Hero bonds: races which, when a party has them all, give it bonuses. One bond is active.
#pragma once

#include <string_view>

#include "model/Fwd.h"

namespace LianXieModelManager {

Ref<LianXieModel> GetLianXieModelById(std::string_view lId);
Ref<LianXieModel> GetLianXieModelCurrJiHuo();  // the active one, or null

void AddLianXieModel(const Ref<LianXieModel>& lObj);
void UpdateLianXieModelName(std::string_view lId, std::string_view lName);
void JiHuoLianXieModel(std::string_view lId);  // makes it the active one
void DelLianXieModel(std::string_view lId);
void GetLianXieShuXing();  // rolls the active bond's bonuses, once in its life

}  // namespace LianXieModelManager
