// The stable: seven meals make a beast of the company a mount.
#pragma once

#include "engine/Slider.h"
#include "ui/framework/BaseMonoBehaviour.h"
#include "ui/framework/Shows.h"

class Panel_PeiYangZuoQi : public BaseMonoBehaviour {
public:
    void OnCreate() override;
    void LoadPeiYangZuoQi();

private:
    void Show();
    void ShowMeal(Object& row, const ZuoQiPeiYangModelRecord& meal);

    void DoSelectYeShou();
    void Feed();
    void Feed(bool isGaoJi);
    void TryEnd();  // once all meals are eaten

    Child<Button> btn_hero{this, "Image_heroShow"};
    Child<Image> img_hero{this, "Image_heroShow/Image_hero"};
    Child<Object> text_hint{this, "Image_heroShow/comText"};
    Child<Label> text_heroMsg{this, "Image_msg/comText"};
    Child<Slider> slider_peiyang{this, "Image_msg/comSlider"};
    Child<Object> tran_content{this, "Image_meals"};
    Shows<&CunDang::currZuoQiPeiYangObj, &CunDang::list_HeroSave, &CunDang::list_goods_baoguo,
          &CunDang::list_goods_cangku>
        training{this, [this] { Show(); }};
};
