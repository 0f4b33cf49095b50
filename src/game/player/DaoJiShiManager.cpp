#include "game/player/DaoJiShiManager.h"

#include <algorithm>

#include "core/CunDangManager.h"
#include "core/Numbers.h"
#include "game/player/UserSettings.h"
#include "model/DaoJiShi.h"

namespace {
auto& countdowns = currCunDang.list_DaoJiShi;

auto Find(std::string_view key) {
    return std::ranges::find_if(countdowns, [&](const auto& each) { return each->DKey == key; });
}
}  // namespace

void DaoJiShiManager::ReadDaoJiShiList() {
    CunDangManager::ReadList<&CunDang::list_DaoJiShi>();
    if (UserManager::GetUserSetByKey("是否创建倒计时") == "否") UserManager::SaveUserSet("是否创建倒计时", "是");
}

float DaoJiShiManager::GetDaoJiShiMinutesByKey(std::string_view key) {
    const auto found = Find(key);
    return found == countdowns.end() ? 0 : Round((*found)->DMinutes, 1);
}

void DaoJiShiManager::AddDaoJiShi(std::string_view currType, std::string_view currKey, int addMinutes) {
    const auto found = Find(currKey);
    if (found == countdowns.end()) countdowns.push_back(New<DaoJiShi>({currType, currKey, float(addMinutes)}));
    else (*found)->DMinutes += float(addMinutes);
    Change<&CunDang::list_DaoJiShi>();
}

void DaoJiShiManager::AddDaoJiShi_mintues(float addMinutes) {
    std::erase_if(countdowns, [&](const auto& each) { return (each->DMinutes += addMinutes) <= 0; });
    Change<&CunDang::list_DaoJiShi>();
}

void DaoJiShiManager::DelDaoJiShi(std::string_view key) {
    if (std::erase_if(countdowns, [&](const auto& each) { return each->DKey == key; }))
        Change<&CunDang::list_DaoJiShi>();
}
