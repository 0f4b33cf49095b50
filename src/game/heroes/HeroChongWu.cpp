/*
 * Binds beasts to hunters and answers questions about the pair. The bond is a single id kept on
 * the hunter's save, so GetLieRenOf has to search the roster for it and the beast itself records
 * nothing. Binding and releasing return a text for the player, empty on success, and the functions
 * that write to a save report the changed hero list through Change afterwards.
 */
#include "game/heroes/HeroChongWu.h"

#include <algorithm>

#include "core/CunDangManager.h"
#include "core/Tints.h"
#include "game/Kinds.h"
#include "game/heroes/HeroNames.h"
#include "game/heroes/HeroRoster.h"
#include "game/heroes/HeroShuXing.h"
#include "model/Hero.h"
#include "model/Hero_save.h"
#include "model/Skill.h"

namespace {

// By how much more it costs to lead than its hunter.
int GetTooDear(const Hero_save& hunter, const Hero_save& beast) {
    // Positive when the beast costs more: a beast of 50 and a hunter of 45 give 5, zero or less
    // means he can lead it.
    return HeroManager::JiSuanLingDaoLi(beast) - HeroManager::JiSuanLingDaoLi(hunter);
}

}  // namespace

std::string HeroManager::SetLieRenChongWuBangDing(std::string_view hId, std::string_view hId_bangding) {
    const auto hunter = GetHeroSaveById(hId);
    if (!hunter) return "找不到猎人对象";
    if (hunter->HLevel < kChongWuLevel) return Str("猎人等级必须大于或等于 ", Blue(kChongWuLevel), " 级");
    const auto beast = GetHeroSaveById(hId_bangding);
    if (!beast) return "找不到宠物对象";
    if (beast->HSort != ZhongZu::野兽) return "被绑定的宠物只能是野兽";

    const std::string ofBeast = Str("野兽《", GetHeroShowName(*beast, true), "》");
    const auto isAbove = [&](const char* what, int difference) {
        return Str(ofBeast, "的", what, "已超过猎人《", GetHeroShowName(*hunter, true), "》的", what, Red(difference),
                   "点");
    };
    // Equal grade or level passes; a beast of level 45 under a hunter of level 42 is refused with
    // a difference of 3.
    if (beast->HPinJie > hunter->HPinJie) return isAbove("品阶", beast->HPinJie - hunter->HPinJie);
    if (beast->HLevel > hunter->HLevel) return isAbove("等级", beast->HLevel - hunter->HLevel);
    // This also refuses a beast that is already bound to this same hunter.
    if (const auto owner = GetLieRenOf(beast->HId))
        return Str(ofBeast, "，已绑定给猎人《", GetHeroShowName(*owner, true), "》");
    if (!CanLead(*hunter, *beast)) return isAbove("领导力", GetTooDear(*hunter, *beast));
    // The field holds one id, so a new beast replaces the one he had.
    hunter->HChongWuId = beast->HId;
    Change<&CunDang::list_HeroSave>();
    return "";
}

std::string HeroManager::JieChuLieRenChongWuBangDing(std::string_view hId) {
    const auto hunter = GetHeroSaveById(hId);
    if (!hunter) return "找不到猎人对象";
    hunter->HChongWuId = "";
    Change<&CunDang::list_HeroSave>();
    return "";
}

bool HeroManager::CanLead(const Hero_save& hunter, const Hero_save& beast) {
    // These hunters skip the comparison of cost, but the binding still holds them to grade and
    // level.
    const bool leadsAny = CheckIsZhuJue(hunter.HId) || hunter.HName_base == "爪印猎手";
    return leadsAny || GetTooDear(hunter, beast) <= 0;
}

Ref<Hero_save> HeroManager::GetLieRenOf(std::string_view hId) {
    return currCunDang.list_HeroSave.Find(&Hero_save::HChongWuId, hId);
}

bool HeroManager::IsRenShouHeYi(const Hero& hunter) {
    return std::ranges::any_of(hunter.HSkillList_BeiDong, [](const auto& skill) {
        // Either name will do, but a disabled copy of the passive does not count.
        return (skill->SName == "天赋·人兽合一" || skill->SName == "人兽合一") && skill->SIsJinYong != 1;
    });
}

void HeroManager::SetLingDaoLi_EWai(std::string_view hId, int count) {
    GetHeroSaveById(hId)->HLingDaoLi_EWai = count;
    Change<&CunDang::list_HeroSave>();
}

void HeroManager::SaveChongWuPosition(std::string_view hId, int hRowNum, int hColNum) {
    const auto beast = GetHeroSaveById(hId);
    if (!beast) return;
    beast->HRowNum = hRowNum;
    beast->HColNum = hColNum;
    Change<&CunDang::list_HeroSave>();
}
