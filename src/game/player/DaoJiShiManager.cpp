/*
 * Keeps the save's countdowns, each a key with its minutes left. Adding works by key, time runs
 * through the whole list at once, and the functions that alter it report that through Change.
 */
#include "game/player/DaoJiShiManager.h"

#include <algorithm>

#include "core/CunDangManager.h"
#include "core/Numbers.h"
#include "game/player/UserSettings.h"
#include "model/DaoJiShi.h"

namespace {

auto& countdowns = currCunDang.list_DaoJiShi;

}  // namespace

void DaoJiShiManager::ReadDaoJiShiList() {
    CunDangManager::ReadList<&CunDang::list_DaoJiShi>();
    if (UserManager::GetUserSetByKey(Setting::是否创建倒计时) == "否")
        UserManager::SaveUserSet(Setting::是否创建倒计时, "是");
}

float DaoJiShiManager::GetDaoJiShiMinutesByKey(std::string_view key) {
    const auto found = countdowns.Find(&DaoJiShi::DKey, key);
    // An entry with 0.04 minutes left already reads as 0, though it is still in the list.
    return found ? Round(found->DMinutes, 1) : 0;
}

void DaoJiShiManager::AddDaoJiShi(std::string_view currType, std::string_view currKey, int addMinutes) {
    if (const auto found = countdowns.Find(&DaoJiShi::DKey, currKey)) found->DMinutes += float(addMinutes);
    else countdowns.push_back(New<DaoJiShi>({currType, currKey, float(addMinutes)}));
    Change<&CunDang::list_DaoJiShi>();
}

void DaoJiShiManager::AddDaoJiShi_mintues(float addMinutes) {
    // The test also moves the time: at -5, 7.5 becomes 2.5 and stays, while 5 reaches 0 and is
    // erased.
    std::erase_if(countdowns, [&](const auto& each) { return (each->DMinutes += addMinutes) <= 0; });
    Change<&CunDang::list_DaoJiShi>();
}

void DaoJiShiManager::DelDaoJiShi(std::string_view key) {
    if (countdowns.Erase(&DaoJiShi::DKey, key)) Change<&CunDang::list_DaoJiShi>();
}
