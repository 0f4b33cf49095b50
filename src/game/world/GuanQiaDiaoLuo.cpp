// What an encounter leaves, beside what its enemies do.
#include "game/goods/GoodsManager.h"
#include "game/player/User_OtherManager.h"
#include "game/world/GuanQiaManager.h"
#include "model/GuanQia.h"

Ref<Goods> GuanQiaManager::CreateGoodsObjByDiaoLuoObj(const GuanQia::DiaoLuoModel& currDiaoLuoObj, int currNanDu,
                                                      int currQiangDu) {
    constexpr std::string_view kPeiFang = "配方_";
    const std::string_view name = currDiaoLuoObj.DName;
    GoodsManager& goods = GoodsManager::GetInstrance();
    if (name.starts_with(kPeiFang)) {
        const std::string_view recipe = name.substr(kPeiFang.size());
        if (User_OtherManager::GetInstrance().CheckPeiFangIsXueXi(recipe) || !goods.CreatePeiFangModelObjByName(recipe))
            return {};
    }
    const auto common = goods.CreateGoodsObjByGNameBase(name, 1);
    return common ? common : goods.CreateZhuangBeiByGName_special(name, currNanDu, currQiangDu, 0);
}
