#include "game/goods/GoodsPaiMaiManager.h"

#include "core/CunDangManager.h"

void GoodsPaiMaiManager::ReadGoodsPaiMaiList() { CunDangManager::ReadList(currCunDang.list_paimai, "list_paimai"); }
void GoodsPaiMaiManager::SaveGoodsPaiMaiList() {
    CunDangManager::SaveCunDangData(currCunDang.list_paimai, "list_paimai");
}
