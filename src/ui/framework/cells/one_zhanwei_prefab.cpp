#include "ui/framework/cells/one_zhanwei_prefab.h"

#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/heroes/HeroNames.h"
#include "ui/framework/cells/HeroMarks.h"

const Register<one_zhanwei_prefab> registered;

void one_zhanwei_prefab::LoadOneZhanWei(const Ref<Hero_save>& hObj) {
    SetImageShow(*img_heroFace, "Hero_Face/" + hObj->HImg_face);
    text_other->SetText(HeroMarks::Trade(*hObj, ""));
    text_other->GetObject().Parent()->SetActive(!hObj->HZhuanYe.empty());
    constexpr int kBesideLevel = 5;  // letters: the level of whoever has a longer name stands above it
    const std::string name = HeroManager::GetHeroShowName(*hObj, false);
    const bool isLong = MyTool::Length(MyTool::RemoveStripHtml(name)) > kBesideLevel;
    text_hName->SetText(isLong ? name : HeroManager::GetHeroShowName(*hObj, true));
    text_level->SetText(Str(Navy("L", hObj->HLevel)));
    text_level->GetObject().Parent()->SetActive(isLong);
    tran_guanghuan->SetActive(HeroMarks::HasAura(*hObj));
    tran_shouhu->SetActive(false);
    tran_guyongbing->SetActive(hObj->HIsGuYongBing == 1);
    text_hZhiYe->SetText(MyTool::GetZhiYeShow(hObj->HZhiYe, true));
}
