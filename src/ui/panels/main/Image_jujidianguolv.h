// How large a pack must be to be shown; and new packs for the region, for gold.
#pragma once

#include "ui/framework/BaseMonoBehaviour.h"

class Image_jujidianguolv : public BaseMonoBehaviour {
public:
    // Calls back with the smallest size, from 1 to 5, or with 0: there are new packs.
    void LoadJuJiDianGuoLv(std::function<void(int)> callback_);

private:
    void LoadText();
    void OpenMenu();
    void Choose(int size);
    void ChongZhi();

    Child<Label> text_show{this, "comText"};
    Child<Object> tran_menu{this, "Image_content"};
    Child<Button> btn_chongzhi{this, "Image_content/Image_chongzhi"};
    Child<Button> around{this, "Image_content/around"};
    Child<Object> tran_content{this, "Image_content/Scroll View/Viewport/Content"};

    std::function<void(int)> callback;
};
