// A broth that brings one of the company nearer to what it could be.
#pragma once

#include "ui/framework/Shows.h"
#include "ui/framework/bench/comPriceButton.h"

class Panel_ChongZhiZiZhi : public BaseMonoBehaviour {
public:
    void LoadChongZhiZiZhi();

private:
    void Show();
    void OpenHero();
    void DoSelectHero();

    Text currSelectHero;  // empty: nobody yet

    Child<Label> text_count{this, "Image_count/comText"};
    Child<Button> btn_heroselect{this, "Image_one_select"};
    Child<Object> tran_back{this, "Image_one_select/Image_back"};
    Child<Image> tran_heroshow{this, "Image_one_select/Image_heroFace"};
    Child<Label> text_showZiZhi{this, "Image_msg/comText_showZiZhi"};
    Child<comPriceButton> btn_hetang{this, "comButton_hetang"};
    Shows<&CunDang::list_HeroSave, &CunDang::list_goods_baoguo> company{this, [this] { Show(); }};
};
