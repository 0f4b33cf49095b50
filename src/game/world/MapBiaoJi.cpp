#include "game/world/MapBiaoJi.h"

#include <algorithm>

#include "catalogues/GuaiDui.h"
#include "catalogues/Map_BaseManager.h"
#include "core/CunDang.h"
#include "game/Kinds.h"
#include "game/player/User_OtherManager.h"
#include "game/works/WorkFaBu.h"
#include "game/works/WorkManager.h"
#include "game/works/WorkZhiYin.h"
#include "game/world/MapManager.h"
#include "model/GuanQia.h"
#include "model/Map.h"
#include "model/Work.h"

namespace {

enum { kNothing, kExclamation, kQuestion };

List<Text> NamesInBuilding(const QuYuMuBiao& building) {
    List<Text> names = List<Text>::Empty();
    const auto region = Map_BaseManager::CreateQuYuObjDetailByName(building.MQuYuName);
    if (!region) return names;
    for (const auto& npc : region->QNPCList)
        if (npc->NPCJianZhuName == building.MName) names.push_back(npc->NPCName);
    return names;
}

// The first bounty in hand that came from this region's board.
int MarkOfBoard(std::string_view quYuName) {
    for (const auto& work : currCunDang.list_work)
        if (work->WSort == WorkSort::悬赏 && work->WToQuYu == quYuName)
            return WorkManager::CheckWorkIsDone(*work) ? kQuestion : kExclamation;
    return kNothing;
}

bool IsInCamp(const QuYuMuBiao& camp, std::string_view hName) {
    return std::ranges::any_of(camp.GuaiDuiStrList, [&](const Text& text) {
        const GuaiDui group(text);
        return !group.isXiYou && std::ranges::count(group.names, hName) > 0;
    });
}

}  // namespace

int MapManager::GetMuBiaoShowImgType(const QuYuMuBiao& currMuBiao, const List<Text>& list_guaiWuName,
                                     const List<Text>& list_npcName_tijiao, const List<Text>& list_npcName_jieshou) {
    const std::string_view type = currMuBiao.MType, name = currMuBiao.MName, quYuName = currMuBiao.MQuYuName;

    if (type == MuBiaoType::聚集点) {
        const List<Text> wanted =
            list_guaiWuName.IsNull() ? WorkManager::GetGuaiWuNameListFormWork(quYuName) : list_guaiWuName;
        const bool isWanted =
            std::ranges::any_of(wanted, [&](const Text& hName) { return IsInCamp(currMuBiao, hName); });
        return isWanted ? kExclamation : kNothing;
    }
    if (type == MuBiaoType::任务点_开启 || type == MuBiaoType::任务点_清剿) return kExclamation;
    if (type != MuBiaoType::NPC && type != MuBiaoType::建筑) return kNothing;
    if (type == MuBiaoType::建筑 && name == "飞行点")
        return User_OtherManager::CheckFeiXingDianIsKaiTong(quYuName) ? kNothing : kExclamation;
    if (type == MuBiaoType::建筑 && name == "告示") return MarkOfBoard(quYuName);

    const auto people = type == MuBiaoType::NPC ? List<Text>{currMuBiao.MName} : NamesInBuilding(currMuBiao);
    const auto isAmong = [&](const List<Text>& names) {
        return std::ranges::any_of(people, [&](const Text& person) { return names.Contains(person); });
    };
    if (isAmong(list_npcName_tijiao.IsNull() ? WorkManager::GetNpcNameListFormWork(quYuName) : list_npcName_tijiao))
        return kQuestion;
    const bool isGiver =
        isAmong(list_npcName_jieshou.IsNull() ? WorkManager::GetNpcNameListGiveWork(quYuName) : list_npcName_jieshou);
    return isGiver ? kExclamation : kNothing;
}
