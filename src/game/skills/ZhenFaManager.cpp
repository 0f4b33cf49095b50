#include "game/skills/ZhenFaManager.h"

#include "core/CunDangManager.h"

void ZhenFaManager::ReadZhenFaList() { CunDangManager::ReadList<&CunDang::list_zhenfa>(); }
void ZhenFaManager::SaveZhenFaList() { CunDangManager::Save<&CunDang::list_zhenfa>(); }

Ref<ZhenFa> ZhenFaManager::GetZhenFaObjById(std::string_view zId) {
    for (const auto& formation : currCunDang.list_zhenfa)
        if (formation->ZId == zId) return formation;
    return nullptr;
}
