// The player's formations: one of them on the field, with what it gives, and what can be done with it. Others open the
// list to have one chosen.
#pragma once

#include "ui/framework/Shows.h"
#include "ui/framework/cells/Image_showZhenFa.h"
#include "ui/framework/widgets/Pages.h"
#include "ui/framework/widgets/comScrollText.h"

class Panel_ZhenFaList : public BaseMonoBehaviour {
public:
    void OnCreate() override;
    // With a callback, one can only be chosen. It gets the formation's ZId.
    void LoadZhenFaList(std::function<void(const Text&)> callback_ = {});

private:
    void LoadZhenFaList2();  // where the player is
    void LoadCurrZhenFa();
    void GaiMing();
    void ShengJi();
    void ShanChu();

    std::function<void(const Text&)> callback;
    Text currSelectId;

    Child<Image_showZhenFa> class_showZhenFa{this, "Image_showZhenFa"};
    Child<comScrollText> text_showMsg{this, "Image_msg/comScrollText"};
    Child<Button> tran_lock{this, "Image_msg/Image_lock"};
    Child<Object> tran_menu{this, "Image_menu"};
    Child<Button> btn_queren{this, "comButton_queren"};
    Child<Button> btn_shengji{this, "comButton_shengji"};
    Pages<Ref<ZhenFa>> pages{this};
    Shows<&CunDang::list_zhenfa> slot{this, [this] { LoadZhenFaList2(); }};
};
