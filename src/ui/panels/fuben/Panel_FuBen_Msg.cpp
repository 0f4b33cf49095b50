#include "ui/panels/fuben/Panel_FuBen_Msg.h"

#include <algorithm>
#include <ranges>

#include "battle/run/KaiZhan.h"
#include "catalogues/GuanQiaCatalogue.h"
#include "catalogues/Skill_BaseManager.h"
#include "core/AudioManager.h"
#include "core/CunDang.h"
#include "core/Lookup.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "engine/Stage.h"
#include "game/Kinds.h"
#include "game/goods/GoodsCunChu.h"
#include "game/heroes/HeroGuaiWu.h"
#include "game/heroes/HeroNames.h"
#include "game/player/User_OtherManager.h"
#include "game/skills/SkillNames.h"
#include "game/world/GuanQiaFuBen.h"
#include "game/world/MapMuBiao.h"
#include "model/Goods.h"
#include "model/GuaiWu.h"
#include "model/Hero.h"
#include "model/Map.h"
#include "model/Skill.h"
#include "model/TanSuo.h"
#include "model/User.h"
#include "ui/framework/dialogs/Panel_sureForm.h"
#include "ui/panels/guaji/Panel_GuaJi.h"
#include "ui/panels/heroes/Panel_HeroMsg.h"
#include "ui/panels/main/Panel_Main.h"

namespace {

const Register<Panel_FuBen_Msg> registered;

constexpr const char *kTiaoZhan = "挑 战", *kBoss = "BOSS信息";

}  // namespace

void Panel_FuBen_Msg::OnCreate() {
    btn_group_type->LoadButtonGroup([this](const std::string&) {
        AudioManager::PlayYinXiao(YinXiao::翻书轻);
        LoadFuBenMsg_curr();
    });
}

void Panel_FuBen_Msg::LoadFuBenMsg(const std::string& fName, bool isAtGate_) {
    isAtGate = isAtGate_;
    gObj = GuanQiaCatalogue::CreateGuanQiaByName(fName, 0);
    if (!gObj) {  // a record of a dungeon that is no more
        OpenWaringForm(Str("《", fName, "》的门已经找不到了！"));
        return Close();
    }
    fObj = GuanQiaManager::GetFuBenModelByFName(fName);
    LoadDaMen();
    LoadFuBenShow();
    btn_group_type->SetBtnActive(kTiaoZhan);
    LoadFuBenMsg_curr();
}

void Panel_FuBen_Msg::LoadFuBenMsg_curr() {
    const std::string& tab = btn_group_type->getCurrActionBtnText();
    const bool isGate = tab == kTiaoZhan, isBoss = tab == kBoss;
    tran_panel_tiaozhan->SetActive(isGate);
    tran_panel_bossmsg->SetActive(isBoss);
    tran_panel_diaoluomsg->SetActive(!isGate && !isBoss);
    if (isGate) LoadTiaoZhan();
    else if (isBoss) LoadBossMsg();
    else LoadDiaoLuoList(kFirstPage);
}

// --- The gate and its stairs ---

void Panel_FuBen_Msg::LoadDaMen() {
    text_name->SetText(GuanQiaManager::GetFuBenShowName(gObj->GName));
    text_weizhi->SetText(Str("位置：", Brown(gObj->GQuYuName), "　类型：副本　难度：", Red(gObj->GNanDu)));
    SetImageShow(*img_changjing, "Ground/副本/" + gObj->GName);
    Stage::DrawAhead("Ground/副本/" + gObj->GName, {1944, 3600});  // of its battles

    bosses.clear();
    for (const auto& wave : gObj->GRecordList)
        for (const auto& slot : wave->RGuaiWuFenBuList)
            if (slot->HGuaiWuType == GuaiWu::强敌 || slot->HGuaiWuType == GuaiWu::首领)
                if (const auto hero =
                        HeroManager::CreateHeroObjByHeroFenBuModel(*slot, gObj->GNanDu, gObj->GQiangDu, false))
                    bosses.push_back({slot, hero});
    // The last one stands in front. Who comes by chance isn't waiting at the gate.
    auto waiting =
        bosses | std::views::reverse | std::views::filter([](const Boss& boss) { return boss.fenBu->HGaiLv == 0; });
    auto boss = waiting.begin();
    for (const char* place : {"Image_boss1", "Image_boss2", "Image_boss3"}) {
        const bool isThere = boss != waiting.end();
        tran_damen->Child(place).SetActive(isThere);
        if (isThere) tran_damen->Get<Image>(place).SetPicture("Standing/" + (boss++)->hero->HImg_face);
    }
}

