#include "game/player/UserManager.h"

#include "core/CunDangManager.h"
#include "game/heroes/FireFangAnManager.h"
#include "game/heroes/HeroManager.h"
#include "game/skills/TaiTanZhiXinManager.h"

void UserManager::ReadUserObj() { currCunDang.currUserObj = CunDangManager::ReadMsg<Ref<User>>("currUserObj"); }
void UserManager::SaveUserObj() { CunDangManager::SaveCunDangData(currCunDang.currUserObj, "currUserObj"); }

int UserManager::GetMaxLingDaoLi() { return 50 + TaiTanZhiXinManager::GetInstrance().GetTotLingDaoLi_EWai(); }

int UserManager::GetTotLingDaoLi(Ref<FireFangAn> currFireFangAn) {
    if (!currFireFangAn) currFireFangAn = FireFangAnManager::GetInstrance().GetCurrFireFangAn();
    HeroManager& heroes = HeroManager::GetInstrance();
    int total = 0;
    for (const auto& hObj : heroes.GetHeroSaveListFromFangAn(currFireFangAn)) total += heroes.JiSuanLingDaoLi(*hObj);
    return total;
}
