#include "game/goods/GoodsDuBo.h"

#include <algorithm>

#include "core/CunDang.h"
#include "core/Lookup.h"
#include "core/MyTool.h"
#include "game/goods/GoodsAdd.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsZhuangBei.h"
#include "game/player/UserSettings.h"
#include "model/Goods.h"
#include "model/User.h"

namespace {

constexpr int kPrice = 100000, kPinZhi = 4;

Ref<Goods> RollPiece(std::string_view gName_base) {
    constexpr std::pair<int, int> kJiPinZhi[] = {{24, 4}, {49, 5}, {69, 6}, {84, 7}, {94, 8}, {98, 9}, {100, 10}};
    const int nanDu = GoodsManager::RollNanDu();
    const int jiPinZhi = LookupUpTo(kJiPinZhi, MyTool::RollDianOne(1, 100));
    return GoodsManager::CreateZhuangBeiByTiaoJian(gName_base,
                                                   {.gPinZhi = kPinZhi, .nanDu = nanDu, .min_jipinzhi = jiPinZhi});
}

}  // namespace

GoodsManager::GoodsList GoodsManager::GetDuBoList() {
    GoodsList offers;
    for (const char* name : {"制式轻盾7", "制式魔杖", "制式圣契", "制式神像", "防身短刃", "制式箭袋", "制式魔典"}) {
        offers.push_back(CreateGoodsObjByGNameBase(name, 1));
        offers.back()->GPinZhi = kPinZhi;
    }
    return offers;
}

int GoodsManager::GetDuBoCount() {
    constexpr int kMost = 99;
    return std::min({currCunDang.currUserObj->UMoney / kPrice, GetShengYuKongJianByPosition(kBaoGuo), kMost});
}

Action GoodsManager::DuBo(std::string_view gName_base, int count) {
    const int64_t price = int64_t(kPrice) * count;
    const auto refusal = [=] {
        if (currCunDang.currUserObj->UMoney < price) return "站远点，你身上的味道有点儿冲！";
        return GetShengYuKongJianByPosition(kBaoGuo) < count ? "你的包满了！" : "";
    };
    const auto gained = New<Gained>();
    return {.gold = price,
            .refusal = refusal,
            .act =
                [=, name = Text(gName_base)] {
                    for (int i = 0; i < count; ++i) gained->goods.push_back(RollPiece(name));
                    const bool isGuoLv = UserManager::GetUserSetByKey(Setting::装备购买是否启用物品过滤) == "是";
                    AddGoodsList(gained->goods, {.isHuShiGuoLv = !isGuoLv, .isBaoShiJinCang = false});
                },
            .gained = gained};
}
