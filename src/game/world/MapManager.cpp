#include "game/world/MapManager.h"

#include "catalogues/Map_BaseManager.h"
#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "game/player/UserManager.h"

namespace {
std::string TargetsKey() { return Str("list_QuYuMuBiao_", currCunDang.currUserObj->UQuYuName); }
}  // namespace

void MapManager::ReadQuYuMuBiaoList() {
    auto& targets = currCunDang.list_QuYuMuBiao;
    targets = CunDangManager::ReadMsg<List<Ref<Map::QuYuMuBiao>>>(TargetsKey(), "area");
    if (targets.IsNull()) targets = List<Ref<Map::QuYuMuBiao>>::Empty();
}
void MapManager::SaveQuYuMuBiaoList() {
    CunDangManager::SaveCunDangData(currCunDang.list_QuYuMuBiao, TargetsKey(), "area");
}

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

List<Ref<Map::QuYu>> MapManager::GetQuYuListHasGuaiWu() {
    List<Ref<Map::QuYu>> found;
    Map_BaseManager& maps = Map_BaseManager::GetInstrance();
    for (const auto& map : maps.CreateMapListAll())
        for (const auto& row : maps.CreateMapQuYuListByMapName(map->MName)) {
            if (row->QCityLevel > 0 || row->QZhenYing == currCunDang.currUserObj->UZhenYing) continue;
            const auto region = maps.CreateQuYuObjDetailByName(row->QName);
            if (!GetGuaiWuNameListByQuYuObj(*region, false).empty()) found.push_back(region);
        }
    return found;
}

List<Text> MapManager::GetGuaiWuNameListByQuYuObj(const Map::QuYu& qObj, bool getXiYou) {
    constexpr std::string_view kXiYou = "_!";  // marks a rare monster
    List<Text> names = List<Text>::Empty();
    for (const auto& group : qObj.QGuaiWuFenBuList) {
        if (group->ZhenYing == currCunDang.currUserObj->UZhenYing && !group->ZhenYing.empty()) continue;
        for (const Text& monster : group->GuaiDuiStrList) {
            if (!getXiYou && monster.find(kXiYou) != std::string::npos) continue;
            const Text shown = MyTool::GetStringListByStr(monster, false, '_').at(1);
            for (const Text& name : MyTool::GetStringListByStr(shown, false, '|'))
                if (!names.Contains(name)) names.push_back(name);
        }
    }
    return names;
}

std::string MapManager::GetZuoBiaoStrByZuoBiao(int rowNum, int colNum) { return Str(rowNum, "_", colNum); }
