#include "ui/panels/guaji/Panel_ShenYuanGuaJi.h"

#include <algorithm>

#include "battle/run/BuJi.h"
#include "core/CunDang.h"
#include "core/Tints.h"
#include "game/Kinds.h"
#include "game/goods/CangKu.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsKeYong.h"
#include "game/heroes/HeroRoster.h"
#include "game/player/KuBuJi.h"
#include "game/player/UserFuLu.h"
#include "game/world/MapJuJiDian.h"
#include "game/world/MapManager.h"
#include "model/Goods.h"
#include "model/Map.h"
#include "model/TanSuo.h"
#include "model/User.h"
#include "ui/framework/dialogs/Panel_GetInputMsg.h"
#include "ui/panels/guaji/Panel_XiPing.h"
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

List<Ref<Goods>> GetHorns() {
    return GoodsManager::GetBaoGuoList(
        [](const Goods& gObj) { return gObj.GName_base == kHorn && GoodsManager::CanSpend(gObj); });
}

// Of the region, the name and the level that the player chose: what the horns can't call. Empty: they can.
std::string WhyNoneComes(const List<Ref<Goods>>& horns) {
    const auto highestOf = [&](const Text& key) {
        int highest = 0;
        for (const auto& horn : horns)
            if (const auto target = MapManager::TryCreateMuBiaoByShenYuanHaoJiao(horn->GPinZhi, key))
                highest = std::max(highest, target->MNanDu);
        return highest;
    };
    if (highestOf("") == 0) return "这一带没有怪可吹了";
    const int highest = highestOf(Mode().SKey);
    if (highest == 0) return Str("这一带照《", Crimson(Mode().SKey), "》这个名字吹不来怪");
    return highest < Mode().SLevel_min ? Str("手上的号角最高吹到", Crimson(kLevels[highest - 1])) : Str();
}

}  // namespace

int& Panel_ShenYuanGuaJi::IsKaiQi() { return Mode().SIsKaiQi; }
List<Text>& Panel_ShenYuanGuaJi::GetXiaoXiList() { return Mode().SXinXiList; }

void Panel_ShenYuanGuaJi::OnCreate() {
    GuaJiPanel_xiaoxi::OnCreate();
    maxXiaoXi = 10;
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
        if (IsOn()) return Halt("挂机被中止了");
        if (!Begin()) return;
        TryGetOneMuBiao();
        Next(2, [this] { Panel_XiPing::TryOpen(*this); });
    });
}

void Panel_ShenYuanGuaJi::LoadShenYuanGuaJi() {
    currMuBiao_guaji = nullptr;
    currDaoJiShi = kWait;
    SetImageShow(*img_changjing, "Img_Background/" + MapManager::Here());
    LoadMessageShow();
    LoadSetShow();
    LoadXiaoXi();
    if (!IsOn()) return;
    if (const auto& last = currCunDang.currTanSuoObj; last && last->TResult != TanSuo::胜利)
        return Halt("没打赢，停止挂机！" + GetYongWanMsg(*last));
    Next(kPause, [this] { TryGetOneMuBiao(); });
}

void Panel_ShenYuanGuaJi::Halt(const std::string& why) {
    currMuBiao_guaji = nullptr;
    currDaoJiShi = kWait;
    Stop(why);
}

// --- The next battle ---

bool Panel_ShenYuanGuaJi::IsWanted(const QuYuMuBiao& target) {
    // Some regions' own packs are as hard as those of the abyss, but never as large.
    constexpr int kShenYuan = 3, kGuiMo = 6;  // the difficulty and the size of "深渊Ⅰ"
    const bool isDeep = Mode().SLevel_min < kShenYuan || target.MNanDu_jujidian >= kGuiMo;
    return target.MType == MuBiaoType::聚集点 && target.MNanDu >= Mode().SLevel_min && isDeep &&
           target.MName.find(Mode().SKey) != Text::npos && MapManager::IsDiRen(target);
}

void Panel_ShenYuanGuaJi::TryGetOneMuBiao() {
    auto wanted = currCunDang.list_QuYuMuBiao;
    std::erase_if(wanted, [this](const auto& target) { return !IsWanted(*target); });
    TryGetOneMuBiao(wanted);
}

