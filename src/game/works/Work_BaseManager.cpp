#include "game/works/Work_BaseManager.h"

#include <algorithm>
#include <unordered_map>

#include "catalogues/Goods_BaseManager.h"
#include "catalogues/Hero_BaseManager.h"
#include "catalogues/MapTables.h"
#include "catalogues/QuYuTables.h"
#include "catalogues/Skill_BaseManager.h"
#include "catalogues/WorkTables.h"
#include "core/CunDang.h"
#include "core/MyTool.h"
#include "game/Kinds.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsTeShu.h"
#include "game/goods/GoodsZhuangBei.h"
#include "game/player/User_OtherManager.h"
#include "game/world/GuanQiaFuBen.h"
#include "model/Goods.h"
#include "model/GuanQia.h"
#include "model/Hero_base.h"
#include "model/Skill.h"
#include "model/User.h"
#include "model/Work.h"

namespace {

using std::string_view;

bool IsDungeonCleared(const WorkRow& row) {
    const string_view dungeon = WorkTables::DungeonBefore(row);
    return dungeon.empty() || GuanQiaManager::GetFuBenModelByFName(dungeon)->FTongGuanCount_1 > 0;
}

string_view PlayersSide() { return currCunDang.currUserObj ? string_view(currCunDang.currUserObj->UZhenYing) : ""; }

// The player is called by name.
std::string Told(string_view text) {
    const auto& user = currCunDang.currUserObj;
    return MyTool::Replace(text, "{我}", user ? string_view(user->UHeroName) : "");
}

std::string Joined(string_view sources) {
    std::string text(sources);
    std::ranges::replace(text, '|', ',');
    return text;
}

// --- What it asks for ---

Ref<WorkJiSha> JiSha(const WorkRow& row, const WorkNeed& need) {
    const auto regions = MyTool::GetStringListByStr(row.where);
    const auto home =
        std::ranges::find_if(regions, [&](const Text& region) { return FindMonster(need.what, region) != nullptr; });
    return New<WorkJiSha>(
        {.XQuYu = home == regions.end() ? Text(row.where) : *home, .XName = need.what, .XCount_need = need.count});
}

Ref<WorkGoods> Item(const WorkRow& row, const WorkNeed& need) {
    const auto goods =
        New<WorkGoods>({.XGName = need.what, .XGPinJie = 1, .XGImgNo = need.what, .XGCount_need = need.count});
    if (row.kind == WorkType::运送) {
        goods->GetWay = "运送";
        goods->GetQuYu = WorkTables::To(row).region;
    } else if (row.kind == WorkType::开启) {
        goods->GetWay = "目标拾取";
        goods->GetQuYu = row.where;
        goods->ShiQuMuBiaoName = goods->ShiQuMuBiaoImgNo = need.source.empty() ? need.what : need.source;
    } else if (row.kind == WorkType::收集) {
        goods->GetWay = "自行准备";
        goods->GetQuYu = row.where.empty() ? Text("") : Text(row.where);
        goods->XGPinJie = Goods_BaseManager::CreateGoodsBaseByName_base(need.what)->GPinZhi;
    } else if (row.kind == WorkType::索取) {
        goods->GetWay = "索取";
        goods->GetQuYu = WorkTables::RegionOfPerson(need.source);
        goods->JiShaGuaiWuName = need.source;
    } else {  // 夺取, 清剿
        goods->GetWay = "击杀掉落";
        goods->GetQuYu = row.where;
        goods->JiShaGuaiWuName = Joined(need.source.substr(need.source.find('=') + 1));  // the model is the battle's
        goods->JiShaGuaiWuDiaoLv = need.chance;
    }
    return goods;
}

// The giver walks along, unless somebody else is named: "狮鹫=阿灰". Who is no resident and has no face of their own
// looks as their model does. They want to arrive with a fifth of their life, or with what the row says.
Ref<WorkHuSong> HuSong(const WorkRow& row, const WorkNeed& need) {
    constexpr int kLeast = 20;  // percent
    const size_t sign = need.what.find('=');
    const string_view model = need.what.substr(0, sign);
    const string_view name = sign == string_view::npos ? row.from : need.what.substr(sign + 1);
    const string_view face = need.source.empty() ? WorkTables::FaceOfPerson(name) : need.source;
    return New<WorkHuSong>(
        {.HName_base = model,
         .HName = name,
         .HImg_no = face.empty() ? Hero_BaseManager::CreateHero_BaseByXiuZheng(model)->HImg_face : Text(face),
         .HLevel = row.level,
         .HXue_precent = 100,
         .HXue_YaoQiu = std::max(need.count, kLeast),
         .HQuYuName = WorkTables::To(row).region});
}

void Ask(Work& work, const WorkRow& row) {
    const auto needs = ReadNeeds(row.needs);
    const auto list = [&](auto& target, auto create) {
        target = std::remove_reference_t<decltype(target)>::Empty();
        for (const WorkNeed& need : needs) target.push_back(create(row, need));
    };
    if (row.kind == WorkType::猎杀) return list(work.WList_JiSha, JiSha);
    if (row.kind == WorkType::护送) {
        work.WHuSongObj = HuSong(row, needs.front());
        return;
    }
    if (WorkTables::IsForBeasts(row))
        return list(work.WList_SuiCong, [](const WorkRow& row, const WorkNeed& need) {
            return New<WorkSuiCong>({.SQuYuName = row.where, .SName = need.what, .SPinJie = 1});
        });
    if (row.kind == WorkType::对话) {
        const Place to = WorkTables::To(row);
        const string_view partner = needs.empty() ? string_view() : needs.front().what;
        work.WList_DuiHua = {
            New<WorkDuiHua>({.NPCQuYu = partner.empty() ? to.region : WorkTables::RegionOfPerson(partner),
                             .NPCName = partner.empty() ? to.name : partner,
                             .NPCHuiFu = Told(WorkTables::Reply(row))})};
        return;
    }
    list(work.WList_Goods, Item);
}

// --- What it gives ---

// What a stone does: a blank one fits into no socket.
Text SkillOfStone(string_view stone) {
    if (stone.ends_with("技能石"))
        return MyTool::RollOneFromList(Skill_BaseManager::CreateSkill_ZhuDongNameListByType(SkillType::普通));
    if (stone.ends_with("辅助石"))
        return MyTool::RollOneFromList(Skill_BaseManager::CreateSkill_BeiDongListBySType(SkillType::技能辅助))->SName;
    return "";
}

// "中级经验卷轴_2", "制式锁甲4_3" (its quality), the name of a special piece, or "配方_" and what it makes.
List<Ref<Goods>> Reward(string_view reward) {
    if (const auto special = GoodsManager::CreateZhuangBeiByGName_special(reward, 1, 0, 0)) return {special};
    if (reward.starts_with("配方_")) return {GoodsManager::CreateGoodsObjByGNameBase(reward, 1)};
    const size_t mark = reward.rfind('_');
    const string_view name = reward.substr(0, mark);
    const int number = mark == string_view::npos ? 1 : MyTool::TryConvertToInt(reward.substr(mark + 1));
    const auto base = Goods_BaseManager::CreateGoodsBaseByName_base(name);
    if (base && GoodsManager::CheckIsZhuangBei(base))
        return {GoodsManager::CreateZhuangBeiByTiaoJian(name, {.gPinZhi = number, .nanDu = number < 3 ? 1 : 2})};
    const auto goods = GoodsManager::CreateGoodsObjByGNameBase(name, number);
    if (const Text skill = SkillOfStone(name); !skill.empty()) goods->GFuJiaMsg = skill;
    return {goods};
}

// Adds a work; with isCheck only if it isn't done yet, and the one before it is.
void CheckAndAddWork(string_view workName, List<Ref<Work>>& list_work, bool isCheck) {
    if (isCheck && User_OtherManager::CheckWorkIsDone(workName)) return;
    const auto work = Work_BaseManager::CreateWork_simpleByName(workName);
    if (!isCheck || work->WName_parent.empty() || User_OtherManager::CheckWorkIsDone(work->WName_parent))
        list_work.push_back(work);
}

int Draw(float most) { return MyTool::RollDianOne(Round(float(Round(most)) * 0.8f), Round(most)); }

}  // namespace

