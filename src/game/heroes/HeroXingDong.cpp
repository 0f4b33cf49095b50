#include "game/heroes/HeroXingDong.h"

#include <algorithm>
#include <tuple>

#include "core/CunDang.h"
#include "core/Tints.h"
#include "model/HeroRelated.h"
#include "model/Hero_save.h"

bool HeroManager::CheckCanXingDong(const Hero_save& hObj) { return hObj.HIsSiWang != 1 && !CheckIsPaiQian(hObj); }
bool HeroManager::CheckIsPaiQian(const Hero_save& hObj) {
    return currCunDang.list_paiqian.Contains(&PaiQianModel::PHId, hObj.HId);
}

List<Ref<Hero_save>> HeroManager::GetZhuanYeRenList(std::string_view zhuanyeName, int jingLi) {
    auto list = List<Ref<Hero_save>>::Empty();
    for (const auto& hObj : currCunDang.list_HeroSave)
        if (hObj->HZhuanYe == zhuanyeName && hObj->HJingLi >= jingLi && CheckCanXingDong(*hObj)) list.push_back(hObj);
    return list;
}

Ref<Hero_save> HeroManager::GetZhiZaoRen(std::string_view zhuanyeName, int level, int jingLi) {
    const auto able = GetZhuanYeRenList(zhuanyeName);
    const auto best = std::ranges::max_element(able, {}, [&](const auto& hObj) {
        return std::tuple(hObj->HZhuanYeLevel >= level, hObj->HJingLi >= jingLi, hObj->HZhuanYeLevel);
    });
    return best == able.end() || (*best)->HZhuanYeLevel < 1 ? nullptr : *best;
}

std::string HeroManager::GetBuZaiDe(std::string_view zhuanyeName, int level) {
    for (const auto& hObj : currCunDang.list_HeroSave)
        if (hObj->HZhuanYe == zhuanyeName && hObj->HZhuanYeLevel >= level && !CheckCanXingDong(*hObj))
            return Str(hObj->HName, CheckIsPaiQian(*hObj) ? "派遣在外" : "倒下了");
    return "";
}
