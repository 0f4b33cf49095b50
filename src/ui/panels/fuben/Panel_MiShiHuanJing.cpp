#include "ui/panels/fuben/Panel_MiShiHuanJing.h"

#include "catalogues/Skill_BaseManager.h"
#include "core/AudioManager.h"
#include "core/CunDang.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/Kinds.h"
#include "game/player/GuaJi.h"
#include "game/skills/SkillNames.h"
#include "game/skills/SkillZuHe.h"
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

// Why there is nothing to be won. The empty text: there is.
std::string GetManMsg() {
    constexpr size_t most = SkillManager::kMostZuHe;
    return currCunDang.list_skillzuhe.size() < most
               ? ""
               : Str(Red("组合技能已经有 ", most, " 个，赢了也得不到新的，先到综合的技能组合里删掉一个"));
}

// Before a place is drawn.
std::string GetMenMsg() {
    const std::string full = GetManMsg();
    List<Text> raids;
    for (const std::string_view name : MiShiHuanJing::kLadder) raids.push_back(name);
    return Str(MiShiHuanJing::GetMaxQiangDu() > 0
                   ? "刷新以后，才知道副本里等着的是什么。\n雇佣兵进不去"
                   : Str("先打通这些团队副本里的一个，门才会开：\n", Red(MyTool::JoinStr(raids, "、"))),
               full.empty() ? "" : "\n\n", full);
}

// What is fought for there, and what makes it harder.
std::string GetFuBenMsg(const MiShiHuanJing::Drawn& drawn) {
    const std::string full = GetManMsg();
    std::string text = Str(full.empty() ? "全部打赢，得一件 5 阶装备和一个组合技能" : full,
                           "。打输了，一路拿到的也都归您。雇佣兵进不去\n当前副本要素：");
    for (const Text& name : MyTool::GetStringListByStr(drawn.yaoSu))
        if (const auto element = Skill_BaseManager::CreateSkill_BeiDongByName(name, 2 * drawn.nanDu, true))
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
    MyOnClick(*btn_shuaxin, [this] {
        const Action draw = MiShiHuanJing::ShuaXin(currQiangDu_fix);
        const char* lost = MiShiHuanJing::GetCurr().empty() ? "" : "\n现在等着的这一座就没有了";
        AskAndDo(Str("确定要", Red("花费 ", Blue(draw.gold), " 金币"), "刷新幻境吗？", lost), draw,
                 [] { AudioManager::PlayYinXiao(YinXiao::打造); });
    });
    MyOnClick(*btn_guaji, [this] { ChangeGuaJi(); });
    MyOnClick(*btn_xiping, [this] { ChangeXiPing(); });
}

void Panel_MiShiHuanJing::LoadMiShiHuanJing() {
    const int most = MiShiHuanJing::GetMaxQiangDu();
    auto strengths = List<Text>::Empty();
    for (int strength = 1; strength <= most; ++strength) strengths.push_back(Str(strength));
    drop_qiangdu->LoadDropdownList(strengths, [this](const std::string& chosen) {
        currQiangDu_fix = MyTool::TryConvertToInt(chosen);
        if (IsOn() && currQiangDu_fix != currCunDang.currGuaJiModel_mishihuanjing->GQiangDu)
            Stop("强度变了，花费也变了，要重新开启挂机");
    });
    currQiangDu_fix = IsOn() ? currCunDang.currGuaJiModel_mishihuanjing->GQiangDu : most;
    drop_qiangdu->SetCurrDropdownValue(Str(currQiangDu_fix));
    drop_qiangdu->GetObject().Parent()->SetActive(most > 0);
    LoadCurrMsg();
    if (IsOn()) GoOn();
    else LoadKaiQiShow();
}

void Panel_MiShiHuanJing::ShuaXin() {
    Do(MiShiHuanJing::ShuaXin(currQiangDu_fix), [] { AudioManager::PlayYinXiao(YinXiao::打造); });
}

void Panel_MiShiHuanJing::LoadCurrMsg() {
    const auto drawn = MiShiHuanJing::Read(MiShiHuanJing::GetCurr());
    text_nandu->SetText(drawn ? Str(Red(drawn->nanDu)) : Str(Grey("未刷新")));
    text_qiangdu->SetText(drawn ? Str(Red(drawn->qiangDu)) : Str(Grey("未刷新")));
    text_jinbi->SetText(Blue(currCunDang.currUserObj->UMoney));
    text_none->SetText(drawn ? "" : GetMenMsg());
    text_msg->setCurrTextShow(drawn ? GetFuBenMsg(*drawn) : "");
    btn_shuaxin->GetObject().Get<Image>().SetPicture(drawn                                ? "look/button"
                                                     : MiShiHuanJing::GetMaxQiangDu() > 0 ? "look/button_main"
                                                                                          : "look/button_off");
    btn_tiaozhan->GetObject().Get<Image>().SetPicture(drawn ? "look/button_main" : "look/button_off");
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
    if (!IsOn()) return void(Beside<Panel_Main>().DoFire(GetTarget()));
    if (const std::string refusal = Beside<Panel_Main>().TryFire(GetTarget()); !refusal.empty()) Stop(refusal);
}

// --- By itself ---

void Panel_MiShiHuanJing::GoOn() {
    currDaoJiShi = kCountdown;
    LoadKaiQiShow();
    CountDown([this] { DoFire(); });
    Next(kCountdown - kRefreshAt, [this] {
        if (!MiShiHuanJing::GetCurr().empty()) return;
        if (const std::string full = GetManMsg(); !full.empty()) return Stop(full);  // no gold for nothing
        const std::string refusal = MiShiHuanJing::ShuaXin(currQiangDu_fix).GetRefusal();
        if (refusal.empty()) ShuaXin();
        else Stop(refusal);
    });
}

void Panel_MiShiHuanJing::ChangeGuaJi() {
    if (currQiangDu_fix <= 0) return OpenWaringForm(MiShiHuanJing::kNone);
    if (IsOn()) return Stop();
    Ask(Str("每刷新一次幻境", Red("花费 ", Blue(MiShiHuanJing::ShuaXin(currQiangDu_fix).gold), " 金币"),
            "。撤退，或者打完主角还倒着，就停。\n确定要开始挂机吗？"),
        [this] {
            currCunDang.currGuaJiModel_mishihuanjing = New<GuaJiModel_mishihuanjing>({.GQiangDu = currQiangDu_fix});
            if (Begin()) GoOn();
        });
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
