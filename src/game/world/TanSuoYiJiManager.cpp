#include "game/world/TanSuoYiJiManager.h"

#include "core/CunDangManager.h"

void TanSuoYiJiManager::ReadYiJiDiDianModelList() {
    CunDangManager::ReadList(currCunDang.list_yijididian, "list_yijididian");
}
void TanSuoYiJiManager::SaveYiJiDiDianModelList() {
    CunDangManager::SaveCunDangData(currCunDang.list_yijididian, "list_yijididian");
}
