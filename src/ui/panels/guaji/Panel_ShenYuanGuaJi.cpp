#include "ui/panels/guaji/Panel_ShenYuanGuaJi.h"

#include <algorithm>

#include "core/CunDang.h"
#include "core/Tints.h"
#include "game/Kinds.h"
#include "game/goods/CangKu.h"
#include "game/goods/GoodsCunChu.h"
#include "game/player/UserFuLu.h"
#include "game/world/MapJuJiDian.h"
#include "game/world/MapManager.h"
#include "model/Goods.h"
#include "model/Map.h"
#include "model/User.h"
#include "ui/framework/dialogs/Panel_GetInputMsg.h"
#include "ui/panels/main/Panel_Main.h"

namespace {

const Register<Panel_ShenYuanGuaJi> registered;

constexpr const char *kYes = "是", *kNo = "否", *kHorn = "深渊号角";
constexpr int kWait = 3;        // seconds before a battle
constexpr float kPause = 0.5f;  // seconds between two steps
constexpr const char* kLevels[] = {"老巢",  "圣地",  "深渊Ⅰ", "深渊Ⅱ", "深渊Ⅲ",
                                   "深渊Ⅳ", "深渊Ⅴ", "深渊Ⅵ", "深渊Ⅶ"};  // by difficulty

ShenYuanGuaJiModel& Mode() {
    auto& mode = currCunDang.currShenYuanGuaJiModel;
    if (!mode) mode = New<ShenYuanGuaJiModel>({.SLevel_min = 3});
    return *mode;
}

std::string NameOf(const QuYuMuBiao& target) { return Str("《", Crimson(target.MName), "》"); }

bool IsWanted(const QuYuMuBiao& target) {
    return target.MType == MuBiaoType::聚集点 && target.MNanDu >= Mode().SLevel_min &&
           target.MName.find(Mode().SKey) != Text::npos;
}

}  // namespace

int& Panel_ShenYuanGuaJi::IsKaiQi() { return Mode().SIsKaiQi; }
List<Text>& Panel_ShenYuanGuaJi::GetXiaoXiList() { return Mode().SXinXiList; }
bool Panel_ShenYuanGuaJi::IsXiPing() { return Mode().SIsXiPing == 1; }

void Panel_ShenYuanGuaJi::OnCreate() {
    GuaJiPanel_xiaoxi::OnCreate();
    maxXiaoXi = 10;
    colorXiaoXi = "#842B00";
    tog_xiping->LoadToggleGroup_DanXuan(Mode().SIsXiPing == 1 ? kYes : kNo,
                                        [](const std::string& chosen) { Mode().SIsXiPing = chosen == kYes; });
    MyOnClick(*btn_name, [this] {
        const auto set = [this](const std::string& key) {
            Mode().SKey = key;
            LoadSetShow();
        };
        Open<Panel_GetInputMsg>().LoadGetInputMsg(set, Mode().SKey, "怪堆名称", {"中文"});
    });
    MyOnClick(*btn_minlevel, [this] {
        const auto set = [this](int level) {
            Mode().SLevel_min = level;
            LoadSetShow();
        };
        OpenCountSetForm(1, std::size(kLevels), set, Mode().SLevel_min);
    });
    MyOnClick(*btn_guaji, [this] {
        if (IsOn()) return StopNow("挂机被中止了");
        if (Begin()) TryGetOneMuBiao();
    });
}

void Panel_ShenYuanGuaJi::LoadShenYuanGuaJi() {
    currMuBiao_guaji = nullptr;
    currDaoJiShi = kWait;
    SetImageShow(*img_changjing, "Img_Background/" + MapManager::Here());
    LoadMessageShow();
    LoadSetShow();
    LoadXiaoXi();
    if (IsOn()) Next(kPause, [this] { TryGetOneMuBiao(); });
}

void Panel_ShenYuanGuaJi::StopNow(const std::string& why) {
    CancelDelays();
    Halt(why);
}

