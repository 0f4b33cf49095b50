#include "game/heroes/HeroWangLing.h"

#include <cstdlib>
#include <stdexcept>

#include "catalogues/Hero_BaseManager.h"
#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/Kinds.h"
#include "game/heroes/HeroMoXing.h"
#include "game/heroes/HeroNames.h"
#include "game/heroes/HeroRecords.h"
#include "game/heroes/HeroRoster.h"
#include "game/heroes/HeroZuoQi.h"
#include "game/skills/SkillNames.h"
#include "model/Hero_base.h"
#include "model/Hero_save.h"
#include "model/Skill.h"

namespace {

using HeroSave = Ref<Hero_save>;

Ref<Hero_base> ModelOf(const Hero_save& hObj) { return Hero_BaseManager::CreateHero_BaseByXiuZheng(hObj.HName_base); }

// One of each, for a potion. `give` tells what one has of the other.
Action RongHe(const HeroSave& zhu, const HeroSave& fu, const char* potion, std::function<std::string()> give) {
    const auto gained = New<Gained>();
    return {.goods = {{potion, 1}},
            .stack = Stack::First,
            .missing = Str("包裹中缺少", potion),
            .refusal =
                [=] {
                    if (!zhu) return "还没选择主随从";
                    return fu ? "" : "还没选择融合随从";
                },
            .act =
                [=] {
                    gained->text = give();
                    HeroManager::DelHeroSave(fu->HId);
                },
            .gained = gained};
}

}  // namespace

bool HeroManager::CheckCanRongHe_moXing(const Hero_save& hObj) {
    return hObj.HSort == ZhongZu::亡灵 && hObj.HIsLock != 0 && hObj.HIsGuYongBing != 1 && !CheckIsZhuJue(hObj.HId);
}
bool HeroManager::CheckCanRongHe_beiDong(const Hero_save& hObj) {
    return hObj.HSort != ZhongZu::亡灵 && hObj.HIsLock != 0 && hObj.HIsGuYongBing != 1;
}
bool HeroManager::CheckCanRongHe_wangLing(const Hero_save& hObj) {
    return hObj.HSort == ZhongZu::亡灵 && hObj.HIsLock != 1 && hObj.HIsGuYongBing != 1 && !CheckIsZhuJue(hObj.HId) &&
           !IsDressed(hObj.HId);
}

HeroManager::RongHeWangLing HeroManager::RongHeMoXing(const HeroSave& zhu, const HeroSave& fu) {
    const auto fit = [=] {
        constexpr int kMost = 5;
        const int apart = std::abs(ModelOf(*zhu)->HLingDaoLi - ModelOf(*fu)->HLingDaoLi);
        return apart > kMost ? Str("主随从和融合随从之间的领导力差不能超过", Blue(kMost), "，目前", Blue(apart)) : "";
    };
    const auto give = [=] {
        const auto old = ModelOf(*zhu), model = GetModelRongHeResult(*old, *ModelOf(*fu));
        if (!model) throw std::runtime_error(Str(old->HName_model, "的融合模型太多了"));
        Change<&CunDang::list_HeroModel_ronghe>().push_back(model);
        zhu->HName_base = model->HName_model;
        zhu->HXueMai = model->HXueMai;
        Change<&CunDang::list_HeroSave>();
        return GetRongHeResult(*model, *old);
    };
    RongHeWangLing fusion{RongHe(zhu, fu, kYaoJi_moXing, give)};
    fusion.stack = Stack::Largest;
    fusion.lastRefusal = fit;
    fusion.pingGu = fusion.GetRefusal();
    return fusion;
}

HeroManager::RongHeWangLing HeroManager::RongHeBeiDong(const HeroSave& zhu, const HeroSave& fu) {
    const auto give = [=] {
        const auto passive = MyTool::RollOneFromList(GetSkillNameListByHeroSave(*fu));
        zhu->HSkill_BeiDongWangLing = Str(passive->SName, "_", passive->SLevel);
        Change<&CunDang::list_HeroSave>();
        return Str("融合成功，", GetHeroShowName(*zhu, true), "获得以下被动：\n",
                   SkillManager::GetSkill_SkillBeiDongShowName(*passive, true));
    };
    RongHeWangLing fusion{RongHe(zhu, fu, kYaoJi_beiDong, give)};
    fusion.pingGu = fusion.GetRefusal();
    fusion.lastRefusal = [=] { return GetSkillNameListByHeroSave(*fu).empty() ? "找不到可以融合的被动技能！" : ""; };
    return fusion;
}
