// Sends a companion away: who, to do what, where, and for how long.
#pragma once

#include "ui/framework/widgets/comButton_withSelect.h"
#include "ui/framework/widgets/comDropdown.h"
#include "ui/framework/widgets/comToggle.h"

class Panel_PaiQian_Create : public BaseMonoBehaviour {
public:
    void OnCreate() override;
    void LoadPaiQianCreate(std::function<void()> callback_);

    static std::string GetFengJing(const Text& kind, const Text& target);  // the landscape of an errand

private:
    void LoadSuiCongMsg();
    void LoadPaiQianType();
    void LoadPaiQianMuBiao();
    List<Text> GetMuBiaoList() const;
    void SelectHero();
    void SetHero(const Ref<Hero>& hero);
    void DoPaiQian();

    Child<Image> img_changjing{this, "Canvas/com_background_content/Image_scene"};
    Child<Button> btn_showHero{this, "Image_showHero"};
    Child<Object> tran_hero{this, "Image_showHero/one_heroShow_prefab"};
    Child<Object> tran_showNone{this, "Image_showHero/comText"};
    Child<Label> text_showHero{this, "comText"};
    Child<comDropdown> drop_type{this, "comDropdown_type"};
    Child<comButton_withSelect2> btn_mubiao{this, "comButton_withSelect2_mubiao"};
    Child<comToggle> tog_days{this, "comToggle_days"};
    Child<Button> btn_paiqian{this, "comButton_dopaiqian"};

    Ref<Hero> hObj_curr;  // null: nobody yet
    Text paiqianType, paiqianMuBiao;
    std::function<void()> callback;
};
