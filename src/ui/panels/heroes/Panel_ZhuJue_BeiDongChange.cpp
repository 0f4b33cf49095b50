#include "ui/panels/heroes/Panel_ZhuJue_BeiDongChange.h"

#include "core/Tints.h"
#include "game/heroes/HeroRoster.h"
#include "game/heroes/HeroSaveSkills.h"
#include "game/skills/SkillNames.h"
#include "game/skills/SkillStrings.h"
#include "model/Hero_save.h"
#include "model/Skill.h"
#include "ui/framework/cells/one_skill_show_prefab.h"
#include "ui/panels/skills/Panel_SkillSelect.h"

namespace {
const Register<Panel_ZhuJue_BeiDongChange> registered;
}  // namespace

void Panel_ZhuJue_BeiDongChange::LoadQianChengChanHui() {
    const auto hero = HeroManager::GetHeroSaveZhuJue();
    img_hero->SetPicture("Standing/" + hero->HImg_face);
    const auto known = SkillManager::JieXiSkillBeiDongStr(hero->HSkill_BeiDoneStr);
    for (size_t place = 0; const auto& slot : tran_skillList->Children()) {
        const auto skill = place < known.size() ? known[place] : nullptr;
        slot->Get<Image>("Image_picture").SetPicture(skill ? one_skill_show_prefab::PictureOf(*skill) : "look/plus");
        slot->Child("Image_picture").SetAlpha(skill ? 1 : 0.3f);
        slot->Get<Label>("comText").SetText(skill ? SkillManager::GetSkill_SkillBeiDongShowName(*skill, true)
                                                  : Str(Pale("无技能")));
        MyOnClick(slot->Child("Image_select"), [=, this] { SelectSkill(place); });
        ++place;
    }
}

void Panel_ZhuJue_BeiDongChange::SelectSkill(size_t place) {
    Open<Panel_SkillSelect>().LoadSkillSelect_beidong(
        HeroManager::GetChanHuiList(place),
        [place](const auto& skill) {
            HeroManager::ChanHui(place, skill);
            AudioManager::PlayYinXiao(YinXiao::翻书轻);
            AudioManager::PlayYinXiao(YinXiao::打造);
        },
        "技能选择");
}
