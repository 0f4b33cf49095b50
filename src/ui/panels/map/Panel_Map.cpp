/*
 * Keeps a chosen land and a chosen region, and redraws the window from these two names. A tap on
 * the map, a click in the list of lands and a picked dungeon all lead to SelectMap, which renews
 * the ring, the loot button, the open tab and the route. The region tab picks a first region if
 * none is chosen and then shows its details. The search only reports its hits and leaves the
 * choice alone.
 */
#include "ui/panels/map/Panel_Map.h"

#include <algorithm>

#include "catalogues/GuanQiaCatalogue.h"
#include "catalogues/Map_BaseManager.h"
#include "core/AudioManager.h"
#include "core/Tints.h"
#include "engine/Utf8.h"
#include "game/goods/GoodsTeShu.h"
#include "game/heroes/FireModelManager.h"
#include "game/world/MapLuJing.h"
#include "game/world/MapManager.h"
#include "game/world/MapQuYuMsg.h"
#include "model/FireModel.h"
#include "model/Goods.h"
#include "model/GuanQia.h"
#include "model/Map.h"
#include "model/User.h"
#include "ui/framework/cells/one_goodsshow_prefab.h"
#include "ui/framework/dialogs/Panel_GetInputMsg.h"
#include "ui/panels/fuben/Panel_FuBen_Msg.h"
#include "ui/panels/fuben/Panel_FuBen_ruchangquan.h"
#include "ui/panels/goods/Panel_GoodsMsg.h"
#include "ui/panels/map/one_mapQuYu_prefab.h"

namespace {

const Register<Panel_Map> registered;
const Register<Panel_MapDiaoLuo> registeredLoot;

constexpr const char *kRegions = "区域信息", *kNoDungeon = "未选择";

std::string NameOf(std::string_view map) { return MapManager::GetMapNameShow(map, true, false); }
using MapManager::Here, MapManager::MapHere;

}  // namespace

void Panel_Map::OnCreate() {
    // The entry for no dungeon comes first, is the preselected value, and is the one that both
    // handlers below test for before they look up a dungeon.
    List<Text> dungeons = {kNoDungeon};
    for (const Text& name : GuanQiaCatalogue::GetFuBenNameListAll()) dungeons.push_back(name);
    btn_fuben->LoadButtonGroup(
        dungeons, [this](const std::string& name) { LocateFuBen(name); }, kNoDungeon);
    MyOnClick(*btn_fubenMsg, [this] {
        const std::string name = btn_fuben->GetCurrValue();
        if (name == kNoDungeon) return OpenWaringForm("请先选择一个副本");
        Open<Panel_FuBen_Msg>().LoadFuBenMsg(name);
    });
    btn_group->LoadButtonGroup([this](const std::string&) {
        // A land picked in the list of lands does not touch the region name, so it is dropped
        // here. The region tab then starts with the first region of whatever land is chosen by
        // now.
        currSelectQuYuName = "";
        LoadCurrShowMessage();
    });
    MyOnClick(*btn_shuoming, [this] { DoOpenXinShouShuoMingForm(*tran_shuoming); });
    MyOnClick(*btn_sousuo, [this] {
        Open<Panel_GetInputMsg>().LoadGetInputMsg([this](const std::string& word) { DoSouSuo(word); }, "", "关键字",
                                                  {"中文"});
    });
}

void Panel_Map::LoadMap_World(const std::function<void(const std::string&)>& callback_, bool isFeiXingSelect_) {
    // Both are stored before SelectMap below, because the region rows built there are filtered by
    // the flag and call the callback.
    callback = callback_;
    isFeiXingSelect = isFeiXingSelect_;
    btn_group->SetBtnActive(kRegions);
    tran_map->LoadMap(Text(Image_map::kShiJie), [this](const Text& map) {
        AudioManager::PlayYinXiao(YinXiao::点击);
        // The old region belongs to the former land. If its name stayed, LoadQuYuMessage would not
        // pick a new one: no row would be marked, and the details would still be those of the old
        // region.
        currSelectQuYuName = "";
        SelectMap(map);
    });
    SelectMap(MapHere());
    DoOpenXinShouShuoMingForm(*tran_shuoming, "世界地图");
}

