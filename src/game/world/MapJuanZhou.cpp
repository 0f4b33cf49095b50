#include "game/world/MapJuanZhou.h"

#include "catalogues/WorkTables.h"
#include "core/CunDang.h"
#include "core/MyTool.h"
#include "game/goods/GoodsCreate.h"
#include "game/works/WorkManager.h"
#include "game/works/Work_BaseManager.h"
#include "model/User.h"
#include "model/Work.h"

List<Ref<Goods>> MapManager::GetGoodsListWorkJuanZhouByMapName(std::string_view mapName, std::string_view quyuName) {
    auto list = List<Ref<Goods>>::Empty();
    for (const WorkScroll& scroll : tables::scrolls.FindAll(mapName))
        if (scroll.regions.empty() || MyTool::GetStringListByStr(scroll.regions).Contains(quyuName))
            CheckAndAddWorkJuanZhou(scroll.work, list, scroll.picture, scroll.name);
    return list;
}

void MapManager::CheckAndAddWorkJuanZhou(std::string_view workName, List<Ref<Goods>>& list_goods,
                                         std::string_view goodsImgNo, std::string_view goodsName) {
    const auto work = Work_BaseManager::CreateWork_simpleByName(workName);
    if (!work || (!work->WZhenYing.empty() && work->WZhenYing != currCunDang.currUserObj->UZhenYing)) return;
    if (!WorkManager::CheckCanGetRenWuJuanZhou(workName)) return;
    list_goods.push_back(GoodsManager::CreateGoodsObjByWorkJuanZhou(workName, goodsImgNo, goodsName));
}