void Panel_ShenYuanGuaJi::TryGetOneMuBiao(List<Ref<QuYuMuBiao>> wanted) {
    if (wanted.empty()) {
        AddOneXiaoXi("因找不到合适的目标，开始尝试使用深渊号角");
        return Next(kPause, [this] { TryUseShenYuanHaoJiao(); });
    }
    const auto newest = wanted.back();
    wanted.pop_back();
    Weigh(newest, [=, this](bool isHopeless) {
        if (!isHopeless) return GoFor(newest);
        AddOneXiaoXi(Str(NameOf(*newest), "多半打不过，绕过去"));
        TryGetOneMuBiao(wanted);
    });
}

void Panel_ShenYuanGuaJi::GoFor(const Ref<QuYuMuBiao>& target) {
    currMuBiao_guaji = target;
    AddOneXiaoXi(Str("确定目标", NameOf(*target), "，开始进入倒计时"));
    LoadKaiQiShow();
    CountDown([this] { DoFire(); });
}

// A horn calls one of the region's kinds by chance, but only one whom the party can beat.
void Panel_ShenYuanGuaJi::TryUseShenYuanHaoJiao(List<Text> hopeless) {
    constexpr int kTries = 20;
    const auto horns = GetHorns();
    if (horns.empty()) return Halt("因缺少深渊号角，停止挂机！");
    for (size_t i = 0; i < kTries * horns.size(); ++i) {
        const auto horn = horns[i / kTries];
        const auto target = MapManager::TryCreateMuBiaoByShenYuanHaoJiao(horn->GPinZhi, Mode().SKey);
        if (!target || !IsWanted(*target) || hopeless.Contains(target->MName)) continue;
        return Weigh(target, [=, this](bool isHopeless) mutable {
            if (isHopeless) {
                AddOneXiaoXi(Str("号角会叫来", NameOf(*target), "，多半打不过，先不吹"));
                hopeless.push_back(target->MName);
                return TryUseShenYuanHaoJiao(hopeless);
            }
            MapManager::ChuiShenYuanHaoJiao(horn, target).Do();
            AddOneXiaoXi(Str("使用深渊号角吹出了怪堆", NameOf(*target)));
            LoadMessageShow();
            Next(kPause, [=, this] { GoFor(target); });
        });
    }
    const std::string tired = UserManager::GetXiuXi(HeroManager::GetHeroSaveListCurrFangAn());
    Halt("因生成怪堆目标失败而停止挂机！" +
         (hopeless.empty() ? WhyNoneComes(horns) : Str(tired, tired.empty() ? "" : "；", MapManager::kHaoJiaoXiong)));
}

void Panel_ShenYuanGuaJi::DoFire() {
    if (const std::string why = Beside<Panel_Main>().TryFire(currMuBiao_guaji); !why.empty())
        Halt("未达成开战的条件，停止挂机！" + why);
}

// --- What it shows ---

void Panel_ShenYuanGuaJi::LoadMessageShow() {
    const auto& captives = currCunDang.currFuLuSetModel;
    const int room = UserManager::GetMaxFuLuCount() - (captives ? int(captives->list_fulu.size()) : 0);
    text_showMsg->SetText(Str("总的探索次数：", Blue(Mode().SCount_tot), "\n当前包裹容量剩余：",
                              Blue(GoodsManager::GetShengYuKongJianByPosition(kBaoGuo)), "\n当前俘虏容量剩余：",
                              Blue(room), "\n深渊号角剩余数量：", Blue(GoodsManager::GetGoodsCountByName(kHorn)), "\n",
                              Rust("开启挂机后，探索和战斗中等待的时间将清零")));
}

void Panel_ShenYuanGuaJi::LoadSetShow() {
    text_name->SetText(Mode().SKey.empty() ? std::string(Grey("不限")) : Mode().SKey);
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
        !GetHorns().empty() ||
        std::ranges::any_of(currCunDang.list_QuYuMuBiao, [this](const auto& each) { return IsWanted(*each); });
    ShowKaiQi(*btn_guaji, Azure("正在挂机"), Brown("开启挂机"), hasGoal);
}
