// What a victory brings: money, loot, experience, and how the heroes come out of it. All of it goes into the run.
#include <algorithm>

#include "battle/Fire.h"
#include "battle/Roles.h"
#include "battle/run/DiaoLuo.h"
#include "battle/run/JieSuan.h"
#include "catalogues/Goods_BaseManager.h"
#include "catalogues/Skill_BaseManager.h"
#include "game/goods/GoodsAdd.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsTeShu.h"
#include "game/heroes/HeroDiaoLuo.h"
#include "game/heroes/HeroProgress.h"
#include "game/player/UserManager.h"
#include "game/player/User_OtherManager.h"
#include "game/world/GuanQiaFuBen.h"
#include "model/ComModel.h"
#include "model/FireModel.h"
#include "model/Goods.h"
#include "model/GuanQia.h"
#include "model/Hero.h"
#include "model/TanSuo.h"

namespace {

using Loot = List<Ref<Goods>>;

struct Bonuses {  // of the main hero, in percent
    float money = 0, drops = 0, quality = 0;
};
Bonuses BonusesOf(const Unit* main) {
    if (!main) return {};
    return {(*main)[B::金币增幅], (*main)[B::爆率增幅], (*main)[B::品质增幅]};
}

// The hide of a beast, for whoever has learnt to take it.
void BoPi(TanSuo& run, const Hero& victim, Loot& loot) {
    Ref<ComModel>* trade = run.TZhuanYeDicList.Find("剥皮");
    const int needed = HeroManager::GetBoPiNeed(victim);
    if (!trade || needed < 0 || (*trade)->Value_int < needed) return;
    auto hide = Goods_BaseManager::CreateGoodsBaseObjForMaxLevel(GoodsSort::材料, GoodsType::毛皮, victim.HLevel);
    if (!hide) return;
    if (hide->GName_Base == "龙皮" && (victim.HSort != ZhongZu::龙 || Roll() <= 69))
        hide = Goods_BaseManager::CreateGoodsBaseByName_base("硬甲皮");
    loot.push_back(GoodsManager::CreateGoodsObjByGoodsBase(hide, 1));
    ++(*trade)->Value_int2;
}

// What lies in this part of a dungeon.
void AddFuBenDiaoLuo(TanSuo& run, float drops) {
    const GuanQia& guanQia = *run.TGuanQiaObj;
    if (guanQia.GType != GuanQiaType::副本) return;
    const int above = GuanQiaManager::GetEWaiNanDuByGName(guanQia.GName, guanQia.GNanDu);
    AddDiaoLuo(guanQia, guanQia.GRecordList[size_t(run.TJinDu_curr)]->GDiaoLuoList, GetBeiLv_tuZhong(above, drops),
               guanQia.GQiangDu, run.TListZhanLiPin_temp);
    if (guanQia.GQuYuName == roles::kYiYuan && User_OtherManager::CheckWorkIsDone(roles::kTuiCheWork) &&
        Roll() <= guanQia.GNanDu_real + 3)
        run.TListZhanLiPin_temp.push_back(
            GoodsManager::CreateZhuangBeiByGName_special(roles::kWanMeiFaZhang, guanQia.GNanDu, guanQia.GQiangDu, 0));
}

void CollectLoot(TanSuo& run, const Bonuses& bonuses) {
    const float drops = bonuses.drops + 20;
    const GuanQia& guanQia = *run.TGuanQiaObj;
    run.TMoney_get_temp = 0;
    run.TListZhanLiPin_temp = Loot::Empty();
    for (const auto& kill : run.THeroList_JiSha_temp) {
        const Hero& victim = *kill->JHeroObj;
        Loot loot = Loot::Empty();
        if (kill->JIsSiWang == 1) {  // who is taken alive keeps what he has
            run.TMoney_get_temp += HeroManager::GetMoneyFromHero(victim, bonuses.money);
            Guard("战利品", [&] {
                loot = HeroManager::GetGoodsListFromHero(victim, guanQia.GNanDu + guanQia.GQiangDu * 3, drops,
                                                         bonuses.quality, guanQia.GQiangDu);
            });
            Guard("剥皮", [&] { BoPi(run, victim, loot); });
            CountForWorks(run, victim.HName, loot);
        }
        if (!loot.empty()) GoodsManager::HeBingGoodsList(run.TListZhanLiPin_temp, loot);
    }
    Guard("副本掉落", [&] { AddFuBenDiaoLuo(run, drops); });
    run.TMoney_get += std::max(run.TMoney_get_temp, 0);
    AddZhanLiPin(run, run.TListZhanLiPin_temp);
}

// What all who know a trade bring to their side.
float GetTotZhuanYeValueByName(const Fire& fire, std::string_view zhuanYeName, Side side) {
    float sum = 0;
    for (const Unit* unit : fire.board.Getone_hero_prefabListByGuanXi(side)) {
        if (unit->hero->HZhuanYe != zhuanYeName) continue;
        const auto passive = Skill_BaseManager::CreateSkill_BeiDongByName(zhuanYeName, unit->hero->HZhuanYeLevel, true);
        if (passive) sum += passive->SValue;
    }
    return sum;
}

// They rest after the wave. Whoever stands keeps a hundredth of its hit points, or it would count as fallen.
void Rest(const Fire& fire) {
    const int care = Round(GetTotZhuanYeValueByName(fire, "医师", Side::我));
    for (const Unit* unit : fire.board.All()) {
        if (unit->side != Side::我 || unit->owner) continue;
        const Ref<Hero> hero = fire.run.THeroList_wo.Find(&Hero::HId, unit->HId());
        if (hero && unit->IsActive()) {
            const int rest = Round((*unit)[B::恢复增幅]) + 60 - hero->HLevel;
            hero->HPrecent_xue = std::clamp(unit->JiSuanXueLiangBaiFenBi() + rest + care, 1, 100);
            if ((*unit)[A::最大蓝量] >= 1) hero->HPrecent_lan = std::clamp(unit->JiSuanFaLiBaiFenBi() + rest, 0, 100);
            hero->HJingLi = std::max(hero->HJingLi - 2, 0);
        }
        auto& counts = fire.run.TDic_quanjucount;
        const Counters& done = unit->counters;
        counts[Str("普攻次数_", unit->HId())] = done.currCount_pugong;
        if (const int blows = done.currCount_pugong + done.currCount_skill; blows > 0)
            counts[Str("攻击次数_", unit->HId())] += blows;
        if (done.currCount_BeiGongJi >= 1) counts[Str("被攻击次数_", unit->HId())] += done.currCount_BeiGongJi;
    }
}

int TotalJingYan(const TanSuo& run) {
    int sum = 0, percent = 40;
    for (const auto& enemy : run.THeroList_di)
        sum += HeroManager::GetHeroJingYanByTiaoJian(enemy->HLevel, enemy->HPinJie, enemy->HGuaiWuType,
                                                     run.TGuanQiaObj->GNanDu);
    for (const auto& bonus : run.TJiaChengList)
        if (bonus->JName == "经验符") percent += bonus->JValue;
    return Round((float(percent) / 100 + 1) * float(sum));
}

// Those near the encounter's level share the experience; the others take a part of it away.
void ShareJingYan(const Fire& fire) {
    constexpr int kNear = 5;  // levels
    TanSuo& run = fire.run;
    const int mostLevel = UserManager::GetMaxLevel();
    const auto gap = [&](const Hero& hero) { return std::abs(hero.HLevel - run.TGuanQiaObj->GLevel); };
    std::vector<Ref<Hero>> learners;
    int others = 0;
    for (const auto& hero : run.THeroList_wo) {
        const bool hasBegun = std::ranges::find(run.THeroIdList_chushi, hero->HId) != run.THeroIdList_chushi.end();
        if (hero->HPrecent_xue < 1 || hero->HLevel >= mostLevel || !hasBegun) continue;
        if (gap(*hero) > kNear) ++others;
        else learners.push_back(hero);
    }
    const int total = TotalJingYan(run);
    for (const auto& [hId, earned] : run.TDicList_HeroJingYan) earned->HJingYan_single = 0;
    if (total <= 0 || learners.empty()) return;
    const int share = total / (int(learners.size()) + (fire.player.ULevel_jindu < mostLevel ? others / 2 : 0));
    for (const auto& hero : learners) {
        const Unit* unit = fire.board.Getone_hero_prefabById(hero->HId);
        if (!unit) continue;
        int gain = Round((1 - 0.05f * float(gap(*hero))) * float(share));
        if (const float more = (*unit)[B::经验增幅]; more > 0) gain = Round((more / 100 + 1) * float(gain));
        gain = std::min(gain, HeroManager::GetMaxJingYan(hero->HLevel) / 8);
        Ref<HeroJingYan>& earned = run.TDicList_HeroJingYan[hero->HId];
        if (!earned) earned = New<HeroJingYan>({.HId = hero->HId});
        earned->HJingYan_all += gain;
        earned->HJingYan_single += gain;
    }
}

}  // namespace

void Fire::JieSuan() {
    if (IsForPractice(*run.TGuanQiaObj)) return;
    Guard("战利品", [&] { CollectLoot(run, BonusesOf(board.Getone_hero_prefabById(player.UHeroId))); });
    Guard("战后休整", [&] { Rest(*this); });
    Guard("经验", [&] { ShareJingYan(*this); });
}
