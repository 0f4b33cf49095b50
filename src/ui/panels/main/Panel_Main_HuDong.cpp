// What can be done with the targets of a region, kind by kind.
#include <algorithm>

#include "battle/run/KaiZhan.h"
#include "catalogues/GuaiDui.h"
#include "catalogues/Map_BaseManager.h"
#include "core/AudioManager.h"
#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "engine/Stage.h"
#include "game/Kinds.h"
#include "game/goods/GoodsAdd.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsNames.h"
#include "game/heroes/HeroChuZhan.h"
#include "game/heroes/HeroXiYou.h"
#include "game/player/User_OtherManager.h"
#include "game/works/WorkManager.h"
#include "game/world/ChuanSongManager.h"
#include "game/world/GuanQiaMuBiao.h"
#include "game/world/GuanQiaTeShu.h"
#include "game/world/JunTuanZhuDiManager.h"
#include "game/world/LieXi.h"
#include "game/world/MapManager.h"
#include "game/world/MapMuBiao.h"
#include "game/world/MapMuBiaoCunDang.h"
#include "game/world/TanSuoYiJiManager.h"
#include "model/Goods.h"
#include "model/GuanQia.h"
#include "model/JunTuanZhuDi.h"
#include "model/Map.h"
#include "model/TanSuo.h"
#include "model/User.h"
#include "model/Work.h"
#include "ui/framework/dialogs/Panel_showMessage.h"
#include "ui/panels/buildings/Panel_JunTuanJianZhuShengJi.h"
#include "ui/panels/guaji/Panel_GuaJi.h"
#include "ui/panels/main/Panel_KaiQiDongHua.h"
#include "ui/panels/main/Panel_Main.h"
#include "ui/panels/main/Panel_MuBiaoHuDong.h"
#include "ui/panels/map/Panel_Map_FeiXing.h"
#include "ui/panels/market/Panel_JunTuanChuanSong.h"
#include "ui/panels/works/Panel_WorksForNPC.h"

namespace {

using Target = Ref<QuYuMuBiao>;
using Menu = OrderedMap<std::string>;

std::string NameLine(const Target& target) { return "名称：" + MapManager::GetMuBiaoNameShow(*target, ""); }
std::string Described(const Target& target) { return Str("\n描述：", Moss(target->MDesc)); }
std::string Level(int level) { return MyTool::GetLevelShowName(level, currCunDang.currUserObj->UHeroLevel, true); }

// Regions to go to: their names, and what they are called.
void AddRegion(Menu& menu, std::string_view name) {
    if (const auto region = Map_BaseManager::CreateQuYuObjByName(name))
        menu[name] = MapManager::GetQuYuShowName(*region, true);
}
Menu OtherEnds(const List<Ref<FeiXingDianModel>>& routes, std::string_view here) {
    Menu menu;
    for (const auto& route : routes)
        if (route->QuYuName1 == here) AddRegion(menu, route->QuYuName2);
        else if (route->QuYuName2 == here) AddRegion(menu, route->QuYuName1);
    return menu;
}

void AddOnce(List<Text>& list, std::string_view name) {
    if (!list.Contains(name)) list.push_back(name);
}

}  // namespace

// --- Ways to other regions ---

void Panel_Main::LoadMuBiaoClickEvent_lubiao(const Target& target) {
    Menu menu;
    for (const Text& name : MyTool::GetStringListByStr(currQuYu->QMapLianJie)) AddRegion(menu, name);
    std::string text = NameLine(target) + "\n描述：" + Moss("破损的木牌上歪歪扭扭的刻着：");
    for (const auto& [name, label] : menu) text += "\n可到达 " + MapManager::GetQuYuNameShowWithMap(name);
    Open<Panel_MuBiaoHuDong>().LoadMuBiaoHuDong("路标", target->MImg_path, text, menu,
                                                [this](const std::string& region) { DoChuanSong(region, false, 0); });
}

