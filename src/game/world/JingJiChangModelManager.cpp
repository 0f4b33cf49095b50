#include "game/world/JingJiChangModelManager.h"

#include "core/CunDangManager.h"

void JingJiChangModelManager::ReadJingJiChangModelList() {
    CunDangManager::ReadList(currCunDang.list_jingjichang, "list_jingjichang");
}
void JingJiChangModelManager::SaveJingJiChangModelList() {
    CunDangManager::SaveCunDangData(currCunDang.list_jingjichang, "list_jingjichang");
}
