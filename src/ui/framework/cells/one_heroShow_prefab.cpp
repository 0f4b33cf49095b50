#include "ui/framework/cells/one_heroShow_prefab.h"

#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/heroes/FireFangAnManager.h"
#include "game/heroes/HeroNames.h"
#include "model/Hero.h"
#include "ui/framework/cells/HeroMarks.h"

const Register<one_heroShow_prefab> registered;

void one_heroShow_prefab::LoadHeroShow(const Ref<Hero_save>& hObj, const Ref<FireFangAn>& currFangAn, bool isSelect) {
    SetImageShow(*img_showHeroFace, HeroMarks::Face(hObj->HImg_face));
    img_showHeroFace->SetMood(hObj->HIsSiWang == 1 ? "Shut" : "");
    text_showOther->SetText(HeroMarks::Trade(*hObj, Grey("无专业")));
    text_name->SetText(HeroManager::GetHeroShowName(*hObj, false));
    text_level->SetText(Str(Navy("L", hObj->HLevel)));
    text_showZhiYe->SetText(MyTool::GetZhiYeShow(hObj->HZhiYe, true));
    tran_lock->SetActive(hObj->HIsLock == 1);
    tran_shangzhen->SetActive(FireFangAnManager::CheckHeroIsInCurrFangAn(hObj->HId, currFangAn));
    tran_guanghuan->SetActive(HeroMarks::HasAura(*hObj));
    tran_select->SetActive(isSelect);
    tran_guyong->SetActive(hObj->HIsGuYongBing == 1);
}

void one_heroShow_prefab::LoadHeroShow(const Ref<Hero>& hObj) {
    SetImageShow(*img_showHeroFace, HeroMarks::Face(hObj->HImg_face));
    img_showHeroFace->SetMood(hObj->HIsSiWang == 1 ? "Shut" : "");
    text_showOther->SetText("");
    text_name->SetText(HeroManager::GetHeroShowName(*hObj, false));
    text_level->SetText(Str(Navy("L", hObj->HLevel)));
    text_showZhiYe->SetText(MyTool::GetZhiYeShow(hObj->HZhiYe, true));
    for (Object* mark : {&*tran_lock, &*tran_shangzhen, &*tran_guanghuan, &*tran_select, &*tran_guyong})
        mark->SetActive(false);
}
