#include "game/heroes/HeroChuZhan.h"

#include <algorithm>
#include <functional>
#include <set>

#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/Kinds.h"
#include "game/heroes/FireFangAnManager.h"
#include "game/heroes/HeroChongWu.h"
#include "game/heroes/HeroNames.h"
#include "game/heroes/HeroRoster.h"
#include "game/heroes/HeroShangZhen.h"
#include "game/heroes/HeroShuXing.h"
#include "game/heroes/HeroXingDong.h"
#include "game/player/UserManager.h"
#include "model/FireFangAn.h"
#include "model/GuaiWu.h"
#include "model/Hero_save.h"

namespace {

const std::string kNoFighter = Str("找不到可出战的随从！", Olive("(如果随从在阵，可能是血量不足)"));

using Party = List<Ref<Hero_save>>;

std::string CheckPaiQian(const Hero_save& hObj) {
    return HeroManager::CheckIsPaiQian(hObj)
               ? HeroManager::GetHeroShowName(hObj, true) + "已经被派遣出去，无法参加战斗！"
               : "";
}

// Of a famous name a party has one. The empty text: he may go.
std::string CheckChongMing(const Hero_save& hObj, std::set<std::string_view>& famous) {
    return hObj.HPinJie < HeroManager::kFamous || famous.insert(GuaiWu::PlainName(hObj.HName)).second
               ? ""
               : "队伍中不允许出现两个3阶或以上同名随从：" + HeroManager::GetHeroShowName(hObj, true);
}

// Whom a place wants, and who of them isn't let in.
std::string TellXianDing(const std::string& wanted, const Party& party, const HeroManager::Gate& gate) {
    List<Text> names;
    for (const auto& hObj : party)
        if (!gate(*hObj)) names.push_back(hObj->HName);
    return Str(wanted, "\n", MyTool::JoinStr(names, "、"), "进不去，要先下阵");
}

std::string CheckHasPlaced(std::string_view nobody) {
    const auto fangAn = FireFangAnManager::GetCurrFireFangAn();
    return !fangAn ? "找不到方案！" : std::string(fangAn->FRecordList.empty() ? nobody : "");
}

// What is wrong with them, a line each, and whether those who are left can be led.
List<Text> CheckEach(const Party& party, const std::function<std::string(const Hero_save&)>& check) {
    List<Text> why;
    int lingDaoLi = 0;
    for (const auto& hObj : party) {
        const std::string fault = check(*hObj);
        if (fault.empty()) lingDaoLi += HeroManager::JiSuanLingDaoLi(*hObj);
        for (const Text& line : MyTool::GetStringListByStr(fault, false, '\n'))
            if (!why.Contains(line)) why.push_back(line);
    }
    if (lingDaoLi > UserManager::GetMaxLingDaoLi()) why.push_back("当前方案的领导力溢出！");
    return why;
}

}  // namespace

List<Ref<Hero_save>> HeroManager::GetTongXing(const Gate& gate) {
    Party party = GetHeroSaveListCurrFangAn();
    std::erase_if(party, [&](const auto& hObj) {
        return !gate(*hObj) || CheckIsPaiQian(*hObj) || (hObj->HIsSiWang == 1 && hObj->HIsGuYongBing == 1);
    });
    for (const auto& hunter : Party(party))
        if (const auto beast = GetGenSuiZhe(*hunter); beast && !party.Contains(beast)) party.push_back(beast);
    return party;
}

List<Ref<Hero_save>> HeroManager::GetDaiBuDong() {
    Party party = GetHeroSaveListCurrFangAn();
    std::erase_if(party, [](const auto& hObj) { return CheckTooStrong(*hObj).empty(); });
    return party;
}

std::string HeroManager::CheckCanDongShen() {
    const auto zhuJue = GetHeroSaveZhuJue();
    return zhuJue->HIsSiWang == 1 ? Str(zhuJue->HName, "倒下了，先去旅店住一晚！") : "";
}

