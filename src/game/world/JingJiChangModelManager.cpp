#include "game/world/JingJiChangModelManager.h"

#include "core/CunDangManager.h"

void JingJiChangModelManager::ReadJingJiChangModelList() { CunDangManager::ReadList<&CunDang::list_jingjichang>(); }
void JingJiChangModelManager::SaveJingJiChangModelList() { CunDangManager::Save<&CunDang::list_jingjichang>(); }
