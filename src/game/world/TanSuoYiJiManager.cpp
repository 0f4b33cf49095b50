#include "game/world/TanSuoYiJiManager.h"

#include "core/CunDangManager.h"

void TanSuoYiJiManager::ReadYiJiDiDianModelList() { CunDangManager::ReadList<&CunDang::list_yijididian>(); }
void TanSuoYiJiManager::SaveYiJiDiDianModelList() { CunDangManager::Save<&CunDang::list_yijididian>(); }
