// What the hub shows around the region: its frame, its texts and its tabs.
#include <algorithm>
#include <utility>

#include "catalogues/Map_BaseManager.h"
#include "core/AudioManager.h"
#include "core/CunDang.h"
#include "core/Lookup.h"
#include "core/MyTool.h"
#include "core/SaveFiles.h"
#include "core/Tints.h"
#include "engine/Log.h"
#include "engine/Stage.h"
#include "engine/System.h"
#include "game/goods/GoodsCunChu.h"
#include "game/heroes/FireFangAnManager.h"
#include "game/heroes/HeroBuild.h"
#include "game/heroes/HeroNames.h"
#include "game/heroes/HeroProgress.h"
#include "game/heroes/HeroRoster.h"
#include "game/player/DaoJiShiManager.h"
#include "game/player/GuaJi.h"
#include "game/player/UserManager.h"
#include "game/player/UserSettings.h"
#include "game/player/YouJianModelManager.h"
#include "game/world/JunTuanZhuDiManager.h"
#include "game/world/MapManager.h"
#include "game/world/MapMuBiao.h"
#include "game/world/MapMuBiaoCunDang.h"
#include "model/DaoJiShi.h"
#include "model/FireFangAn.h"
#include "model/Goods.h"
#include "model/HeroRelated.h"
#include "model/Hero_save.h"
#include "model/Map.h"
#include "model/TanSuo.h"
#include "model/User.h"
#include "model/Work.h"
#include "model/YouJianModel.h"
#include "ui/framework/cells/one_heroDuiWu_prefab.h"
#include "ui/framework/dialogs/Panel_showMessage.h"
#include "ui/framework/dialogs/Panel_showMessage_more.h"
#include "ui/framework/widgets/comMoves.h"
#include "ui/panels/caiji/Panel_AuToCaiJi.h"
#include "ui/panels/caiji/Panel_AutoWaBao.h"
#include "ui/panels/caiji/Panel_CangBaoTuList.h"
#include "ui/panels/fuben/Panel_MiShiHuanJing.h"
#include "ui/panels/guaji/Panel_GuaJi.h"
#include "ui/panels/guaji/Panel_ShenYuanGuaJi.h"
#include "ui/panels/heroes/Panel_HeroMsg.h"
#include "ui/panels/main/Panel_Main.h"
#include "ui/panels/main/Panel_Message.h"
#include "ui/panels/market/Panel_YouJianList.h"
#include "ui/panels/works/Panel_WorksForNPC.h"

namespace {

// By the kind of a piece of news or a countdown.
using Colors = std::pair<std::string_view, std::string_view>[];
constexpr Colors kNews = {{"移动", "#796400"}, {"通关", "#004B97"}, {"达成", "#930093"}, {"信息", "#A23400"}},
                 kCountdowns = {{"任务", "#003D79"}, {"刷新", "#4B0091"}, {"刷怪", "#743A3A"}, {"增益", "#006000"}};

struct BagUse {
    int used, slots;
    float Percent() const { return float(used) * 100 / float(slots); }
    std::string_view Color() const {
        const float percent = Percent();
        return percent > 90 ? "red" : percent >= 70 ? "#BB3D00" : percent >= 40 ? "#004B97" : "#006000";
    }
};
BagUse GetBagUse() { return {GoodsManager::GetCurrUseingKongJianByPosition(0), UserManager::GetBaoGuoGeZiMaxCount(0)}; }

}  // namespace

// --- The frame ---

void Panel_Main::LoadKuangJiaMessage() {
    LoadCurrTime();
    const int battery = System::BatteryLevel();
    slider_dianliang->SetValue(battery < 0 ? 100 : float(battery));
    text_showEdition->SetText(Str("版本:", Azure(System::Version())));
    MyOnClick(*btn_tuichu, [this] { Ask(Str("确定要", Red("离开游戏"), "吗？"), [this] { LeaveHub(); }); });
    MyOnClick(*btn_cangbaotu, [this] { Open<Panel_CangBaoTuList>().LoadCangBaoTuList(); });
    MyOnClick(*btn_guaji, [this] { OpenGuaJiMenu(); });
    MyOnClick(*btn_message, [this] { Open<Panel_Message>().LoadMessage(); });
    MyOnClick(*btn_youjian, [this] { OpenYouJian(); });
    LoadAllCD();
}

