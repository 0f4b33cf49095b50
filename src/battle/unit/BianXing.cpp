// Polymorph: a unit fights for a while as another model, and then again as itself, made anew: forms that it had used up
// can be taken again. States, cell, owner and lifetime stay; both bodies begin with full pools.
#include "battle/Fire.h"
#include "catalogues/Hero_BaseManager.h"
#include "game/heroes/FireModelManager.h"
#include "game/heroes/HeroBuild.h"
#include "game/heroes/HeroGuaiWu.h"
#include "game/heroes/HeroZiZhi.h"
#include "game/heroes/ZiZhi.h"
#include "model/FireModel.h"
#include "model/GuaiWu.h"
#include "model/Hero.h"
#include "model/Hero_base.h"

void Unit::DoBianXing(std::string_view modelName, int shiChang, std::string_view imgNo) {
    if (isSiWang) return;
    if (CheckMianYiKongZhi() || hero->HGuaiWuType == GuaiWu::强敌 || hero->HGuaiWuType == GuaiWu::首领)
        return Float(*this, "免疫");
    const auto base = Hero_BaseManager::CreateHero_BaseByXiuZheng(modelName);
    if (!base) return;
    if (!imgNo.empty()) base->HImg_face = imgNo;
    HeroManager::ZiZhi ziZhi;
    for (int type = 0; type < 4; ++type) ziZhi[size_t(type)] = HeroManager::GetMaxZiZhiByHeroBase(*base, 1, type, 0);
    const auto noZhuangBei = List<Ref<Goods>>::Empty();
    const auto form = HeroManager::CreateHeroObjByHeroBase({.hObj_base = base,
                                                            .hName = hero->HName,
                                                            .hPinJie = hero->HPinJie,
                                                            .hLevel = hero->HLevel,
                                                            .zizhi = ziZhi,
                                                            .hId_save = hero->HId,
                                                            .isSuiJiSkill = true,
                                                            .list_zhuangBei = &noZhuangBei});
    HeroManager::Weaken(*form, hero->HXue_share, hero->HGong_share);
    if (!beforeBianXing) beforeBianXing = hero;  // the second of two gives back the first
    Bind(*FireModelManager::CreateFireModelByHObj(form, NameOf(side), false));
    HBianXing_shichang = float(shiChang);
}

void Unit::QuXiaoBianXing() {
    if (!beforeBianXing || isSiWang) return;
    Bind(*FireModelManager::CreateFireModelByHObj(std::exchange(beforeBianXing, nullptr), NameOf(side), true, false));
    HBianXing_shichang = 0;
}
