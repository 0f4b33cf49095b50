// Models that the player fuses and improves.
#pragma once

#include <string>
#include <string_view>

#include "model/Fwd.h"

namespace HeroManager {

enum class JiNeng;  // HeroSaveSkills.h

void ReadModelRongHeList();
void ClearFeiQiModel();  // removes the fused models that no hero is built from
// Of two parents, the first that of the hero who takes it over. It is not in the list yet. Null: no name is free.
Ref<Hero_base> GetModelRongHeResult(const Hero_base& hObj_base_1, const Hero_base& hObj_base_2);
std::string GetModelNameSuiJi(std::string_view modelName);          // a free one; empty: there is none
List<Text> CreateKeYongModelNameList();                             // the models that can be improved
Ref<ModelJinHua> GetModelJinHuaObjByMName(std::string_view mName);  // begun now if need be
// Points earned or spent. False, and nothing changed, without the points.
bool AddModelJinHuaJiFen(std::string_view mName, int addSocre);
// "生命", "攻击" or "防御"; "血量", "护甲", "攻击" or "抗性". Each has a limit.
void AddModelJinHuaZiZhi(std::string_view mName, std::string_view zizhiName, float addValue);
void AddModelJinHuaShuXing(std::string_view mName, std::string_view shuxingName, int addValue);

}  // namespace HeroManager
