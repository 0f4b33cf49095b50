// One skill slot: its picture and its name.
#pragma once

#include "ui/framework/BaseMonoBehaviour.h"

class one_skill_show_prefab : public BaseMonoBehaviour {
public:
    void LoadSkillShow_pugong(bool isJinYong);
    // Null: an empty slot.
    void LoadSkillShow_zhudong(const Ref<Skill_ZhuDong>& sObj, bool isSelect = false, bool showZhiYe = true);
    void LoadSkillShow_beidong(const Ref<Skill_BeiDong>& sObj, bool isSelect = false);
    void LoadSkillShow_juntuan(const Ref<Skill_JunTuan>& sObj, bool isSelect = false);
    void LoadPicture(const std::string& path, const std::string& name);  // what is no skill

    static std::string PictureOf(const Skill_BeiDong& skill);
    static std::string PictureOf(const Skill_JunTuan& skill);

private:
    // The empty path: only the lock, if any, and the sign of a passive or of a skill of the legion.
    void ShowPicture(const std::string& path, bool isJinYong, const std::string& sign = "");
    void ShowTexts(const std::string& inside, const std::string& below, const std::string& zhiYe, bool isSelect);

    Child<Object> tran_showType{this, "Image"};
    Child<Object> tran_plus{this, "Image_plus"};
    Child<Image> img_sign{this, "Image_sign"};
    Child<Image> tran_showImg{this, "Image_show"};
    Child<Object> tran_lock{this, "Image_show/Image_lock"};
    Child<Label> text_biaoqian{this, "Image/comText"};
    Child<Label> text_skillName{this, "comText"};
    Child<Label> text_skillName2{this, "Image_names/comText2"};
    Child<Label> text_showZhiYe{this, "Image_names/comText_zhiye"};
    Child<Object> tran_select{this, "Image_select"};
};
