#include "game/heroes/HeroShangZhen.h"

#include <algorithm>

#include "core/CunDang.h"
#include "core/Tints.h"
#include "game/heroes/HeroChongWu.h"
#include "game/heroes/HeroNames.h"
#include "game/heroes/HeroRoster.h"
#include "game/heroes/HeroShuXing.h"
#include "game/heroes/HeroXingDong.h"
#include "game/heroes/HeroZuoQi.h"
#include "game/player/UserManager.h"
#include "game/player/YuYanManager.h"
#include "model/GuaiWu.h"
#include "model/Hero.h"
#include "model/Hero_save.h"
#include "model/User.h"

namespace {

constexpr size_t kFew = 3, kCells = 20;  // of a plan

// Whether somebody else of the current plan, who isn't hired, is as famous by the same name.
bool HasNamesake(const Hero_save& hObj) {
    using HeroManager::kFamous;
    return hObj.HPinJie >= kFamous &&
           std::ranges::any_of(HeroManager::GetHeroSaveListCurrFangAn(), [&](const auto& other) {
               return other->HId != hObj.HId && other->HIsGuYongBing != 1 && other->HPinJie >= kFamous &&
                      GuaiWu::PlainName(other->HName) == GuaiWu::PlainName(hObj.HName);
           });
}

}  // namespace

bool HeroManager::IsSpoken(const Hero_save& hObj) {
    return hObj.HIsGuYongBing == 1 || CheckIsZhuJue(hObj.HId) ||
           YuYanManager::GetYuYanValue(hObj.HSort) >= GetShangZhenYuYanNeed(hObj.HPinJie);
}

std::string HeroManager::CheckTooStrong(const Hero_save& hObj) {
    const int most = currCunDang.currUserObj->ULevel_jindu + (hObj.HIsGuYongBing == 1 ? 5 : 1);
    if (hObj.HIsGuYongBing == 1) return hObj.HLevel > most ? Str("当前雇佣兵等级不能超过", Blue(most), "级") : "";
    const std::string name = GetHeroShowName(hObj, true);
    const std::string& zhuJueName = currCunDang.currUserObj->UHeroName;
    if (hObj.HPinJie > GetHeroSaveZhuJue()->HPinJie)
        return Str(name, "的品阶已超过", zhuJueName, "的品阶\n各大势力可兑换勇气勋章提升", zhuJueName, "的品阶");
    return hObj.HLevel > most ? Str(name, "已超过", most, "级，无法参战") : "";
}

Ref<Hero_save> HeroManager::GetKeShangZhen() {
    const auto party = GetHeroSaveListCurrFangAn();
    if (const auto zhuJue = GetHeroSaveZhuJue(); !party.Contains(zhuJue)) return zhuJue;  // nobody sets out without him
    if (party.size() >= kCells) return nullptr;
    const auto level = [](const auto& hObj) { return hObj->HLevel; };
    const int least = party.size() > kFew ? std::ranges::min(party, {}, level)->HLevel : 1;
    const int left = UserManager::GetMaxLingDaoLi() - UserManager::GetTotLingDaoLi();
    const auto canLead = [=](const Hero_save& hObj) {
        return hObj.HIsGuYongBing == 1 || (!HasNamesake(hObj) && JiSuanLingDaoLi(hObj) <= left && IsSpoken(hObj));
    };
    const auto& heroes = currCunDang.list_HeroSave;
    const auto found = std::ranges::find_if(heroes, [&](const auto& hObj) {
        return hObj->HLevel >= least && !party.Contains(&Hero_save::HId, hObj->HId) && CheckCanXingDong(*hObj) &&
               !GetLieRenOf(hObj->HId) && hObj != GetPeiYangYeShou() && CheckTooStrong(*hObj).empty() && canLead(*hObj);
    });
    return found == heroes.end() ? nullptr : *found;
}
