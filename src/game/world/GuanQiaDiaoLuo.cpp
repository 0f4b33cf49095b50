#include "game/world/GuanQiaDiaoLuo.h"

#include "catalogues/PeiFangCatalogue.h"
#include "core/MyTool.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsTeShu.h"
#include "game/player/User_OtherManager.h"
#include "game/works/WorkManager.h"
#include "game/works/Work_BaseManager.h"
#include "model/GuanQia.h"

namespace {

// "work|picture|name of the scroll", of which only the work must be there. Null: the player has or had it.
Ref<Goods> CreateScroll(std::string_view text) {
    const auto parts = MyTool::GetStringListByStr(text, false, '|');
    if (parts.empty()) return {};
    const Text &work = parts[0], &name = parts.size() > 2 ? parts[2] : work;
    if (!WorkManager::CheckCanJieShouWork(work) || GoodsManager::GetStack(name, Stack::First) ||
        !Work_BaseManager::CreateWork_simpleByName(work))
        return {};
    return GoodsManager::CreateGoodsObjByWorkJuanZhou(work, parts.size() > 1 ? parts[1] : "", name);
}

constexpr std::string_view kPeiFang = "配方_";

// A recipe that the player knows: it doesn't fall any more.
bool IsKnownPeiFang(const DiaoLuoModel& drop) {
    return drop.DName.starts_with(kPeiFang) &&
           User_OtherManager::CheckPeiFangIsXueXi(drop.DName.substr(kPeiFang.size()));
}

}  // namespace

Ref<Goods> GuanQiaManager::CreateGoodsObjByDiaoLuoObj(const DiaoLuoModel& currDiaoLuoObj, int currNanDu,
                                                      int currQiangDu) {
    constexpr std::string_view kWork = "任务|";
    const std::string_view name = currDiaoLuoObj.DName;
    if (name.starts_with(kWork)) return CreateScroll(name.substr(kWork.size()));
    if (IsKnownPeiFang(currDiaoLuoObj)) return {};
    if (name.starts_with(kPeiFang) && !PeiFangCatalogue::CreatePeiFangModelObjByName(name.substr(kPeiFang.size())))
        return {};
    const auto common = GoodsManager::CreateGoodsObjByGNameBase(name, 1);
    return common ? common : GoodsManager::CreateZhuangBeiByGName_special(name, currNanDu, currQiangDu, 0);
}
