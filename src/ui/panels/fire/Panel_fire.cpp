#include "ui/panels/fire/Panel_fire.h"

#include <algorithm>
#include <tuple>

#include "battle/run/PlayRun.h"
#include "battle/run/ZhongDuan.h"
#include "core/AudioManager.h"
#include "core/CunDang.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "engine/Handler.h"
#include "engine/Log.h"
#include "engine/Stage.h"
#include "game/Kinds.h"
#include "game/world/GuanQiaFuBen.h"
#include "model/GuaiWu.h"
#include "model/GuanQia.h"
#include "model/Hero.h"
#include "model/Map.h"
#include "model/TanSuo.h"
#include "ui/framework/dialogs/Panel_sureForm.h"
#include "ui/panels/fire/Panel_YuanBingList.h"
#include "ui/panels/fire/Panel_fireJieSuan.h"
#include "ui/panels/guaji/Panel_XiPing.h"

namespace {

const Register<Panel_fire> registered;

constexpr float kTicks = 30;  // a second

const Side kSides[] = {Side::敌, Side::我};

}  // namespace

Panel_fire::~Panel_fire() = default;

void Panel_fire::OnCreate() {
    try {
        TanSuo& run = *currCunDang.currTanSuoObj;
        fire = std::make_unique<Fire>(run, WaveSeed(), *this);
    } catch (const std::exception& error) { return LeaveUnfought(error.what()); }
    AudioManager::SuiJiPlayBackground("战斗");
    ReadShowTypes();
    text_showTitle->SetText(GetTitle());
    SetImageShow(*img_ground, "Ground/" + GuanQiaManager::GetGuanQiaPlace(*fire->run.TGuanQiaObj));
    LoadZhenFa();
    LoadMainMenu();
    muBiao->LoadMuBiao(*fire);
    caiDan->LoadCaiDan(*fire);
    const Hero* strongest = GetStrongest();
    opening->LoadBeginFire(GetTitle(), strongest ? std::string(strongest->HImg_face) : "",
                           strongest && strongest->HGuaiWuType == GuaiWu::首领);
    Delay(Fire::kOpeningSeconds + 0.3f, [this] { DoSelectZhuJue(); });
    // How it may end: there is time for it behind the gate.
    Stage::DrawAhead("look/triumph", {1944, 1700});
    Stage::DrawAhead("look/honours", {1944, 2860});
    for (const char* name :
         {"Panel_YuanBingList", "Panel_GongGongBianLiang", "Panel_HeroMsg_fire", "Panel_showStatList"})
        looks.emplace_back(&GetObject().Parent()->Child(name), false);
    Panel_XiPing::OpenXiPing(*this);
}

// A battle that can't be set up ends the run.
void Panel_fire::LeaveUnfought(const std::string& why) {
    Log::Error("战斗准备失败：" + why);
    const std::string settled = ZhongDuan::Now().JieSuan();
    Close();
    Stage::LoadScene("Main");
    Handler::Afterwards([=] {
        Stage::Root()
            .Get<BaseMonoBehaviour>("Main/Panel_Main")
            .OpenMessageForm_long(Str("这场仗没能打起来，队伍退了回来。\n错误日志里记下了原因：", Brown(why),
                                      settled.empty() ? "" : "\n\n", settled),
                                  "战斗取消");
    });
}

std::string Panel_fire::GetTitle() const {
    // Its colours are meant for paper.
    const std::string name = MyTool::RemoveStripHtml(GuanQiaManager::GetGuanQiaTitle(*fire->run.TGuanQiaObj));
    return Str(name, " - ", fire->run.TJinDu_curr + 1);
}

// By whom one will remember this wave
const Hero* Panel_fire::GetStrongest() const {
    const auto enemies = fire->board.Getone_hero_prefabListByGuanXi(Side::敌);
    const auto strength = [](const Unit* unit) { return std::tuple(unit->hero->HGuaiWuType, unit->xue); };
    return enemies.empty() ? nullptr : &*(*std::ranges::max_element(enemies, {}, strength))->hero;
}

// --- Time ---

