// Sends a companion away: who, to do what, where, and for how long.
#pragma once

#include "ui/framework/widgets/comButtonGroup.h"
#include "ui/framework/widgets/comToggle.h"

class Panel_PaiQian_Create : public BaseMonoBehaviour {
public:
    void OnCreate() override;
    void LoadPaiQianCreate();

    static std::string GetFengJing(const Text& kind, const Text& target);  // the landscape of an errand

private:
    void LoadSuiCongMsg();
    void LoadPaiQianType();
    void SetType(std::string_view kind);
    void LoadPaiQianMuBiao();
    List<Text> GetMuBiaoList() const;
    void SelectHero();
    void SetHero(const Ref<Hero>& hero);
    void DoPaiQian();

    Child<Image> img_changjing{this, "Canvas/com_background_content/Image_scene"};
    Child<Image> img_di{this, "Image_di"};  // what the target grows or lies in
    Child<Object> tran_mubiao{this, "Image_mubiao"};
    Child<Button> btn_showHero{this, "Image_showHero"};
    Child<Image> img_hero{this, "Image_showHero/Image"};
    Child<Object> tran_showNone{this, "Image_showHero/comText"};
    Child<Label> text_showHero{this, "comText"};
    Child<comButtonGroup_dongtai> btn_type{this, "comButtonGroup_type"};
    Child<Object> tran_content_mubiao{this, "Scroll View/Viewport/Content"};
    Child<Label> text_none{this, "Scroll View/comText_none"};
    Child<comToggle> tog_days{this, "comToggle_days"};
    Child<Button> btn_paiqian{this, "comButton_dopaiqian"};

    Ref<Hero> hObj_curr;  // null: nobody yet
    Text paiqianType, paiqianMuBiao;
};
