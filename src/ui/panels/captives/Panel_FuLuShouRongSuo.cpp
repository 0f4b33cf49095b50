#include "ui/panels/captives/Panel_FuLuShouRongSuo.h"

#include <algorithm>
#include <numeric>
#include <utility>

#include "catalogues/Skill_BaseManager.h"
#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/heroes/HeroBuild.h"
#include "game/heroes/HeroNames.h"
#include "game/skills/SkillNames.h"
#include "model/Hero.h"
#include "model/Hero_save.h"
#include "model/Skill.h"
#include "model/User.h"
#include "ui/framework/cells/one_skill_show_prefab.h"
#include "ui/framework/dialogs/Panel_GetInputMsg.h"
#include "ui/panels/heroes/Panel_HeroMsg.h"
#include "ui/panels/skills/Panel_SkillMsg.h"
#include "ui/panels/skills/Panel_SkillSelect.h"

namespace {

const Register<Panel_FuLuShouRongSuo> registered;
const Register<Panel_FuLuShouRongSuo_FangAn> registeredFangAn;

constexpr const char* kUnset = "未设定";

FuLuSetModel& Rule() { return *currCunDang.currFuLuSetModel; }
FuLuSetModel& ChangeRule() { return *Change<&CunDang::currFuLuSetModel>(); }

// --- The least that a captive must have ---

constexpr struct {
    const char* part;
    float FuLuSetModel::*value;  // in hundredths, as the player enters it
} kZiZhi[] = {{"Image_tiaojian/Image_zizhi_xue", &FuLuSetModel::FZiZhi_xue},
              {"Image_tiaojian/Image_zizhi_lan", &FuLuSetModel::FZiZhi_lan},
              {"Image_tiaojian/Image_zizhi_gong", &FuLuSetModel::FZiZhi_gong},
              {"Image_tiaojian/Image_zizhi_fang", &FuLuSetModel::FZiZhi_fang}};
constexpr struct {
    const char* part;
    int FuLuSetModel::*value;
    int most;
} kNumbers[] = {{"Image_tiaojian/Image_zizhi_pinjie", &FuLuSetModel::FPinJie, 6},
                {"Image_tiaojian/Image_zizhi_xuemai", &FuLuSetModel::FXueMai, 15}};

template <class Number>
std::string ShowLeast(Number least) {
    return least == 0 ? Str(Grey(kUnset)) : Str("<size=64>", Tinted("#930093", least), "</size>");
}

// --- The skills that it must have ---

using Menu = comButtonMenu::Menu;
using Chosen = std::function<void(const Text&)>;

// All skills but those that are wanted already. Passives come built, the others by name.
template <class All, class Build>
auto Others(const All& all, const List<Text>& wanted, Build build) {
    List<decltype(build(all[0]))> skills;
    for (const auto& each : all)
        if (const auto skill = build(each); !wanted.Contains(skill->SName)) skills.push_back(skill);
    return skills;
}
const auto kTellName = [](const Chosen& chosen) { return [chosen](const auto& skill) { chosen(skill->SName); }; };

Ref<Skill_ZhuDong> ZhuDong(const Text& name) { return Skill_BaseManager::CreateSkill_ZhuDongByName(name, 1); }
Ref<Skill_BeiDong> BeiDong(const Text& name) { return Skill_BaseManager::CreateSkill_BeiDongByName(name, 1); }
Ref<Skill_JunTuan> JunTuan(const Text& name) { return Skill_BaseManager::CreateSkill_JunTuanByName(name, 1); }

void OpenText(BaseMonoBehaviour& panel, const std::string& text, const Menu& menu,
              const comButtonMenu::Callback& callback) {
    panel.Open<Panel_SkillMsg_duan>().LoadSkillMessageDuan(text, menu, callback, "技能信息");
}

}  // namespace

// What the kinds of skills do each in its own way. A place without a name is empty.
struct Panel_FuLuShouRongSuo::Kind {
    std::string_view tab;
    List<Text> FuLuSetModel::*wanted;
    void (*show)(one_skill_show_prefab& cell, const Text& name);
    void (*open)(BaseMonoBehaviour& panel, const Text& name, const Menu& menu, const comButtonMenu::Callback& callback);
    void (*select)(Panel_SkillSelect& panel, const List<Text>& wanted, const Chosen& chosen);
};

