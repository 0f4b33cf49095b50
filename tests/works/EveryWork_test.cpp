// A player of each side who takes on whatever is offered, as soon as it is, and does it by the rules of the world:
// enemies are those that a region's targets lead to, people those who stand there and let strangers in. What can't be
// done is named.
#include <algorithm>
#include <set>

#include "battle/run/DiaoLuo.h"
#include "catalogues/GuanQiaCatalogue.h"
#include "catalogues/MapTables.h"
#include "catalogues/Map_BaseManager.h"
#include "catalogues/PlayerTables.h"
#include "catalogues/ShiLiCatalogue.h"
#include "catalogues/WorkTables.h"
#include "core/MyTool.h"
#include "game/Slot.h"
#include "game/SlotLoading.h"
#include "game/goods/GoodsAdd.h"
#include "game/goods/GoodsCreate.h"
#include "game/heroes/FireFangAnManager.h"
#include "game/heroes/HeroBuild.h"
#include "game/heroes/HeroRoster.h"
#include "game/player/UserManager.h"
#include "game/player/User_OtherManager.h"
#include "game/works/WorkFaBu.h"
#include "game/works/WorkManager.h"
#include "game/works/WorkTiJiao.h"
#include "game/works/WorkZhiYin.h"
#include "game/works/Work_BaseManager.h"
#include "game/world/GuanQiaDiaoLuo.h"
#include "game/world/GuanQiaFuBen.h"
#include "game/world/GuanQiaMuBiao.h"
#include "game/world/MapBiaoJi.h"
#include "game/world/MapJuanZhou.h"
#include "game/world/MapManager.h"
#include "game/world/MapMuBiao.h"
#include "game/world/ShiLiManager.h"
#include "model/Goods.h"
#include "model/GuanQia.h"
#include "model/Hero.h"
#include "model/Hero_save.h"
#include "model/Map.h"
#include "model/TanSuo.h"
#include "model/Work.h"

namespace {

class EveryWork : public Slot, public testing::WithParamInterface<const char*> {
protected:
    EveryWork() {
        ReadCunDangData("cundang1");
        const bool isLianMeng = side == "联盟";
        UserManager::CreateUserObj(side, isLianMeng ? "人类" : "兽人", isLianMeng ? "人类战士" : "兽人战士", "人型1",
                                   "沈小满");
        // Some people only come for a dragon, and some for the fallen.
        const auto dragon = HeroManager::CreateHeroObjByHName_base("雏龙", "雏龙", 1, 10, {1, 1, 1, 1});
        HeroManager::AddHeroSaveByHObj(*dragon);
        HeroManager::GetHeroSaveById(dragon->HId)->HIsSiWang = 1;
        FireFangAnManager::DoShangZhen(dragon->HId, 1, 1);
    }

    // --- What is offered ---

    // Everybody on every map is asked, and every place searched for scrolls. Whether there was something new.
    bool GoRound() {
        const size_t before = tried.size();
        for (const Text& map : MapManager::GetMapNameListAll()) {
            std::set<std::string> givers;
            for (const auto& offer : Work_BaseManager::CreateWorkListByMapName(map, true))
                if (!offer->WFromQuYu.empty()) givers.insert(std::string(offer->WFromNPC));
            for (const std::string& giver : givers)
                for (const auto& offer : WorkManager::GetWorkListFromNPCName(map, giver)) {
                    if (tried.contains(std::string(offer->WName))) continue;
                    if (!CanMeet(offer->WFromQuYu, giver)) Fail(offer->WName, Str("没有办法见到 ", giver));
                    else if (!IsMarked(offer->WFromQuYu, giver)) Fail(offer->WName, Str(giver, " 头上没有叹号"));
                    else
                        Do(Work_BaseManager::IsTeShuXuanShang(offer->WName)
                               ? offer
                               : Work_BaseManager::CreateWorkByName(offer->WName));
                }
            for (const Text& region : MapManager::GetQuYuNameListByMapName(map))
                for (const auto& scroll : MapManager::GetGoodsListWorkJuanZhouByMapName(map, region)) Read(*scroll);
        }
        return tried.size() > before;
    }
    bool IsMarked(std::string_view quYuName, std::string_view name) {
        return MapManager::GetMuBiaoShowImgType({.MQuYuName = quYuName, .MType = "NPC", .MName = name}) == 1;
    }
    void Read(const Goods& scroll) {
        const auto work = Work_BaseManager::CreateWorkByName(scroll.GFuJiaMsg);
        if (work && work->WLevel <= currCunDang.currUserObj->ULevel_jindu && !tried.contains(std::string(work->WName)))
            Do(work);
    }
    void ClearDungeons() {
        const auto look = [&](const auto& drops) {
            for (const auto& drop : drops)
                if (drop->DName.starts_with("任务"))
                    if (const auto scroll = GuanQiaManager::CreateGoodsObjByDiaoLuoObj(*drop, 1, 0)) Read(*scroll);
        };
        for (const Text& name : GuanQiaCatalogue::GetFuBenNameListAll()) {
            GuanQiaManager::AddFuBenSource(name, 0, 1);
            const auto dungeon = GuanQiaCatalogue::CreateGuanQiaByName(name, 0);
            look(dungeon->GuanQiaDiaoLuoList);
            for (const auto& wave : dungeon->GRecordList) look(wave->GDiaoLuoList);
        }
    }

