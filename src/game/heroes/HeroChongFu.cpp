/*
 * Explains to the player why a passive that counts once per side would do nothing, as a text that
 * stays empty when it acts. GetChongFu walks the party in list order and names the first able
 * member ahead of the hero who has it enabled. GetChongFu_xin looks through the hero's own stored
 * passives first and then hands over to it.
 */
#include "game/heroes/HeroChongFu.h"

#include <algorithm>

#include "catalogues/SkillEntry.h"
#include "core/Tints.h"
#include "game/heroes/FireModelManager.h"
#include "game/heroes/HeroBuild.h"
#include "game/heroes/HeroChuZhan.h"
#include "game/heroes/HeroNames.h"
#include "game/heroes/HeroXingDong.h"
#include "model/Hero.h"
#include "model/Hero_save.h"
#include "model/Skill.h"

std::string HeroManager::GetChongFu(const Hero_save& hObj, const Skill_BeiDong& skill) {
    if (!FireModelManager::CountsOncePerSide(skill)) return "";
    const auto party = GetTongXing();
    if (!party.Contains(&Hero_save::HId, hObj.HId)) return "";
    for (const auto& save : party) {
        // Only members ahead of him matter: of two owners the earlier keeps the passive.
        if (save->HId == hObj.HId) break;
        if (!CheckCanXingDong(*save)) continue;
        const auto has = [&](const auto& each) { return each->SName == skill.SName && each->SIsJinYong != 1; };
        if (std::ranges::any_of(CreateHeroObjByHeroSave(save)->HSkillList_BeiDong, has))
            return Str("不起作用：全队只算一个，", GetHeroShowName(*save, true), "的先算");
    }
    return "";
}

std::string HeroManager::GetChongFu_xin(const Hero_save& hObj, const Skill_BeiDong& skill) {
    const auto isSame = [&](const SkillEntry& own) { return own.name == skill.SName && !own.isJinYong; };
    if (skill.SXianZhiType > 0 && std::ranges::any_of(SkillEntry::ParseAll(hObj.HSkill_BeiDoneStr), isSame))
        return "不起作用：他自己已经会了，只算一个";
    return GetChongFu(hObj, skill);
}
