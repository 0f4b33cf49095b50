#include "game/world/GuanQiaManager.h"

#include "core/CunDangManager.h"

void GuanQiaManager::ReadFuBenModelList() { CunDangManager::ReadList<&CunDang::list_FuBenData>(); }
void GuanQiaManager::SaveFuBenModelList() { CunDangManager::Save<&CunDang::list_FuBenData>(); }