void Panel_Main::LoadMuBiaoClickEvent_feixingdian(const Target& target) {
    DoneXinShouZhiYin(30);
    if (User_OtherManager::CheckFeiXingDianIsKaiTong(currQuYu->QName))
        return Open<Panel_Map_FeiXingDian>().LoadFeiXingDian(target);
    User_OtherManager::AddFeiXingDian(currQuYu->QName);
    AudioManager::PlayYinXiao(YinXiao::打造);
    OpenWaringForm(Str("开通了 ", Brown(currQuYu->QName), " 的飞行点"), kDone);
}

void Panel_Main::LoadMuBiaoClickEvent_matou(const Target& target) {
    const auto routes = Map_BaseManager::CreateMapHangXianListAll();
    Open<Panel_MuBiaoHuDong>().LoadMuBiaoHuDong(
        "码头", target->MImg_path, Str(NameLine(target), "\n", target->MDesc), OtherEnds(routes, target->MQuYuName),
        [this](const std::string& region) {
            AudioManager::PlayYinXiao(YinXiao::传送);
            DoChengZuo(region, "正在海中航行", [this, region] { DoChuanSong(region, false, 0); });
        });
}

void Panel_Main::LoadMuBiaoClickEvent_dijingchuansong(const Target& target) {
    const auto routes = Map_BaseManager::CreateMapDiJingChuanSongListAll();
    Open<Panel_MuBiaoHuDong>().LoadMuBiaoHuDong(
        "地精传送装置", target->MImg_path, Str(NameLine(target), "\n", target->MDesc),
        OtherEnds(routes, target->MQuYuName), [this](const std::string& region) {
            Do(ChuanSongManager::ChePiao("地精传送装置"), [this, region] {
                AudioManager::PlayYinXiao(YinXiao::传送);
                DoChuanSong(region, false, 1.5f);
            });
        });
}

void Panel_Main::LoadMuBiaoClickEvent_juntuanchuansong(const Target& target) {
    const std::string name = target->MName;
    const auto circle = JunTuanZhuDiManager::GetJianZhuModelByJName(name);
    Menu menu = {{"阵送区域", Rust("阵送区域")}};
    if (circle->JLevel < circle->JLevel_max) menu["升级"] = Blue("升 级");
    Open<Panel_MuBiaoHuDong>().LoadMuBiaoHuDong(
        name, target->MImg_path,
        Str("名称：", Tinted("#5E005E", name), "\n描述：",
            Moss("提升等级可以缩短传送后的CD时长，每2级可在野外建立一座传送阵"), "\n提示：",
            Brown("所有建筑至少需要等级 ", Blue(1), " 才能生效")),
        menu, [this, name](const std::string& key) {
            if (key == "升级") Open<Panel_JunTuanJianZhuShengJi>().LoadJunTuanJianZhuShengJi(name);
            else Open<Panel_JunTuanChuanSong>().LoadJunTuanChuanSong();
        });
}

struct Panel_Main::Line {
    std::string_view name, station1, station2, under_way;
};

void Panel_Main::LoadMuBiaoClickEvent_didie(const Target& target) {
    LoadLine(target, {"地铁", "晨钟城", "深砧城", "正在乘坐地铁"});
}
void Panel_Main::LoadMuBiaoClickEvent_feiting(const Target& target) {
    LoadLine(target, {"飞艇", "战鼓城", "系缆塔", "正在乘坐飞艇"});
}

void Panel_Main::LoadLine(const Target& target, const Line& line) {
    const Action ticket = ChuanSongManager::ChePiao(line.name);
    const std::string to(currQuYu->QName == line.station1 ? line.station2 : line.station1);
    const std::string text = Str("名称：", Tinted("#5E005E", line.name), "\n描述：",
                                 Moss("这是 ", Purple(currQuYu->QName), " 通往 ", Purple(to), " 的", line.name,
                                      "，每次乘坐只需花费 ", Blue(ticket.gold), " 金币"));
    Open<Panel_MuBiaoHuDong>().LoadMuBiaoHuDong(
        std::string(line.name), target->MImg_path, text, {{"乘坐", Red("乘 坐")}},
        [this, to, line, ticket](const std::string&) { DoChengZuo(to, std::string(line.under_way), ticket); });
}

// --- Fights ---

