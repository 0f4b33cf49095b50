#include "ui/panels/fire/Panel_YuanBingList.h"

#include "game/heroes/HeroNames.h"
#include "model/FireModel.h"
#include "model/Hero.h"
#include "ui/panels/heroes/Panel_HeroMsg.h"

const Register<Panel_YuanBingList> registered;

void Panel_YuanBingList::LoadYuanBingList(const Fire& fire) {
    LoadOneSide(fire, Side::敌, *list_di);
    LoadOneSide(fire, Side::我, *list_wo);
}

void Panel_YuanBingList::LoadOneSide(const Fire& fire, Side side, Object& list) {
    const auto& waiting = fire.yuanBing.Of(side);
    list.Get<Label>("comText_none").SetText(waiting.empty() ? "没有援军在途" : "");
    FillList(list.Child("Viewport/Content"), "Prefabs/Fire/one_yuanbing_prefab", waiting,
             [this](Object& cell, const auto& each) {
                 const Ref<Hero> hero = each->FObj->HObj;
                 SetImageShow(cell.Get<Image>("Image"), "Portrait/" + hero->HImg_face);
                 cell.Get<Label>("comText").SetText(HeroManager::GetHeroShowName(*hero, true) + "\n" +
                                                    Blue(each->FSeconds) + "秒后到场");
                 MyOnClick(cell, [this, hero] { Open<Panel_HeroMsg>().LoadHeroMsg(hero); });
             });
}