// Reloads everything that depends on the land. A region that is to be chosen along with it must be
// set before the call, since the region rows are built in here.
void Panel_Map::SelectMap(const Text& map) {
    currSelectMapName = map;
    tran_map->ShowSelect(map);
    LoadMapDiaoLuo();
    LoadCurrShowMessage();
    LoadLineList();
}

void Panel_Map::LoadLineList() {
    // The way is measured from the land where the player is, not from the one chosen before, so
    // each choice shows the whole journey.
    tran_map->ShowLuJing(MapManager::GetZuoBiaoListMoveByAStar(MapHere(), currSelectMapName, ""));
}

// Fills only the tab that is open. The other one is hidden and may be out of date until a switch
// of tabs comes through here again.
void Panel_Map::LoadCurrShowMessage() {
    const bool isRegions = btn_group->getCurrActionBtnText() == kRegions;
    tran_quyu->SetActive(isRegions);
    tran_mapList->SetActive(!isRegions);
    if (isRegions) LoadQuYuMessage();
    else LoadMapList();
}

// --- Regions ---

bool Panel_Map::IsOffered(const QuYu& region) const {
    // Without the flag each region passes. With it both checks must hold, so a region that has a
    // flight point but cannot be reached is left out.
    return !isFeiXingSelect || (Map_BaseManager::CheckQuYuHasFeiXingDian(region.QName) &&
                                Map_BaseManager::CheckCanDaoDaFeiXingDian(region.QName));
}

void Panel_Map::LoadQuYuMessage() {
    text_currMap->SetText(Str("当前选中的地图：", Tinted("#930093", NameOf(currSelectMapName))));
    List<Ref<QuYu>> regions;
    for (const auto& region : Map_BaseManager::CreateMapQuYuListByMapName(currSelectMapName))
        if (IsOffered(*region)) regions.push_back(region);
    // Stable, so regions with the same QOrder keep the order in which the catalogue gave them.
    std::ranges::stable_sort(regions, {}, [](const Ref<QuYu>& region) { return region->QOrder; });
    // Only a missing choice is filled in, which lets a region set by LocateFuBen survive. When the
    // filter leaves no region, the name stays empty.
    if (currSelectQuYuName.empty() && !regions.empty()) currSelectQuYuName = regions[0]->QName;

    FillList(*tran_content_quyu, "Prefabs/Main/one_mapQuYu_prefab", regions, [this](Object& cell, const auto& region) {
        const bool isSelected = region->QName == currSelectQuYuName;
        cell.SetName(std::string(region->QName));
        auto& shown = cell.template Get<one_mapQuYu_prefab>();
        shown.LoadDiDian(region->QOrder, isSelected, one_mapQuYu_prefab::GetQuYuText(*region, region->QName == Here()),
                         isSelected, shown.kWide);
        shown.LoadBiaoJi(*region, -1, false);
        shown.LoadDuiHao([this, name = region->QName] {
            // The panel closes before the callback runs, so the callback must not count on it
            // being open.
            Close();
            callback(name);
        });
        // A click on the row only chooses the region; handing it to the callback is left to the
        // button set above. The rows are built again to move the mark from the old one to the new.
        MyOnClick(cell, [this, name = region->QName] {
            AudioManager::PlayYinXiao(YinXiao::点击);
            currSelectQuYuName = name;
            LoadQuYuMessage();
        });
        // Put off with a zero delay, because the rows after this one are not filled yet at this
        // point.
        if (isSelected) Delay(0, [this, chosen = Handle(&cell)] { scroll_quyu->Reveal(*chosen); });
    });
    LoadQuYuMessageShow();
}

void Panel_Map::LoadQuYuMessageShow() {
    const auto region = Map_BaseManager::CreateQuYuObjDetailByName(currSelectQuYuName);
    if (!region) return text_quyu->setCurrTextShow("没选中任何区域！");
    text_quyu->setCurrTextShow(MapManager::GetQuQuShowMsg(*region));
}

// --- Lands ---

