#include "game/goods/GoodsPaiMaiManager.h"

#include "core/CunDangManager.h"

void GoodsPaiMaiManager::ReadGoodsPaiMaiList() { CunDangManager::ReadList<&CunDang::list_paimai>(); }
void GoodsPaiMaiManager::SaveGoodsPaiMaiList() { CunDangManager::Save<&CunDang::list_paimai>(); }
