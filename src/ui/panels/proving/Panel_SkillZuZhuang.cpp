/*
 * Edits the enhancements of one active skill in place. LoadSkillZuZhuang keeps the skill and the
 * callback and sets up the command buttons, then draws the places through LoadSkillBeiDongList.
 * Clicks in the cells add or remove through SkillManager, always on currSObj, so the caller's
 * skill changes before anything is submitted.
 */
#include "ui/panels/proving/Panel_SkillZuZhuang.h"

#include "core/Tints.h"
#include "game/Kinds.h"
#include "game/skills/SkillNames.h"
#include "game/skills/SkillZuZhuang.h"
#include "model/Skill.h"
#include "ui/panels/skills/Panel_SkillSelect.h"

const Register<Panel_SkillZuZhuang> registered;

void Panel_SkillZuZhuang::LoadSkillZuZhuang(const Ref<Skill_ZhuDong>& currSObj_,
                                            const OrderedMap<std::string>& dic_menu, Callback callback_) {
    currSObj = currSObj_;
    callback = std::move(callback_);
    auto entry = dic_menu.begin();
    for (Object* button : {&*btn_menu1, &*btn_menu2, &*btn_menu3}) {
        // Buttons beyond the last command are hidden; the test after it keeps the end iterator
        // from being read. Two commands leave btn_menu3 hidden.
        button->SetActive(entry != dic_menu.end());
        if (entry == dic_menu.end()) continue;
        const auto& [key, label] = *entry;
        button->Get<Label>("Text").SetText(label);
        // The key is copied into the handler, because the click comes after dic_menu may be gone.
        MyOnClick(*button, [this, key = std::string(key)] { DoClickEvent(key); });
        ++entry;
    }
    text_show->setCurrTextShow(SkillManager::GetSkill_SkillZhuDongShowName(*currSObj, true));
    skill.Draw();
}

void Panel_SkillZuZhuang::LoadSkillBeiDongList() {
    List<Ref<Skill_BeiDong>> places = SkillManager::GetZengQiangListShow(*currSObj);
    // Pads the list with null up to the number of places: one enhancement and three places give
    // one filled cell and two empty ones.
    places.resize(size_t(SkillManager::GetZengQiangCount(*currSObj)));
    FillList(*tran_content_beidong, "Prefabs/Main/one_skill_change_prefab", places,
             [this](Object& cell, const Ref<Skill_BeiDong>& passive) {
                 cell.Get<Label>("comText").SetText(
                     passive ? SkillManager::GetSkill_SkillBeiDongShowName(*passive, true) : Str(Pale("未配置技能")));
                 // A place offers either choosing or removing, depending on whether it is filled.
                 cell.Child("Image_select").SetActive(!passive);
                 cell.Child("Image_del").SetActive(bool(passive));
                 MyOnClick(cell.Child("Image_select"), [this] { SelectSkill(); });
                 MyOnClick(cell.Child("Image_del"), [this, passive] {
                     AudioManager::PlayYinXiao(YinXiao::翻书轻);
                     SkillManager::DelZengQiang(*currSObj, passive);
                 });
             });
}

void Panel_SkillZuZhuang::SelectSkill() {
    Open<Panel_SkillSelect>().LoadSkillSelect_beidong(
        SkillManager::GetZengQiangListCanAdd(*currSObj),
        [this](const Ref<Skill_BeiDong>& passive) { SkillManager::AddZengQiang(*currSObj, passive); }, "技能选择",
        std::string(SkillType::技能升阶));
}

void Panel_SkillZuZhuang::DoClickEvent(const std::string& menuName) {
    // The keys decide, not the labels, which may carry colour; a key other than these two does
    // nothing.
    if (menuName == "清除重选") {
        Ask(Str("确定要", Red("清除技能并重新选取"), "吗？"), [this] {
            AudioManager::PlayYinXiao(YinXiao::翻书重);
            SkillManager::ClearZengQiang(*currSObj);
        });
    } else if (menuName == "提交结果") {
        AudioManager::PlayYinXiao(YinXiao::点击);
        // The callback gets a new skill built from currSObj, not currSObj itself.
        callback(SkillManager::CreateSkillByZengQiang(*currSObj));
        Close();
    }
}