void Panel_ShenYuanGuaJi::Halt(const std::string& why) {
    currMuBiao_guaji = nullptr;
    currDaoJiShi = kWait;
    Stop(why);
}

// --- The next battle ---

void Panel_ShenYuanGuaJi::TryGetOneMuBiao() {
    for (const auto& target : currCunDang.list_QuYuMuBiao)
        if (IsWanted(*target)) currMuBiao_guaji = target;  // the newest
    if (!currMuBiao_guaji) {
        AddOneXiaoXi("因找不到合适的目标，开始尝试使用深渊号角");
        return Next(kPause, [this] { TryUseShenYuanHaoJiao(); });
    }
    AddOneXiaoXi(Str("确定目标", NameOf(*currMuBiao_guaji), "，开始进入倒计时"));
    LoadKaiQiShow();
    CountDown([this] { DoFire(); });
}

void Panel_ShenYuanGuaJi::TryUseShenYuanHaoJiao() {
    const auto horn = GoodsManager::GetStack(kHorn, Stack::First);
    if (!horn) return Halt("因缺少深渊号角，停止挂机！");
    const auto target = MapManager::TryCreateMuBiaoByShenYuanHaoJiao(horn->GPinZhi, Mode().SKey);
    if (!target) return Halt("因生成怪堆目标失败而停止挂机！");
    if (const std::string refusal = MapManager::ChuiShenYuanHaoJiao(horn, target).Do(); !refusal.empty())
        return Halt(refusal);
    Beside<Panel_Main>().ForgetLinShi();
    AddOneXiaoXi(Str("使用深渊号角吹出了怪堆", NameOf(*target)));
    LoadMessageShow();
    Next(kPause, [this] { TryGetOneMuBiao(); });
}

void Panel_ShenYuanGuaJi::DoFire() {
    if (!Beside<Panel_Main>().DoFire(currMuBiao_guaji).empty())
        CountDown([this] { DoFire(); });  // again after a second
}

// --- What it shows ---

void Panel_ShenYuanGuaJi::LoadMessageShow() {
    const auto& captives = currCunDang.currFuLuSetModel;
    const int room = UserManager::GetMaxFuLuCount() - (captives ? int(captives->list_fulu.size()) : 0);
    text_showMsg->SetText(Str("总的探索次数：", Blue(Mode().SCount_tot), "\n当前包裹容量剩余：",
                              Blue(GoodsManager::GetShengYuKongJianByPosition(kBaoGuo)), "\n当前俘虏容量剩余：",
                              Blue(room), "\n深渊号角剩余数量：",
                              Blue(GoodsManager::GetCaiLiaoCount(kHorn, Stack::First)), "\n",
                              Rust("开启挂机后，探索和战斗中等待的时间将清零")));
}

void Panel_ShenYuanGuaJi::LoadSetShow() {
    text_name->SetText(Mode().SKey);
    text_minlevel->SetText(kLevels[Mode().SLevel_min - 1]);
    LoadKaiQiShow();
}

void Panel_ShenYuanGuaJi::LoadKaiQiShow() {
    tog_xiping->SetCurrToggleValue(Mode().SIsXiPing == 1 ? kYes : kNo);
    const auto& target = currMuBiao_guaji;
    SetImageShow(*img_mubiao, target ? std::string(target->MImg_path) : "places/body/rift");
    tran_daojishi->SetActive(IsOn());
    text_daojishi->SetText(
        Str("目标", target ? NameOf(*target) : "《无》", "，", Blue(currDaoJiShi + 1), "秒后进入战斗"));
    const bool hasGoal =
        GoodsManager::GetStack(kHorn, Stack::First) ||
        std::ranges::any_of(currCunDang.list_QuYuMuBiao, [](const auto& each) { return IsWanted(*each); });
    ShowKaiQi(*btn_guaji, Azure("正在挂机"), Brown("开启挂机"), hasGoal);
}