void Panel_Main::LoadMuBiaoClickEvent_jujidian(const Target& target) {
    const bool isDiRen = MapManager::IsDiRen(*target);
    List<Text> models, monsters;
    for (const Text& text : target->GuaiDuiStrList) {
        const GuaiDui group(text);
        for (const auto model : group.models) AddOnce(models, model);
        for (const auto name : group.names)
            if (!group.isXiYou || target->MNanDu_jujidian >= MapManager::kGreat) AddOnce(monsters, group.Told(name));
    }
    const std::string text =
        Str(NameLine(target), MapManager::GetQuYuLevelShow(*currQuYu), "\n难度：", Blue(target->MNanDu), "    规模：",
            Blue(target->MNanDu_jujidian), "\n模型：", Tinted("#467500", MyTool::JoinStr(models, "、")), "\n怪物：",
            Olive(MyTool::JoinStr(monsters, "、")), Described(target));
    constexpr const char* kGuaJi = "挂机";
    Menu menu;
    if (isDiRen) {
        if (!KaiZhan::IsOnce(*target)) menu[kGuaJi] = Tinted("#8600FF", kGuaJi);
        menu["探索"] = Red("探索");
    }
    Open<Panel_MuBiaoHuDong>().LoadMuBiaoHuDong(
        "聚集点", target->MImg_path, text, menu, [this, target](const std::string& chosen) {
            if (chosen != kGuaJi) return void(DoFire(target));
            currCunDang.currGuaJiModel = New<GuaJiModel>({.GType = target->MType, .GMuBiaoObj = target});
            Open<Panel_GuaJi>().LoadGuaJi();
        });
}

void Panel_Main::LoadMuBiaoClickEvent_xienengliexi(const Target& target) {
    const std::string text = Str(NameLine(target), "\n描述：", Rust(target->MDesc), "\n注意：",
                                 Olive("此裂隙仅允许【", Tinted("#AE0000", target->MDesc), "】出战"), "\n注意：",
                                 Tinted("#750000", "选择招摇过市会大幅度的强加关卡强度，请量力而行！"));
    Menu menu;
    if (currCunDang.currUserObj->ULevel_jindu >= LieXi::kLevel)
        menu = {{"幽暗通道", Tinted("#930000", "幽暗通道")}, {"普通入口", Tinted("#BF0060", "普通入口")}};
    Open<Panel_MuBiaoHuDong>().LoadMuBiaoHuDong("邪能裂隙", target->MImg_path, text, menu,
                                                [this, target](const std::string& entrance) {
                                                    target->MName_base = entrance;
                                                    DoFire(target);
                                                });
    if (menu.empty()) OpenWaringForm(Str("需要等级达到", LieXi::kLevel, "级才能进入！"));
}

void Panel_Main::LoadMuBiaoClickEvent_xiyou(const Target& target) {
    const std::string text = Str(NameLine(target), MapManager::GetQuYuLevelShow(*currQuYu), "\n难度：",
                                 Blue(target->MNanDu), Described(target));
    Open<Panel_MuBiaoHuDong>().LoadMuBiaoHuDong("稀有精英", target->MImg_path, text, {{"揍他", Red("揍 他")}},
                                                [this, target](const std::string&) {
                                                    HeroManager::ChangeXiYouGuaiPosition(target->MName);
                                                    DoFire(target);
                                                });
}

void Panel_Main::LoadMuBiaoClickEvent_yiji(const Target& target) {
    const auto site = TanSuoYiJiManager::GetYiJiDiDianModelById(target->Id);
    Open<Panel_MuBiaoHuDong>().LoadMuBiaoHuDong(
        "远古遗迹", "Img_JianZhu/遗迹", Str("名称：", Brown(target->MName), "\n加成：", Green(site->DJiaChengStr)),
        {{"探索遗迹", Blue("探索遗迹")}}, [this, site](const std::string&) {
            if (const std::string refusal = HeroManager::CheckCanChuZhan(""); !refusal.empty())
                return OpenWaringForm(refusal);
            TanSuoYiJiManager::JinRu(*site);
            Stage::LoadScene("TanSuoYiJi");
        });
}

