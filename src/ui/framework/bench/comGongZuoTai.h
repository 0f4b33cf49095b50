// What lies on a workshop's bench. ui/look/BenchTemplates.xml tells how a screen is made of it.
#pragma once

#include "ui/framework/BaseMonoBehaviour.h"

class comGongZuoTai : public BaseMonoBehaviour {
public:
    // A thing, with a tag below it; null: the bare bench. `made` is how much of it there is: the rest is an outline.
    void LoadPiece(const Ref<Goods>& gObj, const std::string& tag = "", float made = 1);

    // The bench takes this much more of the screen, and the thing on it is larger: where little lies below.
    void Extend(float by);

    void Strike();  // its tool strikes once, and sparks fly

private:
    Child<Object> piece{this, "piece"};
    Child<Image> img_plan{this, "piece/Image_plan"};
    Child<Object> tran_made{this, "piece/made"};
    Child<Image> img_goods{this, "piece/made/Image_goods"};
    Child<Object> tran_tag{this, "nametag"};
    Child<Label> text_tag{this, "nametag/comText"};
    float ownHeight = 0;  // as its template tells; 0: not asked for yet
};
