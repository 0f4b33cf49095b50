/*
 * Looks places up in the catalogue tables and the current save, and turns them into names the
 * player can read. The first functions judge a region against the side of the current user; the
 * later ones colour names and put map, region and level together. An unknown region gives an empty
 * text in the name functions, whereas MapOf and IsZhuCheng need a name that exists. The region
 * notes are read from the save on first use.
 */
#include "game/world/MapManager.h"

#include <algorithm>

#include "catalogues/MapTables.h"
#include "catalogues/Map_BaseManager.h"
#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/player/UserManager.h"
#include "game/world/ShownName.h"
#include "model/Map.h"
#include "model/User.h"

constexpr int kCapital = 2;

const Text& MapManager::Here() { return currCunDang.currUserObj->UQuYuName; }
// Dereferences the lookup at once, so the name has to be one the catalogue knows.
Text MapManager::MapOf(std::string_view quYuName) { return Map_BaseManager::CreateQuYuObjByName(quYuName)->QMapName; }
Text MapManager::CapitalOf(std::string_view mapName) {
    for (const RegionRow& region : tables::regions.Rows())
        if (region.city == kCapital && region.map == mapName) return region.name;
    return {};
}
bool MapManager::IsZhuCheng(std::string_view quYuName) {
    const RegionRow& region = *tables::regions.Find(quYuName);
    return region.city == kCapital && region.side == currCunDang.currUserObj->UZhenYing;
}
bool MapManager::IsWelcome(const QuYu& region) {
    return region.QZhenYing.empty() || region.QZhenYing == currCunDang.currUserObj->UZhenYing;
}
// Both the ground and the pack count: in a region of the player's own side nothing may be
// attacked, and elsewhere only a pack that is not of that side.
bool MapManager::IsDiRen(const QuYuMuBiao& target) {
    const std::string_view own = currCunDang.currUserObj->UZhenYing;
    return tables::regions.Find(Here())->side != own && target.MZhenYing != own;
}

List<Text> MapManager::GetMapNameListAll() {
    List<Text> names;
    for (const auto& map : Map_BaseManager::CreateMapListAll()) names.push_back(map->MName);
    return names;
}

List<Text> MapManager::GetQuYuNameListByMapName(std::string_view mapName) {
    List<Text> names;
    for (const auto& region : Map_BaseManager::CreateMapQuYuListByMapName(mapName)) names.push_back(region->QName);
    return names;
}

std::string MapManager::GetMapNameShow(std::string_view mName, bool isGetColor, bool isShowLevel) {
    std::string shown = ShownName(mName, Map_BaseManager::GetZhuanHuanDicList_map);
    if (isGetColor) shown = Navy(shown);
    // The table is searched only when levels are wanted; a map that is not in it keeps its plain
    // name, without a range such as L10 - 20.
    const MapRow* map = isShowLevel ? tables::maps.Find(mName) : nullptr;
    return map ? shown + Str(" L", Navy(map->least), " - ", Navy(map->most)) : shown;
}

std::string MapManager::GetQuYuShowName(const QuYu& currQuYu, bool isGetColor) {
    const std::string shown = ShownName(currQuYu.QName, Map_BaseManager::GetZhuanHuanDicList_quyu, currQuYu.QMapName);
    if (!isGetColor) return shown;
    return currQuYu.QCityLevel == 2 ? Magenta(shown) : currQuYu.QCityLevel == 1 ? Navy(shown) : Rust(shown);
}

std::string MapManager::GetQuYuShowName(std::string_view quyuName) {
    const auto region = Map_BaseManager::CreateQuYuObjByName(quyuName);
    return region ? GetQuYuShowName(*region, true) : "";
}

std::string MapManager::GetQuYuNameShowWithMap(std::string_view quYuName) {
    const auto region = Map_BaseManager::CreateQuYuObjByName(quYuName);
    return region ? Str(GetMapNameShow(region->QMapName, true, false), " ", GetQuYuShowName(*region, true)) : "";
}

std::string MapManager::GetQuYuLevelShow(const QuYu& currQuYu) {
    constexpr int kHighest = 60;  // where no level is given
    return MyTool::GetLevelShowName(currQuYu.QLevel_avg == 0 ? kHighest : currQuYu.QLevel_avg,
                                    currCunDang.currUserObj->UHeroLevel, true);
}

std::string MapManager::GetPositionShowName(std::string_view quYuName, std::string_view hSort) {
    auto region = Map_BaseManager::CreateQuYuObjByName(quYuName);
    // The race decides the place only when the region is unknown, and its starting region must
    // exist, as it is dereferenced below.
    if (!region) region = Map_BaseManager::CreateQuYuObjByName(UserManager::GetChuShiQuYuNameBySort(hSort));
    return Str(GetMapNameShow(region->QMapName, true, false), "_", GetQuYuShowName(*region, true));
}

// Gives a reference into the save, so what a caller changes is changed there. The list can still
// be null after reading.
List<Ref<QuYuBeiZhu>>& MapManager::ReadQuYuBeiZhuList() {
    if (currCunDang.list_QuYuBeiZhu.IsNull()) CunDangManager::Read<&CunDang::list_QuYuBeiZhu>();
    return currCunDang.list_QuYuBeiZhu;
}

// The separator keeps cells apart: row 1, column 12 gives 1_12, while row 11, column 2 gives 11_2.
std::string MapManager::GetZuoBiaoStrByZuoBiao(int rowNum, int colNum) { return Str(rowNum, "_", colNum); }
Ref<ZuoBiao> MapManager::CreateZuoBiaoObjByZuoBiao(int rowNum, int colNum) {
    return New<ZuoBiao>({rowNum, colNum, GetZuoBiaoStrByZuoBiao(rowNum, colNum)});
}
