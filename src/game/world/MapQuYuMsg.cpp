/*
 * Writes a region out as one text, a line for each subject, with its colours already in it.
 * Buildings, people, dungeons and borders appear only where the region has them, while the
 * resource line is there even when it has nothing to list. The resources are worked out by the
 * second function, from names and chances.
 */
#include "game/world/MapQuYuMsg.h"

#include <ranges>

#include "core/CunDang.h"
#include "core/Joined.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/world/MapGuaiWu.h"
#include "game/world/MapJuJiDian.h"
#include "game/world/MapManager.h"
#include "model/Map.h"
#include "model/User.h"

namespace {

// The first five, and "[略]" for the others.
std::string NamesOf(const List<Ref<Map::NPCModel>>& people) {
    constexpr size_t kMost = 5;
    // Six people give five names and the mark; exactly five give no mark.
    return Joined(people | std::views::take(kMost), ",", &Map::NPCModel::NPCName) +
           (people.size() > kMost ? "[略]" : "");
}

}  // namespace

std::string MapManager::GetQuQuShowMsg(const QuYu& currQuYu) {
    std::string msg = Str("名称：", GetQuYuShowName(currQuYu, true), "    所属地图：",
                          GetMapNameShow(currQuYu.QMapName, true, false));
    if (!currQuYu.QJianZhuFenBu.empty()) msg += Str("\n建筑：", Azure(currQuYu.QJianZhuFenBu));
    if (!currQuYu.QNPCList.empty()) msg += Str("\nNPC：", Brown(NamesOf(currQuYu.QNPCList)));
    // Only places with city level 0 tell of monsters and their level.
    if (currQuYu.QCityLevel == 0) {
        const int level = currCunDang.currUserObj->ULevel_jindu;
        msg += Str("\n怪物：", Tinted("#750000", MyTool::JoinStr(GetGuaiWuNameListByQuYuObj(currQuYu, true))),
                   "\n等级：", Blue(MyTool::GetLevelShowName(currQuYu.QLevel_avg, level, false)));
    }
    const std::string resources = CreateQuYuZiYuanShowStrByQuYu(currQuYu);
    msg += Str("\n资源：", Green(resources.empty() ? Grey("无") : resources));
    if (!currQuYu.QTanSuoObjList.empty())
        msg += Str("\n副本：", Tinted("#BF0060", Joined(currQuYu.QTanSuoObjList, ",", &TanSuoObj_Base::TName)));
    // A border whose region the catalogue does not know comes back as an empty text and is left
    // out, so no stray separator appears.
    List<Text> borders;
    for (const Text& beyond : MyTool::GetStringListByStr(currQuYu.QMapLianJie))
        if (const std::string name = GetQuYuNameShowWithMap(beyond); !name.empty()) borders.push_back(name);
    if (!currQuYu.QMapLianJie.empty()) msg += Str("\n连接：", MyTool::JoinStr(borders, "、"));
    return msg;
}

std::string MapManager::CreateQuYuZiYuanShowStrByQuYu(const QuYu& currQuYu) {
    List<Text> shown;
    // A resource that yields no target is skipped; the others read as name and chance, such as
    // X_30.
    for (const auto& [name, chance] : GetZiYuanList(currQuYu))
        if (const auto target = CreateMuBiaoObjFor_ziyuan(currQuYu.QName, name, currQuYu.QLevel_avg, true))
            shown.push_back(Str(target->MName, "_", chance));
    return MyTool::JoinStr(shown, "、");
}
