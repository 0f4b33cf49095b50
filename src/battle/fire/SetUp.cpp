// Both sides of a battle, out of the run.
#include <algorithm>

#include "battle/CeShi.h"
#include "battle/Fire.h"
#include "battle/Formulas.h"
#include "battle/run/KaiZhan.h"
#include "core/CunDang.h"
#include "core/MyTool.h"
#include "engine/Log.h"
#include "game/heroes/FireModelManager.h"
#include "game/heroes/HeroBuild.h"
#include "game/heroes/HeroGuaiWu.h"
#include "game/heroes/HeroNames.h"
#include "game/heroes/LianXieModelManager.h"
#include "game/player/GuaJi.h"
#include "game/player/UserSettings.h"
#include "game/world/GuanQiaGuaiWu.h"
#include "game/world/GuanQiaMuBiao.h"
#include "model/ComModel.h"
#include "model/FireModel.h"
#include "model/Goods.h"
#include "model/GuaiWu.h"
#include "model/GuanQia.h"
#include "model/Hero.h"
#include "model/HeroRelated.h"
#include "model/TanSuo.h"
#include "model/User.h"

namespace {

Ref<FireModel> CreateModel(const Ref<Hero>& hero, Side side) {
    return FireModelManager::CreateFireModelByHObj(hero, NameOf(side), false);
}

void SetPools(FireModel& unit) {
    const Hero& hero = *unit.HObj;
    const HShuXing &base = *hero.HShuXingObj, &ewai = *hero.HShuXingObj_EWai;
    unit.HXue_curr = Percent(float(hero.HPrecent_xue), base.HXue + ewai.HXue);
    unit.HLan_curr = Percent(float(hero.HPrecent_lan), base.HLan + ewai.HLan);
}

// A strong encounter weakens those who come to it.
void WeakenBy(const GuanQia& guanQia, HShuXing& ewai) {
    const int loss = guanQia.GQiangDu * 5 + guanQia.GNanDu_real * 2 - 7;
    if (guanQia.GQiangDu < 1 || loss < 1) return;
    ewai.HHuJia -= 2 * loss;
    for (const shuxing::Field kangXing : shuxing::kKangXing) ewai.*kangXing -= loss;
}

void CountTrade(const Hero& hero, OrderedMap<Ref<ComModel>>& trades) {
    if (hero.HZhuanYe.empty() || hero.HZhuanYeLevel < 1) return;
    Ref<ComModel>& trade = trades[hero.HZhuanYe];
    if (!trade) trade = New<ComModel>({.Value_string1 = hero.HId});
    trade->Value_int = std::max(trade->Value_int, hero.HZhuanYeLevel);
}

// The active bond, when its races are all in the party.
Ref<LianXieModel> FindBond(const List<Ref<Hero>>& party) {
    const auto bond = LianXieModelManager::GetLianXieModelCurrJiHuo();
    if (!bond || bond->LHSortName.IsNull()) return nullptr;
    const bool isThere = std::ranges::all_of(
        bond->LHSortName, [&](const Text& sort) { return sort.empty() || party.Contains(&Hero::HSort, sort); });
    return isThere ? bond : nullptr;
}

}  // namespace

void Fire::SetUp() {
    if (const auto& user = currCunDang.currUserObj) {
        player.UHeroId = user->UHeroId;
        player.UHeroLevel = user->UHeroLevel;
        player.ULevel_jindu = user->ULevel_jindu;
        player.currFuLuCeLue = UserManager::GetUserSetByKey(Setting::当前俘虏策略);
        player.isFangQiBianShenJiNeng = UserManager::GetUserSetByKey(Setting::放弃变身主动技能) != "关闭";
    }
    player.isGuaJi = GuaJi::IsOn(GuaJi::kFights);
    player.lObj_lianxie = FindBond(run.THeroList_wo);

    run.THeroList_JiSha_temp = List<Ref<JiShaModel>>::Empty();
    run.TSkillNameDicList_QuanJuWeiYi = {{"敌", List<Text>::Empty()}, {"我", List<Text>::Empty()}};
    if (run.TGuanQiaObj->GName == CeShi::kMoNi) {
        const auto place = [&](const List<Ref<Hero>>& heroes, Side side) {
            for (const auto& hero : heroes)  // who is tried out stays as he is
                if (const auto unit = CreateModel(HeroManager::CloneHeroObj(hero), side); board.ShenQingZuoBiao(*unit))
                    board.LoadOne_HeroFireModel(*unit);
        };
        place(currCunDang.list_test_wo, Side::我);
        place(currCunDang.list_test_di, Side::敌);
    } else {
        SetUp_wo();
        SetUp_di();
    }
    for (const Side side : {Side::敌, Side::我}) legion.ZhaiLuJunTuanSkill(side);
    for (const Side side : {Side::敌, Side::我}) sides.ZhaiLuGongGongBeiDongList(side);
    xuePing.ZhaiLuXuePingBeiDongList();
    sides.ZhuCeTeShuLeiDicList();
    DoYiChang(0);
}

