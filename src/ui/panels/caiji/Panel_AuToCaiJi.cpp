#include "ui/panels/caiji/Panel_AuToCaiJi.h"

#include <algorithm>

#include "catalogues/Goods_BaseManager.h"
#include "catalogues/Map_BaseManager.h"
#include "core/AudioManager.h"
#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/Kinds.h"
#include "game/goods/CaiJiManager.h"
#include "game/goods/CangKu.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsNames.h"
#include "game/heroes/HeroNames.h"
#include "game/heroes/HeroProgress.h"
#include "game/player/KuBuJi.h"
#include "game/player/UserManager.h"
#include "game/world/MapManager.h"
#include "model/FireFangAn.h"
#include "model/Goods.h"
#include "model/Hero_save.h"
#include "model/Map.h"
#include "model/User.h"
#include "ui/framework/cells/HeroMarks.h"
#include "ui/panels/caiji/Panel_ZiYuanCaiJi.h"
#include "ui/panels/main/Panel_KaiQiDongHua.h"
#include "ui/panels/main/Panel_Main.h"
#include "ui/panels/map/Panel_MapSelect.h"

namespace {

const Register<Panel_AuToCaiJi> registered;

constexpr float kPause = 3;  // seconds between two steps
constexpr const char* kAll = "采药,采矿,钓鱼,开锁";

AutoCaiJi& Mode() { return *currCunDang.currAutoCaiJiModel; }
void Save() { Change<&CunDang::currAutoCaiJiModel>(); }
using MapManager::Here, MapManager::MapHere;

Ref<Goods> GetJunLiang() { return GoodsManager::GetStack("军粮"); }
// What each find costs: why it can't be paid.
std::string CheckFeiYong() {
    if (!GetJunLiang()) return "因剩余军粮不足，停止采集";
    return CaiJiManager::ZiDongCaiJi().GetRefusal();
}
Ref<Hero_save> GetBest(std::string_view trade) { return CaiJiManager::GetCaiJiRen(trade, 0); }
bool IsSomeoneTired(std::string_view trade) { return !CaiJiManager::GetPiLao(trade).empty(); }
std::string NameOf(const Hero_save& hero) { return HeroManager::GetHeroShowName(hero, true); }

}  // namespace

int& Panel_AuToCaiJi::IsKaiQi() { return Mode().IsKaiQi; }
List<Text>& Panel_AuToCaiJi::GetXiaoXiList() { return Mode().List_xinxi; }

// Unlike what others do by themselves, this is kept with the slot.
void Panel_AuToCaiJi::AddOneXiaoXi(const std::string& text) {
    GuaJiPanel_xiaoxi::AddOneXiaoXi(text);
    Save();
}
void Panel_AuToCaiJi::SetOn(bool on) {
    GuaJiPanel_xiaoxi::SetOn(on);
    Save();
}

void Panel_AuToCaiJi::OnCreate() {
    GuaJiPanel_xiaoxi::OnCreate();
    MyOnClick(*btn_clear, [this] {
        TryDoStopCaiJi();
        for (Text& name : Mode().List_mapname) name = "";
        Mode().List_quyuname = List<Text>::Empty();
        Save();
        LoadMapList();
    });
    MyOnClick(*btn_caiji, [this] {
        if (IsOn()) return TryDoStopCaiJi();
        list_caijiXiang = MyTool::GetStringListByStr(tog_item->GetCurrToggleValue());
        if (const std::string refusal = GetRefusal(); !refusal.empty()) return OpenWaringForm(refusal);
        if (!Begin()) return;
        AddOneXiaoXi(Tinted("#467500", "开启了采集任务"));
        if (Mode().List_quyuname.Contains(Here())) Next(0.5f, [this] { ShowCurrQuYuMessage(); });
        Next(kPause, [this] { TryDoOneCaiJi(); });
    });
}

void Panel_AuToCaiJi::LoadAutoCaiJi() {
    Stop();
    list_caijiXiang = MyTool::GetStringListByStr(kAll);
    tog_item->LoadToggleGroup_DuoXuan(kAll, [this](const std::string& chosen) {
        list_caijiXiang = MyTool::GetStringListByStr(chosen);
        LoadKaiQiShow();
    });
    LoadFangAnList();
    LoadPeiZhiMsg();
    LoadMapList();
    LoadXiaoXi();
}

