#include "ui/panels/skills/Panel_SkillMsg.h"

#include "game/skills/SkillNames.h"
#include "model/Skill.h"

const Register<Panel_SkillMsg_chang> registeredChang;
const Register<Panel_SkillMsg_duan> registeredDuan;

void Panel_SkillMsg_chang::LoadSkillMessageChang(const Skill_ZhuDong& sObj_zhudong, const comButtonMenu::Menu& dic_menu,
                                                 comButtonMenu::Callback callback) {
    text_content->setCurrTextShow(SkillManager::GetSkill_SkillZhuDongShowName(sObj_zhudong, true));
    SetImageShow(*img_show, "Img_Skill/" + sObj_zhudong.SImg_no);
    menu->LoadMenu(*this, dic_menu, std::move(callback));
}

void Panel_SkillMsg_duan::LoadSkillMessageDuan(const std::string& msg, const comButtonMenu::Menu& dic_menu,
                                               comButtonMenu::Callback callback, const std::string& currTitle) {
    text_title->SetText(currTitle);
    text_content->setCurrTextShow(msg);
    menu->LoadMenu(*this, dic_menu, std::move(callback));
}
