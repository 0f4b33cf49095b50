#include "ui/framework/cells/one_skill_show_prefab.h"

#include "core/Lookup.h"
#include "core/Tints.h"
#include "game/Kinds.h"
#include "game/skills/SkillNames.h"
#include "model/Skill.h"

namespace {

const Register<one_skill_show_prefab> registered;

const std::string kNone = Grey("无技能");

std::string_view TagOf(std::string_view type) {
    using namespace SkillType;
    static constexpr std::pair<std::string_view, std::string_view> tags[] = {
        {特殊, "特"}, {技能升阶, "技"}, {光环, "环"}, {装备词缀, "词"}};
    return Lookup(tags, type, "被");
}

}  // namespace

std::string one_skill_show_prefab::PictureOf(const Skill_BeiDong& skill) {
    return Str("Passive/", skill.SType, "/", skill.SName);
}
std::string one_skill_show_prefab::PictureOf(const Skill_JunTuan& skill) { return Str("Legion/", skill.SName); }

void one_skill_show_prefab::LoadSkillShow_pugong(bool isJinYong) {
    tran_showType->SetActive(false);
    ShowPicture("Img_Skill/普攻攻击", isJinYong);
    ShowTexts("", "普攻", "", false);
}

void one_skill_show_prefab::LoadSkillShow_zhudong(const Ref<Skill_ZhuDong>& sObj, bool isSelect, bool showZhiYe) {
    tran_showType->SetActive(false);
    if (!sObj) {
        ShowPicture("", false);
        return ShowTexts(kNone, "", "", isSelect);
    }
    ShowPicture("Img_Skill/" + sObj->SImg_no, sObj->SIsJinYong == 1);
    ShowTexts("", SkillManager::GetSkill_SkillZhuDongShowName(*sObj, false), showZhiYe ? sObj->SXianDingZhiYe : "",
              isSelect);
}

void one_skill_show_prefab::LoadSkillShow_beidong(const Ref<Skill_BeiDong>& sObj, bool isSelect) {
    ShowPicture("", sObj && sObj->SIsJinYong == 1, sObj ? PictureOf(*sObj) : "");
    tran_showType->SetActive(true);
    text_biaoqian->SetText(sObj ? Str(Navy(TagOf(sObj->SType))) : "");
    ShowTexts(sObj ? SkillManager::GetSkill_SkillBeiDongShowName(*sObj, false) : kNone, "", "", isSelect);
}

void one_skill_show_prefab::LoadSkillShow_juntuan(const Ref<Skill_JunTuan>& sObj, bool isSelect) {
    tran_showType->SetActive(false);
    ShowPicture("", sObj && sObj->SIsJinYong == 1, sObj ? PictureOf(*sObj) : "");
    ShowTexts(sObj ? SkillManager::GetSkill_SkillJunTuanShowName(*sObj, false) : kNone, "", "", isSelect);
}

void one_skill_show_prefab::LoadPicture(const std::string& path, const std::string& name) {
    tran_showType->SetActive(false);
    ShowPicture(path, false);
    ShowTexts("", name, "", false);
}

void one_skill_show_prefab::ShowPicture(const std::string& path, bool isJinYong, const std::string& sign) {
    img_sign->SetPicture(sign);
    tran_showImg->GetObject().SetActive(!path.empty() || isJinYong);
    tran_showImg->SetPicture(path);
    tran_lock->SetActive(isJinYong);
}

void one_skill_show_prefab::ShowTexts(const std::string& inside, const std::string& below, const std::string& zhiYe,
                                      bool isSelect) {
    tran_plus->SetActive(inside == kNone);
    text_skillName->SetText(inside);
    text_skillName2->SetText(below);
    text_showZhiYe->SetText(zhiYe);
    text_showZhiYe->GetObject().SetActive(!zhiYe.empty());
    tran_select->SetActive(isSelect);
}
