#include "ui/panels/skills/Panel_SkillSelect.h"

#include "catalogues/Skill_BaseManager.h"
#include "core/AudioManager.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/Kinds.h"
#include "game/heroes/HeroLists.h"
#include "game/heroes/HeroMengJing.h"
#include "game/skills/SkillNames.h"
#include "game/skills/SkillStrings.h"
#include "model/Hero_save.h"
#include "model/Skill.h"
#include "ui/framework/cells/one_skill_show_prefab.h"
#include "ui/framework/dialogs/Panel_GetInputMsg.h"
#include "ui/framework/dialogs/Panel_sureForm.h"

namespace {

const Register<Panel_SkillSelect> registered;
const Register<Panel_FeiCuiSkillList> registeredFeiCui;

constexpr const char *kAll = "全部", *kNone = "无";
constexpr const char* kBeiDongTypes = "全部,加成,战斗,特殊,光环,装备词缀,种族被动,副本异象,技能升阶,其它";

void Show(Object& cell, const Ref<Skill_ZhuDong>& skill) {
    cell.Get<one_skill_show_prefab>().LoadSkillShow_zhudong(skill);
}
void Show(Object& cell, const Ref<Skill_BeiDong>& skill) {
    cell.Get<one_skill_show_prefab>().LoadSkillShow_beidong(skill);
}
void Show(Object& cell, const Ref<Skill_JunTuan>& skill) {
    cell.Get<one_skill_show_prefab>().LoadSkillShow_juntuan(skill);
}

std::string Describe(const Skill_ZhuDong& skill) { return SkillManager::GetSkill_SkillZhuDongShowName(skill, true); }
std::string Describe(const Skill_BeiDong& skill) { return SkillManager::GetSkill_SkillBeiDongShowName(skill, true); }
std::string Describe(const Skill_JunTuan& skill) { return SkillManager::GetSkill_SkillJunTuanShowName(skill, true); }

bool IsOfType(const Skill_ZhuDong& skill, const Text& type) { return skill.SSort == type; }
bool IsOfType(const Skill_BeiDong& skill, const Text& type) { return skill.SType == type; }
bool IsOfType(const Skill_JunTuan&, const Text&) { return true; }

bool IsFor(const Text& zhiYe, const Skill_ZhuDong& skill) {
    return skill.SXianDingZhiYe == (zhiYe == kNone ? "" : zhiYe);
}
bool IsFor(const Text& zhiYe, const Skill_BeiDong& skill) {
    const bool isForNone = zhiYe == kNone;
    if (!skill.SXianDing_other.empty() && (isForNone || skill.SXianDing_skill.empty()))
        return skill.SXianDing_other == zhiYe;
    if (skill.SXianDing_other == zhiYe || skill.SXianDing_skill.empty()) return true;
    // What enhances a skill is for those who can learn it.
    if (skill.SXianDing_skill == "变形") return zhiYe == ZhiYe::德鲁伊;
    const auto enhanced = Skill_BaseManager::CreateSkill_ZhuDongByName(skill.SXianDing_skill, 1);
    return !enhanced || IsFor(zhiYe, *enhanced);
}
bool IsFor(const Text&, const Skill_JunTuan&) { return true; }

}  // namespace

void Panel_SkillSelect::LoadSkillSelect_zhudong(const List<Ref<Skill_ZhuDong>>& list_skill_,
                                                Callback<Skill_ZhuDong> callback_, const std::string& currTitle) {
    AudioManager::PlayYinXiao(YinXiao::翻书轻);
    Load(zhuDong, list_skill_, std::move(callback_), currTitle, "全部,伤害,治疗,增益,减益,召唤,护盾,法力,特殊", kAll);
}

void Panel_SkillSelect::LoadSkillSelect_beidong(const List<Ref<Skill_BeiDong>>& list_skill_,
                                                Callback<Skill_BeiDong> callback_, const std::string& currTitle,
                                                const std::string& currSkillType_) {
    Load(beiDong, list_skill_, std::move(callback_), currTitle, kBeiDongTypes, currSkillType_);
}

void Panel_SkillSelect::LoadSkillSelect_juntuan(const List<Ref<Skill_JunTuan>>& list_skill_,
                                                Callback<Skill_JunTuan> callback_, const std::string& currTitle) {
    Load(junTuan, list_skill_, std::move(callback_), currTitle, kAll, kAll);
}

