#include "game/works/WorkManager.h"

#include <algorithm>

#include "core/CunDang.h"
#include "core/MyTool.h"
#include "game/Kinds.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsKeYong.h"
#include "game/heroes/HeroJiaoChu.h"
#include "game/heroes/HeroRecords.h"
#include "game/heroes/HeroRoster.h"
#include "game/player/User_OtherManager.h"
#include "model/Goods.h"
#include "model/GuaiWu.h"
#include "model/Hero_save.h"
#include "model/Work.h"

namespace {

// Copies of the records, too.
template <class T>
void CloneAll(List<Ref<T>>& list) {
    for (Ref<T>& each : list) each = MyTool::CloneObj(each);
}

bool IsMet(const Ref<WorkJiSha>& kill) { return kill->XCount_done >= kill->XCount_need; }
bool IsMet(const Ref<WorkDuiHua>& talk) { return talk->IsDuiHua != 0; }
bool IsMet(const Ref<WorkGoods>& goods) { return WorkManager::HasGoods(*goods); }
template <class T>
bool AreMet(const List<Ref<T>>& needs) {
    return std::ranges::all_of(needs, [](const Ref<T>& need) { return IsMet(need); });
}
bool HasHeroes(const Work& work) { return WorkManager::GetHeroesFor(work).size() == work.WList_SuiCong.size(); }

bool Fits(const Hero_save& hero, const WorkSuiCong& need) {
    return GuaiWu::PlainName(hero.HName) == need.SName && hero.HPinJie >= need.SPinJie &&
           hero.HZiZhi_xue >= need.SZiZhi_xue_min && hero.HZiZhi_fa >= need.SZiZhi_lan_min &&
           hero.HZiZhi_gong >= need.SZiZhi_gong_min && hero.HZiZhi_fang >= need.SZiZhi_fang_min;
}

}  // namespace

Ref<Work> WorkManager::GetWorkObjById(std::string_view wId) { return currCunDang.list_work.Find(&Work::Id, wId); }

Ref<Work> WorkManager::GetWorkObjByWName(std::string_view wName) {
    return currCunDang.list_work.Find(&Work::WName, wName);
}

Ref<Work> WorkManager::CloneWork(const Work& wObj, bool isClearDoneMsg) {
    const auto work = New<Work>(wObj);
    CloneAll(work->WList_JiSha);
    CloneAll(work->WList_Goods);
    CloneAll(work->WList_SuiCong);
    CloneAll(work->WList_DuiHua);
    work->WHuSongObj = MyTool::CloneObj(wObj.WHuSongObj);
    work->WJiangLiObj = MyTool::CloneObj(wObj.WJiangLiObj);
    if (work->WJiangLiObj) {
        auto& reward = work->WJiangLiObj->WGoods;
        if (reward.IsNull()) reward = List<Ref<Goods>>::Empty();
        for (auto& goods : reward) goods = GoodsManager::CloneGoodsObj(goods);
    }
    if (isClearDoneMsg) {
        for (const auto& kill : work->WList_JiSha) kill->XCount_done = 0;
        for (const auto& talk : work->WList_DuiHua) talk->IsDuiHua = 0;
    }
    return work;
}

bool WorkManager::CheckWorkIsDone(const Work& wObj) {
    const std::string_view type = wObj.WType;
    if (type == WorkType::猎杀) return AreMet(wObj.WList_JiSha);
    if (type == WorkType::清剿) return AreMet(wObj.WList_JiSha) && AreMet(wObj.WList_Goods);
    if (type == WorkType::对话) return AreMet(wObj.WList_DuiHua);
    if (type == WorkType::捕捉) return HasHeroes(wObj);
    if (type == WorkType::护送) return wObj.WHuSongObj && wObj.WHuSongObj->HIsDone != 0;
    constexpr std::string_view kGoods[] = {WorkType::运送, WorkType::开启, WorkType::夺取, WorkType::收集,
                                           WorkType::索取};
    return std::ranges::count(kGoods, type) == 0 || (AreMet(wObj.WList_Goods) && HasHeroes(wObj));
}

bool WorkManager::IsWanted(const Hero_save& hero, const WorkSuiCong& need) {
    return Fits(hero, need) && HeroManager::CheckCanFangQi(hero).empty() &&
           !HeroManager::CheckIsChuanDaiZhuangBei(hero.HId);
}

