#include "battle/run/JieSuan.h"

#include <algorithm>

#include "battle/CeShi.h"
#include "battle/Fire.h"
#include "battle/run/JieSuanSteps.h"
#include "battle/run/KaiZhan.h"
#include "battle/run/ShouFu.h"
#include "catalogues/GuanQiaCatalogue.h"
#include "catalogues/Map_BaseManager.h"
#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/goods/GoodsAdd.h"
#include "game/goods/GoodsCunChu.h"
#include "game/heroes/HeroMoXing.h"
#include "game/heroes/HeroProgress.h"
#include "game/heroes/HeroRecords.h"
#include "game/heroes/HeroRoster.h"
#include "game/heroes/LianXieModelManager.h"
#include "game/player/UserGuide.h"
#include "game/player/UserLists.h"
#include "game/player/UserManager.h"
#include "game/player/User_OtherManager.h"
#include "game/player/YuYanManager.h"
#include "game/skills/SkillZuHe.h"
#include "game/works/WorkManager.h"
#include "game/works/WorkTiJiao.h"
#include "game/world/GuanQiaFuBen.h"
#include "game/world/GuanQiaGuaiWu.h"
#include "game/world/GuanQiaTeShu.h"
#include "game/world/JingJiChangModelManager.h"
#include "game/world/MapJuJiDian.h"
#include "game/world/MapMuBiaoCunDang.h"
#include "game/world/ShiLiManager.h"
#include "model/ComModel.h"
#include "model/FireModel.h"
#include "model/Goods.h"
#include "model/GuaiWu.h"
#include "model/GuanQia.h"
#include "model/Hero.h"
#include "model/HeroRelated.h"
#include "model/Hero_save.h"
#include "model/Map.h"
#include "model/Skill.h"
#include "model/TanSuo.h"
#include "model/TanSuoYiJi.h"
#include "model/User.h"
#include "model/Work.h"

