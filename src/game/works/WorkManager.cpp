/*
 * Answers what state the player's works are in: held, fulfilled or free to take. Whether a work is
 * fulfilled depends on its type, which picks the needs that count. Kills, talks and escorts carry
 * their progress in the work itself, while goods and heroes are counted from what the player owns
 * at that moment, so such a work can become unfulfilled again. CloneWork keeps copies apart from
 * their source, so that progress in one doesn't show in the other.
 */
#include "game/works/WorkManager.h"

#include <algorithm>
#include <ranges>

#include "core/CunDang.h"
#include "core/MyTool.h"
#include "game/Kinds.h"
#include "game/goods/GoodsCunChu.h"
#include "game/heroes/HeroRecords.h"
#include "game/heroes/HeroRoster.h"
#include "game/player/User_OtherManager.h"
#include "model/Goods.h"
#include "model/Hero_save.h"
#include "model/Work.h"

namespace {

// Copies of the records, too.
template <class T>
void CloneAll(List<Ref<T>>& list) {
    // Through the reference each entry in the list is replaced by its clone; a loop by value would
    // leave the old records in place.
    for (Ref<T>& each : list) each = MyTool::CloneObj(each);
}

bool IsMet(const Ref<WorkJiSha>& kill) { return kill->XCount_done >= kill->XCount_need; }
bool IsMet(const Ref<WorkDuiHua>& talk) { return talk->IsDuiHua != 0; }
bool IsMet(const Ref<WorkGoods>& goods) { return WorkManager::HasGoods(*goods); }
template <class T>
bool AreMet(const List<Ref<T>>& needs) {
    // An empty list counts as met, so a work that has no needs of a kind isn't held up by it.
    return std::ranges::all_of(needs, [](const Ref<T>& need) { return IsMet(need); });
}

}  // namespace

Ref<Work> WorkManager::GetWorkObjById(std::string_view wId) { return currCunDang.list_work.Find(&Work::Id, wId); }

Ref<Work> WorkManager::GetWorkObjByWName(std::string_view wName) {
    return currCunDang.list_work.Find(&Work::WName, wName);
}

Ref<Work> WorkManager::CloneWork(const Work& wObj, bool isClearDoneMsg) {
    // This copies the work but still shares the records it refers to. The steps below replace them
    // one by one.
    const auto work = New<Work>(wObj);
    CloneAll(work->WList_JiSha);
    CloneAll(work->WList_Goods);
    CloneAll(work->WList_SuiCong);
    CloneAll(work->WList_DuiHua);
    work->WHuSongObj = MyTool::CloneObj(wObj.WHuSongObj);
    work->WJiangLiObj = MyTool::CloneObj(wObj.WJiangLiObj);
    if (work->WJiangLiObj) {
        auto& reward = work->WJiangLiObj->WGoods;
        // A null list of goods becomes an empty one, so the copy's reward can be walked through
        // without a check.
        if (reward.IsNull()) reward = List<Ref<Goods>>::Empty();
        for (auto& goods : reward) goods = GoodsManager::CloneGoodsObj(goods);
    }
    if (isClearDoneMsg) {
        // Only kills and talks are set back here. Needs for goods and heroes store no progress, as
        // they are measured against what the player has.
        for (const auto& kill : work->WList_JiSha) kill->XCount_done = 0;
        for (const auto& talk : work->WList_DuiHua) talk->IsDuiHua = 0;
    }
    return work;
}

// Lists that don't belong to the type are ignored, even if they hold unmet needs.
bool WorkManager::CheckWorkIsDone(const Work& wObj) {
    const std::string_view type = wObj.WType;
    if (type == WorkType::猎杀) return AreMet(wObj.WList_JiSha);
    if (type == WorkType::清剿) return AreMet(wObj.WList_JiSha) && AreMet(wObj.WList_Goods);
    if (type == WorkType::对话) return AreMet(wObj.WList_DuiHua);
    // One hero is chosen at most for each need, so equal sizes mean that all needs are covered.
    if (type == WorkType::捕捉) return GetHeroesFor(wObj).size() == wObj.WList_SuiCong.size();
    if (type == WorkType::护送) return wObj.WHuSongObj && wObj.WHuSongObj->HIsDone != 0;
    constexpr std::string_view kGoods[] = {WorkType::运送, WorkType::开启, WorkType::夺取, WorkType::收集,
                                           WorkType::索取};
    // A type that isn't named anywhere here has nothing to check and counts as done.
    return std::ranges::count(kGoods, type) == 0 || AreMet(wObj.WList_Goods);
}

bool WorkManager::IsWanted(const Hero_save& hero, const WorkSuiCong& need) {
    // Name and grade must match exactly, while the four talents are lower limits. A hero that
    // can't be given up or still wears equipment doesn't count.
    return hero.HName == need.SName && hero.HPinJie == need.SPinJie && hero.HZiZhi_xue >= need.SZiZhi_xue_min &&
           hero.HZiZhi_fa >= need.SZiZhi_lan_min && hero.HZiZhi_gong >= need.SZiZhi_gong_min &&
           hero.HZiZhi_fang >= need.SZiZhi_fang_min && HeroManager::CheckCanFangQi(hero).empty() &&
           !HeroManager::CheckIsChuanDaiZhuangBei(hero.HId);
}

List<Ref<Hero_save>> WorkManager::GetHeroesFor(const Work& wObj) {
    auto chosen = List<Ref<Hero_save>>::Empty();
    if (wObj.WType != WorkType::捕捉) return chosen;
    // A view from the end of the save's list, without copying it: where several heroes fit, the
    // one added last is taken.
    const auto newestFirst = currCunDang.list_HeroSave | std::views::reverse;
    for (const auto& need : wObj.WList_SuiCong) {
        // A hero already chosen is passed over. Two equal needs therefore take two heroes, and
        // with only one the result is shorter than the list of needs.
        const auto hero = std::ranges::find_if(
            newestFirst, [&](const auto& each) { return IsWanted(*each, *need) && !chosen.Contains(each); });
        if (hero != newestFirst.end()) chosen.push_back(*hero);
    }
    return chosen;
}

int WorkManager::GetGoodsCount(const WorkGoods& need) {
    const auto stack = GoodsManager::GetStack(need.XGName);
    // No stack in store means 0, not an error.
    return stack ? stack->GCount : 0;
}

bool WorkManager::HasGoods(const WorkGoods& need) { return GetGoodsCount(need) >= need.XGCount_need; }

// A work that was done once can't be accepted again, nor can one that is still held.
bool WorkManager::CheckCanJieShouWork(std::string_view workName) {
    return !User_OtherManager::CheckWorkIsDone(workName) && !CheckHasWork(workName);
}

Ref<Goods> WorkManager::FindRenWuJuanZhou(std::string_view workName) {
    const auto& bag = currCunDang.list_goods_baoguo;
    // All such scrolls share the same base name. Which work one belongs to stands in its extra
    // text, so both have to match.
    const auto found = std::ranges::find_if(
        bag, [&](const Ref<Goods>& gObj) { return gObj->GName_base == "任务卷轴" && gObj->GFuJiaMsg == workName; });
    return found == bag.end() ? nullptr : *found;
}

bool WorkManager::CheckCanGetRenWuJuanZhou(std::string_view workName) {
    // A scroll in the bag already stands for the work, so no second one is given out until it is
    // used or gone.
    return CheckCanJieShouWork(workName) && !FindRenWuJuanZhou(workName);
}