namespace {

constexpr Panel_FuLuShouRongSuo::Kind kKinds[] = {
    {"主动", &FuLuSetModel::FList_zhudong,
     [](auto& cell, const Text& name) { cell.LoadSkillShow_zhudong(name.empty() ? nullptr : ZhuDong(name)); },
     [](auto& panel, const Text& name, const Menu& menu, const auto& callback) {
         panel.template Open<Panel_SkillMsg_chang>().LoadSkillMessageChang(*ZhuDong(name), menu, callback);
     },
     [](auto& panel, const List<Text>& wanted, const Chosen& chosen) {
         const auto names = Skill_BaseManager::CreateSkill_ZhuDongNameListByType_OnlyShow("全部");
         panel.LoadSkillSelect_zhudong(Others(names, wanted, ZhuDong), kTellName(chosen), "技能选择");
     }},
    {"被动", &FuLuSetModel::FList_beidong,
     [](auto& cell, const Text& name) { cell.LoadSkillShow_beidong(name.empty() ? nullptr : BeiDong(name)); },
     [](auto& panel, const Text& name, const Menu& menu, const auto& callback) {
         OpenText(panel, SkillManager::GetSkill_SkillBeiDongShowName(*BeiDong(name), true), menu, callback);
     },
     [](auto& panel, const List<Text>& wanted, const Chosen& chosen) {
         const auto all = Skill_BaseManager::CreateSkill_BeiDongListBySType_OnlyShow("全部", 1, 0);
         panel.LoadSkillSelect_beidong(Others(all, wanted, [](const auto& skill) { return skill; }), kTellName(chosen),
                                       "技能选择");
     }},
    {"军团", &FuLuSetModel::FList_juntuan,
     [](auto& cell, const Text& name) { cell.LoadSkillShow_juntuan(name.empty() ? nullptr : JunTuan(name)); },
     [](auto& panel, const Text& name, const Menu& menu, const auto& callback) {
         OpenText(panel, SkillManager::GetSkill_SkillJunTuanShowName(*JunTuan(name), true), menu, callback);
     },
     [](auto& panel, const List<Text>& wanted, const Chosen& chosen) {
         const auto names = Skill_BaseManager::CreateSkill_JunTuanNameList();
         panel.LoadSkillSelect_juntuan(Others(names, wanted, JunTuan), kTellName(chosen), "技能选择");
     }},
};

}  // namespace

void Panel_FuLuShouRongSuo::OnCreate() {
    kind = kKinds;
    btnGroup_skill->LoadButtonGroup([this](const std::string& tab) {
        AudioManager::PlayYinXiao(YinXiao::翻书轻);
        kind = std::ranges::find(kKinds, tab, &Kind::tab);
        LoadSkillShow();
    });
    MyOnClick(*btn_name, [this] {
        const auto set = [](const std::string& key) { ChangeRule().FKey = key; };
        Open<Panel_GetInputMsg>().LoadGetInputMsg(set, Rule().FKey, "输入关键字");
    });
    for (const auto& [part, value] : kZiZhi)
        MyOnClick(Part(part), [this, value = value] {
            constexpr int kMost = 500;
            OpenCountSetForm(
                0, kMost, [value](int count) { ChangeRule().*value = float(count) / 100; }, Round(Rule().*value * 100));
        });
    for (const auto& [part, value, most] : kNumbers)
        MyOnClick(Part(part), [this, value = value, most = most] {
            OpenCountSetForm(
                0, most, [value](int count) { ChangeRule().*value = count; }, Rule().*value);
        });
    MyOnClick(*btn_clear, [] {
        AudioManager::PlayYinXiao(YinXiao::打造);
        UserManager::ClearFuLuSetModel();
    });
    MyOnClick(*btn_save, [this] { SaveFangAn(); });
    MyOnClick(*btn_load, [this] {
        Open<Panel_FuLuShouRongSuo_FangAn>().LoadFuLuShouRongSuoFangAn([this](const FuLuSetModel_FangAn& preset) {
            UserManager::LoadFuLuSetFangAn(preset);
            OpenWaringForm("加载方案成功！", kDone);
        });
    });
}