    // --- Doing it ---

    // A work, and all that follow from it.
    void Do(Ref<Work> work) {
        while (work) {
            tried.insert(std::string(work->WName));
            currCunDang.list_goods_baoguo.clear();
            WorkManager::AddWorkObj(*work);
            const auto held = WorkManager::GetWorkObjByWName(work->WName);
            for (const auto& goods : held->WJiangLiObj->WGoods) {
                EXPECT_TRUE(work->WSort == "环任务" || !IsBlank(*goods)) << work->WName << ": " << goods->GName;
                const WorkRow* row = WorkTables::Find(work->WName, side);
                EXPECT_TRUE(!row || IsAllOf(row->reward, *goods)) << work->WName << ": " << row->reward;
            }
            if (const std::string why = Finish(*held); !why.empty()) {
                WorkManager::FangQiWork(std::string(held->Id));
                return Fail(work->WName, why);
            }
            List<Ref<GoodsMoveModel>> gained;
            EXPECT_TRUE(WorkManager::TiJiaoWorkObj(std::string(held->Id), gained)) << work->WName;
            work = held->WName_child.empty() ? nullptr : Work_BaseManager::CreateWorkByName(held->WName_child);
        }
    }

    // What doesn't stack comes alone, whatever count the row names; that of equipment is its quality.
    static bool IsAllOf(std::string_view reward, const Goods& gObj) {
        const bool isCounted = reward.back() >= '0' && reward.back() <= '9';
        return gObj.GZhuangBeiMsg ||
               gObj.GCount == (isCounted ? MyTool::TryConvertToInt(reward.substr(reward.rfind('_') + 1)) : 1);
    }

    // What works only with something written on it.
    static bool IsBlank(const Goods& gObj) {
        constexpr std::string_view kKinds[] = {"技能石", "辅助石", "传送卷轴", "配方", "生命契约"};
        return gObj.GFuJiaMsg.empty() &&
               std::ranges::any_of(kKinds, [&](auto kind) { return gObj.GName_base.ends_with(kind); });
    }

    // Goes where the work sends the player. Why it can't be done, or the empty text.
    std::string Finish(const Work& work) {
        constexpr size_t kMostSteps = 400;
        if (work.WType == "收集") Buy(work);
        for (size_t step = 0; !WorkManager::CheckWorkIsDone(work); ++step) {
            const auto regions = MyTool::GetStringListByStr(WorkManager::GetWorkDingWei(work));
            if (regions.empty()) return "不知道要去哪儿";
            const std::string here(regions[step % regions.size()]);
            if (step == kMostSteps) return Str("在 ", here, " 做不完");
            Act(work, here);
        }
        if (work.WToNPC == "告示") return "";  // a board stands where everybody sees it
        return CanMeet(work.WToQuYu, WorkManager::NameOf(work.WToNPC)) ? "" : Str("没有办法见到 ", work.WToNPC);
    }

    static void Buy(const Work& work) {
        for (const auto& need : work.WList_Goods)
            GoodsManager::AddGoodsOne(GoodsManager::CreateGoodsObjByGNameBase(need->XGName, need->XGCount_need));
    }

    void Act(const Work& work, const std::string& here) {
        UserManager::UpdateUserObj_quyu(here);
        if (work.WHuSongObj) work.WHuSongObj->HIsDone = work.WHuSongObj->HQuYuName == here;
        for (const auto& talk : work.WList_DuiHua)
            if (talk->NPCQuYu == here && CanMeet(here, WorkManager::NameOf(talk->NPCName)))
                WorkManager::AddWorkJinDu_duihua(work.Id, WorkManager::NameOf(talk->NPCName));
        for (const auto& need : work.WList_Goods)
            if (need->GetWay == "索取" && CanMeet(here, need->JiShaGuaiWuName)) Get(*need);
        const auto region = Map_BaseManager::CreateQuYuObjDetailByName(here);
        for (const auto& target : MapManager::CreateQuYuMuBiaoListByQObj(*region)) {
            if (WorkManager::CheckWorkIsDone(work)) return;
            if (target->MType == "任务点_开启" && target->Id == work.Id)
                for (const auto& need : work.WList_Goods)
                    if (need->ShiQuMuBiaoName == target->MName) Get(*need);
            const bool isCamp = target->MType == "聚集点" && region->QZhenYing != side && target->MZhenYing != side;
            const bool isWantedInside =
                target->MType == "副本" &&
                std::ranges::any_of(WorkManager::GetGuaiWuNameListFormWork(here), [&](const Text& name) {
                    return GuanQiaCatalogue::FindEnemy(target->MName, name) != nullptr;
                });
            if (isCamp) target->MNanDu_jujidian = 5;  // as it grows to, for who visits none but the large ones
            if (isCamp || isWantedInside || (target->MType == "任务点_清剿" && target->Id == work.Id)) Fight(*target);
        }
    }
    static void Get(const WorkGoods& need) {
        if (WorkManager::HasGoods(need)) return;
        GoodsManager::AddGoodsOne(GoodsManager::CreateGoodsObjByWork(need.XGName, need.XGImgNo, 1));
    }

