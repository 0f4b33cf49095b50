// Everything about one unit of the battle, friend or foe, as it is at this moment.
#pragma once

#include "battle/Fire.h"
#include "engine/Slider.h"
#include "ui/framework/cells/one_heroFaceShow_prefab.h"
#include "ui/framework/widgets/comScrollText.h"

class Panel_HeroMsg_fire : public Sheet {
public:
    void LoadHeroMsgFire(const Unit& unit);

    static std::string GetShuXingStrByTiaoJian(std::string_view shuxingName, float val_curr, float val_ewai);

private:
    void LoadPools(const Unit& unit);
    void LoadStateMsg(const Unit& unit);
    void LoadSkillMsg(const Unit& unit);

    Child<Label> text_showTitle{this, "Canvas/com_background_content/comTitle/comText"};
    Child<one_heroFaceShow_prefab> class_showHeroFace{this, "Image_msg/one_heroFaceShow_prefab"};
    Child<Label> text_showWuXing{this, "Image_msg/Image_wuxing/comText"};
    Child<Label> text_showMsg{this, "Image_msg/comText_msg"};
    Child<Slider> slider_xue{this, "Image_msg/comSlider_xue"};
    Child<Slider> slider_dun{this, "Image_msg/comSlider_dun"};
    Child<Slider> slider_lan{this, "Image_msg/comSlider_lan"};
    Child<Object> tran_zizhi{this, "Image_msg/Image_zizhi"};
    Child<comScrollText> text_showShuXing{this, "Image_shuxing/comScrollText"};
    Child<Object> tran_content_stat{this, "Scroll View_stat/Viewport/Content"};
    Child<Button> btn_stat_detail{this, "Image_statDetail"};
    Child<Object> tran_content_skill{this, "Scroll View_skill/Viewport/Content"};
};
