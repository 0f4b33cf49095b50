#include "main/life/Crew.h"

#include <algorithm>
#include <climits>
#include <functional>
#include <set>
#include <string_view>

#include "catalogues/SkillEntry.h"
#include "core/MyTool.h"
#include "game/Kinds.h"
#include "game/heroes/FireFangAnManager.h"
#include "game/heroes/HeroChuZhan.h"
#include "game/heroes/HeroGuYongBing.h"
#include "game/heroes/HeroRoster.h"
#include "game/heroes/HeroShangZhen.h"
#include "game/heroes/HeroShuXing.h"
#include "game/player/UserManager.h"
#include "game/world/MapManager.h"
#include "main/Company.h"
#include "main/life/Outfit.h"
#include "main/life/Player.h"
#include "model/FireFangAn.h"
#include "model/GuaiWu.h"
#include "model/HeroRelated.h"
#include "model/Hero_save.h"

namespace {

constexpr int kOfEach = 2;  // who stand in front, and who heal

// Whether a company has too few who do what this one does.
bool IsFewer(bool (*does)(const Hero_save&), const Hero_save& hero) {
    const auto isOne = [&](const auto& known) { return does(*known); };
    return does(hero) && std::ranges::count_if(currCunDang.list_HeroSave, isOne) < kOfEach;
}
bool CanLead(const Hero_save& hero) {
    return UserManager::GetTotLingDaoLi() + HeroManager::JiSuanLingDaoLi(hero) <= UserManager::GetMaxLingDaoLi();
}

// One of those hired for good. False: nobody is like that.
bool Dismiss(const std::function<bool(const Ref<Hero_save>&)>& isMeant) {
    const auto& roster = currCunDang.list_HeroSave;
    const auto found = std::ranges::find_if(roster, [&](const auto& hero) {
        return !HeroManager::CheckIsZhuJue(hero->HId) && hero->HIsGuYongBing != 1 && isMeant(hero);
    });
    if (found == roster.end()) return false;
    HeroManager::DelHeroSave(Text((*found)->HId));
    return true;
}

}  // namespace

void Crew::Join(const Ref<Hero_save>& hero) {
    HeroManager::AddHeroSave(hero);
    Company::Place(*hero);
}

void Crew::Hire() {
    constexpr int kBehind = 6;  // levels
    const Text here = MapManager::Here();
    for (const auto& hero : HeroManager::GetHeroSaveListCurrFangAn())
        if (!HeroManager::CheckIsZhuJue(hero->HId) && hero->HLevel + kBehind < Level())
            HeroManager::DelHeroSave(hero->HId);
    for (const auto& offer : HeroManager::GetGuYongBingListByQuYuName(here)) {
        const Hero_save& hero = *offer->GHObj;
        const auto& roster = currCunDang.list_HeroSave;
        if (hero.HLevel + kBehind < Level() || offer->GMoney > Me().UMoney / 2) continue;
        if (!HeroManager::CheckTooStrong(hero).empty()) continue;
        if (offer->GType == GuYongType::临时) {
            if (HeroManager::GetGuYongBingCurrDuiWu()) continue;
        } else {
            // The last levels take longer than all others: somebody new who has them does better.
            if (hero.HLevel == UserManager::GetMaxLevel())
                Dismiss([&](const auto& known) {
                    return known->HZhiYe == hero.HZhiYe && known->HLevel < hero.HLevel &&
                           known->HPinJie <= hero.HPinJie + 1;
                });
            const bool isMissed = IsFewer(Company::StandsInFront, hero) || IsFewer(Company::Heals, hero);
            if (!isMissed && roster.Contains(&Hero_save::HZhiYe, hero.HZhiYe)) continue;
            while (isMissed && !CanLead(hero) && Dismiss([](const auto& known) {
                       return !Company::StandsInFront(*known) && !Company::Heals(*known);
                   })) {}
            if (!CanLead(hero)) continue;
        }
        if (Try(HeroManager::GuYong(offer, here))) Company::Place(*HeroManager::GetHeroSaveById(hero.HId));
    }
}

void Crew::Part() {
    const auto& roster = currCunDang.list_HeroSave;
    const auto isTwice = [&](const Ref<Hero_save>& hero) {
        return !Company::StandsInFront(*hero) &&
               std::ranges::count(roster, hero->HZhiYe, [](const auto& each) { return each->HZhiYe; }) > 1;
    };
    const auto strikes = [](const Ref<Hero_save>& hero) {
        return !Company::StandsInFront(*hero) && !Company::Heals(*hero);
    };
    if (!Dismiss(isTwice)) Dismiss(strikes);
}

void Crew::Muster() {
    auto roster = List<Ref<Hero_save>>::Empty();
    const auto call = [&](int most, bool (*does)(const Hero_save&)) {
        for (const auto& hero : currCunDang.list_HeroSave)
            if (most > 0 && does(*hero) && !roster.Contains(&Hero_save::HId, hero->HId)) roster.push_back(hero), --most;
    };
    call(INT_MAX, Company::StandsInFront);
    call(kOfEach, Company::Heals);
    call(INT_MAX, [](const Hero_save&) { return true; });
    for (const auto& hero : roster)
        if (!HeroManager::CheckIsZhuJue(hero->HId)) FireFangAnManager::DoXiaZhen(hero->HId);
    std::set<std::string_view> famous;  // two of one name don't fight together
    for (const auto& hero : roster) {
        if (HeroManager::CheckIsZhuJue(hero->HId) || !HeroManager::CheckTooStrong(*hero).empty()) continue;
        if (hero->HPinJie >= HeroManager::kFamous && !famous.insert(GuaiWu::PlainName(hero->HName)).second) continue;
        Company::Place(*hero);
        if (FireFangAnManager::CheckLingDaoLiIsYiChu()) FireFangAnManager::DoXiaZhen(hero->HId);
    }
}

void Crew::Prepare(bool isHard) {
    constexpr size_t kMost = 6;
    FireFangAn& plan = *FireFangAnManager::GetCurrFireFangAn();
    plan.FJunTuanNameList.clear(), plan.FGoodsNameList.clear();
    for (const auto& hero : HeroManager::GetHeroSaveListCurrFangAn())
        for (const SkillEntry& skill : SkillEntry::ParseAll(hero->HSkill_JunTuanStr))
            if (const Text key = Str(skill.name, "_", skill.level);
                plan.FJunTuanNameList.size() < kMost && !plan.FJunTuanNameList.Contains(key))
                plan.FJunTuanNameList.push_back(key);
    for (const char* name : {"高级攻击药剂", "高级防御药剂", "高级魔血药剂", "高级凶暴卷轴"})
        if (isHard) Outfit::Redeem(name, 1), plan.FGoodsNameList.push_back(Str(name, "_3"));
}
