#include "ui/panels/caiji/Panel_AutoWaBao.h"

#include "catalogues/Map_BaseManager.h"
#include "core/AudioManager.h"
#include "core/CunDang.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/goods/CangKu.h"
#include "game/goods/GoodsAdd.h"
#include "game/goods/GoodsCunChu.h"
#include "game/player/UserLists.h"
#include "game/world/ChuanSongManager.h"
#include "game/world/LieXi.h"
#include "game/world/MapLuJing.h"
#include "game/world/MapManager.h"
#include "model/Goods.h"
#include "model/Map.h"
#include "model/User.h"
#include "ui/panels/main/Panel_Main.h"

namespace {

const Register<Panel_AutoWaBao> registered;

constexpr float kPause = 3;    // seconds between two steps
constexpr int kLeastRoom = 3;  // slots of the bag
constexpr const char *kYes = "是", *kNo = "否", *kEasy = "普通";

using MapManager::Here, MapManager::MapOf;

AutoWaBaoModel& Mode() {
    auto& mode = currCunDang.currAutoWaBaoModel;
    if (!mode) mode = New<AutoWaBaoModel>({.IsShuaLieXi = kNo, .LieXiNanDu = kEasy});
    return *mode;
}

// What the player had chosen at the last rift that was entered: each time the panel opens, it is so again.
struct Chosen {
    Text nanDu;
    int isXiPing = 0;
};
std::optional<Chosen> atLastRift;

// Where the rift is that the player wants to fight in; "" without one.
Text GetLieXi() {
    const Text quyuName = LieXi::GetQuYu();
    return Mode().IsShuaLieXi == kYes && Map_BaseManager::CreateQuYuObjByName(quyuName) ? quyuName : "";
}

}  // namespace

int& Panel_AutoWaBao::IsKaiQi() { return Mode().SIsKaiQi; }
List<Text>& Panel_AutoWaBao::GetXiaoXiList() { return Mode().SXinXiList; }
bool Panel_AutoWaBao::IsXiPing() { return Mode().SIsXiPing == 1; }

void Panel_AutoWaBao::OnCreate() {
    GuaJiPanel_xiaoxi::OnCreate();
    tog_isShuaLieXi->LoadToggleGroup_DanXuan(Mode().IsShuaLieXi, [this](const std::string& chosen) {
        Mode().IsShuaLieXi = chosen;
        LoadKaiQiShow();
    });
    tog_lieXiNanDu->LoadToggleGroup_DanXuan(Mode().LieXiNanDu,
                                            [](const std::string& chosen) { Mode().LieXiNanDu = chosen; });
    tog_xiping->LoadToggleGroup_DanXuan(Mode().SIsXiPing == 1 ? kYes : kNo,
                                        [](const std::string& chosen) { Mode().SIsXiPing = chosen == kYes; });
    MyOnClick(*btn_beginGuaJi, [this] {
        if (IsOn()) return StopNow(Red("挖宝被中止了"));
        if (Begin()) AutoDoOneCaoZuo();
    });
}

void Panel_AutoWaBao::StopNow(const std::string& why) {
    CancelDelays();
    Stop(why);
}

void Panel_AutoWaBao::LoadAutoWaBao() {
    tran_chuansong->GetObject().SetActive(false);
    if (atLastRift) {
        Mode().LieXiNanDu = atLastRift->nanDu;
        Mode().SIsXiPing = atLastRift->isXiPing;
    }
    tog_lieXiNanDu->SetCurrToggleValue(Mode().LieXiNanDu);
    LoadMessageShow();
    LoadKaiQiShow();
    LoadXiaoXi();
    AutoDoOneCaoZuo();
}

void Panel_AutoWaBao::NextStep() {
    Next(kPause, [this] { AutoDoOneCaoZuo(); });
}

void Panel_AutoWaBao::AutoDoOneCaoZuo() {
    if (!IsOn()) return;
    if (const Text rift = GetLieXi(); !rift.empty() && !Mode().IsLieXiShiBai) return DoLieXi(rift);
    const auto& spots = currCunDang.list_cangbaotu;
    if (spots.Contains(Here())) {
        AddOneXiaoXi("检测到有藏宝地点位于此地，开始执行挖宝");
        return DoWaBao(Here());
    }
    if (!spots.empty()) return GoTo(spots[0]);
    UseCangBaoTu();
}

// --- Rifts ---

void Panel_AutoWaBao::DoLieXi(const Text& quyuName) {
    if (quyuName != Here()) {
        AddOneXiaoXi(Str("检测到裂隙位于《", Brown(quyuName), "》，开始执行传送"));
        Beside<Panel_Main>().DoChuanSong(quyuName, false, 0);
        return NextStep();
    }
    AddOneXiaoXi(Str("检测到裂隙位于当前地图，开始难度为《", Red(Mode().LieXiNanDu), "》的挑战"));
    atLastRift = {Mode().LieXiNanDu, Mode().SIsXiPing};
    const auto rift = LieXi::CreateMuBiao();
    rift->MName_base = Mode().LieXiNanDu == kEasy ? "普通入口" : "幽暗通道";
    if (Beside<Panel_Main>().DoFire(rift).empty()) return;
    AddOneXiaoXi(Red("未达成开战的条件，刷裂隙被判定为失败！"));
    Mode().IsLieXiShiBai = true;
    NextStep();
}

