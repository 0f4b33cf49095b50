#include "game/world/ShiLiManager.h"

#include <algorithm>

#include "catalogues/PlayerTables.h"
#include "core/CunDangManager.h"

namespace {

constexpr int kMost = 999999;

}  // namespace

void ShiLiManager::ReadShiLiList() {
    CunDangManager::ReadList<&CunDang::list_shili>();
    for (const auto& shiLi : currCunDang.list_shili)
        if (const FactionRow* row = tables::factions.Find(shiLi->SName)) shiLi->SDesc = row->desc;
}
void ShiLiManager::SaveShiLiList() { CunDangManager::Save<&CunDang::list_shili>(); }

Ref<ShiLi> ShiLiManager::CreateShiLiByName(std::string_view sName) {
    const FactionRow* row = tables::factions.Find(sName);
    return row ? New<ShiLi>({.SName = row->name, .SDesc = row->desc}) : nullptr;
}

Ref<ShiLi> ShiLiManager::GetShiLiBySName(std::string_view sName) {
    auto& list = currCunDang.list_shili;
    const auto found = std::ranges::find_if(list, [&](const auto& each) { return each->SName == sName; });
    if (found != list.end()) return *found;
    const auto met = CreateShiLiByName(sName);
    if (!met) return nullptr;
    list.push_back(met);
    SaveShiLiList();
    return met;
}

bool ShiLiManager::AddShengWangAndZhongChengDian(std::string_view sName, int shengWang, int zhongChengDian,
                                                 bool isSave) {
    if (shengWang == 0 && zhongChengDian == 0) return false;
    const auto shiLi = GetShiLiBySName(sName);
    if (!shiLi || shiLi->SZhongChongDu + zhongChengDian < 0) return false;
    shiLi->SShengWang = std::clamp(shiLi->SShengWang + shengWang, -kMost, kMost);
    shiLi->SZhongChongDu = std::min(shiLi->SZhongChongDu + zhongChengDian, kMost);
    if (isSave) SaveShiLiList();
    return true;
}

List<Text> ShiLiManager::GetHomeShiLiList(std::string_view zhenYing) {
    List<Text> names;
    for (const FactionRow& row : tables::factions.Rows())
        if (row.home == zhenYing) names.push_back(row.name);
    return names;
}