namespace {

using GuanQiaManager::kChaoXue, GuanQiaManager::kHuanJing;

bool IsWon(const TanSuo& run) { return run.TResult == TanSuo::胜利; }
bool IsLeft(const TanSuo& run) { return run.TResult == TanSuo::撤退; }

// --- What a retreat or a defeat costs ---

constexpr int kLostByRetreat = 5, kLostByDefeat = 15;  // reputation

constexpr std::string_view kXinBing = "新兵试炼";

// The faction of the region hears of it, unless somebody is on trial: a recruit, or the blood of a model.
Text GetWitness(const GuanQia& guanQia) {
    const auto quYu = Map_BaseManager::CreateQuYuObjByName(guanQia.GQuYuName);
    const bool isTrial = guanQia.GName.starts_with(kXinBing) || GuanQiaManager::IsXueMaiFuBen(guanQia);
    return IsForPractice(guanQia) || isTrial || !quYu ? Text() : quYu->QShiLi;
}
std::string LoseShengWang(const GuanQia& guanQia, std::string_view why, int lost) {
    const Text shiLi = GetWitness(guanQia);
    if (shiLi.empty()) return "";
    ShiLiManager::AddShengWangAndZhongChengDian(shiLi, -lost, 0);
    return Str("\n由于", why, "，您在", Wine(shiLi), "的声望降低了 ", Red(lost), " 点");
}

std::string LoseZhanLiPin(TanSuo& run) {
    auto& loot = run.TListZhanLiPin;
    std::string gains = GetGains(run);
    const auto tell = [&](std::string_view lost, std::string_view learned) {
        const std::string first = gains.substr(0, gains.find("和"));
        return gains.empty() ? Str() : Str("\n", Rust(lost, first, "！"), first == gains ? "" : learned);
    };
    if (IsLeft(run)) {
        const auto count = [&] { return run.TMoney_get + int(loot.size()); };
        const int had = count();
        run.TMoney_get /= 2;
        std::erase_if(loot, [](const auto& gObj) { return gObj->GName != "腐化之草" && Roll() > 50; });
        for (const auto& [hId, earned] : run.TDicList_HeroJingYan) earned->HJingYan_all /= 2;
        if (count() == had) gains.erase(0, gains.find("经验"));  // of a few pieces all may be left, or none
        const bool isAllLost = had > 0 && count() == 0;
        return Str(tell(isAllLost ? "仓皇撤退间丢失了全部的" : "仓皇撤退间丢失了一半的", "经验也只剩一半。"),
                   LoseShengWang(*run.TGuanQiaObj, "战绩不佳", kLostByRetreat));
    }
    run.TMoney_get = 0;
    loot = List<Ref<Goods>>::Empty();
    run.TDicList_HeroJingYan.Clear();
    if (run.TGuanQiaObj->GType == GuanQiaType::PK) return "";  // nothing to win
    return Str(tell("狼狈逃窜间丢失了全部的", "经验也没有了。"),
               LoseShengWang(*run.TGuanQiaObj, "被撵得难飞狗跳", kLostByDefeat));
}

// What it took at its start, and nobody gives back.
std::string GetSpent(const TanSuo& run) {
    const GuanQia& guanQia = *run.TGuanQiaObj;
    if (guanQia.GName == kHuanJing) return Str("花金币刷新出来的幻境", Red("就没有了"));
    List<Text> paid, spent;
    if (const Text* gold = run.TDicList_Msg.Find(KaiZhan::kRuChangFei)) paid.push_back(Str(Blue(*gold), " 金币"));
    if (!guanQia.GRuChangQuanName.empty()) paid.push_back("入场券");
    if (guanQia.GName.ends_with(kChaoXue)) paid.push_back("深渊之石");
    if (!HasFought(run) && !run.TJiaChengList.empty()) paid.push_back("用掉的道具");
    if (!paid.empty()) spent.push_back(MyTool::JoinStr(paid, "和") + "不退");
    if (run.TMuBiaoObj && KaiZhan::IsOnce(*run.TMuBiaoObj)) spent.push_back(Str("这些敌人", Red("就不在了")));
    return MyTool::JoinStr(spent, "，");
}

// --- What comes into the save ---

void PayWinnings(const TanSuo& run) {
    UserManager::AddMoney(run.TMoney_get);
    GoodsManager::AddGoodsList(run.TListZhanLiPin, {.isHuShiGuoLv = false});
    for (const auto& [hId, earned] : run.TDicList_HeroJingYan) HeroManager::AddHeroJingYan(hId, earned->HJingYan_all);
}

// Who sent the company out again and again hears how it went.
void ChuLiGuaJi(const TanSuo& run) {
    const Text& gName = run.TGuanQiaObj->GName;
    const bool isWon = IsWon(run);
    if (const auto& idle = currCunDang.currGuaJiModel;
        idle && idle->GIsGuaJi && idle->GMuBiaoObj && idle->GMuBiaoObj->MName == gName) {
        idle->GCount_tot += isWon;
        idle->GIsGuaJi = isWon;
    } else if (const auto& huanJing = currCunDang.currGuaJiModel_mishihuanjing;
               huanJing && huanJing->GIsGuaJi && gName == kHuanJing) {
        huanJing->GCount_tot += isWon;
        huanJing->GIsGuaJi = !IsLeft(run);  // a defeat doesn't end it
    } else if (const auto& abyss = currCunDang.currShenYuanGuaJiModel; abyss && abyss->SIsKaiQi == 1) {
        abyss->SCount_tot += isWon;
        abyss->SIsKaiQi = isWon;
    } else if (const auto& digging = currCunDang.currAutoWaBaoModel; digging && digging->SIsKaiQi == 1 && !isWon) {
        digging->IsLieXiShiBai = true;
    }
}

// A beaten gathering point may grow into a harder one.
void ChuLiJuJiDian(const TanSuo& run) {
    constexpr int kBonus = 16;
    if (!IsWon(run) || !run.TMuBiaoObj) return;
    if (const auto grown = MapManager::TryCreateMuBiaoByMuBiaoOld(run.TMuBiaoObj, kBonus))
        MapManager::AddQuYuMuBiao(grown);
}

// Whoever was beaten is known from then on, also the spared, who leave nothing, and those whom the prison takes.
void ChuLiHeroTuJian(const TanSuo& run) {
    const GuanQia& guanQia = *run.TGuanQiaObj;
    if (IsForPractice(guanQia)) return;
    // Nobody lives in the town whose tower or instructor called them.
    const bool isCalled = guanQia.GName == kHuanJing || guanQia.GName.starts_with(kXinBing);
    for (const auto& kill : run.THeroList_JiSha) {
        const Hero& enemy = *kill->JHeroObj;
        HeroManager::AddTuJian(enemy.HName_model, isCalled ? guanQia.GName : guanQia.GQuYuName);
        if (enemy.HGuaiWuType == GuaiWu::稀有) User_OtherManager::AddXiYouName(GuaiWu::PlainName(enemy.HName));
    }
}

// The next attempt at a dungeon begins at the furthest wave that was reached, after a victory at its gate.
void SaveFuBenJinDu(const TanSuo& run) {
    const GuanQia& guanQia = *run.TGuanQiaObj;
    const std::string_view gName = guanQia.GName;
    if (!GuanQiaCatalogue::IsTuanDui(gName)) return;
    if (IsWon(run)) User_OtherManager::GetFuBenJinDu(gName, guanQia.GNanDu_real, true);
    else if (run.TJinDu_curr > User_OtherManager::GetFuBenJinDu(gName, guanQia.GNanDu_real, false))
        User_OtherManager::SaveFuBenJinDu(gName, guanQia.GNanDu_real, run.TJinDu_curr);
}

void ChuLiXinBingShiLian(const TanSuo& run) {
    const std::string_view gName = run.TGuanQiaObj->GName;
    if (!IsWon(run) || !gName.starts_with(kXinBing)) return;
    const int number = MyTool::TryConvertToInt(gName.substr(kXinBing.size()));
    if (UserManager::GetXinShouJinDu() < number) UserManager::SetXinShouJinDu(number);
}

// What the lost realm is fought for.
std::string WinZuHe(const GuanQia& guanQia) {
    if (!SkillManager::AddSkill_ZuHe_SuiJi(guanQia.GNanDu, guanQia.GQiangDu).empty())
        return Str("\n", Red("组合技能已经有 ", SkillManager::kMostZuHe, " 个，这一个没能留下"));
    const Skill_ZuHe& won = *currCunDang.list_skillzuhe.back();
    return Str("\n获得组合技能：",
               Purple(won.ZSkillName_jiacheng, " ", won.ZSkillLevel_jiacheng, "阶 + ", won.ZSkillName_zhandou, " ",
                      won.ZSkillLevel_zhandou, "阶"));
}

// As the heroes came out of it; the living recover to half their life.
void SaveDuiWu(const TanSuo& run) {
    constexpr int kLeast = 50;
    for (const auto& hero : run.THeroList_wo) {
        const bool isSiWang = hero->HIsSiWang == 1;
        const int xue = isSiWang ? 0 : std::max(hero->HPrecent_xue, kLeast);
        if (const auto save = HeroManager::GetHeroSaveById(hero->HId)) {
            if (hero->HGuaiWuType != GuaiWu::普通) continue;
            save->HIsSiWang = isSiWang;
            save->HCurrPrecent_Xue = xue;
            save->HCurrPrecent_Lan = isSiWang ? 0 : hero->HPrecent_lan;
            if (isSiWang) save->HJingLi = 0;
            continue;
        }
        if (const auto work = FindHuSong(*hero)) {
            work->WHuSongObj->HXue_precent = xue;
            Change<&CunDang::list_work>();
        }
    }
    for (const auto& [name, trade] : run.TZhuanYeDicList)
        if (trade->Value_int2 >= 1) HeroManager::AddZhuanYeLevel(trade->Value_string1, trade->Value_int2);
}

// All of it or nothing: an error takes the whole settlement back. What there is to tell of it.
std::string Commit(TanSuo& run) {
    const GuanQia& guanQia = *run.TGuanQiaObj;
    const bool isPK = guanQia.GType == GuanQiaType::PK, isTrial = GuanQiaManager::IsXueMaiShiLian(guanQia);
    PayWinnings(run);
    std::string lines;
    if (IsWon(run) && GuanQiaManager::IsXueMaiFuBen(guanQia)) {
        constexpr int kJiFen = 10;
        HeroManager::AddModelJinHuaJiFen(guanQia.GDesc, kJiFen);
        lines = Str("\n", Crimson(guanQia.GDesc), "获得 ", Blue(kJiFen), " 点积分");
    }
    if (!isPK && !isTrial) {
        SaveDuiWu(run);
        ChuLiGuaJi(run);
        GuanQiaManager::CountLianXuTanSuo(guanQia.GName);
    }
    if (guanQia.GType == GuanQiaType::聚集点) ChuLiJuJiDian(run);
    if (IsWon(run) && guanQia.GName == kHuanJing) lines = WinZuHe(guanQia);
    if (guanQia.GType == GuanQiaType::遗迹 && !IsWon(run)) currCunDang.currTanSuoYiJiObj->YResult = 3;
    if (isTrial) ChuLiXueMaiShiLian(run);
    else if (isPK) ChuLiPK(run);
    else YuYanManager::AddYuYanValue_more(run.TDicList_YuYan);
    SaveFuBenJinDu(run);
    for (const auto& [wId, kills] : run.TWorkJinDu) WorkManager::AddWorkJinDu_jisha(wId, kills);
    if (!IsForPractice(guanQia))
        for (const Text& line : run.TSiWangLogList) UserManager::AddSiWangLog(line);
    Change<&CunDang::currUserObj>();
    Change<&CunDang::list_HeroSave>();
    Change<&CunDang::list_goods_baoguo>();
    return lines;
}

}  // namespace

