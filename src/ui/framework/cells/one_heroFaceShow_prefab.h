// A portrait.
#pragma once

#include "ui/framework/BaseMonoBehaviour.h"

class one_heroFaceShow_prefab : public BaseMonoBehaviour {
public:
    void LoadHeroFaceShow(const std::string& img_no, bool isSelect = false);

private:
    Child<Object> tran_showSelect{this, "Image_select"};
    Child<Image> tran_showHero{this, "Image_hero"};
};
