#include "ui/panels/fuben/Panel_MiShiHuanJing.h"

#include <algorithm>

#include "catalogues/Skill_BaseManager.h"
#include "core/AudioManager.h"
#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/player/GuaJi.h"
#include "game/player/UserManager.h"
#include "game/player/UserSettings.h"
#include "game/skills/SkillNames.h"
#include "model/GuanQia.h"
#include "model/Map.h"
#include "model/Skill.h"
#include "model/TanSuo.h"
#include "model/User.h"
#include "ui/panels/main/Panel_Main.h"

namespace {

const Register<Panel_MiShiHuanJing> registered;

constexpr int kCountdown = 5, kRefreshAt = 3;  // seconds before the next battle
constexpr int kPrice = 10000;                  // gold for each point of strength
constexpr const char* kRoll =
    "迷失幻境的难度强度以及副本要素";  // "5_2_副本·熔岩之地,副本·暗箭难防", until a battle uses it
constexpr const char* kNoStrength = "没有任何可用强度，还是先通关常规副本吧";

std::string Roll() { return UserManager::GetUserSetByKey(kRoll); }

int RollNanDu() {
    const int roll = MyTool::RollDianOne(1, 100);
    return roll == 100 ? 8 : roll >= 97 ? 7 : roll >= 93 ? 6 : roll >= 80 ? 5 : MyTool::RollDianOne(1, 4);
}

List<Text> RollYaoSu(int count) {
    constexpr std::string_view kNever = "副本·寒冰领域";  // it belongs to two raids
    List<Text> elements;
    for (const auto& element : Skill_BaseManager::CreateSkill_BeiDongListBySType("副本要素"))
        if (element->SName != kNever) elements.push_back(element->SName);
    return MyTool::RollDianFromList(elements, count);
}

}  // namespace

bool Panel_MiShiHuanJing::IsOn() { return GuaJi::IsOn(GuaJi::kHuanJing); }
void Panel_MiShiHuanJing::SetOn(bool on) { currCunDang.currGuaJiModel_mishihuanjing->GIsGuaJi = on; }

void Panel_MiShiHuanJing::OnCreate() {
    MyOnClick(*btn_close, [this] {
        CancelDelays();  // it goes on when the panel is opened again
        Close();
    });
    MyOnClick(*btn_tiaozhan, [this] { DoFire(); });
    MyOnClick(*btn_shuaxin, [this] {
        if (currQiangDu_fix < 1) return OpenWaringForm(kNoStrength);
        ShuaXinMiShiHuanJing();
    });
    MyOnClick(*btn_guaji, [this] { ChangeGuaJi(); });
    MyOnClick(*btn_xiping, [this] { ChangeXiPing(); });
}

void Panel_MiShiHuanJing::LoadMiShiHuanJing(Panel_Main& class_main_) {
    class_main = &class_main_;
    const int most = GetMaxQiangDu();
    auto strengths = List<Text>::Empty();
    for (int strength = 1; strength <= most; ++strength) strengths.push_back(Str(strength));
    drop_qiangdu->LoadDropdownList(
        strengths, [this](const std::string& chosen) { currQiangDu_fix = MyTool::TryConvertToInt(chosen); });
    currQiangDu_fix = IsOn() ? currCunDang.currGuaJiModel_mishihuanjing->GQiangDu : most;
    drop_qiangdu->SetCurrDropdownValue(Str(currQiangDu_fix));
    LoadCurrMsg();
    if (IsOn()) GoOn();
    else LoadKaiQiShow();
}

int Panel_MiShiHuanJing::GetMaxQiangDu() {
    static constexpr std::string_view kLadder[] = {"半吞城", "大灶炉膛", "大灶烟囱", "敲门神庙", "不归院"};
    constexpr int kHighest = std::size(kLadder);
    int strength = 0;
    for (const auto& record : currCunDang.list_FuBenData)
        for (int step = 1; step <= kHighest; ++step) {
            if (!record->FName.starts_with(kLadder[step - 1])) continue;
            if (record->FTongGuanCount_1 >= 1) strength = std::max(strength, step);
            if (step == kHighest && record->FTongGuanCount_6 >= 1) strength = kHighest + 1;
        }
    return strength;
}