void Panel_FuLuShouRongSuo::LoadFuLuShouRongSuo() {
    lastChange = Changes::last<&CunDang::currFuLuSetModel>;
    LoadFuLuList();
    Show();
}

void Panel_FuLuShouRongSuo::Show() {
    text_msg->SetText(
        Str("　　提前设置触发的条件，满足时，系统将把战斗中捕获的俘虏暂时存放起来，以便您腾出手来统一处理。\n",
            Tinted("#BF0060",
                   "　　要十分注意的是，当所有条件同时触发时，才会启动收容俘虏功能，所以条件请别设置的过于苛刻。"),
            "\n",
            Olive("　　当前可收容 ", Blue(UserManager::GetMaxFuLuCount()), " 名俘虏，提升军团监狱等级可容纳更多俘虏")));
    const uint32_t change = Changes::last<&CunDang::currFuLuSetModel>;
    const bool isChanged = std::exchange(lastChange, change) != change;
    if (isChanged) AudioManager::PlayYinXiao(YinXiao::翻书轻);
    cells.Show(isChanged ? kFirstPage : kSamePage);
    LoadCurrSet();
}

// --- Who is kept ---

// A cell for each, those that are free, and walls where the prison has not grown to yet.
void Panel_FuLuShouRongSuo::LoadFuLuList() {
    constexpr size_t kPage = 8;
    const auto all = [] {
        const size_t count = std::max(Rule().list_fulu.size(), size_t(UserManager::GetMaxFuLuCount()));
        List<int> places = std::vector<int>((count + kPage - 1) / kPage * kPage);
        std::iota(places.begin(), places.end(), 0);
        return places;
    };
    cells.Load(all, "Prefabs/Main/one_fulu_prefab", [this](Object& cell, int place) {
        const auto& captives = Rule().list_fulu;
        const auto captive = size_t(place) < captives.size() ? captives[size_t(place)] : nullptr;
        const bool isFree = place < UserManager::GetMaxFuLuCount();
        cell.Get<Image>("Image_cell").SetPicture(captive ? "pens/cell" : isFree ? "pens/free" : "pens/bricked");
        cell.Child("Image_fulu").SetActive(bool(captive));
        if (!captive) return;
        cell.SetName(captive->HName);
        cell.Get<Image>("Image_fulu/Image_hero").SetPicture("Standing/" + captive->HImg_face);
        cell.Get<Label>("Image_fulu/comText")
            .SetText(Str(HeroManager::GetHeroShowName(*captive, true), " [",
                         MyTool::GetZhiYeShow(captive->HZhiYe, true), "]"));
        MyOnClick(
            cell.Child("Image_fulu"), [this, captive] { OpenFuLu(captive); }, 0);
    });
}

void Panel_FuLuShouRongSuo::OpenFuLu(const Ref<Hero_save>& captive) {
    Open<Panel_HeroMsg>().LoadHeroMsg(HeroManager::CreateHeroObjByHeroSave(captive),
                                      {{"释放俘虏", Red("释放俘虏")}, {"收为己用", Blue("收为己用")}},
                                      [this, captive](const std::string& key) {
                                          if (key == "收为己用") ShouFu(captive);
                                          if (key == "释放俘虏") ShiFang(captive);
                                      });
}

void Panel_FuLuShouRongSuo::ShouFu(const Ref<Hero_save>& captive) {
    if (Refuses({.refusal = UserManager::CheckCanShouFu})) return;
    const std::string name = HeroManager::GetHeroShowName(*captive, true);
    AskAndDo(UserManager::AskShouFu(*captive), UserManager::ShouFuFuLu(captive->HId), [this, name] {
        OpenWaringForm("已成功收服" + name, kDone);
        AudioManager::PlayYinXiao(YinXiao::组队);
    });
}

