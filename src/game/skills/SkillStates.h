// Battle states.
#pragma once

#include <string>
#include <string_view>

#include "model/Fwd.h"

namespace SkillManager {

// Without an icon it takes the one of its kind.
Ref<Skill_Stat> CreateStateObjByTiaoJian(StateType statType, std::string_view statDuiXiang, std::string_view statName,
                                         int seconds, float val_ShangHai, std::string_view type_ShangHai,
                                         std::string_view fromId, std::string_view img_Name = {});
std::string GetStateImageByStateType(StateType currType, float val_stat);
int GetStateDieJiaCountByStatType(StateType statType);  // how many of a kind a unit carries at once
int GetStateDieJiaCountByStatType(std::string_view statType);
bool CheckStateIsZengYi(const Skill_Stat& state);  // whether it helps its bearer
bool CheckStateIsZengYi(StateType statType, float val_stat);
std::string GetStateXiaoGuoByStateType(StateType statType);
List<Text> GetKongZhiStateType();  // the kinds that take control of a unit
bool CheckStateHasDongHua(StateType statType);
std::string GetStateShowName(const Skill_Stat& currState, bool isShowShuoMing);
// Adds the value to what the first state of this name holds under the key.
void AddStatFuJiaMsg(Skill_ZhuDong& currZhuDong, std::string_view statName, std::string_view key, float value);

}  // namespace SkillManager
