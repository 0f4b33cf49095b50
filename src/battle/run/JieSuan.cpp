#include "battle/run/JieSuan.h"

#include <algorithm>

#include "battle/Fire.h"
#include "core/CunDangManager.h"
#include "game/goods/GoodsManager.h"
#include "game/heroes/HeroManager.h"
#include "game/player/UserManager.h"
#include "model/FireModel.h"
#include "model/GuanQia.h"
#include "model/TanSuo.h"

namespace {

void PayWinnings(const TanSuo& run) {
    UserManager::GetInstrance().AddMoney(run.TMoney_get, false);
    GoodsManager::GetInstrance().AddGoodsList(run.TListZhanLiPin, {.isSave = false, .isHuShiGuoLv = false});
    for (const auto& [hId, earned] : run.TDicList_HeroJingYan)
        HeroManager::GetInstrance().AddHeroJingYan(hId, earned->HJingYan_all, false);
}

}  // namespace

bool IsRunEnd(const TanSuo& run) {
    return run.TResult == 2 || run.TResult == 3 || run.TJinDu_curr >= int(run.TGuanQiaObj->GRecordList.size()) - 1;
}

void DoJieSuan(TanSuo& run) {
    if (run.TResult == 0 || !run.TJieSuanMsg.IsNull()) return;
    run.TJieSuanMsg = "";
    if (!IsRunEnd(run)) return;
    if (run.TResult == 1) PayWinnings(run);
    UserManager::GetInstrance().SaveUserObj();
    HeroManager::GetInstrance().SaveHeroSaveList();
    GoodsManager::GetInstrance().SaveGoodsList(kBaoGuo);
}

std::string_view DoBack(TanSuo& run) {
    if (run.TResult == 0) return "TanSuo";
    DoJieSuan(run);
    if (!IsRunEnd(run)) {
        ++run.TJinDu_curr;
        run.TResult = 0;
        run.TJieSuanMsg = {};
        return "TanSuo";
    }
    const GuanQia& guanQia = *run.TGuanQiaObj;
    if (std::string_view(guanQia.GName).starts_with("血脉试炼_")) return "XueMaiJinHua";
    return guanQia.GType == "遗迹" ? "TanSuoYiJi" : "Main";
}
