#include "main/life/Lessons.h"

#include <algorithm>

#include "catalogues/SkillEntry.h"
#include "catalogues/Skill_BaseManager.h"
#include "core/MyTool.h"
#include "game/Kinds.h"
#include "game/goods/GoodsCunChu.h"
#include "game/heroes/HeroJinJi.h"
#include "game/heroes/HeroRoster.h"
#include "game/heroes/HeroSaveSkills.h"
#include "game/heroes/HeroShuXing.h"
#include "game/heroes/Hero_ZhiYeXunZhangManager.h"
#include "game/player/UserManager.h"
#include "game/skills/TaiTanZhiXinManager.h"
#include "game/world/ShiLiManager.h"
#include "main/life/Diary.h"
#include "main/life/Journey.h"
#include "main/life/Outfit.h"
#include "main/life/Player.h"
#include "model/Goods.h"
#include "model/Hero_ZhiYeXunZhang.h"
#include "model/Hero_save.h"
#include "model/ShiLi.h"
#include "model/Skill.h"
#include "model/TaiTanZhiXin.h"

namespace {

// One of each tier, a tree after the other.
void ChooseTalents() {
    constexpr size_t kOfTier = 3;
    const size_t points = size_t(TaiTanZhiXinManager::GetTianFuDian());
    const auto talents = Skill_BaseManager::CreateSkill_BeiDongListForTianFu(HeroManager::GetHeroSaveZhuJue()->HZhiYe);
    auto& chosen = Change<&CunDang::currUserOtherObj>()->TianFuList;
    while (chosen.size() < std::min(points, talents.size() / kOfTier))
        chosen.push_back(talents[chosen.size() * kOfTier]->SName);
}

bool CanLeadOnceRaised(const Hero_save& hero) {
    Hero_save raised = hero;
    ++raised.HPinJie;
    const int more = HeroManager::JiSuanLingDaoLi(raised) - HeroManager::JiSuanLingDaoLi(hero);
    return UserManager::GetTotLingDaoLi() + more <= UserManager::GetMaxLingDaoLi();
}

}  // namespace

void Lessons::ReadScrolls() {
    const auto party = HeroManager::GetHeroSaveListCurrFangAn();
    const Text reader = !IsAtTop() ? Me().UHeroId : (*std::ranges::min_element(party, {}, &Hero_save::HLevel))->HId;
    for (const auto& scroll : GoodsManager::GetBaoGuoList([](const Goods& gObj) {
             return gObj.GPosition == "0" && gObj.GName.ends_with("经验卷轴") && gObj.GObj_base->GLevel <= Level();
         }))
        Try(HeroManager::ShiYongJingYan(reader, scroll, scroll->GCount));
}

void Lessons::Learn(Diary& diary) {
    const Text faction = Journey::GetFaction();
    for (const auto& ware : ShiLiManager::GetShiLiDuiHuanListByShiLiName(faction))
        if (const Text& name = ware->DGObj->GName; ShiLiManager::DoDuiHuan(faction, ware, 1).GetRefusal().empty())
            diary.LogOnce(Str("换得起 ", name));
    const auto buy = [&](std::string_view goods, int needed) {
        const int count = needed - GoodsManager::GetGoodsCountByName(goods);
        if (count < 1) return;
        for (const auto& ware : ShiLiManager::GetShiLiDuiHuanListByShiLiName(faction))
            if (ware->DGObj->GName == goods) Try(ShiLiManager::DoDuiHuan(faction, ware, count));
    };
    for (const auto& piece : currCunDang.list_taitansuipian)
        Try(TaiTanZhiXinManager::JiHuoTaiTanSuiPian(piece->TOrder));
    ChooseTalents();
    const int reserve = IsAtTop() ? kPurse : 5000;
    for (const auto& hero : HeroManager::GetHeroSaveListCurrFangAn()) {
        if (HeroManager::CanTiShengXueMai(*hero) && Try(HeroManager::TiShengXueMai(hero->HId)))
            diary.Log(Str(hero->HName, " 血脉 ", hero->HXueMai));
        if (HeroManager::CanTiShengPinJie(*hero) && CanLeadOnceRaised(*hero)) {
            buy("勇气勋章", hero->HPinJie);
            if (Try(HeroManager::DoHeroJinJi(hero->HId))) diary.Log(Str(hero->HName, " 晋到 ", hero->HPinJie, " 阶"));
        }
        for (const Text& skill : Skill_BaseManager::CreateSkill_ZhuDongNameListByType("职业"))
            if (Skill_BaseManager::CreateSkill_ZhuDongByName(skill, 1)->SXianDingZhiYe == hero->HZhiYe)
                if (Try(HeroManager::XueXiJiNeng(hero->HId, skill))) break;  // one at a time
        // Each lesson changes the hero's own.
        const Text known = hero->HSkill_ZhuDongStr;
        for (const SkillEntry& skill : SkillEntry::ParseAll(known)) {
            const std::string stone = HeroManager::GetNeedSkillShiNameBySkillLevel(skill.level, false);
            Outfit::Fetch(stone, 1);
            if (Me().UMoney > reserve) buy(stone, 1);
            Try(HeroManager::DoHeroSkillTiSheng_zhudong(hero->HId, skill.name, true));
        }
    }
}

void Lessons::Decorate(const Hero_save& hero, Diary& diary) {
    namespace Medals = Hero_ZhiYeXunZhangManager;
    constexpr int kBest = 5, kRich = 4;  // grade; times the price
    const auto worn = Medals::GetHero_ZhiYeXunZhangByHId(hero.HId);
    for (int grade = kBest; grade > (worn ? worn->XPinJie : 0); --grade) {
        const auto offer = Medals::GetShangPin(hero.HZhiYe, grade, Journey::GetFaction());
        if (!Medals::CheckCanPeiDai(hero, *offer.medal)) continue;
        if (offer.purchase.gold * kRich > Me().UMoney || !Try(offer.purchase)) continue;
        if (worn) Medals::UpdateHero_ZhiYeXunZhangPosition(worn->Id, "0");
        const auto medal = currCunDang.list_zhiyexunzhang.back();
        for (const auto& skill : Skill_BaseManager::CreateSkill_BeiDongListBySType(SkillType::技能升阶, 1))
            if (Medals::GetHero_ZhiYeXunZhangSkillCount(medal) < grade &&
                HeroManager::GetSkillZhuDongBySkillName(hero.HId, skill->SXianDing_skill))
                Medals::AddHero_ZhiYeXunZhangSkill(medal->Id, skill->SName);
        Medals::UpdateHero_ZhiYeXunZhangPosition(medal->Id, hero.HId);
        return diary.Log(Str(hero.HName, " 戴上 ", grade, " 阶勋章"));
    }
}