Ref<Work> Work_BaseManager::CreateWork_simpleByName(string_view wName) {
    const string_view side = PlayersSide();
    const WorkRow* row = WorkTables::Find(wName, side);
    if (!row) return nullptr;
    const Place from = WorkTables::From(*row), to = WorkTables::To(*row);
    const WorkRow* next = WorkTables::After(*row, side);
    const auto work = New<Work>({.Id = MyTool::CreateGuid(),
                                 .WZhenYing = row->side.starts_with("对") ? "" : row->side,
                                 .WSort = WorkSort::支线,
                                 .WType = row->kind,
                                 .WName = wName,
                                 .WName_parent = WorkTables::Before(*row),
                                 .WName_child = next ? next->name : "",
                                 .WFromQuYu = from.region,
                                 .WFromNPC = from.name,
                                 .WFromShiLi = WorkTables::Faction(*row),
                                 .WToQuYu = to.region,
                                 .WToNPC = to.name,
                                 .WLevel = row->level,
                                 .WNanDu = row->difficulty});
    if (const std::string battle = WorkTables::Encounter(*row); !battle.empty()) work->WGuanQiaName = battle;
    return work;
}

Ref<Work> Work_BaseManager::CreateWorkByName(string_view wName) {
    const auto work = CreateWork_simpleByName(wName);
    if (!work) return nullptr;
    const WorkRow& row = *WorkTables::Find(wName, PlayersSide());
    work->WDesc = Told(row.offer);
    work->WDialog_done = Told(WorkTables::Closing(row));
    Ask(*work, row);

    const auto pay = New<JiangLiModel>();
    pay->WGoods = row.reward.empty() ? List<Ref<Goods>>::Empty() : Reward(row.reward);
    pay->JMoney = GetWorkMoney(row.level, row.difficulty, 1.5f);
    pay->JJingYan_Hero = GetWorkJingYan(row.level, row.difficulty, 1);
    pay->JShengWang = GetWorkShengWang(row.level, row.difficulty, 1);
    pay->JZhongChengDian = GetWorkZhongChengDian(row.level, row.difficulty, 1);
    work->WJiangLiObj = pay;
    return work;
}