bool Panel_MiShiHuanJing::ShuaXinMiShiHuanJing() {
    const int price = currQiangDu_fix * kPrice;
    if (currCunDang.currUserObj->UMoney < price) {
        OpenWaringForm("钱不够");
        return false;
    }
    const int most = 6;
    const int count = currQiangDu_fix == most && MyTool::RollDianOne(1, 100) >= 10 ? most + 1 : currQiangDu_fix;
    const std::string roll = Str(RollNanDu(), "_", count, "_", MyTool::JoinStr(RollYaoSu(count), ","));
    UserManager::AddMoney(-price);
    UserManager::SaveUserSet(kRoll, roll);
    AudioManager::PlayYinXiao(YinXiao::打造);
    LoadCurrMsg();
    return true;
}

void Panel_MiShiHuanJing::LoadCurrMsg() {
    const auto parts = MyTool::GetStringListByStr(Roll(), false, '_');
    std::string text;
    if (parts.size() != 3) {
        text = "当前副本难度：未刷新\n当前副本强度：未刷新\n当前副本要素：未刷新";
    } else {
        const int nanDu = MyTool::TryConvertToInt(parts[0]);
        text = Str("当前副本难度：", Red(nanDu), "\n当前副本强度：", Red(MyTool::TryConvertToInt(parts[1])),
                   "\n当前副本要素：");
        for (const Text& name : MyTool::GetStringListByStr(parts[2]))
            if (const auto element = Skill_BaseManager::CreateSkill_BeiDongByName(name, 2 * nanDu, true))
                text += "\n" + SkillManager::GetSkill_SkillBeiDongShowName(*element, true);
    }
    text_msg->setCurrTextShow(Str(text, "\n当前拥有金币：", Blue(currCunDang.currUserObj->UMoney)));
}

void Panel_MiShiHuanJing::DoFire() {
    const std::string roll = Roll();
    if (roll.empty()) return OpenWaringForm("请先刷新幻境");
    class_main->DoFire(New<Map::QuYuMuBiao>({.Id = MyTool::CreateGuid(),
                                             .MQuYuName = currCunDang.currUserObj->UQuYuName,
                                             .MType = "副本",
                                             .MName = "迷失幻境",
                                             .MDesc = roll}));
    LoadKaiQiShow();  // a refusal switches it off
}

// --- By itself ---

void Panel_MiShiHuanJing::GoOn() {
    currDaoJiShi = kCountdown;
    LoadKaiQiShow();
    CountDown([this] { DoFire(); });
    Next(kCountdown - kRefreshAt, [this] {
        if (Roll().empty() && !ShuaXinMiShiHuanJing()) Stop();
    });
}

void Panel_MiShiHuanJing::ChangeGuaJi() {
    if (currQiangDu_fix <= 0) return OpenWaringForm(kNoStrength);
    if (IsOn()) return Stop();
    currCunDang.currGuaJiModel_mishihuanjing = New<TanSuo::GuaJiModel_mishihuanjing>({.GQiangDu = currQiangDu_fix});
    SetOn(true);
    GoOn();
}

void Panel_MiShiHuanJing::ChangeXiPing() {
    if (const auto& mode = currCunDang.currGuaJiModel_mishihuanjing) mode->GIsXiPing = 1 - mode->GIsXiPing;
    LoadKaiQiShow();
}

void Panel_MiShiHuanJing::LoadKaiQiShow() {
    const auto& mode = currCunDang.currGuaJiModel_mishihuanjing;
    text_btn_guaji->SetText(
        IsOn() ? Str(Tinted("#0000C6", "挂机中"), "\n", Blue(currDaoJiShi), Tinted("#5B5B00", "秒进入战斗"))
               : "未开启挂机");
    text_btn_xiping->SetText(mode && mode->GIsXiPing == 1 ? std::string(Rust("息屏已开启")) : "息屏未开启");
}
