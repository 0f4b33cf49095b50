#include "game/heroes/HeroChuZhan.h"

#include <algorithm>
#include <set>

#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/Kinds.h"
#include "game/heroes/FireFangAnManager.h"
#include "game/heroes/HeroBuild.h"
#include "game/heroes/HeroJiaoChu.h"
#include "game/heroes/HeroJinJi.h"
#include "game/heroes/HeroNames.h"
#include "game/heroes/HeroRoster.h"
#include "game/heroes/HeroShuXing.h"
#include "game/heroes/HeroXingDong.h"
#include "game/player/UserManager.h"
#include "game/player/YuYanManager.h"
#include "model/FireFangAn.h"
#include "model/GuaiWu.h"
#include "model/Hero.h"
#include "model/HeroRelated.h"
#include "model/Hero_save.h"
#include "model/User.h"

namespace {

constexpr int kFamous = 3;  // rank: of a name a party has one
constexpr size_t kFew = 3;  // of a plan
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

// Whether somebody else of the current plan is as famous by the same name.
bool HasNamesake(const Hero_save& hObj, int hPinJie) {
    return hPinJie >= kFamous && std::ranges::any_of(HeroManager::GetHeroSaveListCurrFangAn(), [&](const auto& other) {
               return other->HId != hObj.HId && other->HPinJie >= kFamous &&
                      GuaiWu::PlainName(other->HName) == GuaiWu::PlainName(hObj.HName);
           });
}

// By what each of them costs to lead.
bool CanLead(const Hero_save& hunter, const Hero_save& beast) {
    constexpr std::string_view kMaster = "爪印猎手";  // whom every beast follows
    return HeroManager::CheckIsZhuJue(hunter.HId) || hunter.HName_base == kMaster ||
           HeroManager::JiSuanLingDaoLi(hunter) >= HeroManager::JiSuanLingDaoLi(beast);
}

}  // namespace

// --- Pets ---

std::string HeroManager::SetLieRenChongWuBangDing(std::string_view hId, std::string_view hId_bangding) {
    const auto hunter = GetHeroSaveById(hId);
    if (!hunter) return "找不到猎人对象";
    if (hunter->HIsGuYongBing == 1) return "雇佣兵带不了宠物，换个自己的猎人吧";
    if (hunter->HLevel < kChongWuLevel) return Str("猎人等级必须大于或等于 ", Blue(kChongWuLevel), " 级");
    const auto beast = GetHeroSaveById(hId_bangding);
    if (!beast) return "找不到宠物对象";
    if (beast->HSort != ZhongZu::野兽) return "被绑定的宠物只能是野兽";

    const auto refuse = [](const auto& tooMuch, const auto& ofHunter, const char* what, int difference) {
        return Str("野兽《", HeroManager::GetHeroShowName(*tooMuch, true), "》的", what, "已超过猎人《",
                   HeroManager::GetHeroShowName(*ofHunter, true), "》的", what, Red(difference), "点");
    };
    if (beast->HPinJie > hunter->HPinJie) return refuse(beast, hunter, "品阶", beast->HPinJie - hunter->HPinJie);
    if (beast->HLevel > hunter->HLevel) return refuse(beast, hunter, "等级", beast->HLevel - hunter->HLevel);
    if (const auto owner = GetLieRenOf(beast->HId))
        return Str("野兽《", GetHeroShowName(*beast, true), "》，已绑定给猎人《", GetHeroShowName(*owner, true), "》");
    if (!CanLead(*hunter, *beast))
        return refuse(beast, hunter, "领导力", JiSuanLingDaoLi(*beast) - JiSuanLingDaoLi(*hunter)) +
               "\n点开猎人，给他加上额外领导力就行";
    hunter->HChongWuId = beast->HId;
    Change<&CunDang::list_HeroSave>();
    return "";
}

std::string HeroManager::CheckChongWu(const Hero_save& hunter, const Hero_save& beast) {
    if (CheckIsPaiQian(beast)) return "派遣在外";
    if (beast.HIsSiWang == 1) return "倒下了";
    if (beast.HPinJie > hunter.HPinJie) return "品阶比猎人高";
    if (beast.HLevel > hunter.HLevel) return "等级比猎人高";
    return CanLead(hunter, beast) ? "" : "领导力比猎人高";
}

