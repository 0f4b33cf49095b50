#include "game/skills/ZhenFaManager.h"

#include "core/CunDangManager.h"
#include "model/ZhenFa.h"

void ZhenFaManager::ReadZhenFaList() { CunDangManager::ReadList(currCunDang.list_zhenfa, "list_zhenfa"); }
void ZhenFaManager::SaveZhenFaList() { CunDangManager::SaveCunDangData(currCunDang.list_zhenfa, "list_zhenfa"); }