Ref<Work> FindHuSong(const Hero& hero) {
    for (const auto& work : currCunDang.list_work)
        if (work->WType == WorkType::护送 && work->WHuSongObj && work->WHuSongObj->HName == hero.HName &&
            work->WHuSongObj->HName_base == hero.HName_model)
            return work;
    return nullptr;
}

bool IsRunEnd(const TanSuo& run) {
    return run.TResult == TanSuo::撤退 || run.TResult == TanSuo::战败 ||
           run.TJinDu_curr >= int(run.TGuanQiaObj->GRecordList.size()) - 1;
}

bool HasFought(const TanSuo& run) { return !run.THeroList_JiSha.empty(); }

std::string GetGains(const TanSuo& run) {
    if (run.TGuanQiaObj->GName == kHuanJing) return "";
    List<Text> gains;
    if (run.TMoney_get > 0 || !run.TListZhanLiPin.empty()) gains.push_back("战利品");
    if (std::ranges::any_of(run.TDicList_HeroJingYan, [](const auto& hero) { return hero.second->HJingYan_all > 0; }))
        gains.push_back("经验");
    return MyTool::JoinStr(gains, "和");
}

std::string GetCheTuiLoss(const TanSuo& run, bool isFighting) {
    const GuanQia& guanQia = *run.TGuanQiaObj;
    if (CeShi::IsCeShi(guanQia)) return "";
    if (GuanQiaManager::IsXueMaiShiLian(guanQia)) return Str("\n这次血脉试炼", Red("到此结束"), "，花掉的金币不退");
    if (guanQia.GType == GuanQiaType::PK) {
        const size_t mark = guanQia.GName.find('_');  // "arena_contest"
        const std::string_view arena = std::string_view(guanQia.GName).substr(0, mark);
        if (mark == Text::npos || !JingJiChangModelManager::GetJingJiChangModelByJName(arena, false)) return "";
        return Str("\n这一场算输，", arena, "的 ", guanQia.GName.substr(mark + 1), " ", Red("这一季就比完了"));
    }
    const std::string spent = GetSpent(run);
    if (guanQia.GName == kHuanJing) return "\n" + spent;
    List<Text> losses;
    if (const std::string gains = GetGains(run); !gains.empty())
        losses.push_back(Str(Red(isFighting ? "失去全部的" : "损失一半的", gains)));
    if (!spent.empty()) losses.push_back(spent);
    if (const Text shiLi = GetWitness(guanQia); !shiLi.empty())
        losses.push_back(
            Str("在", shiLi, "的声望", Red("降低 ", Blue(isFighting ? kLostByDefeat : kLostByRetreat), " 点")));
    return losses.empty() ? "" : "\n" + MyTool::JoinStr(losses, "，");
}