template <class Skill>
void Panel_SkillSelect::Load(Pages<Ref<Skill>>& pages, const List<Ref<Skill>>& list, Callback<Skill> callback,
                             const std::string& title, const char* types, const std::string& type) {
    text_title->SetText(title);
    currKey = "";
    LoadFilters(pages, types, type);
    Ref<Skill>& chosen = std::get<Ref<Skill>>(selected);
    pages.then = [this, &chosen](const auto&) {
        text_show->setCurrTextShow(chosen ? Describe(*chosen) : "未选中任何技能！");
    };
    pages.Load(list, "Prefabs/Main/one_skill_select_prefab",
               [=, this, &pages, &chosen](Object& cell, const Ref<Skill>& skill) {
                   Object& show = cell.Child("one_skill_show_prefab");
                   Show(show, skill);
                   if (!chosen) chosen = skill;
                   show.Child("Image_select").SetActive(skill->SId == chosen->SId);
                   MyOnClick(show, [=, &pages, &chosen] {
                       chosen = skill;
                       pages.Show(kSamePage);
                   });
                   MyOnClick(cell.Child("Image_choose"), [=, this] {
                       callback(skill);
                       Close();
                   });
               });
}

template <class Skill>
void Panel_SkillSelect::LoadFilters(Pages<Ref<Skill>>& pages, const char* types, const std::string& type) {
    pages.Filter(
        *class_skillType, MyTool::GetStringListByStr(types),
        [](const Ref<Skill>& skill, const Text& chosen) { return IsOfType(*skill, chosen); }, type);
    List<Text> professions = HeroManager::GetHeroZhiYeAll(true);  // begins with "全部"
    professions.insert(professions.begin() + 1, kNone);
    pages.Filter(*class_zhiye, professions,
                 [](const Ref<Skill>& skill, const Text& zhiYe) { return IsFor(zhiYe, *skill); });
    pages.only = [this](const Ref<Skill>& skill) { return skill->SName.find(currKey) != Text::npos; };
    text_btn_key->SetText("无关键字");
    MyOnClick(*btn_key, [this, &pages] {
        Open<Panel_GetInputMsg>().LoadGetInputMsg(
            [this, &pages](const std::string& key) {
                currKey = key;
                text_btn_key->SetText(key.empty() ? "无关键字" : Str(Amber(key)));
                pages.Show();
            },
            currKey, "输入关键字");
    });
}

// --- Dreams ---

void Panel_FeiCuiSkillList::LoadFeiCuiSkillList(const std::string& feicuiSkillStr,
                                                std::function<void(const Ref<Skill_BeiDong>&)> callback) {
    constexpr int kPlaces = 5;
    List<Ref<Skill_BeiDong>> kept = SkillManager::JieXiSkillBeiDongStr(feicuiSkillStr);
    text_showCount->SetText(Str("容量：", Azure(kept.size()), " / ", Brown(kPlaces)));
    kept.resize(kPlaces);
    FillList(*tran_content, "Prefabs/Main/one_feicuiskill_select_prefab", kept, [&](Object& cell, const auto& skill) {
        cell.Get<Label>("comText").SetText(skill ? Describe(*skill) : "未保留");
        MyOnClick(cell.Child("Image_select"), [this, skill, callback] {
            AudioManager::PlayYinXiao(YinXiao::点击);
            callback(skill);
            Close();
        });
    });
}

void Panel_FeiCuiSkillList::AskToKeep(BaseMonoBehaviour& panel, const Ref<Hero_save>& hero, std::function<void()> kept,
                                      std::function<void()> notKept) {
    if (HeroManager::CheckMengJingIsBaoLiu(*hero)) return notKept();
    const std::string dream = SkillManager::GetSkill_SkillBeiDongShowName(*HeroManager::GetMengJing(*hero), false);
    const auto keep = [=, &panel, kept = std::move(kept)] {
        panel.Open<Panel_FeiCuiSkillList>().LoadFeiCuiSkillList(
            hero->HSkill_BeiDongMengJing_Replace, [=, &panel](const Ref<Skill_BeiDong>& place) {
                panel.Do({.act = [=] { HeroManager::BaoLiuMengJing(*hero, place); }}, kept);
            });
    };
    panel.Open<Panel_sureForm>().openTwoWays(Str("需要把当前技能（", dream, "）", Amber("保存到预言技能池"), "吗？"),
                                             {"保 存", keep}, {"不保存，直接替换", notKept}, [] {});
}
