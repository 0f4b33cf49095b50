#include "ui/panels/skills/Panel_SkillSelect.h"

#include "catalogues/Skill_BaseManager.h"
#include "core/AudioManager.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/heroes/HeroManager.h"
#include "game/skills/SkillManager.h"
#include "ui/framework/cells/one_skill_show_prefab.h"
#include "ui/framework/dialogs/Panel_GetInputMsg.h"

namespace {

const auto registered = Register<Panel_SkillSelect>("Panel_SkillSelect");
const auto registeredFeiCui = Register<Panel_FeiCuiSkillList>("Panel_FeiCuiSkillList");

constexpr const char *kAll = "全部", *kNone = "无";

void Show(Object& cell, const Ref<Skill::Skill_ZhuDong>& skill) {
    cell.Get<one_skill_show_prefab>().LoadSkillShow_zhudong(skill);
}
void Show(Object& cell, const Ref<Skill::Skill_BeiDong>& skill) {
    cell.Get<one_skill_show_prefab>().LoadSkillShow_beidong(skill);
}
void Show(Object& cell, const Ref<Skill::Skill_JunTuan>& skill) {
    cell.Get<one_skill_show_prefab>().LoadSkillShow_juntuan(skill);
}

std::string Describe(const Skill::Skill_ZhuDong& skill) {
    return SkillManager::GetInstrance().GetSkill_SkillZhuDongShowName(skill, true);
}
std::string Describe(const Skill::Skill_BeiDong& skill) {
    return SkillManager::GetInstrance().GetSkill_SkillBeiDongShowName(skill, true);
}
std::string Describe(const Skill::Skill_JunTuan& skill) {
    return SkillManager::GetInstrance().GetSkill_SkillJunTuanShowName(skill, true);
}

}  // namespace

void Panel_SkillSelect::LoadSkillSelect_zhudong(const List<Ref<Skill::Skill_ZhuDong>>& list_skill_,
                                                Callback<Skill::Skill_ZhuDong> callback_,
                                                const std::string& currTitle) {
    AudioManager::PlayYinXiao(YinXiao::翻书轻);
    Load(list_skill_, std::move(callback_), currTitle, "全部,伤害,治疗,增益,减益,召唤,护盾,法力,特殊", kAll);
}

void Panel_SkillSelect::LoadSkillSelect_beidong(const List<Ref<Skill::Skill_BeiDong>>& list_skill_,
                                                Callback<Skill::Skill_BeiDong> callback_, const std::string& currTitle,
                                                const std::string& currSkillType_) {
    Load(list_skill_, std::move(callback_), currTitle,
         "全部,加成,战斗,特殊,光环,装备词缀,种族被动,副本异象,技能升阶,其它", currSkillType_);
}

void Panel_SkillSelect::LoadSkillSelect_juntuan(const List<Ref<Skill::Skill_JunTuan>>& list_skill_,
                                                Callback<Skill::Skill_JunTuan> callback_,
                                                const std::string& currTitle) {
    Load(list_skill_, std::move(callback_), currTitle, kAll, kAll);
}

template <class Skill>
void Panel_SkillSelect::Load(const List<Ref<Skill>>& list, Callback<Skill> callback, const std::string& title,
                             const char* types, const std::string& type) {
    text_title->SetText(title);
    currSkillType = type;
    currSkillZhiYe = kAll;
    currKey = currSelectId = "";
    text_btn_key->SetText("无关键字");
    loadSkillList = [=, this](bool isGuiLingIndex) {
        List<Ref<Skill>> fitting;
        for (const auto& skill : list)
            if (Fits(*skill) && skill->SName.find(currKey) != Text::npos) fitting.push_back(skill);
        if (fitting.empty()) text_show->setCurrTextShow("未选中任何技能！");
        class_fenye->LoadFenYeMessage<Ref<Skill>>(
            fitting, [=, this](const List<Ref<Skill>>& page) { LoadPage(page, callback); }, isGuiLingIndex);
    };
    LoadFilters(types);
    loadSkillList(true);
}

