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
#include "model/FireFangAn.h"
#include "model/GuaiWu.h"
#include "model/Hero_save.h"

namespace {

const std::string kNoFighter = Str("找不到可出战的随从！", Olive("(如果随从在阵，可能是血量不足)"));

std::string CheckIsHome(const Ref<FireFangAn>& fangAn) {
    for (const auto& hObj : HeroManager::GetHeroSaveListFromFangAn(fangAn))
        if (HeroManager::CheckIsPaiQian(*hObj))
            return HeroManager::GetHeroShowName(*hObj, true) + "已经被派遣出去，无法参加战斗！";
    return "";
}

std::string CheckHasPlaced(const Ref<FireFangAn>& fangAn) {
    if (!fangAn) return "找不到方案！";
    return fangAn->FRecordList.empty() ? "找不到可出战的人选！" : CheckIsHome(fangAn);
}

// Of a famous name a party has one. The empty text: he may go.
std::string CheckChongMing(const Hero_save& hObj, std::set<std::string_view>& famous) {
    return hObj.HPinJie < HeroManager::kFamous || famous.insert(GuaiWu::PlainName(hObj.HName)).second
               ? ""
               : "队伍中不允许出现两个3阶或以上同名随从：" + HeroManager::GetHeroShowName(hObj, true);
}

}  // namespace

Ref<Hero_save> HeroManager::GetDaiBuDong() {
    const auto party = GetHeroSaveListCurrFangAn();
    const auto found = std::ranges::find_if(party, [](const auto& hObj) { return !CheckTooStrong(*hObj).empty(); });
    return found == party.end() ? nullptr : *found;
}

std::string HeroManager::CheckCanDongShen() {
    const auto zhuJue = GetHeroSaveZhuJue();
    return zhuJue->HIsSiWang == 1 ? Str(zhuJue->HName, "倒下了，先去旅店住一晚！") : "";
}

std::string HeroManager::CheckCanChuZhan(std::string_view xianDingSortStr) {
    const auto fangAn = FireFangAnManager::GetCurrFireFangAn();
    if (!fangAn) return "找不到方案！";
    if (fangAn->FRecordList.empty()) return kNoFighter;
    if (const std::string away = CheckIsHome(fangAn); !away.empty()) return away;

    List<Text> allowed = MyTool::GetStringListByStr(xianDingSortStr);
    if (!allowed.empty()) allowed.push_back(ZhongZu::其它);
    const auto zhuJue = GetHeroSaveZhuJue();

    std::set<std::string_view> famous;
    int fighters = 0, mercenaries = 0;
    bool isZhuJueThere = false;
    for (const auto& hObj : GetHeroSaveListFromFangAn(fangAn)) {
        if (hObj->HIsGuYongBing == 1) {
            if (const std::string tooStrong = CheckTooStrong(*hObj); !tooStrong.empty()) return tooStrong;
            ++mercenaries;
            continue;
        }
        const bool isZhuJue = hObj == zhuJue;
        if (!allowed.empty() && !isZhuJue && !allowed.Contains(hObj->HSort))
            return Str("关卡限定《", Blue(xianDingSortStr), "》出战");
        if (const std::string twice = CheckChongMing(*hObj, famous); !twice.empty()) return twice;
        if (hObj->HName_base == "测试模型" || hObj->HName_base == "训练假人") return "队伍中有不可参战的模型！";
        if (const std::string tooStrong = CheckTooStrong(*hObj); !tooStrong.empty()) return tooStrong;
        if (hObj->HCurrPrecent_Xue < 21 || hObj->HIsSiWang == 1) continue;
        ++fighters;
        isZhuJueThere |= isZhuJue;
    }
    if (!isZhuJueThere && allowed.empty()) return Str("主角必须参战！", Olive("(如果主角在阵，可能是血量不足)"));
    if (mercenaries > 1) return "最多只能有一名雇佣兵参战";
    if (fighters == 0) return kNoFighter;
    if (FireFangAnManager::CheckLingDaoLiIsYiChu(fangAn)) return "当前方案的领导力溢出！";
    return "";
}

std::string HeroManager::CheckCanChuZhanForWork(std::string_view workName) {
    const auto fangAn = FireFangAnManager::GetCurrFireFangAn();
    if (const std::string refusal = CheckHasPlaced(fangAn); !refusal.empty()) return refusal;
    const size_t placed = fangAn->FRecordList.size();
    if (workName == "暗巷的命令" && placed > 1) return "暗巷的命令任务要求，只能派一名随从出战！";
    if (workName != "烟囱的烙印") return "";
    if (placed > 2) return "烟囱的烙印任务要求，只能派主角和一名随从出战！";
    const auto party = GetHeroSaveListFromFangAn(fangAn);
    const bool isZhuJueThere = std::ranges::any_of(party, [](const auto& hObj) { return CheckIsZhuJue(hObj->HId); });
    return isZhuJueThere ? "" : "烟囱的烙印任务要求，主角必须参战！";
}

std::string HeroManager::CheckCanChuZhanForShenYuan() {
    const auto fangAn = FireFangAnManager::GetCurrFireFangAn();
    if (const std::string refusal = CheckHasPlaced(fangAn); !refusal.empty()) return refusal;
    std::set<std::string_view> famous;
    for (const auto& hObj : GetHeroSaveListFromFangAn(fangAn)) {
        if (CheckIsZhuJue(hObj->HId)) continue;
        if (hObj->HIsGuYongBing == 1) return "不允许雇佣兵出战";
        if (const std::string twice = CheckChongMing(*hObj, famous); !twice.empty()) return twice;
        const bool isAllowed =
            hObj->HName_base == "黄昏之王无眠"
                ? hObj->HSkill_BeiDoneStr.find("古神赐福") != Text::npos
                : hObj->HSort == ZhongZu::虫 || hObj->HSort == ZhongZu::机械 || hObj->HSort == ZhongZu::元素;
        if (!isAllowed) return "限定种族 虫、机械、元素 出战！";
    }
    return FireFangAnManager::CheckLingDaoLiIsYiChu(fangAn) ? "当前方案的领导力溢出！" : "";
}

Ref<Hero_save> HeroManager::CloneForFangAn(std::string_view hId, const Ref<FireFangAn>& fangAn) {
    const auto hero = MyTool::CloneObj(GetHeroSaveById(hId));
    if (!hero || hero->HShengJieQiaoJian.empty()) return hero;
    List<Text> missing = MyTool::GetStringListByStr(hero->HShengJieQiaoJian);
    for (const auto& other : GetHeroSaveListFromFangAn(fangAn))
        if (const auto sort = std::ranges::find(missing, other->HSort); sort != missing.end()) missing.erase(sort);
    if (missing.empty()) ++hero->HPinJie;
    return hero;
}