List<Ref<Hero_save>> WorkManager::GetHeroesFor(const Work& wObj) {
    auto chosen = List<Ref<Hero_save>>::Empty();
    for (const auto& need : wObj.WList_SuiCong) {
        const auto hero = HeroManager::GetKeJiaoChu([&](const Hero_save& each) {
            return IsWanted(each, *need) && !chosen.Contains(&Hero_save::HId, each.HId);
        });
        if (hero) chosen.push_back(hero);
    }
    return chosen;
}

bool WorkManager::HasGoods(const WorkGoods& need) { return GetGoodsCount(need) >= need.XGCount_need; }

Ref<Goods> WorkManager::GetStackFor(const WorkGoods& need) {
    Ref<Goods> largest;
    for (const auto& gObj : currCunDang.list_goods_baoguo)
        if (gObj->GName == need.XGName && GoodsManager::CanSpend(*gObj) && (!largest || gObj->GCount > largest->GCount))
            largest = gObj;
    return largest;
}

int WorkManager::GetGoodsCount(const WorkGoods& need) {
    const auto stack = GetStackFor(need);
    if (!stack) return 0;
    int entrusted = 0;
    for (const auto& work : currCunDang.list_work)
        if (work->WType == WorkType::运送)
            for (const auto& other : work->WList_Goods)
                if (other->XGName == need.XGName && &*other != &need) entrusted += other->XGCount_need;
    return std::max(stack->GCount - entrusted, 0);
}

std::string WorkManager::WhyNotFree(const WorkGoods& need) {
    const int missing = need.XGCount_need - GetGoodsCount(need);
    if (missing <= 0) return "";
    const std::string why =
        GoodsManager::GetZaiNa([&](const Goods& gObj) { return gObj.GName == need.XGName; }, missing);
    if (!why.empty()) return need.XGName + why;
    // What was entrusted to the player comes only with its work: nobody finds it anywhere.
    const auto asksForIt = [&](const auto& work) {
        return std::ranges::any_of(work->WList_Goods, [&](const auto& each) { return &*each == &need; });
    };
    const bool isLost = need.GetWay == "运送" && std::ranges::any_of(currCunDang.list_work, asksForIt);
    return isLost ? Str(need.XGName, "不见了，放弃任务以后可以再接") : "";
}

std::string WorkManager::WhyNotFree(const WorkSuiCong& need) {
    std::string why;
    for (const auto& hero : currCunDang.list_HeroSave) {
        if (IsWanted(*hero, need)) return "";
        if (!Fits(*hero, need)) continue;
        const std::string refusal = HeroManager::CheckCanFangQi(*hero);
        const char* dressed = HeroManager::IsDressed(hero->HId) ? "身上还穿着装备" : "没换上的装备方案里还有装备";
        why = Str(need.SName, "在队伍里：", refusal.empty() ? dressed : refusal);
    }
    return why.empty() ? HeroManager::AskShouFu(need.SName, [&](const auto& hero) { return Fits(hero, need); }) : why;
}

bool WorkManager::IsMissing(const WorkGoods& need) { return !HasGoods(need) && WhyNotFree(need).empty(); }
bool WorkManager::IsMissing(const WorkSuiCong& need) {
    const auto isWanted = [&](const auto& hero) { return IsWanted(*hero, need); };
    return WhyNotFree(need).empty() && std::ranges::none_of(currCunDang.list_HeroSave, isWanted);
}

bool WorkManager::CheckCanJieShouWork(std::string_view workName) {
    return !User_OtherManager::CheckWorkIsDone(workName) && !CheckHasWork(workName);
}

Ref<Goods> WorkManager::FindRenWuJuanZhou(std::string_view workName) {
    const auto& bag = currCunDang.list_goods_baoguo;
    const auto found = std::ranges::find_if(
        bag, [&](const Ref<Goods>& gObj) { return gObj->GName_base == "任务卷轴" && gObj->GFuJiaMsg == workName; });
    return found == bag.end() ? nullptr : *found;
}

bool WorkManager::CheckCanGetRenWuJuanZhou(std::string_view workName) {
    return CheckCanJieShouWork(workName) && !FindRenWuJuanZhou(workName);
}
