#include "ui/panels/skills/Panel_SkillZuHe.h"

#include "catalogues/Skill_BaseManager.h"
#include "core/Tints.h"
#include "game/heroes/HeroNames.h"
#include "game/heroes/HeroRoster.h"
#include "game/player/Action.h"
#include "game/skills/SkillNames.h"
#include "game/skills/SkillZuHe.h"
#include "model/Hero.h"
#include "model/Hero_save.h"
#include "model/Skill.h"
#include "ui/framework/cells/one_skill_show_prefab.h"
#include "ui/framework/dialogs/Panel_GetInputMsg.h"
#include "ui/panels/heroes/Panel_HeroSelect.h"

const Register<Panel_SkillZuHe> registered;

void Panel_SkillZuHe::LoadSkillZuHe() {
    const auto& owned = currCunDang.list_skillzuhe;
    text_showCount->SetText(Str("当前可拥有组合技能数量：", Blue(owned.size()), " / ", Amber(SkillManager::kMostZuHe)));
    tran_none->SetActive(owned.empty());
    FillList(*tran_content, "Prefabs/Main/one_skillZuHe_prefab", owned,
             [this](Object& cell, const auto& zuHe) { LoadZuHe(cell, *zuHe); });
}

void Panel_SkillZuHe::LoadZuHe(Object& cell, const Skill_ZuHe& zuHe) {
    const auto owner = HeroManager::GetHeroSaveById(zuHe.HId);
    cell.Get<Image>("Image_heroFace").SetPicture("Hero_Face/" + (owner ? std::string(owner->HImg_face) : "人型1"));
    cell.Child("Image_heroFace").SetAlpha(owner ? 1 : 0.25f);
    cell.Child("Image_owner").SetActive(bool(owner));
    if (owner) cell.Get<Label>("Image_owner/comText").SetText(HeroManager::GetHeroShowName(*owner, true));
    cell.Get<Label>("comText").SetText(Str("名称：", Purple(zuHe.ZName)));

    List<Ref<Skill_BeiDong>> passives;
    for (const auto& [name, level] : {std::pair(zuHe.ZSkillName_jiacheng, zuHe.ZSkillLevel_jiacheng),
                                      std::pair(zuHe.ZSkillName_zhandou, zuHe.ZSkillLevel_zhandou),
                                      std::pair(zuHe.ZSkillName_teshu, zuHe.ZSkillLevel_teshu)})
        if (const auto passive = name.empty() ? nullptr : Skill_BaseManager::CreateSkill_BeiDongByName(name, level))
            passives.push_back(passive);
    FillList(cell.Child("Content"), "Prefabs/Main/one_zuhebeidong_prefab", passives,
             [](Object& row, const auto& passive) {
                 row.Get<Image>("Image").SetPicture(one_skill_show_prefab::PictureOf(*passive));
                 row.Get<Label>("comText").SetText(SkillManager::GetSkill_SkillBeiDongShowName(*passive, true));
             });

    cell.Get<Image>("comButton_peizhi").SetPicture(owner ? "look/button" : "look/button_main");
    MyOnClick(cell.Child("comButton_rename"), [this, zuHe] { GaiMing(zuHe); });
    MyOnClick(cell.Child("comButton_diuqi"), [this, zuHe] { DiuQi(zuHe); });
    MyOnClick(cell.Child("comButton_peizhi"), [this, id = zuHe.ZId] { PeiZhi(id); });
}

void Panel_SkillZuHe::GaiMing(const Skill_ZuHe& zuHe) {
    const auto rename = [this, id = zuHe.ZId](const std::string& name) {
        SkillManager::ReName_SkillZuHe(id, name);
        Changed();
    };
    Open<Panel_GetInputMsg>().LoadGetInputMsg(rename, zuHe.ZName, "输入组合名称", {"中文", "数字"});
}

void Panel_SkillZuHe::DiuQi(const Skill_ZuHe& zuHe) {
    AskAndDo(Str("确定要", Red("删除当前组合"), "吗？"), {.act = [id = zuHe.ZId] { SkillManager::DelSkill_ZuHe(id); }},
             [this] { Changed(); });
}

// Nobody of the plan carries two.
void Panel_SkillZuHe::PeiZhi(const Text& zId) {
    auto heroes = HeroManager::GetHeroSaveListCurrFangAn();
    std::erase_if(heroes, [](const auto& hero) { return bool(SkillManager::GetSkillZuHeObjByHId(hero->HId)); });
    Open<Panel_HeroSelect>().LoadHeroSelect(
        heroes,
        [this, zId](const Ref<Hero>& hero) {
            SkillManager::PeiZhi_SkillZuHe(zId, hero->HId);
            Changed();
        },
        "当前方案里没有缺组合技能的随从");
}

// The list is drawn anew.
void Panel_SkillZuHe::Changed() {
    AudioManager::PlayYinXiao(YinXiao::打造);
    AudioManager::PlayYinXiao(YinXiao::翻书轻);
}
