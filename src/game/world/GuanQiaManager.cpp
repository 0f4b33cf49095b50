#include "game/world/GuanQiaManager.h"

#include "core/CunDangManager.h"

void GuanQiaManager::ReadFuBenModelList() { CunDangManager::ReadList(currCunDang.list_FuBenData, "list_FuBenData"); }
void GuanQiaManager::SaveFuBenModelList() {
    CunDangManager::SaveCunDangData(currCunDang.list_FuBenData, "list_FuBenData");
}
