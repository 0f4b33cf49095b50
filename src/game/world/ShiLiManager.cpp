#include "game/world/ShiLiManager.h"

#include <algorithm>

#include "catalogues/Map_BaseManager.h"
#include "catalogues/PlayerTables.h"
#include "core/CunDangManager.h"
#include "core/Tints.h"
#include "game/world/ShownName.h"
#include "model/ShiLi.h"

namespace {

constexpr int kMost = 999999;

struct ShengWang {
    std::string_view name;
    int least;
    const char* color;
};
constexpr ShengWang kShengWang[] = {
    {"崇拜", 21000, "#FF00FF"}, {"崇敬", 12000, "#930093"}, {"尊敬", 6000, "#0000C6"},   {"友善", 3000, "#006000"},
    {"中立", 0, "#842B00"},     {"冷淡", -3000, "#FF9797"}, {"仇恨", -36000, "#CE0000"},
};

}  // namespace

void ShiLiManager::ReadShiLiList() {
    CunDangManager::ReadList<&CunDang::list_shili>();
    for (const auto& shiLi : currCunDang.list_shili)
        if (const FactionRow* row = tables::factions.Find(shiLi->SName)) shiLi->SDesc = row->desc;
}

Ref<ShiLi> ShiLiManager::CreateShiLiByName(std::string_view sName) {
    const FactionRow* row = tables::factions.Find(sName);
    return row ? New<ShiLi>({.SName = row->name, .SDesc = row->desc}) : nullptr;
}

Ref<ShiLi> ShiLiManager::GetShiLiBySName(std::string_view sName) {
    if (const auto known = currCunDang.list_shili.Find(&ShiLi::SName, sName)) return known;
    const auto met = CreateShiLiByName(sName);
    if (met) Change<&CunDang::list_shili>().push_back(met);
    return met;
}

bool ShiLiManager::AddShengWangAndZhongChengDian(std::string_view sName, int shengWang, int zhongChengDian) {
    if (shengWang == 0 && zhongChengDian == 0) return false;
    const auto shiLi = GetShiLiBySName(sName);
    if (!shiLi || shiLi->SZhongChongDu + zhongChengDian < 0) return false;
    shiLi->SShengWang = std::clamp(shiLi->SShengWang + shengWang, -kMost, kMost);
    shiLi->SZhongChongDu = std::min(shiLi->SZhongChongDu + zhongChengDian, kMost);
    Change<&CunDang::list_shili>();
    return true;
}

int ShiLiManager::GetShiLiShengWangBySName(std::string_view sName) {
    const auto shiLi = GetShiLiBySName(sName);
    return shiLi ? shiLi->SShengWang : 0;
}

int ShiLiManager::GetMinShengWangValueByShengWangShou(std::string_view str) {
    const auto found = std::ranges::find(kShengWang, str, &ShengWang::name);
    return found == std::end(kShengWang) ? 0 : found->least;
}

std::string ShiLiManager::GetShengWangShowBySValue(int sValue) {
    const auto* shown = std::ranges::find_if(kShengWang, [=](const ShengWang& each) { return each.least <= sValue; });
    if (shown == std::end(kShengWang)) --shown;  // nobody is hated more than that
    return Tinted(shown->color, shown->name);
}

std::string ShiLiManager::GetShiLiShowName(std::string_view shiLiName) {
    return shiLiName.empty() ? "" : Str(Brown(ShownName(shiLiName, Map_BaseManager::GetShiLiZhuanHuanDicList)));
}

List<Text> ShiLiManager::GetHomeShiLiList(std::string_view zhenYing) {
    List<Text> names;
    for (const FactionRow& row : tables::factions.Rows())
        if (row.home == zhenYing) names.push_back(row.name);
    return names;
}
