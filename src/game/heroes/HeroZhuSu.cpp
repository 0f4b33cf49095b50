#include "game/heroes/HeroZhuSu.h"

#include "core/CunDangManager.h"
#include "game/heroes/HeroGuYongBing.h"
#include "game/heroes/HeroRoster.h"
#include "game/player/UserManager.h"
#include "game/world/JunTuanZhuDiManager.h"
#include "game/world/MapManager.h"
#include "model/HeroRelated.h"
#include "model/Hero_save.h"
#include "model/User.h"

namespace {

void Rest() {
    const auto party = HeroManager::GetHeroSaveListCurrFangAn();
    for (const auto& hero : Change<&CunDang::list_HeroSave>()) {
        if (hero->HIsSiWang || party.Contains(hero)) hero->HCurrPrecent_Xue = hero->HCurrPrecent_Lan = 100;
        hero->HJingLi = 100;
        hero->HIsSiWang = 0;
    }
    UserManager::AddTimeLiuDong(1);
}

// Whether the company stands at its base and may sleep there.
bool HasOwnBeds() {
    return JunTuanZhuDiManager::HasZhuDi(MapManager::Here()) && JunTuanZhuDiManager::GetJianZhuLevel("佣兵舍屋") > 0;
}

// Where there are no beds, the company has to reach a town first, and whose time is up takes leave there.
bool LeavesBeforeNight(const Hero_save& hero) {
    const auto contract = HeroManager::GetGuYongBingByGId(hero.HId);
    return contract && contract->GDays_GenSui <= 0 && !HasOwnBeds() &&
           !MapManager::HasJianZhu(MapManager::Here(), "旅店");
}

}  // namespace

HeroManager::ZhuSu HeroManager::GetZhuSu() {
    constexpr int kFreeBelow = 20, kRevival = 20;  // level; gold for each level of the fallen
    const User& user = *currCunDang.currUserObj;
    const auto party = GetHeroSaveListCurrFangAn();
    ZhuSu night;
    for (const auto& hero : currCunDang.list_HeroSave) {
        if (LeavesBeforeNight(*hero)) continue;
        const bool isHurt = party.Contains(hero) && (hero->HCurrPrecent_Xue < 100 || hero->HCurrPrecent_Lan < 100);
        if (hero->HIsSiWang) {
            ++night.fallen;
            if (user.ULevel_jindu >= kFreeBelow) night.price += hero->HLevel * kRevival;
        } else if (isHurt || hero->HJingLi < 100) {
            night.price += hero->HLevel;
        }
    }
    night.rest = {.gold = user.UMoney >= night.price ? night.price : user.UMoney > 0, .act = Rest};
    return night;
}
