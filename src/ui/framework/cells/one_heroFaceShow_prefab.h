// A portrait, or a name where there is none.
#pragma once

#include "ui/framework/BaseMonoBehaviour.h"

class one_heroFaceShow_prefab : public BaseMonoBehaviour {
public:
    void LoadHeroFaceShow(const std::string& hNameShow = "", const std::string& img_no = "", bool isSelect = false);
    void SetSelectOrNot(bool isSelect = false) { tran_showSelect->SetActive(isSelect); }

private:
    Child<Object> tran_showSelect{this, "Image_select"};
    Child<Image> tran_showHero{this, "Image_hero"};
    Child<Label> text_showName{this, "comText"};
};
