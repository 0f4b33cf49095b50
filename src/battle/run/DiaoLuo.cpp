#include "battle/run/DiaoLuo.h"

#include <algorithm>

#include "battle/Fire.h"
#include "core/CunDang.h"
#include "game/goods/GoodsAdd.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsFenJie.h"
#include "game/works/WorkTiJiao.h"
#include "game/works/Work_BaseManager.h"
#include "game/world/GuanQiaDiaoLuo.h"
#include "model/Goods.h"
#include "model/GuanQia.h"
#include "model/TanSuo.h"
#include "model/User.h"
#include "model/Work.h"

namespace {

// One scroll of a work is enough, and it has to be for the player's side.
bool IsWanted(const Goods& gObj, const List<Ref<Goods>>& list_goods) {
    if (gObj.GName_base != "任务卷轴") return true;
    const Text side = Work_BaseManager::CreateWork_simpleByName(gObj.GFuJiaMsg)->WZhenYing;
    return (side.empty() || side == currCunDang.currUserObj->UZhenYing) &&
           std::ranges::none_of(list_goods, [&](const auto& each) {
               return each->GName_base == gObj.GName_base && each->GName == gObj.GName;
           });
}

}  // namespace

void AddDiaoLuo(const GuanQia& guanQia, const List<Ref<DiaoLuoModel>>& rows, float factor, int qiangDu,
                List<Ref<Goods>>& list_goods, bool isTongGuan) {
    const auto add = [&](const DiaoLuoModel& row, bool isUntested = false) {
        const auto gObj = GuanQiaManager::CreateGoodsObjByDiaoLuoObj(row, guanQia.GNanDu, qiangDu);
        if (gObj && (isUntested || IsWanted(*gObj, list_goods))) GoodsManager::HeBingGoodsList(list_goods, {gObj});
    };
    for (const auto& row : rows) {
        if (row->DNanDu_min > guanQia.GNanDu_real) continue;
        int chance = Round(factor * float(row->DGaiLv));
        for (; chance >= 100; chance -= 100) add(*row);
        if (Roll() <= chance) add(*row, isTongGuan);
    }
}

float GetBeiLv_tuZhong(int above, float drops) { return float(Round((drops / 100 + 1) * float(above) * 20)) / 100 + 1; }
float GetBeiLv_tongGuan(int above) { return float(20 * above + 15) / 100 + 1; }

void CountForWorks(const TanSuo& run, std::string_view hName, List<Ref<Goods>>& loot) {
    for (const auto& need : run.TListWorkNeed) {
        if (need->GuaiWuName != hName) continue;
        if (need->GoodsDiaoLv < 1) WorkManager::AddWorkJinDu_jisha(need->WId, {{need->GuaiWuName, 1}});
        else if (Roll() <= need->GoodsDiaoLv)
            loot.push_back(GoodsManager::CreateGoodsObjByWork(need->GoodsName, need->GoodsImgNo, 1));
    }
}

void AddZhanLiPin(TanSuo& run, List<Ref<Goods>>& list_goods) {
    if (list_goods.empty()) return;
    list_goods = GoodsManager::TryGetAutoFenJieGoodsList(list_goods);
    if (run.TListZhanLiPin.IsNull()) run.TListZhanLiPin = List<Ref<Goods>>::Empty();
    GoodsManager::HeBingGoodsList(run.TListZhanLiPin, list_goods);
}
