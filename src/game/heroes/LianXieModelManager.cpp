#include "game/heroes/LianXieModelManager.h"

#include "core/CunDangManager.h"

void LianXieModelManager::ReadLianXieModelList() { CunDangManager::ReadList(currCunDang.list_lianxie, "list_lianxie"); }
void LianXieModelManager::SaveLianXieModelList() {
    CunDangManager::SaveCunDangData(currCunDang.list_lianxie, "list_lianxie");
}
