#include "ui/panels/fuben/Panel_MiShiHuanJing.h"

#include "catalogues/Skill_BaseManager.h"
#include "core/AudioManager.h"
#include "core/CunDang.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/Kinds.h"
#include "game/player/GuaJi.h"
#include "game/skills/SkillNames.h"
#include "game/world/MapManager.h"
#include "game/world/MiShiHuanJing.h"
#include "model/Map.h"
#include "model/Skill.h"
#include "model/TanSuo.h"
#include "model/User.h"
#include "ui/panels/main/Panel_Main.h"

namespace {

const Register<Panel_MiShiHuanJing> registered;

constexpr int kCountdown = 5, kRefreshAt = 3;  // seconds before the next battle

// What makes it harder.
std::string GetFuBenMsg(const std::optional<MiShiHuanJing::Drawn>& drawn) {
    std::string text = "当前副本要素：";
    if (!drawn) return text + "未刷新";
    for (const Text& name : MyTool::GetStringListByStr(drawn->yaoSu))
        if (const auto element = Skill_BaseManager::CreateSkill_BeiDongByName(name, 2 * drawn->nanDu, true))
            text += "\n" + SkillManager::GetSkill_SkillBeiDongShowName(*element, true);
    return text;
}

}  // namespace

bool Panel_MiShiHuanJing::IsOn() { return GuaJi::IsOn(GuaJi::kHuanJing); }
void Panel_MiShiHuanJing::SetOn(bool on) {
    if (const auto& mode = currCunDang.currGuaJiModel_mishihuanjing) mode->GIsGuaJi = on;
}

void Panel_MiShiHuanJing::OnCreate() {
    GuaJiPanel::OnCreate();
    MyOnClick(*btn_tiaozhan, [this] { DoFire(); });
    MyOnClick(*btn_guaji, [this] { ChangeGuaJi(); });
    MyOnClick(*btn_xiping, [this] { ChangeXiPing(); });
}

void Panel_MiShiHuanJing::LoadMiShiHuanJing() {
    const int most = MiShiHuanJing::GetMaxQiangDu();
    auto strengths = List<Text>::Empty();
    for (int strength = 1; strength <= most; ++strength) strengths.push_back(Str(strength));
    drop_qiangdu->LoadDropdownList(strengths, [this](const std::string& chosen) {
        currQiangDu_fix = MyTool::TryConvertToInt(chosen);
        LoadShuaXin();
    });
    currQiangDu_fix = IsOn() ? currCunDang.currGuaJiModel_mishihuanjing->GQiangDu : most;
    drop_qiangdu->SetCurrDropdownValue(Str(currQiangDu_fix));
    drop_qiangdu->GetObject().Parent()->SetActive(most > 0);
    LoadCurrMsg();
    if (IsOn()) GoOn();
    else LoadKaiQiShow();
}

void Panel_MiShiHuanJing::ShuaXinMiShiHuanJing() {
    Do(MiShiHuanJing::ShuaXin(currQiangDu_fix), [] { AudioManager::PlayYinXiao(YinXiao::打造); });
}

void Panel_MiShiHuanJing::LoadCurrMsg() {
    const auto drawn = MiShiHuanJing::Read(MiShiHuanJing::GetCurr());
    text_nandu->SetText(drawn ? Str(Red(drawn->nanDu)) : Str(Grey("未刷新")));
    text_qiangdu->SetText(drawn ? Str(Red(drawn->qiangDu)) : Str(Grey("未刷新")));
    text_jinbi->SetText(Blue(currCunDang.currUserObj->UMoney));
    text_msg->setCurrTextShow(GetFuBenMsg(drawn));
    btn_tiaozhan->GetObject().Get<Image>().SetPicture(drawn ? "look/button_main" : "look/button_off");
    LoadShuaXin();
}

// With its price, which the chosen strength makes. Golden only while it is what comes next.
void Panel_MiShiHuanJing::LoadShuaXin() {
    const Action refresh = MiShiHuanJing::ShuaXin(currQiangDu_fix);
    btn_shuaxin->LoadAction(refresh, [this] { ShuaXinMiShiHuanJing(); });
    if (refresh.GetRefusal().empty() && !MiShiHuanJing::GetCurr().empty())
        btn_shuaxin->GetObject().Get<Image>().SetPicture("look/button");
}

Ref<QuYuMuBiao> Panel_MiShiHuanJing::GetTarget() const {
    return New<QuYuMuBiao>({.Id = MyTool::CreateGuid(),
                            .MQuYuName = MapManager::Here(),
                            .MType = MuBiaoType::副本,
                            .MName = "迷失幻境",
                            .MDesc = MiShiHuanJing::GetCurr()});
}

void Panel_MiShiHuanJing::DoFire() {
    if (MiShiHuanJing::GetCurr().empty()) return OpenWaringForm("请先刷新幻境");
    Beside<Panel_Main>().DoFire(GetTarget());
    LoadKaiQiShow();  // a party that can't fight ends it
}

// --- By itself ---

void Panel_MiShiHuanJing::GoOn() {
    currDaoJiShi = kCountdown;
    LoadKaiQiShow();
    CountDown([this] {
        DoFire();
        Close();
    });
    Next(kCountdown - kRefreshAt, [this] {
        if (MiShiHuanJing::GetCurr().empty()) ShuaXinMiShiHuanJing();
    });
}

void Panel_MiShiHuanJing::ChangeGuaJi() {
    if (currQiangDu_fix <= 0) return OpenWaringForm(MiShiHuanJing::kNone);
    if (IsOn()) return Stop();
    currCunDang.currGuaJiModel_mishihuanjing = New<GuaJiModel_mishihuanjing>({.GQiangDu = currQiangDu_fix});
    if (Begin()) GoOn();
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