void Panel_Main::OpenGuaJiMenu() {
    constexpr const char *kShenYuan = "深渊挂机", *kWaBao = "自动挖宝", *kCaiJi = "自动采集";
    Open<Panel_WorksForNPC>().LoadMenuForNPC(
        "霁貂精灵", "Standing/精灵秘书", {{kShenYuan, Blue(kShenYuan)}, {kWaBao, Blue(kWaBao)}, {kCaiJi, Blue(kCaiJi)}},
        [this](const std::string& chosen) {
            if (chosen == kShenYuan) Open<Panel_ShenYuanGuaJi>().LoadShenYuanGuaJi();
            else if (chosen == kWaBao) Open<Panel_AutoWaBao>().LoadAutoWaBao();
            else Open<Panel_AuToCaiJi>().LoadAutoCaiJi();
        });
}

void Panel_Main::TryDoGuaJi() {
    switch (GuaJi::GetOpen()) {
        case GuaJi::kMuBiao:
            return Open<Panel_GuaJi>().LoadGuaJi();
        case GuaJi::kHuanJing:
            return Open<Panel_MiShiHuanJing>().LoadMiShiHuanJing();
        case GuaJi::kShenYuan:
            return Open<Panel_ShenYuanGuaJi>().LoadShenYuanGuaJi();
        case GuaJi::kWaBao:
            return Open<Panel_AutoWaBao>().LoadAutoWaBao();
    }
}

void Panel_Main::LeaveHub() try {
    MyTool::CunDangBeiFen();
    Stage::LoadScene("Begin");
} catch (const std::exception& error) {
    Log::Error(error.what());
    Ask(Str("这次没有备份：", error.what(), "\n仍要", Red("离开"), "吗？"), [] { Stage::LoadScene("Begin"); });
}

void Panel_Main::LoadCurrTime() {
    const std::tm now = System::LocalTime();
    char text[6];
    std::strftime(text, sizeof text, "%H:%M", &now);
    text_showTime->SetText(text);
}

void Panel_Main::LoadYouJianMsg() {
    const int unread = YouJianModelManager::GetYouJianCount_weidu();
    tran_weidu->SetActive(unread > 0);
    tran_weidu->Get<Label>("comText").SetText(Str(unread));
}

void Panel_Main::OpenYouJian() {
    const bool isTown = currQuYu->QCityLevel > 0;
    if (isTown ? MapManager::IsWelcome(*currQuYu) : JunTuanZhuDiManager::HasZhuDi(currQuYu->QName))
        return Open<Panel_YouJianList>().LoadYouJianList();
    if (!isTown) OpenWaringForm("邮件只能在城镇中读取");
}

void Panel_Main::LoadPaiQanShow() {
    const int places = JunTuanZhuDiManager::GetJianZhuLevel("佣兵舍屋");
    const auto& sent = currCunDang.list_paiqian;
    if (places <= 0 || sent.empty()) return text_showPaiQian->SetText("派遣：无");
    if (int(sent.size()) < places) return text_showPaiQian->SetText(Str("派遣：", Blue(sent.size()), " / ", places));
    float soonest = 999;
    for (const auto& each : sent)
        soonest = std::min(soonest, DaoJiShiManager::GetDaoJiShiMinutesByKey("派遣_" + each->PId));
    text_showPaiQian->SetText(Str("派遣：", Rust(Round(soonest, 1)), " 天"));
}

// --- The region ---

