/*
 * Changes energy, experience and trade on the saved hero that an HId finds, and calls Change for
 * the list afterwards. Experience is turned into levels at once, up to UserManager::GetMaxLevel,
 * and the level in turn bounds the trade level. For the player's own hero the User record is kept
 * in step. An HId that finds nobody changes nothing.
 */
#include "game/heroes/HeroProgress.h"

#include <algorithm>
#include <limits>

#include "core/AudioManager.h"
#include "core/CunDangManager.h"
#include "game/heroes/HeroRoster.h"
#include "game/player/UserManager.h"
#include "model/Hero_save.h"
#include "model/User.h"

namespace {

void ChangeJingLi(const Ref<Hero_save>& hObj, int addVal) {
    hObj->HJingLi = std::clamp(hObj->HJingLi + addVal, 0, 100);
}

}  // namespace

// --- Energy ---

void HeroManager::AddJingLi(std::string_view hId, int addVal) {
    const auto hObj = GetHeroSaveById(hId);
    if (!hObj) return;
    ChangeJingLi(hObj, addVal);
    Change<&CunDang::list_HeroSave>();
}

void HeroManager::AddJingLiForCurrFangAn(int addVal) {
    for (const auto& hObj : GetHeroSaveListCurrFangAn()) ChangeJingLi(hObj, addVal);
    Change<&CunDang::list_HeroSave>();
}

// Asks the whole roster, also those who aren't in the current plan.
bool HeroManager::CheckNeedBuJiJingLi() {
    return std::ranges::any_of(currCunDang.list_HeroSave, [](const auto& hObj) { return hObj->HJingLi < 30; });
}

// --- Experience ---

int HeroManager::GetKeXueJingYan(const Hero_save& hObj) {
    // What he has already counts against the sum of the levels still to come. At level 1 with 100
    // points and a cap of 3 that is 280 + 520 - 100 = 700. At the cap the loop adds nothing, and
    // the result is 0.
    int room = -hObj.HJingYan;
    for (int level = hObj.HLevel; level < UserManager::GetMaxLevel(); ++level) room += GetMaxJingYan(level);
    return std::max(room, 0);
}

int HeroManager::GetMaxJingYan(int currLevel) {
    const int need = 80 * currLevel * currLevel + 200;
    return currLevel >= 55 && currLevel <= 59 ? 2 * need : need;
}

void HeroManager::AddHeroJingYan(std::string_view hId, int addVal) {
    const auto hObj = GetHeroSaveById(hId);
    const int maxLevel = UserManager::GetMaxLevel();
    if (!hObj || hObj->HLevel >= maxLevel) return;
    // The sum is made in 64 bits and cut to the int range, so a huge gain can't wrap round to a
    // negative number.
    hObj->HJingYan = int(std::min<int64_t>(int64_t(hObj->HJingYan) + addVal, std::numeric_limits<int>::max()));
    AudioManager::PlayYinXiao(YinXiao::恢复重);

    const int oldLevel = hObj->HLevel;
    // One gain may pay for several levels, and the rest is carried over: 300 points at level 1
    // cost 280 and leave 20 at level 2. The cap is tested first, so what remains there is kept but
    // buys nothing.
    while (hObj->HLevel < maxLevel && hObj->HJingYan >= GetMaxJingYan(hObj->HLevel)) {
        hObj->HJingYan -= GetMaxJingYan(hObj->HLevel);
        ++hObj->HLevel;
        AudioManager::PlayYinXiao(YinXiao::升级);
    }
    if (hObj->HLevel > oldLevel && CheckIsZhuJue(hObj->HId)) {
        User& user = *currCunDang.currUserObj;
        user.UHeroLevel = hObj->HLevel;
        // This one keeps the highest level ever reached, while UHeroLevel follows the hero.
        user.ULevel_jindu = std::max(user.ULevel_jindu, hObj->HLevel);
        Change<&CunDang::currUserObj>();
    }
    Change<&CunDang::list_HeroSave>();
}

// --- Trades ---

void HeroManager::ChangeZhuanYe(std::string_view hId, std::string_view currZhiYe) {
    const auto hObj = GetHeroSaveById(hId);
    if (!hObj) return;
    hObj->HZhuanYe = currZhiYe;
    hObj->HZhuanYeLevel = 35;
    Change<&CunDang::list_HeroSave>();
}

void HeroManager::AddZhuanYeLevel(std::string_view hId, int addLevel) {
    const auto hObj = GetHeroSaveById(hId);
    if (!hObj) return;
    // Who has just taken up a trade may stand above that, until the first gain.
    hObj->HZhuanYeLevel = std::min(hObj->HZhuanYeLevel + addLevel, GetMaxZhuanYeLevel(hObj->HLevel));
    Change<&CunDang::list_HeroSave>();
}
