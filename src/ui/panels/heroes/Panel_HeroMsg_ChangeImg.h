// Another portrait for a hero, and what heroes with a portrait shout in battle.
#pragma once

#include "model/HeroRelated.h"
#include "ui/framework/widgets/Pages.h"

class Panel_HeroMsg_ChangeImg : public BaseMonoBehaviour {
public:
    void LoadHeroImgSelect(std::function<void(const std::string&)> callback, bool isZhuJue_);

private:
    List<Text> GetImgList(std::string_view type) const;

    std::string currType;
    bool isZhuJue = false;

    Child<comButtonGroup> class_type{this, "comButtonGroup"};
    Pages<Text> pages{this};
};

// Three short shouts: on entering the battle, on a kill, on death.
class Panel_HeroMsg_ChangeImg_hanhua : public BaseMonoBehaviour {
public:
    void LoadChangeImgHanHua(const std::string& imgNo);

private:
    using Shout = Text TouXiangHanHua::*;
    void LoadShout(Button& button, const char* title, Shout shout);

    TouXiangHanHua tObj;

    Child<Image> img_show{this, "Image_heroface"};
    Child<Button> btn_chuchang{this, "Image_hanhua_chuchang"};
    Child<Button> btn_jisha{this, "Image_hanhua_jisha"};
    Child<Button> btn_siwang{this, "Image_hanhua_siwang"};
    Child<Button> btn_clear{this, "comButton_clear"};
    Child<Button> btn_save{this, "comButton_save"};
};
