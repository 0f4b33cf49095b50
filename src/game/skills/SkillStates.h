// Battle states.
#pragma once

#include <string>
#include <string_view>

#include "model/Fwd.h"

namespace SkillManager {

std::string GetStateImageByStateType(StateType currType, float val_stat);
int GetStateDieJiaCountByStatType(StateType statType);  // how many of a kind a unit carries at once
bool CheckStateIsZengYi(const Skill_Stat& state);       // whether it helps its bearer
bool CheckStateIsZengYi(StateType statType, float val_stat);
std::string GetStateXiaoGuoByStateType(StateType statType);
List<Text> GetKongZhiStateType();  // the kinds that take control of a unit
std::string GetStateShowName(const Skill_Stat& currState, bool isShowShuoMing);
// Adds the value to what the first state of this name holds under the key.
void AddStatFuJiaMsg(Skill_ZhuDong& currZhuDong, std::string_view statName, std::string_view key, float value);

}  // namespace SkillManager