std::string HeroManager::CheckCanChuZhan(std::string_view xianDingSortStr) {
    if (std::string none = CheckHasPlaced(kNoFighter); !none.empty()) return none;
    List<Text> allowed = MyTool::GetStringListByStr(xianDingSortStr);
    if (!allowed.empty()) allowed.push_back(ZhongZu::其它);
    const auto party = GetHeroSaveListCurrFangAn();
    const auto zhuJue = GetHeroSaveZhuJue();
    const auto isAllowed = [&](const Hero_save& hObj) {
        return allowed.empty() || hObj.HIsGuYongBing == 1 || &hObj == &*zhuJue || allowed.Contains(hObj.HSort);
    };

    std::set<std::string_view> famous;
    List<Text> why = CheckEach(party, [&](const Hero_save& hObj) -> std::string {
        if (std::string away = CheckPaiQian(hObj); !away.empty()) return away;
        if (hObj.HIsGuYongBing == 1) return CheckTooStrong(hObj);
        if (!isAllowed(hObj)) return TellXianDing(Str("关卡限定《", Blue(xianDingSortStr), "》出战"), party, isAllowed);
        if (std::string twice = CheckChongMing(hObj, famous); !twice.empty()) return twice;
        if (hObj.HName_base == "测试模型" || hObj.HName_base == "训练假人") return "队伍中有不可参战的模型！";
        return CheckTooStrong(hObj);
    });

    Party fighters = party;
    std::erase_if(fighters, [](const auto& hObj) {
        return hObj->HIsGuYongBing == 1 || hObj->HCurrPrecent_Xue < 21 || hObj->HIsSiWang == 1;
    });
    if (allowed.empty() && !fighters.Contains(zhuJue)) {
        why.push_back(Str("主角必须参战！", Olive("(如果主角在阵，可能是血量不足)")));
        if (std::string fallen = CheckCanDongShen(); !fallen.empty()) why.push_back(fallen);
    } else if (fighters.empty()) {
        why.push_back(kNoFighter);
    }
    if (std::ranges::count(party, 1, [](const auto& hObj) { return hObj->HIsGuYongBing; }) > 1)
        why.push_back("最多只能有一名雇佣兵参战");
    return MyTool::JoinStr(why, "\n");
}

std::string HeroManager::CheckCanChuZhanForFew(std::string_view workName, size_t most, bool isLed) {
    if (std::string none = CheckHasPlaced("找不到可出战的人选！"); !none.empty()) return none;
    const auto party = GetHeroSaveListCurrFangAn();
    List<Text> why = CheckEach(party, CheckPaiQian);
    if (party.size() > most) why.push_back(Str(workName, "任务要求，只能派", isLed ? "主角和" : "", "一名随从出战！"));
    if (isLed && !party.Contains(GetHeroSaveZhuJue())) why.push_back(Str(workName, "任务要求，主角必须参战！"));
    return MyTool::JoinStr(why, "\n");
}

std::string HeroManager::CheckCanChuZhanForShenYuan() {
    if (std::string none = CheckHasPlaced("找不到可出战的人选！"); !none.empty()) return none;
    const auto party = GetHeroSaveListCurrFangAn();
    const auto isAllowed = [](const Hero_save& hObj) {
        if (CheckIsZhuJue(hObj.HId)) return true;
        return hObj.HName_base == "黄昏之王无眠"
                   ? hObj.HSkill_BeiDoneStr.find("古神赐福") != Text::npos
                   : hObj.HSort == ZhongZu::虫 || hObj.HSort == ZhongZu::机械 || hObj.HSort == ZhongZu::元素;
    };
    std::set<std::string_view> famous;
    const auto why = CheckEach(party, [&](const Hero_save& hObj) -> std::string {
        if (std::string away = CheckPaiQian(hObj); !away.empty()) return away;
        if (CheckIsZhuJue(hObj.HId)) return "";
        if (hObj.HIsGuYongBing == 1) return "不允许雇佣兵出战";
        if (!isAllowed(hObj)) return TellXianDing("限定种族 虫、机械、元素 出战！", party, isAllowed);
        return CheckChongMing(hObj, famous);
    });
    return MyTool::JoinStr(why, "\n");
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