void Panel_AutoWaBao::CheckChuFaXieNengLieXi() {
    if (!LieXi::TryOpen()) return;
    Beside<Panel_Main>().ForgetLinShi();
    AddOneXiaoXi("挖宝触发了邪能裂隙");
    AudioManager::PlayYinXiao(YinXiao::爆炸);
}

// --- Treasures ---

void Panel_AutoWaBao::DoWaBao(const Text& quyuName) {
    const auto loot = UserManager::WaBao(quyuName);
    Beside<Panel_Main>().PlayGoodsTiaoDong(loot);
    ++Mode().SCount_tot;
    Mode().IsLieXiShiBai = false;
    LoadMessageShow();
    Delay(0.3f, [this] { CheckChuFaXieNengLieXi(); });  // the last dig may tear one open, too
    NextStep();
}

void Panel_AutoWaBao::UseCangBaoTu() {
    if (GoodsManager::GetCaiLiaoCount("藏宝图") < 1) return Stop(Red("找不到可使用的藏宝图，自动挖宝中止！"));
    AddOneXiaoXi("没有可用挖宝地点，开始尝试使用包裹中的藏宝图");
    const Action map = UserManager::ShiYongCangBaoTu(Stack::Unlocked);
    if (!map.Do().empty()) return Stop(Red("使用藏宝图时出现了错误，自动挖宝中止"));
    AudioManager::PlayYinXiao(YinXiao::打造);
    AddOneXiaoXi(Str("使用藏宝图成功，新的藏宝地点位于《", Brown(map.gained->text), "》"));
    NextStep();
}

void Panel_AutoWaBao::GoTo(const Text& quyuName) {
    const auto maps = GetMapListForChuanSong(quyuName);
    const int borders = std::max(int(maps.size()) - 1, 0);
    const bool isHere = MapOf(quyuName) == MapOf(Here());
    const std::string path = isHere ? "本地图" : MyTool::JoinStr(maps, "、");
    AddOneXiaoXi(!isHere ? Str("执行寻路成功，路径：", Teal(path)) : "由于宝藏就位于本地图，因此无需寻路");
    const int seconds = 2 * borders + 1;
    const Action ticket = ChuanSongManager::WaBaoChePiao(borders);
    AddOneXiaoXi(Str("途经", Blue(borders), "张地图，共花费金币×", Blue(ticket.gold), "，开始传送"));
    Panel_Main::DrawFengJingAhead(quyuName);
    const auto arrive = [this, quyuName, ticket] {
        if (const std::string refusal = ticket.Do(); !refusal.empty()) return Stop(Red(refusal));
        LoadMessageShow();
        AddOneXiaoXi(Str("已到达《", Brown(quyuName), "》，开始做热身准备"));
        OpenWaringForm("开始执行挖宝", kDone);
        Beside<Panel_Main>().DoChuanSong(quyuName, false, 0);
        NextStep();
    };
    tran_chuansong->LoadChuanSongDongHua(
        arrive, Str("传送路径：", Teal(path), "\n总共用时 ", Blue(seconds), " 秒，共花费 ", Red(ticket.gold), " 金币"),
        float(seconds));
}

List<Text> Panel_AutoWaBao::GetMapListForChuanSong(const Text& quyuName) {
    const auto path = [](const Text& from, const Text& to) {
        return MapManager::GetZuoBiaoListMoveByAStar(from, to, "");
    };
    const auto continentOf = [](const Text& map) { return Map_BaseManager::CreateMapObjByMName(map, false)->MDaLu; };
    const Text from = MapOf(Here()), to = MapOf(quyuName);
    if (continentOf(from) == continentOf(to)) return path(from, to);
    // Each side crosses the sea between two coasts of its own.
    struct Crossing {
        Text one, other;
    };
    Crossing sea = currCunDang.currUserObj->UZhenYing == "联盟" ? Crossing{"晨钟平原", "贝铃海岸"}
                                                                : Crossing{"灰烛林地", "赤岩峡谷"};
    if (continentOf(sea.one) != continentOf(from)) std::swap(sea.one, sea.other);
    auto maps = path(from, sea.one);
    for (const Text& map : path(sea.other, to)) maps.push_back(map);
    return maps;
}

// --- What it shows ---

void Panel_AutoWaBao::LoadMessageShow() {
    tog_xiping->SetCurrToggleValue(Mode().SIsXiPing == 1 ? kYes : kNo);
    SetImageShow(*img_changjing, "Img_Background/" + Here());
    const int room = GoodsManager::GetShengYuKongJianByPosition(kBaoGuo);
    text_showMsg->SetText(Str("已完成次数：", Blue(Mode().SCount_tot), "\n当前包裹剩余空间：", Blue(room),
                              "\n当前剩余藏宝图数量：", Blue(GoodsManager::GetCaiLiaoCount("藏宝图")),
                              "\n当前剩余金币数量：", Blue(currCunDang.currUserObj->UMoney), "\n",
                              Tinted("#930093", "裂隙配置不对或战斗失败会跳过")));
    if (room >= kLeastRoom || !IsOn()) return;
    SetOn(false);  // the button goes on saying that it digs
    AddOneXiaoXi("因背包空间不足，停止挖宝");
}

void Panel_AutoWaBao::LoadKaiQiShow() {
    const bool hasGoal = !currCunDang.list_cangbaotu.empty() || !GetLieXi().empty() ||
                         UserManager::ShiYongCangBaoTu(Stack::Unlocked).GetRefusal().empty();
    ShowKaiQi(*btn_beginGuaJi, Azure("正在挖宝"), Brown("开启挖宝"), hasGoal);
}
