#include "core/CunDangManager.h"
#include "game/skills/SkillManager.h"

void SkillManager::ReadSkillZuHeList() { CunDangManager::ReadList(currCunDang.list_skillzuhe, "list_skillzuhe"); }
void SkillManager::SaveSkillZuHeList() {
    CunDangManager::SaveCunDangData(currCunDang.list_skillzuhe, "list_skillzuhe");
}

Ref<Skill::Skill_ZuHe> SkillManager::GetSkillZuHeObjByHId(std::string_view hId) {
    for (const auto& zuHe : currCunDang.list_skillzuhe)
        if (zuHe->HId == hId) return zuHe;
    return {};
}

void SkillManager::ReadSkillZuZhuangList() {
    CunDangManager::ReadList(currCunDang.list_SkillZuZhuang, "list_SkillZuZhuang");
}