void Panel_Main::LoadQuYuMessage() {
    const std::string& name = MapManager::Here();
    if (currCunDang.currMuBiaoQuYuName != name) MapManager::ReadQuYuMuBiaoList();
    const bool isNew = currQuYu && currQuYu->QName != name;
    if (isNew) {
        scroll_mubiao->SetPosition(0);
        tran_content_mubiao->SetActive(false);  // those who stand in the new place rise into it
        Living::Wake();
    }
    if (std::exchange(list_work_quyu, currCunDang.list_work) != currCunDang.list_work || isNew) ForgetLinShi();
    currQuYu = Map_BaseManager::CreateQuYuObjDetailByName(name);
    text_showTitle->SetText(MapManager::GetMapNameShow(currQuYu->QMapName, true, false) + "  " +
                            MapManager::GetQuYuShowName(*currQuYu, true));
    LoadFengJing();
    list_mubiao = isInZhuDi ? MapManager::CreateQuYuMuBiaoListByJunTuanZhuDi()
                            : MapManager::CreateQuYuMuBiaoListByQObj(*currQuYu);
    list_mubiao.insert(list_mubiao.end(), list_mubiao_linshi.begin(), list_mubiao_linshi.end());
    LoadQuYuMuBiaoList();
    LoadKuaiJieLuKou();
}

void Panel_Main::ForgetLinShi() {
    isInZhuDi = false;
    list_mubiao_linshi.clear();
}

void Panel_Main::ReloadQuYu() {
    ForgetLinShi();
    LoadQuYuMessage();
}

void Panel_Main::DoPlayBackMusic() {
    if (currQuYu->QCityLevel == 2)
        return AudioManager::PlayBackground(currQuYu->QZhenYing == "联盟" ? "BG_联盟" : "BG_部落");
    AudioManager::PlayBackground(Map_BaseManager::CreateMapObjByMName(currQuYu->QMapName, false)->MBackMusic);
}

// --- The tabs ---

void Panel_Main::LoadMainMsg() {
    static constexpr struct {
        const char* name;
        Child<Object> Panel_Main::*tab;
        void (Panel_Main::*load)();
    } kTabs[] = {
        {"主信息", &Panel_Main::tran_panel_main, &Panel_Main::LoadPanelMessage_main},
        {"队伍", &Panel_Main::tran_panel_duiwu, &Panel_Main::LoadPanelMessage_duiwu},
        {"任务", &Panel_Main::tran_panel_work, &Panel_Main::LoadPanelMessage_work},
    };
    constexpr int kTreasures = 58;  // level
    btn_cangbaotu->GetObject().SetActive(currCunDang.currUserObj->ULevel_jindu >= kTreasures);
    LoadDuiWuShow(*tran_duiwu);
    for (const auto& [name, tab, load] : kTabs) {
        (this->*tab)->SetActive(currPanelType == name);
        if (currPanelType == name) (this->*load)();
    }
    const BagUse bag = GetBagUse();
    tran_content_menu->ShowCount("背包", Tinted(bag.Color(), bag.slots - bag.used));
}

void Panel_Main::LoadPanelMessage_main() {
    const bool isGrown = currCunDang.currUserObj->UHeroLevel == UserManager::GetMaxLevel();
    LoadZhuXianWork();
    const BagUse bag = GetBagUse();
    const auto plan = FireFangAnManager::GetCurrFireFangAn();
    const int used = UserManager::GetTotLingDaoLi(plan), most = UserManager::GetMaxLingDaoLi();
    ShowFacts(*tran_left, {Str("主线：", Tinted("#D200D2", UserManager::GetUserSetByKey_int(Setting::主线剧情进度))),
                           Str("金钱：", Green(currCunDang.currUserObj->UMoney)),
                           Str("包裹：", Tinted(bag.Color(), bag.used), " / ", bag.slots),
                           Str("移速：", Blue(UserManager::GetMoveSuDu()))});
    ShowFacts(*tran_right, {Str("成员：", Blue(plan->FRecordList.size()), " / ", currCunDang.list_HeroSave.size()),
                            Str("方案：", Rust(plan->FName)),
                            Str("领导力：", Tinted(used > most ? "red" : "blue", used), " / ", most)});
    img_face->SetPicture("Portrait/" + HeroManager::GetHeroSaveZhuJue()->HImg_face);
    text_top->SetText(GetText_top());
    text_xianji->SetText(isGrown ? UserManager::GetUserSetByKey(Setting::深渊献祭要求的随从名称) : "");
    LoadXiaoXiList();
    LoadLuJingMsg();
}

