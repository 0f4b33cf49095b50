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
    for (const auto& fenBu : quYuObj.QGuaiWuFenBuList) {
        if (fenBu->ZhenYing == currCunDang.currUserObj->UZhenYing) continue;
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
    List<Text> maps = mapName.empty() ? GetMapNameListAll() : List<Text>{mapName}, inVain = list_paiChu;
    while (!maps.empty()) {
        const Text map = MyTool::RollOneFromList(maps);
        auto regions = Map_BaseManager::CreateMapQuYuListByMapName(map);
        std::erase_if(regions, [](const auto& region) {
            return region->QCityLevel > 0 || region->QZhenYing == currCunDang.currUserObj->UZhenYing;
        });
        if (std::ranges::all_of(regions, [&](const auto& region) { return inVain.Contains(region->QName); })) {
            std::erase(maps, map);
            continue;
        }
        const Text name = MyTool::RollOneFromList(regions)->QName;
        if (inVain.Contains(name))
            continue;  // on any map again: each is as likely as the share of it that has monsters
        const auto region = Map_BaseManager::CreateQuYuObjDetailByName(name);
        if (region && !GetGuaiWuNameListByQuYuObj(*region, false).empty()) return region;
        inVain.push_back(name);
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
