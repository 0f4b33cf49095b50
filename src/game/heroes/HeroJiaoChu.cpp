/*
 * Works out what the player would lose with a hero who is given away, and whom to give when
 * several would do. GetBangDing gathers the ties from the save and from the hero's own record into
 * one text; whether that text is empty steers both the choice in GetKeJiaoChu and the question in
 * AskJiaoChu. These functions write nothing to the save themselves: callers get a text or a hero,
 * and the removal is left to them.
 */
#include "game/heroes/HeroJiaoChu.h"

#include <algorithm>
#include <ranges>
#include <tuple>

#include "catalogues/Hero_BaseManager.h"
#include "core/CunDang.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/heroes/HeroChongWu.h"
#include "game/heroes/HeroNames.h"
#include "game/heroes/HeroRecords.h"
#include "game/heroes/HeroRoster.h"
#include "game/works/WorkManager.h"
#include "game/works/WorkTexts.h"
#include "model/FireFangAn.h"
#include "model/GuaiWu.h"
#include "model/HeroRelated.h"
#include "model/Hero_ZhiYeXunZhang.h"
#include "model/Hero_base.h"
#include "model/Hero_save.h"
#include "model/User.h"
#include "model/Work.h"

std::string HeroManager::GetBangDing(const Hero_save& hObj) {
    const Text& hId = hObj.HId;
    const auto& training = currCunDang.currZuoQiPeiYangObj;
    const auto hunter = GetLieRenOf(hId);
    const auto model = Hero_BaseManager::CreateHero_BaseByXiuZheng(hObj.HName_base);
    const auto isPlaced = [&](const auto& fangAn) { return fangAn->FRecordList.Contains(&FangAnRecord::FHId, hId); };
    List<Text> bound;
    const auto tell = [&](bool isSo, const std::string& what) {
        if (isSo) bound.push_back(what);
    };
    tell(training && training->HId == hId, "正在被培养成坐骑");
    if (hunter) bound.push_back(Str("是", hunter->HName, "的宠物"));
    tell(!hObj.HChongWuId.empty(), "带着宠物");
    tell(std::ranges::any_of(currCunDang.list_FireFangAn, isPlaced), "排在出战方案里");
    tell(CheckIsChuanDaiZhuangBei(hId), "身上穿着装备");
    tell(currCunDang.list_zhiyexunzhang.Contains(&Hero_ZhiYeXunZhang::XPosition, hId), "戴着职业勋章");
    tell(GuaiWu::PlainName(hObj.HName) != hObj.HName, "是变异的");
    tell(!hObj.HSkill_BeiDongMengJing.empty(), "得过翡翠技能");
    tell(!hObj.HSkill_BeiDongWangLing.empty(), "融合过亡灵的被动");
    tell(model->HRongHeCount > 0, "融合过模型");
    // Measured against the template: where that has 3, a hero of 3 is not bound by it and one of 4
    // is.
    tell(hObj.HXueMai > model->HXueMai, "血脉比同类高");
    tell(!hObj.HShengJieQiaoJian.empty(), "有升阶条件");
    // Stays last, since it reads what the lines above have found: experience counts only for a
    // hero whom nothing else binds.
    tell(bound.empty() && (hObj.HJingYan > 0 || hObj.HZhuanYeLevel > 0), "跟着队伍历练过");
    return MyTool::JoinStr(bound, "，");
}

std::string HeroManager::GetWantedBy(const Hero_save& hObj) {
    const bool isCaptive = !GetHeroSaveById(hObj.HId);
    for (const auto& work : currCunDang.list_work) {
        const auto heroes = WorkManager::GetHeroesFor(*work);
        // A captive would do where nobody of the company does.
        const auto waitsForIt = [&](const auto& need) {
            const auto wouldDo = [&](const auto& hero) { return WorkManager::IsWanted(*hero, *need); };
            return WorkManager::IsWanted(hObj, *need) && std::ranges::none_of(heroes, wouldDo);
        };
        // An owned hero counts when GetHeroesFor lists him, a captive when he meets a need that
        // none of those heroes meets. The first such work ends the search.
        if (heroes.Contains(&Hero_save::HId, hObj.HId) ||
            (isCaptive && std::ranges::any_of(work->WList_SuiCong, waitsForIt)))
            return Str("任务《", WorkManager::GetWorkShowName(*work), "》", Red("还要用它"));
    }
    return "";
}

std::string HeroManager::GetSunShi(const Hero_save& hObj) {
    const std::string binding = GetBangDing(hObj), wanted = GetWantedBy(hObj);
    // Each part brings its own line break, so two empty parts leave an empty text.
    return Str(binding.empty() ? "" : Str("\n它", Red(binding)), wanted.empty() ? "" : "\n" + wanted);
}

Ref<Hero_save> HeroManager::GetKeJiaoChu(const std::function<bool(const Hero_save& hObj)>& fits) {
    List<Ref<Hero_save>> able;
    std::ranges::copy_if(currCunDang.list_HeroSave | std::views::reverse, std::back_inserter(able),
                         [&](const auto& hObj) { return fits(*hObj); });
    // Compared from left to right, with false before true: an unbound hero of rank 2 goes before a
    // bound one of rank 1. min_element keeps the first of equals, which is why the list was copied
    // in reverse.
    const auto least = std::ranges::min_element(able, {}, [](const auto& hObj) {
        return std::tuple(!GetBangDing(*hObj).empty(), hObj->HPinJie, hObj->HLevel);
    });
    return least == able.end() ? nullptr : *least;
}

std::string HeroManager::AskShouFu(std::string_view name, const std::function<bool(const Hero_save& hObj)>& fits) {
    const auto& prison = currCunDang.currFuLuSetModel;
    const bool isCaptive =
        prison && std::ranges::any_of(prison->list_fulu, [&](const auto& hObj) { return fits(*hObj); });
    return isCaptive ? Str(name, "关在俘虏收容所里，先收服") : "";
}

std::string HeroManager::AskJiaoChu(const Hero_save& hObj) {
    constexpr int kDear = 3;  // ranks: each costs a scroll, or a medal
    std::string binding = GetBangDing(hObj);
    // Rank speaks only where no tie does: an unbound hero of rank 3 gives "有 3 阶" and so a
    // question, one of rank 2 gives none.
    if (binding.empty() && hObj.HPinJie >= kDear) binding = Str("有 ", hObj.HPinJie, " 阶");
    return binding.empty() ? "" : Str(GetHeroShowName(hObj, true), Red(binding), "，交出去就回不来了，确定吗？");
}
