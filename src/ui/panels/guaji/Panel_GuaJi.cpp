#include "ui/panels/guaji/Panel_GuaJi.h"

#include "catalogues/GuanQiaCatalogue.h"
#include "core/AudioManager.h"
#include "core/CunDang.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/Kinds.h"
#include "game/player/GuaJi.h"
#include "game/player/UserSettings.h"
#include "game/world/GuanQiaFuBen.h"
#include "game/world/MapManager.h"
#include "game/world/MapMuBiao.h"
#include "model/GuanQia.h"
#include "model/Map.h"
#include "model/TanSuo.h"
#include "model/User.h"
#include "ui/panels/main/Panel_Main.h"

namespace {

const Register<Panel_GuaJi> registered;

constexpr const char *kYes = "是", *kNo = "否";

GuaJiModel& Mode() { return *currCunDang.currGuaJiModel; }
int GetWait() { return UserManager::GetUserSetByKey_int(Setting::探索等待秒数); }

// Who comes again and again pays gold from the second difficulty on.
Action GetEntry() {
    const QuYuMuBiao& target = *Mode().GMuBiaoObj;
    const auto dungeon =
        target.MType == MuBiaoType::副本 ? GuanQiaCatalogue::CreateGuanQiaByName(target.MName, 0) : Ref<GuanQia>();
    if (!dungeon) return {};
    Action entry = GuanQiaManager::RuChang(
        *dungeon, target.MNanDu > 1 ? GuanQiaManager::JiSuanFuBenJinBiNeed(*dungeon, target.MNanDu) : 0);
    entry.missing = "入场券数量不足！";
    entry.poor = Str("需要 ", Blue(entry.gold), " 金币！");
    return entry;
}

// Five victories make a character; those to come are pale. A board that is full is wiped.
std::string GetZheng(int count) {
    static constexpr const char* kBegun[] = {"", "一", "丁", "下", "止"};
    constexpr int kBoard = 80;
    count %= kBoard;
    std::string done, left;
    for (int i = 0; i < count / 5; ++i) done += "正";
    done += kBegun[count % 5];
    for (int i = (count + 4) / 5; i < kBoard / 5; ++i) left += "正";
    return Str(done, Tinted("#E3D2AC", left));
}

}  // namespace

bool Panel_GuaJi::IsOn() { return GuaJi::IsOn(GuaJi::kMuBiao); }
void Panel_GuaJi::SetOn(bool on) { Mode().GIsGuaJi = on; }
bool Panel_GuaJi::IsXiPing() { return currCunDang.currGuaJiModel && Mode().GIsXiPing == 1; }

void Panel_GuaJi::Leave() {
    AudioManager::PlayYinXiao(YinXiao::点击);
    Stop();
    currCunDang.currGuaJiModel = nullptr;
}

void Panel_GuaJi::OnCreate() {
    GuaJiPanel::OnCreate();
    tog_isXiPing->LoadToggleGroup_DanXuan(kNo, [](const std::string& chosen) { Mode().GIsXiPing = chosen == kYes; });
    MyOnClick(*btn_begin, [this] {
        AudioManager::PlayYinXiao(YinXiao::点击);
        if (IsOn()) return Stop();
        if (!Begin()) return;
        LoadMuBiaoShow();  // without why it stopped last
        CountDown([this] { DoFire(); });
    });
}

void Panel_GuaJi::LoadGuaJi() {
    currDaoJiShi = GetWait();
    const bool isDark = currCunDang.currGuaJiXiPng_save == kYes;  // as at the last battle
    Mode().GIsXiPing = isDark;
    tog_isXiPing->SetCurrToggleValue(isDark ? kYes : kNo);
    Panel_Main::LoadDuiWuShow(*tran_duiwu);
    LoadMuBiaoShow();
    LoadKaiQiShow();
    if (IsOn()) CountDown([this] { DoFire(); });
}

void Panel_GuaJi::LoadMuBiaoShow(const std::string& why) {
    const QuYuMuBiao& target = *Mode().GMuBiaoObj;
    SetImageShow(*img_changjing, "Img_Background/" + target.MQuYuName);
    const bool isPack = target.MType == MuBiaoType::聚集点;
    tran_men->SetActive(!isPack);
    img_show->SetPicture(isPack ? std::string(target.MImg_path) : "");
    const std::string grade = isPack ? Str("\n规模：", Blue(target.MNanDu_jujidian))
                                     : Str("\n难度：", Pale(GuanQiaManager::GetFuBenNanDuShow(target.MNanDu)));
    text_showMsg->setCurrTextShow(Str("目标：", MapManager::GetMuBiaoNameShow(target, ""), grade, "\n描述：",
                                      Brown(target.MDesc), "\n累计次数：", Blue(Mode().GCount_tot),
                                      why.empty() ? "" : Str("\n", Red(why))));
    text_cishu->SetText(Str(Mode().GCount_tot));
    text_zheng->SetText(GetZheng(Mode().GCount_tot));
}

void Panel_GuaJi::LoadKaiQiShow() {
    ShowKaiQi(*btn_begin, Rust("停止挂机"), Blue("开始挂机"));
    class_daojishi->Show(currDaoJiShi, GetWait(), IsOn());
}

// Whoever comes back later still finds why it stopped.
void Panel_GuaJi::Tell(const std::string& text) {
    GuaJiPanel::Tell(text);
    LoadMuBiaoShow(text);
}

void Panel_GuaJi::DoFire() {
    const Action entry = GetEntry();
    if (entry.GetRefusal().empty()) currCunDang.currGuaJiXiPng_save = tog_isXiPing->GetCurrToggleValue();
    const std::string refusal = Beside<Panel_Main>().DoFire(Mode().GMuBiaoObj, entry);
    if (refusal.empty()) return;
    Stop();
    LoadMuBiaoShow(refusal);
}