void Panel_Main::LoadPanelMessage_duiwu() {
    FillList(*tran_content_duiwu, "Prefabs/Main/one_heroDuiWu_prefab", HeroManager::GetHeroSaveListCurrFangAn(),
             [this](Object& cell, const Ref<Hero_save>& hero) {
                 cell.Get<one_heroDuiWu_prefab>().LoadHeroDuiWuShow(hero);
                 MyOnClick(cell, [this, hero] { OpenHero(hero); });
             });
}

void Panel_Main::OpenHero(const Ref<Hero_save>& hero) {
    const auto changed = [this](const std::string& what) {
        // Here most look first: what the guide asks for in the hero list counts, too.
        static constexpr std::pair<std::string_view, int> kGuide[] = {
            {"更换装备", 7}, {"获得经验", 8}, {"获得经验", 16}, {"更换装备", 29}};
        for (const auto& [key, step] : kGuide)
            if (what == key) DoneXinShouZhiYin(step);
        if (what != "技能提升" && what != "获得经验" && what != "更换装备") return;
        AudioManager::PlayYinXiao(what == "更换装备" ? YinXiao::包裹翻动 : YinXiao::打造);
    };
    Open<Panel_HeroMsg>().LoadHeroMsg(HeroManager::CreateHeroObjByHeroSave(hero, {.isSuiJiSkill = true}), {}, changed,
                                      true);
}

void Panel_Main::ShowFacts(Object& column, std::initializer_list<std::string> facts) {
    auto row = column.Children().begin();
    for (const auto& fact : facts) (*row++)->Get<Label>("Label").SetText(fact);
}

std::string Panel_Main::GetText_top() {
    const auto hero = HeroManager::GetHeroSaveZhuJue();
    std::string text = HeroManager::GetHeroShowName(*hero, true);
    if (hero->HLevel < UserManager::GetMaxLevel()) {
        const float needed = float(HeroManager::GetMaxJingYan(hero->HLevel));
        text += Str(" [经验:", Amber(Round(float(hero->HJingYan) * 100 / needed), "%"), "]");
    }
    if (hero->HZhuanSheng > 0) text += Str(" 转生 ", Pink(hero->HZhuanSheng));
    return text;
}

// After whatever comes, goes or is exchanged here; what a battle brought and a piece that is locked are no news. A box
// that tells what came is read first.
void Panel_Main::WarnOfFullBag() {
    if (Beside<Panel_showMessage>().GetObject().IsShown()) return;
    if (Beside<Panel_showMessage_more>().GetObject().IsShown()) return;
    size_t now = 0;
    for (const auto& goods : currCunDang.list_goods_baoguo)
        if (goods->GPosition == "0") now += size_t(goods->GCount) * std::hash<std::string>()(goods->GName);
    const auto before = std::exchange(inBag, now);
    if (before && before != now && GetBagUse().Percent() >= 98) OpenMessageForm_duan(Red("注意，您的背包已经满了！"));
}

// --- News and countdowns ---

void Panel_Main::LoadXiaoXiList() {
    std::string text;
    for (const auto& each : currCunDang.list_XiaoXiList) {
        const auto color = Lookup(kNews, each->XType);
        text += Str(text.empty() ? "" : "\n", Moss(each->XTime), "  ", Tinted(color, each->XContent));
    }
    text_xiaoxi->GetObject().Parent()->Child("quill").SetActive(text.empty());
    text_xiaoxi->setCurrTextShow(text);
}

void Panel_Main::LoadAllCD() {
    MyOnClick(*tran_allCD, [this] {
        auto countdowns = currCunDang.list_DaoJiShi;
        std::ranges::stable_sort(countdowns, {}, [](const Ref<DaoJiShi>& each) { return std::string(each->DType); });
        List<Text> lines;
        for (const auto& each : countdowns)
            lines.push_back(Str(Tinted(Lookup(kCountdowns, each->DType, "#5B4B00"), each->DType), "_",
                                Brown(each->DKey), "：", Red(Round(each->DMinutes, 2)), "天"));
        OpenMessageForm_long(MyTool::JoinStr(lines, "\n"), "所有CD");
    });
}
