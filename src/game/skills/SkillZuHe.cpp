#include "core/CunDangManager.h"
#include "game/skills/SkillManager.h"
#include "model/Skill.h"

void SkillManager::ReadSkillZuHeList() { CunDangManager::ReadList<&CunDang::list_skillzuhe>(); }
void SkillManager::SaveSkillZuHeList() { CunDangManager::Save<&CunDang::list_skillzuhe>(); }

Ref<Skill::Skill_ZuHe> SkillManager::GetSkillZuHeObjByHId(std::string_view hId) {
    for (const auto& zuHe : currCunDang.list_skillzuhe)
        if (zuHe->HId == hId) return zuHe;
    return {};
}

void SkillManager::ReadSkillZuZhuangList() { CunDangManager::ReadList<&CunDang::list_SkillZuZhuang>(); }
