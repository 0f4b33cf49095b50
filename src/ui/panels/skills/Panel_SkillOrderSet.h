// In which order a hero tries its active skills, and which of them stay unused.
#pragma once

#include "ui/framework/BaseMonoBehaviour.h"

class Panel_SkillOrderSet : public Sheet {
public:
    void LoadSkillOrderSet(const Ref<Hero>& hObj_);  // the order is kept when the panel closes

private:
    void LoadSkillList();
    void LoadSkill(Object& row, size_t place);
    void Swap(size_t upper);
    void ClosePanel();

    Ref<Hero> hObj;
    List<Ref<Skill_ZhuDong>> list_skill_zhudong;

    Child<Label> text_msg{this, "Image_msg/comText"};
    Child<Image> img_ren{this, "Image_ren"};
    Child<Object> tran_content{this, "Scroll View/Viewport/Content"};
    Child<Button> btn_close{this, kClose};
    Child<Button> btn_huifudefault{this, "comButton_huifu"};
};
