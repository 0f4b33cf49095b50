// Rings of works: each leads to the next, twenty at most. Letters go to somebody else, tasks are done where they are
// asked for.

#include "catalogues/MapTables.h"
#include "catalogues/Map_BaseManager.h"
#include "catalogues/QuYuTables.h"
#include "catalogues/WorkTables.h"
#include "core/MyTool.h"
#include "game/Kinds.h"
#include "game/goods/GoodsCreate.h"
#include "game/works/Work_BaseManager.h"
#include "game/world/MapGuaiWu.h"
#include "model/Goods.h"
#include "model/Map.h"
#include "model/Work.h"

namespace {

using std::string_view;

constexpr int kLevel = 60;

const std::vector<string_view> kBonuses = {"技能石", "辅助石", "开孔石",   "深渊号角", "尘封的书册", "藏宝图",
                                           "古币",   "古董",   "神秘雕塑", "御兽笼",   "招魂幡",     "捉妖铃",
                                           "捆仙索", "封魔印", "能量石",   "缩地符",   "附灵水晶"};

const std::vector<string_view> kMaterials = {"木料", "矿物", "药草",   "谷物", "布料", "生肉",
                                             "妖丹", "魂晶", "仙之魄", "魔晶", "铁精"};

bool IsLetter(const RingRow& row) { return row.kind == WorkType::对话; }
bool IsTown(string_view quYuName) {
    const auto region = Map_BaseManager::CreateQuYuObjByName(quYuName);
    return region && region->QCityLevel >= 1;
}

// Whoever stands in the open, on nobody's land, where there is something to hunt: the tasks are done where they live.
std::vector<const ResidentRow*> CreateHeroNPCForHuanWork() {
    std::vector<const ResidentRow*> people;
    for (const ResidentRow& person : tables::residents.Rows())
        if (person.building.empty() && tables::regions.Find(person.region)->side.empty() &&
            !MonstersOf(person.region).empty())
            people.push_back(&person);
    return people;
}

std::string Filled(string_view text, const Work& work) {
    std::string filled(text);
    const std::pair<string_view, string_view> places[] = {{"[当前NPC]", work.WFromNPC},
                                                          {"[当前区域]", work.WFromQuYu},
                                                          {"[目标NPC]", work.WToNPC},
                                                          {"[目标区域]", work.WToQuYu}};
    for (const auto& [mark, value] : places) filled = MyTool::Replace(filled, mark, value);
    return filled;
}

WorkGoods Thing(string_view way, string_view region, string_view name, int count) {
    return {.GetWay = way, .GetQuYu = region, .XGName = name, .XGPinJie = 1, .XGImgNo = name, .XGCount_need = count};
}

// False: the place has nothing of the kind.
bool Ask(Work& work, const RingRow& row) {
    const auto target = Map_BaseManager::CreateQuYuObjDetailByName(work.WToQuYu);
    auto monsters = MapManager::GetGuaiWuNameListByQuYuObj(*target, false);
    if (row.kind == WorkType::对话) {
        work.WList_DuiHua = {
            New<WorkDuiHua>({.NPCQuYu = work.WToQuYu, .NPCName = work.WToNPC, .NPCHuiFu = Filled(row.reply, work)})};
        return true;
    }
    if (row.kind == WorkType::收集) {
        const string_view material = MyTool::RollOneFromList(kMaterials);
        work.WDesc = MyTool::Replace(work.WDesc, "[材料]", material);
        work.WList_Goods = {New<WorkGoods>(Thing("自行准备", "", material, 20))};
        return true;
    }
    if (row.kind == WorkType::开启) {
        auto regions = List<Text>::Empty();
        for (const auto& region : Map_BaseManager::CreateMapQuYuListByMapName(target->QMapName))
            if (region->QName != target->QName && region->QCityLevel < 1) regions.push_back(region->QName);
        if (regions.empty()) return false;
        work.WList_Goods = {New<WorkGoods>(Thing("目标拾取", MyTool::RollOneFromList(regions), row.goods, 1))};
        work.WList_Goods[0]->ShiQuMuBiaoName = work.WList_Goods[0]->ShiQuMuBiaoImgNo = row.goods;
        return true;
    }
    if (monsters.empty()) return false;
    if (row.kind == WorkType::捕捉)
        work.WList_SuiCong = {
            New<WorkSuiCong>({.SQuYuName = work.WToQuYu, .SName = MyTool::RollOneFromList(monsters), .SPinJie = 1})};
    if (row.kind == WorkType::夺取) {
        work.WList_Goods = {New<WorkGoods>(Thing("击杀掉落", work.WToQuYu, row.goods, 15))};
        work.WList_Goods[0]->JiShaGuaiWuName = MyTool::RollOneFromList(monsters);
        work.WList_Goods[0]->JiShaGuaiWuDiaoLv = 80;
    }
    if (row.kind == WorkType::猎杀)
        for (const Text& name : MyTool::RollDianFromList(monsters, 3))
            work.WList_JiSha.push_back(
                New<WorkJiSha>({.XQuYu = work.WToQuYu, .XName = name, .XCount_need = MyTool::RollDianOne(10, 15)}));
    return true;
}

void Pay(Work& work) {
    JiangLiModel& pay = *work.WJiangLiObj;
    const int money = Work_BaseManager::GetWorkMoney(kLevel, work.WNanDu, 1.5f);
    pay.JMoney = Round((float(work.WIndex) * 0.2f + 1) * float(money));
    pay.WGoods = List<Ref<Goods>>::Empty();
    const auto add = [&](string_view name) { pay.WGoods.push_back(GoodsManager::CreateGoodsObjByGNameBase(name, 1)); };
    if (MyTool::Rolls(30)) add("缩地符");
    if (work.WIndex % 4 == 0) {
        const int roll = MyTool::RollDianOne(1, 100);
        auto bonuses = kBonuses;
        for (const string_view name : MyTool::RollDianFromList(bonuses, roll < 85 ? 1 : roll < 98 ? 2 : 3)) add(name);
    }
    if (MyTool::Rolls(20)) add("腐化之草");
}

// Without people, places and what it asks for yet.
Ref<Work> CreateWorkByName_Huan(string_view wName) {
    const RingRow& row = *tables::ringWorks.Find(wName);
    return New<Work>({.Id = MyTool::CreateGuid(),
                      .WZhenYing = "",
                      .WSort = WorkSort::环任务,
                      .WType = row.kind,
                      .WName = row.name,
                      .WName_parent = "",
                      .WName_child = "",
                      .WFromShiLi = "",
                      .WLevel = kLevel,
                      .WNanDu = row.difficulty,
                      .WList_JiSha = List<Ref<WorkJiSha>>::Empty(),
                      .WList_Goods = List<Ref<WorkGoods>>::Empty(),
                      .WList_SuiCong = List<Ref<WorkSuiCong>>::Empty(),
                      .WList_DuiHua = List<Ref<WorkDuiHua>>::Empty(),
                      .WJiangLiObj = New<JiangLiModel>()});
}

// A letter after a task, and mostly after a town; never the same again, as it is still in hand.
std::vector<const RingRow*> Choices(const Ref<Work>& last) {
    const RingRow* before = last ? tables::ringWorks.Find(last->WName) : nullptr;
    const bool isLetter = !before || !IsLetter(*before) || IsTown(last->WToQuYu) || MyTool::Rolls(60);
    std::vector<const RingRow*> choices;
    for (const RingRow& row : tables::ringWorks.Rows())
        if (IsLetter(row) == isLetter && &row != before) choices.push_back(&row);
    return choices;
}

}  // namespace

