#include "game/goods/CangKuLanWei.h"

#include "core/Numbers.h"
#include "game/player/UserSettings.h"
#include "game/world/JunTuanZhuDiManager.h"

namespace {

constexpr struct {
    Setting setting;
    int most;
} kForSale[] = {{Setting::包裹栏位总数, 5}, {Setting::仓库栏位总数, 7}};  // by storage

}  // namespace

int GoodsManager::GetLanWeiCount(int cangkuType) {
    if (cangkuType != kJunTuanCangKu) return UserManager::GetUserSetByKey_int(kForSale[cangkuType].setting);
    return JunTuanZhuDiManager::GetJianZhuLevel("军团仓库");
}

bool GoodsManager::CanGouMaiLanWei(int cangkuType) {
    return cangkuType != kJunTuanCangKu && GetLanWeiCount(cangkuType) < kForSale[cangkuType].most;
}

Action GoodsManager::GouMaiLanWei(int cangkuType) {
    const int next = GetLanWeiCount(cangkuType) + 1;
    return {.gold = next * next * 1000,
            .poor = "钱不够",
            .refusal = [=] { return CanGouMaiLanWei(cangkuType) ? "" : "栏位已经扩展到头了"; },
            .act = [=] { UserManager::SaveUserSet(kForSale[cangkuType].setting, Str(next)); }};
}
