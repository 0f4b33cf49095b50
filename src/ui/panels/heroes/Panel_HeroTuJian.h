// The bestiary: whoever the player has beaten, by race and by map.
#pragma once

#include "ui/framework/Shows.h"
#include "ui/framework/widgets/Pages.h"
#include "ui/framework/widgets/comScrollText.h"

class Panel_HeroTuJian : public BaseMonoBehaviour {
public:
    void LoadHeroTuJian();

private:
    void LoadChangJing();

    Child<Image> img_changjing{this, "Canvas/com_background_content/Image_scene"};
    Child<Image> img_hero1{this, "Image_hero1"}, img_hero2{this, "Image_hero2"}, img_hero3{this, "Image_hero3"};
    Child<comButton_withSelect2> class_sort{this, "comButton_withSelect2_sort"};
    Child<comButton_withSelect2> class_map{this, "comButton_withSelect2_map"};
    Pages<Ref<HTuJianModel>> pages{this};
    Shows<&CunDang::list_tujian> models{this, [this] {
                                            LoadChangJing();
                                            pages.Show(kSamePage);
                                        }};
};

// One of them in its land: what it is like, where it lives and what it can do. Others than the bestiary may open it,
// with an entry that they make.
class Panel_HeroTuJian_ShowMsg : public Sheet {
public:
    void loadHeroTuJianMsg(const HTuJianModel& hObj_tujian_);
    std::optional<YinXiao> OpeningSound() const override { return {}; }

private:
    void LoadMsg(const Hero_base& base);
    void LoadQuYu(const HTuJianModel& known);
    void LoadSkill(const Hero_base& base);

    Child<Label> text_title{this, kTitle};
    Child<Image> img_changjing{this, "Canvas/com_background_content/Image_scene"};
    Child<Image> img_show{this, "Image_show/Image_heroFace"};
    Child<Label> text_msg{this, "Image_msg/comText"};
    Child<Object> tran_zizhi{this, "Image_zizhi"};
    Child<comScrollText> text_show{this, "comScrollText_withborder/comScrollText"};
    Child<Object> tran_content_quyu{this, "Scroll View_quyu/Viewport/Content"};
    Child<Object> tran_content_skill{this, "Scroll View_skill/Viewport/Content"};
};
