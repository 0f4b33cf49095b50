// The reserves in figures, and what fills them and heals the party.
#pragma once

#include "engine/Slider.h"
#include "ui/framework/BaseMonoBehaviour.h"
#include "ui/framework/Shows.h"
#include "ui/framework/widgets/comToggle.h"

class Image_ku_buji : public BaseMonoBehaviour {
public:
    void LoadKuBuJi();

private:
    void LoadKu();                // how full they are
    void TryAutoBuJi_ShouDong();  // heals the party from all
    void BuChong(int kuType);     // fills one from the bag

    Child<Button> img_zhezhao{this, "Image_zhezhao"};
    Child<Button> btn_guanbi{this, "Image_close"};
    Child<Slider> slider_xue{this, "comSlider_xue"};
    Child<Slider> slider_fali{this, "comSlider_fali"};
    Child<Slider> slider_jingli{this, "comSlider_jingli"};
    Child<Button> btn_xue{this, "comButton_xue"};
    Child<Button> btn_fali{this, "comButton_fali"};
    Child<Button> btn_jingli{this, "comButton_jingli"};
    Child<Button> btn_autobuji{this, "Image_autobuji"};
    Child<comToggle> toggle_youxianji{this, "comToggle_youxianji"};

    std::string currYouXianJi;
    Shows<&CunDang::currUserObj> ku{this, [this] { LoadKu(); }};
};
