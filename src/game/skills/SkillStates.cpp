#include "game/skills/SkillManager.h"

List<Text> SkillManager::GetKongZhiStateType() { return {"昏迷", "混乱", "禁锢", "封印"}; }

void SkillManager::AddStatFuJiaMsg(Skill::Skill_ZhuDong& currZhuDong, std::string_view statName, std::string_view key,
                                   float value) {
    for (const auto& state : currZhuDong.SState_list)
        if (state->StateName == statName) {
            state->SFuJiaMsgList[key] += value;
            return;
        }
}
