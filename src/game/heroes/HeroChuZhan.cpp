/*
 * Decides whether the current plan may go out: to a fight that may be limited by sort, to a task
 * with a cap on numbers, or to a fight for fixed sorts. Each check first makes sure that somebody
 * is placed, then returns the text of the first broken rule, or an empty one if the party may go.
 * The order of the rules therefore decides which message the player sees. CloneForFangAn stands
 * apart and yields a copy of a hero whose grade may rise with the plan's members.
 */
#include "game/heroes/HeroChuZhan.h"

#include <algorithm>
#include <set>

#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/Kinds.h"
#include "game/heroes/FireFangAnManager.h"
#include "game/heroes/HeroNames.h"
#include "game/heroes/HeroRoster.h"
#include "game/heroes/HeroShangZhen.h"
#include "game/heroes/HeroXingDong.h"
#include "game/player/UserManager.h"
#include "model/FireFangAn.h"
#include "model/GuaiWu.h"
#include "model/Hero_save.h"

namespace {

constexpr const char* kNobody = "找不到可出战的人选！";

using Party = List<Ref<Hero_save>>;

// Of a famous name a party has one. The empty text: he may go.
std::string CheckChongMing(const Hero_save& hObj, std::set<std::string_view>& famous) {
    // Below kFamous the name is not even recorded, so low heroes may share one. From that grade
    // on, the second insert of a plain name fails and gives the refusal.
    return hObj.HPinJie < HeroManager::kFamous || famous.insert(GuaiWu::PlainName(hObj.HName)).second
               ? ""
               : "队伍中不允许出现两个3阶或以上同名随从：" + HeroManager::GetHeroShowName(hObj, true);
}

// Callers may use the plan's pointer once this has returned an empty text.
std::string CheckHasPlaced(std::string_view nobody) {
    const auto fangAn = FireFangAnManager::GetCurrFireFangAn();
    return !fangAn ? "找不到方案！" : std::string(fangAn->FRecordList.empty() ? nobody : "");
}

// Reaching the maximum exactly is allowed: 30 of 30 passes, 31 does not.
std::string CheckLingDaoLi() {
    return UserManager::GetTotLingDaoLi() > UserManager::GetMaxLingDaoLi() ? "当前方案的领导力溢出！" : "";
}

}  // namespace

std::string HeroManager::CheckCanChuZhan(std::string_view xianDingSortStr) {
    if (std::string none = CheckHasPlaced(kNoFighter); !none.empty()) return none;
    List<Text> allowed = MyTool::GetStringListByStr(xianDingSortStr);
    // Under a limit this sort is let in as well. An empty list must stay empty, since that means
    // no limit.
    if (!allowed.empty()) allowed.push_back(ZhongZu::其它);
    const auto zhuJue = GetHeroSaveZhuJue();

    std::set<std::string_view> famous;
    int fighters = 0, mercenaries = 0;
    bool isZhuJueThere = false;
    for (const auto& hObj : GetHeroSaveListCurrFangAn()) {
        const std::string tooStrong = CheckTooStrong(*hObj);
        if (hObj->HIsGuYongBing == 1) {
            if (!tooStrong.empty()) return tooStrong;
            ++mercenaries;
            // A mercenary skips the rules on sort, name and dispatch, and does not count as a
            // fighter, so he cannot go alone.
            continue;
        }
        if (CheckIsPaiQian(*hObj)) return GetHeroShowName(*hObj, true) + "已经被派遣出去，无法参加战斗！";
        if (!allowed.empty() && hObj != zhuJue && !allowed.Contains(hObj->HSort))
            return Str("关卡限定《", Blue(xianDingSortStr), "》出战");
        if (std::string twice = CheckChongMing(*hObj, famous); !twice.empty()) return twice;
        if (hObj->HName_base == "测试模型" || hObj->HName_base == "训练假人") return "队伍中有不可参战的模型！";
        if (!tooStrong.empty()) return tooStrong;
        // At 20 he is passed over rather than refused, at 21 he fights. The rules above have
        // already been applied, so even a hero too weak to fight can stop the party.
        if (hObj->HCurrPrecent_Xue < 21 || hObj->HIsSiWang == 1) continue;
        ++fighters;
        isZhuJueThere |= hObj == zhuJue;
    }
    // A stage limited by sort can be fought without the main hero.
    if (!isZhuJueThere && allowed.empty()) return Str("主角必须参战！", Olive("(如果主角在阵，可能是血量不足)"));
    if (mercenaries > 1) return "最多只能有一名雇佣兵参战";
    if (fighters == 0) return kNoFighter;
    return CheckLingDaoLi();
}

std::string HeroManager::CheckCanChuZhanForWork(std::string_view workName, size_t most, bool isLed) {
    if (std::string none = CheckHasPlaced(kNobody); !none.empty()) return none;
    if (FireFangAnManager::GetCurrFireFangAn()->FRecordList.size() > most)
        return Str(workName, "任务要求，只能派", isLed ? "主角和" : "", "一名随从出战！");
    const bool isThere = !isLed || GetHeroSaveListCurrFangAn().Contains(GetHeroSaveZhuJue());
    return isThere ? "" : Str(workName, "任务要求，主角必须参战！");
}

std::string HeroManager::CheckCanChuZhanForShenYuan() {
    if (std::string none = CheckHasPlaced(kNobody); !none.empty()) return none;
    std::set<std::string_view> famous;
    for (const auto& hObj : GetHeroSaveListCurrFangAn()) {
        // The main hero is exempt from the limit on sorts and from the rule on names.
        if (CheckIsZhuJue(hObj->HId)) continue;
        if (hObj->HIsGuYongBing == 1) return "不允许雇佣兵出战";
        if (std::string twice = CheckChongMing(*hObj, famous); !twice.empty()) return twice;
        // For this one model the passive decides alone, whatever its sort.
        const bool isAllowed =
            hObj->HName_base == "黄昏之王无眠"
                ? hObj->HSkill_BeiDoneStr.find("古神赐福") != Text::npos
                : hObj->HSort == ZhongZu::虫 || hObj->HSort == ZhongZu::机械 || hObj->HSort == ZhongZu::元素;
        if (!isAllowed) return "限定种族 虫、机械、元素 出战！";
    }
    return CheckLingDaoLi();
}

Ref<Hero_save> HeroManager::CloneForFangAn(std::string_view hId, const Ref<FireFangAn>& fangAn) {
    const auto hero = MyTool::CloneObj(GetHeroSaveById(hId));
    if (!hero || hero->HShengJieQiaoJian.empty()) return hero;
    List<Text> missing = MyTool::GetStringListByStr(hero->HShengJieQiaoJian);
    // Each member strikes off one entry at most, so a sort listed twice needs two members of it.
    for (const auto& other : GetHeroSaveListFromFangAn(fangAn))
        if (const auto sort = std::ranges::find(missing, other->HSort); sort != missing.end()) missing.erase(sort);
    // Only the copy is raised; the hero in the roster keeps his grade.
    if (missing.empty()) ++hero->HPinJie;
    return hero;
}