void Fire::SetUp_wo() {
    const GuanQia& guanQia = *run.TGuanQiaObj;
    const bool isPK = guanQia.GType == GuanQiaType::PK;
    run.TZhuanYeDicList.Clear();
    for (const auto& known : run.THeroList_wo) {
        if (!KaiZhan::Fights(*known, run.THeroList_wo)) continue;
        const auto hero = HeroManager::CloneHeroObj(known);
        if (hero->HIsGuYongBing == 0) hero->HSkillList_ZhuDong.Erase(&Skill_ZhuDong::SIsBossZhuanShu, 1);
        if (isPK && hero->HGuaiWuType == GuaiWu::编外) hero->HPrecent_xue = hero->HPrecent_lan = 100;
        if (!isPK) {
            WeakenBy(guanQia, *hero->HShuXingObj_EWai);
            CountTrade(*known, run.TZhuanYeDicList);
        }
        const auto unit = CreateModel(hero, Side::我);
        SetPools(*unit);
        YingYongQuanJuJiaCheng(*unit);
        board.TryLoad(*unit);
    }
}

void Fire::SetUp_di() {
    const GuanQia& guanQia = *run.TGuanQiaObj;
    if (guanQia.GType == GuanQiaType::PK && guanQia.GName != GuanQiaManager::kShangHaiCeShi) {
        for (const auto& known : run.THeroList_di) {
            const auto hero = HeroManager::CloneHeroObj(known);
            hero->HPrecent_xue = hero->HPrecent_lan = 100;
            const auto unit = CreateModel(hero, Side::敌);
            SetPools(*unit);
            board.TryLoad(*unit);
        }
        return;
    }
    run.THeroList_di = List<Ref<Hero>>::Empty();
    GuanQiaRecordModel& wave = *guanQia.GRecordList.at(size_t(run.TJinDu_curr));
    ChuLiYaPoZengFu(wave);
    for (const auto& slot : wave.RGuaiWuFenBuList)
        for (int i = 0; i < slot->HCount; ++i) {
            if (slot->HGaiLv >= 1) {
                if (GuanQiaManager::GetGaiLv(guanQia.GName, *slot) < float(Roll())) continue;
                GuanQiaManager::CountLaiGuo(guanQia.GName);
            }
            HeroFenBuModel one = *slot;
            ChuLiWeiJiZengFu(one);
            const auto hero = HeroManager::CreateHeroObjByHeroFenBuModel(one, guanQia.GNanDu, guanQia.GQiangDu, false);
            hero->HJingLi = 100;
            run.THeroList_di.push_back(HeroManager::CloneHeroObj(hero));
            const auto unit = CreateModel(hero, Side::敌);
            unit->HObj->HGuaiWuType = slot->HGuaiWuType;
            if (!board.ShenQingZuoBiao(*unit)) {
                Log::Error(Str(HeroManager::GetHeroShowName(*hero, true), "没申请到坐标"));
                continue;
            }
            Unit& placed = board.LoadOne_HeroFireModel(*unit);
            const auto shout = MyTool::GetStringListByStr(slot->HDialog_str, false, '_');
            if (shout.empty()) continue;
            const int delay = shout.size() > 1 ? MyTool::TryConvertToInt(shout[1]) : 1;
            placed.Later(kOpeningSeconds + float(delay),
                         [&placed, text = shout[0]] { placed.fire.view.Shouts(placed, text); });
        }
}