bool IsForPractice(const GuanQia& guanQia) {
    return guanQia.GType == GuanQiaType::PK || GuanQiaManager::IsXueMaiShiLian(guanQia) || CeShi::IsCeShi(guanQia);
}

bool IsTooFarForJingYan(const TanSuo& run, const Hero& hero) {
    constexpr int kNear = 5;  // levels
    return !IsForPractice(*run.TGuanQiaObj) && hero.HLevel < UserManager::GetMaxLevel() &&
           std::abs(hero.HLevel - run.TGuanQiaObj->GLevel) > kNear;
}

void DoJieSuan(TanSuo& run, bool isFree) {
    if (run.TResult == TanSuo::未分 || !run.TJieSuanMsg.IsNull()) return;
    run.TJieSuanMsg = "";
    if (CeShi::IsCeShi(*run.TGuanQiaObj)) return;
    const bool isEnd = IsRunEnd(run);
    std::string report;
    if (isEnd && IsWon(run)) Guard("通关奖励", [&] { GetTongGuanJiangLi(run); });
    else if (isEnd && !isFree && run.TGuanQiaObj->GName != kHuanJing)  // which pays the defeated, too
        Guard("战败损失", [&] { report = LoseZhanLiPin(run); });
    if (isEnd && currCunDang.currUserObj) ChuLiHeroTuJian(run);
    report += ChuLiZhanHouShiXiang(run);
    if (isEnd) ChuLiXinBingShiLian(run);
    if (isEnd && currCunDang.currUserObj) {  // without a player's save there is nobody to pay
        report += Commit(run);
    }
    LianXieModelManager::GetLianXieShuXing();  // of a bond that is new in force
    run.TJieSuanMsg = report;
}

std::string_view DoBack(TanSuo& run) {
    if (run.TResult == TanSuo::未分) return "TanSuo";
    DoJieSuan(run);
    if (!IsRunEnd(run)) {
        ++run.TJinDu_curr;
        run.TResult = TanSuo::未分;
        run.TJieSuanMsg = {};
        return "TanSuo";
    }
    // Without a slot things are tried out in a scene of their own.
    if (CeShi::IsCeShi(*run.TGuanQiaObj) && !currCunDang.currUserObj) return "Proving";
    return GuanQiaManager::IsXueMaiShiLian(*run.TGuanQiaObj) ? "XueMaiJinHua"
           : run.TGuanQiaObj->GType == GuanQiaType::遗迹     ? "TanSuoYiJi"
                                                             : "Main";
}
