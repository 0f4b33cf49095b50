// At the church the main character exchanges its passives, one by one.
#pragma once

#include "ui/framework/BaseMonoBehaviour.h"
#include "ui/framework/Shows.h"

class Panel_ZhuJue_BeiDongChange : public BaseMonoBehaviour {
public:
    void LoadQianChengChanHui();

private:
    void SelectSkill(size_t place);

    Child<Image> img_hero{this, "Image_heroFace"};
    Child<Object> tran_skillList{this, "Image_skill"};
    Shows<&CunDang::list_HeroSave> skills{this, [this] { LoadQianChengChanHui(); }};
};