void Panel_AuToCaiJi::LoadFangAnList() {
    auto plans = List<Text>::Empty();
    for (const auto& plan : currCunDang.list_FireFangAn) plans.push_back(plan->FName);
    drop_fanganType->LoadDropdownList(plans, [this](const std::string& plan) {
        if (plan == currCunDang.currUserObj->UFangAnName) return;
        TryDoStopCaiJi();
        AudioManager::PlayYinXiao(YinXiao::翻书轻);
        currCunDang.currUserObj->UFangAnName = plan;
        Change<&CunDang::currUserObj>();
        LoadPeiZhiMsg();
    });
    drop_fanganType->SetCurrDropdownValue(currCunDang.currUserObj->UFangAnName);
}

std::string Panel_AuToCaiJi::GetRefusal() {
    if (!Mode().List_mapname.Contains(MapHere())) return "当前所处的位置不在地图列表中！";
    if (std::ranges::none_of(list_caijiXiang, [](const Text& trade) { return GetBest(trade) != nullptr; }))
        return "没有可执行采集的随从";
    return GoodsManager::GetShengYuKongJianByPosition(kBaoGuo) < 1 ? "包裹空间不足" : "";
}

Panel_AuToCaiJi::Worker Panel_AuToCaiJi::GetWorker(const QuYuMuBiao& target) const {
    const auto resource =
        target.MType == MuBiaoType::资源点 ? Goods_BaseManager::CreateGoodsBaseByName_base(target.MName) : nullptr;
    const auto* trade = resource ? CaiJiManager::FindByType(resource->GType) : nullptr;
    if (!trade || !list_caijiXiang.Contains(trade->name)) return {};
    const int needed = GoodsManager::GetZhuanYeValueByGoodsName(resource->GName_Base);
    return {CaiJiManager::GetCaiJiRen(trade->name, needed), CaiJiManager::GetPiLao(trade->name)};
}

void Panel_AuToCaiJi::TryDoStopCaiJi() {
    if (IsOn()) Stop(Brown("停止了采集任务"));
}

// --- One step ---

void Panel_AuToCaiJi::TryDoOneCaiJi() {
    if (Mode().List_quyuname.Contains(Here())) {
        if (!TryDoOneMuBiao()) MoveOn();
    } else if (Mode().List_mapname.Contains(MapHere())) {
        LoadQuYuList(MapHere());
    } else {
        AddOneXiaoXi(Tinted("#AE0000", "由于当前所处的位置不在地图列表中，停止采集！"));
    }
}

bool Panel_AuToCaiJi::TryDoOneMuBiao() {
    if (const std::string refusal = CheckFeiYong(); !refusal.empty()) {
        AddOneXiaoXi(Tinted("#AE0000", refusal));
        return true;
    }
    for (const auto& target : currCunDang.list_QuYuMuBiao) {
        const auto [hero, note] = GetWorker(*target);
        if (!note.empty()) AddOneXiaoXi(note);
        if (!hero) continue;
        AddOneXiaoXi(Str(NameOf(*hero), "开始对资源点《", target->MName, "》执行采集任务"));
        const auto done = [this] {
            void(CaiJiManager::ZiDongCaiJi().Do());  // whoever has spent his gold meanwhile is stopped at the next step
            LoadPeiZhiMsg();
            Next(kPause, [this] { TryDoOneCaiJi(); });
        };
        Open<Panel_ZiYuanCaiJi>().LoadZiYuanCaiJi(target, done, GetJunLiang()->GId, 1);
        return true;
    }
    return false;
}

void Panel_AuToCaiJi::MoveOn() {
    const List<Text>& regions = Mode().List_quyuname;
    const auto next = std::next(std::ranges::find(regions, Here()));
    if (next != regions.end()) {
        AddOneXiaoXi(Str("本地已找不到可执行的采集任务，开始朝区域《", MapManager::GetQuYuShowName(*next), "》移动"));
        return MoveTo(*next);
    }
    List<Text> maps;
    std::ranges::copy_if(Mode().List_mapname, std::back_inserter(maps), [](const Text& name) { return !name.empty(); });
    if (maps.empty()) return;
    const auto here = std::ranges::find(maps, MapHere());
    const size_t place = here == maps.end() ? 0 : size_t(here - maps.begin());
    LoadQuYuList(maps[(place + 1) % maps.size()]);
}

void Panel_AuToCaiJi::LoadQuYuList(const Text& mapName) {
    List<Text> regions = List<Text>::Empty();
    for (const auto& region : Map_BaseManager::CreateMapQuYuListByMapName(mapName))
        if (region->QCityLevel <= 0) regions.push_back(region->QName);
    Mode().List_quyuname = regions;
    AddOneXiaoXi(Str("已成功获取到地图《", MapManager::GetMapNameShow(mapName, true, false), "》的区域列表，共 ",
                     Blue(regions.size()), " 个有效区域"));
    if (!regions.empty()) MoveTo(regions[0]);
}

