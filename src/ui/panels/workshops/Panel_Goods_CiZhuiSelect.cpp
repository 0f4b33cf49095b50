#include "ui/panels/workshops/Panel_Goods_CiZhuiSelect.h"

#include "game/skills/SkillNames.h"
#include "model/Skill.h"

const Register<Panel_Goods_CiZhuiSelect> registered;

void Panel_Goods_CiZhuiSelect::LoadCiZhuiSelect(const List<Ref<Skill_BeiDong>>& list_cizhui,
                                                std::function<void(const Ref<Skill_BeiDong>&)> callback,
                                                const std::string& currTitle) {
    text_title->SetText(currTitle);
    FillList(*tran_content, "Prefabs/Main/one_skillzengqiang_select_prefab", list_cizhui,
             [&](Object& cell, const Ref<Skill_BeiDong>& ciZhui) {
                 cell.SetName(ciZhui->SName);
                 cell.Get<Label>("Image/comText").SetText(SkillManager::GetSkill_SkillBeiDongShowName(*ciZhui, true));
                 MyOnClick(cell.Child("Image"), [this, callback, ciZhui] {
                     AudioManager::PlayYinXiao(YinXiao::点击);
                     callback(ciZhui);
                     Close();
                 });
             });
}
