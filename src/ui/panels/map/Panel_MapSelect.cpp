/*
 * Lists the maps that fit a range of levels and describes the chosen one by its regions and the
 * goods found at their levels. currMap carries the choice from one reload to the next, and a new
 * range or a click on a cell reloads the list and the description together. Only the button inside
 * a cell closes the panel and hands the map to the callback.
 */
#include "ui/panels/map/Panel_MapSelect.h"

#include "catalogues/Goods_BaseManager.h"
#include "catalogues/Map_BaseManager.h"
#include "core/AudioManager.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/Kinds.h"
#include "game/world/MapManager.h"
#include "model/Goods.h"
#include "model/Map.h"

namespace {

const Register<Panel_MapSelect> registered;

// Both bounds belong to the range. The first entry, 0 to 1000, serves as the choice without a
// filter.
constexpr struct {
    const char* name;
    int least, most;
} kLevels[] = {{"全部", 0, 1000}, {"1-10", 1, 10},   {"11-20", 11, 20}, {"21-30", 21, 30},
               {"31-40", 31, 40}, {"41-50", 41, 50}, {"51-60", 51, 60}};

// The best of each kind that grows at the level of each region.
std::string ResourcesOf(const List<Ref<QuYu>>& regions) {
    static constexpr struct {
        std::string_view type, sort;
    } kKinds[] = {{GoodsType::草药, GoodsSort::材料},
                  {GoodsType::矿物, GoodsSort::材料},
                  {GoodsType::鱼货, GoodsSort::材料},
                  {GoodsType::宝箱, GoodsSort::制品}};
    std::string text;
    for (const auto& kind : kKinds) {
        auto names = List<Text>::Empty();
        for (const auto& region : regions) {
            const auto goods =
                Goods_BaseManager::CreateGoodsBaseObjForMaxLevel(kind.sort, kind.type, region->QLevel_avg);
            // Regions of similar level can yield the same goods, so a name is listed once. A kind
            // that yields nothing in any region gets no line at all.
            if (goods && !names.Contains(goods->GName_Base)) names.push_back(goods->GName_Base);
        }
        if (!names.empty()) text += Str("\n", kind.type, "：", Green(MyTool::JoinStr(names, "、")));
    }
    return text;
}

}  // namespace

void Panel_MapSelect::OnCreate() {
    auto names = List<Text>::Empty();
    for (const auto& levels : kLevels) names.push_back(levels.name);
    drop_maplevel->LoadDropdownList(names, [this](const std::string&) {
        AudioManager::PlayYinXiao(YinXiao::翻书轻);
        LoadMapListShow();
    });
}

void Panel_MapSelect::LoadMapSelect(const std::function<void(const Ref<Map>&)>& callback_) {
    callback = callback_;
    // Drops the choice of an earlier call, so that the reload starts with the first map of the
    // list. The range in the dropdown is left as it stands.
    currMap = nullptr;
    LoadMapListShow();
}

void Panel_MapSelect::LoadMapListShow() {
    const std::string chosen = drop_maplevel->GetCurrDropdownValue();
    // The dropdown gets its names from kLevels, which is why the result is used without a check. A
    // name from elsewhere would not be found here.
    const auto& levels = *std::ranges::find(kLevels, chosen, [](const auto& each) { return each.name; });
    auto maps = Map_BaseManager::CreateMapListAll();
    // A map stays if its levels overlap the range at all. One of levels 8 to 14 is listed under
    // 1-10 and under 11-20, but not under 21-30, as 14 is below 21.
    std::erase_if(maps,
                  [&](const Ref<Map>& map) { return map->MLevel_min > levels.most || map->MLevel_max < levels.least; });
    // From here on currMap is set whenever there is a cell to fill, which the comparison in the
    // cells needs. A map chosen earlier stays chosen and described even when the new range hides
    // its cell.
    if (!currMap && !maps.empty()) currMap = maps[0];
    FillList(*tran_content, "Prefabs/Main/one_mapselect_prefab", maps, [this](Object& cell, const Ref<Map>& map) {
        cell.SetName(std::string(map->MName));
        cell.Get<Image>("Image_fengjing").SetPicture("Img_Background/" + map->MName);
        cell.Get<Label>("comText").SetText(MapManager::GetMapNameShow(map->MName, true, true));
        cell.Child("Image_select").SetActive(map->MName == currMap->MName);
        MyOnClick(cell, [this, map] {
            currMap = map;
            LoadMapListShow();
        });
        MyOnClick(cell.Child("Image_btn"), [this, map] {
            AudioManager::PlayYinXiao(YinXiao::打造);
            Close();
            callback(map);
        });
    });
    LoadCurrSelectMapMsg();
}

void Panel_MapSelect::LoadCurrSelectMapMsg() {
    if (!currMap) return text_showMsg->setCurrTextShow("还没选择地图");
    const auto regions = Map_BaseManager::CreateMapQuYuListByMapName(currMap->MName);
    text_showMsg->setCurrTextShow(Str("名称：", MapManager::GetMapNameShow(currMap->MName, true, true), "\n区域：共 ",
                                      Blue(regions.size()), " 个区域", ResourcesOf(regions)));
}
