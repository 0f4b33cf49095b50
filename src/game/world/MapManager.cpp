#include "game/world/MapManager.h"

#include "catalogues/Map_BaseManager.h"
#include "core/MyTool.h"
#include "game/player/UserManager.h"

List<Text> MapManager::GetMapNameListAll() {
    List<Text> names;
    for (const auto& map : Map_BaseManager::GetInstrance().CreateMapListAll()) names.push_back(map->MName);
    return names;
}

std::string MapManager::GetMapNameShow(std::string_view mName, bool isGetColor, bool isShowLevel) {
    constexpr const char* kBlue = "#003D79";
    std::string shown = isGetColor ? MyTool::GetShowTextStr(mName, kBlue) : std::string(mName);
    const auto map = isShowLevel ? Map_BaseManager::GetInstrance().CreateMapObjByMName(mName, false) : nullptr;
    if (map)
        shown += Str(" L", MyTool::GetShowTextStr(Str(map->MLevel_min), kBlue), " - ",
                     MyTool::GetShowTextStr(Str(map->MLevel_max), kBlue));
    return shown;
}

std::string MapManager::GetQuYuShowName(const Map::QuYu& qObj, bool isGetColor) {
    if (!isGetColor) return qObj.QName;
    return MyTool::GetShowTextStr(qObj.QName, qObj.QCityLevel == 2   ? "#AE00AE"
                                              : qObj.QCityLevel == 1 ? "#003D79"
                                                                     : "#A23400");
}

std::string MapManager::GetPositionShowName(std::string_view quYuName, std::string_view hSort) {
    Map_BaseManager& maps = Map_BaseManager::GetInstrance();
    auto region = maps.CreateQuYuObjByName(quYuName);
    if (!region) region = maps.CreateQuYuObjByName(UserManager::GetInstrance().GetChuShiQuYuNameBySort(hSort));
    return Str(GetMapNameShow(region->QMapName, true, false), "_", GetQuYuShowName(*region, true));
}

std::string MapManager::GetZuoBiaoStrByZuoBiao(int rowNum, int colNum) { return Str(rowNum, "_", colNum); }
