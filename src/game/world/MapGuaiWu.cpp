#include "game/world/MapGuaiWu.h"

#include <algorithm>

#include "catalogues/GuaiDui.h"
#include "catalogues/Hero_BaseManager.h"
#include "catalogues/Map_BaseManager.h"
#include "core/CunDang.h"
#include "core/MyTool.h"
#include "game/world/MapManager.h"
#include "model/GuanQia.h"
#include "model/Hero_base.h"
#include "model/Map.h"
#include "model/User.h"

namespace {

void AddOnce(List<Text>& names, const Text& name) {
    if (!names.Contains(name)) names.push_back(name);
}

}  // namespace

List<Text> MapManager::GetGuaiWuNameListByQuYuObj(const QuYu& quYuObj, bool getXiYou) {
    List<Text> names = List<Text>::Empty();
    const auto isOwn = [](const Text& side) { return !side.empty() && side == currCunDang.currUserObj->UZhenYing; };
    if (isOwn(quYuObj.QZhenYing)) return names;
    for (const auto& fenBu : quYuObj.QGuaiWuFenBuList) {
        if (isOwn(fenBu->ZhenYing)) continue;
        for (const Text& text : fenBu->GuaiDuiStrList)
            if (const GuaiDui group(text); getXiYou || !group.isXiYou)
                for (const auto name : group.names) AddOnce(names, group.Told(name));
    }
    return names;
}

List<Ref<HeroFenBuModel>> MapManager::GetGuaiWuFenBuStrByQuYuObj_all(const QuYu& quYuObj) {
    auto enemies = List<Ref<HeroFenBuModel>>::Empty();
    for (const auto& fenBu : quYuObj.QGuaiWuFenBuList)
        for (const Text& text : fenBu->GuaiDuiStrList) {
            const GuaiDui group(text);
            const auto base = Hero_BaseManager::CreateHero_BaseByXiuZheng(group.models[0]);
            if (!base) continue;
            enemies.push_back(New<HeroFenBuModel>({
                .HName_Base = group.models[0],
                .HName = Str(group.isXiYou ? "!" : "", group.names[0]),  // encounters know a rare one by that
                .HPinZhi = 3,
                .HCount = 1,
                .HLevel = quYuObj.QLevel_avg,
                .HJiaCheng = 2,
                .HSkillNameStr_BeiDong = "",
                .HSkillNameStr_ZhuDong = "",
                .HSkillNameStr_JunTuan = "",
                .HImg_no = group.portrait.empty() ? base->HImg_face : Text(group.portrait),
            }));
        }
    return enemies;
}

List<Ref<HeroFenBuModel>> MapManager::GetGuaiWuFenBuStrByQuYuObj(const QuYu& quYuObj, int getCount) {
    auto enemies = GetGuaiWuFenBuStrByQuYuObj_all(quYuObj);
    return MyTool::RollDianFromList(enemies, getCount);
}

Ref<QuYu> MapManager::GetSuiJiQuYuNameHasGuaiWu(std::string_view mapName, const List<Text>& list_paiChu) {
    if (mapName.empty()) {
        List<Text> maps = GetMapNameListAll();
        while (!maps.empty())
            if (const auto region = GetSuiJiQuYuNameHasGuaiWu(MyTool::TakeOneFromList(maps), list_paiChu))
                return region;
        return {};
    }
    auto regions = Map_BaseManager::CreateMapQuYuListByMapName(mapName);
    std::erase_if(regions, [&](const auto& region) {
        return region->QCityLevel > 0 || region->QZhenYing == currCunDang.currUserObj->UZhenYing ||
               list_paiChu.Contains(region->QName);
    });
    while (!regions.empty()) {
        const auto region = Map_BaseManager::CreateQuYuObjDetailByName(MyTool::TakeOneFromList(regions)->QName);
        if (region && !GetGuaiWuNameListByQuYuObj(*region, false).empty()) return region;
    }
    return {};
}

Text MapManager::GetSuiJiQuYuNameYeWai() {
    const auto isSettled = [](const Text& name) {
        return name.find("城") != Text::npos || name.find("镇") != Text::npos;
    };
    List<Text> maps = GetMapNameListAll(), names;
    while (names.empty() && !maps.empty()) {
        names = GetQuYuNameListByMapName(MyTool::TakeOneFromList(maps));
        std::erase_if(names, isSettled);
    }
    return MyTool::RollOneFromList(names);
}

std::string MapManager::GetNpcImgNoByNPCNameAndQuYuObj(const QuYu& qObj, std::string_view npcName) {
    const auto npc = qObj.QNPCList.Find(&Map::NPCModel::NPCName, npcName);
    return npc ? npc->NPCImg_no : "";
}

std::string MapManager::GetNpcImgNoByNPCNameAndQuYuName(std::string_view quYuName, std::string_view npcName) {
    const auto region = Map_BaseManager::CreateQuYuObjDetailByName(quYuName);
    return region ? GetNpcImgNoByNPCNameAndQuYuObj(*region, npcName) : "";
}
