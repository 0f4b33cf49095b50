// A companion of fire, for whoever has none yet.
#pragma once

#include "ui/framework/BaseMonoBehaviour.h"

class Panel_LingQuHuoEr : public BaseMonoBehaviour {
public:
    void LoadLingQuHuoEr(std::function<void()> callback);  // after it has joined

private:
    void LingQu();

    std::function<void()> claimed;

    Child<Label> text_msg{this, "comText"};
    Child<Image> img_huoer{this, "Image_huoer"};
    Child<Button> btn_lingyang{this, "comButton_lingyang"};
};
