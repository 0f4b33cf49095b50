/*
 * Gathers everything the player can turn to in a region into one list of targets: buildings,
 * people, work goals, dangers and facilities, and at the end the targets kept in the save. Most
 * are built afresh from the region's data and the save on each call, so only the last group
 * carries over from one call to the next. CreateQuYuMuBiaoListByQObj runs the steps in order, and
 * the helpers append to the list it hands them. A second list does the same for the legion's base,
 * and GetMuBiaoNameShow colours a target's name by its kind.
 */
#include "game/world/MapMuBiao.h"

#include "catalogues/GuanQiaCatalogue.h"
#include "catalogues/Map_BaseManager.h"
#include "core/CunDang.h"
#include "core/Lookup.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/Kinds.h"
#include "game/works/WorkManager.h"
#include "game/world/GuanQiaFuBen.h"
#include "game/world/JunTuanZhuDiManager.h"
#include "game/world/LieXi.h"
#include "game/world/MapManager.h"
#include "game/world/MapMuBiaoCunDang.h"
#include "model/GuanQia.h"
#include "model/HeroRelated.h"
#include "model/JunTuanZhuDi.h"
#include "model/Map.h"
#include "model/TanSuoYiJi.h"
#include "model/Work.h"

namespace {

using Target = Ref<QuYuMuBiao>;
using Targets = List<Ref<QuYuMuBiao>>;

constexpr std::string_view kBuildings = "Img_JianZhu/", kFaces = "Hero_Face/", kGoods = "Img_Goods/";

// The id is new on each call, so the same building has another id in the next list; do not keep it
// to find the building again.
Target Building(std::string_view quYuName, std::string_view name, std::string_view picture, std::string_view desc) {
    return New<QuYuMuBiao>({
        .Id = MyTool::CreateGuid(),
        .MQuYuName = quYuName,
        .MType = MuBiaoType::建筑,
        .MName = name,
        .MImg_path = Str(kBuildings, picture),
        .MDesc = desc,
    });
}

void AddPeople(const QuYu& qObj, Targets& list) {
    // People who belong to a building are left out here; only those without one stand in the open.
    for (const auto& npc : qObj.QNPCList)
        if (npc->NPCJianZhuName.empty())
            list.push_back(MapManager::CreateQuYuMuBiaoForNPC(qObj.QName, npc->NPCName, npc->NPCImg_no, "可互动NPC"));
    // A leading question mark in WToNPC marks a person to be shown as a clue. It is cut off for
    // the name, so ?X becomes a clue called X.
    for (const auto& work : currCunDang.list_work)
        if (work->WToQuYu == qObj.QName && work->WToNPC.starts_with('?'))
            list.push_back(MapManager::CreateQuyuMuBiaoForNPC_XianSuo(qObj.QName, work->WToNPC.substr(1)));
}

// What a work lets the player pick up here.
void AddPickUps(const QuYu& qObj, const Work& work, Targets& list) {
    // Goods count only while the player lacks them, so the target goes from the next list once
    // they are had. The target bears the id of the work, which means that two goods of one work in
    // the same region share an id and differ by name.
    for (const auto& goods : work.WList_Goods)
        if (goods->GetWay == "目标拾取" && goods->GetQuYu == qObj.QName && !WorkManager::HasGoods(*goods))
            list.push_back(New<QuYuMuBiao>({
                .Id = work.Id,
                .MQuYuName = qObj.QName,
                .MType = MuBiaoType::任务点_开启,
                .MName = goods->ShiQuMuBiaoName,
                .MImg_path = Str(kGoods, goods->ShiQuMuBiaoImgNo),
                .MNanDu = 1,
                .MDesc = Str("来源于任务《", work.WName, "》，开启后将获得《", goods->XGName, "》"),
            }));
}

void AddWorks(const QuYu& qObj, Targets& list) {
    for (const auto& work : currCunDang.list_work) {
        if (work->WType == WorkType::开启) AddPickUps(qObj, *work, list);
        // Pick-ups come from works of one type and clearing goals from another. A clearing goal
        // leaves the list as soon as the work counts as done.
        if (work->WType != WorkType::清剿 || WorkManager::CheckWorkIsDone(*work)) continue;
        const Target target = MapManager::CreateQuYuMuBIaoForGuanQia(work->WGuanQiaName, MuBiaoType::任务点_清剿);
        // The region is that of the encounter, not a field of the work, so the target has to be
        // built before it can be compared.
        if (!target || target->MQuYuName != qObj.QName) continue;
        // Puts the work's id in place of the random one, so that the target leads back to its
        // work, as pick-ups do.
        target->Id = work->Id;
        list.push_back(target);
    }
}

void AddDangers(const QuYu& qObj, Targets& list) {
    // A rare creature shows only while XIsMove is 1 and it is in this very region.
    for (const auto& rare : currCunDang.list_xiyou)
        if (rare->XIsMove == 1 && rare->XQuYuName == qObj.QName)
            list.push_back(New<QuYuMuBiao>({
                .Id = MyTool::CreateGuid(),
                .MQuYuName = qObj.QName,
                .MType = MuBiaoType::稀有,
                .MName = rare->XHeroName,
                .MImg_path = Str(kFaces, rare->XHeroNo),
                .MNanDu = 3,
                .MDesc = "它走到哪儿，哪儿就没人收衣服了。非常危险，没有准备好就别去惹它。",
            }));
    // A dungeon whose name has no encounter gives null and is passed over.
    for (const auto& dungeon : qObj.QTanSuoObjList)
        if (const Target target = MapManager::CreateQuYuMuBIaoForGuanQia(dungeon->TName, MuBiaoType::副本))
            list.push_back(target);
    if (LieXi::GetQuYu() == qObj.QName) list.push_back(LieXi::CreateMuBiao());
    // Sites keep their own id from the save, unlike the rare creatures above, which get a new one
    // each time.
    for (const auto& site : currCunDang.list_yijididian)
        if (site->DQuYuName == qObj.QName)
            list.push_back(New<QuYuMuBiao>({
                .Id = site->DId,
                .MQuYuName = qObj.QName,
                .MType = MuBiaoType::遗迹,
                .MName = "古老的遗迹",
                .MImg_path = Str(kBuildings, "遗迹"),
            }));
}

// Where the routes that touch a region lead, a line each.
std::string Destinations(const QuYu& qObj, const List<Ref<FeiXingDianModel>>& routes) {
    // Routes run both ways: for a route between A and B, region A lists B and region B lists A.
    // With no route the text stays empty, which AddFacilities reads as no such facility here.
    std::string lines;
    for (const auto& route : routes)
        if (route->QuYuName1 == qObj.QName || route->QuYuName2 == qObj.QName)
            lines += Str("\n可到达 ", MapManager::GetQuYuNameShowWithMap(
                                          route->QuYuName1 == qObj.QName ? route->QuYuName2 : route->QuYuName1));
    return lines;
}

void AddFacilities(const QuYu& qObj, Targets& list) {
    // Worked out before the table because each text serves twice: whether it is empty decides if
    // the facility exists, and its lines end the description.
    const std::string ships = Destinations(qObj, Map_BaseManager::CreateMapHangXianListAll());
    const std::string tunnels = Destinations(qObj, Map_BaseManager::CreateMapDiJingChuanSongListAll());
    const struct {
        bool isThere;
        std::string_view name, picture;
        std::string desc;
    } facilities[] = {
        {!qObj.QMapLianJie.empty(), "路标", "路牌", "老木牌上的字让雨泡花了，凑近了才认得出哪边通哪边。"},
        {Map_BaseManager::CheckQuYuHasFeiXingDian(qObj.QName), "飞行点", "狮鹫",
         "交一点金币，挑一张地图，又快又稳地飞过去。"},
        {!ships.empty(), "码头", "码头", Str("船老大拍着胸口说，从没丢过客人：", ships)},
        {!tunnels.empty(), "地精传送装置", "传送阵",
         Str("到今天为止没有出过事故，保修卡还没人用过。每趟收", Blue(500), "金币：", tunnels)},
        {JunTuanZhuDiManager::HasZhuDi(qObj.QName), "军团驻地", "城堡",
         "高墙，吊桥，日夜有人站岗。整个军团都住在里面。"},
        {!qObj.QShiLi.empty(), "告示", "告示", ""},
        {qObj.QCityLevel > 0, "邮箱", "邮箱", ""},
    };
    for (const auto& each : facilities)
        if (each.isThere) list.push_back(Building(qObj.QName, each.name, each.picture, each.desc));
}

}  // namespace