void Panel_fire::OnFrame(float seconds) {
    for (auto& [panel, wasOpen] : looks)
        if (const bool isOpen = panel->IsActive(); isOpen != std::exchange(wasOpen, isOpen))
            fire->Pause(isOpen, panel->Name() != "Panel_YuanBingList");
    for (due += seconds * kTicks; due > 0.99f; --due) {
        if (fire->Tick() != Fire::Result::Fighting) break;
        ++ticks;
        ShowCollected();
    }
    LoadTuoZhuai();
    if (Stage::HasMotion() && !fire->IsPaused() && showFireImgType != "从不")
        for (one_hero_prefab* card : cards)
            if (card) card->Live(seconds);
    text_showSeconds->SetText(fire->IsPaused() ? Brown("暂停中") : Str(Blue(fire->currTotFireTime), " 秒"));
    if (std::exchange(areSidesChanged, false)) LoadSidesShow();
}

void Panel_fire::SetSuDu(int change) {
    const int before = fire->run.TSuDu_curr;
    fire->SetSuDu(before + change);
    if (fire->run.TSuDu_curr == before) return;
    AudioManager::PlayYinXiao(YinXiao::点击);
    text_showSuDu->SetText(std::to_string(fire->run.TSuDu_curr));
}

// --- The menu ---

void Panel_fire::LoadMainMenu() {
    text_showSuDu->SetText(std::to_string(fire->run.TSuDu_curr));
    btn_sudu_left->SetHandler([this] { SetSuDu(-1); });
    btn_sudu_right->SetHandler([this] { SetSuDu(1); });
    MyOnClick(*btn_showSeconds, [this] {
        AudioManager::PlayYinXiao(YinXiao::点击);
        fire->Pause(!fire->IsPaused());
    });
    MyOnClick(*btn_view, [this] {
        AudioManager::PlayYinXiao(YinXiao::点击);
        fire->run.THeroShowType = fire->run.THeroShowType == 1 ? 0 : 1;
        LoadButtomMenu_show();
    });
    MyOnClick(*btn_chetui, [this] { DoCheTui(); });
    for (Button* button : {&*btn_yuanbing_di, &*btn_yuanbing_wo})
        MyOnClick(*button, [this] { Open<Panel_YuanBingList>().LoadYuanBingList(*fire); });
    LoadButtomMenu_show();
}

void Panel_fire::LoadButtomMenu_show() {
    btn_view->GetObject().Get<Label>("Text").SetText(fire->run.THeroShowType == 0 ? "图像" : "文字");
    LoadDaXiao();
    for (one_hero_prefab* card : cards)
        if (card) card->LoadHeroMessage_main();
}

void Panel_fire::DoCheTui() {
    const auto retreat = [this] {
        AudioManager::PlayYinXiao(YinXiao::跑步);
        fire->CheTui();
    };
    if (fire->run.TGuanQiaObj->GType == GuanQiaType::PK) return retreat();
    fire->Pause(true);
    Open<Panel_sureForm>().openSureForm(Str("确定要", Red("执行撤退"), "吗？\n", Amber("将全失去全部的战利品！"),
                                            "\n同时还会", Red("降低 ", Blue(15), " 点所在地势力的声望!")),
                                        retreat, [this] { fire->Pause(false); });
}

void Panel_fire::LoadSidesShow() {
    for (const Side side : kSides) {
        const bool isEnemy = side == Side::敌;
        const Legion::OneSide& legion = fire->legion.Of(side);
        (isEnemy ? slider_juntuanqili_di : slider_juntuanqili_wo)->SetShare(float(legion.qiLi) / 100);
        (isEnemy ? text_juntuanqicount_di : text_juntuanqicount_wo)->SetText(std::to_string(legion.count));
        const size_t waiting = fire->yuanBing.Of(side).size();
        (isEnemy ? text_yuanbing_di : text_yuanbing_wo)->SetText(std::to_string(waiting));
        (isEnemy ? btn_yuanbing_di : btn_yuanbing_wo)->SetEnabled(waiting > 0);
    }
    caiDan->LoadShow();
}

// --- The chosen unit ---

void Panel_fire::DoSelectZhuJue() {
    if (muBiao->Selected()) return;
    if (const Unit* unit = fire->board.Getone_hero_prefabById(fire->player.UHeroId)) Select(unit->id);
}

void Panel_fire::Select(UnitId unit) {
    if (unit == muBiao->Selected()) return;
    muBiao->Select(unit);
    for (one_hero_prefab* card : cards)
        if (card) card->LoadSelectShow(card->GetUnit().id == unit);
}

// --- The end ---

void Panel_fire::Ended() { Open<Panel_fireJieSuan>().LoadFireJieSuan(); }