Ref<Work> Work_BaseManager::CreateWorkBySuiJi_Huan(const Ref<Work>& wObj_last) {
    constexpr int kTries = 20;  // a place may have nothing of what a task asks for
    const auto people = CreateHeroNPCForHuanWork();
    std::vector<const ResidentRow*> others;
    const ResidentRow* giver = nullptr;
    for (const ResidentRow* person : people) {
        if (wObj_last && person->name == wObj_last->WToNPC) giver = person;
        else if (!wObj_last || person->name != wObj_last->WFromNPC) others.push_back(person);
    }
    if (others.empty() || (wObj_last && !giver)) return {};
    for (int i = 0; i < kTries; ++i) {
        const RingRow& row = *MyTool::RollOneFromList(Choices(wObj_last));
        const ResidentRow* from = giver ? giver : MyTool::RollOneFromList(others);
        const ResidentRow* to = IsLetter(row) ? MyTool::RollOneFromList(others) : from;
        if (IsLetter(row) && to == from) continue;
        const auto work = CreateWorkByName_Huan(row.name);
        work->WFromQuYu = from->region;
        work->WFromNPC = from->name;
        work->WToQuYu = to->region;
        work->WToNPC = to->name;
        work->WIndex = wObj_last ? wObj_last->WIndex + 1 : 1;
        work->WDesc = Filled(row.offer, *work);
        if (!Ask(*work, row)) continue;
        Pay(*work);
        return work;
    }
    return {};
}
