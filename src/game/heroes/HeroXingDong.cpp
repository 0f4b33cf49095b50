#include "game/heroes/HeroXingDong.h"

#include "core/CunDang.h"
#include "model/HeroRelated.h"
#include "model/Hero_save.h"

bool HeroManager::CheckCanXingDong(const Hero_save& hObj) { return hObj.HIsSiWang != 1 && !CheckIsPaiQian(hObj); }
bool HeroManager::CheckIsPaiQian(const Hero_save& hObj) {
    return currCunDang.list_paiqian.Contains(&PaiQianModel::PHId, hObj.HId);
}

List<Ref<Hero_save>> HeroManager::GetQuanJuFuZhiYeHeroList(std::string_view zhuanyeName, int jingLi) {
    auto list = List<Ref<Hero_save>>::Empty();
    for (const auto& hObj : currCunDang.list_HeroSave)
        if (hObj->HZhuanYe == zhuanyeName && hObj->HJingLi >= jingLi) list.push_back(hObj);
    return list;
}

Ref<Hero_save> HeroManager::GetZhiZaoRen(std::string_view zhuanyeName) {
    Ref<Hero_save> best;
    for (const auto& hObj : currCunDang.list_HeroSave)
        if (hObj->HZhuanYe == zhuanyeName && hObj->HZhuanYeLevel > (best ? best->HZhuanYeLevel : 0)) best = hObj;
    return best;
}
