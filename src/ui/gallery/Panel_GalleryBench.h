// The workshops' bench in every craft, with what lies on it and below it.
#pragma once

#include "ui/framework/bench/comCaiLiao.h"
#include "ui/framework/bench/comGongZuoTai.h"
#include "ui/framework/bench/comKongWeiLian.h"
#include "ui/framework/bench/comPriceButton.h"
#include "ui/framework/widgets/Pages.h"

class Panel_GalleryBench : public BaseMonoBehaviour {
public:
    void OnCreate() override;

private:
    void LoadChosen(const Ref<Goods>& gObj);

    Ref<Goods> chosen;
    float made = 0.55f;

    Child<comGongZuoTai> bench{this, "bench"};
    Child<comCaiLiao> materials{this, "materials"};
    Child<comPriceButton> btn_make{this, "comButton_make"};
    Child<comButton_withSelect2> btn_type{this, "comButton_gType"};
    Child<comButton_withSelect2> btn_level{this, "comButton_gLevel"};
    Pages<Ref<Goods>> pages{this};
};

// The other benches, one below the other.
class Panel_GalleryBenches : public BaseMonoBehaviour {
public:
    void OnCreate() override;

private:
    Child<Object> benches{this, "Scroll View/Viewport/Content"};
    Child<comKongWeiLian> sockets{this, "Scroll View/Viewport/Content/sockets"};
    Child<comKongWeiLian> combo{this, "Scroll View/Viewport/Content/combo"};
    Child<comPriceButton> btn_break{this, "Scroll View/Viewport/Content/comButton_break"};
    Child<Object> line{this, "Scroll View/Viewport/Content/line"};
};
