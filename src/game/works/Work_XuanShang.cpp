// Bounties: what the notice boards ask for, and two people who look for somebody.
#include <functional>

#include "catalogues/Goods_BaseManager.h"
#include "catalogues/MapTables.h"
#include "catalogues/Map_BaseManager.h"
#include "catalogues/WorkTables.h"
#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "game/Kinds.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsZhuangBei.h"
#include "game/works/Work_BaseManager.h"
#include "game/world/MapGuaiWu.h"
#include "game/world/MapManager.h"
#include "game/world/ShiLiManager.h"
#include "model/Goods.h"
#include "model/Map.h"
#include "model/User.h"
#include "model/Work.h"

namespace {

using std::string_view;

struct Terms {
    int level, difficulty;
    float money, fame, loyalty, experience;
    int equipment_min, equipment_max, consumable;  // levels of what is given besides
};

// Mostly something to use up. Null: there is nothing of the drawn kind at its level.
Ref<Goods> DrawExtra(const Terms& terms) {
    constexpr string_view kKinds[] = {GoodsType::药品, GoodsType::食物, GoodsType::卷轴, "箱子"};
    if (!MyTool::Rolls(1))
        return GoodsManager::GetGoodsObjAutoByGType(kKinds[MyTool::RollDianOne(0, int(std::size(kKinds)) - 1)],
                                                    terms.consumable, 1);
    const auto base = Goods_BaseManager::CreateGoodsBaseBySuiJi("", terms.equipment_min, terms.equipment_max);
    return base ? GoodsManager::CreateZhuangBeiByTiaoJian(base->GName_Base, {.gPinZhi = 4}) : nullptr;
}

Ref<Work> Hunt(const QuYu& board, const QuYu& ground, const Terms& terms) {
    const auto work = New<Work>({.Id = MyTool::CreateGuid(),
                                 .WSort = WorkSort::悬赏,
                                 .WType = WorkType::猎杀,
                                 .WName = Str(board.QName, "悬赏"),
                                 .WName_child = "",
                                 .WFromQuYu = board.QName,
                                 .WFromNPC = "",
                                 .WFromShiLi = board.QShiLi,
                                 .WToQuYu = board.QName,
                                 .WToNPC = "告示",
                                 .WLevel = terms.level,
                                 .WNanDu = terms.difficulty,
                                 .WDesc = Str("为维持本地治安，", ShiLiManager::GetShiLiShowName(board.QShiLi),
                                              "需要定期清剿本地潜在的威胁，只要按要求完成任务，即可得到丰厚的奖赏！"
                                              "（奖励点击告示牌即可提交）"),
                                 .WList_JiSha = List<Ref<WorkJiSha>>::Empty(),
                                 .WList_Goods = List<Ref<WorkGoods>>::Empty(),
                                 .WList_SuiCong = List<Ref<WorkSuiCong>>::Empty(),
                                 .WList_DuiHua = List<Ref<WorkDuiHua>>::Empty(),
                                 .WJiangLiObj = New<JiangLiModel>()});
    auto monsters = MapManager::GetGuaiWuNameListByQuYuObj(ground, false);
    for (const Text& name : MyTool::RollDianFromList(monsters, 3))
        work->WList_JiSha.push_back(
            New<WorkJiSha>({.XQuYu = ground.QName, .XName = name, .XCount_need = MyTool::RollDianOne(5, 7)}));
    JiangLiModel& pay = *work->WJiangLiObj;
    pay.JMoney = Work_BaseManager::GetWorkMoney(terms.level, terms.difficulty, terms.money);
    pay.JShengWang = Work_BaseManager::GetWorkShengWang(terms.level, terms.difficulty, terms.fame);
    pay.JZhongChengDian = Work_BaseManager::GetWorkZhongChengDian(terms.level, terms.difficulty, terms.loyalty);
    pay.JJingYan_Hero = Work_BaseManager::GetWorkJingYan(terms.level, terms.difficulty, terms.experience);
    Ref<Goods> extra;
    while (!extra) extra = DrawExtra(terms);
    pay.WGoods = {extra};
    return work;
}

// A region with its monsters.
Ref<QuYu> Ground(string_view mapName, const List<Text>& others = {}) {
    const auto drawn = MapManager::GetSuiJiQuYuNameHasGuaiWu(mapName, others);
    return drawn ? Map_BaseManager::CreateQuYuObjDetailByName(drawn->QName) : nullptr;
}

// "藏宝图_9,传送卷轴_倒旗湾": how many, or which.
List<Ref<Goods>> RewardOf(const BountyRow& row) {
    auto list = List<Ref<Goods>>::Empty();
    for (const Text& entry : MyTool::GetStringListByStr(row.reward)) {
        const size_t mark = entry.find('_');
        const int count = MyTool::TryConvertToInt(entry.substr(mark + 1));
        if (count < 1) list.push_back(GoodsManager::CreateGoodsObjByGNameBase(entry, 1));
        else
            for (const auto& goods : GoodsManager::CreateGoodsListByStr(entry)) list.push_back(goods);
    }
    return list;
}

}  // namespace

