// What a skill does, and up to three things to do with it.
#pragma once

#include "ui/framework/widgets/comButtonMenu.h"
#include "ui/framework/widgets/comScrollText.h"

// An active skill, with its picture.
class Panel_SkillMsg_chang : public BaseMonoBehaviour {
public:
    void LoadSkillMessageChang(const Skill::Skill_ZhuDong& sObj_zhudong, const comButtonMenu::Menu& dic_menu = {},
                               comButtonMenu::Callback callback = {});

private:
    Child<comScrollText> text_content{this, "Canvas/Image_content/comScrollText_withborder/comScrollText"};
    Child<Image> img_show{this, "Canvas/Image_content/Image_skill"};
    Child<comButtonMenu> menu{this, "Canvas/Image_content/Image_menu"};
};

// Any text with a title.
class Panel_SkillMsg_duan : public BaseMonoBehaviour {
public:
    void LoadSkillMessageDuan(const std::string& msg, const comButtonMenu::Menu& dic_menu,
                              comButtonMenu::Callback callback, const std::string& currTitle);

private:
    Child<Label> text_title{this, "Canvas/com_background_content/comTitle/comText"};
    Child<comScrollText> text_content{this, "Canvas/Image_content/comScrollText_withborder/comScrollText"};
    Child<comButtonMenu> menu{this, "Canvas/Image_content/Image_menu"};
};