Ref<Hero_save> HeroManager::GetLieRenOf(std::string_view hId) {
    return currCunDang.list_HeroSave.Find(&Hero_save::HChongWuId, hId);
}

Ref<Hero_save> HeroManager::GetGenSuiDe(const Hero_save& beast) {
    const auto hunter = GetLieRenOf(beast.HId);
    const bool leadsIt = hunter && CheckCanXingDong(*hunter) &&
                         FireFangAnManager::CheckHeroIsInCurrFangAn(hunter->HId) &&
                         CheckChongWu(*hunter, beast).empty();
    return leadsIt ? hunter : nullptr;
}

std::string HeroManager::GetDuoZhan(const Hero_save& beast) {
    const auto hunter = GetLieRenOf(beast.HId);
    if (!hunter || hunter->HLingDaoLi_EWai < 1) return "";
    return Str("\n猎人《", GetHeroShowName(*hunter, true), "》还多占着 ", Red(hunter->HLingDaoLi_EWai),
               " 点领导力，在旅店的", Brown("绑定宠物"), "里点开他能改回去");
}

std::string HeroManager::JieChuLieRenChongWuBangDing(std::string_view hId) {
    const auto hunter = GetHeroSaveById(hId);
    if (!hunter) return "找不到猎人对象";
    hunter->HChongWuId = "";
    Change<&CunDang::list_HeroSave>();
    return "";
}

void HeroManager::SetLingDaoLi_EWai(std::string_view hId, int count) {
    GetHeroSaveById(hId)->HLingDaoLi_EWai = count;
    Change<&CunDang::list_HeroSave>();
}

void HeroManager::SaveChongWuPosition(std::string_view hId, int hRowNum, int hColNum) {
    const auto beast = GetHeroSaveById(hId);
    if (!beast) return;
    beast->HRowNum = hRowNum;
    beast->HColNum = hColNum;
    Change<&CunDang::list_HeroSave>();
}

// --- The party ---

int HeroManager::GetDuiWuLevel() {
    const auto party = GetHeroSaveListCurrFangAn();
    int sum = 0;
    for (const auto& hero : party) sum += hero->HLevel;
    return party.empty() ? currCunDang.currUserObj->UHeroLevel : sum / int(party.size());
}

int HeroManager::GetMostLevel(const Hero_save& hObj) {
    return currCunDang.currUserObj->ULevel_jindu + (hObj.HIsGuYongBing == 1 ? 5 : 1);
}

bool HeroManager::HasChongMing(const Hero_save& hObj, int hPinJie) {
    return GetHeroSaveListCurrFangAn().Contains(&Hero_save::HId, hObj.HId) && HasNamesake(hObj, hPinJie);
}

std::string HeroManager::CheckTooStrong(const Hero_save& hObj) {
    const int most = GetMostLevel(hObj);
    if (hObj.HIsGuYongBing == 1) return hObj.HLevel > most ? Str("当前雇佣兵等级不能超过", Blue(most), "级") : "";
    const std::string name = GetHeroShowName(hObj, true);
    const std::string& zhuJueName = currCunDang.currUserObj->UHeroName;
    if (hObj.HPinJie > GetHeroSaveZhuJue()->HPinJie)
        return Str(name, "的品阶已超过", zhuJueName, "的品阶\n各大势力可兑换勇气勋章提升", zhuJueName, "的品阶");
    return hObj.HLevel > most ? Str(name, "已超过", most, "级，无法参战") : "";
}

Ref<Hero_save> HeroManager::GetDaiBuDong() {
    const auto party = GetHeroSaveListCurrFangAn();
    const auto found = std::ranges::find_if(party, [](const auto& hObj) { return !CheckTooStrong(*hObj).empty(); });
    return found == party.end() ? nullptr : *found;
}