void Panel_Map::LoadMapList() {
    FillList(*tran_content_map, "Prefabs/Main/one_mapQuYu_prefab", Map_BaseManager::CreateMapListAll(),
             [this, here = MapHere()](Object& cell, const Ref<Map>& map) {
                 const bool isHere = map->MName == here, isSelected = map->MName == currSelectMapName;
                 // Being here outranks being chosen: a land that is both is red, and its choice
                 // shows only through isSelected below.
                 const char* color = isHere ? "red" : isSelected ? "blue" : "#4F4F4F";
                 cell.Get<one_mapQuYu_prefab>().LoadDiDian(map->MOrder, isHere, Tinted(color, map->MName), isSelected,
                                                           one_mapQuYu_prefab::kWide);
                 MyOnClick(cell, [this, name = map->MName] {
                     AudioManager::PlayYinXiao(YinXiao::点击);
                     SelectMap(name);
                 });
             });
}

void Panel_Map::LoadMapDiaoLuo() {
    const auto drops = FireModelManager::CreateMapDiaoLuoListByMapName(currSelectMapName);
    text_diaoluo->SetText(Str(NameOf(currSelectMapName), "：地图掉落 ", drops.size(), " 件"));
    // The handler keeps its own copy of the drops, so the label can give their number at once
    // while the goods are made only on a click. Drops that yield no goods are left out.
    MyOnClick(*btn_diaoluo, [this, drops] {
        List<Ref<Goods>> goods;
        for (const auto& drop : drops)
            if (const auto one = GoodsManager::CreateZhuangBeiByGName_special(drop->MGoodsName, 1, 0, 0))
                goods.push_back(one);
        Open<Panel_MapDiaoLuo>().LoadDiaoLuoList(goods);
    });
}

// --- Looking for something ---

void Panel_Map::LocateFuBen(const std::string& name) {
    if (name == kNoDungeon) return;
    AudioManager::PlayYinXiao(YinXiao::翻书重);
    // The dungeon leads to its region and the region to its land. The region is set before
    // SelectMap, so that its row is marked instead of the first one.
    currSelectQuYuName = GuanQiaCatalogue::Find(name)->GQuYuName;
    SelectMap(MapManager::MapOf(currSelectQuYuName));
}

void Panel_Map::DoSouSuo(const std::string& word) {
    // Counts letters, not bytes: a common Chinese character takes three bytes in UTF-8, so a plain
    // length would let a single one pass. Shorter words are dropped without a message.
    if (Letters(word).size() < 2) return;
    const auto heading = [&](const char* what) {
        return Str(Brown("根据关键字", Magenta(word), "查询到以下", what, "："));
    };
    const auto maps = Map_BaseManager::CreateMapListAll();
    // Begins with a line break, so each hit gets a line of its own. Hits among the regions use it
    // too, to put the land in front of the region.
    const auto line = [](const Map& map) { return Str("\n[ ", Blue(map.MOrder), " ]  ", Navy(NameOf(map.MName))); };
    std::string text = heading("地图");
    for (const auto& map : maps)
        if (map->MName.find(word) != std::string::npos) text += line(*map);
    text += Str("\n", heading("区域"));
    for (const auto& map : maps)
        for (const auto& region : Map_BaseManager::CreateMapQuYuListByMapName(map->MName))
            if (region->QName.find(word) != std::string::npos)
                text += line(*map) + Str("    ", Tinted("#6F00D2", MapManager::GetQuYuShowName(*region, true)));
    OpenMessageForm_long(text, "地图查询结果");
}

void Panel_MapDiaoLuo::LoadDiaoLuoList(const List<Ref<Goods>>& list_goods) {
    // The label is written in both cases, so a message from an earlier empty list does not stay
    // when the panel is filled again.
    text_none->SetText(list_goods.empty() ? "没有地图掉落" : "");
    FillList(*tran_content, "Prefabs/Main/one_goodsshow_prefab", list_goods, [this](Object& cell, const auto& goods) {
        cell.template Get<one_goodsshow_prefab>().LoadGoodsShow(goods);
        MyOnClick(cell, [this, goods] { OpenGoodsMsg(*this, goods); });
    });
}
