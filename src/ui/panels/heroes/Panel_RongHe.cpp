#include "ui/panels/heroes/Panel_RongHe.h"

#include "core/Tints.h"
#include "game/heroes/HeroBuild.h"
#include "game/heroes/HeroNames.h"
#include "game/heroes/HeroRoster.h"
#include "model/Hero.h"
#include "model/Hero_save.h"
#include "ui/panels/heroes/Panel_HeroMsg.h"
#include "ui/panels/heroes/Panel_HeroSelect.h"

Panel_RongHe::Panel_RongHe(const Side& side_zhu, const Side& side_fu)
    : zhu{side_zhu,
          {this, "one_suicong_zhu"},
          {this, "one_suicong_zhu/Image_heroFace"},
          {this, "one_suicong_zhu/comText"},
          {this, "Image_zhu/comText"}},
      fu{side_fu,
         {this, "one_suicong_fu"},
         {this, "one_suicong_fu/Image_heroFace"},
         {this, "one_suicong_fu/comText"},
         {this, "Image_fu/comText"}} {}

Ref<Hero_save> Panel_RongHe::Place::GetHero() const {
    return hId.empty() ? nullptr : HeroManager::GetHeroSaveById(hId);
}

void Panel_RongHe::Clear() { zhu.hId = fu.hId = ""; }

void Panel_RongHe::ShowSides() {
    ShowPlace(zhu, fu);
    ShowPlace(fu, zhu);
    tran_liu->SetActive(GetZhu() && GetFu());
}

void Panel_RongHe::ShowPlace(Place& place, Place& other) {
    const auto save = place.GetHero();
    const auto hObj = save ? HeroManager::CreateHeroObjByHeroSave(save) : nullptr;
    place.img_hero->SetPicture(hObj ? "Standing/" + hObj->HImg_face : "");
    place.tran_none->SetActive(!hObj);
    place.text_msg->SetText(hObj ? Str("随从：", HeroManager::GetHeroShowName(*hObj, true), "  [", Wine(hObj->HZhiYe),
                                       "]\n类别：", Teal(hObj->HSort), "  模型：", Brown(hObj->HName_model),
                                       GetOther(*hObj), "\n主动：", Blue(hObj->HSkillList_ZhuDong.size()), "个  被动：",
                                       Blue(hObj->HSkillList_BeiDong.size()), "个  军团：",
                                       Blue(hObj->HSkillList_JunTuan.size()), "个")
                                 : place.side.none);
    MyOnClick(*place.slot, [=, this, &place, &other] {
        if (!hObj) return SelectHero(place, other);
        Open<Panel_HeroMsg>().LoadHeroMsg(hObj, {{"取消选择", place.side.quXiao}},
                                          [this, &place](const std::string& key) {
                                              if (key == "取消选择") Set(place, "");
                                          });
    });
}

std::string Panel_RongHe::GetXiaoShi() const {
    return Str(Rust("融合后随从《", HeroManager::GetHeroShowName(*GetFu(), true), "》将消失"));
}

void Panel_RongHe::SelectHero(Place& place, const Place& other) {
    const auto fits = [&place, partner = other.GetHero()](const Hero_save& hObj) {
        return place.side.fits(hObj, partner);
    };
    const auto choose = [this, &place](const Ref<Hero>& hObj) { Set(place, hObj->HId); };
    Open<Panel_HeroSelect>().LoadHeroSelect(fits, choose, Str(Panel_HeroSelect::kNone, "\n", place.side.rule));
}

void Panel_RongHe::Set(Place& place, const Text& hId) {
    place.hId = hId;
    BeginAtTop(GetObject());
    Chosen();
    Show();
}