void Panel_FuLuShouRongSuo::ShiFang(const Ref<Hero_save>& captive) {
    const std::string name = HeroManager::GetHeroShowName(*captive, true);
    Ask(Str("确定要", Red("释放俘虏《", name, "》"), "吗？"), [=, this] {
        AudioManager::PlayYinXiao(YinXiao::失败);
        UserManager::DelFuLu(captive->HId);
        OpenWaringForm(name + "已被流放");
    });
}

// --- The rule ---

void Panel_FuLuShouRongSuo::LoadCurrSet() {
    text_name->SetText(Rule().FKey);
    text_unset->SetText(Rule().FKey.empty() ? Str(Grey(kUnset)) : "");
    for (const auto& [part, value] : kZiZhi) Part(part).Get<Label>("comText").SetText(ShowLeast(Rule().*value));
    for (const auto& [part, value, most] : kNumbers) Part(part).Get<Label>("comText").SetText(ShowLeast(Rule().*value));
    LoadSkillShow();
}

void Panel_FuLuShouRongSuo::LoadSkillShow() {
    const List<Text>& wanted = Rule().*kind->wanted;
    for (size_t place = 0; const auto& cell : tran_skill->Children()) {
        const Text name = place < wanted.size() ? wanted[place] : "";
        kind->show(cell->Get<one_skill_show_prefab>(), name);
        MyOnClick(*cell, [=, this] {
            if (name.empty()) return SelectSkill(place);
            kind->open(*this, name, {{"取消", Red("取 消")}, {"重选", Blue("重 选")}},
                       [=, this](const std::string& key) {
                           if (key == "重选") return SelectSkill(place);
                           std::erase(ChangeRule().*kind->wanted, name);
                       });
        });
        ++place;
    }
}

void Panel_FuLuShouRongSuo::SelectSkill(size_t place) {
    const auto chosen = [=, wanted = kind->wanted](const Text& name) {
        List<Text>& names = ChangeRule().*wanted;
        if (place < names.size()) names[place] = name;
        else names.push_back(name);
    };
    kind->select(Open<Panel_SkillSelect>(), Rule().*kind->wanted, chosen);
}

// --- Presets ---

void Panel_FuLuShouRongSuo::SaveFangAn() {
    if (currCunDang.currFuLuSetFangAnList.size() >= UserManager::kMaxFuLuFangAn)
        return OpenWaringForm("已达到上限，请删除一些方案！");
    const auto save = [this](const std::string& name) {
        AudioManager::PlayYinXiao(YinXiao::打造);
        UserManager::SaveFuLuSetFangAn(name);
        OpenWaringForm("保存方案成功！", kDone);
    };
    Open<Panel_GetInputMsg>().LoadGetInputMsg(
        [=, this](const std::string& name) {
            if (name.empty()) return OpenWaringForm("方案名称不能为空！");
            if (!currCunDang.currFuLuSetFangAnList.Contains(&FuLuSetModel_FangAn::FName, name)) return save(name);
            Ask(Str("当前", Red("方案名称已存在"), "，是否替换原方案？"), [=] { save(name); });
        },
        "", "填写方案名称", {"中文", "数字"});
}

void Panel_FuLuShouRongSuo_FangAn::LoadFuLuShouRongSuoFangAn(Callback callback_) {
    callback = std::move(callback_);
    Show();
}

void Panel_FuLuShouRongSuo_FangAn::Show() {
    const auto& list = currCunDang.currFuLuSetFangAnList;
    text_none->SetText(list.empty() ? "还没有保存过方案" : "");
    FillList(*tran_content, "Prefabs/Main/one_fulufangan_prefab", list, [this](Object& row, const auto& preset) {
        row.SetName(preset->FName);
        row.Get<Label>("comText").SetText(Str(Rust(preset->FName)));
        MyOnClick(row.Child("comButton_del"), [preset] {
            AudioManager::PlayYinXiao(YinXiao::打造);
            std::erase(Change<&CunDang::currFuLuSetFangAnList>(), preset);
            AudioManager::PlayYinXiao(YinXiao::翻书轻);
        });
        MyOnClick(row.Child("comButton_select"), [this, preset] {
            AudioManager::PlayYinXiao(YinXiao::翻书轻);
            callback(*preset);
            Close();
        });
    });
}
