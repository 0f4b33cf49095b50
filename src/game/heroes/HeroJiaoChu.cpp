#include "game/heroes/HeroJiaoChu.h"

#include "core/CunDang.h"
#include "core/Tints.h"
#include "game/heroes/HeroChuZhan.h"
#include "game/heroes/HeroNames.h"
#include "game/heroes/HeroRoster.h"
#include "model/FireFangAn.h"
#include "model/GuaiWu.h"
#include "model/HeroRelated.h"
#include "model/Hero_ZhiYeXunZhang.h"
#include "model/Hero_save.h"

std::string HeroManager::GetBangDing(const Hero_save& hObj) {
    const Text& hId = hObj.HId;
    if (const auto& training = currCunDang.currZuoQiPeiYangObj; training && training->HId == hId)
        return "正在被培养成坐骑";
    if (const auto hunter = GetLieRenOf(hId)) return Str("是", hunter->HName, "的宠物");
    for (const auto& fangAn : currCunDang.list_FireFangAn)
        if (fangAn->FRecordList.Contains(&FangAnRecord::FHId, hId)) return "排在出战方案里";
    if (CheckIsChuanDaiZhuangBei(hId)) return "身上穿着装备";
    if (currCunDang.list_zhiyexunzhang.Contains(&Hero_ZhiYeXunZhang::XPosition, hId)) return "戴着职业勋章";
    if (GuaiWu::PlainName(hObj.HName) != hObj.HName) return "是变异的";
    return hObj.HJingYan > 0 || hObj.HZhuanYeLevel > 0 ? "跟着队伍历练过" : "";
}

Ref<Hero_save> HeroManager::GetKeJiaoChu(const std::function<bool(const Hero_save& hObj)>& fits) {
    Ref<Hero_save> newest;
    const auto& roster = currCunDang.list_HeroSave;
    for (size_t i = roster.size(); i-- > 0;) {
        if (!fits(*roster[i])) continue;
        if (GetBangDing(*roster[i]).empty()) return roster[i];
        if (!newest) newest = roster[i];
    }
    return newest;
}

std::string HeroManager::AskJiaoChu(const Hero_save& hObj) {
    const std::string binding = GetBangDing(hObj);
    return binding.empty() ? "" : Str(GetHeroShowName(hObj, true), Red(binding), "，交出去就回不来了，确定吗？");
}
