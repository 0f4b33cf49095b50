#include "ui/panels/main/Panel_Main.h"

#include "battle/run/KaiZhan.h"
#include "catalogues/PlayerTables.h"
#include "core/AudioManager.h"
#include "core/CunDangManager.h"
#include "engine/Search.h"
#include "engine/Stage.h"
#include "engine/System.h"
#include "game/heroes/HeroGuYongBing.h"
#include "game/heroes/HeroNames.h"
#include "game/heroes/HeroRoster.h"
#include "game/player/GuaJi.h"
#include "game/player/KuBuJi.h"
#include "game/player/UserGuide.h"
#include "game/player/UserManager.h"
#include "game/player/UserSettings.h"
#include "game/world/JunTuanZhuDiManager.h"
#include "game/world/MapManager.h"
#include "game/world/MapMuBiaoCunDang.h"
#include "model/HeroRelated.h"
#include "model/Hero_save.h"
#include "model/Map.h"
#include "model/TanSuo.h"
#include "model/User.h"
#include "ui/panels/create/Panel_Main_Create.h"
#include "ui/panels/create/Panel_XinBingShiLian.h"
#include "ui/panels/goods/Panel_BaoGuo.h"
#include "ui/panels/guaji/Panel_XiPing.h"
#include "ui/panels/market/Panel_JingJiChang.h"
#include "ui/panels/settings/Panel_GengXinLog.h"
#include "ui/panels/settings/Panel_XinShouWenTi.h"

namespace {

const Register<Panel_Main> registered;

// Whether a clock has reached its tick. What is over is dropped: a long frame counts as one tick.
bool Ticks(float& time, float length) {
    if (time < length) return false;
    time = 0;
    return true;
}

}  // namespace

void Panel_Main::OnCreate() {
    UserManager::SetYinLiang(currCunDang.list_UserSet);
    btn_panel_type->LoadButtonGroup([this](const std::string& type) {
        AudioManager::PlayYinXiao(YinXiao::翻书重);
        currPanelType = type;
        LoadMainMsg();
    });
    btn_group_mubiaoType->LoadButtonGroup([this](const std::string& type) {
        AudioManager::PlayYinXiao(YinXiao::翻书重);
        currMuBiaoType = type;
        LoadQuYuMuBiaoList();
    });
    MyOnClick(*btn_shuoming, [this] { DoOpenXinShouShuoMingForm(*tran_shuoming); });
    MyOnClick(*btn_wenti, [this] { Open<Panel_XinShouWenTi>().LoadXinShouWenTi(); });
    MyOnClick(*btn_showEdition, [this] { Open<Panel_GengXinLog>().LoadGengXinLog(); });
    LoadChuShiMessage();
}

void Panel_Main::LoadChuShiMessage() {
    if (!currCunDang.currUserObj) {
        const auto created = [this] {
            MapManager::ReadQuYuMuBiaoList();
            LoadChuShiMessage();
        };
        return Open<Panel_Main_Create>().LoadUserCreate(created, false);
    }
    if (TryOpenXinBingShiLian()) return;
    currMuBiaoType = "全部";
    currMuBiaoGuoLv = UserManager::GetUserSetByKey_int(Setting::聚集点过滤);
    currPanelType = "主信息";
    Panel_XiPing::OpenXiPing(*this, GuaJi::kMayFight & ~GuaJi::kHuanJing);  // its countdown is to be seen
    LoadKuangJiaMessage();
    btn_group_mubiaoType->SetBtnActive(currMuBiaoType);
    LoadJuJiDianGuoLv();
    btn_panel_type->SetBtnActive(currPanelType);
    LoadShown();
    Delay(0.2f, [this] { CheckAndChuanSongHuiCheng(); });
    Delay(0.42f, [this] { TryDoWanChengHuSongWork(); });
    if (UserManager::GetUserSetByKey(Setting::探索后自动补给) == "开启") {
        Delay(0.3f, [] { UserManager::TryAutoBuJiKu(); });
        Delay(0.4f, [this] { TryAutoBuJi(); });
    }
    // An ambush on arrival had covered the treasure that lies here.
    Delay(0.6f, [this] {
        const auto& run = currCunDang.currTanSuoObj;
        const bool wasAmbush = run && run->TMuBiaoObj && run->TMuBiaoObj->MType == MuBiaoType::遇怪;
        if (wasAmbush && !GuaJi::GetOpen()) TryOpenCangBaoTu();
    });
    Delay(0.7f, [this] { TryDoGuaJi(); });
    Delay(0.8f, [this] { TryOpenJingJiChangForm(); });
    Delay(1, [this] {
        Panel_BaoGuo::DrawAhead();
        if (currQuYu->QCityLevel > 0)
            Stage::DrawAhead("Img_Background/" + currQuYu->QName, {3112, 3600});  // of a house
        else Stage::DrawAhead("Ground/" + currQuYu->QName, {1944, 3600});         // of a battle
    });
    Delay(2, [this] { TryOpenGengXingLog(); });
    DoPlayBackMusic();
    DoOpenXinShouShuoMingForm(*tran_shuoming, "主界面");
}

void Panel_Main::LoadShown() {
    if (currPanelType.empty()) return;  // the character is still being made, or taught
    currXinShouJuQingIndex = UserManager::GetXinShouJinDu();
    tran_content_menu->LoadMenuMessage();
    tran_kuaijieMenu->LoadKuaiJiCaiDan();
    LoadQuYuMessage();
    LoadXinShouZhiYin();
    LoadKuMessage();
    LoadPaiQanShow();
    LoadYouJianMsg();
    LoadMainMsg();
}