Ref<Work> Work_BaseManager::CreateWorkByXuanShang(string_view quyuName) {
    const auto board = Map_BaseManager::CreateQuYuObjByName(quyuName);
    const auto ground = board ? Ground(board->QMapName) : nullptr;
    if (!ground) return {};
    return Hunt(
        *board, *ground,
        {ground->QLevel_avg, 2, 2, 0.6f, 1.2f, 1.5f, board->QLevel_avg - 8, board->QLevel_avg + 2, board->QCityLevel});
}

Ref<Work> Work_BaseManager::CreateWorkByXuanShang_world(string_view quyuName) {
    const auto board = Map_BaseManager::CreateQuYuObjByName(quyuName);
    const auto ground = board ? Ground("") : nullptr;
    return ground ? Hunt(*board, *ground, {60, 3, 4, 2, 2.5f, 1, 50, 60, 60}) : nullptr;
}

Ref<Work> Work_BaseManager::CreateWorkByXuanShang_teshu(string_view wName) {
    const BountyRow* row = tables::bounties.Find(wName);
    const auto ground = row ? Ground("") : nullptr;
    if (!ground) return {};
    const string_view home = WorkTables::RegionOfPerson(row->from);
    return New<Work>({.Id = MyTool::CreateGuid(),
                      .WZhenYing = "",
                      .WSort = WorkSort::悬赏,
                      .WType = WorkType::清剿,
                      .WName = wName,
                      .WName_parent = "",
                      .WName_child = "",
                      .WFromQuYu = home,
                      .WFromNPC = row->from,
                      .WFromShiLi = row->faction,
                      .WToQuYu = home,
                      .WToNPC = row->from,
                      .WGuanQiaName = Str("任务_", wName),
                      .WLevel = 60,
                      .WNanDu = 3,
                      .WDesc = row->offer,
                      .WDialog_done = row->done,
                      .WList_Goods = {New<WorkGoods>({.GetWay = "击杀掉落",
                                                      .GetQuYu = ground->QName,
                                                      .JiShaGuaiWuName = row->boss,
                                                      .JiShaGuaiWuDiaoLv = 100,
                                                      .XGName = row->trophy,
                                                      .XGPinJie = 1,
                                                      .XGImgNo = row->trophy,
                                                      .XGCount_need = 1})},
                      .WJiangLiObj = New<JiangLiModel>({.WGoods = RewardOf(*row)})});
}

string_view Work_BaseManager::GetTeShuXuanShang(string_view npcName) {
    for (const BountyRow& row : tables::bounties.Rows())
        if (row.from == npcName) return row.name;
    return {};
}
bool Work_BaseManager::IsTeShuXuanShang(string_view wName) { return tables::bounties.Has(wName); }
