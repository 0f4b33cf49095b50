#include "ui/panels/main/Panel_ZongHe.h"

#include <algorithm>

#include "catalogues/PlayerTables.h"
#include "core/AudioManager.h"
#include "core/Tints.h"
#include "engine/Log.h"
#include "engine/System.h"
#include "ui/panels/fuben/Panel_FuBen_ruchangquan.h"
#include "ui/panels/heroes/Panel_HeroTuJian.h"
#include "ui/panels/main/Panel_ChengJiu.h"
#include "ui/panels/main/Panel_ShiLiList.h"
#include "ui/panels/main/Panel_YuYanList.h"
#include "ui/panels/skills/Panel_SkillZiLiao.h"
#include "ui/panels/skills/Panel_SkillZuHe.h"

namespace {

const Register<Panel_ZongHe> registered;

// What the buttons open, by what they say.
struct Entry {
    std::string_view label;
    void (*open)(Panel_ZongHe& here);
};
constexpr Entry kPanels[] = {
    {"成 就", [](Panel_ZongHe& here) { here.Open<Panel_ChengJiu>().LoadChengJiu(); }},
    {"势力信息", [](Panel_ZongHe& here) { here.Open<Panel_ShiLiList>().LoadShiLiList(); }},
    {"NPC关系", [](Panel_ZongHe& here) { here.Open<Panel_NPCGuanXi>().LoadNPCGuanXi(); }},
    {"副本记录", [](Panel_ZongHe& here) { here.Open<Panel_FuBen_ruchangquan>().LoadFuBenRuChangQuan(); }},
    {"怪物图鉴", [](Panel_ZongHe& here) { here.Open<Panel_HeroTuJian>().LoadHeroTuJian(); }},
    {"技能资料", [](Panel_ZongHe& here) { here.Open<Panel_SkillZiLiao>().LoadSkillZiLiao(); }},
    {"技能组合", [](Panel_ZongHe& here) { here.Open<Panel_SkillZuHe>().LoadSkillZuHe(); }},
    {"语 言", [](Panel_ZongHe& here) { here.Open<Panel_YuYanList>().LoadYuYanList(); }},
};

constexpr const char* kMaker = "作者";

std::string LabelOf(const ContactRow& group) { return Str(group.name, "：", group.address); }

}  // namespace

void Panel_ZongHe::OnCreate() {
    btn_group_sort->LoadButtonGroup([this](const std::string& sort) {
        AudioManager::PlayYinXiao(YinXiao::翻书重);
        currSort = sort;
        LoadUpMessage();
    });
    LoadQunLiao();
    LoadZuoZhe();
    tran_lianxi->SetActive(tran_qunliao->IsActive() || tran_zuozhe->IsActive());
}

// Who has no address yet isn't shown.
void Panel_ZongHe::LoadQunLiao() {
    List<Text> groups;
    for (const ContactRow& each : tables::contacts.Rows())
        if (each.name != kMaker && !each.address.empty()) groups.push_back(LabelOf(each));
    tran_qunliao->SetActive(!groups.empty());
    if (groups.empty()) return;
    btn_qq_show->LoadButtonGroup(
        groups, [](const std::string&) { AudioManager::PlayYinXiao(YinXiao::点击); }, groups.back());
    MyOnClick(*btn_jiaruqunliao, [this] {
        AudioManager::PlayYinXiao(YinXiao::点击);
        const std::string link = GetQQLinkByQQName(btn_qq_show->GetCurrValue());
        Log::Info(link);
        System::OpenLink(link);
    });
}

void Panel_ZongHe::LoadZuoZhe() {
    const std::string address(tables::contacts.Find(kMaker)->address);
    tran_zuozhe->SetActive(!address.empty());
    text_zuozheqq->SetText(address);
    MyOnClick(*btn_zuozheqq, [this, address] {
        AudioManager::PlayYinXiao(YinXiao::点击);
        System::SetClipboard(address);
        OpenWaringForm(Str("复制作者QQ成功，快去加好友吧!\n", Olive(address)), kDone);
    });
}

void Panel_ZongHe::LoadZongHe() {
    btn_group_sort->SetBtnActive(currSort = "主信息");
    LoadUpMessage();
}

void Panel_ZongHe::LoadUpMessage() {
    const bool isMain = currSort == "主信息";
    tran_main->SetActive(isMain);
    tran_ziliaoku->SetActive(!isMain);
    for (const auto& button : (isMain ? *tran_main : *tran_ziliaoku).Children()) {
        const std::string& label = button->Get<Label>("comText").Text();
        const auto* panel = std::ranges::find(kPanels, label, &Entry::label);
        if (panel == std::end(kPanels)) throw std::logic_error(Str("\"", label, "\" opens no panel"));
        MyOnClick(*button, [this, panel] { panel->open(*this); });
    }
}

std::string Panel_ZongHe::GetQQLinkByQQName(std::string_view qqName) {
    const auto& all = tables::contacts.Rows();
    const auto group = std::ranges::find(all, qqName, LabelOf);
    return group == all.end() ? "" : std::string(group->link);
}
