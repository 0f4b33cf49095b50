// Combinations of passives that were won: each can be carried by one of the company.
#pragma once

#include "ui/framework/BaseMonoBehaviour.h"
#include "ui/framework/Shows.h"

class Panel_SkillZuHe : public BaseMonoBehaviour {
public:
    void LoadSkillZuHe();

private:
    void LoadZuHe(Object& cell, const Skill_ZuHe& zuHe);
    void GaiMing(const Skill_ZuHe& zuHe);
    void DiuQi(const Skill_ZuHe& zuHe);
    void PeiZhi(const Text& zId);
    void Changed();

    Child<Label> text_showCount{this, "Image_msg/comText_maxCount"};
    Child<Object> tran_none{this, "Image_msg/comText_none"};
    Child<Object> tran_content{this, "Scroll View/Viewport/Content"};
    Shows<&CunDang::list_skillzuhe, &CunDang::list_HeroSave> slot{this, [this] { LoadSkillZuHe(); }};
};