List<Ref<Work>> Work_BaseManager::CreateWorkListByMapName(string_view mapName, bool isCheck) {
    static const auto rowsOf = [] {  // by the map where they begin
        std::unordered_map<string_view, std::vector<const WorkRow*>> found;
        for (const WorkRow& row : tables::works.Rows()) found[WorkTables::Map(row)].push_back(&row);
        return found;
    }();
    auto works = List<Ref<Work>>::Empty();
    const auto found = rowsOf.find(mapName);
    if (found == rowsOf.end()) return works;
    for (const WorkRow* row : found->second) {
        if (WorkTables::Find(row->name, PlayersSide()) != row) continue;  // as the other side knows it
        if (IsDungeonCleared(*row)) CheckAndAddWork(row->name, works, isCheck);
    }
    return works;
}

int Work_BaseManager::GetWorkMoney(int level, int nanDu, float xiShu) {
    return Draw((float(nanDu) * 0.4f + 1) * float(level * 5 + 200) * xiShu);
}
int Work_BaseManager::GetWorkJingYan(int level, int nanDu, float xiShu) {
    return Draw(float((nanDu + 1) * (level * 80 + 200)) * xiShu);
}
int Work_BaseManager::GetWorkShengWang(int level, int nanDu, float xiShu) {
    return Draw(float((level / 10 + 10) * (nanDu + 1)) * xiShu);
}
int Work_BaseManager::GetWorkZhongChengDian(int level, int nanDu, float xiShu) {
    return Draw(float((level / 10 + 15) * (nanDu + 1)) * xiShu);
}
