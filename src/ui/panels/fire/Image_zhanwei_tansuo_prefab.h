// Where the heroes of a run stand in its next battle.
#pragma once

#include <array>

#include "engine/Slider.h"
#include "model/Fwd.h"
#include "ui/framework/widgets/ZhanWeiGrid.h"

class one_zhanwei_tansuo_prefab : public ZhanWeiToken {
public:
    void LoadOneZhanWei(const Hero& hObj, const TanSuo& run, float high);  // its whole figure; 0: its face

private:
    Child<Image> img_ditan{this, "Image_ditan"};
    Child<Image> img_heroFace{this, "Image_heroFace"};
    Child<Label> text_hName{this, "Image_hName/comText"};
    Child<Object> tran_guanghuan{this, "Image_guanghuan"};
    Child<Object> tran_shouhu{this, "Image_shouhu"};
    Child<Object> tran_siwang{this, "Image_siwang"};
    Child<Slider> slider_xue{this, "comSlider_xue"};
    Child<Slider> slider_lan{this, "comSlider_lan"};
};

class Image_zhanwei_tansuo_prefab : public ZhanWeiGrid {
public:
    Image_zhanwei_tansuo_prefab() : ZhanWeiGrid({20, 30, 362, 315}) {}
    void LoadZhanWei(const Ref<TanSuo>& run_, const std::function<void(const Ref<Hero>&)>& callback_click);
    float GetTopPositionByZuoBiaoY(int row) const override;

private:
    using Rows = std::array<float, 4>;  // where each ends

    void Keep(ZhanWeiToken& token) override;  // for the run; a pet remembers it
    void LoadHeroes();
    Rows RowsFor(float high);
    float HeightOf(int row) const;

    Rows rows{};
    Ref<TanSuo> run;
};
