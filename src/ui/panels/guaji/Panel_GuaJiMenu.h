// What can play by itself: three cards, each with what it needs.
#pragma once

#include "ui/framework/BaseMonoBehaviour.h"

class Panel_GuaJiMenu : public BaseMonoBehaviour {
public:
    void LoadGuaJiMenu();

private:
    Child<Image> img_changjing{this, "Canvas/com_background_content/Image_scene"};
    Child<Object> tran_content{this, "Image_cards"};
};
