// Passives that change active skills.
#pragma once

#include <string_view>

#include "model/Fwd.h"

namespace SkillManager {

// The skill as battles use it. Keep what comes back: a skill whose level rises is built anew.
Ref<Skill_ZhuDong> YingYongSkillBeiDongJiaCheng(Ref<Skill_ZhuDong> sObj_zhudong,
                                                const List<Ref<Skill_BeiDong>>& list_beidong,
                                                std::string_view currZhiYe);
// Rage and energy neither grow nor shrink: an instant skill costs fighters what it costs at the first level.
void KeepFirstCost(Skill_ZhuDong& skill, std::string_view zhiYe);

}  // namespace SkillManager