    // Nobody of the encounter gets away.
    void Fight(const QuYuMuBiao& target) {
        const auto encounter = GuanQiaManager::CreateGuanQiaByMuBiao(target);
        TanSuo run{.TListWorkNeed = WorkManager::GetWorkNeedListForFire(target.MQuYuName)};
        auto loot = List<Ref<Goods>>::Empty();
        for (const auto& wave : encounter->GRecordList)
            for (const auto& enemy : wave->RGuaiWuFenBuList)
                for (int i = 0; i < enemy->HCount; ++i) {
                    CountForWorks(run, enemy->HName, loot);
                    TryCatch(*enemy);
                }
        GoodsManager::AddGoodsList(loot, {.isHuShiGuoLv = false});
    }
    void TryCatch(const HeroFenBuModel& enemy) {
        for (const auto& work : currCunDang.list_work)
            for (const auto& wanted : work->WList_SuiCong)
                if (wanted->SName == enemy.HName && wanted->SPinJie == enemy.HPinZhi &&
                    !WorkManager::CheckWorkIsDone(*work))
                    HeroManager::AddHeroSaveByHObj(*HeroManager::CreateHeroObjByHName_base(
                        enemy.HName_Base, enemy.HName, enemy.HPinZhi, enemy.HLevel, {1, 1, 1, 1}));
    }

    // In the towns of the other side people stay indoors.
    bool CanMeet(std::string_view quYuName, std::string_view name) {
        const auto region = Map_BaseManager::CreateQuYuObjDetailByName(quYuName);
        if (!region) return false;
        const bool isWelcome = region->QZhenYing.empty() || region->QZhenYing == side;
        return std::ranges::any_of(region->QNPCList,
                                   [&](const auto& person) {
                                       return person->NPCName == name && (isWelcome || person->NPCJianZhuName.empty());
                                   }) ||
               std::ranges::any_of(currCunDang.list_work, [&](const auto& work) {
                   return work->WToQuYu == quYuName && work->WToNPC == Str("?", name);
               });
    }

    // Who has done them all may buy whatever factions sell, but for the best medals.
    void ExpectFriends() {
        for (const FactionRow& faction : tables::factions.Rows()) {
            if (!faction.home.empty() && faction.home != side) continue;
            if (std::ranges::count(tables::bounties.Rows(), faction.name, &BountyRow::faction)) continue;
            int need = tables::regions.Has(faction.name) && tables::regions.Find(faction.name)->city == 2
                           ? ShiLiManager::GetMinShengWangValueByShengWangShou("尊敬")
                           : 0;
            for (const auto& ware : ShiLiCatalogue::GetShop(faction.name)) need = std::max(need, ware.reputation);
            for (const auto& piece : ShiLiCatalogue::GetArmoury(faction.name)) need = std::max(need, piece.reputation);
            EXPECT_GE(ShiLiManager::GetShiLiShengWangBySName(faction.name), need) << side << " " << faction.name;
        }
    }

    void Fail(std::string_view wName, const std::string& why) {
        tried.insert(std::string(wName));
        ADD_FAILURE() << side << "《" << wName << "》" << why;
    }

    const std::string_view side = GetParam();
    std::set<std::string> tried;
};

}  // namespace

TEST_P(EveryWork, CanBeDone) {
    for (int& level = currCunDang.currUserObj->ULevel_jindu; level <= 60; ++level)
        while (GoRound()) {}
    currCunDang.currUserObj->ULevel_jindu = 60;
    ClearDungeons();
    while (GoRound()) {}
    for (const std::string_view name : tables::works.Keys()) {
        const WorkRow* row = WorkTables::Find(name, side);
        if (!row || tried.contains(std::string(name))) continue;
        const auto work = Work_BaseManager::CreateWork_simpleByName(name);
        if (!work->WZhenYing.empty() && work->WZhenYing != side) continue;
        const bool isBehindOther =
            !work->WName_parent.empty() && !User_OtherManager::CheckWorkIsDone(work->WName_parent);
        if (!isBehindOther) ADD_FAILURE() << side << "《" << name << "》没有人给";
    }
    ExpectFriends();
}

TEST_P(EveryWork, OfBoardsAndRingsCanBeDone) {
    currCunDang.currUserObj->ULevel_jindu = 60;
    for (const auto& region : Map_BaseManager::CreateMapQuYuListByMapName("全部"))
        if (!region->QShiLi.empty() && (region->QZhenYing.empty() || region->QZhenYing == side))
            Do(WorkManager::ShuaXinXuanShangWork(region->QName));
    for (int ring = 0; ring < 5; ++ring) {
        Ref<Work> link;
        for (int i = 0; i < 20; ++i) {
            link = Work_BaseManager::CreateWorkBySuiJi_Huan(link);
            ASSERT_TRUE(link);
            Do(link);
        }
    }
}

INSTANTIATE_TEST_SUITE_P(Sides, EveryWork, testing::Values("联盟", "部落"));
