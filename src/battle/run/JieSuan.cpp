#include "battle/run/JieSuan.h"

#include <algorithm>

#include "battle/CeShi.h"
#include "battle/Fire.h"
#include "battle/run/JieSuanSteps.h"
#include "catalogues/GuanQiaCatalogue.h"
#include "catalogues/Map_BaseManager.h"
#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/goods/GoodsAdd.h"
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
#include "game/world/GuanQiaFuBen.h"
#include "game/world/GuanQiaGuaiWu.h"
#include "game/world/GuanQiaTeShu.h"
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
#include "model/TanSuo.h"
#include "model/TanSuoYiJi.h"
#include "model/User.h"
#include "model/Work.h"

namespace {

using GuanQiaManager::kHuanJing;

bool IsWon(const TanSuo& run) { return run.TResult == TanSuo::胜利; }
bool IsLeft(const TanSuo& run) { return run.TResult == TanSuo::撤退; }

// --- What a retreat or a defeat costs ---

constexpr int kLostByRetreat = 5, kLostByDefeat = 15;  // reputation

constexpr std::string_view kXinBing = "新兵试炼";

// The faction of the region, which hears of it.
Text GetWitness(const GuanQia& guanQia) {
    const auto quYu = Map_BaseManager::CreateQuYuObjByName(guanQia.GQuYuName);
    return guanQia.GType == GuanQiaType::PK || !quYu ? Text() : quYu->QShiLi;
}
std::string LoseShengWang(const GuanQia& guanQia, std::string_view why, int lost) {
    const Text shiLi = GetWitness(guanQia);
    if (shiLi.empty()) return "";
    ShiLiManager::AddShengWangAndZhongChengDian(shiLi, -lost, 0);
    return Str("\n由于", why, "，您在", Wine(shiLi), "的声望降低了 ", Red(lost), " 点");
}

std::string LoseZhanLiPin(TanSuo& run) {
    if (IsLeft(run)) {
        run.TMoney_get /= 2;
        std::erase_if(run.TListZhanLiPin, [](const auto& gObj) { return gObj->GName != "腐化之草" && Roll() > 50; });
        for (const auto& [hId, earned] : run.TDicList_HeroJingYan) earned->HJingYan_all /= 2;
        return Str("\n", Rust("仓皇撤退间丢失了一半的战利品！"),
                   LoseShengWang(*run.TGuanQiaObj, "战绩不佳", kLostByRetreat));
    }
    run.TMoney_get = 0;
    run.TListZhanLiPin = List<Ref<Goods>>::Empty();
    run.TDicList_HeroJingYan.Clear();
    return Str("\n", Rust("狼狈逃窜间丢失了全部的战利品！"),
               LoseShengWang(*run.TGuanQiaObj, "被撵得难飞狗跳", kLostByDefeat));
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

// Whoever was beaten is known from then on, but for those whom the prison took.
void ChuLiHeroTuJian(const TanSuo& run) {
    const GuanQia& guanQia = *run.TGuanQiaObj;
    if (guanQia.GType == GuanQiaType::PK || GuanQiaManager::IsXueMaiShiLian(guanQia)) return;
    for (const auto& kill : run.THeroList_JiSha) HeroManager::AddTuJian(kill->JHeroObj->HName_model, guanQia.GQuYuName);
}

// The next attempt at a raid begins at the wave that was lost.
void SaveFuBenJinDu(const TanSuo& run) {
    const GuanQia& guanQia = *run.TGuanQiaObj;
    if (!IsWon(run) && GuanQiaCatalogue::IsTuanDui(guanQia.GName))
        User_OtherManager::SaveFuBenJinDu(guanQia.GName, guanQia.GNanDu_real, run.TJinDu_curr);
}

void ChuLiXinBingShiLian(const TanSuo& run) {
    const std::string_view gName = run.TGuanQiaObj->GName;
    if (!IsWon(run) || !gName.starts_with(kXinBing)) return;
    const int number = MyTool::TryConvertToInt(gName.substr(kXinBing.size()));
    if (UserManager::GetXinShouJinDu() < number) UserManager::SetXinShouJinDu(number);
}

// The escort that this companion of the road belongs to. Null: he is none.
Ref<Work> FindHuSong(const Hero& hero) {
    for (const auto& work : currCunDang.list_work)
        if (work->WType == WorkType::护送 && work->WHuSongObj && work->WHuSongObj->HName == hero.HName &&
            work->WHuSongObj->HName_base == hero.HName_model)
            return work;
    return nullptr;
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

void LogDead(const TanSuo& run) {
    for (const Text& line : run.TSiWangLogList) UserManager::AddSiWangLog(line);
}

// All of it or nothing: an error takes the whole settlement back.
void Commit(TanSuo& run) {
    const GuanQia& guanQia = *run.TGuanQiaObj;
    const bool isPK = guanQia.GType == GuanQiaType::PK, isTrial = GuanQiaManager::IsXueMaiShiLian(guanQia);
    if (IsWon(run) || IsLeft(run) || guanQia.GName == kHuanJing) PayWinnings(run);
    if (IsWon(run) && GuanQiaManager::IsXueMaiFuBen(guanQia)) HeroManager::AddModelJinHuaJiFen(guanQia.GDesc, 10);
    if (!isPK && !isTrial) {
        SaveDuiWu(run);
        ChuLiGuaJi(run);
    }
    if (guanQia.GType == GuanQiaType::聚集点) {
        ChuLiJuJiDian(run);
        GuanQiaManager::CountLianXuTanSuo(guanQia.GName);
    }
    if (IsWon(run) && guanQia.GName == kHuanJing) SkillManager::AddSkill_ZuHe_SuiJi(guanQia.GNanDu, guanQia.GQiangDu);
    if (guanQia.GType == GuanQiaType::遗迹 && !IsWon(run)) currCunDang.currTanSuoYiJiObj->YResult = 3;
    if (isTrial) TryChuLiXueMaiShiLianJieSuan(run);
    else if (isPK) TryChuLiPKJieSuan(run);
    else YuYanManager::AddYuYanValue_more(run.TDicList_YuYan);
    SaveFuBenJinDu(run);
    LogDead(run);
    Change<&CunDang::currUserObj>();
    Change<&CunDang::list_HeroSave>();
    Change<&CunDang::list_goods_baoguo>();
}

}  // namespace

bool IsLastWave(const TanSuo& run) { return run.TJinDu_curr >= int(run.TGuanQiaObj->GRecordList.size()) - 1; }

bool IsRunEnd(const TanSuo& run) {
    return run.TResult == TanSuo::撤退 || run.TResult == TanSuo::战败 || IsLastWave(run);
}

bool IsForPractice(const GuanQia& guanQia) {
    return guanQia.GType == GuanQiaType::PK || GuanQiaManager::IsXueMaiShiLian(guanQia) || CeShi::IsCeShi(guanQia);
}

void DoJieSuan(TanSuo& run, bool isFree) {
    if (run.TResult == TanSuo::未分 || !run.TJieSuanMsg.IsNull()) return;
    run.TJieSuanMsg = "";
    const bool isEnd = IsRunEnd(run);
    if (CeShi::IsCeShi(*run.TGuanQiaObj)) {
        if (isEnd && currCunDang.currUserObj) LogDead(run);
        return;
    }
    std::string report;
    if (isEnd && IsWon(run)) Guard("通关奖励", [&] { GetTongGuanJiangLi(run); });
    else if (isEnd && !isFree && run.TGuanQiaObj->GName != kHuanJing)  // which pays the defeated, too
        Guard("战败损失", [&] { report = LoseZhanLiPin(run); });
    report += ChuLiZhanHouShiXiang(run);
    if (isEnd) ChuLiXinBingShiLian(run);
    if (isEnd && currCunDang.currUserObj) {  // without a player's save there is nobody to pay
        ChuLiHeroTuJian(run);
        Commit(run);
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
