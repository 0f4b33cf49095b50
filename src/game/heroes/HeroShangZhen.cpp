#include "game/heroes/HeroShangZhen.h"

#include "core/CunDang.h"
#include "core/Tints.h"
#include "game/heroes/HeroNames.h"
#include "game/heroes/HeroRoster.h"
#include "game/player/YuYanManager.h"
#include "model/Hero_save.h"
#include "model/User.h"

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
