// One skill slot: an active skill by its picture, any other by its name.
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

private:
    void ShowPicture(const std::string& path, bool isJinYong);  // the empty path: only the lock, if any
    void ShowTexts(const std::string& inside, const std::string& below, const std::string& zhiYe, bool isSelect);

    Child<Object> tran_showType{this, "Image"};
    Child<Object> tran_plus{this, "Image_plus"};
    Child<Image> tran_showImg{this, "Image_show"};
    Child<Object> tran_lock{this, "Image_show/Image_lock"};
    Child<Label> text_biaoqian{this, "Image/comText"};
    Child<Label> text_skillName{this, "comText"};
    Child<Label> text_skillName2{this, "Image_names/comText2"};
    Child<Label> text_showZhiYe{this, "Image_names/comText_zhiye"};
    Child<Object> tran_select{this, "Image_select"};
};