List<Ref<QuYuMuBiao>> MapManager::CreateQuYuMuBiaoListByQObj(const QuYu& qObj) {
    auto list = List<Ref<QuYuMuBiao>>::Empty();
    for (const Text& name : MyTool::GetStringListByStr(qObj.QJianZhuFenBu))
        list.push_back(CreateQuYuMuBiaoForJianZhu(qObj.QName, name, "可互动建筑"));
    AddPeople(qObj, list);
    AddWorks(qObj, list);
    AddDangers(qObj, list);
    AddFacilities(qObj, list);
    // Has to come before the loop below: it also makes list_QuYuMuBiao that of this region.
    // Without it the loop could add the targets of the region loaded before.
    TryShuaXinQuYuMuBiaoList(qObj);
    for (const Target& target : currCunDang.list_QuYuMuBiao)
        if (target->MType != MuBiaoType::遇怪) list.push_back(target);
    return list;
}

List<Ref<QuYuMuBiao>> MapManager::CreateQuYuMuBiaoListByJunTuanZhuDi() {
    auto list = List<Ref<QuYuMuBiao>>::Empty();
    // Without a base the list is empty, not null.
    if (!currCunDang.currJunTuanZhuDi) return list;
    const auto add = [&](std::string_view name, std::string_view picture, int level, int level_max,
                         std::string_view desc) {
        const Target target = Building(MapManager::Here(), name, picture, desc);
        // For a building of the base the difficulty fields hold its level and its highest level;
        // GetMuBiaoNameShow relies on this to show the level.
        target->MNanDu = level;
        target->MNanDu_jujidian = level_max;
        list.push_back(target);
    };
    const auto& buildings = currCunDang.currJunTuanZhuDi->JList_jianzhu;
    for (const auto& building : buildings) {
        // The smithy and the workshop are not in the save. They are slipped in before the last
        // building, so A, B, gate becomes A, B, 铁匠铺, 工匠大厅, gate. A base with no buildings gets
        // neither.
        if (building == buildings.back()) {  // the gate comes last
            add("铁匠铺", "铁匠铺", 1, 1, "");
            add("工匠大厅", "工匠大厅", 1, 1, "");
        }
        add(building->JName, building->JImgNo, building->JLevel, building->JLevel_max, building->JDesc);
    }
    return list;
}

