// Ways that nobody walks: flights, ships, and those below the ground.
#include "catalogues/MapTables.h"
#include "catalogues/Map_BaseManager.h"
#include "core/CunDang.h"
#include "model/Map.h"
#include "model/User.h"

namespace {

List<Ref<FeiXingDianModel>> Routes(std::string_view kind) {
    auto list = List<Ref<FeiXingDianModel>>::Empty();
    for (const RouteRow& row : tables::routes.FindAll(kind))
        list.push_back(New<FeiXingDianModel>({.MapName1 = tables::regions.Find(row.a)->map,
                                              .QuYuName1 = row.a,
                                              .MapName2 = tables::regions.Find(row.b)->map,
                                              .QuYuName2 = row.b}));
    return list;
}

const Text& OwnSide() { return currCunDang.currUserObj->UZhenYing; }

}  // namespace

List<Ref<FeiXingDianModel>> Map_BaseManager::CreateMapFeiXingDianListAll() {
    auto list = Routes(OwnSide());
    for (const auto& route : list) route->ZhenYing = OwnSide();
    return list;
}
List<Ref<FeiXingDianModel>> Map_BaseManager::CreateMapHangXianListAll() { return Routes("船"); }
List<Ref<FeiXingDianModel>> Map_BaseManager::CreateMapDiJingChuanSongListAll() { return Routes("地下"); }

bool Map_BaseManager::CheckQuYuHasFeiXingDian(std::string_view quyuName) { return HasRoute(OwnSide(), quyuName); }

bool Map_BaseManager::CheckCanDaoDaFeiXingDian(std::string_view quyuName) {
    const RegionRow* here = tables::regions.Find(currCunDang.currUserObj->UQuYuName);
    const RegionRow* there = tables::regions.Find(quyuName);
    if (!here || !there || here == there) return false;
    if (tables::maps.Find(here->map)->continent != tables::maps.Find(there->map)->continent) return false;
    return currCunDang.currUserOtherObj && currCunDang.currUserOtherObj->FeiXingDianList.Contains(quyuName);
}
