#include "ui/panels/fire/Panel_showStatList.h"

#include "core/Tints.h"
#include "game/heroes/HeroNames.h"
#include "game/skills/SkillStates.h"
#include "model/Hero.h"
#include "model/Skill.h"

const Register<Panel_showStatList> registered;

void Panel_showStatList::LoadShowStateList(const Unit& unit) {
    std::string text =
        Str("当前随从：", HeroManager::GetHeroShowName(*unit.hero, true), "    关系：",
            Tinted(unit.side == Side::敌 ? "#AE0000" : "#006000", NameOf(unit.side)), "\n", std::string(45, '-'));
    const auto add = [&](const Skill_Stat& state) {
        text += "\n" + SkillManager::GetStateShowName(unit.GetShown(state), true);
    };
    for (const auto& state : unit.states) add(*state);
    for (const auto& state : unit.list_chixukouxue) add(state);
    text_showContent->setCurrTextShow(text);
}
