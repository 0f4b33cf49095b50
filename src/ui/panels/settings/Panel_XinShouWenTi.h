// What newcomers ask, and the answers.
#pragma once

#include "ui/framework/widgets/Pages.h"

class Panel_XinShouWenTi : public BaseMonoBehaviour {
public:
    void OnCreate() override;
    void LoadXinShouWenTi();

private:
    void SetKey(const std::string& key);
    void OpenAnswer(const Text& title);

    std::string currKey;

    Child<comButton_withSelect2> class_sort{this, "comButton_withSelect2"};
    Child<Button> btn_key{this, "Image_key"};
    Child<Label> text_btn_key{this, "Image_key/comText"};
    Child<Button> btn_chongzhi{this, "Image_chongzhi"};
    Pages<Text> pages{this};
};
