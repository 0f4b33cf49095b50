#include "ui/panels/settings/Panel_GameSet.h"

#include <algorithm>
#include <cctype>

#include "core/AudioManager.h"
#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "core/SaveFiles.h"
#include "core/Tints.h"
#include "ui/framework/dialogs/Panel_GetInputMsg.h"
#include "ui/framework/widgets/SetBackgroundLiangDu.h"
#include "ui/framework/widgets/comDropdown.h"
#include "ui/framework/widgets/comSlider_widthText.h"
#include "ui/framework/widgets/comToggle.h"
#include "ui/panels/begin/Panel_ErrorLog.h"
#include "ui/panels/caiji/Panel_ZiYuanLuGuoSet.h"
#include "ui/panels/main/Panel_Main.h"
#include "ui/panels/proving/Panel_Test_Fire.h"

namespace {

const Register<Panel_GameSet> registered;

constexpr const char *kBase = "基础设定", *kZhanDou = "战斗设定", *kGuoLv = "拾取过滤", *kZhiDing = "指定拾取";

}  // namespace

void Panel_GameSet::OnCreate() {
    pages = {{kBase, {&*tran_base, {}}},
             {kZhanDou, {&*tran_fire, {}}},
             {kGuoLv, {&*tran_guolv, {}}},
             {kZhiDing, {&tran_zhiding->GetObject(), {}}}};
    for (auto& [tab, page] : pages)
        if (tab != kZhiDing) FindSwitches(*page.object, page.switches);
    btn_group->LoadButtonGroup([this](const std::string& type) {
        AudioManager::PlayYinXiao(YinXiao::翻书重);
        currType = type;
        LoadPanel_Message();
    });
    MyOnClick(*btn_save, [this] {
        SaveUserSet();
        Close();
    });
    MyOnClick(*btn_chongzhi, [this] { DeleteCunDang(); });
    MyOnClick(*btn_ziyuanset, [this] { Open<Panel_ZiYuanLuGuoSet>().LoadZiYuanLuGuoSet(); });
    MyOnClick(*btn_errlog, [this] { Open<Panel_ErrorLog>().LoadErrorLog(); });
    MyOnClick(*btn_testfire, [this] { Open<Panel_Test_Fire>().LoadTestFire(); });
}

void Panel_GameSet::FindSwitches(Object& within, std::vector<Switch>& switches) {
    for (const auto& child : within.Children()) {
        if (auto* slider = child->FindComponent<comSlider_widthText>()) {
            slider->LoadSliderCtr(0, 100, nullptr, 0);
            switches.push_back(
                {Setting(child->Name()), [=] { return Str(int(slider->GetSliderValue())); },
                 [=](const std::string& value) { slider->SetSliderValue(float(MyTool::TryConvertToInt(value))); }});
        } else if (auto* dropdown = child->FindComponent<comDropdown>()) {
            switches.push_back({Setting(child->Name()), [=] { return dropdown->GetCurrDropdownValue(); },
                                [=](const std::string& value) { dropdown->SetCurrDropdownValue(value); }});
        } else if (auto* toggles = child->FindComponent<comToggle>()) {
            toggles->LoadToggleGroup_DanXuan("");
            switches.push_back({Setting(child->Name()), [=] { return toggles->GetCurrToggleValue(); },
                                [=](const std::string& value) { toggles->SetCurrToggleValue(value); }});
        } else if (auto* many = child->FindComponent<comToggle_duoxuan>()) {
            switches.push_back({Setting(child->Name()), [=] { return many->GetCurrToggleValue(); },
                                [=](const std::string& value) { many->LoadToggleGroup_DuoXuan(value); }});
        } else {
            FindSwitches(*child, switches);
        }
    }
}

void Panel_GameSet::LoadGameSet() { LoadPanel_Message(); }

void Panel_GameSet::LoadPanel_Message() {
    for (const auto& [tab, page] : pages) page.object->SetActive(tab == currType);
    for (const Switch& each : pages[currType].switches) each.set(UserManager::GetUserSetByKey(each.setting));
    if (currType == kZhiDing) tran_zhiding->LoadZhiDingGoodsList();
}

void Panel_GameSet::SaveUserSet() {
    AudioManager::PlayYinXiao(YinXiao::点击);
    for (const Switch& each : pages[currType].switches) UserManager::SaveUserSet(each.setting, each.get());
    if (const std::string refusal = CunDangManager::Commit(); !refusal.empty()) OpenWaringForm(refusal);
    else OpenWaringForm(Str("保存 ", Magenta(currType), " 成功"), kDone);
    if (currType == kBase) ApplyBase();
}

void Panel_GameSet::ApplyBase() {
    Beside<Panel_Main>().Part("Canvas/com_background_content").Get<SetBackgroundLiangDu>().SetBackground();
    UserManager::SetYinLiang(currCunDang.list_UserSet);
}

void Panel_GameSet::DeleteCunDang() {
    const auto entered = [this](std::string text) {
        std::ranges::transform(text, text.begin(), [](unsigned char letter) { return char(std::toupper(letter)); });
        if (text != "DELETE") return OpenWaringForm("输入的信息不正确！");
        AudioManager::PlayYinXiao(YinXiao::打造);
        const std::string refusal = MyTool::ClearCurrCunDang();
        if (!refusal.empty()) return OpenMessageForm_duan(refusal);
        MyTool::QuitGame();
    };
    Open<Panel_GetInputMsg>().LoadGetInputMsg(entered, "", Str("输入 ", Blue("DELETE"), " 删除"));
}