std::string HeroManager::GetShangZhenYaoQiu(const Ref<Hero_save>& hObj) {
    std::string lines;
    if (hObj->HIsGuYongBing != 1) {
        const int needed = CreateHeroObjByHeroSave(hObj)->HLingDaoLi, used = UserManager::GetTotLingDaoLi(),
                  most = UserManager::GetMaxLingDaoLi();
        lines = Str("\n上阵占领导力 ", Blue(needed), "，已用 ", Blue(used), " / ", most,
                    used + needed > most ? Str("，", Red("得换人")) : "");
        const int spoken = YuYanManager::GetYuYanValue(hObj->HSort), asked = GetShangZhenYuYanNeed(hObj->HPinJie);
        if (spoken < asked)
            lines += Str("\n", Red("还不能上阵"), "：《", Indigo(hObj->HSort), "》语言 ", Blue(spoken), " / ", asked,
                         " 点", YuYanManager::GetTiShengMsg(hObj->HSort));
        if (HasNamesake(*hObj, hObj->HPinJie))
            lines += Str("\n", Red("队伍里已有三阶以上的同名随从"), "，不能一起出战");
    }
    const std::string tooStrong = CheckTooStrong(*hObj);  // without what to do about it
    return tooStrong.empty() ? lines
                             : Str(lines, "\n", Red("还不能上阵"), "：", tooStrong.substr(0, tooStrong.find('\n')));
}

Ref<Hero_save> HeroManager::GetKeShangZhen() {
    const auto party = GetHeroSaveListCurrFangAn();
    if (const auto zhuJue = GetHeroSaveZhuJue(); !party.Contains(zhuJue)) return zhuJue;  // nobody sets out without him
    const auto level = [](const auto& hObj) { return hObj->HLevel; };
    const int least = party.size() > kFew ? std::ranges::min(party, {}, level)->HLevel : 1;
    const int left = UserManager::GetMaxLingDaoLi() - UserManager::GetTotLingDaoLi();
    const auto& heroes = currCunDang.list_HeroSave;
    const auto found = std::ranges::find_if(heroes, [&](const auto& hObj) {
        const bool isHired = hObj->HIsGuYongBing == 1;
        return hObj->HLevel >= least && !party.Contains(&Hero_save::HId, hObj->HId) && CheckCanXingDong(*hObj) &&
               !GetLieRenOf(hObj->HId) && CheckTooStrong(*hObj).empty() &&
               (isHired || (!HasNamesake(*hObj, hObj->HPinJie) && JiSuanLingDaoLi(*hObj) <= left &&
                            YuYanManager::GetYuYanValue(hObj->HSort) >= GetShangZhenYuYanNeed(hObj->HPinJie))) &&
               GetWantedBy(*hObj).empty();
    });
    return found == heroes.end() ? nullptr : *found;
}

bool HeroManager::IsShaoRen() {
    constexpr int kRecruit = 17;  // leadership that somebody hired takes
    return GetHeroSaveListCurrFangAn().size() <= kFew && !GetKeShangZhen() &&
           UserManager::GetTotLingDaoLi() + kRecruit <= UserManager::GetMaxLingDaoLi();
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
        const std::string name = GetHeroShowName(*hObj, true);
        const bool isZhuJue = hObj == zhuJue;
        if (!allowed.empty() && !isZhuJue && !allowed.Contains(hObj->HSort))
            return Str("关卡限定《", Blue(xianDingSortStr), "》出战");
        if (hObj->HPinJie >= kFamous && !famous.insert(GuaiWu::PlainName(hObj->HName)).second)
            return "队伍中不允许出现两个3阶或以上同名随从：" + name;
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
        if (hObj->HPinJie >= kFamous && !famous.insert(GuaiWu::PlainName(hObj->HName)).second)
            return "队伍中不允许出现两个3阶或以上同名随从：" + GetHeroShowName(*hObj, true);
        const bool isAllowed =
            hObj->HName_base == "黄昏之王无眠"
                ? hObj->HSkill_BeiDoneStr.find("古神赐福") != Text::npos
                : hObj->HSort == ZhongZu::虫 || hObj->HSort == ZhongZu::机械 || hObj->HSort == ZhongZu::元素;
        if (!isAllowed) return "限定种族 虫、机械、元素 出战！";
    }
    return FireFangAnManager::CheckLingDaoLiIsYiChu(fangAn) ? "当前方案的领导力溢出！" : "";
}

bool HeroManager::IsQiaoJianWhole(const Hero_save& hero, const List<Ref<Hero_save>>& party) {
    List<Text> missing = MyTool::GetStringListByStr(hero.HShengJieQiaoJian);
    if (missing.empty()) return false;
    for (const auto& other : party)
        if (const auto sort = std::ranges::find(missing, other->HSort); sort != missing.end()) missing.erase(sort);
    return missing.empty();
}