void Panel_FuBen_Msg::LoadFuBenShow() {
    const User& user = *currCunDang.currUserObj;
    const std::string& ticketName = gObj->GRuChangQuanName;
    tran_ruchangquan->SetActive(!ticketName.empty());
    if (!ticketName.empty()) {
        const int tickets = GoodsManager::GetCaiLiaoCount(ticketName, Stack::First);
        text_ruchangquan->SetText(Str(Tinted(tickets > 0 ? "blue" : "red", tickets)));
    }
    text_jinbi->SetText(Blue(user.UMoney));
    text_jifen->SetText(Blue(fObj->FSource));

    std::string text = Str(Olive(gObj->GDesc));
    for (const Text& name : gObj->GYaoSuList)
        if (const auto element = Skill_BaseManager::CreateSkill_BeiDongByName(name, 1, true))
            text += "\n" + SkillManager::GetSkill_SkillBeiDongShowName(*element, true);
    if (gObj->GQiangDu > 0) text += Str("\n团本：", Red("强度大幅度增加，且雇佣兵不再出战"));
    if (const int jiaCheng = GuanQiaManager::GetFuBenJiaCheng(*fObj); jiaCheng > 0)
        text += Str("\n", Tinted("#750075", "基于当前的通关次数，获得", Blue(jiaCheng, "%"), "的伤害减免"));
    text_fuBenMsg->setCurrTextShow(text);
}

void Panel_FuBen_Msg::LoadTiaoZhan() {
    const int mine = currCunDang.currUserObj->UHeroLevel;
    text_level->SetText(MyTool::GetLevelShowName(gObj->GLevel, mine, true));
    constexpr float kField = 36;  // degrees of each of the dial's five
    tran_zhen->SetRotation(-kField * float(MyTool::CompareLevel(gObj->GLevel, mine)));
    const int hardest = GuanQiaManager::GetCurrMaxNanDuByFObj(fObj);
    for (int nanDu = 1; nanDu <= kSteps; ++nanDu) {
        Object& step = tran_panel_tiaozhan->Child(Str("comButton", nanDu));
        step.SetActive(nanDu <= hardest);
        step.Get<Image>().SetPicture(!isAtGate          ? "look/button_off"
                                     : nanDu == hardest ? "look/button_main"
                                                        : "look/button");
        step.Get<Label>("Text").SetText(GuanQiaManager::GetFuBenNanDuShow(nanDu));
        step.Get<Label>("comText_cishu").SetText(Str("× ", Blue(GuanQiaManager::GetTongGuanCount(*fObj, nanDu))));
        MyOnClick(step, [this, nanDu] { TiaoZhan(nanDu); });
        MyOnClick(step.Child("Image_guaji"), [this, nanDu] { GuaJi(nanDu); });
    }
}

bool Panel_FuBen_Msg::CanGoIn() {
    if (!isAtGate) {
        OpenWaringForm("不能从此处发起挑战！");
        return false;
    }
    const Text work = GuanQiaManager::CheckWorkTiaoJian(gObj->GName);
    if (!work.empty()) Beside<Panel_Main>().OpenWorkNeedDetailByName(work);
    return work.empty();
}

void Panel_FuBen_Msg::TiaoZhan(int nanDu) {
    if (!CanGoIn()) return;
    const Action entry = GuanQiaManager::RuChang(*gObj, GuanQiaManager::JiSuanFuBenJinBiNeed(*gObj, nanDu));
    if (Refuses(entry)) return;
    if (entry.gold < 1) return DoFire(nanDu, entry);
    Ask(Str("确定要", Red("花费", Blue(entry.gold), "金币"), "挑战 ", Blue(nanDu), " 难度的《",
            GuanQiaManager::GetFuBenShowName(gObj->GName), "》吗？"),
        [=, this] { DoFire(nanDu, entry); });
}

