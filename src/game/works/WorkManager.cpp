#include "game/works/WorkManager.h"

#include "core/CunDangManager.h"

void WorkManager::ReadWorkList() { CunDangManager::ReadList<&CunDang::list_work>(); }
void WorkManager::SaveWorkList() { CunDangManager::Save<&CunDang::list_work>(); }
void WorkManager::ReadWorkXuanShangList() { CunDangManager::ReadList<&CunDang::list_work_xuanshang>(); }
void WorkManager::SaveWorkXuanShangList() { CunDangManager::Save<&CunDang::list_work_xuanshang>(); }
