// Where monsters that carry a skill are met.
#pragma once

#include "model/Fwd.h"

namespace SkillManager {

using ChuChuList = List<Ref<Skill_ChuChu>>;
ChuChuList ReadSkillChuChuList();  // as the player had it gathered last; null: never
void SaveSkillChuChuList(const ChuChuList& list_all);
ChuChuList ZhaiLuSkillChuChuAll();  // walks through the whole world

}  // namespace SkillManager
