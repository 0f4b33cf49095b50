#include "ui/panels/skills/Panel_SkillOrderSet.h"

#include "core/AudioManager.h"
#include "core/Joined.h"
#include "core/Tints.h"
#include "game/heroes/HeroBuild.h"
#include "game/heroes/HeroNames.h"
#include "game/heroes/HeroSaveSkills.h"
#include "game/skills/SkillNames.h"
#include "model/Hero.h"
#include "model/Skill.h"
#include "ui/panels/heroes/Panel_HeroMsg.h"
#include "ui/panels/skills/Panel_SkillMsg.h"

const Register<Panel_SkillOrderSet> registered;

void Panel_SkillOrderSet::LoadSkillOrderSet(const Ref<Hero>& hObj_) {
    hObj = hObj_;
    list_skill_zhudong.clear();
    for (const auto& skill : hObj->HSkillList_ZhuDong)
        if (skill->SIsJinYong == 0) list_skill_zhudong.push_back(skill);
    text_msg->SetText(Str("当前随从：", HeroManager::GetHeroShowName(*hObj, true),
                          "\n提示：治疗和特殊类技能只会在合适的时机释放\n提示：按从上到下的顺序依次判定，"
                          "基于战斗时的气力和CD形成技能循环，最下面的可能永远座冷板凳"));
    SetImageShow(*img_ren, "Standing/" + hObj->HImg_face);
    LoadSkillList();
    btn_close->SetHandler([this] { ClosePanel(); });
    MyOnClick(*btn_huifudefault, [this] {
        Ask(Str("确定要", Red("恢复成默认设置"), "吗？"), [this] {
            AudioManager::PlayYinXiao(YinXiao::打造);
            HeroManager::SetSkillZhuDongOrder(hObj->HId, "");
            Open<Panel_SkillOrderSet>().LoadSkillOrderSet(HeroManager::GetHeroObjByHId(hObj->HId));
            OpenWaringForm("已恢复到默认设置！");
        });
    });
}

void Panel_SkillOrderSet::LoadSkillList() {
    size_t place = 0;
    FillList(*tran_content, "Prefabs/Main/one_skill_move_prefab", list_skill_zhudong,
             [&](Object& row, const auto&) { LoadSkill(row, place++); });
}

void Panel_SkillOrderSet::LoadSkill(Object& row, size_t place) {
    const Ref<Skill_ZhuDong> skill = list_skill_zhudong[place];
    const bool isJinYong = skill->SIsJinYong == 1;
    SetImageShow(row.Get<Image>("Image_skill"), "Img_Skill/" + skill->SImg_no);
    row.Child("Image_skill/Image_jinyong").SetActive(isJinYong);
    row.Get<Label>("comText_skillname").SetText(SkillManager::GetSkill_SkillZhuDongShowName(*skill, false));
    row.Child("comButton_up").SetActive(place > 0);
    row.Child("comButton_down").SetActive(place + 1 < list_skill_zhudong.size());
    row.Get<Label>("comButton_jinyong/Text").SetText(isJinYong ? "启 用" : Str(Tinted("#CE0000", "禁 用")));

    MyOnClick(row.Child("comButton_up"), [=, this] { Swap(place - 1); });
    MyOnClick(row.Child("comButton_down"), [=, this] { Swap(place); });
    MyOnClick(row.Child("comButton_jinyong"), [=, this] {
        AudioManager::PlayYinXiao(YinXiao::开关);
        HeroManager::SwitchSkill(hObj->HId, *skill);
        Beside<Panel_HeroMsg>().Reload();
        LoadSkillList();
    });
    MyOnClick(row, [=, this] { Open<Panel_SkillMsg_chang>().LoadSkillMessageChang(*skill); });
}

void Panel_SkillOrderSet::Swap(size_t upper) {
    AudioManager::PlayYinXiao(YinXiao::包裹翻动);
    std::swap(list_skill_zhudong[upper], list_skill_zhudong[upper + 1]);
    LoadSkillList();
}

void Panel_SkillOrderSet::ClosePanel() {
    HeroManager::SetSkillZhuDongOrder(hObj->HId, Joined(list_skill_zhudong, ",", &Skill_ZhuDong::SName));
    Beside<Panel_HeroMsg>().Reload();
    Close();
}
