#include "game/heroes/HeroZhuSu.h"

#include "core/CunDangManager.h"
#include "game/heroes/HeroRoster.h"
#include "game/player/UserManager.h"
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

}  // namespace

HeroManager::ZhuSu HeroManager::GetZhuSu() {
    constexpr int kFreeBelow = 20, kRevival = 20;  // level; gold for each level of the fallen
    const User& user = *currCunDang.currUserObj;
    const auto party = GetHeroSaveListCurrFangAn();
    ZhuSu night;
    for (const auto& hero : currCunDang.list_HeroSave) {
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