void Panel_AuToCaiJi::MoveTo(const Text& quyuName) {
    Panel_Main::DrawFengJingAhead(quyuName);
    const auto arrive = [this, quyuName] {
        Beside<Panel_Main>().DoChuanSong(quyuName, true, 0);
        UserManager::AddTimeLiuDong(0.5f);
        HeroManager::AddJingLiForCurrFangAn(-3);
        TryDoOneBuJi();
        Next(0.5f, [this] { ShowCurrQuYuMessage(); });
        Next(kPause, [this] { TryDoOneCaiJi(); });
    };
    Open<Panel_KaiQiDongHua>().LoadKaiQiDongHua(arrive, "移动到" + quyuName, 1.5f * kPause);
}

void Panel_AuToCaiJi::TryDoOneBuJi() {
    Beside<Panel_Main>().TryAutoBuJi();
    UserManager::TryAutoBuJiKu();
    AddOneXiaoXi(Tinted("#616130", "尝试执行了一次自动补给"));
    LoadPeiZhiMsg();
}

void Panel_AuToCaiJi::ShowCurrQuYuMessage() {
    List<Text> names;
    for (const auto& target : currCunDang.list_QuYuMuBiao)
        if (target->MType == MuBiaoType::资源点) names.push_back(std::string(Green(target->MName)));
    const std::string place = Str("在《", MapManager::GetQuYuShowName(Here()), "》");
    AddOneXiaoXi(names.empty() ? place + "没有发现任何资源点"
                               : Str(place, "发现了资源点：", MyTool::JoinStr(names, "、")));
}

// --- What it shows ---

void Panel_AuToCaiJi::LoadPeiZhiMsg() {
    const auto show = [this](const char* where, int count) {
        Part(Str("Image_peizhi/", where)).Get<Label>("comText").SetText(Blue(count));
    };
    show("Image_beibao", GoodsManager::GetShengYuKongJianByPosition(kBaoGuo));
    show("Image_junliang", GoodsManager::GetCaiLiaoCount("军粮"));
    show("Image_jinbi", currCunDang.currUserObj->UMoney);
    text_feiyong->SetText(Str("每采集一次消耗 ", CaiJiManager::ZiDongCaiJi().gold, " 金币"));
    for (const auto& trade : CaiJiManager::kZhuanYe) {
        const auto hero = GetBest(trade.name);
        Object& card = Part(Str("Image_peizhi/comToggle_duoxuan/", trade.name));
        card.Get<Image>("Image").SetPicture(hero ? HeroMarks::Face(hero->HImg_face) : "look/pocket");
        card.Get<Label>("comText").SetText(
            hero ? Str(NameOf(*hero), "\n专业[", Blue(hero->HZhuanYeLevel), "]\n精力[", Blue(hero->HJingLi), "]")
                 : Str(Grey(IsSomeoneTired(trade.name) ? "精力不够" : "没有能做的人")));
    }
}

void Panel_AuToCaiJi::LoadKaiQiShow() {
    ShowKaiQi(*btn_caiji, Rust("停止采集"), Blue("开始采集"), IsOn() || GetRefusal().empty());
}

void Panel_AuToCaiJi::LoadMapList() {
    const auto& names = Mode().List_mapname;
    for (size_t i = 0; i < names.size(); ++i) {
        Object& slot = tran_content_map->Child(Str("one_map_caijishow_prefab", i + 1));
        const bool isMap = Map_BaseManager::CreateMapObjByMName(names[i], false) != nullptr;
        slot.Get<Image>("Image_fengjing").SetPicture(isMap ? "Img_Background/" + names[i] : "");
        slot.Get<Label>("comText").SetText(isMap ? MapManager::GetMapNameShow(names[i], true, true) : "未配置地图");
        MyOnClick(slot, [this, i] { ChooseMap(i); });
    }
    LoadKaiQiShow();
}

void Panel_AuToCaiJi::ChooseMap(size_t slot) {
    Mode().List_mapname[slot] = "";
    Save();
    LoadMapList();
    Open<Panel_MapSelect>().LoadMapSelect([this, slot](const Ref<Map>& map) {
        if (Mode().List_mapname.Contains(map->MName)) return OpenWaringForm("当前地图已经存在于列表中");
        Mode().List_mapname[slot] = map->MName;
        Save();
        LoadMapList();
    });
}