bool Panel_Main::TryOpenXinBingShiLian() {
    if (UserManager::GetXinShouJinDu() >= UserManager::kGuideBegins) return false;
    const auto& races = tables::races.Rows();
    const bool isAtHome =
        std::ranges::any_of(races, [](const RaceRow& race) { return race.town == MapManager::Here(); });
    if (isAtHome) Open<Panel_XinBingShiLian>().LoadXinBingShiLian();
    else UserManager::SetXinShouJinDu(UserManager::kGuideEnds);  // nobody is taught on the road
    return isAtHome;
}

// --- Battles ---

std::string Panel_Main::DoFire(const Ref<QuYuMuBiao>& currMuBiao, const Action& entry) {
    const std::string refusal = StartFire(KaiZhan::DoFire(currMuBiao, entry));
    if (refusal.empty() && KaiZhan::GetScene(*currCunDang.currTanSuoObj) == "TanSuo") DoneXinShouZhiYin(17);
    return refusal;
}
std::string Panel_Main::DoFire(const Ref<QuYuMuBiao>& currMuBiao) { return DoFire(currMuBiao, {}); }

std::string Panel_Main::DoFire_forPK(const std::string& guanQiaName, const List<Ref<Hero>>& list_di,
                                     const List<Ref<Hero>>& list_wo) {
    return StartFire(KaiZhan::DoFire_forPK(guanQiaName, list_di, list_wo));
}

std::string Panel_Main::DoFire_forJingJiChang(const std::string& jName, const std::string& jType) {
    return StartFire(KaiZhan::DoFire_forJingJiChang(jName, jType));
}

void Panel_Main::TryOpenJingJiChangForm() {
    const std::string& bout = currCunDang.currJingJiChangMsg;  // "arena_contest"
    if (bout.empty() || currQuYu->QJianZhuFenBu.find("竞技场") == Text::npos) return;
    const size_t mark = bout.find('_');
    Open<Panel_JingJiChang>().LoadJingJiChang(bout.substr(0, mark), bout.substr(mark + 1));
}

// Once for each version.
void Panel_Main::TryOpenGengXingLog() {
    if (UserManager::GetUserSetByKey(Setting::更新日志标记) == System::Version()) return;
    UserManager::SaveUserSet(Setting::更新日志标记, System::Version());
    Open<Panel_GengXinLog>().LoadGengXinLog();
}

std::string Panel_Main::StartFire(const std::string& refusal) {
    if (refusal.empty()) {
        AudioManager::PlayYinXiao(YinXiao::号角);
        Stage::LoadScene(KaiZhan::GetScene(*currCunDang.currTanSuoObj));
    } else OpenWaringForm(refusal);
    return refusal;
}

// --- Time ---

void Panel_Main::OnFrame(float seconds) {
    DrawMapAhead();
    for (float* time : {&currTotTime_oneseconds, &currTotTime_10seconds}) *time += seconds;
    if (!currCunDang.currUserObj) return;

    if (Ticks(currTotTime_oneseconds, 1)) {
        CunDangManager::AddBeiFenTime(1);
        WarnOfFullBag();
        if (currXinShouJuQingIndex == 21 && IsInFront(GetObject()) && HasDoneXuanShang()) DoneXinShouZhiYin(21);
    }
    if (Ticks(currTotTime_10seconds, 10)) {
        UserManager::DoZiRanHuiFu(IsHome());
        UserManager::AddTimeLiuDong(0.15f);
        LoadCurrTime();
    }
}

bool Panel_Main::IsHome() const {
    return currQuYu && (currQuYu->QCityLevel > 0 || JunTuanZhuDiManager::HasZhuDi(currQuYu->QName));
}

void Panel_Main::TryDoGuYongBingLiKaiShiJian() {
    if (isTakingLeave) return;
    const auto contract = HeroManager::GetGuYongBingCurrDuiWu();
    if (currQuYu->QCityLevel < 1 || !contract || contract->GDays_GenSui > 0) return;
    const auto mercenary = HeroManager::GetHeroSaveById(contract->GHObj->HId);
    const auto hero = HeroManager::GetHeroSaveZhuJue();
    if (!mercenary) return;
    const auto says = [](const char* side, const Hero_save& who, const char* text) {
        return New<DialogModel>({side, who.HName, who.HImg_face, text});
    };
    isTakingLeave = true;
    const auto leave = [this, mercenary] {
        isTakingLeave = false;
        if (!currCunDang.list_HeroSave.Contains(mercenary)) return;  // sent away while he spoke
        OpenWaringForm(HeroManager::GetHeroShowName(*mercenary, true) + "离开了队伍");
        HeroManager::DelGuYongBing(mercenary->HId);
    };
    PlayDialogEvent(
        {says("左", *mercenary, "头儿，约定的时间到了"), says("右", *hero, "这么快？你没记错吧？"),
         says("左", *mercenary, "那不能，契约精神要比我们的生命还重要！"), says("右", *hero, "那好吧，感谢你的付出。"),
         says("左", *mercenary, "应该的，那么头儿，我们有缘再见喽！"), says("右", *hero, "祝你好运！")},
        leave);
}
