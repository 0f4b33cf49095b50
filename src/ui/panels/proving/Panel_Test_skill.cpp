/*
 * Lists active skills and shows the full text of the chosen one. LoadSkillTest builds the skills
 * once, and the choice is kept as a name, by which LoadCurrObjShow and Reset find the skill in
 * list_zhudong.
 */
#include "ui/panels/proving/Panel_Test_skill.h"

#include <algorithm>

#include "catalogues/Skill_BaseManager.h"
#include "game/skills/SkillNames.h"
#include "model/Skill.h"
#include "ui/framework/cells/one_skill_show_prefab.h"

const Register<Panel_Test_skill> registered;

constexpr int kLevel = 10;

void Panel_Test_skill::LoadSkillTest() {
    list_zhudong = {};
    for (const Text& name : Skill_BaseManager::CreateSkill_ZhuDongNameListByType("全部"))
        if (const auto skill = Skill_BaseManager::CreateSkill_ZhuDongByName(name, kLevel))
            list_zhudong.push_back(skill);
    // Needs at least one skill in the list.
    currSName = list_zhudong.at(0)->SName;
    LoadSkillList();
    MyOnClick(*btn_chongzhi, [this] { Reset(); });
}

void Panel_Test_skill::LoadSkillList() {
    FillList(*tran_content_skill, "Prefabs/Main/one_skill_show_prefab", list_zhudong,
             [this](Object& cell, const Ref<Skill_ZhuDong>& skill) {
                 cell.Get<one_skill_show_prefab>().LoadSkillShow_zhudong(skill, skill->SName == currSName);
                 MyOnClick(cell, [this, name = skill->SName] {
                     currSName = name;
                     // Fills the whole list again, so the mark moves from the old cell to the new
                     // one.
                     LoadSkillList();
                 });
             });
    LoadCurrObjShow();
}

void Panel_Test_skill::LoadCurrObjShow() {
    const auto skill = list_zhudong.Find(&Skill_ZhuDong::SName, currSName);
    text_msg->setCurrTextShow(SkillManager::GetSkill_SkillZhuDongShowName(*skill, true));
}

void Panel_Test_skill::Reset() {
    *std::ranges::find(list_zhudong, currSName, [](const auto& skill) { return skill->SName; }) =
        Skill_BaseManager::CreateSkill_ZhuDongByName(currSName, kLevel);
    // The new skill took the old one's place under the same name, so currSName still finds it.
    LoadCurrObjShow();
}