Ref<QuYuMuBiao> MapManager::CreateQuYuMuBiaoForJianZhu(std::string_view quYuName, std::string_view jName,
                                                       std::string_view jDesc) {
    // The name serves as the picture's name too, so renaming a building needs a picture to match.
    return Building(quYuName, jName, jName, jDesc);
}

Ref<QuYuMuBiao> MapManager::CreateQuYuMuBiaoForNPC(std::string_view quYuName, std::string_view npcName,
                                                   std::string_view npcImgNo, std::string_view jDesc) {
    return New<QuYuMuBiao>({
        .Id = MyTool::CreateGuid(),
        .MQuYuName = quYuName,
        .MType = MuBiaoType::NPC,
        .MName = npcName,
        .MImg_path = Str(kFaces, npcImgNo),
        .MDesc = jDesc,
    });
}

Ref<QuYuMuBiao> MapManager::CreateQuyuMuBiaoForNPC_XianSuo(std::string_view quYuName, std::string_view npcName) {
    return CreateQuYuMuBiaoForNPC(quYuName, npcName, "任务线索", "");
}

// The region comes from the encounter, so a caller that lists one region must compare MQuYuName
// itself, as AddWorks does.
Ref<QuYuMuBiao> MapManager::CreateQuYuMuBIaoForGuanQia(std::string_view gName, std::string_view mType) {
    const auto guanQia = GuanQiaCatalogue::CreateGuanQiaByName(gName, 0);
    if (!guanQia) return {};
    return New<QuYuMuBiao>({
        .Id = MyTool::CreateGuid(),
        .MQuYuName = guanQia->GQuYuName,
        .MType = mType,
        .MName = guanQia->GName,
        .MImg_path = Str(kBuildings, "陷阱_大"),
        .MNanDu = guanQia->GNanDu,
        .MDesc = guanQia->GDesc,
    });
}

std::string MapManager::GetMuBiaoNameShow(const QuYuMuBiao& currMuBiao, std::string_view color_replace) {
    using namespace MuBiaoType;
    // Dungeons have their own way of showing names, and the given colour is ignored for them.
    if (currMuBiao.MType == 副本) return GuanQiaManager::GetFuBenShowName(currMuBiao.MName);
    constexpr std::pair<std::string_view, std::string_view> kColors[] = {
        {建筑, "#BB3D00"},        {NPC, "#0000C6"},         {资源点, "#006000"}, {聚集点, "#750000"},
        {任务点_开启, "#6F00D2"}, {任务点_清剿, "#6F00D2"}, {稀有, "#D200D2"},   {异兽, "#D200D2"},
        {遗迹, "#D9006C"},        {传送阵, "#F00078"},      {其它, "#CE0000"},
    };
    if (color_replace.empty()) color_replace = Lookup(kColors, currMuBiao.MType);
    std::string shown = Tinted(color_replace, currMuBiao.MName);
    // Only a building with a highest level above zero shows its level: one at level 3 gets L3
    // after its name.
    if (currMuBiao.MType == 建筑 && currMuBiao.MNanDu_jujidian > 0)
        shown += Tinted("#4F4F4F", "L", Navy(currMuBiao.MNanDu));
    return shown;
}
