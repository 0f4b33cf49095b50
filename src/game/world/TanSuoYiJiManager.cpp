#include "game/world/TanSuoYiJiManager.h"

#include "core/CunDangManager.h"
#include "model/TanSuoYiJi.h"

void TanSuoYiJiManager::ReadYiJiDiDianModelList() { CunDangManager::ReadList<&CunDang::list_yijididian>(); }
void TanSuoYiJiManager::SaveYiJiDiDianModelList() { CunDangManager::Save<&CunDang::list_yijididian>(); }

void TanSuoYiJiManager::DelOneYiJiDiDianModel(std::string_view dId) {
    std::erase_if(currCunDang.list_yijididian, [=](const auto& site) { return site->DId == dId; });
    SaveYiJiDiDianModelList();
}