void Panel_FuBen_Msg::DoFire(int nanDu, const Action& entry) {
    const int wave = User_OtherManager::GetFuBenJinDu(gObj->GName, nanDu, false);
    if (wave < 1) return DoFire_real(nanDu, entry);
    const auto anew = [=, this] {
        User_OtherManager::GetFuBenJinDu(gObj->GName, nanDu, true);
        DoFire_real(nanDu, entry);
    };
    Open<Panel_sureForm>().openTwoWays(Str("当前副本已经推进到第", Blue(wave), "关，要继续推进吗？"),
                                       {"继 续", [=, this] { DoFire_real(nanDu, entry); }}, {"从头开始", anew}, [] {});
}

void Panel_FuBen_Msg::DoFire_real(int nanDu, const Action& entry) {
    const auto gate = New<QuYuMuBiao>({.Id = MyTool::CreateGuid(),
                                       .MQuYuName = gObj->GQuYuName,
                                       .MType = MuBiaoType::副本,
                                       .MName = gObj->GName,
                                       .MNanDu = nanDu});
    Beside<Panel_Main>().DoFire(gate, entry);
}

void Panel_FuBen_Msg::GuaJi(int nanDu) {
    if (!CanGoIn()) return;
    const auto target = MapManager::CreateQuYuMuBIaoForGuanQia(gObj->GName, MuBiaoType::副本);
    target->MNanDu = nanDu;
    currCunDang.currGuaJiModel = New<GuaJiModel>({.GType = GuanQiaType::副本, .GMuBiaoObj = target});
    Open<Panel_GuaJi>().LoadGuaJi();
}

// --- Who waits there ---

void Panel_FuBen_Msg::LoadBossMsg() {
    FillList(*tran_content_boss, "Prefabs/Main/one_fubenboss_prefab", bosses, [this](Object& cell, const Boss& boss) {
        const Hero& hero = *boss.hero;
        cell.SetName(std::string(hero.HName));
        cell.Get<one_heroFaceShow_prefab>("one_heroFaceShow_prefab").LoadHeroFaceShow(hero.HImg_face);
        std::string text = Str(HeroManager::GetHeroShowName(hero, true), "\n种族：", Brown(hero.HSort));
        if (boss.fenBu->HGaiLv > 0) text += Str("　概率：", Tinted("#D200D2", boss.fenBu->HGaiLv, "%"));
        cell.Get<Label>("comText").SetText(text);
        cell.Get<Label>("comText_zhudong").SetText(Olive(boss.fenBu->HSkillNameStr_ZhuDong));
        cell.Get<Label>("comText_beidong").SetText(Olive(boss.fenBu->HSkillNameStr_BeiDong));
        cell.Get<Label>("comText_juntuan").SetText(Olive(boss.fenBu->HSkillNameStr_JunTuan));
        for (Object* button : {&cell, &cell.Child("one_heroFaceShow_prefab")})
            MyOnClick(*button, [this, hero = boss.hero] { OpenAndShowHeroMsg(hero); });
    });
}

void Panel_FuBen_Msg::OpenAndShowHeroMsg(const Ref<Hero>& hero) {
    constexpr const char* kXingXiang = "兑换形象";
    const char* token = Lookup(User_OtherManager::kXingXiangTokens, gObj->GName);
    Panel_HeroMsg::Menu menu;
    if (token && !User_OtherManager::CheckHasXingXiang(hero->HImg_face)) menu = {{kXingXiang, Blue(kXingXiang)}};
    Open<Panel_HeroMsg>().LoadHeroMsg(hero, menu, [this, hero, token](const std::string& chosen) {
        if (chosen == kXingXiang) DuiHuanXingXiang(hero, token);
    });
}

void Panel_FuBen_Msg::DuiHuanXingXiang(const Ref<Hero>& hero, const std::string& token) {
    const Action exchange = User_OtherManager::DuiHuanXingXiang(hero->HImg_face, token);
    const std::string name = HeroManager::GetHeroShowName(*hero, true);
    Ask(Str("确定要", Red("花费 ", Blue(exchange.goods.begin()->second), " 颗 ", Purple(token), " 兑换 ", name),
            " 的形象吗？"),
        [=, this] {
            Do(exchange, [=, this] {
                OpenWaringForm(Str("已成功兑换《", name, "》的形象"), kDone);
                LoadBossMsg();
            });
        });
}
