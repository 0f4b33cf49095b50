// The languages that the player understands, and those that are being learned by listening.
#pragma once

#include "ui/framework/BaseMonoBehaviour.h"

class Panel_YuYanList : public BaseMonoBehaviour {
public:
    void LoadYuYanList();

private:
    Child<Image> img_zhujue{this, "Image_zhujue"};
    Child<Object> tran_content{this, "Scroll View/Viewport/Content"};
};
