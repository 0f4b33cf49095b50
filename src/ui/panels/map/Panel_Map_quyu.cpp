#include "ui/panels/map/Panel_Map_quyu.h"

#include "catalogues/Map_BaseManager.h"
#include "core/AudioManager.h"
#include "core/CunDang.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/heroes/HeroXiYou.h"
#include "game/works/WorkZhiYin.h"
#include "game/world/MapLuJing.h"
#include "game/world/MapManager.h"
#include "game/world/MapQuYuMsg.h"
#include "model/Map.h"
#include "model/User.h"
#include "ui/panels/map/Panel_AddQuYuBeiZhu.h"
#include "ui/panels/map/Panel_Map.h"
#include "ui/panels/map/one_mapQuYu_prefab.h"

namespace {

const Register<Panel_Map_quyu> registered;

using MapManager::Here;

}  // namespace

void Panel_Map_quyu::LoadMapQuYu(const std::string& mapName, const std::function<void(const std::string&)>& callback_,
                                 bool noMove_) {
    callback = callback_;
    noMove = noMove_;
    if (!noMove || currSelectQuYuName.empty()) currSelectQuYuName = Here();
    LoadDiTu(mapName);

    MyOnClick(*btn_lineType, [this] {
        AudioManager::PlayYinXiao(YinXiao::点击);
        isAllLines = !isAllLines;
        LoadLineList();
    });
    // A region on another map: as the aim alone, where one goes there, or to look at its own map.
    btn_worldmap->GetObject().SetActive(!noMove);
    MyOnClick(*btn_worldmap, [this] {
        Open<Panel_Map>().LoadMap_World(
            [this](const std::string& region) { LoadLuJing(MapManager::GetLuJingListByQuYu(Here(), region)); }, false);
    });
    MyOnClick(*btn_worldmap_img, [this] {
        Open<Panel_Map>().LoadMap_World(
            [this](const std::string& region) {
                AudioManager::PlayYinXiao(YinXiao::翻书轻);
                currSelectQuYuName = region;
                LoadDiTu(MapManager::MapOf(region));
            },
            false);
    });
    btn_beizhu->GetObject().SetActive(currCunDang.currUserObj->UIsZhuanHuan != 1);  // notes are kept by real names
    MyOnClick(*btn_beizhu, [this] { Open<Panel_AddQuYuBeiZhu>().LoadAddQuYuBeiZhu(currSelectQuYuName); });
    MyOnClick(*btn_shuoming, [this] { DoOpenXinShouShuoMingForm(*tran_shuoming); });
    MyOnClick(*btn_chufa, [this] { DoChuFa(); });
    text_chufa->SetText(noMove ? "选 定" : "提交路线");
    DoOpenXinShouShuoMingForm(*tran_shuoming, "区域地图");
    Delay(0.3f, [] { Image_map::DrawAhead(Text(Image_map::kShiJie)); });  // one tap away
}

void Panel_Map_quyu::LoadDiTu(const std::string& mapName) {
    text_title->SetText(MapManager::GetMapNameShow(mapName, true, false));
    isAllLines = false;
    tran_map->LoadMap(mapName, [this](const Text& region) { SelectQuYu(region); });
    LoadQuYuList_down();
}

void Panel_Map_quyu::SelectQuYu(const Text& region) {
    AudioManager::PlayYinXiao(YinXiao::点击);
    currSelectQuYuName = region;
    LoadQuYuList_down();
}

void Panel_Map_quyu::LoadQuYuList_down() {
    const Text& map = tran_map->MapName();
    const auto works = WorkManager::GetQuYuBiaoJiListFromWork(map);
    const int level = currCunDang.currUserObj->UHeroLevel;
    tran_map->ShowSelect(currSelectQuYuName);
    FillList(*tran_content, "Prefabs/Main/one_mapQuYu_prefab", Map_BaseManager::CreateMapQuYuListByMapName(map),
             [&](Object& cell, const Ref<QuYu>& region) {
                 auto& shown = cell.Get<one_mapQuYu_prefab>();
                 cell.SetName(std::string(region->QName));
                 const bool isHere = region->QName == Here(), isSelected = region->QName == currSelectQuYuName;
                 shown.LoadDiDian(region->QOrder, isHere,
                                  one_mapQuYu_prefab::GetQuYuText(*region, isHere) +
                                      MyTool::GetLevelShowName(region->QLevel_avg, level, true),
                                  isSelected, shown.kNarrow);
                 const int* work = works.Find(region->QName);
                 shown.LoadBiaoJi(*region, work ? *work : -1,
                                  HeroManager::CheckHasXiYouByQuYuName(region->QName, true));
                 MyOnClick(cell, [this, name = region->QName] { SelectQuYu(name); });
                 if (isSelected) Delay(0, [this, chosen = Handle(&cell)] { scroll_quyu->Reveal(*chosen); });
             });
    LoadLineList();
}

void Panel_Map_quyu::LoadLineList() {
    LoadLuJing(noMove ? List<Text>::Empty() : MapManager::GetLuJingListByQuYu(Here(), currSelectQuYuName));
}

void Panel_Map_quyu::LoadLuJing(const List<Text>& way) {
    list_lujing = way;
    text_lineType->SetText(isAllLines ? Brown("全部连接") : Navy("当前连接"));
    if (isAllLines) tran_map->ShowLuJing_all();
    else tran_map->ShowLuJing(list_lujing);
    LoadCurrQuYuMsg();
}

void Panel_Map_quyu::LoadCurrQuYuMsg() {
    const auto region = Map_BaseManager::CreateQuYuObjDetailByName(currSelectQuYuName);
    std::string text = MapManager::GetQuQuShowMsg(*region);
    const auto& notes = MapManager::ReadQuYuBeiZhuList();
    if (const auto note = notes.Find(&QuYuBeiZhu::QName, currSelectQuYuName))
        text += Str("\n备注：", Tinted("#BF0060", MyTool::Typed(note->QBeiZhu)));
    if (!list_lujing.empty()) text += Str("\n路径：", Olive(MyTool::JoinStr(list_lujing, "-")));
    text_msg->setCurrTextShow(text);
    btn_chufa->GetObject().SetActive(noMove || !list_lujing.empty());
}

void Panel_Map_quyu::DoChuFa() {
    AudioManager::PlayYinXiao(YinXiao::点击);
    Close();  // first, as the callback may open the next panel
    callback(noMove ? std::string(currSelectQuYuName) : MyTool::JoinStr(list_lujing));
}
