// What the party stops for on its way. Of a kind of which nothing is listed, everything counts.
#pragma once

#include "ui/framework/widgets/comButtonGroup.h"

class Panel_ZiYuanLuGuoSet : public BaseMonoBehaviour {
public:
    void OnCreate() override;
    void LoadZiYuanLuGuoSet();

private:
    void LoadGoodsList();
    void AddOne();
    void DelOne(const Text& name);

    Child<comButtonGroup> btn_type{this, "comButtonGroup"};
    Child<Button> btn_add{this, "Image_create"};
    Child<Image> img_changjing{this, "Canvas/com_background_content/Image_scene"};
    Child<Object> tran_content{this, "Scroll View/Viewport/Content"};
    Child<Label> text_none{this, "Scroll View/comText_none"};

    std::string currType;
};