void Panel_Main::LoadMuBiaoClickEvent_shuijing(const Target& target) {
    using GuanQiaManager::kChaoXueList;
    constexpr std::string_view kTints[std::size(kChaoXueList)] = {"#424200", "#842B00", "#930000"};
    Menu menu;
    for (size_t i = 0; i < std::size(kChaoXueList); ++i) {
        const auto& [name, stoneName, nanDu, drop, chance] = kChaoXueList[i];
        if (const auto stone = GoodsManager::GetStack(stoneName, Stack::First))
            menu[name] =
                Str(Tinted(kTints[i], "进入", name), " ",
                    Tinted("#4F4F4F", "[", GoodsManager::GetGoodsShowName(*stone), " × ", Navy(stone->GCount), "]"));
    }
    const auto enter = [this](const std::string& name) {
        const auto& chaoXue = *std::ranges::find(kChaoXueList, name, &GuanQiaManager::ChaoXue::name);
        DoFire(GuanQiaManager::CreateMuBiaoByChaoXue(chaoXue), GuanQiaManager::JinRuChaoXue(chaoXue));
    };
    Open<Panel_WorksForNPC>().LoadMenuForNPC(
        "水晶之柱", target->MImg_path, menu, enter, Panel_WorksForNPC::kCloseBefore,
        Str("\n描述：", Moss("柱子里有什么在敲。它认得深渊之石，当地的一个稀有精英身上带着。"), "\n提示：",
            Rust("只允许虫、机械和元素进入！")));
}

// --- What works want ---

void Panel_Main::LoadMuBiaoClickEvent_renwudian(const Target& target) {
    auto& dialog = Open<Panel_MuBiaoHuDong>();
    if (target->MType == MuBiaoType::任务点_开启)
        return dialog.LoadMuBiaoHuDong("任务点", target->MImg_path, NameLine(target) + Described(target),
                                       {{"开启", Blue("开 启")}},
                                       [this, target](const std::string&) { PickUpWorkGoods(target); });
    const auto encounter = GuanQiaManager::CreateGuanQiaByMuBiao(*target);
    dialog.LoadMuBiaoHuDong(
        "任务点", target->MImg_path,
        Str(NameLine(target), Level(encounter->GLevel), "\n难度：", Blue(encounter->GNanDu), Described(target)),
        {{"清剿", Red("清 剿")}}, [this, target](const std::string&) { DoFire(target); });
}

void Panel_Main::PickUpWorkGoods(const Target& target) {
    const auto work = WorkManager::GetWorkObjById(target->Id);
    if (!work) return;
    const auto need = std::ranges::find_if(work->WList_Goods, [&](const Ref<WorkGoods>& each) {
        return each->GetWay == "目标拾取" && each->ShiQuMuBiaoName == target->MName && each->GetQuYu == currQuYu->QName;
    });
    if (need == work->WList_Goods.end()) return;
    if (WorkManager::HasGoods(**need)) return OpenWaringForm("当前任务品已完成，不能再拾取！");
    const List<Ref<Goods>> found = {GoodsManager::CreateGoodsObjByWork((*need)->XGName, (*need)->XGImgNo, 1)};
    const auto pickUp = [this, found] {
        PlayGoodsTiaoDong(found);
        GoodsManager::AddGoodsList(found, {.isHuShiGuoLv = false});
        ForgetLinShi();
        Delay(1, [this] { TryDoYuGuai_KaiQi(); });
    };
    Open<Panel_KaiQiDongHua>().LoadKaiQiDongHua(pickUp, "正在执行开启", 2);
}

void Panel_Main::TryDoYuGuai_KaiQi() {
    // That the find has filled the bag is read first.
    if (Beside<Panel_showMessage>().GetObject().IsShown()) return Delay(0.2f, [this] { TryDoYuGuai_KaiQi(); });
    constexpr int kChance = 80;  // percent
    if (currCunDang.list_QuYuMuBiao.empty() || !MyTool::Rolls(kChance)) return CheckAndTryOpenWork();
    if (const Target near = MapManager::DrawYuGuai()) DoYuGuai(near);
}

void Panel_Main::DoYuGuai(const Target& near) {
    near->MType = MuBiaoType::遇怪;
    Change<&CunDang::list_QuYuMuBiao>();
    DoFire(near);
}
