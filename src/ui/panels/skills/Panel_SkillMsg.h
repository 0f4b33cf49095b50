// What a skill does, and up to three things to do with it.
#pragma once

#include "ui/framework/widgets/comButtonMenu.h"
#include "ui/framework/widgets/comScrollText.h"

// An active skill, with its picture.
class Panel_SkillMsg_chang : public Sheet {
public:
    void LoadSkillMessageChang(const Skill_ZhuDong& sObj_zhudong, const comButtonMenu::Menu& dic_menu = {},
                               comButtonMenu::Callback callback = {});

private:
    Child<comScrollText> text_content{this, "comScrollText_withborder/comScrollText"};
    Child<Image> img_show{this, "Image_skill"};
    Child<comButtonMenu> menu{this, "Image_menu"};
};

// Any text with a title.
class Panel_SkillMsg_duan : public Sheet {
public:
    void LoadSkillMessageDuan(const std::string& msg, const comButtonMenu::Menu& dic_menu,
                              comButtonMenu::Callback callback, const std::string& currTitle);

private:
    Child<Label> text_title{this, kTitle};
    Child<comScrollText> text_content{this, "comScrollText_withborder/comScrollText"};
    Child<comButtonMenu> menu{this, "Image_menu"};
};