template <class Skill>
void Panel_SkillSelect::LoadPage(const List<Ref<Skill>>& page, const Callback<Skill>& callback) {
    if (currSelectId.empty() && !page.empty()) currSelectId = page[0]->SId;
    FillList(*tran_content, "Prefabs/Main/one_skill_select_prefab", page, [&](Object& cell, const Ref<Skill>& skill) {
        Object& show = cell.Child("one_skill_show_prefab");
        Show(show, skill);
        const bool isSelect = skill->SId == currSelectId;
        show.Child("Image_select").SetActive(isSelect);
        if (isSelect) text_show->setCurrTextShow(Describe(*skill));
        MyOnClick(show, [this, id = skill->SId] {
            currSelectId = id;
            loadSkillList(false);
        });
        MyOnClick(cell.Child("Image_choose"), [this, skill, callback] {
            callback(skill);
            Close();
        });
    });
}

// --- Filters ---

void Panel_SkillSelect::LoadFilters(const char* types) {
    const auto choose = [this](std::string& filter) {
        return [this, &filter](const std::string& value) {
            AudioManager::PlayYinXiao(YinXiao::翻书重);
            filter = value;
            loadSkillList(true);
        };
    };
    class_skillType->LoadButtonGroup(MyTool::GetStringListByStr(types), choose(currSkillType), currSkillType);
    List<Text> professions = HeroManager::GetInstrance().GetHeroZhiYeAll(true);  // begins with "全部"
    professions.insert(professions.begin() + 1, kNone);
    class_zhiye->LoadButtonGroup(professions, choose(currSkillZhiYe), currSkillZhiYe);
    MyOnClick(*btn_key, [this] {
        Open<Panel_GetInputMsg>().LoadGetInputMsg(
            [this](const std::string& key) {
                currKey = key;
                text_btn_key->SetText(key.empty() ? "无关键字" : Amber(key));
                loadSkillList(true);
            },
            currKey, "输入关键字");
    });
}

bool Panel_SkillSelect::Fits(const Skill::Skill_ZhuDong& skill) const {
    if (currSkillType != kAll && skill.SSort != currSkillType) return false;
    return currSkillZhiYe == kAll || skill.SXianDingZhiYe == (currSkillZhiYe == kNone ? "" : currSkillZhiYe);
}

bool Panel_SkillSelect::Fits(const Skill::Skill_BeiDong& skill) const {
    if (currSkillType != kAll && skill.SType != currSkillType) return false;
    if (currSkillZhiYe == kAll) return true;
    const bool isForNone = currSkillZhiYe == kNone;
    if (!skill.SXianDing_other.empty() && (isForNone || skill.SXianDing_skill.empty()))
        return skill.SXianDing_other == currSkillZhiYe;
    if (skill.SXianDing_other == currSkillZhiYe || skill.SXianDing_skill.empty()) return true;
    // What enhances a skill is for those who can learn it.
    if (skill.SXianDing_skill == "变形") return currSkillZhiYe == "德鲁伊";
    const auto enhanced = Skill_BaseManager::GetInstrance().CreateSkill_ZhuDongByName(skill.SXianDing_skill, 1);
    if (!enhanced) return true;
    return isForNone ? enhanced->SXianDingZhiYe.empty() : enhanced->SXianDingZhiYe == currSkillZhiYe;
}

// --- Dreams ---

void Panel_FeiCuiSkillList::LoadFeiCuiSkillList(const std::string& feicuiSkillStr,
                                                std::function<void(const Ref<Skill::Skill_BeiDong>&)> callback) {
    constexpr int kPlaces = 5;
    AudioManager::PlayYinXiao(YinXiao::翻书轻);
    List<Ref<Skill::Skill_BeiDong>> kept = SkillManager::GetInstrance().JieXiSkillBeiDongStr(feicuiSkillStr);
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
