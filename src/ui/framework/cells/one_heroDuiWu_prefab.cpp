#include "ui/framework/cells/one_heroDuiWu_prefab.h"

#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/heroes/HeroNames.h"
#include "game/heroes/HeroProgress.h"
#include "ui/framework/cells/HeroMarks.h"

const Register<one_heroDuiWu_prefab> registered;

void one_heroDuiWu_prefab::LoadHeroDuiWuShow(const Ref<Hero_save>& hObj) {
    text_showHeroName->SetText(HeroManager::GetHeroShowName(*hObj, false));
    text_level->SetText(Str(Navy("L", hObj->HLevel)));
    SetImageShow(*img_showHeroFace, HeroMarks::Face(hObj->HImg_face));
    img_showHeroFace->SetMood(hObj->HIsSiWang == 1 ? "Shut" : "");
    slider_xue->SetValue(float(hObj->HCurrPrecent_Xue));
    slider_fali->SetValue(float(hObj->HCurrPrecent_Lan));
    slider_jingli->SetValue(float(hObj->HJingLi));
    slider_jingyan->SetValue(float(Round(hObj->HJingYan * 100. / HeroManager::GetMaxJingYan(hObj->HLevel))));
    tran_guyongbing->SetActive(hObj->HIsGuYongBing == 1);
    text_hZhiYe->SetText(MyTool::GetZhiYeShow(hObj->HZhiYe, true));
}
