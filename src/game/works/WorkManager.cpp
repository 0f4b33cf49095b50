#include "game/works/WorkManager.h"

#include "core/CunDangManager.h"

void WorkManager::ReadWorkList() { CunDangManager::ReadList(currCunDang.list_work, "list_work"); }
void WorkManager::SaveWorkList() { CunDangManager::SaveCunDangData(currCunDang.list_work, "list_work"); }
void WorkManager::ReadWorkXuanShangList() {
    CunDangManager::ReadList(currCunDang.list_work_xuanshang, "list_work_xuanshang");
}
void WorkManager::SaveWorkXuanShangList() {
    CunDangManager::SaveCunDangData(currCunDang.list_work_xuanshang, "list_work_xuanshang");
}
