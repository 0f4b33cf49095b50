/*
 * Adds one skill of the trial to a list as a pooled cell and ties a tap on it to a message panel.
 * A ZhuDong skill is handed to its cell and panel as an object, any other kind as text. When the
 * catalogue returns no skill for the name, no cell is added.
 */
#include "ui/panels/xuemai/XueMaiSkill.h"

#include "catalogues/Skill_BaseManager.h"
#include "game/skills/SkillJiaCheng.h"
#include "game/skills/SkillNames.h"
#include "model/Skill.h"
#include "ui/framework/cells/one_skill_show_prefab.h"
#include "ui/panels/skills/Panel_SkillMsg.h"

void AddXueMaiSkill(BaseMonoBehaviour& panel, Object& content, XueMaiShiLian::Kind kind, const std::string& name,
                    int level, const comButtonMenu::Menu& menu, const comButtonMenu::Callback& callback) {
    const auto add = [&](auto fill, std::function<void()> tell) {
        Object& cell = BaseMonoBehaviour::CreateGameObj_fromPool("Prefabs/Main/one_skill_show_prefab", content);
        fill(cell.Get<one_skill_show_prefab>());
        BaseMonoBehaviour::MyOnClick(cell, std::move(tell));
    };
    if (kind == XueMaiShiLian::Kind::ZhuDong) {
        if (const auto skill = Skill_BaseManager::CreateSkill_ZhuDongByName(name, level)) {
            SkillManager::KeepFirstCost(*skill, XueMaiShiLian::GetZhiYe());
            // The fill runs at once and may borrow locals, but the tap comes later, so it copies
            // the skill, menu and callback, which may be temporaries of the caller. The panel is
            // held by reference and must outlive the cell.
            add([&](auto& cell) { cell.LoadSkillShow_zhudong(skill); },
                [=, &panel] { panel.Open<Panel_SkillMsg_chang>().LoadSkillMessageChang(*skill, menu, callback); });
        }
    } else if (const auto skill = Skill_BaseManager::CreateSkill_BeiDongByName(name, level, true)) {
        const std::string text = SkillManager::GetSkill_SkillBeiDongShowName(*skill, true);
        add(
            [&](auto& cell) {
                cell.LoadPicture(one_skill_show_prefab::PictureOf(*skill),
                                 SkillManager::GetSkill_SkillBeiDongShowName(*skill, false));
            },
            [=, &panel] { panel.Open<Panel_SkillMsg_duan>().LoadSkillMessageDuan(text, menu, callback, "技能信息"); });
    }
}
